namespace Lumaren.Engine;

/// <summary>A component that can be seen. Layer and order decide what lies in front, for people, pictures and screens alike.</summary>
public abstract class Drawable : Component
{
    public Layer Layer { get; set; }

    /// <summary>Higher is in front; may be negative.</summary>
    public int Order { get; set; }

    /// <summary>
    /// Stands on the floor: among equal orders, those whose feet are lower on the screen are in front of those higher up.
    /// </summary>
    public bool Stands { get; set; }

    /// <summary>Switched on, it keeps its frames but is not seen.</summary>
    public bool Hidden { get; set; }

    /// <summary>How large an art pixel is here: canvases count in them, the world in units.</summary>
    protected float PixelSize => Canvas.Above(Object) is null ? Picture.UnitsPerPixel : 1;

    protected internal abstract void Draw(DrawBatch batch);

    internal ulong SortKey(int sequence)
    {
        const int FeetSteps = (1 << 20) - 1;
        var feet = Stands ? (uint)Math.Clamp((50 - Object.Position.Y) * 10000, 0, FeetSteps - 1) : FeetSteps;
        return (ulong)Layer << 61 | (ulong)(uint)(Order + 65536) << 44 | (ulong)feet << 24 | (uint)sequence;
    }
}
