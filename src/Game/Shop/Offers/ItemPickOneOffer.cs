namespace Lumaren.Game;

/// <summary>A pack of the offer to pick one.</summary>
public sealed class ItemPickOneOffer
{
    public int ID;
    public string Name = "";
    public string Picture = "";
    public int Sale;
    public float Price;
    public string BundlePack = "";
    public int Bonus;
    public int Time;
    public List<int> ListRewardID = [];
    public List<int> ListReward = [];

    public List<GameRewardItem> Rewards => GameRewardItem.Pair(ListRewardID, ListReward);

    /// <summary>As the shop would sell it.</summary>
    public StoreItemData Product =>
        new() { ID = ID, Name = Name, Picture = Picture, Sale = Sale, Price = Price, Bundle = BundlePack, ListRewardID = ListRewardID, ListReward = ListReward };
}
