/*
 * Packs a picture of 1100 by 1604 pixels, reads it back in pieces at each of its four sizes and
 * compares every byte, once with UnpackAhead called first and once without.
 */
using System.Runtime.InteropServices;

namespace Lumaren.Engine.Tests;

public class PageFileTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_page_comes_back_piece_by_piece_in_each_of_its_sizes(bool ahead)
    {
        // Many bands, the last one shorter; each pixel differs from its neighbours.
        const int Width = 1100;
        const int Height = 1604;
        // The factor is odd, so no two of these pixels are equal and a misplaced row or band
        // shows.
        var pixels = MemoryMarshal.AsBytes(Enumerable.Range(0, Width * Height).Select(static i => (uint)i * 2654435761u).ToArray().AsSpan()).ToArray();
        var path = Path.GetTempFileName();
        File.WriteAllBytes(path, PageFile.Pack(pixels, Width, Height));
        var file = new PageFile(path, Width, Height);
        if (ahead)
        {
            file.UnpackAhead(1);
        }
        // Room for 595 rows of 4,400 bytes, fewer than the 1604 of the full size, so that copy
        // needs several calls.
        var (wanted, buffer) = (pixels, new byte[5 << 19]);

        for (var copy = 0; copy < file.Copies; copy++)
        {
            var (width, height) = file.SizeOf(copy);
            var read = new List<byte>();
            for (int top = 0, rows; top < height; top += rows)
            {
                rows = file.Read(copy, top, buffer);
                read.AddRange(buffer.AsSpan(0, rows * width * 4));
            }
            Assert.True(read.SequenceEqual(wanted), $"copy {copy}");
            wanted = SmallerCopies.Halve(wanted, width, height);
        }

        Assert.Equal(4, file.Copies);
        Assert.Equal(pixels, file.Read());
        File.Delete(path);
    }
}
