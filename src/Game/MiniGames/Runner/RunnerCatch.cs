namespace Lumaren.Game;

/// <summary>What was picked up in a run, and what it is worth at the end of the road.</summary>
public sealed class RunnerCatch
{
    private static readonly REWARD_TYPE[] s_order =
    [
        REWARD_TYPE.COIN, REWARD_TYPE.GEM, REWARD_TYPE.ROCKET, REWARD_TYPE.CLEANMACHINE, REWARD_TYPE.DOCTORSKILL,
        REWARD_TYPE.DOUBLEREVENUE, REWARD_TYPE.ROBOTSERVICE, REWARD_TYPE.SUPERMACHINE, REWARD_TYPE.FREEZE, REWARD_TYPE.INFINITY_HEART,
    ];

    private readonly Dictionary<REWARD_TYPE, int> _rewards = [];

    /// <summary>Only for the fun of it.</summary>
    public int Points { get; private set; }

    /// <summary>All that the player gets, in the order in which it is shown.</summary>
    public List<GameRewardItem> Rewards =>
        [.. s_order.Where(type => Count(type) > 0).Select(type => GameRewardItem.CreateNew(type, Count(type)))];

    public int Count(REWARD_TYPE type) => _rewards.GetValueOrDefault(type);

    internal void Add(RunnerItem item, ItemMiniGameRun data)
    {
        if (item.Share == RunnerShare.Point)
        {
            Points++;
        }
        else if (item.Reward is { } type)
        {
            _rewards[type] = Count(type) + type switch
            {
                REWARD_TYPE.COIN => data.rewardCoin,
                REWARD_TYPE.INFINITY_HEART => data.rewardHeart,
                _ => 1,
            };
        }
    }
}
