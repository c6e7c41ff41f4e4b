/*
 * Sets up falling flakes before each window and in the room. There is no Show here: Fly registers
 * each stream with the base, whose Show alone starts them, stops them and tints the light.
 */
namespace Lumaren.Game;

/// <summary>Snow whirls through the ward of the first hospital.</summary>
public sealed class Snow : Weather
{
    private const float Glass = 160;

    /// <param name="windows">The upper edges of the windows' glass.</param>
    public Snow(IEnumerable<Vector2> windows) : base("Snow", Palette.Sky, 0.17f)
    {
        foreach (var window in windows)
        {
            Fly(window, new Particles("effects/flake")
            {
                Auto = false,
                Order = -900,
                Rate = 26,
                Life = (0.8f, 1),
                Shape = ParticleShape.Line(Glass),
                Speed = (70, 95),
                Direction = (255, 275),
                Size = (0.25f, 0.45f),
            });
        }
        // Begins left of the middle because these flakes drift to the right: 270 would be straight
        // down, and 295 to 320 lean away from it. Before the windows, 255 to 275 is nearly a plain
        // fall.
        Fly(new(-3, 5.2f), new Particles("effects/flake")
        {
            Auto = false,
            Layer = Layer.Gameplay,
            Order = -1,
            Rate = 16,
            Life = (4, 5),
            Shape = ParticleShape.Line(1800),
            Speed = (190, 270),
            Direction = (295, 320),
            Size = (0.4f, 0.9f),
            Spin = (-90, 90),
        });
    }
}
