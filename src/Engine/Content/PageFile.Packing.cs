/*
 * Halves a page step by step and compresses each copy in bands, in parallel. Band heights come
 * from BandRows and the number of copies from CopiesOf, on which reading relies too, so changing
 * either makes files already packed unreadable.
 */
using K4os.Compression.LZ4;

namespace Lumaren.Engine;

// How the content tool makes such a file: the length of each band, then the bands.
public sealed partial class PageFile
{
    public static byte[] Pack(byte[] pixels, int width, int height)
    {
        // A stack lists what was pushed last first, so the smallest copy leads in the file, as
        // BandsBefore counts on.
        var copies = new Stack<byte[][]>();
        while (copies.Count < CopiesOf(width, height))
        {
            var size = (Width: width >> copies.Count, Height: height >> copies.Count);
            copies.Push(PackBands(pixels, BandRows(size.Width) * size.Width * 4));
            pixels = SmallerCopies.Halve(pixels, size.Width, size.Height);
        }
        var bands = copies.SelectMany(static copy => copy).ToList();
        using var file = new MemoryStream();
        using var writer = new BinaryWriter(file);
        bands.ForEach(band => writer.Write(band.Length));
        bands.ForEach(writer.Write);
        writer.Flush();
        return file.ToArray();
    }

    private static byte[][] PackBands(byte[] pixels, int size)
    {
        // Rounded up, as the last band may be shorter: 1000 by 1000 pixels give three bands of 262
        // rows and one of 214.
        var bands = new byte[(pixels.Length + size - 1) / size][];
        Parallel.For(0, bands.Length, i =>
        {
            var band = pixels.AsSpan(i * size, Math.Min(size, pixels.Length - i * size));
            var packed = new byte[LZ4Codec.MaximumOutputSize(band.Length)];
            bands[i] = packed[..LZ4Codec.Encode(band, packed, LZ4Level.L04_HC)];
        });
        return bands;
    }
}
