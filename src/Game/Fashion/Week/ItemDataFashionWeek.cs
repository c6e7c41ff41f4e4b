namespace Lumaren.Game;

/// <summary>The packs of a fashion week: two to buy and a free one.</summary>
public sealed class ItemDataFashionWeek
{
    public int ID;
    public string Name = "";
    public int Sale1;
    public int Sale2;
    public float Price1;
    public float Price2;
    public string BundlePack1 = "";
    public string BundlePack2 = "";
    public List<int> ListRewardIDPack1 = [];
    public List<int> ListRewardPack1 = [];
    public List<int> ListRewardIDPack2 = [];
    public List<int> ListRewardPack2 = [];
    public List<int> ListRewardIDPack3 = [];
    public List<int> ListRewardPack3 = [];
    public int Time;
    public int Bonus;

    /// <summary>What is sold. The second pack comes after the first.</summary>
    public List<StoreItemData> Sold =>
    [
        new() { Name = Name, Picture = "shop/pack-1", Sale = Sale1, Price = Price1, Bundle = BundlePack1, ListRewardID = ListRewardIDPack1, ListReward = ListRewardPack1 },
        new() { Name = Name, Picture = "shop/pack-2", Sale = Sale2, Price = Price2, Bundle = BundlePack2, ListRewardID = ListRewardIDPack2, ListReward = ListRewardPack2 },
    ];

    /// <summary>What lies in the free one.</summary>
    public List<GameRewardItem> RewardsPack3 => GameRewardItem.Pair(ListRewardIDPack3, ListRewardPack3);
}
