namespace Lumaren.Game;

/// <summary>What the lucky draws hold.</summary>
public sealed class TableRewardConfig
{
    public List<ConfigRewardData> AdsMap = [];
    public List<ConfigRewardData> Mystery = [];
    public List<ConfigRewardData> KeyReward = [];
    public List<ConfigRewardData> SmileReward = [];
    public List<ConfigRewardData> FaceBook = [];

    /// <summary>Only the first two may be empty. Later boxes of smiles are drawn from rows without boosts.</summary>
    public static TableRewardConfig LoadLocalCfg() => TableReader.Read<TableRewardConfig>(
        "RewardConfig",
        static (table, _) => table is { KeyReward.Count: > 0, FaceBook.Count: > 0 } && table.SmileReward.Exists(static row => row.Boost == 0));
}
