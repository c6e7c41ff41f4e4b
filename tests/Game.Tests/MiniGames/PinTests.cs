/*
 * Plays pin levels in a headless game and checks winning, losing, pausing, leaving and what is
 * paid. A level is reached either over the map with OpenLevel, which needs its card to be open, or
 * by loading the scene directly with Open. PullPin then taps a pin, and Game.Run lets the given
 * seconds pass so that things can fall and popups appear. Results are read from the open popups,
 * MiniGameProgress, the coins and the static GameSetting, which holds the current level and its
 * goal. LetAllArrive replaces the falling where only the order of events matters.
 */
using Lumaren.Game.Tests.Map;

namespace Lumaren.Game.Tests.MiniGames;

/// <summary>A pin level from the map and back, played by taps.</summary>
public sealed class PinTests : IDisposable
{
    /// <summary>
    /// xUnit creates the class anew for each test, so each one gets a fresh map, and Dispose ends
    /// it.
    /// </summary>
    private readonly MapFixture _map = new(level: 12);

    private HeadlessGame Game => _map.Game;

    public void Dispose() => _map.Dispose();

    [Fact]
    public void The_first_win_pays_once_and_opens_the_next_level()
    {
        Game.Run(1);
        var coins = DataManager.Instance.GetWorldmapCoin(1);
        OpenLevel(1);
        Assert.Equal(StateGame.MINIGAME, GameSetting.STATE_GAME);

        PullPin(0);
        // Long enough for everything to fall, arrive and bring up the win popup.
        Game.Run(12);
        Assert.True(UIController.Instance.IsActivePopup("Prefabs/UI/Gameplay/UIGWMiniGamePullPin"));
        Assert.True(MiniGameProgress.IsDone(1));
        Game.Tap("Claim");
        Game.Run(8);

        Assert.Equal(StateGame.MAP, GameSetting.STATE_GAME);
        var paid = DataManager.Instance.GetWorldmapCoin(1) - coins;
        var row = GameConfigManager.Instance.tableGamePullPin.datas[0];
        // The prize is multiplied by whichever bonus is showing at the tap, so any listed one is
        // accepted, cut to whole coins as the game does it.
        Assert.Contains(paid, row.ListBonusReward.Select(times => (int)(times * row.NumReward[0])));

        // A second win is for fun, and the next level has opened.
        OpenLevel(1);
        PullPin(0);
        Game.Run(12);
        Game.Tap("Claim");
        Game.Run(5);
        // The total still equals the first payment, so the second win was claimed without adding
        // anything.
        Assert.Equal(coins + paid, DataManager.Instance.GetWorldmapCoin(1));
        OpenLevel(4);
        // Play4 carries the number of the row in the whole table, while PinLevel counts within the
        // kind: row 4 is the second pin level.
        Assert.Equal(2, GameSetting.PinLevel);
    }

    [Fact]
    public void A_press_pays_what_the_card_shows_however_long_it_lasts()
    {
        Game.Run(1);
        var coins = DataManager.Instance.GetWorldmapCoin(1);
        OpenLevel(1);
        PullPin(0);
        Game.Run(12);
        var popup = UIGameWinPullPin.Instance!;
        var claim = Game.PlaceOf("Claim");

        // Whoever lets go beside the button takes nothing, and the pointer begins anew.
        Game.World.Input.Post(new PointerEvent(PointerAction.Press, claim));
        Game.World.Input.Post(new PointerEvent(PointerAction.Release, new(5, 5)));
        Game.Run(seconds: 0.5);
        Assert.Equal(3, popup.lucky.Value);

        // Runs in the smallest steps until the bonus has just changed, so the press below falls
        // right at the start of a new value.
        for (var before = popup.lucky.Value; popup.lucky.Value == before;)
        {
            Game.Run(0);
        }
        // The first label that reads as a whole number is the amount on the card, taken before the
        // press.
        var shown = popup.Object.FindAll<Label>().First(static label => int.TryParse(label.Text, out _)).Text;
        Game.World.Input.Post(new PointerEvent(PointerAction.Press, claim));
        // The button is held while time goes on. What counts is the amount shown at the press, not
        // one that might come up before the release.
        Game.Run(seconds: 0.3);
        Game.World.Input.Post(new PointerEvent(PointerAction.Release, claim));
        Game.Run(0);
        Assert.Equal(shown, $"{DataManager.Instance.GetWorldmapCoin(1) - coins}");
    }

