namespace Lumaren.Game;

/// <summary>The levels of the drawing game.</summary>
public sealed class TableGameDraw
{
    public List<ItemGameDraw> datas = [];

    public static TableGameDraw LoadLocalCfg() => new() { datas = TableReader.ReadRows<ItemGameDraw>("MiniGameDraw") };
}
