/*
 * Tests the offer that ends ads between levels: when it opens, to whom it is sold, and what buying
 * it or watching an ad for it does. The first two tests set counters and flags in a game without a
 * map. The others go through Open, which returns a map with a bank, money and one ad already seen,
 * and leaves it to the caller to dispose of it.
 */
using Lumaren.Game.Tests.Map;

namespace Lumaren.Game.Tests.Shop;

public sealed class NoAdsTests
{
    [Fact]
    public void It_comes_with_the_first_ad_and_again_after_some_more()
    {
        using var game = HeadlessGame.Start();
        Assert.False(NoAdsManager.CanAutoShowPopup());
        GameSetting.countAdsInter = 1;
        Assert.True(NoAdsManager.CanAutoShowPopup());
        // One ad short of the step it stays closed. The next one opens it, and opening sets the
        // count back to 0.
        GameSetting.countAdsInter = GameConfigManager.Instance.tableGameConfig.StepNextShowNoAds - 1;
        Assert.False(NoAdsManager.CanAutoShowPopup());
        GameSetting.countAdsInter++;
        Assert.True(NoAdsManager.CanAutoShowPopup());
        Assert.Equal((0, true), (GameSetting.countAdsInter, NoAdsManager.CanShowButton()));
    }

    /// <summary>
    /// Level 220 still has ads between levels; from 221 they come only with the endless mode flag.
    /// Whoever already has No_ads is not offered it, whatever the level.
    /// </summary>
    [Theory]
    [InlineData(220, 0, 0, true)]
    [InlineData(220, 1, 0, false)]
    [InlineData(221, 0, 0, false)]
    [InlineData(221, 0, 1, true)]
    public void Nobody_is_sold_an_end_of_ads_that_do_not_come(int level, int hasQuiet, int inEndlessLevels, bool isSold)
    {
        using var game = HeadlessGame.Start();
        DataManager.Instance.GetDataWorldmap(1).Level = level;
        DataManager.GetDataModel().iap.SetInt("No_ads", hasQuiet);
        (GameSetting.countAdsInter, ConfigAdsInter.StateAdsEndLessMode) = (1, inEndlessLevels);
        Assert.Equal(isSold, NoAdsManager.CanShowButton());
    }

    [Fact]
    public void A_pack_ends_ads_between_levels_for_good()
    {
        using var map = Open();
        // Noted before buying, because the pack adds 45 gems to whatever the player has.
        var gems = DataManager.GetDataModel().currency.CurrentGem;
        MapFeatures.Get("NoAds").Open();
        map.Game.Run(1);
        map.Game.Tap(NoAdsManager.Offer.Packs[1].Bundle);
        map.Game.Run(1);
        map.Game.Tap("Pay/Buy");
        map.Game.Run(1);
        Assert.Equal((1, gems + 45), (DataManager.GetDataModel().iap.GetInt("No_ads"), DataManager.GetDataModel().currency.CurrentGem));
        Assert.False(NoAdsManager.CanShowButton());
        // Whoever has this pack sees the last step of the great deals, should they ever open.
        UIController.Instance.InitUIGreatDeals();
        Assert.Equal(3, GreatDealsManager.Offer.Packs.Count);
    }

    [Fact]
    public void An_ad_brings_some_time_without_them_to_players_who_live_on_ads()
    {
        using var map = Open();
        var ads = new CountingAds();
        (Ads.Service, GameSetting._typeUser) = (ads, TYPE_USER.IAA);
        // The first interruption is counted. After the player has watched a rewarded ad, the
        // second must not reach the service, so the count stays at 1.
        Ads.Interrupt("", static _ => true);
        MapFeatures.Get("NoAds").Open();
        map.Game.Run(1);
        map.Game.Tap("WatchQuiet");
        map.Game.Run(1);
        Ads.Interrupt("", static _ => true);
        Assert.Equal(1, ads.Interruptions);
        Assert.InRange(NoAdsManager.GetTimeCountDown(), 1700, GameConfigManager.Instance.tableConfigAdsReward.AdsNoAdsInter.Reward);
        Assert.False(MapFixture.IsOpen("Map/UINoAds"));

        // An hour is longer than the quiet time won, so the countdown is back at -1 and ads
        // interrupt again.
        TimeUtils.SyncServerTime(TimeUtils.GetStableServerTime().AddHours(1));
        Ads.Interrupt("", static _ => true);
        Assert.Equal((2, -1), (ads.Interruptions, NoAdsManager.GetTimeCountDown()));
    }

    private static MapFixture Open()
    {
        var map = new MapFixture(level: 30, isRevealed: true, hasOffers: true);
        IAPController.Service = new VillageBank();
        IAPController.DoInit();
        map.Game.Run(3);
        UIController.Instance.ClearAllPopWindows();
        DataManager.GetDataModel().common.SetInt("PlayMoney", 500);
        // With no ad seen the offer wouldn't stand yet, and the assertion below would fail.
        GameSetting.countAdsInter = 1;
        Assert.True(NoAdsManager.CanShowButton());
        return map;
    }

    private sealed class CountingAds : IAds
    {
        public int Interruptions { get; private set; }

        public bool IsRewardedAdReady => true;

        public bool IsShowing => false;

        /// <summary>
        /// Reports success at once, so the reward is given without any time passing.
        /// </summary>
        public void ShowRewardedAd(string place, string location, Action<bool> finished) => finished(true);

        public void ShowInterstitial(string place) => Interruptions++;
    }
}
