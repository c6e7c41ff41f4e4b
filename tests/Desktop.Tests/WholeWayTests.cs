/*
 * Runs the game in a window on a virtual screen and follows whole stretches of play by mouse, with
 * the log telling when a step is done. Where to click is found out beforehand by playing the same
 * way without a window. In two of the tests a Prepare method does this, and also fills the folder
 * from which the real game starts.
 */
using Lumaren.Game;

namespace Lumaren.Desktop.Tests;

public sealed class WholeWayTests
{
    private static readonly (int Width, int Height) s_size = (1600, 900);

    [RealWindow]
    public void A_new_player_decorates_wins_the_first_level_and_finds_both_again_when_the_power_fails()
    {
        var evening = FirstEvening.Find(s_size);
        using var screen = new VirtualScreen();
        using var game = new RunningGame(screen, "--size", $"{s_size.Width}x{s_size.Height}");
        // What the log said of the progress in the evening; it must say the same after the
        // restart.
        var reached = evening.Play(game);

        game.KillAndStartAgain();
        game.WaitFor("Decorations in the village: 1.");
        Assert.Equal(reached, game.WaitFor("comes next, and there are"));
    }

    [RealWindow]
    public void An_upgrade_bought_before_a_level_is_there_in_the_ward()
    {
        // Prepare fills these in. They are handed to ClickUntil by value, so it must have run
        // before the first click.
        var (open, buy, play) = (Vector2.Zero, Vector2.Zero, Vector2.Zero);
        using var screen = new VirtualScreen();
        using var game = new RunningGame(screen, Prepare, "--size", $"{s_size.Width}x{s_size.Height}");
        game.WaitFor("The map is open.");
        game.ClickUntil("Bought: rank 2 of Nurse 1.", open, buy);
        game.ClickUntil("The nurse carries up to 3 things.", play);

        // The same player, up to the upgrades, tells where to click.
        void Prepare(string folder)
        {
            // Disposed after the player below, since usings end in reverse order; the player can
            // use the file to its end.
            using var progress = new PreferenceFile(folder);
            using var before = KnownPlayer.Start(s_size, level: 5, progress);
            // Coins for the upgrade. The run below stops short of buying it, so that is left to
            // the real game.
            DataManager.Instance.GetDataWorldmap(1).AddCoin(5000, false);
            before.World.Scenes.Load(GameSetting.CurrentSceneMap);
            before.Run(seconds: 5);
            open = before.PlaceOf("Play");
            before.Tap("Play");
            before.Run(seconds: 2);
            var upgrades = UpgradeController.Instance!;
            buy = before.World.Camera.ToWindow(upgrades.m_ItemUpgrade.lstItemNurse[0].btnUpgrade.Position);
            play = before.World.Camera.ToWindow(upgrades.btnPlay.Position);
        }
    }

    [RealWindow]
    public void A_mini_game_is_won_by_mouse_and_leads_back_to_the_map()
    {
        var (choose, play, pin, claim) = (Vector2.Zero, Vector2.Zero, Vector2.Zero, Vector2.Zero);
        using var screen = new VirtualScreen();
        using var game = new RunningGame(screen, Prepare, "--size", $"{s_size.Width}x{s_size.Height}");
        game.WaitFor("The map is open.");
        game.ClickUntil("Mini-game 1 begins.", choose, play);
        game.ClickUntil("Mini-game 1 is won.", pin);
        game.ClickUntil("The map is open.", claim);

        void Prepare(string folder)
        {
            // This player exists to leave level 4 in the folder. The block ends both before the
            // next one starts.
            using (var progress = new PreferenceFile(folder))
            {
                using var player = KnownPlayer.Start(s_size, level: 4, progress);
            }
            // The same player, without a window, tells where to click.
            using var before = KnownPlayer.Start(s_size, level: 4);
            // Played without the preference file, so the mini-game won here does not count in the
            // folder and the real game still has it to win.
            before.World.Scenes.Load(GameSetting.CurrentSceneMap);
            before.Run(seconds: 5);
            choose = before.PlaceOf("MiniGames");
            before.Tap("MiniGames");
            before.Run(seconds: 2);
            play = before.PlaceOf("Play1");
            before.Tap("Play1");
            before.Run(seconds: 8);
            pin = before.World.Camera.ToWindow(PullPinBase.Instance!.lstPin[0].Object.Position);
            // The button to claim shows up after the win, so the pin has to be pulled here as
            // well. The long runs leave time for the game to open and to be won.
            before.TapAt(pin);
            before.Run(seconds: 12);
            claim = before.PlaceOf("Claim");
        }
    }
}
