namespace Lumaren.Game;

/// <summary>What a step of a lesson waits for.</summary>
/// <param name="Holds">Whether arrivals, patience and the clock stand still meanwhile.</param>
/// <param name="Conditions">All that has to come true, one after the other.</param>
internal sealed record LessonWait(bool Holds, params Wait[] Conditions)
{
    /// <summary>The player was quicker, so there is nothing to teach any more; asked at the moment when the step would be shown.</summary>
    public Func<bool>? IsPointless { get; init; }

    private static CusObject? First => CusController.Instance?._ListCus.FirstOrDefault();

    /// <summary>Before a step is shown, by its kind of waiting; null for a kind that there is not.</summary>
    public static LessonWait? Of(int kind, ItemStepTutorial step) => kind switch
    {
        0 => new(true),
        1 => new(true, Until(static () => GameSetting.Condition1 == 1)),
        2 => new(true, Until(static () => GameSetting.Condition2 == 1)),
        3 => new(true, Until(static () => UpgradeController.Instance is { Object.Active: true }), Wait.Seconds(0.1f))
        {
            // The hand never leads to something that cannot be paid.
            IsPointless = static () => UpgradeController.Instance is not { currentHighlyRecommededItem: { unlocked: true } best }
                || !GameUtils.CheckEnoughCoin(best.currentPrice, out _),
        },
        4 => new(false, Someone),
        5 => new(true, Until(static () => Patient(Bed(1)) is null)),
        6 => new(false, Someone, Until(static () => First is { isCheckOrder: true })),
        7 => new(false, Open(4)),
        8 => new(false, Open(5)),
        9 => new(true, Open(7)),
        10 => new(true, Open(8)),
        11 => new(true, Finished(8)),
        12 => new(false, Open(13)),
        13 => new(true, Finished(13)),
        14 => new(false, Someone, Until(static () => Station(14) is DevicesHarmonic { isWeather: true })),
        15 => new(true, AsksInBed(1), AsksInBed(2)),
        16 => new(true, AsksInBed(1)),
        17 => new(true, Until(static () => Station(10) is DevicesLab { Lst_IDMedicine.Count: > 0 })),
        18 => new(true, Open(11)),
        19 => new(true, Until(static () => Patient(Bed(1)) is { _CusOrder.isOderDoctor: true })),
        20 => new(true, Until(static () => SelectOptionController.Instance.Exists()), Wait.Seconds(0.3f)),
        21 => new(true, Until(static () => SelectOptionController.Instance.Exists()), Wait.Seconds(0.6f)),
        22 => new(true, Until(static () => AchievementController.Instance.Exists()), Wait.Seconds(0.1f)),
        23 => new(false, Someone, Until(static () => First is { isCheckOrder: false })),
        24 => new(true, Until(static () => GameSetting.collectedKey == 1)),
        25 => new(true, Open(10)),
        26 => new(false, Open(2)),
        27 => new(false, Open(14)),
        28 => new(false, Open(9)),
        29 => new(true, Until(static () => !SelectOptionController.Instance.Exists())),
        30 => new(true, Until(static () => Patient(Bed(DevicesBed.FirstEmergencyBed)) is { isStartCusTimeWait: true })),
        31 => new(true, Until(static () => MiniGameLevel.Instance is { lstItemLevel.Count: > 0 })),
        32 => new(false, Someone, Until(static () => CusController.Instance.isHaveCusOrder())),
        33 => new(true, Wait.Seconds(0.5f)),
        35 => new(true, Until(static () => SellectLevel.Instance.Exists()), Wait.Seconds(0.25f)),
        36 => new(true, Open(2)),
        37 => new(false, Someone, Until(static () => First is { isInBar: true })) { IsPointless = static () => First is not { IsWaiting: true } },
        38 => new(false, Until(static () => HasCleaners || Bed(1)?._cus is { isOutBed: true } && HoldEverybody()), Until(static () => HasCleaners || Patient(Bed(1)) is null))
        {
            IsPointless = static () => HasCleaners,
        },
        39 => new(false, Until(static () => IAPRewardController.Instance.Exists()), Until(static () => !IAPRewardController.Instance.Exists() && HoldTaps())),
        40 => new(true, Finished(8)),
        41 => new(true, Open(25)),
        42 => new(true, Open(26)),
        43 => new(true, Open(27)),
        44 => new(true, Open(28)),
        45 => new(true, Until(static () => Bed(1) is { isCheckOxiFinish: true })),
        46 => new(true, Finished(27)),
        47 => new(true, Wait.Seconds(1.2f), Until(static () => MiniGameRunController.Instance is { } run && (run.isPauseGame = true))),
        48 => new(false, Finished(28), Wait.Seconds(step.timeWaitShowNextStep)),
        49 => new(false, Finished(10), Wait.Seconds(step.timeWaitShowNextStep)),
        50 => new(false, Finished(32), Wait.Seconds(step.timeWaitShowNextStep)),
        51 => new(false, Until(static () => Station(32) is DevicesCheckup { _isCheckOrder: true }), Wait.Seconds(step.timeWaitShowNextStep)),
        52 => new(true, Finished(11)),
        53 => new(true, Finished(7)),
        _ => null,
    };

