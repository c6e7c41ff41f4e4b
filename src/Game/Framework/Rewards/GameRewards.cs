namespace Lumaren.Game;

/// <summary>A list of rewards, and how two become one: what can be counted adds up, what has a name of its own stays apart.</summary>
public sealed class GameRewards
{
    public List<GameRewardItem> config = [];

    public bool HasReward() => config is { Count: > 0 };

    /// <summary>Adds a reward to a list, to its like if there is one.</summary>
    public static List<GameRewardItem> AddToListReward(List<GameRewardItem> list, GameRewardItem item)
    {
        if (list.Find(each => AddUp(each, item)) is { } like)
        {
            like.quantity = Amount.Plus(like.quantity, item.quantity);
        }
        else
        {
            list.Add(item);
        }
        return list;
    }

    /// <summary>Moves the rewards of the second list into the first; what found its like is gone from the second.</summary>
    public static List<GameRewardItem> TotalGameReward(List<GameRewardItem> list1, List<GameRewardItem> list2)
    {
        foreach (var item in list1)
        {
            if (list2.Find(each => AddUp(item, each)) is { } like)
            {
                item.quantity = Amount.Plus(item.quantity, like.quantity);
                list2.Remove(like);
            }
        }
        list1.AddRange(list2);
        return list1;
    }

    private static bool AddUp(GameRewardItem one, GameRewardItem other) =>
        one.type == other.type && !one.IsUnique && MapOf(one) == MapOf(other);

    private static int MapOf(GameRewardItem item) => item.map_id == 0 ? GameSetting.IDWorldMap : item.map_id;
}
