namespace Lumaren.Game;

/// <summary>The pencils: each has a colour for the points and a lighter one for the lines.</summary>
internal static class StrokeColours
{
    /// <summary>The lesson takes the first.</summary>
    public static readonly IReadOnlyList<(Colour Point, Colour Line)> All =
    [
        (Palette.Green, Palette.Leaf),
        (Palette.Honey, Palette.Butter),
        (Palette.Blue, Palette.Sky),
        (Palette.Violet, Palette.Lilac),
        (Palette.Teal, Palette.Mint),
        (Palette.Rose, Palette.Coral),
        (Palette.Coral, Colour.Mix(Palette.Coral, Colour.White, 0.45f)),
    ];
}
