namespace Lumaren.Game;

/// <summary>The pencils: each has a colour for the points and a lighter one for the lines.</summary>
internal static class StrokeColours
{
    public static readonly IReadOnlyList<(Colour Point, Colour Line)> All =
    [
        (new(155, 207, 83), new(191, 234, 124)),
        (new(255, 137, 17), new(253, 191, 96)),
        (new(225, 174, 255), new(255, 189, 247)),
        (new(57, 167, 255), new(135, 196, 255)),
        (new(108, 52, 40), new(186, 112, 79)),
        (new(234, 92, 43), new(255, 127, 63)),
        (new(235, 176, 45), new(247, 219, 106)),
        (new(144, 12, 63), new(199, 0, 57)),
        (new(125, 116, 99), new(168, 161, 150)),
        (new(226, 94, 62), new(255, 155, 80)),
        (new(214, 52, 132), new(255, 155, 210)),
        (new(216, 0, 20), new(243, 22, 67)),
    ];
}
