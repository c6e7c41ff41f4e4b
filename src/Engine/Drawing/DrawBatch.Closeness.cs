namespace Lumaren.Engine;

// How large pictures are shown, so that a window knows how sharp they must be.
public sealed partial class DrawBatch
{
    /// <summary>For each quad, whether it is the stretched middle of a picture.</summary>
    private bool[] _middles = new bool[4096];

    /// <summary>
    /// What is drawn now is the middle of a picture with borders. It is plain, so that it can be stretched, and no measure for how
    /// sharp the picture must be: its borders are.
    /// </summary>
    internal bool IsMiddle { get; set; }

    /// <summary>How many pixels of the window one pixel of a page takes at most, to the side or upwards; 0 if nothing of it is shown.</summary>
    public float LargestPixelOf(Page page)
    {
        var size = new Vector2(page.Width, page.Height);
        var largest = 0f;
        foreach (var call in _calls)
        {
            for (var quad = call.FirstQuad; call.Page == page.Number && quad < call.FirstQuad + call.Quads; quad++)
            {
                if (_middles[quad])
                {
                    continue;
                }
                var corners = _vertices.AsSpan(quad * 4, 4);
                largest = Math.Max(largest, Math.Max(Stretch(corners[0], corners[1], size), Stretch(corners[0], corners[2], size)));
            }
        }
        return MathF.Sqrt(largest);
    }

    /// <summary>The square of what an edge has in the window for each pixel that it has on its page.</summary>
    private static float Stretch(in Vertex from, in Vertex to, Vector2 page)
    {
        var pixels = ((to.Uv - from.Uv) * page).LengthSquared();
        return pixels > 0 ? (to.Position - from.Position).LengthSquared() / pixels : 0;
    }
}
