/*
 * Shows one notice beside the Windows clock and holds the calling thread until it is tapped or
 * taken away. Say makes a hidden window, puts the icon up and then waits for messages. Windows
 * reports what happens at the icon to Hear, which ends the wait, and Say removes icon and window
 * and returns the outcome. TakeAway may come from another thread: the two share only the window's
 * handle in s_ear.
 */
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Lumaren.Game;

/// <summary>Our emblem beside the clock of Windows, which says something there until it is tapped or taken away.</summary>
internal static unsafe partial class TrayIcon
{
    private const uint Add = 0;
    private const uint Delete = 2;
    private const uint WithSign = 0x1;
    private const uint WithIcon = 0x2;
    private const uint WithTip = 0x4;
    private const uint WithWords = 0x10;
    private const uint OwnIcon = 0x4;

    /// <summary>What Windows sends when something happens at the icon, and what of that is a tap on it or on its words.</summary>
    private const uint Sign = 0x8001;
    private const nint Tap = 0x202;
    private const nint TapOnWords = 0x405;
    private const nint TakenAway = 0;

    private const int Procedure = -4;
    private const nint OnlyMessages = -3;

    /// <summary>The build keeps the program's icon under this number.</summary>
    private const nint Emblem = 32512;

    /// <summary>Hears what happens at the icon; 0 while there is none.</summary>
    private static nint s_ear;

    /// <summary>Says it in place of what was said before, and stays until the icon goes.</summary>
    /// <returns>Whether the player has tapped it. Then the game comes to the front.</returns>
    public static bool Say(string title, string text)
    {
        // An earlier notice ends first; the Say that waits for it returns false on its own thread.
        TakeAway();
        var ear = MakeWindow(0, "Static", null, 0, 0, 0, 0, 0, OnlyMessages, 0, 0, 0);
        // "Static" is a window class that Windows already has, so none is registered; Hear then
        // takes the place of its procedure.
        _ = SetWindow(ear, Procedure, (nint)(delegate* unmanaged<nint, uint, nint, nint, nint>)&Hear);
        s_ear = ear;
        var icon = new IconData
        {
            Size = (uint)sizeof(IconData),
            Window = ear,
            Flags = WithSign | WithIcon | WithTip | WithWords,
            Sign = Sign,
            WordsKind = OwnIcon,
            Icon = LoadIcon(GetModule(null), Emblem),
        };
        // The lengths must match the buffers in IconData. A title of 70 characters fits whole into
        // the tip, but only its first 63 go into the title, as the last place stays zero.
        Write(title, new(icon.Tip, 128));
        Write(title, new(icon.Title, 64));
        Write(text, new(icon.Words, 256));
        if (Notify(Add, ref icon) == 0)
        {
            Log.Warning("Windows shows no notice now.");
            // Without an icon no tap could ever arrive, so this message ends the loop below, and
            // the usual clean-up follows.
            _ = PostMessage(ear, Sign, 0, TakenAway);
        }
        Message message;
        // GetMessage gives 0 once Quit was called and -1 on failure; both end the loop. It must
        // run on the thread that made the window.
        while (GetMessage(&message, 0, 0, 0) > 0)
        {
            _ = Dispatch(&message);
        }
        // Windows finds the icon by its window and number, so it is deleted while that window
        // still exists.
        _ = Notify(Delete, ref icon);
        _ = Destroy(ear);
        // The message that ended the loop carries the code given to Quit: 0x202 or 0x405 after a
        // tap, 0 when taken away.
        var isTapped = message.What != TakenAway;
        if (isTapped)
        {
            using var game = Process.GetCurrentProcess();
            ComeToFront(game.MainWindowHandle, 1);
        }
        return isTapped;
    }

    public static void TakeAway()
    {
        // Reading and clearing in one step lets only one of several callers get the handle.
        if (Interlocked.Exchange(ref s_ear, 0) is not 0 and var ear)
        {
            // A window can be destroyed only by its own thread, so that thread is merely told to
            // stop, without waiting for it.
            _ = PostMessage(ear, Sign, 0, TakenAway);
        }
    }

    /// <summary>
    /// Windows calls this through Dispatch, on the thread that waits in Say.
    /// </summary>
    [UnmanagedCallersOnly]
    private static nint Hear(nint window, uint sign, nint what, nint more)
    {
        if (sign != Sign)
        {
            return Usual(window, sign, what, more);
        }
        if (more is Tap or TapOnWords or TakenAway)
        {
            // Other happenings at the icon, such as the mouse moving over it, leave the loop
            // running.
            Quit((int)more);
        }
        return 0;
    }

    /// <summary>What is too long is cut; a zero ends it.</summary>
    private static void Write(string text, Span<char> into) => text.AsSpan(0, Math.Min(text.Length, into.Length - 1)).CopyTo(into);

    [LibraryImport("shell32.dll", EntryPoint = "Shell_NotifyIconW")]
    private static partial int Notify(uint deed, ref IconData icon);

    [LibraryImport("kernel32.dll", EntryPoint = "GetModuleHandleW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial nint GetModule(string? name);

    [LibraryImport("user32.dll", EntryPoint = "LoadIconW")]
    private static partial nint LoadIcon(nint program, nint name);

    [LibraryImport("user32.dll", EntryPoint = "CreateWindowExW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial nint MakeWindow(uint more, string kind, string? title, uint style, int x, int y, int width, int height, nint parent, nint menu, nint program, nint data);

    [LibraryImport("user32.dll", EntryPoint = "SetWindowLongPtrW")]
    private static partial nint SetWindow(nint window, int what, nint value);

    [LibraryImport("user32.dll", EntryPoint = "DefWindowProcW")]
    private static partial nint Usual(nint window, uint sign, nint what, nint more);

    [LibraryImport("user32.dll", EntryPoint = "DestroyWindow")]
    private static partial int Destroy(nint window);

    [LibraryImport("user32.dll", EntryPoint = "SwitchToThisWindow")]
    private static partial void ComeToFront(nint window, int isRestored);

    [LibraryImport("user32.dll", EntryPoint = "GetMessageW")]
    private static partial int GetMessage(Message* message, nint window, uint first, uint last);

    [LibraryImport("user32.dll", EntryPoint = "DispatchMessageW")]
    private static partial nint Dispatch(Message* message);

    [LibraryImport("user32.dll", EntryPoint = "PostMessageW")]
    private static partial int PostMessage(nint window, uint sign, nint what, nint more);

    [LibraryImport("user32.dll", EntryPoint = "PostQuitMessage")]
    private static partial void Quit(int code);

    /// <summary>
    /// Windows fills this in, so the order and types of the fields must stay.
    /// </summary>
    [StructLayout(LayoutKind.Sequential)]
    private struct Message
    {
        public nint Window;
        public uint Sign;
        public nint What;
        public nint More;
        public uint Time;
        public int X;
        public int Y;
    }

    /// <summary>As Windows wants it. Only what is named here is used.</summary>
    [StructLayout(LayoutKind.Sequential, CharSet = CharSet.Unicode)]
    private struct IconData
    {
        public uint Size;
        public nint Window;
        public uint Number;
        public uint Flags;
        public uint Sign;
        public nint Icon;
        public fixed char Tip[128];
        public uint State;
        public uint StateMask;
        public fixed char Words[256];
        public uint Version;
        public fixed char Title[64];
        public uint WordsKind;
        public Guid Item;
        public nint LargeIcon;
    }
}
