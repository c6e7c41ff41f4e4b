namespace Lumaren.Game;

/// <summary>The gift calendar, one row a day.</summary>
public sealed class TableDailyBonus
{
    public List<DailyBonusItemData> datas = [];

    public static TableDailyBonus LoadLocalCfg() => new() { datas = TableReader.ReadRows<DailyBonusItemData>("DailyBonus") };
}
