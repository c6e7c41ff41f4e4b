namespace Lumaren.Game;

/// <summary>
/// The walls of a pin level, in art pixels. They are lines, and any two that meet grow together: all rims are laid down first,
/// then all bodies, then the light.
/// </summary>
public sealed class PinWalls : Box
{
    /// <summary>Width of a wall with its outline.</summary>
    public const float Thickness = 52;

    private const float Body = 44;
    private const float Face = 34;
    private const float Light = 7;

    /// <param name="walls">Where they run, in units of the world.</param>
    /// <param name="colour">What they are made of.</param>
    public PinWalls(IReadOnlyList<Scenery.Line> walls, Colour colour) : base("Walls", (0, 0))
    {
        Lay(walls, "pins/wall-rim", Thickness, Palette.Ink);
        Lay(walls, "pins/wall-body", Body, Colour.Mix(colour, Palette.Ink, 0.18f));
        Lay(walls, "pins/wall-face", Face, colour, shift: new(-4, 4));
        Lay(walls, "pins/wall-light", Light, Colour.Mix(colour, Colour.White, 0.35f), shift: new(-9, 9));
    }

    public static Colour ColourOf(string material) => material switch
    {
        "ice" => Colour.Hex("B5E1F6"),
        "wood" => Colour.Hex("E2AE74"),
        _ => Colour.Hex("A99BB9"),
    };

    private void Lay(IReadOnlyList<Scenery.Line> walls, string picture, float width, Colour colour, Vector2 shift = default)
    {
        foreach (var wall in walls)
        {
            var (from, to) = (wall.From / Picture.UnitsPerPixel, wall.To / Picture.UnitsPerPixel);
            var (way, middle) = (to - from, (from + to) / 2 + shift);
            Add(new Box("Wall", (way.Length() + width, width), (middle.X, middle.Y))
            {
                new Image(picture) { Colour = colour },
            }.Turned(way));
        }
    }
}
