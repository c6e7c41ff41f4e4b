namespace Lumaren.Engine;

/// <summary>
/// How far a letter covers each pixel. It is drawn here because the strokes of the game's fonts overlap: each pixel must
/// count once, however many strokes lie over it.
/// </summary>
internal sealed class GlyphShape
{
    private const int LinesOfPixel = 15;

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

    /// <summary>Many fine lines for each row of pixels; along them the letter begins and ends at exact places.</summary>
    private void Fill()
    {
        var crossings = Crossings();
        var row = new float[Width + 1];
        for (var y = 0; y < Height; y++)
        {
            Array.Clear(row);
            for (var line = 0; line < LinesOfPixel; line++)
            {
                if (crossings[y * LinesOfPixel + line] is not { } onLine)
                {
                    continue;
                }
                onLine.Sort(static (a, b) => a.X.CompareTo(b.X));
                var turns = 0;
                for (var i = 0; i < onLine.Count; i++)
                {
                    if (turns != 0)
                    {
                        Span(row, onLine[i - 1].X, onLine[i].X);
                    }
                    turns += onLine[i].Turn;
                }
            }
            for (var x = 0; x < Width; x++)
            {
                Coverage[y * Width + x] = (byte)(Math.Min(1, row[x] / LinesOfPixel) * 255 + 0.5f);
            }
        }
    }

    /// <summary>Where the letter's edge crosses each fine line, and whether it goes down or up there.</summary>
    private List<(float X, int Turn)>?[] Crossings()
    {
        var crossings = new List<(float X, int Turn)>?[Height * LinesOfPixel];
        foreach (var (from, to) in _edges)
        {
            var (upper, lower, turn) = from.Y < to.Y ? (from, to, 1) : (to, from, -1);
            var slope = (lower.X - upper.X) / (lower.Y - upper.Y);
            var end = LineBelow(lower.Y);
            for (var line = LineBelow(upper.Y); line < end; line++)
            {
                var y = Top + (line + 0.5f) / LinesOfPixel;
                (crossings[line] ??= new(8)).Add((upper.X + (y - upper.Y) * slope - Left, turn));
            }
        }
        return crossings;

        int LineBelow(float y) => (int)MathF.Ceiling((y - Top) * LinesOfPixel - 0.5f);
    }

    private static void Span(float[] row, float from, float to)
    {
        for (var x = (int)from; x < to; x++)
        {
            row[x] += Math.Min(to, x + 1) - Math.Max(from, x);
        }
    }

    /// <summary>Grows the letter by an exact distance, with round corners: pixels near enough to its edge are covered.</summary>
    private void Grow(float distance)
    {
        var nearest = new float[Coverage.Length];
        Array.Fill(nearest, float.MaxValue);
        foreach (var (from, to) in _edges)
        {
            Approach(nearest, from - new Vector2(Left, Top), to - new Vector2(Left, Top), distance + 1);
        }
        for (var i = 0; i < nearest.Length; i++)
        {
            var covered = Math.Clamp(distance + 0.5f - MathF.Sqrt(nearest[i]), 0, 1);
            Coverage[i] = Math.Max(Coverage[i], (byte)(covered * 255 + 0.5f));
        }
    }

    /// <summary>Notes for all pixels around a piece of the edge how near they are to it.</summary>
    private void Approach(float[] nearest, Vector2 from, Vector2 to, float reach)
    {
        var lower = Vector2.Max(Vector2.Min(from, to) - new Vector2(reach), Vector2.Zero);
        var upper = Vector2.Min(Vector2.Max(from, to) + new Vector2(reach), new Vector2(Width, Height));
        var way = to - from;
        var perLength = 1 / way.LengthSquared();
        for (var y = (int)lower.Y; y < upper.Y; y++)
        {
            for (var x = (int)lower.X; x < upper.X; x++)
            {
                var pixel = new Vector2(x + 0.5f, y + 0.5f) - from;
                var off = pixel - way * Math.Clamp(Vector2.Dot(pixel, way) * perLength, 0, 1);
                ref var noted = ref nearest[y * Width + x];
                noted = Math.Min(noted, off.LengthSquared());
            }
        }
    }
}
