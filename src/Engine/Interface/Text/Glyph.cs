namespace Lumaren.Engine;

/// <summary>A letter as it lies on a page, ready to be drawn.</summary>
internal sealed class Glyph(GlyphPage? page, Area place, Area uv)
{
    /// <summary>The page's content when the letter was put there.</summary>
    private readonly int _edition = page?.Edition ?? 0;

    /// <summary>Without one there is nothing to see: a blank.</summary>
    public GlyphPage? Page => page;

    /// <summary>Pixels from the letter's origin, y upwards.</summary>
    public Area Place => place;

    public Area Uv => uv;

    /// <summary>The page was cleared for other letters.</summary>
    public bool IsGone => page is not null && page.Edition != _edition;
}
