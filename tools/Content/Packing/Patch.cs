using System.Runtime.InteropServices;
using System.Security.Cryptography;

namespace Lumaren.Content;

/// <summary>
/// A rectangle of a picture that lies on a page as a whole. Around it runs a gutter with what lies beside it in the picture,
/// or else its own edge, so that stretched and turned pictures show no seams.
/// </summary>
public sealed class Patch
{
    /// <summary>Wide enough for copies of the page at a quarter of its size.</summary>
    public const int Gutter = 4;

    /// <summary>With its gutter it just fits on a page.</summary>
    public const int MaxSize = PagePacker.MaxSize - 2 * Gutter;

    private Patch(DrawnPicture picture, int x, int y, int width, int height)
    {
        (Picture, X, Y, Width, Height) = (picture, x, y, width, height);
        Pixels = CopyPixels();
        Look = $"{width} {Convert.ToHexString(SHA256.HashData(MemoryMarshal.AsBytes(Pixels.AsSpan())))}";
    }

    public DrawnPicture Picture { get; }

    public int X { get; }

    public int Y { get; }

    public int Width { get; }

    public int Height { get; }

    public int OuterWidth => Width + 2 * Gutter;

    public int OuterHeight => Height + 2 * Gutter;

    /// <summary>With the gutter.</summary>
    public uint[] Pixels { get; }

    /// <summary>The same for patches that cannot be told apart.</summary>
    public string Look { get; }

    /// <summary>A small picture is one patch. A background is cut into tiles; those without ink are left out.</summary>
    public static IEnumerable<Patch> Cut(DrawnPicture picture)
    {
        const int Tile = 256;
        const int Largest = 1024;
        if (picture.Borders != default || (picture.Width <= Largest && picture.Height <= Largest))
        {
            yield return new Patch(picture, 0, 0, picture.Width, picture.Height);
            yield break;
        }
        for (var y = 0; y < picture.Height; y += Tile)
        {
            for (var x = 0; x < picture.Width; x += Tile)
            {
                var patch = new Patch(picture, x, y, Math.Min(Tile, picture.Width - x), Math.Min(Tile, picture.Height - y));
                if (patch.HasInk())
                {
                    yield return patch;
                }
            }
        }
    }

    /// <summary>The gutter does not count: that ink belongs to the next tile.</summary>
    private bool HasInk()
    {
        for (var y = Gutter; y < Gutter + Height; y++)
        {
            if (Pixels.AsSpan(y * OuterWidth + Gutter, Width).ContainsAnyExcept(0u))
            {
                return true;
            }
        }
        return false;
    }

    private uint[] CopyPixels()
    {
        var source = MemoryMarshal.Cast<byte, uint>(Picture.Pixels);
        var pixels = new uint[OuterWidth * OuterHeight];
        for (var y = 0; y < OuterHeight; y++)
        {
            var row = source.Slice(Math.Clamp(Y + y - Gutter, 0, Picture.Height - 1) * Picture.Width, Picture.Width);
            for (var x = 0; x < OuterWidth; x++)
            {
                pixels[y * OuterWidth + x] = row[Math.Clamp(X + x - Gutter, 0, Picture.Width - 1)];
            }
        }
        return pixels;
    }
}
