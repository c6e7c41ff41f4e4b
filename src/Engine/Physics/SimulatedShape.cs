using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Common.Decomposition;
using Flat = nkast.Aether.Physics2D.Common.Vector2;
using Vector2 = System.Numerics.Vector2;

namespace Lumaren.Engine;

/// <summary>Outlines as the simulation wants them.</summary>
internal static class SimulatedShape
{
    /// <summary>What the simulation can handle in one piece.</summary>
    private const int MostCorners = 8;

    /// <summary>The pieces of an outline at the size of its object, in units of the world.</summary>
    public static IEnumerable<Shape> Of(Outline outline, Vector2 scale)
    {
        if (outline.Corners.Length == 0)
        {
            var size = Math.Max(Math.Abs(scale.X), Math.Abs(scale.Y));
            return [new CircleShape(outline.Radius * size, 1) { Position = Point(outline.Centre * scale) }];
        }
        var corners = new Vertices(outline.Corners.Select(corner => Point(corner * scale)));
        corners.ForceCounterClockWise();
        var parts = corners.IsConvex() && corners.Count <= MostCorners
            ? [corners]
            : Triangulate.ConvexPartition(corners, TriangulationAlgorithm.Bayazit);
        return parts.Select(static part => new PolygonShape(part, 1));
    }

    private static Flat Point(Vector2 value) => new(value.X, value.Y);
}
