namespace Lumaren.Game;

/// <summary>A step of the day's ladder of gifts for watching ads.</summary>
public sealed class ItemRewardAds
{
    public int ID;
    public List<int> IDReward = [];
    public List<int> NumReward = [];

    public List<GameRewardItem> Rewards => GameRewardItem.Pair(IDReward, NumReward);
}
