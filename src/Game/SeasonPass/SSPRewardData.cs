namespace Lumaren.Game;

/// <summary>A level of a season and what it gives.</summary>
public sealed class SSPRewardData
{
    public int Level;
    public int Point;
    public List<int> Gold_id_reward = [];
    public List<int> Gold_reward = [];
    public List<int> Free_id_reward = [];
    public List<int> Free_reward = [];
    public int AdsConfig;
    public int BuyLevel;

    public List<GameRewardItem> GoldRewards => GameRewardItem.Pair(Gold_id_reward, Gold_reward);

    public List<GameRewardItem> FreeRewards => GameRewardItem.Pair(Free_id_reward, Free_reward);

    /// <summary>What makes it a special step: several gifts at once, a face or a frame. Most steps have nothing like that.</summary>
    public List<GameRewardItem> Featured => IsSpecial(FreeRewards) ? FreeRewards : IsGoldFeatured ? GoldRewards : [];

    /// <summary>That comes only with the gold pass.</summary>
    public bool IsGoldFeatured => !IsSpecial(FreeRewards) && IsSpecial(GoldRewards);

    private static bool IsSpecial(List<GameRewardItem> rewards) =>
        rewards.Count > 1 || rewards is [{ type: (int)REWARD_TYPE.AVATAR or (int)REWARD_TYPE.FRAME }];
}
