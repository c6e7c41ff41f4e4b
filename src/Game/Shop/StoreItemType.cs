namespace Lumaren.Game;

/// <summary>A group of players by what they have spent.</summary>
public sealed class StoreItemType
{
    public string Name = "";
    public int ID;

    /// <summary>Money from which a player belongs to it.</summary>
    public float Buy;
}
