/*
 * Drives a real window through a virtual screen and checks that the game notices what happens to
 * it: clicks, a new size, being minimised, a pause, lost keys, closing. The mouse is moved by
 * xdotool to pixels worked out from the drawing of the room, and the log tells what the game made
 * of it.
 */
using Lumaren.Game;

namespace Lumaren.Desktop.Tests;

public sealed class WindowTests
{
    [RealWindow]
    public void The_nurse_walks_to_clicked_stations_in_a_window_that_changes_goes_away_sleeps_and_closes()
    {
        using var screen = new VirtualScreen();
        using var game = new RunningGame(screen, "--size", "1600x900", "--level", "5");
        game.WaitFor("Level 5 begins.");
        // The search prints one window per line, and the first is taken. The anchors keep out
        // longer titles.
        var window = screen.Do("search", "--name", "^Lumaren$").Split('\n')[0];

        Click(screen, window, "3", (1600, 900));
        game.WaitFor("The nurse is at station 3.");
        // Counts distinct colours; an empty or plain window would have few.
        Assert.True(screen.Photograph(PictureFile("nurse-arrived")) > 1000, "The window shows next to nothing.");

        // With "--sync" the command waits for the new size. The next click reckons with 72 pixels
        // per unit instead of 90.
        screen.Do("windowsize", "--sync", window, "1280", "720");
        Click(screen, window, "1", (1280, 720));
        game.WaitFor("The nurse is at station 1.");

        screen.Do("windowminimize", window);
        game.WaitFor("The player has left.");
        screen.Do("windowactivate", window);
        game.WaitFor("The player is back.");
        game.Sleep(TimeSpan.FromSeconds(11));
        game.WaitFor("The player has left.");
        game.WaitFor("The player is back.");
        // The window's menu takes all keys, as a locked screen does.
        screen.Do("key", "alt+space");
        game.WaitFor("The player has left.");
        game.WaitFor("The player is back.");
        screen.Do("key", "Escape");
        screen.Close("Lumaren");
        Assert.Equal(0, game.WaitForEnd());
    }

    /// <summary>Somebody begins to draw, and lets go while the window is away.</summary>
    [RealWindow]
    public void A_button_that_is_let_go_elsewhere_is_let_go_here()
    {
        // The easel's height is added to the figure's own points to get their place in the room.
        const float EaselHeight = 0.28f;
        const float PixelsPerUnit = 72;
        using var screen = new VirtualScreen();
        using var game = new RunningGame(screen, "--size", "1280x720", "--screen", "Prefabs/MiniGameDraw/GamePlayLv2");
        game.WaitFor("The first picture is shown.");
        var window = screen.Do("search", "--name", "^Lumaren$").Split('\n')[0];
        var point = StrokeFigure.Load(2).Points[1];
        // The middle of the window is (640, 360), and y is subtracted because it grows downwards
        // on the screen. The button stays down after this command.
        screen.Do("mousemove", "--window", window, $"{640 + point.X * PixelsPerUnit:0}", $"{360 - (point.Y + EaselHeight) * PixelsPerUnit:0}", "sleep", "0.5", "mousedown", "1", "sleep", "0.5");
        screen.Do("windowminimize", window);
        game.WaitFor("The player has left.");
        // Let go while the window is minimised. If the game missed that, the stroke would go on
        // and the lost round would not show.
        screen.Do("mouseup", "1");
        screen.Do("windowactivate", window);
        game.WaitFor("LoseDrawController is open.");
    }

    /// <summary>Clicks on the middle of a station, where the room's drawing has it.</summary>
    private static void Click(VirtualScreen screen, string window, string station, (int Width, int Height) size)
    {
        const float HeightOfRoom = 10;
        // Pieces that are a part of something share the station's number, so they are passed over.
        var piece = Scenery.Load("hospital1").Pieces.First(piece =>
            piece.Data.GetValueOrDefault("station") == station && !piece.Data.ContainsKey("part"));
        // The picture's centre is in pixels, 100 to a unit. In a 1600x900 window a unit is 90
        // pixels, so the place (2, 1) lands on (980, 360).
        var place = piece.Position + Pictures.Get(piece.Picture).Bounds.Centre / 100;
        var pixel = new Vector2(size.Width, size.Height) / 2 + new Vector2(place.X, -place.Y) * (size.Height / HeightOfRoom);
        screen.Do("mousemove", "--window", window, $"{pixel.X:0}", $"{pixel.Y:0}", "click", "1");
    }

    /// <summary>Pictures stay beside what the build made, to be looked at.</summary>
    private static string PictureFile(string name) => Path.Combine(AppContext.BaseDirectory, "pictures", name + ".png");
}
