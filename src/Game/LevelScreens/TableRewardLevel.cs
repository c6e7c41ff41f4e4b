namespace Lumaren.Game;

/// <summary>What hard levels give on top.</summary>
public sealed class TableRewardLevel
{
    public List<ItemRewardLevel> datas = [];

    public static TableRewardLevel LoadLocalCfg() =>
        new() { datas = TableReader.ReadRows<ItemRewardLevel>("Reward_Difficult_Level") };
}
