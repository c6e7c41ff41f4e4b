namespace Lumaren.Engine;

/// <summary>How far a letter covers each pixel.</summary>
internal sealed partial class GlyphShape
{
    private readonly List<(Vector2 From, Vector2 To)> _edges;

    /// <param name="edges">The letter's edge in pixels from its origin, y downwards.</param>
    /// <param name="outline">How far the letter is grown.</param>
    public GlyphShape(List<(Vector2 From, Vector2 To)> edges, float outline)
    {
        _edges = edges;
        var (lower, upper) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        foreach (var (from, _) in edges)
        {
            (lower, upper) = (Vector2.Min(lower, from), Vector2.Max(upper, from));
        }
        // An empty pixel all around keeps neighbours on the page out of soft edges.
        var margin = outline + 1;
        Left = (int)MathF.Floor(lower.X - margin);
        Top = (int)MathF.Floor(lower.Y - margin);
        Width = (int)MathF.Ceiling(upper.X + margin) - Left;
        Height = (int)MathF.Ceiling(upper.Y + margin) - Top;
        Coverage = new byte[Width * Height];
        Fill();
        if (outline > 0)
        {
            Grow(outline);
        }
    }

    /// <summary>The first column, from the letter's origin.</summary>
    public int Left { get; }

    /// <summary>The first row, from the base line, y downwards.</summary>
    public int Top { get; }

    public int Width { get; }

    public int Height { get; }

    public byte[] Coverage { get; }
}
