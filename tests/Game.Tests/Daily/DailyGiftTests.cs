/*
 * Checks the daily gifts on a simulated map: the free one, those that cost an ad, the ladder
 * variant, and the turn of the day. xUnit builds the class anew for each test case, so every case
 * starts with its own level 15 map that has already run for three seconds, and Dispose ends it.
 * Tests that open a screen themselves mostly call Leave first to get the popup out of the way. Ads
 * are played by an AdsDouble put into Ads.Service, and time passes through Run or jumps through
 * SyncServerTime.
 */
using Lumaren.Game.Tests.LevelScreens;
using Lumaren.Game.Tests.Map;

namespace Lumaren.Game.Tests.Daily;

public sealed class DailyGiftTests : IDisposable
{
    private const string Gifts = "Map/UIDailyReward";

    private readonly MapFixture _map = new(level: 15, hasGifts: true);

    public DailyGiftTests() => _map.Game.Run(seconds: 3);

    private static DataCommon Store => DataManager.GetDataModel().common;

    public void Dispose() => _map.Dispose();

    [Fact]
    public void The_first_gift_is_free_once_and_each_other_one_takes_an_ad_that_was_watched()
    {
        Leave();
        // Clearing the lesson here gives the check below its meaning: only taking the gift can
        // have set it again.
        TutorialManage.SetTutorial("Unlock_DailyReward", 0);
        // The coins are read after Leave, so whatever was paid while the popup closed does not
        // disturb the sum.
        var coins = MapFixture.Progress.CurrentCoin;
        _map.Game.Tap("DailyReward");
        _map.Game.Run(seconds: 1);
        _map.Game.Tap("TakeGift");
        // Asking for an ad in the same moment as the free gift must not count as a second one, so
        // CurrentTimes stays at 1.
        DailyRewardController.Instance!.OnClickBtnWatch();
        Assert.Equal(1, DailyRewardManager.CurrentTimes);
        // Nobody says any more that it is free.
        Assert.True(TutorialManage.HasTutorial("Unlock_DailyReward"));
        // The very first is always the first of the table.
        Assert.Equal(coins + DailyRewardManager.Prizes[0].Coin, MapFixture.Progress.CurrentCoin);
        _map.Game.Run(seconds: 3);
        _map.Game.Tap("Common/Claim");
        _map.Game.Run(seconds: 4);
        Assert.True(MapFixture.IsOpen(Gifts));

        // An ad that was broken off (false) or gave no answer (null) leaves the count alone and
        // the button usable. The count of 2 at the end therefore comes from the one watched ad on
        // top of the free gift.
        Ads.Service = new AdsDouble(isWatched: false);
        _map.Game.Tap("WatchGift");
        _map.Game.Run(seconds: 1);
        Assert.Equal(1, DailyRewardManager.CurrentTimes);
        Ads.Service = new AdsDouble(isWatched: null);
        _map.Game.Tap("WatchGift");
        _map.Game.Run(seconds: 1);
        Ads.Service = new AdsDouble(isWatched: true);
        _map.Game.Tap("WatchGift");
        _map.Game.Run(seconds: 1);
        Assert.Equal((2, true), (DailyRewardManager.CurrentTimes, MapFixture.IsOpen("Map/UIIAPReward")));
    }

    [Theory]
    [InlineData("Map/UIDailyReward", "TakeGift")]
    [InlineData("Map/UIAdsRandom", "OpenFree")]
    public void Whoever_leaves_while_a_gift_opens_sees_it_before_the_map_goes_on(string screen, string button)
    {
        Leave();
        // Counts the calls of the hide callback, through which the map goes on. It has to stay at
        // 0 while the reward is shown and reach 1 after the claim.
        var goesOn = 0;
        UIController.Instance.OpenPopupWindows("Prefabs/UI/" + screen, onHideCallBack: () => goesOn++);
        _map.Game.Run(seconds: 1);
        _map.Game.Tap(button);
        // Back is pressed without letting the game run after the tap, so it falls into the opening
        // of the gift.
        _map.Game.Press(Key.Back);
        _map.Game.Run(seconds: 3);
        Assert.Equal((true, 0), (MapFixture.IsOpen("Map/UIIAPReward"), goesOn));
        _map.Game.Tap("Common/Claim");
        _map.Game.Run(seconds: 4);
        Assert.Equal((false, 1), (MapFixture.IsOpen(screen), goesOn));
    }

