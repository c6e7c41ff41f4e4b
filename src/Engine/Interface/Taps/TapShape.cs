namespace Lumaren.Engine;

/// <summary>
/// A shape in the world that can be tapped: a bed, a shelf, a patient. Among shapes that overlap, the one whose object is
/// drawn in front hears the tap.
/// </summary>
public sealed class TapShape(Outline outline) : TapTarget
{
    protected internal override bool Covers(Vector2 point) =>
        Matrix3x2.Invert(Object.Matrix, out var back) && outline.Contains(Vector2.Transform(point, back));
}