    /// <summary>After which a step that is shown ends by itself; null for a kind that there is not.</summary>
    public static Wait[]? Advancing(ItemStepTutorial step)
    {
        var wait = Wait.Seconds(step.timeWaitShowNextStep);
        return step.typeDelayNextStep switch
        {
            1 or 6 or 8 => [wait],
            2 => [Someone, Until(static () => First is { isInBar: true }), wait],
            3 => [Until(static () => !SelectOptionController.Instance.Exists() && !StoreSmallController.Instance.Exists() && !StoreController.Instance.Exists()), wait],
            4 => [Until(static () => !SelectOptionController.Instance.Exists()), wait, Wait.Seconds(1)],
            5 => [Until(static () => MiniGameLevel.Instance is null), wait],
            14 => [Until(static () => SelectMiniGameController.Instance is null)],
            7 => [Until(static () => FashionController.Instance.Exists())],
            10 => [Until(static () => !FashionController.Instance.Exists()), wait],
            9 => [Until(static () => !UIController.Instance.IsActivePopup("Prefabs/UI/Map/UIMapNavigation")), wait],
            16 => [Until(static () => First is { isSleep: true }), wait],
            17 => [Until(static () => CusController.Instance._ListCus is [_, { isSleep: true }, ..]), wait],
            18 => [Until(static () => First is { isCheckup: true }), wait],
            19 => [HasPatient(11), wait],
            20 => [HasPatient(2), wait],
            21 => [HasPatient(7), wait],
            22 => [HasPatient(10), wait],
            _ => null,
        };
    }

    private static Wait Someone => Until(static () => First is not null);

    private static Devices? Station(int id) => DevicesController.Instance._Devices_All[id];

    private static DevicesBed? Bed(int number) => DevicesController.Instance._Devices_Bed[number];

    /// <summary>Beds are cleaned without the nurse.</summary>
    private static bool HasCleaners =>
        GameData.GetDeviceAuto(1, 0) >= 1 || TimeUtils.CountTime(DataManager.GetDataModel().currency.GetBoostInfi(REWARD_TYPE.CLEANMACHINE_INFI)) > 0;

    /// <summary>The lesson is about the very next thing that happens.</summary>
    private static bool HoldEverybody() => NurseController.Instance.nurseMovement.isNurseBusy = HoldTaps();

    private static bool HoldTaps() => TutorialManage.Instance!.objBlock.Active = true;

    /// <summary>Whoever is there; a station remembers the last one for ever.</summary>
    private static CusObject? Patient(Devices? station) => station?._cus is { } cus && cus.Exists() && !cus.isOutBed ? cus : null;

    private static Wait Until(Func<bool> condition) => Wait.Until(condition);

    private static Wait Open(int station) => Until(() => Station(station) is { isUnlock: true });

    private static Wait Finished(int station) => Until(() => Station(station) is { _isFinish: true });

    private static Wait HasPatient(int station) => Until(() => Patient(Station(station)) is not null);

    private static Wait AsksInBed(int bed) => Until(() => Patient(Bed(bed)) is { isCheckOrder: true });
}
