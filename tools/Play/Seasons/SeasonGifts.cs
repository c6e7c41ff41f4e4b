using Lumaren.Play.Lives;

namespace Lumaren.Play.Seasons;

/// <summary>What the gifts of a season are worth, in coins at the shop's prices.</summary>
internal static class SeasonGifts
{
    /// <summary>All that one of the two rows holds. Clothes and frames are not sold singly, and count for nothing.</summary>
    public static double WorthOf(Func<SSPRewardData, List<GameRewardItem>> row) => SeasonPassManager.Steps.SelectMany(row).Sum(Worth);

    public static double WorthOf(IEnumerable<GameRewardItem> gifts) => gifts.Sum(Worth);

    /// <summary>What the player has taken of it. The game does not report lives.</summary>
    public static double Claimed(ModelSSPData season) => SeasonPassManager.Steps
        .SelectMany((step, place) => (season.ClaimStateFree.Contains(place) ? step.FreeRewards : []).Concat(season.ClaimStateGold.Contains(place) ? step.GoldRewards : []))
        .Where(static gift => gift.type != (int)REWARD_TYPE.INFINITY_HEART).Sum(Worth);

    /// <summary>What the game has reported of it.</summary>
    public static double Reported(Ledger ledger) => ledger.Gains.Where(static gain => gain.Key.Contains("Reward_SSP", StringComparison.Ordinal)).Sum(static gain => gain.Value);

    private static double Worth(GameRewardItem gift) => Ledger.InCoins((REWARD_TYPE)gift.type, gift.quantity);
}
