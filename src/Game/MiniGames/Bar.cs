namespace Lumaren.Game;

/// <summary>A line with round ends from one point to another, in art pixels.</summary>
public sealed class Bar : Box
{
    private readonly float _width;

    public Bar(Vector2 from, Vector2 to, float width, Colour colour) : base("Bar", (width, width))
    {
        _width = width;
        Add(new Image("minigames/bar") { Colour = colour });
        Lie(from, to);
    }

    public void Lie(Vector2 from, Vector2 to)
    {
        var way = to - from;
        Size = new(way.Length() + _width, _width);
        At = (from + to) / 2;
        LocalAngle = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
    }
}
