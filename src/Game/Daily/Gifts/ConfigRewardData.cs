namespace Lumaren.Game;

/// <summary>One line of a lucky draw.</summary>
public sealed class ConfigRewardData
{
    public string Random = "";
    public int Coin;
    public int Gem;
    public int Boost;
    public List<int> ListIDBoost = [];
    public List<int> ListReward = [];

    /// <summary>What it gives besides coins, gems and drawn boosts.</summary>
    public List<GameRewardItem> Rewards => GameRewardItem.Pair(ListIDBoost, ListReward);

    /// <summary>All that it gives, with the boosts that were drawn for it.</summary>
    public List<GameRewardItem> With(IEnumerable<GameRewardItem> boosts)
    {
        var money = GameRewardItem.Pair([(int)REWARD_TYPE.COIN, (int)REWARD_TYPE.GEM], [Coin, Gem]);
        return [.. money.Where(static reward => reward.quantity > 0), .. boosts, .. Rewards];
    }
}
