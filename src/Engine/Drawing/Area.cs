namespace Lumaren.Engine;

/// <summary>An upright rectangle.</summary>
public readonly record struct Area(float Left, float Bottom, float Width, float Height)
{
    /// <summary>From 0 to 1 both ways: the whole of a page.</summary>
    public static readonly Area Unit = new(0, 0, 1, 1);

    public float Right => Left + Width;

    public float Top => Bottom + Height;

    public Vector2 Centre => new(Left + Width / 2, Bottom + Height / 2);

    public Vector2 Size => new(Width, Height);

    public bool Contains(Vector2 point) =>
        point.X >= Left && point.X <= Right && point.Y >= Bottom && point.Y <= Top;

    /// <summary>What both have in common; empty when they do not touch.</summary>
    public Area Within(Area other)
    {
        var left = Math.Max(Left, other.Left);
        var bottom = Math.Max(Bottom, other.Bottom);
        return new(left, bottom, Math.Max(0, Math.Min(Right, other.Right) - left), Math.Max(0, Math.Min(Top, other.Top) - bottom));
    }
}
