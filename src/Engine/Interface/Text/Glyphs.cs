namespace Lumaren.Engine;

/// <summary>
/// All letters drawn so far, each at the very size in pixels at which it is seen. When the pages are full, one that has not
/// been seen lately is used again.
/// </summary>
internal static class Glyphs
{
    private const int UsualPages = 4;

    private static readonly Dictionary<GlyphKey, Glyph> s_known = [];
    private static readonly List<GlyphPage> s_pages = [];

    /// <param name="key">The letter and how it looks.</param>
    /// <param name="frame">The picture for which it is needed.</param>
    public static Glyph Get(in GlyphKey key, int frame)
    {
        if (!s_known.TryGetValue(key, out var glyph) || glyph.IsGone)
        {
            var shape = key.Face.Shape(key.Number, key.Size, key.Shift, key.Outline);
            s_known[key] = glyph = shape is null ? new Glyph(null, default, default) : Add(shape, frame);
        }
        return glyph;
    }

    private static Glyph Add(GlyphShape shape, int frame)
    {
        if (s_pages.Count > 0 && s_pages[^1].Add(shape) is { } glyph)
        {
            return glyph;
        }
        var page = s_pages.Count >= UsualPages ? s_pages.MinBy(static page => page.LastSeen)! : null;
        // What this picture or the last one shows must stay.
        if (page is not null && page.LastSeen < frame - 1)
        {
            s_pages.Remove(page);
            page.Clear();
            foreach (var (key, known) in s_known)
            {
                if (known.IsGone)
                {
                    s_known.Remove(key);
                }
            }
        }
        else
        {
            page = new GlyphPage();
        }
        page.LastSeen = frame;
        s_pages.Add(page);
        return page.Add(shape) ?? new Glyph(null, default, default);
    }
}
