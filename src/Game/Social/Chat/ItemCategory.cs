namespace Lumaren.Game;

/// <summary>A sticker, in the list of its kind.</summary>
public sealed class ItemCategory
{
    public int ID;

    /// <summary>Number of the kind.</summary>
    public int Category;
}
