/*
 * Lets rain fall before each window and through the room, and wets the shoes of whoever comes in.
 * The constructor hands its streams of streaks to Fly, which keeps them so that the base's Show
 * can start and stop them together. Show then passes the same switch on to the steps.
 */
namespace Lumaren.Game;

/// <summary>Rain beats against the windows and drips into the ward.</summary>
public sealed class Rain : Weather
{
    private const float Glass = 200;

    private readonly WetSteps _steps = new();

    /// <param name="windows">The upper edges of the windows' glass.</param>
    public Rain(IEnumerable<Vector2> windows) : base("Rain", Palette.Blue, 0.13f)
    {
        Add(_steps);
        foreach (var window in windows)
        {
            Fly(window, new Particles("effects/streak")
            {
                Auto = false,
                Order = -8,
                Rate = 34,
                Life = (0.28f, 0.34f),
                Shape = ParticleShape.Line(Glass),
                Speed = (300, 360),
                Direction = (256, 262),
                Size = (0.5f, 0.8f),
            });
        }
        // With 1.2 to 1.5 seconds at a speed of 620 to 760, a streak covers 744 to 1140 units
        // here; before a window it is only about 84 to 122.
        Fly(new(-1, 5.2f), new Particles("effects/streak")
        {
            Auto = false,
            Layer = Layer.Gameplay,
            Order = -1,
            Rate = 22,
            Life = (1.2f, 1.5f),
            Shape = ParticleShape.Line(2000),
            Speed = (620, 760),
            Direction = (256, 262),
            Size = (0.7f, 1.2f),
            Colours = [Colour.White, Colour.White, Colour.Clear],
        });
    }

    public override void Show(bool isIn)
    {
        base.Show(isIn);
        // Also runs when the base has returned early, which changes nothing, as the value is the
        // same then.
        _steps.IsWet = isIn;
    }
}
