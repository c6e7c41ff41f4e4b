namespace Lumaren.Game;

/// <summary>A soft shadow as large as its box. It lies behind whatever follows there.</summary>
public sealed class Shadows : Drawable
{
    private const int shadowCornerSubdivisions = 3;

    public Colour Colour { get; init; } = Palette.Ink;

    /// <summary>How wide the edge is; half of it lies within the box.</summary>
    public int shadowCornerRadius { get; init; } = 10;

    /// <summary>Draws the edge further out.</summary>
    public float shadowScale { get; init; } = 1.1f;

    public int shadowOffsetX { get; init; }

    /// <summary>Downwards.</summary>
    public int shadowOffsetY { get; init; }

    protected override void Draw(DrawBatch batch)
    {
        const int PointsOfCorner = shadowCornerSubdivisions + 1;
        var area = ((Box)Object).Area;
        var inner = area.Size / 2 - new Vector2(shadowCornerRadius / 2f);
        var offset = new Vector2(shadowOffsetX, -shadowOffsetY);
        var place = Matrix3x2.CreateTranslation(area.Centre) * Object.Matrix;
        batch.Fill(new(offset.X - inner.X, offset.Y - inner.Y, 2 * inner.X, 2 * inner.Y), place, Colour);
        // Clockwise from the top of the upper right corner.
        for (var i = 0; i < 4 * PointsOfCorner; i++)
        {
            var (from, to) = (Edge(i), Edge(i + 1));
            batch.Quad(0, [(from.Outer, default, Colour.Clear), (to.Outer, default, Colour.Clear), (from.Inner, default, Colour), (to.Inner, default, Colour)], place);
        }

        (Vector2 Inner, Vector2 Outer) Edge(int point)
        {
            var corner = point / PointsOfCorner % 4;
            var (sin, cos) = MathF.SinCos(MathF.PI / 2 * (corner + point % PointsOfCorner / (float)shadowCornerSubdivisions));
            var at = offset + inner * new Vector2(corner < 2 ? 1 : -1, corner is 0 or 3 ? 1 : -1);
            return (at, (at + shadowCornerRadius * new Vector2(sin, cos)) * shadowScale);
        }
    }
}
