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

    [LibraryImport("libX11.so.6", EntryPoint = "XSetErrorHandler")]
    private static partial nint SetErrorHandler(delegate* unmanaged[Cdecl]<nint, nint, int> handler);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int Ignore(nint screen, nint refusal) => 0;
}
