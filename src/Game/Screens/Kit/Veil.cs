namespace Lumaren.Game;

/// <summary>The dusk between an open screen and the scene: plum, so that the room behind keeps its warmth.</summary>
public sealed class Veil : Box
{
    /// <summary>Behind a card, where the scene stays to be seen.</summary>
    public const float Dusk = 0.55f;

    /// <summary>Behind what shines.</summary>
    public const float Night = 0.75f;

    public Veil(float depth = Dusk) : base("Veil") => Add(new Image(Palette.Ink.WithOpacity(depth)));
}
