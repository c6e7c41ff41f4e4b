/*
 * Plays four levels with random taps, Escape presses, pauses and window resizes, and checks after
 * each turn that hearts, gems and coins stay in range. Act draws one action a turn, mostly a tap
 * on something that Targets finds within the window. After the last turn LeadsToMap has to get
 * back to a map with nothing open, which shows that the player is not held anywhere. The random
 * numbers come from the seed of the case, so a failing case draws the same ones again.
 */
using Lumaren.Game.Tests.Map;

namespace Lumaren.Game.Tests.WholeGame;

/// <summary>Somebody taps whatever can be tapped, much too fast, and presses Escape in between. The game must survive it.</summary>
public sealed class RandomPlayerTests
{
    private const int Taps = 400;

    [Theory]
    [InlineData(1, 1)]
    [InlineData(2, 8)]
    [InlineData(3, 24)]
    [InlineData(4, 41)]
    public void Nothing_that_is_tapped_breaks_the_game_or_holds_the_player(int seed, int level)
    {
        using var map = new MapFixture(level, isRevealed: level > 40);
        var (game, chance) = (map.Game, new Random(seed));
        DataManager.GetDataModel().currency.CurrentGem = 500;
        for (var i = 0; i < Taps; i++)
        {
            Act(game, chance);
            // Less than a second passes between two actions, so a tap may well come while
            // something is still moving.
            game.Run(chance.NextDouble());
            Assert.InRange(HeartController.GetCurrentHeart(), 0, HeartController.GetMaxHeart());
            Assert.True(DataManager.GetDataModel().currency.CurrentGem >= 0 && MapFixture.Progress.CurrentCoin >= 0);
        }
        // If no way leads out, the message names the popups that were still open.
        Assert.True(LeadsToMap(game), string.Join(", ", UIController.Instance.OpenPopups));
    }

    private static void Act(HeadlessGame game, Random chance)
    {
        var targets = Targets(game).ToList();
        // Of twenty numbers, 0, 1 and 2 stand for Escape, a pause and a new window size. The other
        // seventeen tap a random target, or do nothing if there is none.
        switch (chance.Next(20))
        {
            case 0:
                game.Press(Key.Back);
                break;
            case 1:
                game.World.Pause(true);
                game.World.Pause(false);
                break;
            case 2:
                game.World.Resize(chance.Next(640, 2400), chance.Next(360, 1400));
                break;
            case var _ when targets.Count > 0:
                game.TapAt(PlaceOf(game, targets[chance.Next(targets.Count)]));
                break;
        }
    }

    /// <summary>No mouse gets to what has slid out of the window.</summary>
    private static IEnumerable<TapTarget> Targets(HeadlessGame game) => game.World.Roots
        .SelectMany(static root => root.FindAll<TapTarget>())
        .Where(each => each is { IsOn: true, Interactable: true, Clicked: not null }
            && new Area(0, 0, game.World.Camera.Window.X, game.World.Camera.Window.Y).Contains(PlaceOf(game, each)));

    private static Vector2 PlaceOf(HeadlessGame game, TapTarget target) => game.World.Camera.ToWindow(target.Object.Position);

    /// <summary>Whoever closes what is open and leaves the level comes to the map.</summary>
    private static bool LeadsToMap(HeadlessGame game)
    {
        // The order counts: the first name here that is on the screen gets the tap, whatever else
        // could be tapped. Quitting therefore goes before closing a window with "ui/close-white".
        string[] ways = ["ChooseDoctor/Choose", "ChooseDoctor/Welcome", "QuitGame/Quit", "Pause/Quit", "GameLose/TryAgain", "GameWin/NoThanks", "Common/Claim", "Common/Continue", "ui/close-white"];
        for (var i = 0; i < 60; i++)
        {
            if (GameUtils.InSceneMap() && UIController.Instance.OpenPopups.Count == 0 && !RewardBox.Instance.Exists())
            {
                return true;
            }
            // While popups are open, buttons beneath the topmost one are left out, as a tap there
            // would not bring the player on.
            var buttons = Targets(game).Where(static each => UIController.Instance.OpenPopups.Count == 0 || IsOnTop(each)).ToList();
            if (Array.Find(ways, way => buttons.Exists(each => each.Object.Name == way)) is { } way)
            {
                game.TapAt(PlaceOf(game, buttons.Find(each => each.Object.Name == way)!));
            }
            else
            {
                game.Press(Key.Back);
            }
            game.Run(3);
        }
        return false;
    }

    /// <summary>
    /// Climbs from the target through its parents until it meets the topmost popup. With no popup
    /// open this gives false, so the caller has to ask for that case first.
    /// </summary>
    private static bool IsOnTop(TapTarget target)
    {
        var (top, thing) = (UIController.Instance.OpenPopups.LastOrDefault(), target.Object);
        while (thing is not null && thing != top)
        {
            thing = thing.Parent;
        }
        return thing is not null;
    }
}
