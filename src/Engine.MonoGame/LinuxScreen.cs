using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Lumaren.Engine.MonoGame;

/// <summary>What X11 does that players would not understand.</summary>
internal static unsafe partial class LinuxScreen
{
    /// <summary>
    /// It ends a program to which it refuses something: a graphics driver that cannot be loaded, or copied text whose program has just
    /// closed. Now the game goes on, or says itself why it cannot.
    /// </summary>
    public static void Forgive()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libX11.so.6", out _))
        {
            _ = SetErrorHandler(&Ignore);
        }
    }

    /// <summary>SDL keeps the screen on for good where the desktop does not look after it, as with Xfce.</summary>
    public static void LetRest(nint window)
    {
        const int X11 = 2;
        // SDL's version, then which system it is, then the system's own.
        var about = stackalloc int[18];
        about[0] = 2;
        if (OperatingSystem.IsLinux() && Sdl.TellAbout(window, about) != 0 && about[1] == X11 && NativeLibrary.TryLoad("libXss.so.1", out _))
        {
            KeepOn(*(nint*)&about[2], 0);
        }
    }

    [LibraryImport("libX11.so.6", EntryPoint = "XSetErrorHandler")]
    private static partial nint SetErrorHandler(delegate* unmanaged[Cdecl]<nint, nint, int> handler);

    [LibraryImport("libXss.so.1", EntryPoint = "XScreenSaverSuspend")]
    private static partial void KeepOn(nint screen, int isKept);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int Ignore(nint screen, nint refusal) => 0;
}
