namespace Lumaren.Game;

/// <summary>What the wardrobe offers for a part that the player does not own.</summary>
public enum FashionOffer
{
    /// <summary>Nothing yet: its time is still to come.</summary>
    None,

    /// <summary>Everybody may wear it.</summary>
    Free,

    /// <summary>It costs gems.</summary>
    Buy,

    /// <summary>A running event gives it.</summary>
    Event,

    /// <summary>It belongs to an event that nobody has seen yet.</summary>
    Locked,
}