    [Fact]
    public void A_lost_level_begins_anew_and_a_pause_stands_still()
    {
        Game.Run(1);
        OpenLevel(1);
        // In this level the order decides: pin 0 alone wins, but pulling pin 1 first loses.
        PullPin(1);
        Game.Run(1);
        PullPin(0);
        Game.Run(8);
        Assert.True(UIController.Instance.IsActivePopup("Prefabs/UI/Gameplay/UIGLMiniGamePullPin"));

        Game.Tap("MiniGame/Again");
        Game.Run(5);
        PullPin(0);
        // Stops while things are still on their way; if they had already come to rest, equal
        // places would not prove a pause.
        Game.Run(0.3);
        Game.Press(Key.Back);
        Game.Run(0.5);
        var places = Places();
        Game.Run(20);
        Assert.Equal(places, Places());
        Game.Tap("Level/KeepPlaying");
        // The same attempt goes on to its win, so the pause has not cost the player anything.
        Game.Run(12);
        Assert.True(UIController.Instance.IsActivePopup("Prefabs/UI/Gameplay/UIGWMiniGamePullPin"));
    }

    [Fact]
    public void A_flap_may_be_turned_at_leisure_and_only_after_the_last_tap_nothing_more_will_come()
    {
        Game.Run(1);
        Open(7);
        (GameSetting.PinGoal, GameSetting.PinNumFake) = (99, 99);
        // Eight seconds pass after each turn, as long as it takes to lose at the end, yet this
        // must not lose while pin 0 is still in place.
        for (var i = 0; i < 3; i++)
        {
            PullPin(1);
            Game.Run(8);
        }
        PullPin(0);
        Game.Run(4);
        PullPin(1);
        Game.Run(4);
        Game.Press(Key.Back);
        Game.Run(10);
        Game.Tap("Level/KeepPlaying");
        // About five seconds of play have passed since the last tap, four before the pause and one
        // after it. The ten seconds of the pause must not count, or the loss would be here
        // already.
        Game.Run(1);
        Assert.Empty(UIController.Instance.OpenPopups);
        Game.Run(3);
        // Three more seconds make about eight, and now the level is given up as lost.
        Assert.NotNull(UIGameLosePullPin.Instance);
    }

    [Theory]
    [InlineData(1, "MiniGame/Lost_missed")]
    [InlineData(3, "MiniGame/Lost_harmful")]
    [InlineData(6, "MiniGame/Lost_popper")]
    public void Whoever_loses_is_told_why(int level, string words)
    {
        Game.Run(1);
        Open(level);
        PullPin(1);
        Game.Run(1);
        // Only level 1 needs the second pin to lose; in levels 3 and 6 pulling pin 1 is enough.
        if (level == 1)
        {
            PullPin(0);
        }
        Game.Run(8);
        Assert.Equal(words, UIGameLosePullPin.Instance!.txtWords.Term);
    }

    [Fact]
    public void A_pin_can_be_dragged_out()
    {
        Game.Run(1);
        OpenLevel(1);
        var pin = PullPinBase.Instance!.lstPin[0];
        var place = Game.World.Camera.ToWindow(pin.Object.Position);
        Game.World.Input.Post(new PointerEvent(PointerAction.Press, place));
        // The pointer is let go 200 pixels away from where it was pressed, so this cannot pass as
        // a tap on the pin.
        Game.World.Input.Post(new PointerEvent(PointerAction.Move, place + new Vector2(200, 0)));
        Game.World.Input.Post(new PointerEvent(PointerAction.Release, place + new Vector2(200, 0)));
        Game.Run(1);
        Assert.True(pin.Object.IsDestroyed);
    }

