namespace Lumaren.Game;

/// <summary>The chain of chests of the treasure train.</summary>
public sealed class TableItemEndless
{
    /// <summary>The groups up to this one give one of their chests, all others give them all.</summary>
    private const int LastDrawnGroup = 2;

    /// <summary>The chests of this player, in their order. They stay the same until the game begins anew.</summary>
    public List<ItemEndlessData> Item = [];

    public static TableItemEndless LoadLocalCfg() => new()
    {
        Item = [.. TableReader.Read<Dictionary<int, List<ItemEndlessData>>>("EventEndLessTreasure").SelectMany(static group =>
            group.Key <= LastDrawnGroup && group.Value.Count > 0 ? [group.Value[Chance.Range(0, group.Value.Count)]] : group.Value)],
    };
}
