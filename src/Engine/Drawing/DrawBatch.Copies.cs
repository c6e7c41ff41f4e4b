namespace Lumaren.Engine;

// What was drawn once can be drawn again.
public sealed partial class DrawBatch
{
    /// <summary>Begins a picture that belongs to the same moment as another.</summary>
    internal void BeginWith(DrawBatch other)
    {
        Begin();
        Frame = other.Frame;
    }

    /// <summary>
    /// Draws the picture of another batch once more, paler, and smaller around the middle of the window. What covers the whole
    /// window keeps its size.
    /// </summary>
    internal void Repeat(DrawBatch picture, float size, float opacity, Vector2 window)
    {
        var middle = window / 2;
        var share = (byte)(Math.Clamp(opacity, 0, 1) * 255);
        var tint = new Colour(share, share, share, share);
        foreach (var call in picture._calls)
        {
            if (call.Clip is { } clip)
            {
                PushClip(clip);
            }
            for (var quad = call.FirstQuad; quad < call.FirstQuad + call.Quads; quad++)
            {
                var from = picture._vertices.AsSpan(quad * 4, 4);
                var scale = Covers(from, window) ? 1 : size;
                IsMiddle = picture._middles[quad];
                var corner = Reserve(call.Page, call.Blend);
                for (var i = 0; i < 4; i++)
                {
                    var place = new Vector2(from[i].Position.X, from[i].Position.Y);
                    corner[i] = new Vertex(middle + (place - middle) * scale, from[i].Colour.Tinted(tint), from[i].Uv);
                }
            }
            if (call.Clip is not null)
            {
                PopClip();
            }
        }
        IsMiddle = false;
    }

    private static bool Covers(ReadOnlySpan<Vertex> quad, Vector2 window)
    {
        const float Pixel = 1;
        var (upper, lower) = (quad[0].Position, quad[3].Position);
        return upper.X < Pixel && upper.Y < Pixel && lower.X > window.X - Pixel && lower.Y > window.Y - Pixel;
    }
}
