namespace Lumaren.Engine;

/// <summary>The shape of an object, measured and turned like it: what others bump into, or what can be tapped.</summary>
public sealed class Outline
{
    private Outline(Vector2[] corners, Vector2 centre = default, float radius = 0) =>
        (Corners, Centre, Radius) = (corners, centre, radius);

    /// <summary>None for a circle.</summary>
    internal Vector2[] Corners { get; }

    internal Vector2 Centre { get; }

    internal float Radius { get; }

    public static Outline Circle(float radius, Vector2 centre = default) => new([], centre, radius);

    public static Outline Box(float width, float height, Vector2 centre = default)
    {
        var (upper, lower) = (new Vector2(width, height) / 2, new Vector2(width, -height) / 2);
        return new([centre - upper, centre + lower, centre + upper, centre - lower]);
    }

    /// <summary>The rectangle that a picture fills.</summary>
    public static Outline Of(Picture picture)
    {
        var ink = picture.Bounds;
        return Box(ink.Width * Picture.UnitsPerPixel, ink.Height * Picture.UnitsPerPixel, ink.Centre * Picture.UnitsPerPixel);
    }

    /// <summary>Any outline that does not cross itself, also with dents.</summary>
    public static Outline Polygon(params ReadOnlySpan<Vector2> corners) => new(corners.ToArray());

    /// <summary>Whether a point lies within, as its object sees it.</summary>
    public bool Contains(Vector2 point)
    {
        if (Corners.Length == 0)
        {
            return Vector2.DistanceSquared(point, Centre) <= Radius * Radius;
        }
        // A line from the point to the right crosses the edge an odd number of times.
        var isInside = false;
        for (int i = 0, last = Corners.Length - 1; i < Corners.Length; last = i++)
        {
            var (a, b) = (Corners[i], Corners[last]);
            if (a.Y > point.Y != b.Y > point.Y && point.X < (b.X - a.X) * (point.Y - a.Y) / (b.Y - a.Y) + a.X)
            {
                isInside = !isInside;
            }
        }
        return isInside;
    }
}
