namespace Lumaren.Game;

/// <summary>The packs of a fashion week: two to buy and a free one.</summary>
public sealed class ItemDataFashionWeek : FashionPair
{
    public List<int> ListRewardIDPack1 = [];
    public List<int> ListRewardPack1 = [];
    public List<int> ListRewardIDPack2 = [];
    public List<int> ListRewardPack2 = [];
    public List<int> ListRewardIDPack3 = [];
    public List<int> ListRewardPack3 = [];
    public int Bonus;

    /// <summary>What is sold. The second pack comes after the first.</summary>
    public List<StoreItemData> Sold => Sell(("shop/pack-1", ListRewardIDPack1, ListRewardPack1), ("shop/pack-2", ListRewardIDPack2, ListRewardPack2));

    /// <summary>What lies in the free one.</summary>
    public List<GameRewardItem> RewardsPack3 => GameRewardItem.Pair(ListRewardIDPack3, ListRewardPack3);
}
