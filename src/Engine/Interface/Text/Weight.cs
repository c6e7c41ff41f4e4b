namespace Lumaren.Engine;

/// <summary>The two cuts of the game's typeface.</summary>
public enum Weight
{
    /// <summary>For titles, buttons and numbers.</summary>
    Heavy,

    /// <summary>For texts of more than a line.</summary>
    Body,
}
