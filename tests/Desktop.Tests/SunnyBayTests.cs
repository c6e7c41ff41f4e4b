/*
 * Takes a player who has finished level 40 into the second hospital and wins level 41 there in a
 * real window. Prepare first writes his progress into the folder, then goes the same way without a
 * window and notes each place. The test clicks these places in that order and leaves the level
 * itself to a WardPlayer.
 */
using Lumaren.Game;

namespace Lumaren.Desktop.Tests;

public sealed class SunnyBayTests
{
    /// <summary>
    /// Shared by the real window and the game without one, or the places would not match.
    /// </summary>
    private static readonly (int Width, int Height) s_size = (1600, 900);

    [RealWindow]
    public void After_level_40_Sunny_Bay_opens_and_its_first_level_is_won()
    {
        // Prepare fills these and the list below while RunningGame is constructed, before the
        // first click.
        var (goOn, play, leave, begin) = (Vector2.Zero, Vector2.Zero, Vector2.Zero, Vector2.Zero);
        var closing = new List<Vector2>();
        using var screen = new VirtualScreen();
        // Whatever runs in the village this week would open over the new hospital.
        using var game = new RunningGame(screen, Prepare, "--size", $"{s_size.Width}x{s_size.Height}", "--without", "server");
        game.WaitFor("The map is open.");
        // The wait above has used up the first such line, so this one waits for the map to open
        // again.
        game.ClickUntil("The map is open.", goOn);
        game.ClickUntil("Level 41 begins.", [.. closing, play, leave, begin]);
        var player = new WardPlayer(hospital: 2, new(s_size.Width, s_size.Height));
        game.ClickUntil("The level is won.", player.Next, player.Hear);

        void Prepare(string folder)
        {
            // This game and its file are closed before the next begins, since the game's state is
            // static.
            using (var progress = new PreferenceFile(folder))
            {
                using var player = StartAtBay(progress);
            }
            // The same player, without a window, tells where to click.
            using var before = StartAtBay(null);
            before.World.Scenes.Load(GameSetting.CurrentSceneMap);
            before.Run(seconds: 8);
            goOn = before.PlaceOf("Continue");
            before.Tap("Continue");
            before.Run(seconds: 8);
            // Gifts and offers greet whoever arrives.
            while (UIController.Instance.OpenPopups.Count > 0)
            {
                closing.Add(before.PlaceOf("ui/close-white"));
                before.Tap("ui/close-white");
                before.Run(seconds: 3);
            }
            play = before.PlaceOf("Play");
            before.Tap("Play");
            before.Run(seconds: 2);
            // Two buttons in turn have this name: the first is tapped on the way out of the map,
            // the second is only noted, as it begins the level.
            leave = before.PlaceOf("Common/Play");
            before.Tap("Common/Play");
            before.Run(seconds: 8);
            begin = before.PlaceOf("Common/Play");
        }

        // Good shoes and a large tray for what comes.
        static HeadlessGame StartAtBay(PreferenceStore? progress)
        {
            var game = KnownPlayer.Start(s_size, level: 41, progress);
            // Hospital 2 is current only while the ranks are set. The player then starts in
            // hospital 1, which he has yet to leave.
            GameSetting.IDHospital = 2;
            GameData.SetRankUpgrade("RankNurseItem21", 3);
            GameData.SetRankUpgrade("RankNurseItem22", 5);
            GameSetting.IDHospital = 1;
            return game;
        }
    }
}
