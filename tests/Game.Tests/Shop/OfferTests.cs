/*
 * Plays offers and the shop through from opening to payment, on a map where little is left to
 * chance. Open builds that map: no coins, 1000 to spend, a bank that is set up before anything is
 * bought, and offers put back to their beginning. The tests then tap, let the game run so that
 * screens can open or close, and compare purse, counters and open screens. Time passes either by
 * Run, as a player would see it, or by a synced server time when days are needed.
 */
using Lumaren.Game.Tests.Map;

namespace Lumaren.Game.Tests.Shop;

/// <summary>Everything that is sold for money is bought by taps, as players do it.</summary>
public sealed class OfferTests
{
    private const int Money = 1000;

    private static DataModel Player => DataManager.GetDataModel();

    [Fact]
    public void Every_offer_stands_in_a_scene_of_its_own()
    {
        using var game = HeadlessGame.Start();
        var offers = Templates.Paths.Where(static path => path.Contains("/Map/UI", StringComparison.Ordinal))
            .Select(static path => Templates.Make(path)?.Get<OfferController>()?.Offer.Name).OfType<string>().ToHashSet();
        // Without this, an empty set would let the check of the scenes pass, as there would be
        // nothing to look at.
        Assert.Contains("StarterPack", offers);
        Assert.All(offers, static name => Assert.NotNull(Pictures.Find("scenes/" + name)));
    }

    [Theory]
    [InlineData("SpecialOffer")]
    [InlineData("StarterPack")]
    [InlineData("NewBeginning")]
    [InlineData("DontGiveUp")]
    [InlineData("GreatDeals")]
    public void An_offer_gives_what_it_shows_once_and_is_over(string name)
    {
        using var map = Open();
        var feature = MapFeatures.Get(name);
        // Needed for DontGiveUp, which is due after lost levels; the other offers run through the
        // same test with it set.
        GameSetting.streakLoseDontGiveUp1 = 2;
        // Asked before opening because the answer also starts the offer; the test of the ended
        // price calls it for that alone.
        Assert.True(feature.CanAutoShowPopup!());
        var goOn = 0;
        feature.Open(() => goOn++);
        map.Game.Run(1);

        map.Game.Tap("Buy");
        map.Game.Run(1);
        map.Game.Tap("Pay/No_thanks");
        map.Game.Run(1);
        // Refusing to pay leaves everything as it was: no purchase counted, no money gone, and the
        // map not yet told to go on. The offer must still be there for the second try.
        Assert.Equal((0, 0, Money), (Player.currency.TotalBuyIAP, goOn, VillageBank.Purse));
        map.Game.Press(Key.Back);
        map.Game.Run(1);

        map.Game.Tap("Buy");
        map.Game.Run(1);
        map.Game.Tap("Pay/Buy");
        map.Game.Run(1);
        Assert.Equal(1, Player.currency.TotalBuyIAP);
        Assert.True(Player.currency.CurrentGem > 0 && VillageBank.Purse < Money);
        Assert.False(feature.CanShowButton!());
        // The map still waits after the purchase, although the offer's own screen has closed.
        Assert.Equal(0, goOn);
        Assert.False(MapFixture.IsOpen("Map/UI" + name));
    }

    [Fact]
    public void Once_an_offer_is_over_its_price_no_longer_calls()
    {
        using var map = Open();
        // The result is dropped: the call is made for its effect, so that the offer is running
        // when it opens.
        MapFeatures.Get("SpecialOffer").CanAutoShowPopup!();
        MapFeatures.Get("SpecialOffer").Open();
        map.Game.Run(1);
        Assert.Equal(ButtonColour.Green, Colour());
        TimeUtils.SyncServerTime(TimeUtils.GetStableServerTime().AddDays(30));
        map.Game.Run(1);
        Assert.Equal(ButtonColour.Off, Colour());

        // The last price that is switched on belongs to the screen opened last.
        ButtonColour Colour() => ((PushButton)map.Game.World.Roots.SelectMany(static root => root.FindAll<MarketPrice>()).Last(static price => price.IsOn).Object).Colour;
    }

