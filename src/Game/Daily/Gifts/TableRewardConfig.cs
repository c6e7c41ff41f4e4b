namespace Lumaren.Game;

/// <summary>What the lucky draws hold.</summary>
public sealed class TableRewardConfig
{
    public List<ConfigRewardData> AdsMap = [];
    public List<ConfigRewardData> Mystery = [];
    public List<ConfigRewardData> KeyReward = [];
    public List<ConfigRewardData> SmileReward = [];
    public List<ConfigRewardData> FaceBook = [];

    public static TableRewardConfig LoadLocalCfg() => TableReader.Read<TableRewardConfig>("RewardConfig");
}
