using K4os.Compression.LZ4;

namespace Lumaren.Engine;

/// <summary>
/// The pixels of a texture as they lie on disk: bands of rows, each compressed for itself, so that all cores unpack them
/// together.
/// </summary>
public static class PageFile
{
    private const int BandSize = 1 << 20;

    public static byte[] Pack(byte[] pixels)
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

    /// <param name="file">What <see cref="Pack"/> made.</param>
    /// <param name="size">Bytes of the pixels.</param>
    public static byte[] Unpack(byte[] file, int size)
    {
        var pixels = new byte[size];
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
