using System.Runtime.InteropServices;

namespace Lumaren.Engine;

/// <summary>A texture that fills up with letters, shelf by shelf.</summary>
internal sealed class GlyphPage
{
    public const int Size = 1024;

    private readonly Page _page = new(Size, Size);
    private int _x;
    private int _y;
    private int _shelf;

    public int Number => _page.Number;

    /// <summary>Grows when the page is cleared.</summary>
    public int Edition { get; private set; }

    /// <summary>The last picture in which a letter of this page was seen.</summary>
    public int LastSeen { get; set; }

    /// <summary>Puts a letter on the page, if there is room.</summary>
    public Glyph? Add(GlyphShape shape)
    {
        if (_x + shape.Width > Size)
        {
            (_x, _y, _shelf) = (0, _y + _shelf, 0);
        }
        if (_y + shape.Height > Size)
        {
            return null;
        }
        var pixels = MemoryMarshal.Cast<byte, uint>(_page.Pixels.AsSpan());
        for (var row = 0; row < shape.Height; row++)
        {
            var to = pixels.Slice((_y + row) * Size + _x, shape.Width);
            var covered = shape.Coverage.AsSpan(row * shape.Width, shape.Width);
            for (var column = 0; column < to.Length; column++)
            {
                // White, as far as it is covered: the same in all four channels.
                to[column] = covered[column] * 0x01010101u;
            }
        }
        _page.MarkChanged(_y, shape.Height);
        const float Pixel = 1f / Size;
        var glyph = new Glyph(
            this,
            new(shape.Left, -shape.Top - shape.Height, shape.Width, shape.Height),
            new(_x * Pixel, _y * Pixel, shape.Width * Pixel, shape.Height * Pixel));
        _x += shape.Width;
        _shelf = Math.Max(_shelf, shape.Height);
        return glyph;
    }

    public void Clear()
    {
        Array.Clear(_page.Pixels);
        _page.MarkChanged();
        (_x, _y, _shelf) = (0, 0, 0);
        Edition++;
    }
}
