namespace Lumaren.Game;

/// <summary>A picture or a frame of the player's profile.</summary>
public sealed class AvatarItemData
{
    public int ID;
    public string Name = "";

    /// <summary>The player level from which it is free.</summary>
    public int UnlockLevel;

    /// <summary>Anything but 0: it can only be won.</summary>
    public int EventUnlock;

    /// <summary>0 keeps it out of the list.</summary>
    public int State;

    /// <summary>Tells how it is won.</summary>
    public string KeyI2 = "";

    /// <summary>What it looks like, if not as the others of its sheet.</summary>
    public string Picture = "";
}
