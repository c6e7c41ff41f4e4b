/*
 * Follows a survival run in hospital 1, started by a player whose own place is hospital 2, and
 * checks gems, lives, free runs and the way back to the map. Stay sets up the map, Choose leads to
 * the upgrades, a first tap on Common/Play pays and shows the card, and a second one begins the
 * run. End then finishes it in the way a test names. Free runs are counted in the player's
 * tableEndLess, so tests about paying use them up first.
 */
using Lumaren.Game.Tests.Map;

namespace Lumaren.Game.Tests.MiniGames;

/// <summary>Somebody from the second hospital holds the ward of the first.</summary>
public sealed class SurvivalTests : IDisposable
{
    private const int Gems = 30;
    private const int Price = 10;

    /// <summary>
    /// Lives outside the fixture, so that a second game can start from what the first one saved.
    /// </summary>
    private readonly PreferenceStore _progress = new();
    /// <summary>
    /// Replaced when a test kills the game, so Dispose ends whichever game is current.
    /// </summary>
    private MapFixture _map;

    public SurvivalTests() => _map = Stay();

    private static DataModel Player => DataManager.GetDataModel();

    private static (int Gems, int Lives) Purse => (Player.currency.CurrentGem, HeartController.GetCurrentHeart());

    public void Dispose() => _map.Dispose();

    [Theory]
    [InlineData("upgrades", Gems)]
    [InlineData("card", Gems)]
    [InlineData("pause", Gems - Price)]
    [InlineData("loss", Gems - Price)]
    [InlineData("win", Gems - Price)]
    [InlineData("killed on the card", Gems)]
    [InlineData("closed on the card", Gems)]
    public void However_a_run_ends_the_player_is_back_where_he_was(string end, int gems)
    {
        UseUpFreeRuns();
        Choose();
        Assert.Equal((1, PlayKind.Survival), (GameSetting.IDHospital, GameSetting.ModeGameplay));
        Assert.Equal(("10", ButtonColour.Violet), (UpgradeController.Instance!.btnPlay.Label.Text, UpgradeController.Instance.btnPlay.Colour));
        if (end == "upgrades")
        {
            _map.Game.Tap("ui/close-white");
        }
        else
        {
            Tap("Common/Play");
            // The price is gone as soon as the card shows. Ending on the card must therefore give
            // it back, while a run that has begun keeps it.
            Assert.Equal((Gems - Price, 5), Purse);
            End(end);
        }
        _map.Game.Run(12);

        Assert.Equal((2, PlayKind.Level, StateGame.MAP), (GameSetting.IDHospital, GameSetting.ModeGameplay, GameSetting.STATE_GAME));
        Assert.Equal((gems, 5), Purse);
        Assert.Equal("50", MapFixture.Buttons.btnPlay.Number.Text);
    }

    [Theory]
    [InlineData(true, Gems)]
    [InlineData(false, Gems - 2 * Price)]
    public void Whoever_begins_anew_comes_to_the_upgrades_and_pays_again_unless_the_run_is_free(bool isFree, int left)
    {
        if (!isFree)
        {
            UseUpFreeRuns();
        }
        Choose();
        Tap("Common/Play");
        Tap("Common/Play");
        UIGameplay.Instance!.PauseGame();
        _map.Game.Run(1);
        _map.Game.Tap("Pause/Restart");
        _map.Game.Run(1);
        Tap("Level/RestartNow");
        Assert.True(MapFixture.IsOpen("Gameplay/UIUpgrade"));
        // The button names its price when the run costs gems, and only says play when it is free.
        Assert.Equal(isFree ? "Common/Play" : "10", isFree ? UpgradeController.Instance!.btnPlay.Label.Term : UpgradeController.Instance!.btnPlay.Label.Text);
        Tap("Common/Play");
        Tap("Common/Play");
        Assert.True(GameSetting.IsRunning);
        // Two paid starts leave 30 - 10 - 10 = 10 gems. Free ones leave all 30, and giving up does
        // not use up the free run.
        Assert.Equal((left, 5), Purse);
        // A small number shows that the clock began anew with the second run.
        Assert.InRange(GameController.Instance!._TimePlay, 0, 5);
    }

    [Fact]
    public void Whoever_cannot_pay_for_a_run_stays_where_he_is_and_is_offered_gems()
    {
        UseUpFreeRuns();
        Player.currency.CurrentGem = 3;
        Choose();
        Assert.Equal((true, true), (MapFixture.IsOpen("Map/StoreSmall"), SelectMiniGameController.Instance.Exists()));
        Assert.Equal((2, PlayKind.Level, 3), (GameSetting.IDHospital, GameSetting.ModeGameplay, Player.currency.CurrentGem));
    }

