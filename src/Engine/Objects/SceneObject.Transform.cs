namespace Lumaren.Engine;

// Where an object is: y grows upwards, angles turn to the left, 1 unit is 100 art pixels.
public partial class SceneObject
{
    private Matrix3x2 _matrix = Matrix3x2.Identity;
    private bool _moved = true;

    /// <summary>Position within the parent.</summary>
    public virtual Vector2 LocalPosition { get; set => Move(ref field, value); }

    /// <summary>Turn within the parent, in degrees.</summary>
    public float LocalAngle { get; set => Move(ref field, value); }

    /// <summary>Size within the parent.</summary>
    public Vector2 LocalScale { get; set => Move(ref field, value); } = Vector2.One;

    /// <summary>Position in the world.</summary>
    public Vector2 Position
    {
        get => Matrix.Translation;
        set => LocalPosition = Parent is null || !Matrix3x2.Invert(Parent.InnerMatrix, out var back)
            ? value
            : Vector2.Transform(value, back);
    }

    /// <summary>Takes a point of this object to the world.</summary>
    public Matrix3x2 Matrix
    {
        get
        {
            if (_moved)
            {
                _matrix = Parent is null ? LocalMatrix() : LocalMatrix() * Parent.InnerMatrix;
                _moved = false;
            }
            return _matrix;
        }
    }

    /// <summary>The frame in which children are placed; interface boxes place them around their pivot.</summary>
    protected internal virtual Matrix3x2 InnerMatrix => Matrix;

    /// <summary>How large one of its own units is in its parent, before it is scaled; signs in the world count in pixels.</summary>
    protected virtual float Unit => 1;

    /// <summary>Takes a point of this object to its parent.</summary>
    protected virtual Matrix3x2 LocalMatrix()
    {
        var (position, scale) = (LocalPosition, LocalScale * Unit);
        if (LocalAngle == 0)
        {
            return new Matrix3x2(scale.X, 0, 0, scale.Y, position.X, position.Y);
        }
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(LocalAngle));
        return new Matrix3x2(cos * scale.X, sin * scale.X, -sin * scale.Y, cos * scale.Y, position.X, position.Y);
    }

    /// <summary>Something that decides the place of this object or of those below it has changed.</summary>
    protected internal void MarkMoved()
    {
        if (_moved)
        {
            // Whoever is below has been told: reading a child's place reads its parents' first.
            return;
        }
        _moved = true;
        foreach (var child in _children)
        {
            child.MarkMoved();
        }
    }

    private void Move<T>(ref T kept, T value) where T : struct, IEquatable<T>
    {
        if (!kept.Equals(value))
        {
            kept = value;
            MarkMoved();
        }
    }

    private void PlaceAs(Matrix3x2 seen)
    {
        var local = Parent is not null && Matrix3x2.Invert(Parent.InnerMatrix, out var back) ? seen * back : seen;
        var width = MathF.Sqrt(local.M11 * local.M11 + local.M12 * local.M12);
        var height = width == 0 ? 0 : (local.M11 * local.M22 - local.M12 * local.M21) / width;
        LocalScale = new Vector2(width, height) / Unit;
        LocalAngle = float.RadiansToDegrees(MathF.Atan2(local.M12, local.M11));
        LocalPosition = local.Translation;
    }
}
