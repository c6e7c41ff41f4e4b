/*
 * Checks the gift boxes that villagers carry over the map: how many appear, how they are opened,
 * and how their contents are weighed and drawn. Each case gets its own level 13 map, run for three
 * seconds. The boxes already opened are counted in DailyRewardManager, and CheckShowAds turns what
 * is left into carriers, so it has to be called after the count is changed by hand.
 */
using Lumaren.Game.Tests.LevelScreens;
using Lumaren.Game.Tests.Map;

namespace Lumaren.Game.Tests.Daily;

public sealed class LuckyBoxTests : IDisposable
{
    private const string Boxes = "Map/UIAdsRandom";

    private readonly MapFixture _map = new(level: 13);

    public LuckyBoxTests() => _map.Game.Run(seconds: 3);

    /// <summary>
    /// Searches the whole world afresh on each read and keeps only the boxes that are switched on,
    /// so the list follows the latest CheckShowAds.
    /// </summary>
    private List<ItemSpawnAds> Carried => [.. _map.Game.World.Roots.SelectMany(static root => root.FindAll<ItemSpawnAds>()).Where(static box => box.IsOn)];

    public void Dispose() => _map.Dispose();

    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 1)]
    [InlineData(4, 2)]
    [InlineData(7, 3)]
    public void The_more_boxes_are_left_the_more_villagers_carry_them(int left, int carriers)
    {
        // The day's total is the ad boxes plus the free ones. Taking off those left gives the
        // number already opened, so 0 left means all are gone and nobody carries any.
        DailyRewardManager.CountAdsRandom = DailyRewardManager.data3.Num + DailyRewardManager.data3.Free - left;
        DecorateController.Instance!.CheckShowAds();
        Assert.Equal(carriers, Carried.Count);
    }

    [Fact]
    public void The_next_day_there_are_boxes_again()
    {
        DailyRewardManager.CountAdsRandom = DailyRewardManager.data3.Num + DailyRewardManager.data3.Free;
        // Marks the free box as taken, so that the 0 at the end can only come from the reset of
        // the new day.
        DailyRewardManager.FreeRandomAds = 1;
        DecorateController.Instance!.CheckShowAds();
        Assert.Empty(Carried);
        TimeUtils.SyncServerTime(TimeUtils.GetStableServerTime().AddDays(1));
        DataManager.Instance.CheckResetNewDay();
        DecorateController.Instance.CheckShowAds();
        Assert.NotEmpty(Carried);
        Assert.Equal(0, DailyRewardManager.FreeRandomAds);
    }

    [Fact]
    public void A_villager_leads_to_a_free_box_and_others_take_an_ad_that_was_watched()
    {
        _map.Game.Run(seconds: 6);
        // The villager has no button with a name, so the box's place in the world is turned into a
        // point in the window and tapped there.
        _map.Game.TapAt(_map.Game.World.Camera.ToWindow(Carried[0].Object.Position));
        _map.Game.Run(seconds: 1);
        Assert.True(MapFixture.IsOpen(Boxes));

        var coins = MapFixture.Progress.CurrentCoin;
        var free = GameConfigManager.Instance.tableRewardAdsmap.datas[0];
        _map.Game.Tap("OpenFree");
        _map.Game.Run(seconds: 3);
        // The free box raises both counts, the one of all boxes and the one of free ones.
        Assert.Equal((coins + free.NumReward[0], 1, 1), (MapFixture.Progress.CurrentCoin, DailyRewardManager.CountAdsRandom, DailyRewardManager.FreeRandomAds));
        _map.Game.Tap("Common/Claim");
        _map.Game.Run(seconds: 4);

        // Whoever breaks an ad off, or waits for it in vain, can try again.
        Ads.Service = new AdsDouble(isWatched: false);
        _map.Game.Tap("OpenForAd");
        _map.Game.Run(seconds: 1);
        Ads.Service = new AdsDouble(isWatched: null);
        _map.Game.Tap("OpenForAd");
        _map.Game.Run(seconds: 1);
        Assert.Equal(1, DailyRewardManager.CountAdsRandom);
        Ads.Service = new AdsDouble(isWatched: true);
        _map.Game.Tap("OpenForAd");
        _map.Game.Run(seconds: 3);
        Assert.Equal((2, true), (DailyRewardManager.CountAdsRandom, MapFixture.IsOpen("Map/UIIAPReward")));
    }

    [Fact]
    public void No_box_for_an_ad_holds_less_than_the_free_one()
    {
        // Turns each row into its worth in gems, so that different kinds of gifts can be compared.
        // Row 0 is the free box and sets the lower limit.
        var worth = GameConfigManager.Instance.tableRewardAdsmap.datas.ConvertAll(static row => row.Rewards.Sum(static gift => ProductValue.InGems((REWARD_TYPE)gift.type, gift.quantity)));
        Assert.All(worth, gems => Assert.True(gems >= worth[0], $"{gems} gems"));
    }

    [Fact]
    public void Heavier_rows_are_drawn_more_often_and_weightless_ones_never()
    {
        float[][] rows = [[1], [3], [0]];
        var drawn = Enumerable.Range(0, 4000).Select(_ => GiftDraw.Weighted(rows, static row => row[0])![0]).ToList();
        // Weights 1 and 3 give the heavier row three quarters of 4000 draws, about 3000. The
        // spread is near 27, so a margin of 200 hardly fails by chance.
        Assert.InRange(drawn.Count(static weight => weight == 3), 2800, 3200);
        Assert.DoesNotContain(0, drawn);
        // When no row has any weight there is nothing to draw, and the answer is null.
        Assert.Null(GiftDraw.Weighted([rows[2]], static row => row[0]));
    }
}
