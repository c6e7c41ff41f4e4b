using System.Runtime.InteropServices;

namespace Lumaren.Content;

/// <summary>
/// A rectangle of a sprite that lies on a page as a whole. Around it runs a gutter with what lies beside it in the sprite, or
/// else its own edge, so that stretched and turned pictures show no seams.
/// </summary>
public sealed record Patch(Sprite Sprite, int X, int Y, int Width, int Height)
{
    public const int Gutter = 2;

    /// <summary>With its gutter it just fits on a page.</summary>
    public const int MaxSize = PagePacker.MaxSize - 2 * Gutter;

    public int OuterWidth => Width + 2 * Gutter;

    public int OuterHeight => Height + 2 * Gutter;

    /// <summary>The pixels with their gutter.</summary>
    public uint[] Pixels()
    {
        var source = MemoryMarshal.Cast<byte, uint>(Sprite.Pixels);
        var pixels = new uint[OuterWidth * OuterHeight];
        for (var y = 0; y < OuterHeight; y++)
        {
            var row = source.Slice(Math.Clamp(Y + y - Gutter, 0, Sprite.Height - 1) * Sprite.Width, Sprite.Width);
            for (var x = 0; x < OuterWidth; x++)
            {
                pixels[y * OuterWidth + x] = row[Math.Clamp(X + x - Gutter, 0, Sprite.Width - 1)];
            }
        }
        return pixels;
    }

    /// <summary>A small sprite is one patch. A background is cut into tiles; those without ink are left out.</summary>
    public static IEnumerable<Patch> Cut(Sprite sprite)
    {
        const int Tile = 256;
        const int Largest = 1024;
        if (sprite.Borders != default || (sprite.Width <= Largest && sprite.Height <= Largest))
        {
            yield return new Patch(sprite, 0, 0, sprite.Width, sprite.Height);
            yield break;
        }
        for (var y = 0; y < sprite.Height; y += Tile)
        {
            for (var x = 0; x < sprite.Width; x += Tile)
            {
                var patch = new Patch(sprite, x, y, Math.Min(Tile, sprite.Width - x), Math.Min(Tile, sprite.Height - y));
                if (patch.HasInk())
                {
                    yield return patch;
                }
            }
        }
    }

    private bool HasInk()
    {
        var source = MemoryMarshal.Cast<byte, uint>(Sprite.Pixels);
        for (var y = Y; y < Y + Height; y++)
        {
            if (source.Slice(y * Sprite.Width + X, Width).ContainsAnyExcept(0u))
            {
                return true;
            }
        }
        return false;
    }
}
