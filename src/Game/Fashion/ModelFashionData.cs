namespace Lumaren.Game;

/// <summary>An outfit part that the player owns.</summary>
public sealed class ModelFashionData
{
    public int id;

    /// <summary>1 head, 2 body, 3 shoes, 4 accessory.</summary>
    public int type;

    public int Unlock;
    public int BuyOption;

    /// <summary>The set the part belongs to.</summary>
    public int Clan;

    /// <summary>The set it has completed, 0 while it waits for the others.</summary>
    public int Group;
}
