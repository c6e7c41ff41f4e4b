using System.Buffers;
using System.Collections.Concurrent;
using System.Runtime.InteropServices;

namespace Lumaren.Engine;

// What will soon be shown is unpacked on another thread, so that the window only has to copy it. These pixels lie outside of
// the memory that .NET collects, which would keep them long after.
public sealed partial class PageFile
{
    private readonly ConcurrentDictionary<int, nint> _ahead = [];

    /// <summary>Unpacks a copy, which the next <see cref="Read(int, int, byte[])"/> of it takes away.</summary>
    public void UnpackAhead(int copy)
    {
        var band = ArrayPool<byte>.Shared.Rent(BandSize);
        var (stride, rows) = ((width >> copy) * 4, height >> copy);
        var pixels = Marshal.AllocHGlobal(stride * rows);
        for (var top = 0; top < rows;)
        {
            var unpacked = Read(copy, top, band);
            Marshal.Copy(band, 0, pixels + top * stride, unpacked * stride);
            top += unpacked;
        }
        if (!_ahead.TryAdd(copy, pixels))
        {
            Marshal.FreeHGlobal(pixels);
        }
        ArrayPool<byte>.Shared.Return(band);
    }

    /// <summary>Frees what was unpacked ahead and not read.</summary>
    public void DropAhead()
    {
        foreach (var copy in _ahead.Keys)
        {
            DropAhead(copy);
        }
    }

    private void DropAhead(int copy)
    {
        if (_ahead.TryRemove(copy, out var pixels))
        {
            Marshal.FreeHGlobal(pixels);
        }
    }
}
