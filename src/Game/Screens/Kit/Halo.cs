namespace Lumaren.Game;

/// <summary>The warm glow behind whatever a card is about.</summary>
public sealed class Halo : Box
{
    private const float Usual = 80;

    public Halo(float size = Usual, (float X, float Y) at = default, Anchor? anchor = null) : base("Halo", (size, size), at, anchor) =>
        Add(new Frame("ui/halo", (Usual, Usual)));
}
