namespace Lumaren.Game;

/// <summary>A mini-game is won: confetti flies up from both lower corners of the window.</summary>
internal sealed class WonConfetti : Box
{
    public WonConfetti() : base("Confetti")
    {
        Add(Shot(Anchor.BottomLeft, (40, 80)));
        Add(Shot(Anchor.BottomRight, (100, 140)));
    }

    private static Box Shot(Anchor corner, Between direction) => new("Shot", (0, 0), anchor: corner)
    {
        new Particles("gift/confetti-rose", "gift/confetti-sky", "gift/confetti-butter", "gift/confetti-mint")
        {
            Duration = 0.2f, Burst = 60, Life = (1.6f, 2.6f), Direction = direction, Speed = (600, 1500), Gravity = 700, Spin = (-300, 300), Size = (1, 1.7f),
        },
    };
}
