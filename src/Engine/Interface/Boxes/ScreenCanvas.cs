namespace Lumaren.Engine;

/// <summary>
/// A canvas that covers the window: 1000 pixels high, and as wide as the window's shape makes it. On a tablet it is higher
/// instead, so that what stands side by side still fits. It stands before the camera wherever that goes, so the places of
/// its boxes can be compared with places in the world.
/// </summary>
public class ScreenCanvas : Box
{
    private const float Height = 1000;
    private const float LeastWidth = 1650;

    private (Vector2 Position, float HalfHeight, Vector2 Window) _seen;

    public ScreenCanvas(string name, Layer layer = Layer.Default, int order = 0) : base(name)
    {
        Canvas = new Canvas { Layer = layer, Order = order };
        Add(Canvas);
    }

    /// <summary>Where this screen lies among everything drawn.</summary>
    public Canvas Canvas { get; }

    public override Vector2 Size
    {
        get
        {
            var shape = World.Current.Camera.Aspect;
            return shape * Height < LeastWidth ? new(LeastWidth, LeastWidth / shape) : new(Height * shape, Height);
        }
        set => throw new InvalidOperationException("The window decides the size of a screen.");
    }

    /// <summary>The camera has moved or the window has another size.</summary>
    internal void Follow(Camera camera)
    {
        var seen = (camera.Position, camera.HalfHeight, camera.Window);
        if (seen != _seen)
        {
            _seen = seen;
            MarkMoved();
        }
    }

    protected override Matrix3x2 LocalMatrix()
    {
        var camera = World.Current.Camera;
        var scale = 2 * camera.HalfHeight / Size.Y;
        return new(scale, 0, 0, scale, camera.Position.X, camera.Position.Y);
    }
}
