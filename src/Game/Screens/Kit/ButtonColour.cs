namespace Lumaren.Game;

/// <summary>What a button is about.</summary>
public enum ButtonColour
{
    /// <summary>Plays, claims, goes on, and whatever is free.</summary>
    Green,

    /// <summary>Whatever is not the main thing, and ads.</summary>
    Blue,

    /// <summary>Warns, leaves, spends the last chance.</summary>
    Coral,

    /// <summary>Costs gems, or uses a boost.</summary>
    Violet,

    /// <summary>Belongs to the map.</summary>
    Teal,

    /// <summary>Looks switched off but still answers, to say why.</summary>
    Off,

    // Only round buttons have these, so that each offer of the map has its own.
    Butter,
    Honey,
    Rose,
    Lilac,
    Sky,
    Mint,
    Deep,
    Leaf,
}
