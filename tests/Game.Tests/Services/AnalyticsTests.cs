/*
 * Pins the names, order and values of the parameters that reach the analytics service. The
 * constructor starts a headless game, puts a Diary in as the service and sets user and levels.
 * Each test then plays through the game's own windows or calls Analytics directly, and reads the
 * last report of a name as one "key value" text. Because the texts are compared literally, a
 * renamed or moved parameter fails here.
 */
namespace Lumaren.Game.Tests.Services;

/// <summary>Whoever reads the reports relies on these names.</summary>
public sealed class AnalyticsTests : IDisposable
{
    private readonly HeadlessGame _game = HeadlessGame.Start();
    private readonly Diary _diary = new();

    public AnalyticsTests()
    {
        // The field initialisers have already started the game by now, so whatever the tests do
        // from here on is reported to the diary.
        Analytics.Service = _diary;
        // User 7, level 4 in GameSetting and level 5 in the world map all differ, so an expected
        // text shows which source a report reads: "Level 4" comes from Num_Levels, "Level 5" from
        // the map's data.
        DataLoginUtils.SyncUserId = 7;
        (GameSetting.Num_Levels, DataManager.Instance.GetDataWorldmap(1).Level) = (4, 5);
    }

    private static DataCurrency Purse => DataManager.GetDataModel().currency;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void What_is_spent_is_told_with_what_was_there_before()
    {
        Purse.CurrentGem = 20;
        // With 20 gems and 5 spent, one call sends two reports: GemChange with 20, 15 and -5, and
        // GemEconomy with only the -5.
        Purse.MinusGem(5, "Heart", "Life", raiseEvents: false);
        Assert.Equal("ChangeType Heart, Type SPENT, Definition Life, ValueBefor 20, ValueAfter 15, ValueChange -5, Level 5, Gym_Id 1, WorldMap 1, User_id 7", _diary["GemChange"]);
        Assert.Equal($"AppVersion {GameVersion.Text}, Level 4, User_ID 7, Spent -5, Resources Heart, User_id 7", _diary["GemEconomy"]);
        // The spending above has left a GemEconomy entry, which would make the check for its
        // absence fail.
        _diary.Clear();
        // Nothing earned means no gem economy report. Coins differ: the same zero below still
        // sends CoinEconomy, but with neither an amount nor a resource in it.
        Purse.AddGem(0, TYPE_ECONOMY.EARN, "", "", raiseEvents: false);
        Assert.DoesNotContain("GemEconomy", _diary.Keys);
        DataManager.Instance.AddWorldmapCoin(1, 0, "Win", "", TYPE_ECONOMY.EARN, raiseEvents: false);
        Assert.Equal($"AppVersion {GameVersion.Text}, Level 4, User_ID 7, User_id 7", _diary["CoinEconomy"]);
    }

    [Fact]
    public void A_bought_boost_is_told_with_the_place_where_it_was_missed()
    {
        (Purse.CurrentGem, _diary["BoostChange"]) = (100, "");
        // The second argument comes back as Location in the report. The 100 gems set above are
        // there to pay with, and one boost bought turns 2 into 3.
        UIController.Instance.InitUIBuyBoost(BOOST_TYPE.Rocket, "GamePause");
        // The window needs time to open before its button can be tapped.
        _game.Run(1);
        _game.Tap("Common/Buy");
        Assert.Equal(
            "BoostName Rocket, valueBefor 2, valueAfter 3, valueChange 1, Location GamePause, ChangeType BoostRocket, Detail Buy Boost, Type BOUGHT, Level 5, Gym_Id 1, WorldMap 1, User_id 7",
            _diary["BoostChange"]);
    }

    [Theory]
    [InlineData(false, "DE", true)]
    [InlineData(true, "DE", false)]
    [InlineData(false, "VN", false)]
    public void Testers_do_not_count_as_buyers_but_their_failures_are_told(bool isTester, string country, bool isCounted)
    {
        (GameSetting.isUserTest, DataLoginUtils.PlayerCountryCode) = (isTester, country);
        // Showing, clicking and buying are reported only in the first case. Being a tester, or the
        // country VN, is enough on its own to silence all three.
        Analytics.TrackOfferShown("STORE_FULL", TYPE_POPUP.CLICK_OPEN, "Click_ShopCoin");
        Analytics.TrackIAPClickBuy("STORE_FULL", TYPE_POPUP.CLICK_OPEN, "gems1");
        Analytics.TrackIAPClickBuySuccess("STORE_FULL", TYPE_POPUP.CLICK_OPEN, "gems1");
        // The whole set of names is compared, so in the silent cases any other report would fail
        // the test too.
        Assert.Equal(isCounted ? ["IAP_POPUP_SHOW", "IAP_CLICK_BUY", "IAP_BUY_RESULT_SUCCESS"] : [], _diary.Keys);
        // A failure is expected in all three cases, also where the calls above sent nothing.
        Analytics.TrackIAPClickBuyFail("STORE_FULL", TYPE_POPUP.CLICK_OPEN, "gems1", "UserCancelled");
        Assert.Contains("Detail UserCancelled", _diary["IAP_BUY_RESULT_FAIL"], StringComparison.Ordinal);
    }

