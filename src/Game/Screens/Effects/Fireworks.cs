/*
 * Builds the whole effect in its constructor: three star bursts, optional confetti from the two
 * lower corners, and one clip that staggers the bursts and fades everything out together.
 */
namespace Lumaren.Game;

/// <summary>For a second, stars burst over the roofs: a new hospital has opened, or there are great deals.</summary>
public sealed class Fireworks : Box
{
    public const float Lasts = 1;

    /// <param name="hasConfetti">It flies up on both sides, too.</param>
    public Fireworks(bool hasConfetti) : base("Fireworks")
    {
        Add(new Group());
        if (hasConfetti)
        {
            Add(Confetti(Anchor.BottomLeft, (48, 80)));
            // The left range mirrored about the vertical: 180 - 80 = 100 and 180 - 48 = 132.
            Add(Confetti(Anchor.BottomRight, (100, 132)));
        }
        Add(Burst("First", (-430, 230)));
        Add(Burst("Second", (410, 260)));
        Add(Burst("Third", (-10, 310)));
        // The clip finds the bursts by name, so these must match the names given above. The
        // closing fade also covers late particles: a star of the third burst born at 0.42 could
        // live until 1.12, past the end.
        var show = new Clip("Show").Switch("Second", (0, false), (0.16f, true)).Switch("Third", (0, false), (0.32f, true)).Fade("", (0, 1), (0.75f, 1), (Lasts, 0));
        Add(new ClipPlayer(show) { Auto = show.Name });
    }

    private static Box Confetti(Anchor corner, Between direction) => new("Confetti", (0, 0), anchor: corner)
    {
        new Particles("gift/confetti-rose", "gift/confetti-sky", "gift/confetti-butter", "gift/confetti-mint", "gift/confetti-lilac")
        {
            Duration = 0.2f, Burst = 90, Rate = 200, Life = Lasts, Direction = direction, Speed = (700, 3200), Speeds = [1, 0.3f, 0.2f], Gravity = 1500,
            Spin = (-400, 400), Size = (1.2f, 2.2f),
        },
    };

    private static Box Burst(string name, (float X, float Y) at) => new(name, (0, 0), at)
    {
        new Particles("ui/star", "ui/spark")
        {
            Duration = 0.1f, Burst = 44, Life = (0.45f, 0.7f), Speed = (300, 1300), Speeds = [1, 0.2f, 0.1f], Gravity = 300, Spin = (-200, 200),
            Size = (0.5f, 1.3f), Sizes = [1, 1, 0],
        },
    };
}
