namespace Lumaren.Game;

/// <summary>A bonus for players who hang on, by the way in which they lost.</summary>
public sealed class ItemRewardDontGiveUp
{
    public int ID;
    public List<int> ListIDReward = [];
    public List<int> NumReward = [];

    public List<GameRewardItem> Rewards => GameRewardItem.Pair(ListIDReward, NumReward);
}
