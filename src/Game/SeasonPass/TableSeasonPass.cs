namespace Lumaren.Game;

/// <summary>The season pass; its first row holds.</summary>
public sealed class TableSeasonPass
{
    public List<SeasonPassData> datas = [];

    public static TableSeasonPass LoadLocalCfg() => new() { datas = TableReader.ReadRows<SeasonPassData>("SeasonPass") };
}
