namespace Lumaren.Game;

/// <summary>A gift that may come after the last step of the day's ladder.</summary>
public sealed class RewardRandom
{
    public int id;
    public List<int> IDReward = [];
    public List<int> NumReward = [];

    /// <summary>Its weight in the first draw of a day.</summary>
    public float firstTimeRate;

    /// <summary>Its weight in all further draws.</summary>
    public float repeatedRate;

    public List<GameRewardItem> Rewards => GameRewardItem.Pair(IDReward, NumReward);
}
