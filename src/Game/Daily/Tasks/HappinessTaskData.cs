namespace Lumaren.Game;

/// <summary>A small task for the day.</summary>
public sealed class HappinessTaskData
{
    public int ID;

    /// <summary>A count, or seconds to wait.</summary>
    public int Goal;

    public List<int> ID_Reward = [];
    public List<int> Num_Reward = [];
    public string KeysI2 = "";

    /// <summary>The picture on its card.</summary>
    public string Icon = "";

    public List<GameRewardItem> Rewards => GameRewardItem.Pair(ID_Reward, Num_Reward);
}
