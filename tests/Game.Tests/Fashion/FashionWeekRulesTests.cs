/*
 * Checks the arithmetic and the conditions of the fashion week without its screens. Each test
 * builds a FashionWeekFixture, which begins the week of month 2 on a map, then changes progress
 * through Week, reports deeds through Deeds and reads the result from DataFashionWeek. Week and
 * the tables are reached through static members, so they are only of use while a fixture is alive.
 * Several of the questions asked here change what the next call answers, so the order inside a
 * tuple matters.
 */
namespace Lumaren.Game.Tests.Fashion;

/// <summary>What earns emeralds, and where they lead.</summary>
public sealed class FashionWeekRulesTests
{
    private static DataFashionWeek Week => FashionWeekFixture.Week;

    [Fact]
    public void Each_of_seven_boosts_brings_emeralds_the_favourite_most_and_second_chances_none()
    {
        using var week = new FashionWeekFixture();
        // Uses each boost once and notes by how much the unspent emeralds grew, so what the
        // earlier boosts brought does not count.
        var earned = Enum.GetValues<BOOST_TYPE>().ToDictionary(static boost => boost, static boost =>
        {
            var before = Week.CollectEmerald;
            Deeds.BoostUsed(boost);
            return Week.CollectEmerald - before;
        });
        var favourite = DataFashionWeek.Month!.Favourite;
        // The enum order carries the rule: from NMT on a boost brings 0, before it the favourite
        // brings 5 and the others 2.
        Assert.All(earned, each => Assert.Equal(each.Key >= BOOST_TYPE.NMT ? 0 : each.Key == favourite ? 5 : 2, each.Value));
        var all = Week.CollectEmerald;
        Deeds.LevelWon(coins: 0);
        Assert.Equal(all + 5, Week.CollectEmerald);
    }

    [Fact]
    public void Emeralds_lead_as_far_as_they_pay_and_the_last_gift_ends_it()
    {
        using var week = new FashionWeekFixture();
        var tiers = DataFashionWeek.Tiers;
        // Enough for two gifts and one emerald over. Reaching a gift spends its points, so rank 2
        // is left with 1.
        Week.SetcollectEmerald(tiers[0].Point + tiers[1].Point + 1);
        Assert.True(DataFashionWeek.CanClaimReward());
        Assert.Equal((2, 1), (Week.EmeraldRank, Week.CollectEmerald));
        Week.SetcollectEmerald(1000);
        Week.LoadRank();
        // A thousand pays for all that remains. At rank 15 there is no next gift, and the way to
        // it counts as full.
        Assert.Equal((15, null, 1f), (Week.EmeraldRank, Week.Next, Week.WayToNext));
    }

    [Fact]
    public void It_shows_itself_once_and_then_whenever_a_gift_waits()
    {
        using var week = new FashionWeekFixture();
        // Tuples are evaluated from left to right: the first call answers yes and thereby uses up
        // the one showing, so the second says no.
        Assert.Equal((true, false), (DataFashionWeek.CanAutoShowPopupFashionWeek(), DataFashionWeek.CanAutoShowPopupFashionWeek()));
        Week.SetcollectEmerald(DataFashionWeek.Tiers[0].Point);
        Assert.True(DataFashionWeek.CanAutoShowPopupFashionWeek());
        Assert.True(Week.Claim(DataFashionWeek.Tiers[0]));
        // The only gift within reach has been taken, so nothing is left to show it for.
        Assert.False(DataFashionWeek.CanAutoShowPopupFashionWeek());
    }

    [Fact]
    public void What_it_sells_would_show_itself_once_to_whoever_has_taken_some_gifts()
    {
        using var week = new FashionWeekFixture(rank: 5);
        // Five gifts are reached but none is taken, and reaching them is not enough for either
        // offer.
        Assert.Equal((false, false), (DataFashionWeek.CanAutoShowPopupIAP(), DataFashionWeek.CanAutoShowPopupIAPEmerald()));
        Week.Claim(DataFashionWeek.Tiers[2]);
        Week.Claim(DataFashionWeek.Tiers[4]);
        // Levels 3 and 5 are taken now. The packs come first, and the emeralds hold back until
        // another level has been won.
        Assert.Equal((true, false), (DataFashionWeek.CanAutoShowPopupIAP(), DataFashionWeek.CanAutoShowPopupIAPEmerald()));
        Deeds.LevelWon(coins: 0);
        // The last two calls are the same question: the first uses up the showing of the emeralds,
        // the second finds it gone.
        Assert.Equal((false, true, false), (DataFashionWeek.CanAutoShowPopupIAP(), DataFashionWeek.CanAutoShowPopupIAPEmerald(), DataFashionWeek.CanAutoShowPopupIAPEmerald()));
    }

