/*
 * Holds the colours that lettering and widgets share, each read once from its hex digits.
 * Lettering takes its text and outline colours from here, and OrderBubble the colour of its ring,
 * so a change to one value shows wherever that name is used.
 */
namespace Lumaren.Game;

/// <summary>The colours of the picture book. Ink outlines what can be tapped, deep teal what is read.</summary>
public static class Palette
{
    /// <summary>
    /// Also the outline of any Lettering that names no other, so changing it alters more than dark
    /// text.
    /// </summary>
    public static readonly Colour Ink = Colour.Hex("3A2B4D");
    public static readonly Colour Paper = Colour.Hex("FFFDF8");
    public static readonly Colour Cream = Colour.Hex("FFF1DC");
    public static readonly Colour Mint = Colour.Hex("8FE0CC");
    public static readonly Colour Teal = Colour.Hex("2FA89B");
    public static readonly Colour DeepTeal = Colour.Hex("1F6F78");
    public static readonly Colour Coral = Colour.Hex("FF7A6B");
    public static readonly Colour Rose = Colour.Hex("E8486F");
    /// <summary>
    /// OrderBubble's ring for Mood.Uneasy, between Blue for Calm and Coral for Upset.
    /// </summary>
    public static readonly Colour Butter = Colour.Hex("FFD76E");
    public static readonly Colour Honey = Colour.Hex("F29F2E");
    public static readonly Colour Sky = Colour.Hex("A5DAF7");
    public static readonly Colour Blue = Colour.Hex("4A8FDB");
    public static readonly Colour Violet = Colour.Hex("8B6BD6");
    public static readonly Colour Lilac = Colour.Hex("CDB7F6");
    public static readonly Colour Leaf = Colour.Hex("A8DB7C");
    public static readonly Colour Green = Colour.Hex("58A944");
    public static readonly Colour Grey = Colour.Hex("B8AFC4");

    /// <summary>Words about what cannot be had yet.</summary>
    public static readonly Colour Quiet = Colour.Hex("6E5F80");
}
