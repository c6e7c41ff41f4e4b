namespace Lumaren.Game;

/// <summary>The boxes of passers-by on the map; the first row is the free one.</summary>
public sealed class TableRewardAdsMap
{
    public List<RewardAdsMap> datas = [];

    public static TableRewardAdsMap LoadLocalCfg() => new() { datas = TableReader.Read<List<RewardAdsMap>>("AdsRandom") };
}
