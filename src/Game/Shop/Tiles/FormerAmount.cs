namespace Lumaren.Game;

/// <summary>An amount that holds no longer, struck out beside the one that does.</summary>
public sealed class FormerAmount : Box
{
    /// <param name="text">The amount.</param>
    /// <param name="size">Height of its figures.</param>
    /// <param name="most">It is never wider than this.</param>
    public FormerAmount(string text, float size, float most) : base("Former", (0, size))
    {
        Add((Lettering.Number with { Size = size, Colour = Palette.Quiet }).Write(text));
        Add(new FitText(most));
        Add(new Box("Stroke", (6, size / 8), anchor: new(new(0, 0.5f), new(1, 0.5f))) { new Image(Palette.Rose) });
    }
}
