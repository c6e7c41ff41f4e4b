namespace Lumaren.Game;

/// <summary>The running mini-game; only the first row holds.</summary>
public sealed class TableItemMiniGameRun
{
    public List<ItemMiniGameRun> datas = [];

    public static TableItemMiniGameRun LoadLocalCfg() => new() { datas = TableReader.ReadRows<ItemMiniGameRun>("MiniGameRun") };
}
