using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Common.Decomposition;

namespace Lumaren.Engine;

/// <summary>The outline of a <see cref="Body"/>, measured and turned like its object.</summary>
public sealed class BodyShape
{
    /// <summary>What the simulation can handle in one piece.</summary>
    private const int MostCorners = 8;

    private readonly Vector2[] _corners;
    private readonly Vector2 _centre;
    private readonly float _radius;

    private BodyShape(Vector2[] corners, Vector2 centre = default, float radius = 0) =>
        (_corners, _centre, _radius) = (corners, centre, radius);

    public static BodyShape Circle(float radius, Vector2 centre = default) => new([], centre, radius);

    public static BodyShape Box(float width, float height, Vector2 centre = default)
    {
        var (upper, lower) = (new Vector2(width, height) / 2, new Vector2(width, -height) / 2);
        return new([centre - upper, centre + lower, centre + upper, centre - lower]);
    }

    /// <summary>Any outline that does not cross itself, also with dents.</summary>
    public static BodyShape Polygon(params ReadOnlySpan<Vector2> corners) => new(corners.ToArray());

    /// <summary>The shape as the simulation wants it, in units of the world.</summary>
    internal IEnumerable<Shape> Build(Vector2 scale)
    {
        if (_corners.Length == 0)
        {
            var size = Math.Max(Math.Abs(scale.X), Math.Abs(scale.Y));
            return [new CircleShape(_radius * size, 1) { Position = ToSimulation(_centre * scale) }];
        }
        var outline = new nkast.Aether.Physics2D.Common.Vertices(_corners.Select(corner => ToSimulation(corner * scale)));
        outline.ForceCounterClockWise();
        var parts = outline.IsConvex() && outline.Count <= MostCorners
            ? [outline]
            : Triangulate.ConvexPartition(outline, TriangulationAlgorithm.Bayazit);
        return parts.Select(static part => new PolygonShape(part, 1));
    }

    private static nkast.Aether.Physics2D.Common.Vector2 ToSimulation(Vector2 value) => new(value.X, value.Y);
}
