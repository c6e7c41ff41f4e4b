namespace Lumaren.Game;

/// <summary>A step of a weekly mission. It has two sets of gifts, one of which is drawn for the week.</summary>
public sealed class ItemWeekLyData
{
    public int Level;

    /// <summary>Points that lead to it.</summary>
    public int Goal;

    public List<int> Id_reward_1 = [];
    public List<int> Reward_1 = [];
    public List<int> Id_reward_2 = [];
    public List<int> Reward_2 = [];

    public List<GameRewardItem> Rewards => EventWeekLyManager.ID_Reward == 1
        ? GameRewardItem.Pair(Id_reward_1, Reward_1)
        : GameRewardItem.Pair(Id_reward_2, Reward_2);
}
