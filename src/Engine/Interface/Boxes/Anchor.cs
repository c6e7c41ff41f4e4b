namespace Lumaren.Engine;

/// <summary>
/// Where a box holds on to its parent, in shares of the parent's size from its lower left. At a single point, the same
/// point of the box lies there: the upper right corner of a box in the upper right corner of its parent. Between two
/// edges the box grows with its parent.
/// </summary>
public readonly record struct Anchor(Vector2 Min, Vector2 Max)
{
    public static readonly Anchor Centre = Point(0.5f, 0.5f);
    public static readonly Anchor TopLeft = Point(0, 1);
    public static readonly Anchor Top = Point(0.5f, 1);
    public static readonly Anchor TopRight = Point(1, 1);
    public static readonly Anchor Left = Point(0, 0.5f);
    public static readonly Anchor Right = Point(1, 0.5f);
    public static readonly Anchor BottomLeft = Point(0, 0);
    public static readonly Anchor Bottom = Point(0.5f, 0);
    public static readonly Anchor BottomRight = Point(1, 0);

    /// <summary>As large as the parent.</summary>
    public static readonly Anchor Fill = new(Vector2.Zero, Vector2.One);

    /// <summary>As wide as the parent, at one of its edges.</summary>
    public static readonly Anchor AcrossTop = new(new(0, 1), Vector2.One);
    public static readonly Anchor AcrossBottom = new(Vector2.Zero, new(1, 0));

    /// <summary>As high as the parent, at one of its edges.</summary>
    public static readonly Anchor AlongLeft = new(Vector2.Zero, new(0, 1));
    public static readonly Anchor AlongRight = new(new(1, 0), Vector2.One);

    /// <summary>The point that parent and box have in common.</summary>
    internal Vector2 Hold => (Min + Max) / 2;

    /// <summary>The share of the parent's size that the box takes on.</summary>
    internal Vector2 Stretch => Max - Min;

    public static Anchor Point(float x, float y) => new(new(x, y), new(x, y));
}