    [Fact]
    public void Great_deals_that_have_ended_before_the_player_say_so_until_he_comes_back_for_the_next()
    {
        using var map = Open();
        var feature = MapFeatures.Get("GreatDeals");
        feature.Open();
        map.Game.Run(1);
        // Two seconds are left and the game runs for five, so the step ends while the player is
        // looking at it.
        TimeUtils.SyncServerTime(TimeUtils.GetStableServerTime().AddSeconds(GreatDealsManager.GetTimeCountDown() - 2));
        map.Game.Run(5);
        // The next step is already counting down, yet the open screen says that the deal has
        // ended. The new time appears after closing and opening again.
        Assert.True(GreatDealsManager.GetTimeCountDown() > 60);
        Assert.Equal(I18nExtension.GetTextI18n("Offer/Ended"), Shown());
        map.Game.Press(Key.Back);
        map.Game.Run(1);
        feature.Open();
        map.Game.Run(1);
        Assert.NotEqual(I18nExtension.GetTextI18n("Offer/Ended"), Shown());

        // Single makes the test fail if no offer is open, or more than one.
        static string Shown() => UIController.Instance.OpenPopups.Select(static screen => screen.Get<OfferController>()).OfType<OfferController>().Single().txtTime.Text;
    }

    [Fact]
    public void The_shop_doubles_the_first_purchase_and_sells_coins_for_gems()
    {
        using var map = Open();
        UIController.Instance.InitUIStore("", static shop => shop.OpenStoreGems(0));
        map.Game.Run(3);
        map.Game.Tap("lumaren.gem01");
        map.Game.Run(1);
        map.Game.Tap("Pay/Buy");
        map.Game.Run(1);
        var gems = GameConfigManager.Instance.tableStore.Gem[0].ListReward[0];
        // The first purchase gives twice the gems of the table, and 10 of the 1000 are paid.
        Assert.Equal((2 * gems, 1, Money - 10), (Player.currency.CurrentGem, Player.currency.TotalBuyIAP, VillageBank.Purse));
        Assert.False(StoreController.Instance!.objFP.Active);

        var coins = GameConfigManager.Instance.tableStore.Coin[0];
        // Pays without a tap. The coins started at 0, so the player must now have just what the
        // table gives.
        Assert.True(new GemPurchase(coins.Rewards[0], coins.PriceGem, "", "", "").Pay());
        Assert.Equal((2 * gems - coins.PriceGem, coins.ListReward[0]), (Player.currency.CurrentGem, MapFixture.Progress.CurrentCoin));
    }

    [Fact]
    public void Whoever_lacks_coins_sees_few_that_are_enough_and_medals_stand_beside_them()
    {
        using var map = Open();
        var products = GameConfigManager.Instance.tableStore;
        // Exactly the amount of the second pack is asked for, so the list must begin with that one
        // and leave out the first.
        var least = products.Coin[1].ListReward[0];
        UIController.Instance.InitUIStore("", shop => shop.OpenStoreCoins(least));
        // The shop has read its products anew.
        GameConfigManager.Instance.tableStore.SeasonPassStore = [new() { Bundle = "medals", ListRewardID = [(int)REWARD_TYPE.POINT_SSP], ListReward = [50] }];
        StoreController.Instance!.InitSSPPointItems();
        map.Game.Run(3);
        var names = StoreController.Instance.Object.FindAll<ScrollItem>().Select(static item => item.Object.Children[0]).OfType<GoodsTile>().Select(static tile => tile.Name).ToList();
        // Three coin packs from the second on, then the free one, the button for more, and the
        // medals added above.
        Assert.Equal([.. products.Coin.Skip(1).Take(3).Select(static item => item.Name), products.FreeGem[0].Name, "More", "medals"], names);
        map.Game.Tap("More");
        map.Game.Run(1);
        Assert.True(StoreController.Instance.isShowFull);
    }

