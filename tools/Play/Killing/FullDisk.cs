using System.Runtime.InteropServices;

namespace Lumaren.Play.Killing;

/// <summary>Lets this process write no more files until it is disposed, as if the disk were full. Not on Windows.</summary>
internal sealed partial class FullDisk : IDisposable
{
    private const int FileSize = 1;
    private const int TooLarge = 25;
    private const nint Ignored = 1;

    /// <summary>The runtime cannot live without its own small files. Progress is larger.</summary>
    private const ulong StillWritten = 32768;

    public FullDisk()
    {
        // Otherwise the process would die of the first write.
        SetSignal(TooLarge, Ignored);
        Limit(StillWritten);
    }

    public void Dispose() => Limit(ulong.MaxValue);

    private static void Limit(ulong bytes)
    {
        if (GetLimit(FileSize, out var limits) != 0 || SetLimit(FileSize, limits with { Now = Math.Min(bytes, limits.Most) }) != 0)
        {
            throw new InvalidOperationException("The size of files cannot be limited here.");
        }
    }

    [LibraryImport("libc", EntryPoint = "signal")]
    private static partial nint SetSignal(int signal, nint handler);

    [LibraryImport("libc", EntryPoint = "getrlimit")]
    private static partial int GetLimit(int what, out Limits limits);

    [LibraryImport("libc", EntryPoint = "setrlimit")]
    private static partial int SetLimit(int what, in Limits limits);

    private record struct Limits(ulong Now, ulong Most);
}
