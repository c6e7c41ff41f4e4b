namespace Lumaren.Game;

/// <summary>The levels of the point-and-click mini-games.</summary>
public sealed class TableItemMiniGame
{
    public List<ItemMiniGameData> datas = [];

    public static TableItemMiniGame LoadLocalCfg() => new() { datas = TableReader.ReadRows<ItemMiniGameData>("MiniGame") };
}
