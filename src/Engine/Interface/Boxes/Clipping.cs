namespace Lumaren.Engine;

/// <summary>Shows what is below its box only as far as it lies within. For upright boxes.</summary>
public sealed class Clipping : Component
{
    internal Area Pixels(in Matrix3x2 view)
    {
        var box = (Box)Object;
        var area = box.Area;
        var toPixels = box.Matrix * view;
        var one = Vector2.Transform(new(area.Left, area.Bottom), toPixels);
        var other = Vector2.Transform(new(area.Right, area.Top), toPixels);
        var lower = Vector2.Min(one, other);
        var size = Vector2.Abs(one - other);
        return new(lower.X, lower.Y, size.X, size.Y);
    }
}
