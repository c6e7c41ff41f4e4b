namespace Lumaren.Game;

/// <summary>The bonuses for players who hang on.</summary>
public sealed class TableRewardDontGiveUp
{
    public List<ItemRewardDontGiveUp> datas = [];

    public static TableRewardDontGiveUp LoadLocalCfg() =>
        new() { datas = TableReader.ReadRows<ItemRewardDontGiveUp>("Reward_DontGiveUp") };
}
