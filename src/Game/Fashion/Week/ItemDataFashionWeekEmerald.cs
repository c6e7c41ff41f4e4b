namespace Lumaren.Game;

/// <summary>The emeralds that a group of players can buy.</summary>
public sealed class ItemDataFashionWeekEmerald
{
    public int ID;
    public string Name = "";
    public int Sale1;
    public int Sale2;
    public float Price1;
    public float Price2;
    public string BundlePack1 = "";
    public string BundlePack2 = "";
    public int Bonus1;
    public int Bonus2;
    public int RewardPack1;
    public int RewardPack2;
    public int Time;

    /// <summary>The small and the large pack.</summary>
    public List<StoreItemData> Sold =>
    [
        new() { Name = Name, Picture = "fashion-packs/emeralds-1", Sale = Sale1, Price = Price1, Bundle = BundlePack1, ListRewardID = [(int)REWARD_TYPE.EMERALD], ListReward = [RewardPack1] },
        new() { Name = Name, Picture = "fashion-packs/emeralds-2", Sale = Sale2, Price = Price2, Bundle = BundlePack2, ListRewardID = [(int)REWARD_TYPE.EMERALD], ListReward = [RewardPack2] },
    ];
}
