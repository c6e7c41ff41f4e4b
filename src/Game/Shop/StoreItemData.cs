using System.Text.Json.Serialization;

namespace Lumaren.Game;

/// <summary>A product of the shop.</summary>
public sealed record StoreItemData
{
    public int ID;
    public string Name = "";
    public string Picture = "shop/pack-1";

    /// <summary>Per cent off, 0 for none.</summary>
    public int Sale;

    /// <summary>In money.</summary>
    public float Price;

    /// <summary>In gems, for what is paid with them.</summary>
    public int PriceGem;

    /// <summary>Its name at the store.</summary>
    public string Bundle = "";

    public List<int> ListRewardID = [];
    public List<int> ListReward = [];

    /// <summary>Seconds that it can be had, or until it can be had again.</summary>
    public int Time;

    /// <summary>Per cent more, for the eye.</summary>
    public int Bonus;

    /// <summary>What it looks like. A delivered table may know pictures that this game does not have.</summary>
    [JsonIgnore]
    public Picture Look => Pictures.Find(Picture) ?? Pictures.Get("shop/pack-1");

    /// <summary>The term of its name.</summary>
    public string Title => "Product/" + Name;

    public List<GameRewardItem> Rewards => GameRewardItem.Pair(ListRewardID, ListReward);

    /// <summary>How a saving is written; nothing for none.</summary>
    public static string Saves(int percent) => percent > 0 ? "-" + Words.Percent(percent) : "";
}
