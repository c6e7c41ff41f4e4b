namespace Lumaren.Game;

/// <summary>The emeralds that a group of players can buy.</summary>
public sealed class ItemDataFashionWeekEmerald : FashionPair
{
    public int Bonus1;
    public int Bonus2;
    public int RewardPack1;
    public int RewardPack2;

    /// <summary>The small and the large pack.</summary>
    public List<StoreItemData> Sold => Sell(("fashion-packs/emeralds-1", [(int)REWARD_TYPE.EMERALD], [RewardPack1]), ("fashion-packs/emeralds-2", [(int)REWARD_TYPE.EMERALD], [RewardPack2]));
}
