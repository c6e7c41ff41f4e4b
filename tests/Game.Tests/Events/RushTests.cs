/*
 * Plays the rush from the map into a run and back, with no server behind it. Begin gives
 * EventEmergencyRushManager a rush of three days that started a chosen number of days ago. The
 * player lives in hospital 2 at level 70 while the rush is held in ward 1, so each way out of a
 * run has to bring back his hospital and kind of play. Changing scenes takes time, so tests run
 * the game for MapFixture.Curtain after RushRun.Start before they tap.
 */
using Lumaren.Game.Tests.Map;

namespace Lumaren.Game.Tests.Events;

/// <summary>The rush as the player meets it, without a server to answer.</summary>
public sealed class RushTests : IDisposable
{
    /// <summary>
    /// Kept outside the fixture, so that a second game can go on from the same progress after the
    /// first was killed.
    /// </summary>
    private readonly PreferenceStore _progress = new();
    /// <summary>
    /// Not readonly, because the killed game is replaced by a new one, which Dispose then closes.
    /// </summary>
    private MapFixture _map;

    public RushTests()
    {
        _map = new(level: 70, _progress, isRevealed: true, hospital: 2);
        _map.Game.Run(seconds: 1);
        UIController.Instance.ClearAllPopWindows();
        Begin(days: 1);
    }

    /// <summary>
    /// Asked from the manager on each read, so it follows a record that a test saves anew.
    /// </summary>
    private static ModelEventEmergencyRush Record => EventEmergencyRushManager.Record;

    public void Dispose() => _map.Dispose();

    [Fact]
    public void A_run_ends_as_won_when_somebody_leaves_and_the_player_is_back_where_he_was()
    {
        RushRun.Start();
        _map.Game.Run(MapFixture.Curtain);
        Assert.Equal((1, true), (GameSetting.IDHospital, UIController.Instance.IsActivePopup(UIController.UpgradePopup)));
        _map.Game.Tap("Common/Play");
        _map.Game.Run(MapFixture.Curtain);
        // The first Play left the upgrades, and this one starts the run. The loop then waits,
        // since the run does not begin at once.
        _map.Game.Tap("Common/Play");
        while (!GameSetting.IsRunning)
        {
            _map.Game.Run(0.1);
        }
        // Set directly instead of played for, so that exactly 320 must turn up as best score and
        // as total.
        GameSetting._CoinCusFinish = 320;
        GameController.Instance!.UseConditionCusOut(isTut: false);
        _map.Game.Run(seconds: 1);
        Assert.Equal("Rescue/Safe", NeedMoreController.Instance!.txtContent1.Term);
        // Back turns the offer down, which ends the run as won, so its coins count.
        _map.Game.Press(Key.Back);
        _map.Game.Run(seconds: 1);
        Assert.True(MapFixture.IsOpen("Gameplay/UIGameWin"));
        Assert.Equal((320, 320), (Record.BestScore, Record.ScoreTotal));
        _map.Game.Run(seconds: 6);
        GameWinController.Instance!.OnClickBtnContinue();
        _map.Game.Run(4 + MapFixture.Curtain);
        // A won run must not move the player's own level, which is still 70.
        Assert.Equal((2, PlayKind.Level, 70), (GameSetting.IDHospital, GameSetting.ModeGameplay, GameData.OnGetLevel()));
    }

    [Fact]
    public void A_run_that_lasts_past_the_end_says_so_and_brings_nothing()
    {
        GameSetting.ModeGameplay = PlayKind.Rush;
        // A rush lasts three days, so this one is over, while the mode is still that of a run
        // under way.
        Begin(days: 4);
        Deeds.LevelWon(coins: 0);
        UIController.Instance.InitUIGameWin(new(Level: 70, Coins: 0, Gems: 0, FromAd: 0));
        Assert.Equal((0, "EmergencyRush/Over"), (Record.ScoreTotal, GameWinController.Instance!.txtLevel.Term));
    }

