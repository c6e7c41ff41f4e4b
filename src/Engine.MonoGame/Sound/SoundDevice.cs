using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Lumaren.Engine.MonoGame;

/// <summary>The device on which the game is heard. The library is the one MonoGame brings.</summary>
internal static unsafe partial class SoundDevice
{
    private const string Library = "openal";
    private const int IsConnected = 0x313;
    private const int Playback = 0x19D4;
    private const int ChoiceChanged = 0x19D6;

    private static volatile bool s_hasChoiceChanged;

    /// <summary>Whether the game could be heard now. MonoGame asks only once, and stays silent for good without a device.</summary>
    public static bool IsThere()
    {
        // Without a device everything after it does nothing. Some are there, but nothing can be played on them.
        var device = Open(0);
        var context = Begin(device, 0);
        End(context);
        _ = Close(device);
        return context != 0;
    }

    /// <summary>
    /// Hears from now on that the system has chosen another device, like headphones that were just connected. Linux moves the sound
    /// there itself, or where its player wants it.
    /// </summary>
    public static void Listen()
    {
        if (OperatingSystem.IsLinux())
        {
            return;
        }
        var hear = (delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<int, int, nint, int, nint, nint, void>, nint, void>)Find(0, "alcEventCallbackSOFT");
        var choose = (delegate* unmanaged[Cdecl]<int, in int, byte, byte>)Find(0, "alcEventControlSOFT");
        if (hear != null && choose != null)
        {
            hear(&Hear, 0);
            _ = choose(1, ChoiceChanged, 1);
        }
    }

    /// <summary>Goes on with what the system uses now, if that has changed, or the device has gone, like headphones that were switched off.</summary>
    /// <returns>Whether there is another device.</returns>
    public static bool Replace()
    {
        var device = DeviceOf(Context());
        Ask(device, IsConnected, 1, out var isConnected);
        if (isConnected != 0 && !s_hasChoiceChanged)
        {
            return false;
        }
        s_hasChoiceChanged = false;
        var reopen = (delegate* unmanaged[Cdecl]<nint, nint, nint, byte>)Find(device, "alcReopenDeviceSOFT");
        if (reopen == null || reopen(device, 0, 0) == 0)
        {
            return false;
        }
        // If the old one has gone while it rested, the new one rests as well.
        Rest(false);
        return true;
    }

    /// <summary>Lets it rest, or go on. While it plays, even silence, Windows and macOS don't go to sleep by themselves.</summary>
    public static void Rest(bool isResting)
    {
        var device = DeviceOf(Context());
        var change = (delegate* unmanaged[Cdecl]<nint, void>)Find(device, isResting ? "alcDevicePauseSOFT" : "alcDeviceResumeSOFT");
        if (change != null)
        {
            change(device);
        }
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Hear(int change, int kind, nint device, int length, nint message, nint data)
    {
        if (kind == Playback)
        {
            s_hasChoiceChanged = true;
        }
    }

    [LibraryImport(Library, EntryPoint = "alcOpenDevice")]
    private static partial nint Open(nint name);

    [LibraryImport(Library, EntryPoint = "alcCreateContext")]
    private static partial nint Begin(nint device, nint wishes);

    [LibraryImport(Library, EntryPoint = "alcDestroyContext")]
    private static partial void End(nint context);

    [LibraryImport(Library, EntryPoint = "alcCloseDevice")]
    private static partial byte Close(nint device);

    [LibraryImport(Library, EntryPoint = "alcGetCurrentContext")]
    private static partial nint Context();

    [LibraryImport(Library, EntryPoint = "alcGetContextsDevice")]
    private static partial nint DeviceOf(nint context);

    [LibraryImport(Library, EntryPoint = "alcGetIntegerv")]
    private static partial void Ask(nint device, int what, int size, out int answer);

    [LibraryImport(Library, EntryPoint = "alcGetProcAddress", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint Find(nint device, string function);
}
