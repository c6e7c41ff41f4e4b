namespace Lumaren.Game;

/// <summary>The pencils: each has a colour for the points and a lighter one for the lines.</summary>
internal static class StrokeColours
{
    /// <summary>The lesson takes the first.</summary>
    public static readonly IReadOnlyList<(Colour Point, Colour Line)> All =
    [
        (Colour.Hex("9BCF53"), Colour.Hex("BFEA7C")),
        (Colour.Hex("FF8911"), Colour.Hex("FDBF60")),
        (Colour.Hex("E1AEFF"), Colour.Hex("FFBDF7")),
        (Colour.Hex("39A7FF"), Colour.Hex("87C4FF")),
        (Colour.Hex("6C3428"), Colour.Hex("BA704F")),
        (Colour.Hex("EA5C2B"), Colour.Hex("FF7F3F")),
        (Colour.Hex("EBB02D"), Colour.Hex("F7DB6A")),
        (Colour.Hex("900C3F"), Colour.Hex("C70039")),
        (Colour.Hex("7D7463"), Colour.Hex("A8A196")),
        (Colour.Hex("E25E3E"), Colour.Hex("FF9B50")),
        (Colour.Hex("D63484"), Colour.Hex("FF9BD2")),
        (Colour.Hex("D80014"), Colour.Hex("F31643")),
    ];
}
