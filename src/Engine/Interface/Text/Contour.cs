/*
 * Turns a glyph's points into closed loops of straight edges, scaled to pixels. Follow walks the
 * points once, keeping the current position and the start of the loop, and splits each curve into
 * just enough lines.
 */
using static StbTrueTypeSharp.StbTrueType;

namespace Lumaren.Engine;

/// <summary>The edge of a letter as short straight lines, in pixels from its origin with y downwards.</summary>
internal static class Contour
{
    /// <summary>No line is further from its curve than this part of a pixel.</summary>
    private const float Exactness = 0.1f;

    public static List<(Vector2 From, Vector2 To)> Follow(ReadOnlySpan<stbtt_vertex> points, float scale, float shift)
    {
        var edges = new List<(Vector2, Vector2)>();
        var (start, at) = (Vector2.Zero, Vector2.Zero);
        foreach (var point in points)
        {
            var to = Pixel(point.x, point.y);
            if (point.type == STBTT_vmove)
            {
                // A move closes the loop before it. The first one only adds an edge from zero to
                // zero, which is removed at the end.
                edges.Add((at, start));
                start = to;
            }
            else if (point.type == STBTT_vline)
            {
                edges.Add((at, to));
            }
            else
            {
                AddCurve(at, Pixel(point.cx, point.cy), to);
            }
            at = to;
        }
        // No move follows the last loop, so it is closed here.
        edges.Add((at, start));
        edges.RemoveAll(static edge => edge.Item1 == edge.Item2);
        return edges;

        Vector2 Pixel(float x, float y) => new(x * scale + shift, -y * scale);

        void AddCurve(Vector2 from, Vector2 control, Vector2 to)
        {
            // A quadratic curve strays from its chord by at most this much, and n equal steps
            // divide that by n squared. A bend of 0.5 needs 3 steps, which leaves about 0.06. A
            // straight curve still needs one, or the loop would have a gap.
            var bend = (from - 2 * control + to).Length() / 4;
            var steps = Math.Max(1, (int)MathF.Ceiling(MathF.Sqrt(bend / Exactness)));
            var last = from;
            for (var step = 1; step <= steps; step++)
            {
                var t = (float)step / steps;
                var next = Vector2.Lerp(Vector2.Lerp(from, control, t), Vector2.Lerp(control, to, t), t);
                edges.Add((last, next));
                last = next;
            }
        }
    }
}
