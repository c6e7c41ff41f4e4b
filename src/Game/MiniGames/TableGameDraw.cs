namespace Lumaren.Game;

/// <summary>The drawings that a map has for itself.</summary>
public sealed class TableGameDraw
{
    public List<ItemGameDraw> datas = [];

    public static TableGameDraw LoadLocalCfg() => new() { datas = TableReader.ReadRows<ItemGameDraw>("MiniGameDraw") };
}
