/*
 * Turns the target numbers of lesson steps into scene objects, by way of two tables. Find tries
 * s_stations first, which leads to a station of the ward, and then s_things, whose functions look
 * through the controllers that exist at that moment. IsKnown only tells that a number has a row;
 * Find can still give null for it while its screen, patient or station is missing. MiddleOf takes
 * what was found and gives a world position: the centre of a box, a station's own middle, or a
 * point above the object's origin, 0.3 for a sleeping patient and 0.75 by default.
 */
namespace Lumaren.Game;

/// <summary>What lessons point at, by the numbers that their tables use.</summary>
internal static class LessonTargets
{
    /// <summary>The boost in the shop of which the first is a gift, counted from 0.</summary>
    internal const int ShownBoost = 2;

    /// <summary>
    /// Written by station because several targets can share one, and then turned round: SelectMany
    /// pairs each target with the station of its row, so (Clamps, [38, 155]) becomes 38 to Clamps
    /// and 155 to Clamps. ToDictionary throws on a repeated key, so a target listed twice makes the
    /// first use of this class fail, even for targets that have nothing to do with it. Further beds
    /// count on from FirstBed: 94 is the station right after it, 39 the sixth after it.
    /// </summary>
    private static readonly Dictionary<int, int> s_stations = new (int Station, int[] Targets)[]
    {
        (StationNumber.Pills, [2]),
        (StationNumber.Ultrasound, [3]),
        (StationNumber.Syrup, [4]),
        (StationNumber.Tools, [14]),
        (StationNumber.Water, [16]),
        (StationNumber.Bandages, [108]),
        (StationNumber.RecordsDesk, [17]),
        (StationNumber.Steriliser, [18]),
        (StationNumber.Clamps, [38, 155]),
        (StationNumber.Lab, [23, 37, 100]),
        (StationNumber.HeartTest, [24, 150]),
        (StationNumber.Bin, [12]),
        (StationNumber.CheckupCounter, [19, 102]),
        (StationNumber.Heater, [20, 95, 129]),
        (StationNumber.FirstBed, [15]),
        (StationNumber.FirstBed + 1, [94]),
        (StationNumber.FirstBed + 6, [39]),
        (StationNumber.Pharmacy, [105]),
        (StationNumber.WaterRack, [106]),
        (StationNumber.Oxygen, [107]),
        (StationNumber.Mill, [109]),
        (StationNumber.OrderMachine, [124]),
        (StationNumber.Evaluation, [126]),
        (StationNumber.FirstRobot, [125, 127]),
    }.SelectMany(static row => row.Targets, static (row, target) => (target, row.Station)).ToDictionary();

