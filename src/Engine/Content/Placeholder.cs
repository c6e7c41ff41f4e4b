using System.Runtime.InteropServices;

namespace Lumaren.Engine;

/// <summary>Stands where a picture is missing: stripes that nobody overlooks and that spoil nothing.</summary>
internal static class Placeholder
{
    private const int Size = 64;
    private const int Stripe = 16;
    private static readonly Colour s_light = Colour.Hex("FFFDF8");
    private static readonly Colour s_dark = Colour.Hex("8B6BD6");
    private static readonly Lazy<Page> s_page = new(MakePage);

    public static Picture Picture(string name)
    {
        var bounds = new Area(-Size / 2, -Size / 2, Size, Size);
        return new Picture(name, bounds, default, [new Region(s_page.Value.Number, bounds, Area.Unit)]);
    }

    /// <summary>Paints a part of a page, so many pixels wide.</summary>
    public static void Fill(Span<byte> pixels, int width)
    {
        var colours = MemoryMarshal.Cast<byte, Colour>(pixels);
        for (var i = 0; i < colours.Length; i++)
        {
            colours[i] = (i % width + i / width) / Stripe % 2 == 0 ? s_light : s_dark;
        }
    }

    private static Page MakePage()
    {
        var page = new Page(Size, Size);
        Fill(page.Pixels, Size);
        return page;
    }
}
