using System.Runtime.InteropServices;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Lumaren.Engine.MonoGame;

// Opens the window while the game still begins.
public sealed partial class DesktopWindow
{
    protected override void LoadContent()
    {
        // What the window shows first comes out torn, and nobody sees that of an empty picture.
        GraphicsDevice.Clear(Color.Black);
        GraphicsDevice.Present();
        _renderer = new Renderer(GraphicsDevice, isQuick: true);
        if (!_starting.IsCompleted)
        {
            WarmUp(_renderer);
        }
        while (!_starting.IsCompleted)
        {
            _renderer.CopyAhead();
            Thread.Sleep(1);
        }
        _world = _starting.GetAwaiter().GetResult();
        WindowInput.Listen(_world);
        Sdl.SetMinimumSize(Window.Handle, 640, 360);
    }

    /// <summary>The first thing drawn takes long. That is a dot which nobody sees, while the game still begins.</summary>
    private static void WarmUp(Renderer renderer)
    {
        var dot = new DrawBatch();
        dot.Begin();
        dot.Fill(Area.Unit, System.Numerics.Matrix3x2.Identity, Colour.Black);
        dot.End();
        renderer.Draw(dot);
    }

    /// <summary>Lets the game come to its first picture while the window still opens.</summary>
    private async Task<World> Rehearse(Task<World> starting, int width, int height)
    {
        const int MostFrames = 200;
        var world = await starting;
        world.Resize(width, height);
        for (var i = 0; i < MostFrames && _batch.Calls.Count == 0; i++)
        {
            world.Step(s_shortestFrame.TotalSeconds);
            world.Draw(_batch);
            await Task.Delay(_batch.Calls.Count == 0 ? 1 : 0);
        }
        return world;
    }

    /// <summary>Without a screen the system would let the game run where nobody sees it.</summary>
    private static unsafe void NeedScreen()
    {
        if (Marshal.PtrToStringUTF8((nint)Sdl.ScreenKind()) is null or "offscreen" or "dummy")
        {
            throw new WindowException(hasScreen: false);
        }
    }

    private void ComeToFront()
    {
        if (IsMinimised)
        {
            Sdl.Restore(Window.Handle);
        }
        // Without this, Windows only lets the button in its task bar blink.
        _ = Sdl.Advise("SDL_HINT_FORCE_RAISEWINDOW", "1");
        Sdl.Raise(Window.Handle);
    }

    private static unsafe (int, int) UsualSize()
    {
        const float RoomForFrame = 0.86f;
        var screen = OpeningScreen();
        Rectangle place;
        _ = Sdl.ScreenPlace(screen, &place);
        var scale = Math.Min(Enlargement(screen), Math.Min(place.Width * RoomForFrame / 1600, place.Height * RoomForFrame / 900));
        return ((int)(1600 * scale), (int)(900 * scale));
    }

    /// <summary>The window opens on the first screen, and under Linux where the mouse is.</summary>
    private static unsafe int OpeningScreen()
    {
        if (!OperatingSystem.IsLinux())
        {
            return 0;
        }
        Point mouse;
        _ = Sdl.MouseButtons((nint)(&mouse.X), (nint)(&mouse.Y));
        return Math.Max(0, Sdl.ScreenAt(&mouse));
    }

    /// <summary>
    /// How much larger everything has to be, 1.5 for 150 %. Windows says what its player has chosen, Linux how fine the screen is, if
    /// it knows. A Mac enlarges windows itself.
    /// </summary>
    private static float Enlargement(int screen)
    {
        const float Usual = 96;
        return !OperatingSystem.IsMacOS() && Sdl.ScreenDensity(screen, out var dots) == 0 ? Math.Max(1, dots / Usual) : 1;
    }
}
