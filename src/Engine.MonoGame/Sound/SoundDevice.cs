using System.Runtime.InteropServices;

namespace Lumaren.Engine.MonoGame;

/// <summary>The device on which the game is heard. The library is the one MonoGame brings.</summary>
internal static unsafe partial class SoundDevice
{
    private const string Library = "openal";
    private const int IsConnected = 0x313;

    /// <summary>
    /// Goes on with what the system uses now, if the device has gone, like headphones that were switched off. Everything is silent
    /// then.
    /// </summary>
    /// <returns>Whether there is another device.</returns>
    public static bool Replace()
    {
        var device = DeviceOf(Context());
        Ask(device, IsConnected, 1, out var isConnected);
        var reopen = isConnected == 0 ? (delegate* unmanaged[Cdecl]<nint, nint, nint, byte>)Find(device, "alcReopenDeviceSOFT") : null;
        return reopen != null && reopen(device, 0, 0) != 0;
    }

    [LibraryImport(Library, EntryPoint = "alcGetCurrentContext")]
    private static partial nint Context();

    [LibraryImport(Library, EntryPoint = "alcGetContextsDevice")]
    private static partial nint DeviceOf(nint context);

    [LibraryImport(Library, EntryPoint = "alcGetIntegerv")]
    private static partial void Ask(nint device, int what, int size, out int answer);

    [LibraryImport(Library, EntryPoint = "alcGetProcAddress", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint Find(nint device, string function);
}
