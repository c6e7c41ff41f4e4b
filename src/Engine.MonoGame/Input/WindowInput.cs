using System.Diagnostics;
using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Lumaren.Engine.MonoGame;

/// <summary>
/// Posts what the player does to the game. It listens to each event of the system instead of asking once a frame for the
/// state, so that a tap shorter than a frame is not lost. The first finger on a screen arrives as the mouse.
/// </summary>
internal static unsafe class WindowInput
{
    private const int FirstFunctionKey = 0x4000003A;
    private const int LastFunctionKey = 12;
    private const ushort Shortcut = 0x00C0 | 0x0C00;
    private const ushort Alt = 0x0300;

    private static World? s_world;
    private static bool s_isPressed;
    private static (Vector2, Vector2)? s_textPlace;

    /// <summary>F1 to F12 by their number, as they were pressed; they belong to the window, not to the game.</summary>
    public static Queue<int> FunctionKeys { get; } = [];

    /// <summary>Runs while the keys go elsewhere. What locks the screen under X11 takes only them, and the window stays the player's.</summary>
    public static Stopwatch WithoutKeys { get; } = new();

    public static void Listen(World world)
    {
        s_world = world;
        world.Input.Clipboard = new WindowClipboard();
        world.Input.ForgetDraft = static () =>
        {
            Sdl.StopText();
            Sdl.StartText();
        };
        if (OperatingSystem.IsLinux())
        {
            // Nothing else tells where the keys go.
            _ = Sdl.Hear(SdlEvent.OfSystem, 1);
        }
        Sdl.Watch(&Hear, 0);
    }

    /// <summary>The player is back in the window. A button that was let go elsewhere is let go here as well, beside everything.</summary>
    public static void CatchUp()
    {
        // A Mac has forgotten where its player writes.
        s_textPlace = null;
        if (s_isPressed && (Sdl.MouseButtons() & 1) == 0)
        {
            s_isPressed = false;
            s_world!.Input.Post(new PointerEvent(PointerAction.Release, new(-1)));
        }
    }

    /// <summary>Whoever writes Japanese or Chinese finds the system's list of signs there; else it keeps to the corner.</summary>
    public static void PlaceText((Vector2 Top, Vector2 Foot)? place)
    {
        if (place != s_textPlace)
        {
            s_textPlace = place;
            var (top, foot) = place ?? default;
            var area = stackalloc int[] { (int)top.X, (int)top.Y, 1, (int)(foot.Y - top.Y) };
            Sdl.PlaceText(area);
        }
    }

    public static void Stop() => Sdl.Unwatch(&Hear, 0);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int Hear(nint data, SdlEvent* heard)
    {
        if (Read(in *heard) is { } input)
        {
            if (input is PointerEvent { Action: PointerAction.Press or PointerAction.Release } button)
            {
                s_isPressed = button.Action == PointerAction.Press;
            }
            s_world!.Input.Post(input);
        }
        return 1;
    }

    private static InputEvent? Read(in SdlEvent heard)
    {
        const byte FirstButton = 1;
        const byte KeyboardLost = 13;
        const int KeysCome = 9;
        const int KeysGo = 10;
        switch (heard.Type)
        {
            case SdlEvent.OfSystem when heard.System[2] == KeysGo:
                WithoutKeys.Restart();
                return null;
            case SdlEvent.OfSystem when heard.System[2] == KeysCome:
                WithoutKeys.Reset();
                return null;
            case SdlEvent.WindowChange when heard.Change == KeyboardLost:
                s_world!.Input.KeepDraft();
                return null;
            // A game that waits hears no moves: they would only pile up.
            case SdlEvent.MouseMove when !s_world!.IsPaused:
                return new PointerEvent(PointerAction.Move, new(heard.MouseX, heard.MouseY));
            case SdlEvent.MouseDown when heard.MouseButton == FirstButton:
                return new PointerEvent(PointerAction.Press, new(heard.MouseX, heard.MouseY));
            case SdlEvent.MouseUp when heard.MouseButton == FirstButton:
                return new PointerEvent(PointerAction.Release, new(heard.MouseX, heard.MouseY));
            case SdlEvent.MouseWheel when !s_world!.IsPaused:
                return new PointerEvent(PointerAction.Wheel, new(heard.WheelMouseX, heard.WheelMouseY), heard.WheelY, heard.WheelX);
            case SdlEvent.TextInput or SdlEvent.TextDraft:
                fixed (byte* start = heard.Text)
                {
                    var text = Marshal.PtrToStringUTF8((nint)start)!;
                    return heard.Type == SdlEvent.TextInput ? new TextEvent(text) : new DraftEvent(text);
                }
            case SdlEvent.LongTextDraft:
                var draft = Marshal.PtrToStringUTF8((nint)heard.LongText) ?? "";
                Sdl.Free(heard.LongText);
                return new DraftEvent(draft);
            case SdlEvent.KeyDown:
                s_world!.Input.HearKey();
                var functionKey = heard.KeyCode - FirstFunctionKey + 1;
                if (functionKey is >= 1 and <= LastFunctionKey && heard.IsRepeat == 0)
                {
                    FunctionKeys.Enqueue(functionKey);
                }
                // With Alt it is a letter of its own, like "ą".
                var isShortcut = (heard.KeyModifiers & Shortcut) != 0 && (heard.KeyModifiers & Alt) == 0;
                // Held a little too long, the back key would close what it has just opened.
                return KeyOf(heard.KeyCode, isShortcut) is { } key && (key != Key.Back || heard.IsRepeat == 0) ? new KeyEvent(key) : null;
            default:
                return null;
        }
    }

    private static Key? KeyOf(int code, bool shortcut) => code switch
    {
        27 or 0x4000010E => Key.Back,
        13 or 0x40000058 => Key.Enter,
        9 => Key.Tab,
        8 => Key.Erase,
        127 => Key.Delete,
        0x40000050 => Key.Left,
        0x4000004F => Key.Right,
        0x40000052 => Key.Up,
        0x40000051 => Key.Down,
        0x4000004A => Key.Home,
        0x4000004D => Key.End,
        'c' when shortcut => Key.Copy,
        'x' when shortcut => Key.Cut,
        'v' when shortcut => Key.Paste,
        'a' when shortcut => Key.SelectAll,
        _ => null,
    };
}
