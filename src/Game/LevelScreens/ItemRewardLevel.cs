namespace Lumaren.Game;

/// <summary>What a level of this difficulty is worth on top.</summary>
public sealed class ItemRewardLevel
{
    public int ID;
    public List<int> ListIDreward = [];
    public List<int> NunReward = [];

    public List<GameRewardItem> Rewards => GameRewardItem.Pair(ListIDreward, NunReward);
}
