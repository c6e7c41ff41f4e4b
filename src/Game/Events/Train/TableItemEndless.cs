namespace Lumaren.Game;

/// <summary>The chain of chests of the endless treasure.</summary>
public sealed class TableItemEndless
{
    /// <summary>The groups up to this one give one of their chests, all others give them all.</summary>
    private const int LastDrawnGroup = 2;

    /// <summary>The chests to choose from, group by group.</summary>
    public static Dictionary<int, List<ItemEndlessData>> dicEventEventenless = [];

    /// <summary>The chests of this player, in their order.</summary>
    public static List<ItemEndlessData> Item = [];

    public static TableItemEndless LoadLocalCfg()
    {
        dicEventEventenless = TableReader.Read<Dictionary<int, List<ItemEndlessData>>>("EventEndLessTreasure");
        Item = [.. dicEventEventenless.SelectMany(static group => group.Key <= LastDrawnGroup && group.Value.Count > 0
            ? [group.Value[Chance.Range(0, group.Value.Count)]]
            : group.Value)];
        return new();
    }
}