    /// <summary>Something went wrong, and then everything arrived after all.</summary>
    [Theory]
    [InlineData("MiniGame/Again")]
    [InlineData("MiniGame/Leave")]
    public void What_arrives_in_a_lost_level_does_not_win_after_it(string way)
    {
        Game.Run(1);
        OpenLevel(1);
        // The loss is reported first and the full number of arrivals after it, so only the order
        // keeps this from being a win.
        PullPinGameController.Instance!.LoadGameLoseFloor();
        LetAllArrive();
        Game.Run(1.6);
        Game.Tap(way);
        // Looks twice a second for six seconds, since a win popup that came late or closed again
        // would escape a single look at the end.
        for (var i = 0; i < 12; i++)
        {
            Game.Run(0.5);
            Assert.False(UIController.Instance.IsActivePopup("Prefabs/UI/Gameplay/UIGWMiniGamePullPin"));
        }
        Assert.False(MiniGameProgress.IsDone(1));
    }

    [Fact]
    public void Nobody_is_asked_whether_to_leave_once_everything_has_arrived()
    {
        Game.Run(1);
        OpenLevel(1);
        LetAllArrive();
        Game.Press(Key.Back);
        Game.Run(6);
        // Exactly one popup, so the question about leaving was neither shown in place of the win
        // nor left beneath it.
        Assert.Single(UIController.Instance.OpenPopups);
        Assert.True(UIController.Instance.IsActivePopup("Prefabs/UI/Gameplay/UIGWMiniGamePullPin"));
    }

    /// <summary>The nurse fetches things herself only in the first set, which is shorter.</summary>
    [Theory]
    [InlineData(0, 25, 11)]
    [InlineData(0, 0, 1)]
    [InlineData(1, 25, 20)]
    [InlineData(1, 4, 4)]
    public void Each_set_has_levels_of_its_own(int set, int asked, int played)
    {
        // The copy made by "with" leaves the table's row unchanged. Numbers outside a set are
        // brought into it: in set 0, 25 plays level 11 and 0 plays level 1; in set 1, 25 plays
        // level 20, while 4 stays 4.
        GameSetting.PinRow = GameConfigManager.Instance.tableGamePullPin.datas[0] with { StateOnOff = set, LevelMode = asked };
        Game.World.Scenes.Load(SceneName.SCENE_MINIGAME);
        Game.Run(1);
        Assert.Equal((played, set == 0), (GameSetting.PinLevel, PullPinBase.Instance is PullPinGamePlay));
    }

    /// <summary>
    /// Reports as many arrivals as the level asks for without moving anything. A level has to be
    /// open, since both the goal and the controller come from it.
    /// </summary>
    private static void LetAllArrive()
    {
        for (var i = 0; i < GameSetting.PinGoal; i++)
        {
            PullPinGameController.Instance!.LoadGameWin();
        }
    }

    /// <summary>
    /// Collects the positions into an array of values, so two calls can be compared item by item
    /// after time has passed.
    /// </summary>
    private static Vector2[] Places() => [.. PullPinBase.Instance!._gp.FindAll<PullPinItem>().Select(static item => item.Object.Position)];

    /// <summary>Opens a level that the player has not come to yet.</summary>
    private void Open(int level)
    {
        // The level is given as its number among the pin levels and translated into the row's
        // Level, which is what loading expects. First throws if there is no such row.
        ConnectDB.LoadInfoMiniGamePullPin(GameConfigManager.Instance.tableGamePullPin.datas.First(row => row.ModePin == 1 && row.LevelMode == level).Level);
        Game.World.Scenes.Load(SceneName.SCENE_MINIGAME);
        Game.Run(6);
    }

    /// <summary>
    /// Takes the row's Level, as on the card's button, not the number within the kind that Open
    /// takes. The map has to be showing and the level already open to the player.
    /// </summary>
    private void OpenLevel(int level)
    {
        Game.Tap("MiniGames");
        Game.Run(1.5);
        Game.Tap("Play" + level);
        Game.Run(8);
    }

    /// <summary>
    /// Counts pins from 0 in the order of lstPin and looks up the position at the moment of the
    /// tap, so a pin that has moved is still hit.
    /// </summary>
    private void PullPin(int place) => Game.TapAt(Game.World.Camera.ToWindow(PullPinBase.Instance!.lstPin[place].Object.Position));
}
