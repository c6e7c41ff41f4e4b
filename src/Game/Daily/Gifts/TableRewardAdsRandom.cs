namespace Lumaren.Game;

/// <summary>What is drawn after the last step of the day's ladder.</summary>
public sealed class TableRewardAdsRandom
{
    public List<RewardRandom> datas = [];

    public static TableRewardAdsRandom LoadLocalCfg() =>
        new() { datas = TableReader.Read<List<RewardRandom>>("RewardDailyAdsRandom") };
}
