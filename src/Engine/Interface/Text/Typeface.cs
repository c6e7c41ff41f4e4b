using System.Runtime.InteropServices;
using static StbTrueTypeSharp.StbTrueType;

namespace Lumaren.Engine;

/// <summary>A font of the game. All measures are shares of the text size.</summary>
internal sealed unsafe class Typeface
{
    private readonly stbtt_fontinfo _font = new();
    private readonly Dictionary<(int, int), float> _kerning = [];
    private readonly Dictionary<int, int> _glyphs = [];
    private readonly PairTable _pairs;
    private readonly float _unit;

    private Typeface(string name)
    {
        using var stream = typeof(Typeface).Assembly.GetManifestResourceStream(name)!;
        // The font is read in place for as long as the game runs.
        var data = GC.AllocateUninitializedArray<byte>((int)stream.Length, pinned: true);
        stream.ReadExactly(data);
        if (stbtt_InitFont(_font, (byte*)Marshal.UnsafeAddrOfPinnedArrayElement(data, 0), 0) == 0)
        {
            throw new InvalidDataException($"The font {name} is damaged.");
        }
        _pairs = new PairTable(data);
        _unit = stbtt_ScaleForMappingEmToPixels(_font, 1);
        int left, bottom, right, top;
        stbtt_GetGlyphBox(_font, Find('H'), &left, &bottom, &right, &top);
        CapHeight = top * _unit;
        for (var figure = '0'; figure <= '9'; figure++)
        {
            FigureWidth = Math.Max(FigureWidth, Advance(Find(figure)));
        }
    }

    public static Typeface Heavy { get; } = new("Baloo2_800ExtraBold");

    public static Typeface Bold { get; } = new("Baloo2_700Bold");

    /// <summary>Has the letters that the others lack.</summary>
    public static Typeface World { get; } = new("MPLUSRounded1c_800ExtraBold");

    public float CapHeight { get; }

    /// <summary>The width of the widest figure.</summary>
    public float FigureWidth { get; }

    /// <summary>The number of a letter's shape; 0 if this font lacks it.</summary>
    public int Find(int letter)
    {
        if (!_glyphs.TryGetValue(letter, out var glyph))
        {
            _glyphs[letter] = glyph = stbtt_FindGlyphIndex(_font, letter);
        }
        return glyph;
    }

    public float Advance(int glyph)
    {
        int advance, bearing;
        stbtt_GetGlyphHMetrics(_font, glyph, &advance, &bearing);
        return advance * _unit;
    }

    /// <summary>How much closer two neighbours stand.</summary>
    public float Kerning(int left, int right)
    {
        if (!_kerning.TryGetValue((left, right), out var kerning))
        {
            _kerning[(left, right)] = kerning = _pairs.Between(left, right) * _unit;
        }
        return kerning;
    }

    /// <summary>The shape of a letter in pixels, moved right by a part of a pixel; null for a blank.</summary>
    public GlyphShape? Shape(int glyph, float size, float shift, float outline)
    {
        stbtt_vertex* points;
        var count = stbtt_GetGlyphShape(_font, glyph, &points);
        var edges = Contour.Follow(new(points, count), size * _unit, shift);
        stbtt_FreeShape(_font, points);
        return edges.Count == 0 ? null : new GlyphShape(edges, outline);
    }
}
