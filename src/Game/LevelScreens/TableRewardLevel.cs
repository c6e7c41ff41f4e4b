namespace Lumaren.Game;

/// <summary>What levels are worth on top, by their difficulty.</summary>
public sealed class TableRewardLevel
{
    public List<ItemRewardLevel> datas = [];

    public static TableRewardLevel LoadLocalCfg() => new() { datas = TableReader.ReadRows<ItemRewardLevel>("Reward_Difficult_Level") };
}