    /// <summary>The gems may be gone, or the lives, when it comes to playing.</summary>
    [Theory]
    [InlineData(3, 5, "Map/StoreSmall")]
    [InlineData(Gems, 0, "Map/UILostHeart")]
    public void Without_gems_or_lives_nothing_begins_and_nothing_is_taken(int gems, int lives, string screen)
    {
        UseUpFreeRuns();
        Choose();
        // Taken away only after Choose, which would itself have turned a player with 3 gems away.
        Player.currency.CurrentGem = gems;
        HeartController.SetNumHeart(lives);
        Tap("Common/Play");
        Assert.True(MapFixture.IsOpen(screen));
        Assert.Equal((StateGame.MAP, gems), (GameSetting.STATE_GAME, Player.currency.CurrentGem));
    }

    [Theory]
    [InlineData(20, 0, 1, true)]
    [InlineData(39, 1, 1, false)]
    [InlineData(40, 1, 2, true)]
    [InlineData(19, 0, 0, false)]
    public void Free_runs_are_given_anew_at_certain_levels(int level, int used, int given, bool isLeft)
    {
        MapFixture.Progress.Level = level;
        var row = new ItemGameEndLess { Hos = 3, LevelUnlock = [20, 40], NumFree = [1, 2] };
        // The key joins the hospital to the highest unlock level reached. At level 39 that is 20,
        // with one run given and one used, so none is left; at level 40 it is 40, with two given
        // and one used. Level 19 has reached neither and is given none.
        Player.tableEndLess.SetInt("NumFree3" + (level < 40 ? "20" : "40"), used);
        var free = FreeRuns.Of(row);
        Assert.Equal((given, isLeft), (free.Given, free.IsLeft));
    }

    /// <summary>Only a free run that was won is used up.</summary>
    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 2)]
    public void A_run_that_was_paid_for_leaves_the_free_ones_alone(bool isFree, int used)
    {
        if (!isFree)
        {
            UseUpFreeRuns();
        }
        Choose();
        Tap("Common/Play");
        Tap("Common/Play");
        // Far enough along for the run to count as won when it ends.
        GameController.Instance!._TimePlay = 1000;
        _map.Game.Run(3);
        Assert.True(MapFixture.IsOpen("Gameplay/UIGameWin"));
        // The free run raises the count from 0 to 1, while the paid one leaves it at the 2 set
        // beforehand.
        Assert.Equal(used, Player.tableEndLess.GetInt("NumFree140"));
        Assert.Equal(GameSetting.rewardGemMinigameEndLess, GameWinController.Instance!.AddGem);
    }

    /// <summary>
    /// Hospital 1 and unlock level 40, the step that holds for a player at level 50; with 2 used,
    /// the next run costs gems.
    /// </summary>
    private static void UseUpFreeRuns() => Player.tableEndLess.SetInt("NumFree140", 2);

    private MapFixture Stay()
    {
        // The fixture comes first, as the purse belongs to the game it starts. Popups are cleared
        // so that they do not cover the map's buttons.
        var map = new MapFixture(level: 50, _progress, isRevealed: true, hospital: 2);
        Player.currency.CurrentGem = Gems;
        map.Game.Run(1);
        UIController.Instance.ClearAllPopWindows();
        return map;
    }

    private void End(string end)
    {
        switch (end)
        {
            case "card":
                _map.Game.Tap("ui/close-white");
                return;
            case "closed on the card":
                World.Place(new SceneObject("Server") { new APIServerManager() });
                _map.Game.World.Quit();
                // The price must be back at the moment of quitting, before the next game has had a
                // chance to return it.
                Assert.Equal(Gems, Purse.Gems);
                goto case "killed on the card";
            case "killed on the card":
                // The old game is ended before the new one opens the same store. The new one is
                // given no level or hospital, so the player's place has to come from what was
                // saved.
                _map.Dispose();
                _map = new MapFixture(progress: _progress);
                GameStart.OpenDownloads();
                return;
        }
        Tap("Common/Play");
        if (end == "pause")
        {
            UIGameplay.Instance!.PauseGame();
            _map.Game.Run(1);
            _map.Game.Tap("Pause/Quit");
            _map.Game.Run(1);
            _map.Game.Tap("QuitGame/Quit");
            return;
        }
        // The time played decides the outcome: 70 is enough to win, 5 is not.
        GameController.Instance!._TimePlay = end == "win" ? 70 : 5;
        _map.Game.Run(1);
        GameSetting._CusOut = true;
        _map.Game.Run(1);
        // The offer to go on has to be turned down before the result screen comes.
        NeedMoreController.Instance!.OnClickBtnClose();
        _map.Game.Run(8);
        _map.Game.Tap(end == "win" ? "Common/Continue" : "GameLose/TryAgain");
    }

    /// <summary>
    /// Ends at the upgrades if the player can pay or has a free run, otherwise at the small shop
    /// with the list still open.
    /// </summary>
    private void Choose()
    {
        _map.Game.Tap("MiniGames");
        _map.Game.Run(1);
        _map.Game.Tap("MapNavigation/Minigame_Timeup");
        _map.Game.Run(2);
        Tap("Hold1");
    }

    /// <summary>
    /// Waits for the curtain after the tap, for buttons that change the scene or screen.
    /// </summary>
    private void Tap(string button)
    {
        _map.Game.Tap(button);
        _map.Game.Run(MapFixture.Curtain);
    }
}
