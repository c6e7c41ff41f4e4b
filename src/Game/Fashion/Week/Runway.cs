namespace Lumaren.Game;

/// <summary>The painted sign of the fashion week, with a name on it.</summary>
public sealed class Runway : Box
{
    private static readonly (float X, float Y) s_size = (600, 112);

    /// <summary>Between what stands at both ends, below the emerald.</summary>
    private static readonly (float X, float Y) s_words = (308, 60);

    public Runway(string title = "FashionWeek/Title", (float X, float Y) at = default, Anchor? anchor = null) : base("Runway", s_size, at, anchor)
    {
        Add(new TapArea());
        Add(new Image("fashion-week/runway") { DrawnFor = new(s_size.X, s_size.Y) });
        Add(new Box("Twinkle", (0, 0))
        {
            new Particles("ui/spark") { Loops = true, Rate = 1.4f, Life = (0.9f, 1.5f), Shape = ParticleShape.Box(280, 76), Sizes = [0, 0.6f, 0], Spin = (-40, 40) },
        });
        Add(new Caption(title, Lettering.Title with { Size = 37 }, s_words, at: (-7, -6)));
    }
}
