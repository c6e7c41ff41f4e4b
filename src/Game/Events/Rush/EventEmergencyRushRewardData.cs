namespace Lumaren.Game;

/// <summary>The reward for a group of places on a board of the emergency rush.</summary>
public sealed class EventEmergencyRushRewardData
{
    public int ID;
    public List<int> List_Reward = [];
    public List<int> Num_Reward = [];

    public List<GameRewardItem> Rewards => GameRewardItem.Pair(List_Reward, Num_Reward);
}
