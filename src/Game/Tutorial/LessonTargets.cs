namespace Lumaren.Game;

/// <summary>What lessons point at, by the numbers that their tables use.</summary>
internal static class LessonTargets
{
    private static readonly (int Target, int Station)[] s_stations =
    [
        (2, 1), (3, 2), (4, 3), (12, 12), (14, 4), (15, 15), (16, 5), (17, 7), (18, 8), (19, 13), (20, 14), (23, 10),
        (24, 11), (37, 10), (38, 9), (39, 21), (94, 16), (95, 14), (100, 10), (102, 13), (105, 25), (106, 26),
        (107, 27), (108, 6), (109, 28), (124, 30), (125, 32), (126, 31), (127, 32), (129, 14), (155, 9),
    ];

    private static List<CusObject> Patients => CusController.Instance._ListCus;

    /// <summary>The thing with this number, if it is there now.</summary>
    public static SceneObject? Find(int target) => Array.Find(s_stations, row => row.Target == target).Station is > 0 and var station
        ? DevicesController.Instance._Devices_All[station]?.Object
        : FindThing(target);


    /// <summary>Where the eye looks for it: people stand on their feet, stations on their lower edge.</summary>
    public static Vector2 MiddleOf(SceneObject thing) => thing switch
    {
        Box box => Vector2.Transform(box.Area.Centre, box.Matrix),
        _ when thing.Get<StationLook>() is { } look => look.Middle,
        _ when thing.Get<SmileClick>() is not null => thing.Position,
        _ when thing.Get<CusObject>() is { isSleep: true } => thing.Position + new Vector2(0, 0.3f),
        _ => thing.Position + new Vector2(0, 0.75f),
    };

    private static SceneObject? FindThing(int target) => target switch
    {
        1 => Patients.FirstOrDefault()?.Object,
        5 => NurseController.Instance.nurseMovement.Object,
        7 => UIGameplay.Instance?.btnPause.Object,
        11 => UIGameplay.Instance?._img_Condition[0],
        13 => UIGameplay.Instance?._freeze.Object,
        21 => UIGameplay.Instance?._robotService.Object,
        22 => UIGameplay.Instance?._cleanMachine.Object,
        25 or 30 => MapButtonController.Instance?.btnDevice,
        28 => MapButtonController.Instance?.btnPlay,
        33 => DecorateController.Instance?.lstSmile.FirstOrDefault()?.Object,
        34 => TopbarMapController.Instance?.groupSmile,
        35 or 36 or 96 => UIGameplay.Instance?.progressBar,
        44 => MapButtonController.Instance?.btnMapNavigation,
        54 => TopbarMapController.Instance?.groupCoin,
        66 => UIGameplay.Instance?._img_Condition[1],
        69 or 92 => TopbarMapController.Instance?.groupCard,
        70 => AchievementController.Instance?.btnClose!.Object,
        71 => SelectOptionController.Instance?.btnChange,
        72 or 74 or 97 or 130 => Patients.FirstOrDefault()?._CusOrder.ShownSign,
        75 => SellectLevel.Instance?.btnPlay,
        90 => TopbarMapController.Instance?.groupGem,
        93 or 141 => UIGameplay.Instance?.txtInfor,
        98 => Patients.FirstOrDefault()?._CusOrder.objSmile,
        140 => UIGameplay.Instance?.progressBar,
        142 => Patients.ElementAtOrDefault(1)?._CusOrder.ShownSign,
        143 => Patients.ElementAtOrDefault(1)?.Object,
        144 => GameWinController.Instance?.btnContinue.Object,
        _ => null,
    };
}
