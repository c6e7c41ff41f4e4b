using K4os.Compression.LZ4;

namespace Lumaren.Engine;

/// <summary>
/// The pixels of a texture as they lie on disk: first at half their size, which is quick to read, then whole. Both are bands,
/// each compressed for itself, so that all cores unpack them together.
/// </summary>
public static class PageFile
{
    private const int BandSize = 1 << 20;

    public static byte[] Pack(byte[] pixels, int width, int height)
    {
        var half = PackBands(SmallerCopies.Halve(pixels, width, height));
        return [.. BitConverter.GetBytes(half.Length), .. half, .. PackBands(pixels)];
    }

    /// <summary>Reads a file that <see cref="Pack"/> made.</summary>
    public static byte[] Read(string path, int width, int height)
    {
        using var file = OpenAfterHalf(path, out var half);
        file.Position += half;
        return Unpack(file, file.Length - file.Position, width * height * 4);
    }

    /// <summary>Reads the same at half the size.</summary>
    public static byte[] ReadHalf(string path, int width, int height)
    {
        using var file = OpenAfterHalf(path, out var half);
        return Unpack(file, half, width / 2 * (height / 2) * 4);
    }

    private static byte[] PackBands(byte[] pixels)
    {
        var bands = new byte[(pixels.Length + BandSize - 1) / BandSize][];
        Parallel.For(0, bands.Length, i =>
        {
            var band = pixels.AsSpan(i * BandSize, Math.Min(BandSize, pixels.Length - i * BandSize));
            var packed = new byte[LZ4Codec.MaximumOutputSize(band.Length)];
            bands[i] = packed[..LZ4Codec.Encode(band, packed, LZ4Level.L04_HC)];
        });
        using var file = new MemoryStream();
        using var writer = new BinaryWriter(file);
        foreach (var band in bands)
        {
            writer.Write(band.Length);
            writer.Write(band);
        }
        writer.Flush();
        return file.ToArray();
    }

    private static FileStream OpenAfterHalf(string path, out int half)
    {
        var file = new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.Read, bufferSize: 0);
        Span<byte> length = stackalloc byte[4];
        file.ReadExactly(length);
        half = BitConverter.ToInt32(length);
        return file;
    }

    private static byte[] Unpack(FileStream stream, long length, int size)
    {
        var file = GC.AllocateUninitializedArray<byte>((int)length);
        stream.ReadExactly(file);
        var pixels = GC.AllocateUninitializedArray<byte>(size);
        var starts = new int[(size + BandSize - 1) / BandSize];
        for (int i = 0, at = 0; i < starts.Length; i++)
        {
            starts[i] = at + 4;
            at += 4 + BitConverter.ToInt32(file, at);
        }
        Parallel.For(0, starts.Length, i =>
        {
            var band = pixels.AsSpan(i * BandSize, Math.Min(BandSize, size - i * BandSize));
            var packed = file.AsSpan(starts[i], BitConverter.ToInt32(file, starts[i] - 4));
            if (LZ4Codec.Decode(packed, band) != band.Length)
            {
                throw new InvalidDataException("The pixels are damaged.");
            }
        });
        return pixels;
    }
}