    /// <summary>
    /// Holds functions instead of objects, because the table is filled once while screens and
    /// patients come and go. A repeated number raises no error here, unlike in s_stations: the
    /// later row wins. Rows that index directly, such as 56 with lstTask[0], need that entry as
    /// soon as the controller exists. Hospital counts from 1, so with IDHospital at 3, target 46
    /// finds the card at index 2 and target 128 the one at index 3, or null after the last.
    /// </summary>
    private static readonly Dictionary<int, Func<SceneObject?>> s_things = new()
    {
        // The ward.
        [1] = static () => Patients.FirstOrDefault()?.Object,
        [5] = static () => NurseController.Instance?.nurseMovement.Object,
        [72] = Wish(0),
        [74] = Wish(0),
        [97] = Wish(0),
        [130] = Wish(0),
        [98] = static () => Patients.FirstOrDefault()?._CusOrder.objSmile,
        [160] = static () => LessonWait.InLine?._CusOrder.Badge,
        [161] = static () => LessonWait.InLine?._CusOrder.objSmile,
        [142] = Wish(1),
        [143] = static () => Patients.ElementAtOrDefault(1)?.Object,
        [149] = static () => Patients.Find(static cus => cus.isSoS)?.Object,

        // Around the ward.
        [7] = static () => Hud?.btnPause.Object,
        [11] = static () => Hud?._img_Condition[0],
        [13] = static () => Hud?._freeze.Object,
        [21] = static () => Hud?._robotService.Object,
        [22] = static () => Hud?._cleanMachine.Object,
        [35] = static () => Hud?.progressBar,
        [36] = static () => Hud?.progressBar,
        [96] = static () => Hud?.progressBar,
        [140] = static () => Hud?.progressBar,
        [66] = static () => Hud?._img_Condition[1],
        [93] = static () => Hud?.txtInfor,
        [141] = static () => Hud?.txtInfor,
        [75] = static () => SellectLevel.Instance?.btnPlay,
        [78] = Boost(BOOST_TYPE.Rocket),
        [79] = Boost(BOOST_TYPE.SuperMachine),
        [80] = Boost(BOOST_TYPE.DoubleRevenue),
        [81] = Boost(BOOST_TYPE.DoctorSkill),
        [99] = static () => NeedMoreController.Instance?.btnBuyBoost,
        [101] = static () => NeedMoreController.Instance?.btnBuyBoost,
        [144] = static () => GameWinController.Instance?.btnContinue.Object,

        // The map.
        [25] = static () => MapButtonController.Instance?.btnDevice,
        [28] = static () => MapButtonController.Instance?.btnPlay,
        [30] = static () => MapButtonController.Instance?.btnAlbum,
        // A narrow window does not show the outermost places of the map.
        [33] = static () => DecorateController.Instance?.lstSmile.FirstOrDefault(static smile => World.Current.Camera.Sees(smile.Object.Position))?.Object,
        [34] = static () => TopbarMapController.Instance?.groupSmile,
        [77] = static () => MapButtonController.Instance?.ButtonOf("Happiness"),
        [89] = static () => MapButtonController.Instance?.ButtonOf("DailyReward"),
        [103] = static () => DailyRewardController.Instance?.groupFree,
        [104] = static () => DailyRewardController.Instance?.gift,
        [91] = static () => StoreController.Instance?.BoostAt(ShownBoost),
        [148] = static () => StoreController.Instance?.BoostAt(ShownBoost)?.btnBuy,
        [146] = static () => DailyBonusController.Instance?.itemToday.btnClaim,
        [29] = static () => DecorateController.Instance?.lstItemDeco.ElementAtOrDefault(4)?.Object,
        [55] = static () => MapButtonController.Instance?.btnSocial,
        [73] = static () => MapButtonController.Instance?.btnUpgrade,
        [44] = static () => MapButtonController.Instance?.btnMapNavigation,
        [45] = static () => Hospital(1),
        [46] = static () => Hospital(GameSetting.IDHospital),
        [82] = static () => Hospital(GameSetting.IDHospital),
        [128] = static () => Hospital(GameSetting.IDHospital + 1),
        [151] = static () => Hospital(GameSetting.IDHospital)?.btnSelect,
        [54] = static () => TopbarMapController.Instance?.groupCoin,
        [69] = static () => TopbarMapController.Instance?.groupCard,
        [92] = static () => TopbarMapController.Instance?.groupCard,
        [90] = static () => TopbarMapController.Instance?.groupGem,
        [71] = static () => SelectOptionController.Instance?.btnChange,
        [84] = static () => NeedMoreCard.Instance?.btnPlay,

        // The quest for players who came back.
        [56] = static () => WelcomeBackController.Instance?.lstTask[0],
        [57] = static () => WelcomeBackController.Instance?.lstTask[1],
        [58] = static () => WelcomeBackController.Instance?.lstTask[0].btnClaim,

        // The season.
        [152] = static () => MapButtonController.Instance?.ButtonOf("SeasonPass"),
        [47] = static () => SSPIntroController.Instance?.btnPlay,
        [48] = static () => SeasonPassController.Instance?.btnUnlock,
        [49] = static () => SeasonPassController.Instance?.FirstStep?.Free,
        [50] = static () => SeasonPassController.Instance?.progress,
        [59] = static () => SeasonPassController.Instance?.Object,
        [60] = static () => SeasonPassController.Instance?.Object,
        [61] = static () => SeasonPassController.Instance?.Object,
        [62] = static () => SeasonPassController.Instance?.Object,
        [153] = static () => SeasonPassController.Instance?.btnUnlock,
        [162] = static () => SeasonPassController.Instance?.btnTask,

        // The mini-games.
        [41] = static () => MiniGameLevel.Instance?.lstItemLevel.FirstOrDefault()?.btnPlay?.Object,
        [68] = static () => UIInfoMinigame.Instance?.btnPlay.Object,
        [114] = static () => MapButtonController.Instance?.btnMiniGame,
        [115] = FirstMiniGame,
        [154] = FirstMiniGame,

        // The runner.
        [110] = static () => SpawnItemMinigameRun.Instance?.itemTutDie,
        [111] = static () => SpawnItemMinigameRun.Instance?.itemTutReward,
        [112] = static () => MoveCusMinigame.Find(1),
        [113] = static () => MoveCusMinigame.Find(2),

        // The wardrobe.
        [51] = static () => MapButtonController.Instance?.btnFashion,
        [52] = static () => FashionController.Instance?.btnFashionQuest,
        [53] = FreePart(FashionKind.Hair),
        [116] = FreePart(FashionKind.Hair),
        [117] = WardrobeTab(FashionKind.Body),
        [118] = FreePart(FashionKind.Body),
        [119] = WardrobeTab(FashionKind.Shoes),
        [120] = FreePart(FashionKind.Shoes),
        [121] = WardrobeTab(FashionKind.Accessory),
        [122] = FreePart(FashionKind.Accessory),
        [123] = static () => FashionController.Instance?.btnClose?.Object,

        // The album.
        [31] = static () => AchievementController.Instance?.TabOf(AchievementController.Patients),
        [32] = static () => AchievementController.Instance?.FirstPage?.Find("Common/Claim"),
        [67] = Decoration(0),
        [83] = Decoration(1),
        [70] = static () => AchievementController.Instance?.btnClose?.Object,

        // The upgrades. What is best now stands for what lessons give away elsewhere.
        [6] = static () => UpgradeController.Instance?.currentHighlyRecommededItem?.btnUpgrade,
        [8] = Doctor(0),
        [9] = Doctor(1),
        [86] = Doctor(0),
        [10] = static () => UpgradeController.Instance?.txtDifficulty,
        [64] = static () => UpgradeController.Instance?.currentHighlyRecommededItem?.Object,
        [65] = Station,
        [88] = Station,
        [147] = Station,
        [87] = static () => UpgradeController.Instance?.TabOf(TabUpgradeWantShow.Devices),
        [145] = static () => UpgradeController.Instance?.btnPlay,
    };

