namespace Lumaren.Game;

/// <summary>The endless runs, one row for each hospital.</summary>
public sealed class TableGameMinigameEndLess
{
    public List<ItemGameEndLess> datas = [];

    public static TableGameMinigameEndLess LoadLocalCfg() =>
        new() { datas = TableReader.ReadRows<ItemGameEndLess>("MinigameEndlessItem") };
}
