/*
 * Packs made-up pictures into pages and checks that nothing is lost and that backgrounds share
 * their tiles. Drawn computes a picture from a function of x and y, PagePacker.Pack lays the
 * pictures out, and Assemble goes the other way, copying the regions of a picture from the pages
 * back into one image to compare with what was drawn.
 */
using System.Runtime.InteropServices;

namespace Lumaren.Content.Tests;

public class PagePackerTests
{
    [Fact]
    public void Every_picture_comes_back_from_its_pages_pixel_by_pixel()
    {
        // Each pixel says which picture it belongs to, so that pictures laid over each other would show.
        var all = Enumerable.Range(1, 300).Select(static i => Drawn($"p{i}", 5 + i * 37 % 190, 5 + i * 53 % 230, (x, y) => (uint)(i << 20 | y << 10 | x)))
            .Append(Drawn("background", 2500, 1300, static (x, y) => x < 700 ? 0 : x < 1400 ? 0xFF00FFFF : (uint)(301 << 20) + (uint)(x * y)))
            .ToList();

        var (pages, pictures) = PagePacker.Pack(all);

        Assert.All(pages, static page => Assert.True(page.Width <= PagePacker.MaxSize && page.Height <= PagePacker.MaxSize));
        // Zip pairs by position, so the pictures must come back in the order in which they were
        // given.
        foreach (var (drawn, picture) in all.Zip(pictures))
        {
            Assert.Equal(drawn.Name, picture.Name);
            Assert.True(drawn.Pixels.AsSpan().SequenceEqual(Assemble(drawn, picture, pages)), drawn.Name);
        }
    }

    [Fact]
    public void A_background_keeps_equal_tiles_once_and_empty_ones_not_at_all()
    {
        var (pages, pictures) = PagePacker.Pack([Drawn("wall", 4096, 2048, static (x, _) => x < 2048 ? 0u : 0xFF102030)]);

        Assert.Equal(8 * 8, pictures[0].Regions.Count);
        Assert.Equal(2, pictures[0].Regions.Select(static region => region.Uv).Distinct().Count()); // the outermost column has another gutter
        // The empty left half takes no regions and the right half is 64 tiles of 256 pixels. Two
        // kept tiles side by side need 512 pixels and their gutters.
        Assert.True(pages.Single().Width < 600);
    }

    private static DrawnPicture Drawn(string name, int width, int height, Func<int, int, uint> pixel)
    {
        var pixels = new uint[width * height];
        for (var i = 0; i < pixels.Length; i++)
        {
            pixels[i] = pixel(i % width, i / width);
        }
        // A scale other than 1 and a corner away from zero make mistakes in turning units into
        // pixels visible.
        return new DrawnPicture(name, width, height, MemoryMarshal.AsBytes(pixels.AsSpan()).ToArray(), Scale: 2, Corner: new Vector2(-7, -30));
    }

    private static byte[] Assemble(DrawnPicture drawn, Picture picture, IReadOnlyList<PackedPage> pages)
    {
        // What no region covers stays zero, which is just what a left-out empty tile has to be.
        var pixels = new byte[drawn.Pixels.Length];
        foreach (var region in picture.Regions)
        {
            var page = pages[region.Page];
            var left = Pixel((region.Place.Left - drawn.Corner.X) * drawn.Scale);
            // Places count upwards and rows downwards, hence the minus. With the corner at -30, a
            // region whose top is at 30 begins in row 0.
            var top = Pixel((-region.Place.Top - drawn.Corner.Y) * drawn.Scale);
            for (var y = 0; y < Pixel(region.Place.Height * drawn.Scale); y++)
            {
                var from = ((Pixel(region.Uv.Bottom * page.Height) + y) * page.Width + Pixel(region.Uv.Left * page.Width)) * 4;
                page.Pixels.AsSpan(from, Pixel(region.Place.Width * drawn.Scale) * 4).CopyTo(pixels.AsSpan(((top + y) * drawn.Width + left) * 4));
            }
        }
        return pixels;
    }

    /// <summary>
    /// The floats may end just below a whole number; cutting them off would then miss by one pixel.
    /// </summary>
    private static int Pixel(float value) => (int)MathF.Round(value);
}
