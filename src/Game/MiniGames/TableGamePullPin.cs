namespace Lumaren.Game;

/// <summary>The levels of the small games that are chosen from a list.</summary>
public sealed class TableGamePullPin
{
    public List<ItemGamePullPin> datas = [];

    public static TableGamePullPin LoadLocalCfg() => new() { datas = TableReader.ReadRows<ItemGamePullPin>("Minigame_PullPin") };
}
