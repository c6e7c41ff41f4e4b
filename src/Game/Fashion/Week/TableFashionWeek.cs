namespace Lumaren.Game;

/// <summary>The fashion weeks, January at place 1.</summary>
public sealed class TableFashionWeek
{
    public List<FashionWeek> datas = [];

    public static TableFashionWeek LoadLocalCfg() => new() { datas = TableReader.ReadRows<FashionWeek>("FashionWeek") };
}
