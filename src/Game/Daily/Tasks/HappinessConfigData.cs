namespace Lumaren.Game;

/// <summary>The chest for a number of full days in a row.</summary>
public sealed class HappinessConfigData
{
    public int Day;
    public List<int> BoxRewardID = [];
    public List<int> BoxReward = [];

    public List<GameRewardItem> Rewards => GameRewardItem.Pair(BoxRewardID, BoxReward);
}
