/*
 * Turns the numbers in a lesson step into waits. Of gives what has to happen before the step is
 * shown, and Advancing gives what ends a shown step by itself; both return null for a number
 * without a row. The conditions are functions that read the controllers when they are asked, not
 * when the step is looked up. Some of them act as well as ask: HoldTaps, HoldEverybody, PressPlay
 * and the pause in kind 47 change the game at the moment their turn comes, so their place in the
 * order matters.
 */
namespace Lumaren.Game;

/// <summary>What a step of a lesson waits for.</summary>
/// <param name="Holds">Whether arrivals, patience and the clock stand still meanwhile.</param>
/// <param name="Conditions">All that has to come true, one after the other.</param>
internal sealed record LessonWait(bool Holds, params Wait[] Conditions)
{
    /// <summary>The player was quicker, so there is nothing to teach any more; asked at the moment when the step would be shown.</summary>
    public Func<bool>? IsPointless { get; init; }

    /// <summary>Whoever has come to a place in line and still waits there.</summary>
    public static CusObject? InLine => CusController.Instance?._ListCus.FirstOrDefault(static patient => patient is { isInBar: true, IsWaiting: true });

    /// <summary>
    /// Looked up at each asking, so it can be a different patient once the list has changed. It is
    /// null without a controller or patients, and a pattern such as First is { isInBar: true } is
    /// then false, which keeps the wait going.
    /// </summary>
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
        7 => new(false, Open(StationNumber.Tools)),
        8 => new(false, Open(StationNumber.Water)),
        9 => new(true, Open(StationNumber.XRay)),
        10 => new(true, Open(StationNumber.Steriliser)),
        11 => new(true, Finished(StationNumber.Steriliser)),
        12 => new(false, Open(StationNumber.CheckupCounter)),
        13 => new(true, Finished(StationNumber.CheckupCounter)),
        14 => new(false, Someone, Until(static () => Station(StationNumber.Heater) is DevicesHarmonic { isWeather: true }))
        {
            // An automatic heater leaves the player nothing to do, so the step is dropped even
            // though isWeather has come true.
            IsPointless = static () => Station(StationNumber.Heater) is DevicesHarmonic { isAutomatic: true },
        },
        15 => new(true, AsksInBed(1), AsksInBed(2)),
        16 => new(true, AsksInBed(1)),
        17 => new(true, Until(static () => Station(StationNumber.Lab) is DevicesLab { Lst_IDMedicine.Count: > 0 })),
        18 => new(true, Open(StationNumber.HeartTest)),
        19 => new(true, Until(static () => Patient(Bed(1)) is { _CusOrder.isOderDoctor: true })),
        20 => new(true, Until(static () => SelectOptionController.Instance.Exists()), Wait.Seconds(0.3f)),
        21 => new(true, Until(static () => SelectOptionController.Instance.Exists()), Wait.Seconds(0.6f)),
        22 => new(true, Until(static () => AchievementController.Instance.Exists()), Wait.Seconds(0.1f)),
        23 => new(false, Someone, Until(static () => First is { isCheckOrder: false })),
        24 => new(true, Until(static () => GameSetting.collectedKey == 1)),
        25 => new(true, Open(StationNumber.HeartScanner)),
        26 => new(false, Open(StationNumber.Ultrasound)),
        27 => new(false, Open(StationNumber.Heater)),
        28 => new(false, Open(StationNumber.Clamps)),
        29 => new(true, Until(static () => !SelectOptionController.Instance.Exists())),
        30 => new(true, Until(static () => Patient(Bed(DevicesBed.FirstEmergencyBed)) is { isStartCusTimeWait: true })),
        31 => new(true, Until(static () => MiniGameLevel.Instance is { lstItemLevel.Count: > 0 })),
        32 => new(false, Someone, Until(static () => CusController.Instance.isHaveCusOrder())),
        33 => new(true, Wait.Seconds(0.5f)),
        34 => new(true, Until(static () => WelcomeBackController.Instance.Exists()), Wait.Seconds(0.25f)),
        35 => new(true, Until(static () => SellectLevel.Instance.Exists()), Wait.Seconds(0.25f)),
        36 => new(true, Open(StationNumber.Ultrasound)),
        37 => new(false, Someone, Until(static () => First is { isInBar: true })),
        38 => new(false, Until(static () => HasCleaners || Bed(1)?._cus is { isOutBed: true } && HoldEverybody()), Until(static () => HasCleaners || Patient(Bed(1)) is null))
        {
            // Both conditions above also begin with HasCleaners, so with cleaners they come true
            // at once and the lesson does not hang on a bed that the player never has to clean;
            // this then drops the step. Because && binds tighter than ||, HoldEverybody is not
            // called in that case, and the nurse stays free.
            IsPointless = static () => HasCleaners,
        },
        39 => new(false, Until(static () => IAPRewardController.Instance.Exists()), Until(static () => !IAPRewardController.Instance.Exists() && HoldTaps())),
        40 => new(true, Finished(StationNumber.Steriliser)),
        41 => new(true, Open(StationNumber.Pharmacy)),
        42 => new(true, Open(StationNumber.WaterRack)),
        43 => new(true, Open(StationNumber.Oxygen)),
        44 => new(true, Open(StationNumber.Mill)),
        45 => new(true, Until(static () => Bed(1) is { isCheckOxiFinish: true })),
        46 => new(true, Finished(StationNumber.Oxygen)),
        47 => new(true, Wait.Seconds(1.2f), Until(static () => MiniGameRunController.Instance is { } run && (run.isPauseGame = true))),
        48 => new(false, Finished(StationNumber.Mill), Wait.Seconds(step.timeWaitShowNextStep)),
        49 => new(false, Finished(StationNumber.Lab), Wait.Seconds(step.timeWaitShowNextStep)),
        50 => new(false, Finished(StationNumber.FirstRobot), Wait.Seconds(step.timeWaitShowNextStep)),
        51 => new(false, Until(static () => Station(StationNumber.FirstRobot) is DevicesCheckup { _isCheckOrder: true }), Wait.Seconds(step.timeWaitShowNextStep)),
        52 => new(true, Finished(StationNumber.HeartTest)),
        53 => new(true, Finished(StationNumber.RecordsDesk)),
        54 => new(false, Until(static () => InLine is not null)),
        _ => null,
    };

    /// <summary>After which a step that is shown ends by itself; null for a kind that there is not.</summary>
    public static Wait[]? Advancing(ItemStepTutorial step)
    {
        // Shared by the rows below, though kinds 7, 12 and 14 go on without it. Kind 4 adds a
        // second of its own: with 0.5 here, it ends 1.5 seconds after the options have closed.
        var wait = Wait.Seconds(step.timeWaitShowNextStep);
        // The order inside a row counts. Kind 15 first lets the time pass, then presses play, then
        // waits for the upgrades to be on the screen; pressing earlier would cut the step short.
        // Kinds 5 and 14 wait for a controller to be null, which is also true before its screen
        // has come, so the screen must be there when the step begins. The list pattern in kind 17
        // needs at least two patients and looks at the second.
        return step.typeDelayNextStep switch
        {
            1 or 6 or 8 => [wait],
            2 => [Someone, Until(static () => First is { isInBar: true }), wait],
            3 => [Until(static () => !SelectOptionController.Instance.Exists() && !ConvertController.Instance.Exists() && !StoreSmallController.Instance.Exists() && !StoreController.Instance.Exists()), wait],
            4 => [Until(static () => !SelectOptionController.Instance.Exists()), wait, Wait.Seconds(1)],
            5 => [Until(static () => MiniGameLevel.Instance is null), wait],
            13 => [Until(static () => !UIController.Instance.IsActivePopup("Prefabs/UI/Map/UIEventEndLessTrain")), wait],
            14 => [Until(static () => SelectMiniGameController.Instance is null)],
            15 => [wait, Until(PressPlay), Until(static () => UpgradeController.Instance is { Object.Active: true })],
            7 => [Until(static () => FashionController.Instance.Exists())],
            10 => [Until(static () => !FashionController.Instance.Exists()), wait],
            11 => [Until(static () => !SocialManager.Instance.Exists()), wait],
            12 => [Until(static () => !SeasonPassController.Instance.Exists())],
            9 => [Until(static () => !UIController.Instance.IsActivePopup("Prefabs/UI/Map/UIMapNavigation")), wait],
            16 => [Until(static () => First is { isSleep: true }), wait],
            17 => [Until(static () => CusController.Instance._ListCus is [_, { isSleep: true }, ..]), wait],
            18 => [Until(static () => First is { isCheckup: true }), wait],
            19 => [HasPatient(StationNumber.HeartTest), wait],
            20 => [HasPatient(StationNumber.Ultrasound), wait],
            21 => [HasPatient(StationNumber.XRay), wait],
            22 => [HasPatient(StationNumber.HeartScanner), wait],
            _ => null,
        };
    }

    /// <summary>Asked once, after which the lesson goes on.</summary>
    private static bool PressPlay()
    {
        MapButtonController.Instance?.ClickBtnPlay();
        // True even when there are no map buttons to press, so that the lesson cannot get stuck
        // here. With false the wait would go on, and the next asking would press again.
        return true;
    }

    /// <summary>
    /// Once this has come true there is a CusController, which is why kind 32 can call
    /// isHaveCusOrder on the instance without a null check. It stands first in its rows for that
    /// reason.
    /// </summary>
    private static Wait Someone => Until(static () => First is not null);

    /// <summary>
    /// Needs a DevicesController, so the kinds that use it belong to the ward. An empty place gives
    /// null, which the patterns read as "not yet".
    /// </summary>
    private static Devices? Station(int id) => DevicesController.Instance._Devices_All[id];

    /// <summary>
    /// The number is the index in _Devices_Bed itself, not a StationNumber: Bed(1) reads index 1.
    /// </summary>
    private static DevicesBed? Bed(int number) => DevicesController.Instance._Devices_Bed[number];

    /// <summary>Beds are cleaned without the nurse.</summary>
    private static bool HasCleaners =>
        GameData.GetDeviceAuto(1, 0) >= 1 || TimeUtils.CountTime(DataManager.GetDataModel().currency.GetBoostInfi(REWARD_TYPE.CLEANMACHINE_INFI)) > 0;

    /// <summary>The lesson is about the very next thing that happens.</summary>
    private static bool HoldEverybody() => NurseController.Instance.nurseMovement.isNurseBusy = HoldTaps();

    /// <summary>
    /// An assignment and not a comparison: its value is true, so "condition &amp;&amp; HoldTaps()"
    /// blocks taps just when the condition is met and then ends the wait. HoldEverybody passes the
    /// same true on to isNurseBusy. Both are only switched on in this class.
    /// </summary>
    private static bool HoldTaps() => TutorialManage.Instance!.objBlock.Active = true;

    /// <summary>Whoever is there; a station remembers the last one for ever.</summary>
    private static CusObject? Patient(Devices? station) => station?._cus is { } cus && cus.Exists() && !cus.isOutBed ? cus : null;

    private static Wait Until(Func<bool> condition) => Wait.Until(condition);

    /// <summary>
    /// Asks for a state and not for the moment of unlocking, so a station that was opened long ago
    /// passes at the first asking.
    /// </summary>
    private static Wait Open(int station) => Until(() => Station(station) is { isUnlock: true });

    private static Wait Finished(int station) => Until(() => Station(station) is { _isFinish: true });

    /// <summary>
    /// Goes through Patient, so someone who has already left the station does not count, although
    /// _cus still holds them.
    /// </summary>
    private static Wait HasPatient(int station) => Until(() => Patient(Station(station)) is not null);

    /// <summary>
    /// Kind 15 uses it twice, so bed 2 is asked about only after the patient in bed 1 has ordered.
    /// </summary>
    private static Wait AsksInBed(int bed) => Until(() => Patient(Bed(bed)) is { isCheckOrder: true });
}
