namespace Lumaren.Game;

/// <summary>The parts of the shop, from left to right.</summary>
public enum StoreTab
{
    /// <summary>Offers, packs and gems.</summary>
    Gems,

    /// <summary>Coins, lives and gifts.</summary>
    Coins,

    Boosts,
}
