namespace Lumaren.Game;

/// <summary>A red dot on the upper right of a button: something new waits there.</summary>
public sealed class Dot : Box
{
    public Dot() : base("Dot", (24, 24), at: (2, 2), anchor: Anchor.TopRight) => Add(new Frame("ui/dot", (24, 24)));
}
