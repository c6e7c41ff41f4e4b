/*
 * Holds one hospital's row of star costs and gifts, which StarGoals reads. The costs are steps,
 * not totals: with Star1 at 10 and Star2 at 15, the second star is reached at 25.
 */
namespace Lumaren.Game;

/// <summary>The stars of a hospital and their rewards.</summary>
public sealed class StarDecor
{
    public int Hosp;
    public int Star1;
    public int Star2;
    public int Star3;
    public int[] ListIDReward_1 = [];
    public int[] Reward_1 = [];
    public int[] ListIDReward_2 = [];
    public int[] Reward_2 = [];
    public int[] ListIDReward_3 = [];
    public int[] Reward_3 = [];

    public List<GameRewardItem> Rewards_1 => GameRewardItem.Pair(ListIDReward_1, Reward_1);

    public List<GameRewardItem> Rewards_2 => GameRewardItem.Pair(ListIDReward_2, Reward_2);

    public List<GameRewardItem> Rewards_3 => GameRewardItem.Pair(ListIDReward_3, Reward_3);
}
