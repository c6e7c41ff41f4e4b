/*
 * Checks two presents of the map: the surprise that a run of wins or losses brings and a watched
 * ad opens, and the gifts for a player who was away for days. The tests drive one MapFixture at
 * level 20, let game time pass with Run, tap buttons by name and then read stored counters and
 * callbacks. Streaks, ad service and connection are static state, so a test sets them before the
 * step that reads them.
 */
using Lumaren.Game.Tests.LevelScreens;
using Lumaren.Game.Tests.Map;

namespace Lumaren.Game.Tests.Daily;

public sealed class SurpriseTests : IDisposable
{
    private static readonly DateTime s_noon = new(2030, 5, 1, 12, 0, 0, DateTimeKind.Utc);

    private readonly MapFixture _map = new(level: 20);

    public SurpriseTests()
    {
        _map.Game.Run(seconds: 4);
        // The default is an ad that gets watched. Tests about failing or abandoned ads put another
        // service here before they tap or load.
        Ads.Service = new AdsDouble(isWatched: true);
    }

    private static TableConfigBoxReward Rules => GameConfigManager.Instance.tableConfigBoxReward;

    private static DataCommon Store => DataManager.GetDataModel().common;

    public void Dispose() => _map.Dispose();

    [Fact]
    public void Runs_of_wins_and_of_losses_bring_one_each_until_the_day_has_had_enough()
    {
        (GameSetting.streakWinMysteriousGift, GameSetting.streakLoseMysteriousGift) = (Rules.MysteryWin.Condition, Rules.MysteryLose.Condition);
        // Both runs are long enough, yet one call uses up only one of them: the win run falls to 0
        // and the loss run stays for the next call. The third call finds neither.
        Assert.True(MysteriousGiftController.CanAutoShowPopup());
        Assert.Equal((0, Rules.MysteryLose.Condition), (GameSetting.streakWinMysteriousGift, GameSetting.streakLoseMysteriousGift));
        Assert.True(MysteriousGiftController.CanAutoShowPopup());
        Assert.False(MysteriousGiftController.CanAutoShowPopup());

        GameSetting.streakWinMysteriousGift = Rules.MysteryWin.Condition;
        // With the day's number already reached, a full run of wins brings nothing until ResetData
        // starts the count again.
        Store.SetInt("mysterious_win_count", Rules.MysteryWin.Num);
        Assert.False(MysteriousGiftController.CanAutoShowPopup());
        MysteriousGiftController.ResetData();
        Assert.True(MysteriousGiftController.CanAutoShowPopup());
    }

    [Fact]
    public void An_occasion_waits_for_an_ad_that_can_open_it()
    {
        (GameSetting.Open_Ads_AutoShow_MySyster, GameSetting.streakLoseMysteriousGift) = (1, Rules.MysteryLose.Condition);
        Connection.IsThere = false;
        Assert.False(ComesByItself());
        Connection.IsThere = true;
        Ads.Service = new VillageAds { Fails = true };
        Assert.False(ComesByItself());
        Ads.Service = new VillageAds();
        Assert.True(ComesByItself());

        bool ComesByItself()
        {
            // Cleared before each load, so that the map looks again for something to show and one
            // visit does not decide the next.
            GameSetting.isCheckAutoShowPopup = false;
            _map.Game.World.Scenes.Load(GameSetting.CurrentSceneMap);
            _map.Game.Run(MapFixture.Curtain);
            return MapFixture.IsOpen("Map/UIMysteriousGift");
        }
    }

    [Fact]
    public void Only_an_ad_that_was_watched_opens_it_and_then_the_map_goes_on()
    {
        var goesOn = 0;
        GameSetting.streakLoseMysteriousGift = Rules.MysteryLose.Condition;
        // Called for its effect: it turns the full run into a waiting surprise, which the window
        // then opens.
        MysteriousGiftController.CanAutoShowPopup();
        MapFeatures.Get("MysteriousGift").Open(() => goesOn++);
        _map.Game.Run(seconds: 1);
        Ads.Service = new AdsDouble(isWatched: false);
        _map.Game.Tap("WatchSurprise");
        _map.Game.Run(seconds: 1);
        Ads.Service = new AdsDouble(isWatched: true);
        _map.Game.Tap("WatchSurprise");
        _map.Game.Run(seconds: 3);
        // The abandoned ad has neither raised the count nor closed the window. Even after the
        // watched one the map waits for the claim.
        Assert.Equal((0, 1), (goesOn, Store.GetInt("mysterious_lose_count")));
        _map.Game.Tap("Common/Claim");
        _map.Game.Run(seconds: 5);
        Assert.Equal((1, 0), (goesOn, Store.GetInt("mysterious_showbubble_lose_count")));
    }

    [Theory]
    [InlineData(true, false)]
    [InlineData(false, true)]
    [InlineData(true, true)]
    public void Only_somebody_who_was_away_for_days_is_welcomed_with_gifts(bool takes, bool leaves)
    {
        Assert.False(WelcombackNew.CheckShowWelcomBack());
        TimeUtils.SyncServerTime(s_noon);
        Assert.False(WelcombackNew.CheckShowWelcomBack());
        TimeUtils.SyncServerTime(s_noon.AddSeconds(GameSetting.TimeWelcomeBack - 1));
        Assert.False(WelcombackNew.CheckShowWelcomBack());
        // Counted from the last visit.
        TimeUtils.SyncServerTime(s_noon.AddSeconds(2 * GameSetting.TimeWelcomeBack));
        // The last check was one second before the limit, so the gap is now the limit plus one
        // second. Each check moves the starting point, even when it answers no.
        Assert.True(WelcombackNew.CheckShowWelcomBack());

        var coins = MapFixture.Progress.CurrentCoin;
        var closed = 0;
        MapFeatures.WelcomeBack.Open(() => closed++);
        // The coins are booked on opening, before any tap, so leaving by the back key cannot lose
        // them.
        Assert.Equal(coins + GameConfigManager.Instance.tableRewardWCB.Num_Reward[0], MapFixture.Progress.CurrentCoin);
        _map.Game.Run(seconds: 1);
        if (takes)
        {
            _map.Game.Tap("ClaimWelcome");
        }
        // With both flags the back key comes while the gifts fly, and must not call the callback
        // early or a second time.
        if (leaves)
        {
            _map.Game.Press(Key.Back);
        }
        // Nothing else opens below gifts that fly.
        Assert.Equal(takes ? 0 : 1, closed);
        _map.Game.Run(seconds: 6);
        Assert.Equal((1, true), (closed, HeartController.CheckHasTimeInfinity()));
        Assert.Equal(MapFixture.Progress.CurrentCoin, TopbarMapController.Instance!.groupCoin.Number);
    }

    [Fact]
    public void A_table_without_gifts_holds_nobody_at_the_welcome()
    {
        // Without a gift nothing flies, so the callback must not depend on the end of a flight.
        GameConfigManager.Instance.tableRewardWCB.ID_Reward.Clear();
        var closed = 0;
        MapFeatures.WelcomeBack.Open(() => closed++);
        _map.Game.Run(seconds: 1);
        _map.Game.Tap("ClaimWelcome");
        _map.Game.Run(seconds: 2);
        Assert.Equal(1, closed);
    }
}
