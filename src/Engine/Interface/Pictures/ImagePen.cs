namespace Lumaren.Engine;

/// <summary>Draws the parts of one picture as far as it is filled.</summary>
internal readonly struct ImagePen(
    DrawBatch batch, Matrix3x2 place, Colour colour, ImageFill fill, float amount, Area whole, Shine? light)
{
    private const float Sector = MathF.PI / 4;

    /// <summary>Draws a part that is stretched as far as there is room.</summary>
    public void DrawMiddle(int page, Area part, Area uv)
    {
        batch.IsMiddle = true;
        Draw(page, part, uv);
        batch.IsMiddle = false;
    }

    public void Draw(int page, Area part, Area uv)
    {
        if (light is not null)
        {
            light.Draw(batch, page, part, uv, place, whole);
            return;
        }
        switch (fill)
        {
            case ImageFill.Whole:
                batch.Quad(page, part, uv, place, colour);
                break;
            case ImageFill.Ring:
                DrawRing(page, part, uv);
                break;
            default:
                DrawCut(page, part, uv);
                break;
        }
    }

    private void DrawCut(int page, Area part, Area uv)
    {
        var (width, height) = (whole.Width * amount, whole.Height * amount);
        var shown = part.Within(fill switch
        {
            ImageFill.FromLeft => whole with { Width = width },
            ImageFill.FromRight => whole with { Left = whole.Right - width, Width = width },
            _ => whole with { Height = height },
        });
        if (shown is { Width: > 0, Height: > 0 })
        {
            var corner = UvAt(new(shown.Left, shown.Top), part, uv);
            var opposite = UvAt(new(shown.Right, shown.Bottom), part, uv);
            batch.Quad(page, shown, new(corner.X, corner.Y, opposite.X - corner.X, opposite.Y - corner.Y), place, colour);
        }
    }

    /// <summary>Eight sectors, each a triangle from the middle to the edge, the last one cut off at the hand.</summary>
    private void DrawRing(int page, Area part, Area uv)
    {
        var middle = whole.Centre;
        var half = whole.Size / 2;
        var end = amount * MathF.Tau;
        for (var sector = 0; sector < 8 && sector * Sector < end; sector++)
        {
            var from = OnEdge(sector * Sector, half);
            var to = OnEdge(Math.Min(end, (sector + 1) * Sector), half);
            Span<(Vector2, Vector2, Colour)> corners =
            [
                (middle, UvAt(middle, part, uv), colour),
                (middle + from, UvAt(middle + from, part, uv), colour),
                (middle, UvAt(middle, part, uv), colour),
                (middle + to, UvAt(middle + to, part, uv), colour),
            ];
            batch.Quad(page, corners, place);
        }
    }

    /// <summary>Where a hand at this angle from the top, clockwise, meets the edge of the box.</summary>
    private static Vector2 OnEdge(float angle, Vector2 half)
    {
        var (sin, cos) = MathF.SinCos(angle);
        return new Vector2(sin, cos) / Math.Max(Math.Abs(sin), Math.Abs(cos)) * half;
    }

    /// <summary>The place on the page of a point of a part.</summary>
    public static Vector2 UvAt(Vector2 point, Area part, Area uv) => new(
        uv.Left + (point.X - part.Left) / part.Width * uv.Width,
        uv.Bottom + (part.Top - point.Y) / part.Height * uv.Height);
}
