namespace Lumaren.Game;

/// <summary>A chest of the treasure train.</summary>
public sealed class ItemEndlessData
{
    /// <summary>The first one that is sold. Its price is the first one, and so on.</summary>
    private const int FirstSold = 3;

    public int ID;
    public string Type = "";
    public int RewardBox;
    public List<int> ListID = [];
    public List<int> Num = [];

    /// <summary>0 for a chest that costs nothing.</summary>
    public float Convert;

    /// <summary>Its place in the chain.</summary>
    public int IDTask;

    public List<GameRewardItem> Rewards => GameRewardItem.Pair(ListID, Num);

    /// <summary>It costs nothing.</summary>
    public bool IsFree => Convert == 0;

    /// <summary>It is the one that can be opened.</summary>
    public bool IsOpen => IsFree && ID == 1;

    /// <summary>What the store sells with it; nothing for one without a price.</summary>
    public StoreItemData? Product => !IsFree && GameConfigManager.Instance.tableIAPEndless.datas.ElementAtOrDefault(ID - FirstSold) is { } price
        ? new() { Bundle = price.BundleID, Price = price.Price, ListRewardID = ListID, ListReward = Num }
        : null;
}