    [Fact]
    public void A_gift_is_handed_over_once_and_only_when_it_is_reached()
    {
        using var week = new FashionWeekFixture(rank: 1);
        var before = DataManager.Instance.GetWorldmapCoin(1);
        // At rank 1 the first gift is handed over, the same one is refused the second time, and
        // the second gift is not reached yet.
        Assert.Equal((true, false, false), (Week.Claim(DataFashionWeek.Tiers[0]), Week.Claim(DataFashionWeek.Tiers[0]), Week.Claim(DataFashionWeek.Tiers[1])));
        // The 200 coins come from the one claim that succeeded; a refused claim adds nothing.
        Assert.Equal(before + 200, DataManager.Instance.GetWorldmapCoin(1));
    }

    [Fact]
    public void Another_week_begins_anew_and_leaves_the_last_one_alone()
    {
        using var week = new FashionWeekFixture(rank: 9);
        Week.Claim(DataFashionWeek.Tiers[0]);
        FashionWeekFixture.Begin(month: 3);
        // Progress is kept by the number of the week, so month 3 starts from zero while that of
        // month 2 stays stored. HasClaimed counts levels from 1, so level 1 is Tiers[0].
        Assert.Equal((0, 0, false), (Week.EmeraldRank, Week.IntroFashionweek, Week.HasClaimed(1)));
        FashionWeekFixture.Begin(month: 2);
        Assert.Equal((9, 1, true), (Week.EmeraldRank, Week.IntroFashionweek, Week.HasClaimed(1)));
    }

    [Theory]
    [InlineData(12, true)]  // of the month before
    [InlineData(1, false)]
    public void Until_the_week_of_this_month_begins_its_hair_is_not_for_sale(int lastWeek, bool isHidden)
    {
        using var week = new FashionWeekFixture();
        FashionWeekFixture.Begin(lastWeek, days: -1);
        // The introduction that the fixture marked as read belongs to month 2. The week begun here
        // needs its own, or not knowing it could be what hides the hair.
        Week.IntroFashionweek = 1;
        var id = DataFashionWeek.Month!.IDFashion;
        Assert.Equal(isHidden, FashionMonth.Now().IsHidden(new TableFashion { ID = id, State = 3, IDEvent = id }));
    }

    [Theory]
    [InlineData(27, 4, false)]
    [InlineData(28, 4, true)]
    [InlineData(28, 0, false)]
    public void It_is_there_from_its_level_on_until_it_ends(int level, double days, bool isThere)
    {
        using var week = new FashionWeekFixture(level: level, days: days);
        // Winning a level brings its 5 emeralds only while the week is there: at level 27, or with
        // no days left, the count stays 0.
        Deeds.LevelWon(coins: 0);
        Assert.Equal((isThere, isThere ? 5 : 0), (DataFashionWeek.CanShowButton(), Week.CollectEmerald));
    }

    [Fact]
    public void Tables_that_have_lost_rows_hide_it_and_nothing_else()
    {
        using var week = new FashionWeekFixture(rank: 3);
        // Tiers hands out the live list, so removing a row here damages the table that the game
        // itself uses.
        DataFashionWeek.Tiers.RemoveAt(0);
        Play();
        // Begin also drops the loaded gift table. The button coming back shows that it was read
        // anew, and that the missing row alone had hidden the week.
        FashionWeekFixture.Begin(month: 2);
        Assert.True(DataFashionWeek.CanShowButton());
        GameConfigManager.Instance.tableFashionWeek.datas.Clear();
        Play();

        static void Play()
        {
            // The deeds and the map buttons below must also get through without an exception while
            // the tables are incomplete.
            Assert.Equal((false, false), (DataFashionWeek.CanShowButton(), DataFashionWeek.CanShowButtonIAP()));
            Deeds.BoostUsed(BOOST_TYPE.Rocket);
            Deeds.LevelWon(coins: 0);
            MapButtonController.Instance!.ShowFeatures();
            Assert.False(FashionMonth.Now().Week.Runs);
        }
    }
}
