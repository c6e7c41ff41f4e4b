namespace Lumaren.Game;

public sealed partial class UIGameplay
{
    private const float FromTop = 25;

    /// <summary>In long windows the ward is larger, and its shelves reach up to the strip.</summary>
    private const float FromTopOfLong = 6;

    private const float StripWidth = 1778;

    private Box _level = null!;

    /// <summary>How far to the right of the middle the ward leaves the floor free for a button, in every shape of window.</summary>
    private static float FreeFloor => GameSetting.IDHospital == 4 ? 179 : 500;

    /// <summary>The strip runs from the doctors' door to the right; whatever belongs to the level as a whole is at the left.</summary>
    [Template("Prefabs/UI/Gameplay/UIGameplay")]
    internal static SceneObject Template()
    {
        var hud = new UIGameplay
        {
            _img_Condition = [new Icon("level/nobody-leaves", 52), new Icon("level/nothing-wasted", 52)],
            IconBoost = [.. LevelBoost.All.Select(static boost => new Box("Boost", (52, 52)) { new Icon(boost.Icon, 52) { new AnimBoostGP() } }.Later())],
        };
        return new Box("UIGameplay")
        {
            Strip(-StripWidth), Strip(0), Strip(StripWidth),
            new Box("Level", (560, 54), at: (46, -FromTop), anchor: Anchor.TopLeft)
            {
                new Row(gap: 58) { Align = Anchor.Left },
                new Counter("ui/coin", 116).Into(out hud.txtCoins),
                new Counter("ui/clock", 140).Into(out hud.txtInfor),
                hud._img_Condition[0],
                hud._img_Condition[1],
            }.Into(out hud._level),
            new Box("Below", (560, 54), at: (26, -92), anchor: Anchor.TopLeft)
            {
                new Row(gap: 20) { Align = Anchor.Left },
                new Box("Boosts at work", (0, 54))
                {
                    new Frame("ui/counter", (120, 54)),
                    new Row(gap: 6) { Padding = new(12, 0, 12, 0) },
                    new Fit(height: false),
                    hud.IconBoost[0], hud.IconBoost[1], hud.IconBoost[2], hud.IconBoost[3],
                }.Later().Into(out hud.imgBlur),
                // With room for its icon, which is wider than the counter.
                new Box("Mission", (122, 54)) { hud._missionPoints }.Into(out hud.objEventWeekLy),
                new Box("Race", (122, 54)) { hud._racePoints }.Into(out hud.objEventRacing),
            },
            new GoalBar("ui/smile", [FirstMark, SecondMark, 1], at: (99, -FromTop), anchor: Anchor.Top).Into(out hud.progressBar),
            new Box("Boosts", (300, 90), at: (-140, -8), anchor: Anchor.TopRight)
            {
                ModelBooster.Make(BOOST_TYPE.Freeze, (-200, 0), out hud._freeze),
                ModelBooster.Make(BOOST_TYPE.RobotService, (-102, 0), out hud._robotService),
                ModelBooster.Make(BOOST_TYPE.CleanMachine, (-4, 0), out hud._cleanMachine),
            }.Into(out hud.objBoost),
            new RoundButton("ui/pause-white", at: (-28, -8), anchor: Anchor.TopRight) { Tapped = hud.PauseGame }.Into(out hud.btnPause),
            new Box("Stop")
            {
                hud._stop,
                new RoundButton("ui/stop", ButtonColour.Teal, at: (FreeFloor, 16), anchor: Anchor.Bottom) { Tapped = hud.Stop }.Into(out hud.btnStop),
                hud._stopHint.Later(),
            },
            hud,
        };
    }

    /// <summary>What festivals hang along the wall, behind the counters. Long windows see more than one piece of it.</summary>
    private static Box Strip(float place) => DecorEvent.Place(GameSetting.ModeGameplay switch
    {
        PlayKind.Endless => "imgEventTopbarGP2",
        PlayKind.Rush => "imgEventTopbarGP3",
        PlayKind.Survival => "",
        _ => "imgEventTopbarGP1",
    }, (place, 0), Anchor.Top);

    [Sample("Prefabs/UI/Gameplay/UIGameplay")]
    internal static void Sample(UIGameplay hud)
    {
        DataManager.Instance.GetDataWorldmap(GameSetting.IDWorldMap).Level = 30;
        DataManager.GetDataModel().currency.AddBoostInfi(REWARD_TYPE.CLEANMACHINE_INFI, "", "", TYPE_ECONOMY.EARN, 3600, raiseEvents: false);
        (GameSetting.Type, GameSetting.Mode, GameSetting.Time, GameSetting.Condition1) = (GoalType.Smiles, LevelMode.AgainstTheClock, 84, 1);
        (GameSetting.Goal1, GameSetting.Goal2, GameSetting.Goal3) = (15, 24, 30);
        (GameSetting._CoinCusFinish, GameSetting.isUsingRocket, GameSetting.isUsingSuperMachine) = (640, true, true);
        MissionSamples.Begin(mission: 7, steps: 0);
        hud.AnimUseBoost();
        hud.CheckShowEvent();
        hud.UpdateTextEventWeekly(7, 12);
        hud.CallLater(nameof(SetTextComplete), 0.1f, () => hud.SetTextComplete(18, updateUI: true));
    }
}