    [Fact]
    public void Levels_looks_and_closed_offers_are_told_for_whoever_will_ask()
    {
        // Level reports take the level from Num_Levels, hence 4. The profile and decor reports
        // further down say 5, from the world map.
        const string Place = "Level 4, Gym_Id 1, WorldMap 1, User_id 7";
        (GameSetting.Mode, GameSetting.Type) = (LevelMode.Patients, GoalType.Smiles);
        Analytics.TrackLevelComplete();
        Assert.Equal("ModeLevel ModeCus, TypeLevel 3, StateLevel Completed, " + Place, _diary["Level"]);
        // This overwrites the diary's "Level" entry. A failed level leaves TypeLevel out, and
        // "Progression" now says Failed as well.
        Analytics.TrackLevelFail();
        Assert.Equal("ModeLevel ModeCus, StateLevel Failed, " + Place, _diary["Level"]);
        Assert.Equal("Status Failed, Environment Gym_Id1, Stage Level4, User_id 7", _diary["Progression"]);

        // Closing a popup is told even for a tester, unlike showing one.
        GameSetting.isUserTest = true;
        Analytics.TrackIAPPopupClose("STORE_FULL", TYPE_POPUP.CLICK_OPEN, "Click_ShopCoin");
        Assert.Equal("PopupName STORE_FULL, Type CLICK_OPEN, Definition Click_ShopCoin, Gym_Id 1, User_id 7", _diary["IAP_POPUP_CLOSE"]);
        Analytics.TrackChangeProfile("ChangeName", "Saved");
        Assert.Equal("State Saved, Level 5, Gym_Id 1, WorldMap 1, User_id 7", _diary["ChangeName"]);
        // The extra pair is put in front of the fixed parameters, so ID comes before Type.
        Analytics.TrackChangeDecor("Tree", ("ID", "3"));
        Assert.Equal("ID 3, Type Tree, User_ID 7, Level 5, Gym_Id 1, WorldMap 1, User_id 7", _diary["ChangeDecor"]);
    }

    [Fact]
    public void Ads_are_counted_from_the_beginning_of_the_game()
    {
        Analytics.TrackAdsRewardComplete("AdsGamewin");
        // The second ad is in another place and still counts as 2, so the total runs over places
        // and not for each one.
        Analytics.TrackAdsRewardComplete("AdsGamelose");
        Assert.Equal("Location AdsGamelose, TotalAds 2, Level 4, Gym_Id 1, WorldMap 1, User_id 7", _diary["CompleteAdsReward"]);
    }

    [Fact]
    public void An_ad_between_scenes_tells_where_it_came_and_whose_it_was()
    {
        GameConfigManager.Instance.tableGameConfig.TypeDatabase = "Paying";
        new VillageAds().ShowInterstitial("lose");
        // The ad has to run for a while before its close button can be tapped; the reports are
        // read after that.
        _game.Run(seconds: 3);
        _game.Tap("ui/close-white");
        Assert.Equal("Location lose, TotalAds 1, Level 4, Gym_Id 1, WorldMap 1, User_id 7", _diary["CompleteAdsInter"]);
        // Only the beginning is compared; what follows the revenue is left open.
        Assert.StartsWith("NetworkName Village, AdUnitIdentifier Village_Interstitial, Placement lose, TypeUser Paying, Revenue 0", _diary["RevenueAds"], StringComparison.Ordinal);
    }

    [Fact]
    public void A_failed_purchase_and_an_ad_for_the_next_level_tell_where_they_were()
    {
        // The bank must be in place before DoInit, which sets up the purchases with it.
        IAPController.Service = new VillageBank();
        IAPController.DoInit();
        // Any product will do, since the expected text is built from the same key.
        var product = ConnectDB.dictPriceIAP.Keys.First();
        IAPController.BuyProductID(product, "STORE_FULL", TYPE_POPUP.CLICK_OPEN, [], static () => { });
        _game.Run(1);
        // Declining in the payment window is what arrives as UserCancelled.
        _game.Tap("Pay/No_thanks");
        Assert.EndsWith("ProductId " + product + ", Detail UserCancelled, Level 5, Gym_Id 1, WorldMap 1, User_id 7", _diary["IAP_BUY_RESULT_FAIL"], StringComparison.Ordinal);
        UpgradeBonus.All[0].Take();
        Assert.Equal("NumAds 1, Level 5, Hospital 1, User_id 7", _diary["AdsNurseSpeed_Upgr"]);
    }

    [Fact]
    public void The_shop_tells_who_sent_the_player_and_which_purchase_was_the_first()
    {
        UIController.Instance.InitUIStoreSmall(5, "Click_BuyHeart");
        Assert.Equal("PopupName STORE_SMALL, Type CLICK_OPEN, Definition Click_BuyHeart, Gym_Id 1, User_id 7", _diary["IAP_POPUP_SHOW"]);

        var purchase = new StorePurchase(GameConfigManager.Instance.tableStore.Gem[0], "SHOP_FULL", "GemShop", "Buy_GemShop");
        // The first gift says FirstPurchase 1 and the same purchase again says 0. The copy with
        // the placement StarterPack begins with PopupName, so it has no FirstPurchase in front.
        purchase.GiveFree();
        Assert.StartsWith("FirstPurchase 1, PopupName SHOP_FULL", _diary["IAP_BUY_RESULT_SUCCESS"], StringComparison.Ordinal);
        purchase.GiveFree();
        Assert.StartsWith("FirstPurchase 0, PopupName SHOP_FULL", _diary["IAP_BUY_RESULT_SUCCESS"], StringComparison.Ordinal);
        (purchase with { Placement = "StarterPack" }).GiveFree();
        Assert.StartsWith("PopupName StarterPack", _diary["IAP_BUY_RESULT_SUCCESS"], StringComparison.Ordinal);
    }
}