    [Fact]
    public void No_gift_comes_twice_on_a_day_and_there_is_an_end()
    {
        var drawn = new List<int>();
        DailyRewardManager.ResetData();
        // Each round draws a row and books it, and SaveData brings the loop closer to its end. The
        // stored keys count from 1, so the first round reads daily_reward_id1 while the list is
        // still empty.
        while (DailyRewardManager.CanWatchAds())
        {
            DailyRewardManager.RandomReward();
            DailyRewardManager.SaveData();
            drawn.Add(Store.GetInt($"daily_reward_id{drawn.Count + 1}"));
        }
        Assert.Equal(DailyRewardManager.MaxTimes, drawn.Count);
        Assert.Equal(drawn.Count, drawn.Distinct().Count());
        // Only the first gift may come from the rows below FreeRows. The expected list is true,
        // false, false and so on, compared place by place.
        Assert.Equal([.. drawn.Select(static (_, place) => place == 0)], drawn.Select(static row => row < DailyRewardManager.FreeRows));
    }

    [Fact]
    public void Gifts_end_at_midnight_and_come_back_with_the_new_day()
    {
        var noon = new DateTime(2030, 5, 1, 12, 0, 0, DateTimeKind.Utc);
        TimeUtils.SyncServerTime(noon);
        DailyRewardManager.ResetData();
        Assert.True(DailyRewardManager.CanShowButton());
        DailyRewardManager.SaveData();
        DataManager.Instance.CheckResetNewDay();

        TimeUtils.SyncServerTime(noon.AddDays(1));
        // The new day has begun but the reset has not run yet. Yesterday's gifts are already over,
        // and CheckResetNewDay has to come before the button returns with a count of 0.
        Assert.False(DailyRewardManager.CanShowButton());
        DataManager.Instance.CheckResetNewDay();
        Assert.Equal((true, 0), (DailyRewardManager.CanShowButton(), DailyRewardManager.CurrentTimes));
    }

    [Fact]
    public void Whoever_still_looks_at_the_gifts_after_midnight_takes_those_of_the_new_day()
    {
        Leave();
        // Five seconds before midnight, so the ten seconds that the screen stays open carry it
        // into 2 May. The tap then has to pay the first prize of the new day and count as its
        // first gift.
        TimeUtils.SyncServerTime(new DateTime(2030, 5, 1, 23, 59, 55, DateTimeKind.Utc));
        DataManager.Instance.CheckResetNewDay();
        MapFeatures.Get("DailyReward").Open();
        _map.Game.Run(seconds: 10);
        var coins = MapFixture.Progress.CurrentCoin;
        _map.Game.Tap("TakeGift");
        Assert.Equal((1, coins + DailyRewardManager.Prizes[0].Coin), (DailyRewardManager.CurrentTimes, MapFixture.Progress.CurrentCoin));
    }

    [Fact]
    public void They_call_once_a_day_but_nobody_who_has_seen_them()
    {
        DailyRewardManager.ResetData();
        Assert.False(DailyRewardManager.CanAutoShow());
        // The same question answers false at level 15 and true at 16. Asking is not free of
        // effects: the first true uses up the call of the day, so the second answer is false.
        MapFixture.Progress.Level = 16;
        Assert.True(DailyRewardManager.CanAutoShow());
        Assert.False(DailyRewardManager.CanAutoShow());
    }