    /// <summary>
    /// Needs no argument, so the rows 115 and 154 name the method itself. Null when there is no
    /// chooser, when it has no cards, or when its first card has no play button.
    /// </summary>
    private static SceneObject? FirstMiniGame() => SelectMiniGameController.Instance?.Cards.FirstOrDefault()?.btnPlay?.Object;

    /// <summary>
    /// An empty list stands in when there is no CusController, so the rows can search without a
    /// null check and simply find nobody. Places follow the order of _ListCus: when the first
    /// patient leaves the list, the next one becomes the target of row 1.
    /// </summary>
    private static List<CusObject> Patients => CusController.Instance?._ListCus ?? [];

    /// <summary>
    /// Null outside the ward's screen, so the rows reach through it with ?. and give null there.
    /// Rows 11 and 66 take places 0 and 1 of _img_Condition, which must therefore have at least
    /// two.
    /// </summary>
    private static UIGameplay? Hud => UIGameplay.Instance;

    /// <summary>Whether lessons can point at something by this number at all.</summary>
    public static bool IsKnown(int target) => s_stations.ContainsKey(target) || s_things.ContainsKey(target);

    /// <summary>The thing with this number, if it is there now.</summary>
    public static SceneObject? Find(int target) => s_stations.TryGetValue(target, out var station)
        ? DevicesController.Instance?._Devices_All[station]?.Object
        : s_things.GetValueOrDefault(target)?.Invoke();

    /// <summary>Where the eye looks for it: people stand on their feet, stations on their lower edge.</summary>
    public static Vector2 MiddleOf(SceneObject thing) => thing switch
    {
        Box box => Vector2.Transform(box.Area.Centre, box.Matrix),
        _ when thing.Get<StationLook>() is { } look => look.Middle,
        _ when thing.Get<SmileClick>() is not null || thing.Get<ItemSpawn>() is not null || thing.Get<MoveCusMinigame>() is not null => thing.Position,
        _ when thing.Get<CusObject>() is { isSleep: true } => Vector2.Transform(new(0, 0.3f), thing.Matrix),
        _ => Vector2.Transform(new(0, 0.75f), thing.Matrix),
    };

    /// <summary>The card of a hospital in the chooser.</summary>
    private static MapNaviItemController? Hospital(int number) => MapNavigationController.Instance?.lstHos.ElementAtOrDefault(number - 1);

    /// <summary>
    /// Runs while the table is filled and only remembers the place in line; who stands there is
    /// looked up at each call. Places count from 0, so Wish(1) is about the second patient and
    /// gives null while there is only one.
    /// </summary>
    private static Func<SceneObject?> Wish(int patient) => () => Patients.ElementAtOrDefault(patient)?._CusOrder.ShownSign;

    /// <summary>What everybody may wear beside the uniform.</summary>
    private static Func<SceneObject?> FreePart(int kind) => () => FashionController.Instance?.CellsOf(kind).ElementAtOrDefault(1)?.btnPuton;

    /// <summary>
    /// The tab is fetched anew at each call, so a wardrobe that was closed and opened again gives
    /// its present tab and not one from before.
    /// </summary>
    private static Func<SceneObject?> WardrobeTab(int kind) => () => FashionController.Instance?.TabOf(kind);

    /// <summary>Whoever reads what they all do needs no hand that points at one.</summary>
    private static Func<SceneObject?> Boost(BOOST_TYPE type) => () =>
        SellectLevel.Instance is { bgInforAllBoost.Active: false } start ? start.manageBoost.ButtonOf(type) : null;

    /// <summary>
    /// Places count from 0 and go to DecorationAt as they are: row 67 asks for place 0, row 83 for
    /// place 1. Without an album on the screen the answer is null.
    /// </summary>
    private static Func<SceneObject?> Decoration(int place) => () => AchievementController.Instance?.DecorationAt(place);

    /// <summary>
    /// Gives the upgrade button and not the doctor's whole entry. Places count from 0, and
    /// ElementAtOrDefault makes Doctor(1) null instead of an error when the list has a single
    /// doctor.
    /// </summary>
    private static Func<SceneObject?> Doctor(int place) => () => UpgradeController.Instance?.m_ItemUpgrade.lstItemDoctor.ElementAtOrDefault(place)?.btnUpgrade;

    /// <summary>
    /// The upgrade button of whichever device heads the list now, so rows 65, 88 and 147 share one
    /// answer. It is not tied to a StationNumber: if the list is sorted differently, the hand
    /// points at another device.
    /// </summary>
    private static SceneObject? Station() => UpgradeController.Instance?.m_ItemUpgrade.lstItemDevice.FirstOrDefault()?.btnUpgrade;
}
