namespace Lumaren.Game;

/// <summary>A step of the fashion week.</summary>
public sealed class FashionWeekData
{
    public int Level;

    /// <summary>Emeralds that lead to it.</summary>
    public int Point;

    public int Month;
    public List<int> Id_reward = [];
    public List<int> Reward = [];

    public List<GameRewardItem> Rewards => GameRewardItem.Pair(Id_reward, Reward);
}
