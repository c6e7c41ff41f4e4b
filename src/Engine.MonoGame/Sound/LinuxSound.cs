using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Lumaren.Engine.MonoGame;

/// <summary>Where a Linux machine has no sound device, its sound library fills the terminal with complaints.</summary>
internal static unsafe partial class LinuxSound
{
    /// <summary>Keeps the library quiet; the game says itself what there is to say.</summary>
    public static void Hush()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libasound.so.2", out _))
        {
            _ = SetErrorHandler(&Ignore);
        }
    }

    [LibraryImport("libasound.so.2", EntryPoint = "snd_lib_error_set_handler")]
    private static partial int SetErrorHandler(delegate* unmanaged[Cdecl]<void> handler);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Ignore() { }
}
