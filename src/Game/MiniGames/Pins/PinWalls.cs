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
        Lay(walls, Thickness, Palette.Ink);
        Lay(walls, Body, Colour.Mix(colour, Palette.Ink, 0.18f));
        Lay(walls, Face, colour, shift: new(-4, 4));
        Lay(walls, Light, Colour.Mix(colour, Colour.White, 0.35f), shift: new(-9, 9));
    }

    public static Colour ColourOf(string material) => material switch
    {
        "ice" => Colour.Hex("B5E1F6"),
        "wood" => Colour.Hex("E2AE74"),
        _ => Colour.Hex("A99BB9"),
    };

    private void Lay(IReadOnlyList<Scenery.Line> walls, float width, Colour colour, Vector2 shift = default)
    {
        foreach (var wall in walls)
        {
            Add(new Bar(wall.From / Picture.UnitsPerPixel + shift, wall.To / Picture.UnitsPerPixel + shift, width, colour));
        }
    }
}
