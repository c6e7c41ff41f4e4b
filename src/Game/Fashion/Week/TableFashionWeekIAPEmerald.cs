namespace Lumaren.Game;

/// <summary>The emeralds to buy, one row for each group of players.</summary>
public sealed class TableFashionWeekIAPEmerald
{
    public List<ItemDataFashionWeekEmerald> datas = [];

    public static TableFashionWeekIAPEmerald LoadLocalCfg() =>
        new() { datas = TableReader.ReadRows<ItemDataFashionWeekEmerald>("IAPFashionWeekEmerald") };
}
