namespace Lumaren.Game;

/// <summary>The day's ladder of gifts for watching ads.</summary>
public sealed class TableRewardAds
{
    public List<ItemRewardAds> datas = [];

    public static TableRewardAds LoadLocalCfg() => new() { datas = TableReader.ReadRows<ItemRewardAds>("DailyRewardAds") };
}
