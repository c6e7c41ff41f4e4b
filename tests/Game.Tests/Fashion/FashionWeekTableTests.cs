/*
 * Goes through the gift and pack tables of months 1 to 12 and holds them against what the screens
 * tell the player. FashionWeekFixture.Begin makes each month current in turn and drops the loaded
 * gift table, so Tiers and Packs must be read after it and not kept from one month to the next.
 */
namespace Lumaren.Game.Tests.Fashion;

/// <summary>The tables of all twelve weeks keep what the screens promise.</summary>
public sealed class FashionWeekTableTests
{
    [Fact]
    public void Each_month_has_its_gifts_its_clothes_and_a_favourite_boost_and_its_packs_save_what_they_say()
    {
        using var week = new FashionWeekFixture();
        var tables = GameConfigManager.Instance;
        // Thirteen rows because the tables are indexed by month from 1 to 12 and have a row 0 in
        // front.
        Assert.Equal((13, 13), (tables.tableFashionWeek.datas.Count, tables.tableFashionWeekIAP.datas.Count));
        for (var month = 1; month <= 12; month++)
        {
            FashionWeekFixture.Begin(month);
            var (row, tiers) = (tables.tableFashionWeek.datas[month], DataFashionWeek.Tiers);
            Assert.Equal(Enumerable.Range(1, DataFashionWeek.Length), tiers.Select(static tier => tier.Level));
            // Exactly one boost may earn as much as the favourite, so a second one with the same
            // number fails just like a missing one.
            Assert.Single(Enum.GetValues<BOOST_TYPE>(), boost => row.EmeraldsFor(boost) == row.EmeraldsFor(row.Favourite));

            // Whoever has the clothes from last year gets something all the same.
            var clothes = tiers.Where(static tier => tier.Rewards.Exists(static reward => reward.IsClothes)).ToList();
            // The screen shows four gifts at a time: there is something to wear among the first.
            Assert.InRange(clothes[0].Level, 1, 4);
            Assert.All(clothes, static tier => Assert.Contains(tier.Rewards, static reward => reward.type == (int)REWARD_TYPE.GEM));
            // Two gifts hold clothes, first the hair and then the accessory. The piece must be the
            // first thing on the face of its gift, with the outfit's number in the quantity.
            Assert.Equal([((int)REWARD_TYPE.HEAD, row.IDFashion), ((int)REWARD_TYPE.ACCESSORY, row.IDFashion)], clothes.Select(static tier => (tier.Face[0].type, tier.Face[0].quantity)));

            var gifts = tiers.SelectMany(static tier => tier.Rewards).ToList();
            var favourite = GameUtils.ConvertBoostTypeToRewardType(row.Favourite);
            Assert.True(gifts.Where(gift => gift.type == (int)favourite).Sum(static gift => gift.quantity) >= 4);

            Assert.All(DataFashionWeek.Packs!.Sold, pack =>
            {
                Assert.Equal(pack.Price, ConnectDB.dictPriceIAP[pack.Bundle]);
                // The saving in percent: contents worth 10 at a price of 5 save 50. It may fall
                // short of the promised number by half a point at most, which leaves room for
                // rounding.
                Assert.InRange(100 * (1 - pack.Price / ProductValue.OfContents(pack.Rewards)), pack.Sale - 0.5, 100);
                Assert.Contains(pack.Rewards, reward => reward.type == (int)favourite);
            });
        }
        Assert.All(DataFashionWeek.Emeralds!.Sold, static pack => Assert.Equal(pack.Price, ConnectDB.dictPriceIAP[pack.Bundle]));
    }
}
