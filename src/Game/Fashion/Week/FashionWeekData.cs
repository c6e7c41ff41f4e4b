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

    /// <summary>What stands for all of it: something to wear, if there is any.</summary>
    public List<GameRewardItem> Face => Rewards is var all && all.Find(static reward => reward.IsClothes) is { } clothes ? [clothes] : all;
}
