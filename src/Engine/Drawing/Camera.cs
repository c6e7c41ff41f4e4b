namespace Lumaren.Engine;

/// <summary>What the window shows of the world: ten units in height around a point, whatever the window's shape.</summary>
public sealed class Camera
{
    public Vector2 Position { get; set; }

    /// <summary>Half the height that is seen, in units.</summary>
    public float HalfHeight { get; set; } = 5;

    /// <summary>Size of the window in pixels.</summary>
    public Vector2 Window { get; internal set; } = new(1600, 900);

    /// <summary>Width of the window divided by its height.</summary>
    public float Aspect => Window.X / Window.Y;

    /// <summary>Layouts may ask for it where one arrangement does not suit all windows.</summary>
    public WindowShape Shape => Aspect < 1.65f ? WindowShape.Tablet : Aspect < 2 ? WindowShape.Usual : WindowShape.Long;

    /// <summary>Takes the world to the pixels of the window.</summary>
    public Matrix3x2 View
    {
        get
        {
            var scale = Window.Y / (2 * HalfHeight);
            return new Matrix3x2(scale, 0, 0, -scale, Window.X / 2 - Position.X * scale, Window.Y / 2 + Position.Y * scale);
        }
    }

    /// <summary>The point of the world under a pixel of the window.</summary>
    public Vector2 ToWorld(Vector2 pixel)
    {
        Matrix3x2.Invert(View, out var back);
        return Vector2.Transform(pixel, back);
    }

    /// <summary>The pixel of the window over a point of the world.</summary>
    public Vector2 ToWindow(Vector2 point) => Vector2.Transform(point, View);

    /// <summary>Whether a point of the world lies within the window.</summary>
    public bool Sees(Vector2 point)
    {
        var pixel = ToWindow(point);
        return pixel == Vector2.Clamp(pixel, Vector2.Zero, Window);
    }
}