    [Theory]
    [InlineData(1280)]
    [InlineData(1728)]
    public void The_lit_tab_is_the_one_whose_goods_are_in_sight(int width)
    {
        using var map = Open();
        map.Game.World.Resize(width, 720);
        UIController.Instance.InitUIStore("", static shop => shop.UpdateUIFull(StoreTab.Coins));
        map.Game.Run(4);
        Assert.Equal(StoreTab.Coins, StoreController.Instance!.SeenTab);
        var page = StoreController.Instance.Object.FindAll<ScrollView>().Single();
        // The tab is read right after each jump, without running the game, so it must follow from
        // the position itself. Going there and back twice shows that it doesn't stick.
        foreach (var (place, tab) in new[] { (0, StoreTab.Gems), (1, StoreTab.Coins), (0, StoreTab.Gems), (1, StoreTab.Coins) })
        {
            page.HorizontalPosition = place;
            Assert.Equal(tab, StoreController.Instance.SeenTab);
        }
        // Whoever can't pay for coins sees where there are gems.
        StoreController.Instance.ShowGems();
        map.Game.Run(2);
        Assert.Equal((0, StoreTab.Gems), (page.HorizontalPosition, StoreController.Instance.SeenTab));
    }

    [Fact]
    public void Who_hangs_on_keeps_the_offer_when_its_end_was_damaged()
    {
        using var map = Open();
        // This can't be read as a date. The offer must then get a new end, at least an hour away
        // and no later than its usual time, and still run out after two days.
        Player.iap.SetString("DontGiveUp_time", "soon");
        Assert.True(DontGiveUpManager.CanShowButton());
        Assert.InRange(DontGiveUpManager.Offer.SecondsLeft(), 3600, DontGiveUpManager.Offer.Item()!.Time);
        TimeUtils.SyncServerTime(TimeUtils.GetStableServerTime().AddDays(2));
        Assert.False(DontGiveUpManager.CanShowButton());
    }

    [Theory]
    [InlineData("", false)]
    [InlineData("UIEditProfile", true)]
    public void The_starter_pack_follows_once_whoever_comes_back_from_his_profile(string noted, bool follows)
    {
        using var map = Open();
        GameSetting.Open_IAP_StarterPack = 1;
        // The second round makes the same note again, and still the pack must not follow a second
        // time.
        foreach (var isFirst in (bool[])[true, false])
        {
            GameSetting.CurrentStepAutoStarterPack = noted;
            UIController.Instance.InitUIEditProfile();
            map.Game.Run(1);
            UIController.Instance.CloseCurrentPopup();
            map.Game.Run(1);
            Assert.Equal(follows && isFirst, MapFixture.IsOpen("Map/UIStarterPack"));
            UIController.Instance.ClearAllPopWindows();
        }
    }

    private static MapFixture Open()
    {
        var map = new MapFixture(level: 50, isRevealed: true, hospital: 2, hasOffers: true);
        MapFixture.Progress.CurrentCoin = 0;
        IAPController.Service = new VillageBank();
        IAPController.DoInit();
        UIController.Instance.ClearAllPopWindows();
        map.Game.Run(1);
        // Cleared once more, because the map may have opened offers by itself during the second
        // before.
        UIController.Instance.ClearAllPopWindows();
        // Offers may have shown themselves already.
        SpecialOfferManager.TimeCoolDown.Clear();
        SpecialOfferManager.ResetData();
        StarterPackManager.ResetData();
        NewBeginningManager.ResetData();
        // Keep this reading before the next line, so that the amount set there is what stays in
        // the purse.
        _ = VillageBank.Purse;
        Player.common.SetInt("PlayMoney", Money);
        return map;
    }
}
