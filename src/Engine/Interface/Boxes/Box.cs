namespace Lumaren.Engine;

/// <summary>
/// A rectangle of the interface, in canvas pixels with y upwards. It is written down with all that stands in it:
/// <code>
/// new Box("Card", size: (900, 600))
/// {
///     new Image("ui/card"),
///     new Box("Title", size: (500, 74), at: (0, -10), anchor: Anchor.Top) { new Label("Pause/Title") { Size = 46 } },
///     new Box("Close", size: (76, 83), anchor: Anchor.TopRight) { new Image("ui/round-coral"), (popup.Close = new Button(popup.Hide)) },
/// }
/// </code>
/// What code needs later is put into a field on the way, in brackets.
/// </summary>
public class Box : SceneObject
{
    private Anchor _anchor;
    private Vector2 _at;
    private Vector2 _extra;
    private Vector2 _pivot = new(0.5f, 0.5f);

    /// <param name="name">What code and error messages call it.</param>
    /// <param name="size">Width and height; where the anchor stretches the box, what it is larger than its parent.</param>
    /// <param name="at">Way from the parent's anchor to the same point of this box.</param>
    /// <param name="anchor">Without it, a box with a size stands in the middle and one without fills its parent.</param>
    public Box(string name = "Box", (float X, float Y)? size = null, (float X, float Y) at = default, Anchor? anchor = null)
        : base(name)
    {
        _anchor = anchor ?? (size is null ? Anchor.Fill : Anchor.Centre);
        _extra = size is var (width, height) ? new(width, height) : default;
        _at = new(at.X, at.Y);
    }

    public Anchor Anchor
    {
        get => _anchor;
        set => Change(ref _anchor, value);
    }

    /// <summary>Way from the parent's anchor to the same point of this box.</summary>
    public Vector2 At
    {
        get => _at;
        set => Change(ref _at, value);
    }

    /// <summary>The point around which the box turns and grows, in shares of its size from its lower left.</summary>
    public Vector2 Pivot
    {
        get => _pivot;
        set => Change(ref _pivot, value);
    }

    /// <summary>Width and height as they are now.</summary>
    public virtual Vector2 Size
    {
        get => _extra + _anchor.Stretch * ParentSize;
        set => Change(ref _extra, value - _anchor.Stretch * ParentSize);
    }

    /// <summary>The rectangle itself, around its pivot.</summary>
    public Area Area
    {
        get
        {
            var size = Size;
            return new(-_pivot.X * size.X, -_pivot.Y * size.Y, size.X, size.Y);
        }
    }

    /// <summary>Where the pivot is, seen from the parent's pivot.</summary>
    public override Vector2 LocalPosition
    {
        get => _at + Offset;
        set => At = value - Offset;
    }

    private Vector2 ParentSize => Parent is Box parent ? parent.Size : default;

    private Vector2 Offset
    {
        get
        {
            var own = (_pivot - _anchor.Hold) * Size * Unit;
            return Parent is Box parent ? own + (_anchor.Hold - parent._pivot) * parent.Size : own;
        }
    }

    /// <summary>Whether a point of the world lies in this rectangle.</summary>
    public bool Contains(Vector2 point) => Area.Contains(ToLocal(point));

    /// <summary>A point of the world as this box sees it, from its pivot.</summary>
    public Vector2 ToLocal(Vector2 point) =>
        Matrix3x2.Invert(Matrix, out var back) ? Vector2.Transform(point, back) : new Vector2(float.NaN);

    private void Change<T>(ref T field, T value) where T : IEquatable<T>
    {
        if (!field.Equals(value))
        {
            field = value;
            MarkMoved();
        }
    }
}
