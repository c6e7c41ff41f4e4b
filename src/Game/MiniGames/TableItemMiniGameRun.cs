namespace Lumaren.Game;

/// <summary>The levels of the running mini-game.</summary>
public sealed class TableItemMiniGameRun
{
    public List<ItemMiniGameRun> datas = [];

    public static TableItemMiniGameRun LoadLocalCfg() => new() { datas = TableReader.ReadRows<ItemMiniGameRun>("MiniGameRun") };
}
