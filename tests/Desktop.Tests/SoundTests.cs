/*
 * Lets the game play into a wave file, whose growth shows whether the device runs. While the
 * window is minimized the file must keep its length, and once it is active again, sound must
 * follow.
 */
namespace Lumaren.Desktop.Tests;

/// <summary>The sound device is a file here.</summary>
public sealed class SoundTests
{
    [RealWindow]
    public void The_device_rests_while_nothing_is_heard_and_plays_as_soon_as_the_player_is_back()
    {
        // PlayIntoFile sets this inside the constructor of RunningGame, before the process starts,
        // so the path is known below.
        var played = "";
        using var screen = new VirtualScreen();
        using var game = new RunningGame(screen, PlayIntoFile, static folder =>
            ["env", $"ALSOFT_CONF={folder}/sound.conf", Path.Combine(AppContext.BaseDirectory, "Lumaren"), "--level", "5", "--save", folder]);
        game.WaitFor("Level 5 begins.");
        var window = screen.Do("search", "--name", "^Lumaren$").Split('\n')[0];
        screen.Do("windowminimize", window);
        game.WaitFor("The sound device rests.");
        var length = new FileInfo(played).Length;
        Assert.False(game.Says("The sound device is back.", within: TimeSpan.FromSeconds(2)));
        Assert.Equal(length, new FileInfo(played).Length);

        screen.Do("windowactivate", window);
        game.WaitFor("The sound device is back.");
        // Only bytes after the earlier length count, and one of them must differ from zero: a file
        // that merely grows by silence is not enough.
        Assert.True(SpinWait.SpinUntil(() => File.ReadAllBytes(played).AsSpan((int)length).ContainsAnyExcept((byte)0), TimeSpan.FromMinutes(1)), "The game stays silent.");

        void PlayIntoFile(string folder)
        {
            played = Path.Combine(folder, "played.wav");
            File.WriteAllText(Path.Combine(folder, "sound.conf"), $"drivers = wave\n[wave]\nfile = {played}\n");
        }
    }
}
