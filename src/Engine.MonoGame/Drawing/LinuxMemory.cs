using System.Runtime.InteropServices;

namespace Lumaren.Engine.MonoGame;

/// <summary>
/// Where Linux draws without a graphics card, textures lie in the memory of the game. Usually its C library keeps what was
/// released, in case the program wants it again.
/// </summary>
internal static partial class LinuxMemory
{
    private const int MapThreshold = -3;
    private const int TrimThreshold = -1;

    /// <summary>
    /// Lets the system have large blocks back as soon as they are released. What each frame needs anew is kept: the system would have
    /// to clear it every time.
    /// </summary>
    public static void GiveBackLargeBlocks()
    {
        const int Large = 1 << 20;
        const int OfFrame = 8 << 20;
        if (OperatingSystem.IsLinux())
        {
            try
            {
                _ = SetOption(MapThreshold, Large);
                _ = SetOption(TrimThreshold, OfFrame);
            }
            catch (Exception missing) when (missing is DllNotFoundException or EntryPointNotFoundException)
            {
                // Other C libraries give them back anyway.
            }
        }
    }

    [LibraryImport("libc.so.6", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);
}
