namespace Lumaren.Game;

/// <summary>The fifteen steps of the fashion week.</summary>
public sealed class TableFashionWeekReward
{
    /// <summary>Each fashion week has its own.</summary>
    public static string TABLE_NAME = "FashionWeekReward1";

    public List<FashionWeekData> datas = [];

    public static TableFashionWeekReward LoadLocalCfg() => new() { datas = TableReader.ReadRows<FashionWeekData>(TABLE_NAME) };
}
