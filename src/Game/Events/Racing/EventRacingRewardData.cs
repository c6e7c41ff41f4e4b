namespace Lumaren.Game;

/// <summary>What a milestone or a place in a race gives.</summary>
public sealed class EventRacingRewardData
{
    public int ID;
    public List<int> List_Reward = [];
    public List<int> Num_Reward = [];

    public List<GameRewardItem> Rewards => GameRewardItem.Pair(List_Reward, Num_Reward);
}
