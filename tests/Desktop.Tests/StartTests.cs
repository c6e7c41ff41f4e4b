/*
 * Starts the real program where it cannot or must not run, and checks what it says and its exit
 * code. A wrong option ends it with 2; a second game, a missing OpenGL or a missing screen with 1.
 * The tests with a box share AwaitBox, which tries CloseTheBox at most twice.
 */
namespace Lumaren.Desktop.Tests;

public sealed class StartTests
{
    [RealWindow]
    public void A_second_game_is_refused_and_brings_the_window_of_the_first_to_the_front()
    {
        using var screen = new VirtualScreen();
        using var game = new RunningGame(screen);
        game.WaitFor("The map is open.");
        // The first window is minimized so that its return can be seen in the log after the second
        // start.
        screen.Do("windowminimize", screen.Do("search", "--name", "^Lumaren$").Split('\n')[0]);
        game.WaitFor("The player has left.");
        Assert.Contains("already open", game.StartSecond());
        game.WaitFor("The player is back.");
    }

    [RealWindow]
    public void A_level_that_is_not_in_the_hospital_is_refused_and_changes_nothing()
    {
        var folder = "";
        using var screen = new VirtualScreen();
        using var game = new RunningGame(screen, own => folder = own, "--hospital", "3", "--level", "46", "--language", "de");
        game.WaitFor("--level wants a whole number from 101 on");
        Assert.Equal(2, game.WaitForEnd());
        // The progress is read after the game has ended, but before its disposal deletes the
        // folder.
        using var progress = new PreferenceFile(folder);
        // The hospital and the language were asked for along with the wrong level, and none of
        // these keys may have been written.
        Assert.DoesNotContain(["CurrentHosp", "world1_i", "Language"], progress.Has);
    }

    [RealWindow]
    public void Without_OpenGL_a_box_says_why_there_is_no_game() => AwaitBox(hasOpenGL: false);

    [RealWindow]
    public void Without_a_driver_for_it_a_box_says_so_too() => AwaitBox(hasOpenGL: true);

    private static void AwaitBox(bool hasOpenGL)
    {
        // A failed assertion is no InvalidOperationException and passes through at once. The
        // second try has a new screen and a new game, as the first has disposed of its own.
        try
        {
            CloseTheBox(hasOpenGL);
        }
        catch (InvalidOperationException)
        {
            // Once in many times the window manager of a screen that has just begun misses the box. It never misses two.
            CloseTheBox(hasOpenGL);
        }
    }

    /// <summary>There is no driver of the name that is asked for here.</summary>
    private static void CloseTheBox(bool hasOpenGL)
    {
        using var screen = new VirtualScreen(hasOpenGL);
        using var game = new RunningGame(
            screen,
            static _ => { },
            static folder => ["env", "GALLIUM_DRIVER=none", Path.Combine(AppContext.BaseDirectory, "Lumaren"), "--save", folder]);
        game.WaitFor("there is no OpenGL");
        // The game waits for its box to be closed, and only then can its exit code be read.
        screen.Close("Lumaren");
        Assert.Equal(1, game.WaitForEnd());
    }

    /// <summary>
    /// The player's folder stands first in PATH, so its link named zenity is found before a real
    /// one.
    /// </summary>
    [RealWindow]
    public void Without_a_screen_the_game_says_so_and_ends()
    {
        // Most desktops have a program that shows boxes for others. Here it says nothing.
        using var game = new RunningGame(
            screen: null,
            static folder => File.CreateSymbolicLink(Path.Combine(folder, "zenity"), "/usr/bin/test"),
            static folder => ["env", $"PATH={folder}:{Environment.GetEnvironmentVariable("PATH")}", Path.Combine(AppContext.BaseDirectory, "Lumaren"), "--save", folder]);
        game.WaitFor("found no screen");
        Assert.Equal(1, game.WaitForEnd());
    }
}
