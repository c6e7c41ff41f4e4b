namespace Lumaren.Engine;

/// <summary>
/// A canvas that stands in the world: the bubble over a patient, the sign on a door. Its place is in units of the world,
/// everything on it in canvas pixels, 100 to the unit.
/// </summary>
public class WorldCanvas : Box
{
    /// <param name="name">What code and error messages call it.</param>
    /// <param name="size">Width and height in pixels.</param>
    /// <param name="at">Place in its parent, in units.</param>
    /// <param name="anchor">The point of the canvas that stands there; its middle by default.</param>
    /// <param name="layer">Its layer among everything drawn.</param>
    /// <param name="order">Its order in that layer.</param>
    public WorldCanvas(
        string name, (float X, float Y) size, (float X, float Y) at = default, Anchor? anchor = null, Layer layer = Layer.Default, int order = 0)
        : base(name, size, at, anchor)
    {
        Canvas = new Canvas { Layer = layer, Order = order };
        Add(Canvas);
    }

    /// <summary>Where it lies among everything drawn.</summary>
    public Canvas Canvas { get; }

    protected override float Unit => Picture.UnitsPerPixel;
}