    [Fact]
    public void The_way_into_a_run_closes_with_the_end()
    {
        // A day has 86400 seconds, so three are left: the button is green after one second and off
        // after five.
        Begin(days: 3 - 3 / 86400.0);
        UIController.Instance.InitUIEventEmergencyRush();
        _map.Game.Run(seconds: 1);
        Assert.Equal(ButtonColour.Green, EventEmergencyRushController.Instance!.btnPlay.Colour);
        _map.Game.Run(seconds: 4);
        Assert.Equal(ButtonColour.Off, EventEmergencyRushController.Instance.btnPlay.Colour);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_gives_up_a_run_or_the_whole_game_is_back_without_points(bool isKilled)
    {
        RushRun.Start();
        _map.Game.Run(MapFixture.Curtain);
        _map.Game.Tap("Common/Play");
        _map.Game.Run(MapFixture.Curtain);
        _map.Game.Tap("Common/Play");
        _map.Game.Run(MapFixture.Curtain);
        // Coins are there to lose, so the 0 in the record at the end means that giving up discards
        // them.
        GameSetting._CoinCusFinish = 320;
        if (isKilled)
        {
            // Stands for a killed game: the fixture goes without leaving the run, and another one
            // starts on the same stored progress.
            _map.Dispose();
            _map = new MapFixture(progress: _progress);
            GameStart.OpenDownloads();
        }
        else
        {
            UIGameplay.Instance!.PauseGame();
            _map.Game.Run(seconds: 1);
            _map.Game.Tap("Pause/Quit");
            _map.Game.Run(seconds: 1);
            _map.Game.Tap("QuitGame/Quit");
        }
        _map.Game.Run(seconds: 12);
        Assert.Equal((2, PlayKind.Level, StateGame.MAP, 0), (GameSetting.IDHospital, GameSetting.ModeGameplay, GameSetting.STATE_GAME, Record.ScoreTotal));
    }

    [Fact]
    public void No_run_begins_once_it_has_ended_over_the_upgrades()
    {
        RushRun.Start();
        _map.Game.Run(MapFixture.Curtain);
        // The rush ends while the upgrades are open, so Play must load no scene but show that it
        // is over.
        Begin(days: 4);
        _map.Game.Tap("Common/Play");
        Assert.Equal((false, "EmergencyRush/Over"), (UIController.Instance.isLoadingScene, UpgradeController.Instance!.txtLevel.Term));
        Assert.Equal(ButtonColour.Off, UpgradeController.Instance.btnPlay.Colour);

        // The next level can be played.
        _map.Game.Press(Key.Back);
        _map.Game.Run(MapFixture.Curtain);
        _map.Game.Tap("Play");
        _map.Game.Run(seconds: 1);
        // Ordinary levels use the same controller, so the button must not stay off from the rush.
        Assert.Equal(ButtonColour.Green, UpgradeController.Instance.btnPlay.Colour);
    }

    [Fact]
    public void Whoever_changes_his_mind_over_the_upgrades_is_back_too()
    {
        RushRun.Start();
        _map.Game.Run(MapFixture.Curtain);
        // Leaves before any run has begun, and still has to undo the move to ward 1.
        _map.Game.Press(Key.Back);
        _map.Game.Run(MapFixture.Curtain);
        Assert.Equal((2, PlayKind.Level, "MapHos2"), (GameSetting.IDHospital, GameSetting.ModeGameplay, GameSetting.CurrentSceneMap));
    }

    [Fact]
    public void Both_prizes_are_handed_over_once_when_it_is_over()
    {
        EventEmergencyRushManager.RunWon(500);
        EventEmergencyRushManager.RunWon(300);
        // The best score keeps the highest run, 500, while the total adds both: 500 + 300 = 800.
        Assert.Equal((500, 800), (Record.BestScore, Record.ScoreTotal));
        // Carries the same number 7 that Begin uses, so the next Begin only moves the times and
        // the scores stay.
        DataManager.GetDataModel().eventEmergencyRush.SaveEventEmergencyRushState(new() { ID = 7, JoinEvent = 1, BestScore = 500, ScoreTotal = 800, RankBestScore = 2, RankScoreTotal = 60 });
        // Nobody has seen a board since the game has begun.
        Assert.Equal("", EventEmergencyRushManager.Badge());
        Begin(days: 4);
        // Won after the end, so the 900 are ignored and 500 stays the best.
        EventEmergencyRushManager.RunWon(900);
        (EventEmergencyRushManager.ListItemLeaderBoardBest, EventEmergencyRushManager.ListItemLeaderBoardTotal) = ([new()], [new()]);
        Assert.Equal((500, true), (Record.BestScore, EventEmergencyRushManager.HasPrize));
        MapFixture.Buttons.ShowFeatures();
        Assert.Contains(MapFixture.Buttons.ButtonOf("EventEmergencyRush").FindAll<Label>(), static label => label.Text == I18nExtension.GetTextI18n("EmergencyRush/Finished"));
        // These are the boards of yesterday: places have changed since.
        Assert.Empty(EventEmergencyRushManager.ClaimPrize(isBest: true));
        Assert.Equal("", EventEmergencyRushManager.Badge());
        EventEmergencyRushManager.GetRankFinal = true;
        // Now that the final places are in, the badge shows 60, the place by total score, and not
        // the 2 of the best run.
        Assert.Equal("#60", EventEmergencyRushManager.Badge());
        // Each prize is asked for twice: the first call brings gifts, the second an empty list.
        Assert.Equal([true, false, true, false], ((bool[])[true, true, false, false]).Select(static isBest => EventEmergencyRushManager.ClaimPrize(isBest).Count > 0));
        Assert.False(EventEmergencyRushManager.IsOnMap());
    }

    [Fact]
    public void Before_its_level_its_button_tells_from_when_on_it_is_open()
    {
        // Level 23 is too low for the rush: its button stands on the map, but the rush can neither
        // be entered nor come by itself.
        MapFixture.Progress.Level = 23;
        Assert.Equal((true, false, false), (EventEmergencyRushManager.IsOnMap(), EventEmergencyRushManager.CanShowButton(), EventEmergencyRushManager.CanAutoShow()));
        MapFeatures.Get("EventEmergencyRush").OpenByButton();
        _map.Game.Run(seconds: 1);
        Assert.True(MapFixture.IsOpen("Map/UIEventEmergencyRushWarning"));
        _map.Game.Tap("NotYet");
        _map.Game.Run(seconds: 1);
        Assert.True(UIController.Instance.IsNoActivePopup());
    }

    /// <summary>
    /// The player is in hospital 2, so he knows wards 1 and 2. Ward 3 is still unknown to him, and
    /// starting there ends in a warning.
    /// </summary>
    [Theory]
    [InlineData(1, true)]
    [InlineData(2, true)]
    [InlineData(3, false)]
    public void It_is_played_only_in_hospitals_that_the_player_knows(int ward, bool isOpen)
    {
        Begin(days: 1, ward);
        MapFeatures.Get("EventEmergencyRush").Open();
        _map.Game.Run(seconds: 1);
        _map.Game.Tap("StartRush");
        _map.Game.Run(seconds: 1);
        Assert.Equal(!isOpen, MapFixture.IsOpen("Map/UIEventEmergencyRushWarning"));
    }

    /// <summary>The answer mostly brings what the player's own game knows already.</summary>
    [Fact]
    public void Coins_are_counted_to_their_end_though_the_boards_answer_meanwhile()
    {
        var panel = new RushPanel("ui/star", "EmergencyRush/Best", static _ => { }, at: (0, 0));
        World.Place(panel);
        panel.Show(800, 0, isTaken: false, []);
        _map.Game.Run(seconds: 0.2);
        // The same values come again 0.2 seconds into the count, which must neither jump to 800
        // nor start over.
        panel.Show(800, 0, isTaken: false, []);
        // No time passes here, so a count that had begun anew would still be at 0 and fail the
        // check.
        _map.Game.Run(0);
        Assert.Contains(panel.FindAll<Label>(), static label => int.TryParse(label.Text, out var coins) && coins is > 0 and < 800);
    }

    /// <summary>
    /// Place 0 gets no chest. 50 and 51 lie on both sides of the border between the fourth chest
    /// and the fifth.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 1)]
    [InlineData(3, 2)]
    [InlineData(10, 3)]
    [InlineData(50, 4)]
    [InlineData(51, 5)]
    public void Places_share_five_chests(int place, int chest) => Assert.Equal(chest, EventEmergencyRushManager.ChestOf(place));

    /// <summary>
    /// The number is fixed, so a second call moves the times of the same rush: days of 4 ends one
    /// that a test has already entered.
    /// </summary>
    private static void Begin(double days, int ward = 1)
    {
        var begin = TimeUtils.GetStableServerTime().AddDays(-days);
        EventEmergencyRushManager.Begin(new()
        {
            id = 7,
            id_event = ward,
            time_from = DateTimeUtils.ToStringFormatExact(begin),
            time_to = DateTimeUtils.ToStringFormatExact(begin.AddDays(3)),
        });
    }
}
