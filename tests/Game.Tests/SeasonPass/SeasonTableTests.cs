/*
 * Checks the reward and pass tables of each month against what the season screens rely on. The
 * fixture starts the month and clears the tables that depend on it, so that the steps and passes
 * read afterwards belong to that month.
 */
namespace Lumaren.Game.Tests.SeasonPass;

/// <summary>The tables of all twelve seasons keep what the screens promise.</summary>
public sealed class SeasonTableTests
{
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    [InlineData(6)]
    [InlineData(7)]
    [InlineData(8)]
    [InlineData(9)]
    [InlineData(10)]
    [InlineData(11)]
    [InlineData(12)]
    public void Each_month_has_its_steps_its_clothes_and_a_pass_that_lists_what_it_opens(int month)
    {
        using var season = new SeasonFixture(month);
        var steps = SeasonPassManager.Steps;
        // The table counts from 1 without gaps and has one step more than MaxRankGold, since the
        // player's level starts at 0.
        Assert.Equal(Enumerable.Range(1, SeasonPassManager.data.MaxRankGold + 1), steps.Select(static step => step.Level));
        Assert.Single(steps.Select(static step => step.Point).Distinct());
        Assert.All(steps, static step => Assert.NotEmpty(step.FreeRewards));
        Assert.DoesNotContain(steps, static step => step.FreeRewards.Exists(static reward => reward.type == (int)REWARD_TYPE.NONE));

        Assert.Contains(steps.Take(10), step => Gives(step.FreeRewards, REWARD_TYPE.SHOES));
        Assert.Contains(steps, step => Gives(step.FreeRewards, REWARD_TYPE.BODY));
        Assert.Contains(steps[^1].GoldRewards, static reward => reward.type == (int)REWARD_TYPE.FRAME);

        // Adds up the second row by kind of reward, because a pass lists one sum for each kind.
        var gold = steps.SelectMany(static step => step.GoldRewards).GroupBy(static reward => reward.type).ToDictionary(static kind => kind.Key, static kind => kind.Sum(static reward => reward.quantity));
        Assert.Equal(gold.OrderBy(static each => each.Key), Listed(SeasonPassManager.Passes[0]));
        // The plus pass lists the same gifts and the steps it adds, which lie on no step and are
        // left out here.
        Assert.Equal(gold.OrderBy(static each => each.Key), Listed(SeasonPassManager.Passes[1]).Where(static each => each.Key != (int)REWARD_TYPE.RANK_SSP));
        Assert.All(SeasonPassManager.Passes, static pass => Assert.Equal(pass.Price, ConnectDB.dictPriceIAP[pass.Bundle]));

        // A step with clothes holds exactly two rewards, the clothes first and gems second. For
        // clothes the quantity is the number of the season's outfit, not an amount.
        static bool Gives(List<GameRewardItem> rewards, REWARD_TYPE part) =>
            rewards is [{ } clothes, { type: (int)REWARD_TYPE.GEM }] && clothes.type == (int)part && clothes.quantity == SeasonPassManager.IDFashion;

        static IEnumerable<KeyValuePair<int, int>> Listed(StoreItemData pass) =>
            pass.Rewards.Select(static reward => KeyValuePair.Create(reward.type, reward.quantity)).OrderBy(static each => each.Key);
    }
}
