namespace Lumaren.Game;

/// <summary>What the box of a passer-by on the map may hold.</summary>
public sealed class RewardAdsMap
{
    public int id;
    public List<int> IDReward = [];
    public List<int> NumReward = [];
    public float Rate;

    public List<GameRewardItem> Rewards => GameRewardItem.Pair(IDReward, NumReward);
}