    [Fact]
    public void A_ladder_pays_step_by_step_rests_and_goes_on()
    {
        // This has to be set before the screen opens, because with 1 the same map button leads to
        // the ladder of DailyAdsController.
        GameConfigManager.Instance.tableGameConfig.TypeDailyAd = 1;
        TimeUtils.SyncServerTime(new DateTime(2030, 5, 1, 12, 0, 0, DateTimeKind.Utc));
        DailyRewardManager.ResetData();
        Ads.Service = new AdsDouble(isWatched: true);
        MapFeatures.Get("DailyReward").Open();
        _map.Game.Run(seconds: 1);
        var ladder = DailyAdsController.Instance!;
        TutorialManage.SetTutorial("Unlock_DailyReward", 0);
        var coins = MapFixture.Progress.CurrentCoin;
        // Each step needs its reward claimed and some seconds to pass before the next one. The
        // ladder keeps its own count in CurrentTimes2, which must equal the step.
        for (var step = 1; step <= 10; step++)
        {
            Assert.True(DailyAdsController.CanWatchAds());
            ladder.ClickWatchAds();
            _map.Game.Run(seconds: 2);
            Assert.Equal(step, DailyRewardManager.CurrentTimes2);
            _map.Game.Tap("Common/Claim");
            _map.Game.Run(seconds: 5);
        }
        // Steps may pay other things too, but only CurrentCoin is compared, so only the coin
        // rewards are summed.
        var paid = GameConfigManager.Instance.tableRewardAds.datas.SelectMany(static row => row.Rewards).Where(static reward => reward.type == (int)REWARD_TYPE.COIN);
        Assert.Equal(coins + paid.Sum(static reward => reward.quantity), MapFixture.Progress.CurrentCoin);
        Assert.Equal((false, true), (DailyAdsController.CanWatchAds(), TutorialManage.HasTutorial("Unlock_DailyReward")));
        // After ten steps the ladder rests. An hour after the noon at which it began, it can be
        // climbed again.
        TimeUtils.SyncServerTime(new DateTime(2030, 5, 1, 13, 0, 0, DateTimeKind.Utc));
        Assert.True(DailyAdsController.CanWatchAds());
    }

    [Fact]
    public void Tables_that_lack_gifts_leave_a_map_that_works()
    {
        _map.Game.Run(seconds: 5);
        MapFixture.Progress.Level = 38;
        var tables = GameConfigManager.Instance;
        // The tables are emptied before the scene is loaded again, so the new map has to build its
        // buttons and choose its popups without any rows to read.
        tables.tableDailyBonus.datas.Clear();
        tables.tableRewardAds.datas.Clear();
        tables.tableRewardAdsmap.datas.Clear();
        (tables.tableRewardConfig.AdsMap, tables.tableRewardConfig.Mystery, tables.tablePiggyBank.data) = ([], [], new());
        (GameSetting.Open_Ads_AutoShow_MySyster, GameSetting.streakLoseMysteriousGift, GameSetting.isCheckAutoShowPopup) = (1, 99, false);
        Ads.Service = new AdsDouble(isWatched: true);
        UIController.Instance.ClearAllPopWindows();
        LevelEnd.Win();
        _map.Game.World.Scenes.Load(GameSetting.CurrentSceneMap);
        _map.Game.Run(seconds: 5);
        Assert.False(MapFeatures.Get("DailyReward").IsThere || MapFeatures.Get("PiggyBank").IsThere);
        Assert.Equal((false, false, false), (MapFixture.IsOpen("Map/UIDailyBonus"), MapFixture.IsOpen("Map/UIPiggyBank"), MapFixture.IsOpen("Map/UIMysteriousGift")));
    }

    /// <summary>Lets the newest popup open, and closes it.</summary>
    private void Leave()
    {
        // The waits belong to the result: Back has to find a popup that is already open, and the
        // four seconds let it finish closing before the test taps anything.
        _map.Game.Run(seconds: 3);
        _map.Game.Press(Key.Back);
        _map.Game.Run(seconds: 4);
    }
}
