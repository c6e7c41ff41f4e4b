/*
 * Stretches, centres and turns one picture so that it joins two points, and remembers them so that
 * a new width can lay it again.
 */
namespace Lumaren.Game;

/// <summary>A line with round ends from one point to another, in art pixels.</summary>
public sealed class Bar : Box
{
    private (Vector2 From, Vector2 To) _way;

    public Bar(Vector2 from, Vector2 to, float width, Colour colour) : base("Bar", (width, width))
    {
        Image = new Image("minigames/bar") { Colour = colour };
        Add(Image);
        Lie(from, to);
    }

    public Image Image { get; }

    public float Width
    {
        get => Size.Y;
        set
        {
            // Lie reads Width back from Size.Y, so the new value has to be stored first.
            Size = new(value, value);
            Lie(_way.From, _way.To);
        }
    }

    public void Lie(Vector2 from, Vector2 to)
    {
        _way = (from, to);
        var way = to - from;
        // Half a width sticks out beyond each point: from (0, 0) to (30, 40) at width 10 gives 60
        // by 10 around (15, 20).
        Size = new(way.Length() + Width, Width);
        At = (from + to) / 2;
        LocalAngle = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
    }
}
