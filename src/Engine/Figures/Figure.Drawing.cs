namespace Lumaren.Engine;

// The figure as part of a scene.
public sealed partial class Figure
{
    /// <summary>Whoever gets further in one frame was put there and did not walk, in art pixels.</summary>
    private const float LongestStep = 50;

    /// <summary>Nothing of it is further from its feet than this, in art pixels.</summary>
    private const float Farthest = 250;

    /// <summary>The next time is 2.7 seconds away.</summary>
    private const float JustBlinked = 0.4f;

    private Vector2? _stood;

    /// <summary>It is elsewhere than in the last frame, and did not walk there.</summary>
    private bool WasPut => _stood is { } stood && Vector2.Distance(Object.Position, stood) >= LongestStep * Picture.UnitsPerPixel;

    /// <summary>People do not all blink at once. Whoever appears beside a screen first looks at the player for a while.</summary>
    protected internal override void OnStart() => _age = IsCloseUp ? JustBlinked : Chance.ForLooks(0, 9);

    protected internal override void OnFrame()
    {
        var stands = Object.Position;
        var way = WasPut ? default : (stands - (_stood ?? stands)) / Picture.UnitsPerPixel;
        _stood = stands;
        Advance(OnRealTime ? Clock.RealDelta : Clock.Delta, way);
    }

    protected internal override void Draw(DrawBatch batch)
    {
        var toWorld = Matrix3x2.CreateScale(Picture.UnitsPerPixel) * Object.Matrix;
        foreach (var (slot, part, place) in Look())
        {
            batch.Draw(PictureOf(slot, part), place * toWorld, Colour);
        }
    }

    /// <summary>Whether it is seen at this point of the world.</summary>
    public bool Covers(Vector2 point)
    {
        if (!Matrix3x2.Invert(Object.Matrix, out var back)
            || Vector2.Transform(point, back) / Picture.UnitsPerPixel is var here && here.Length() > Farthest)
        {
            return false;
        }
        foreach (var (slot, part, place) in Look())
        {
            if (Matrix3x2.Invert(place, out var toPart) && PictureOf(slot, part).Bounds.Contains(Vector2.Transform(here, toPart)))
            {
                return true;
            }
        }
        return false;
    }

    private Picture PictureOf(int slot, int part) => part >= 0 ? Model.Picture(part, IsCloseUp) : _held[slot]!;
}
