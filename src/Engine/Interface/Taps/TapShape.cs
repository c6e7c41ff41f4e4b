namespace Lumaren.Engine;

/// <summary>
/// A shape in the world that can be tapped: a bed, a shelf, a patient. Among shapes that overlap, the one whose object is
/// drawn in front hears the tap.
/// </summary>
public sealed class TapShape : TapTarget
{
    private readonly Vector2[] _corners;
    private readonly Vector2 _centre;
    private readonly float _radius;

    private TapShape(Vector2[] corners, Vector2 centre = default, float radius = 0) =>
        (_corners, _centre, _radius) = (corners, centre, radius);

    /// <summary>An upright box around a point, in units of its object.</summary>
    public static TapShape Box(float width, float height, Vector2 at = default)
    {
        var (x, y) = (width / 2, height / 2);
        return new([at + new Vector2(-x, -y), at + new Vector2(x, -y), at + new Vector2(x, y), at + new Vector2(-x, y)]);
    }

    public static TapShape Circle(float radius, Vector2 at = default) => new([], at, radius);

    public static TapShape Polygon(params Vector2[] corners) => new(corners);

    protected internal override bool Covers(Vector2 point)
    {
        if (!Matrix3x2.Invert(Object.Matrix, out var back))
        {
            return false;
        }
        var at = Vector2.Transform(point, back);
        if (_radius > 0)
        {
            return Vector2.DistanceSquared(at, _centre) <= _radius * _radius;
        }
        var isInside = false;
        for (int i = 0, last = _corners.Length - 1; i < _corners.Length; last = i++)
        {
            var (a, b) = (_corners[i], _corners[last]);
            if (a.Y > at.Y != b.Y > at.Y && at.X < (b.X - a.X) * (at.Y - a.Y) / (b.Y - a.Y) + a.X)
            {
                isInside = !isInside;
            }
        }
        return isInside;
    }
}
