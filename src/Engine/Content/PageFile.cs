using System.Buffers;
using System.Runtime.InteropServices;
using K4os.Compression.LZ4;

namespace Lumaren.Engine;

/// <summary>
/// The pixels of a texture as they lie on disk: whole and in smaller copies, the smallest first. All are cut into bands of
/// rows, each compressed for itself, so that a page is unpacked piece by piece, and by all cores together.
/// </summary>
/// <param name="path">The file.</param>
/// <param name="width">Width of the whole page in pixels.</param>
public sealed partial class PageFile(string path, int width, int height)
{
    private const int BandSize = 1 << 20;

    /// <summary>Where each band begins, and at last where the file ends.</summary>
    private long[]? _starts;

    /// <summary>
    /// How many copies there are. Number 0 is the page as it was drawn, and each next one has half the size of the one before.
    /// </summary>
    public int Copies { get; } = CopiesOf(width, height);

    /// <summary>Width and height of a copy in pixels.</summary>
    public (int Width, int Height) SizeOf(int copy) => (width >> copy, height >> copy);

    /// <summary>
    /// Unpacks the next rows of a copy, as many as there is room for, and returns their number. What is damaged is told in the
    /// log and looks so.
    /// </summary>
    /// <param name="copy">The number of the copy.</param>
    /// <param name="top">How many rows came before: 0, or the sum of what this has returned so far.</param>
    /// <param name="pixels">Filled from its beginning. It has room for a band at least.</param>
    public int Read(int copy, int top, byte[] pixels)
    {
        var (stride, rest, bandRows) = ((width >> copy) * 4, (height >> copy) - top, BandRows(width >> copy));
        var room = pixels.Length / stride;
        var rows = room >= rest ? rest : room / bandRows * bandRows;
        if (_ahead.TryGetValue(copy, out var ahead))
        {
            Marshal.Copy(ahead + top * stride, pixels, 0, rows * stride);
            if (rows == rest)
            {
                DropAhead(copy);
            }
            return rows;
        }
        try
        {
            Unpack(BandsBefore(copy) + top / bandRows, bandRows * stride, pixels.AsMemory(0, rows * stride));
        }
        catch (Exception failure)
        {
            Log.Error($"The pictures of {path} cannot be read", failure);
            Placeholder.Fill(pixels.AsSpan(0, rows * stride), width >> copy);
        }
        return rows;
    }

    /// <summary>The file is still there.</summary>
    public bool Exists => File.Exists(path);

    /// <summary>Fails if the file is missing or has lost a part. The pixels themselves are not looked at, which would take long.</summary>
    public void Check()
    {
        using var file = Open();
        if (Starts(file)[^1] != file.Length)
        {
            throw new InvalidDataException($"{path} has lost a part.");
        }
    }

    /// <summary>All pixels of the whole page.</summary>
    public byte[] Read()
    {
        var pixels = new byte[width * height * 4];
        Read(0, 0, pixels);
        return pixels;
    }

    /// <summary>A window may show the half page, and that has as many smaller copies as the whole one.</summary>
    private static int CopiesOf(int width, int height) => 1 + Math.Min(SmallerCopies.Count + 1, int.Log2(Math.Min(width, height)));

    private static int BandRows(int width) => Math.Max(1, BandSize / (width * 4));

    /// <summary>How many bands the smaller copies have, which lie before this one.</summary>
    private int BandsBefore(int copy)
    {
        var bands = 0;
        for (var smaller = copy + 1; smaller < Copies; smaller++)
        {
            var rows = BandRows(width >> smaller);
            bands += ((height >> smaller) + rows - 1) / rows;
        }
        return bands;
    }

    private FileStream Open() => new(path, FileMode.Open, FileAccess.Read, FileShare.Read, bufferSize: 0);

    private long[] Starts(FileStream file)
    {
        if (_starts is null)
        {
            var lengths = new byte[BandsBefore(-1) * sizeof(int)];
            file.ReadExactly(lengths);
            var starts = new long[BandsBefore(-1) + 1];
            starts[0] = lengths.Length;
            for (var i = 0; i < starts.Length - 1; i++)
            {
                var length = BitConverter.ToInt32(lengths, i * sizeof(int));
                starts[i + 1] = starts[i] + (length is > 0 and <= 2 * BandSize ? length : throw new InvalidDataException("The page is damaged."));
            }
            _starts = starts;
        }
        return _starts;
    }

    private void Unpack(int firstBand, int bandSize, Memory<byte> pixels)
    {
        using var file = Open();
        var starts = Starts(file).AsMemory(firstBand, (pixels.Length + bandSize - 1) / bandSize + 1);
        var (from, length) = (starts.Span[0], (int)(starts.Span[^1] - starts.Span[0]));
        var packed = ArrayPool<byte>.Shared.Rent(length);
        try
        {
            file.Position = from;
            file.ReadExactly(packed, 0, length);
            Parallel.For(0, starts.Length - 1, i =>
            {
                var band = pixels.Span[(i * bandSize)..Math.Min((i + 1) * bandSize, pixels.Length)];
                var (start, end) = ((int)(starts.Span[i] - from), (int)(starts.Span[i + 1] - from));
                if (LZ4Codec.Decode(packed.AsSpan(start..end), band) != band.Length)
                {
                    throw new InvalidDataException("The pixels are damaged.");
                }
            });
        }
        finally
        {
            ArrayPool<byte>.Shared.Return(packed);
        }
    }
}
