/*
 * Tests purchases with play money and the small shop where missing coins are paid in gems. Open
 * gives most tests a map at level 4 with a new VillageBank, and Buy and TapTwice work the windows;
 * afterwards the gems, coins, number of purchases and play money are compared. Where the moment of
 * an answer matters, SlowStore stands behind IAPController and keeps the callbacks until the test
 * calls them. Progress and purse are static, so a test sets its balances after its map exists and
 * disposes of the map at the end.
 */
using Lumaren.Game.Tests.LevelScreens;
using Lumaren.Game.Tests.Map;

namespace Lumaren.Game.Tests.Shop;

public sealed class PurchaseTests
{
    private static DataCurrency Purse => DataManager.GetDataModel().currency;

    private static StoreItemData Gems => GameConfigManager.Instance.tableStore.Gem[0];

    [Fact]
    public void Play_money_buys_gems_twice_as_many_the_first_time_and_each_day_brings_more()
    {
        using var map = Open();
        Assert.Equal(10, VillageBank.Purse);
        Buy(map, "Pay/Buy");
        // The pack takes all 10 of the play money, and its gems are doubled because Buy sets
        // DoublesFirst and nothing was bought before.
        Assert.Equal((40, 1, 0), (Purse.CurrentGem, Purse.TotalBuyIAP, VillageBank.Purse));

        // The reward has to be claimed before the second purchase, or its window would still be
        // open.
        map.Game.Run(6);
        map.Game.Tap("Common/Claim");
        map.Game.Run(2);
        Buy(map, "Pay/Buy");
        // The purse is empty now, so the same answer changes nothing and leads to a warning.
        Assert.Equal((40, 1, 0), (Purse.CurrentGem, Purse.TotalBuyIAP, VillageBank.Purse));
        Assert.True(MapFixture.IsOpen("Map/UIWarning"));
    }

    [Fact]
    public void Packs_beside_other_screens_have_the_seal_of_the_first_purchase_only_until_then()
    {
        using var map = Open();
        var panel = new BestOfferPanel(default, static () => { });
        World.Place(new ScreenCanvas("Stall") { panel });
        foreach (var (purchases, seals) in ((int, string[])[])[(0, ["x2"]), (1, [])])
        {
            Purse.TotalBuyIAP = purchases;
            // The panel is kept over both rounds, so RefreshPack has to take the seal away again
            // once the count of purchases is 1.
            panel.RefreshPack();
            Assert.Equal(seals, panel.Children.OfType<SaleTag>().Where(static seal => seal.Active).Select(static seal => seal.FindAll<Label>().Single().Text));
        }
    }

    [Theory]
    [InlineData(0, 10)]
    [InlineData(1, 20)]
    [InlineData(4, 50)]
    [InlineData(400, 310)]
    public void Each_day_brings_play_money_also_if_the_player_was_away(int days, int money)
    {
        using var map = Open();
        Assert.Equal(10, VillageBank.Purse);
        TimeUtils.SyncServerTime(TimeUtils.GetStableServerTime().AddDays(days));
        // Ten come for each day on top of the first ten: 4 days make 50. After 400 days it is 310,
        // as much as 30 days bring. The purse is read twice because a second look must not pay the
        // same days again.
        Assert.Equal((money, money), (VillageBank.Purse, VillageBank.Purse));
    }

    [Fact]
    public void Play_money_comes_also_while_nobody_looks_and_none_for_a_clock_that_was_set_back()
    {
        using var map = Open();
        // 17 days bring 170 to the first 10, which makes 180. Going back one day from there must
        // neither add nor take anything.
        foreach (var days in (int[])[17, -1])
        {
            TimeUtils.SyncServerTime(TimeUtils.GetStableServerTime().AddDays(days));
            Assert.Equal(180, VillageBank.Purse);
        }
    }

    /// <summary>A tab that is tapped too early stays closed, and the open one stays lit.</summary>
    [Fact]
    public void The_tab_of_what_is_seen_is_lit()
    {
        using var map = Open();
        UIController.Instance.InitUIStore(null);
        map.Game.Run(2);
        map.Game.Tap("Shop/Tab_boosts");
        // No time passes between the two taps, so this one comes too early and the boosts stay
        // open.
        map.Game.Tap("Shop/Tab_coins");
        map.Game.Run(1);
        Assert.NotNull(StoreController.Instance!.BoostAt(0));
        Assert.Equal("ui/tab-open", StoreController.Instance!.Object.Find("Shop/Tab_boosts")!.Get<Frame>()!.Picture!.Name);
    }

    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void Whoever_says_no_or_finds_the_market_closed_keeps_everything(bool isClosed, bool asks)
    {
        using var map = Open();
        IAPController.Service = new VillageBank { Fails = isClosed };
        new StorePurchase(Gems, "", "", "").Start();
        map.Game.Run(1);
        // A closed market is noticed before the player is asked, so the pay card appears only when
        // the market works.
        Assert.Equal(asks, MapFixture.IsOpen("Map/UIPayCard"));
        if (asks)
        {
            map.Game.Tap("Pay/No_thanks");
            map.Game.Run(1);
        }
        Assert.Equal((0, 0, 10), (Purse.CurrentGem, Purse.TotalBuyIAP, VillageBank.Purse));
        // Both ways end with a warning, and nothing has been given, counted or taken.
        Assert.True(MapFixture.IsOpen("Map/UIWarning"));
    }

    /// <summary>A price has its sign, commas, and two figures or more.</summary>
    [Theory]
    [InlineData(1.99, "USD", "$1.99")]
    [InlineData(0.5, "EUR", "€0.50")]
    [InlineData(5, "VND", "₫05")]
    [InlineData(25000, "VND", "₫25,000")]
    [InlineData(12345.6, "CLF", "CLF12,345.60")]
    [InlineData(1200, "AED", "د.إ.\u200f1,200")]
    [InlineData(5, null, "5")]
    public void Prices_are_read_as_the_store_names_them(double amount, string? currency, string text)
    {
        using var map = new MapFixture(level: 4);
        IAPController.Service = new SlowStore { Price = new((decimal)amount, currency) };
        IAPController.DoInit();
        var button = MarketPrice.Button(Gems, (260, 100), static () => { });
        World.Place(new ScreenCanvas("Stall") { button });
        // Without a currency the amount is play money, shown with the icon and a bare number. The
        // price must also be in priceDictionary under the bundle, as a float.
        Assert.Equal((text, currency is null, (float)amount), (button.Label.Text, button.ShowsIcon, GameSetting.priceDictionary[Gems.Bundle]));
    }

    [Fact]
    public void A_late_answer_pays_only_for_its_own_product()
    {
        using var map = Open();
        var service = new SlowStore();
        IAPController.Service = service;
        var bought = "";
        IAPController.BuyProductID("lumaren.gem01", "", TYPE_POPUP.CLICK_OPEN, [], () => bought += "1");
        IAPController.BuyProductID("lumaren.gem02", "", TYPE_POPUP.CLICK_OPEN, [], () => bought += "2");
        // The second purchase has begun by now, so the answer to the first comes too late and must
        // not pay. Null means that the purchase succeeded.
        service.Answers[0](null);
        service.Answers[1](null);
        // The same answer once more must not pay a second time.
        service.Answers[1](null);
        Assert.Equal("2", bought);
    }

    /// <summary>Hasty fingers tap before the button has gone.</summary>
    [Fact]
    public void Two_quick_taps_pay_once()
    {
        using var map = Open();
        new StorePurchase(Gems, "", "", "").Start();
        map.Game.Run(1);
        TapTwice(map, "Pay/Buy");
        Assert.Equal((Gems.ListReward[0], 1, 0), (Purse.CurrentGem, Purse.TotalBuyIAP, VillageBank.Purse));
        // The reward window of the first half would lie over the small shop.
        UIController.Instance.ClearAllPopWindows();

        (MapFixture.Progress.CurrentCoin, Purse.CurrentGem) = (100, 10);
        var paid = new List<int>();
        UIController.Instance.InitUIStoreSmallCoin(370, paid.Add, "");
        map.Game.Run(1);
        TapTwice(map, "Shop/Convert");
        // 370 coins are wanted and 100 are there. The 100 go, 5 gems stand in for the other 270,
        // and the callback has run once.
        Assert.Equal((0, 5, 1), (MapFixture.Progress.CurrentCoin, Purse.CurrentGem, paid.Count));
    }

    [Fact]
    public void Packs_come_into_sight_also_over_a_level_that_stands_still()
    {
        using var level = new RunningLevel(level: 25);
        // With the level paused, the packs must still grow to full size, so their entrance may not
        // depend on the level's own time.
        GameController.Instance!.PauseGame();
        UIController.Instance.InitUIStoreSmall(5, "");
        level.Game.Run(1);
        Assert.All(StoreSmallController.Instance!.Object.Find("Packs")!.Children, static pack => Assert.Equal(Vector2.One, pack.LocalScale));
    }

    [Fact]
    public void Missing_coins_are_paid_in_gems_and_complete_what_was_wanted()
    {
        using var map = Open();
        (MapFixture.Progress.CurrentCoin, Purse.CurrentGem) = (100, 10);
        var paid = 0;
        UIController.Instance.InitUIStoreSmallCoin(370, coins => paid = coins, "");
        map.Game.Run(1);
        map.Game.Tap("Shop/Convert");
        // The callback is told the coins that were really taken, 100, and not the price of 370.
        Assert.Equal((0, 5, 100), (MapFixture.Progress.CurrentCoin, Purse.CurrentGem, paid));
    }

    /// <summary>Somebody has 10 gems, and wants something for 370 coins.</summary>
    [Theory]
    [InlineData(100, "Shop/Convert", "5", 0, 5)]
    [InlineData(400, "Shop/Upgrade_now", "370", 30, 10)]
    public void Beside_a_price_stands_what_it_does_and_a_tap_there_pays_it_once(int coins, string words, string price, int coinsLeft, int gemsLeft)
    {
        using var map = Open();
        (MapFixture.Progress.CurrentCoin, Purse.CurrentGem) = (coins, 10);
        var paid = new List<int>();
        UIController.Instance.InitUIStoreSmallCoin(370, paid.Add, "");
        map.Game.Run(1);
        // Single fails if both ways to pay are offered, or none.
        var button = Assert.Single(StoreSmallController.Instance!.Object.Find("Ways")!.Children.OfType<PushButton>(), static button => button.Active);
        Assert.Equal((words, price), (StoreSmallController.Instance.txtDeed.Term, button.Label.Text));
        // The words beside the button are tapped, not the button itself. They must pay too, and
        // only once.
        TapTwice(map, "Deed");
        Assert.Equal((coinsLeft, gemsLeft, 1), (MapFixture.Progress.CurrentCoin, Purse.CurrentGem, paid.Count));
    }

    /// <summary>A letter may bring coins, and another device may take them.</summary>
    [Fact]
    public void A_price_that_has_changed_meanwhile_is_shown_before_it_is_paid()
    {
        using var map = Open();
        var paid = new List<int>();
        (MapFixture.Progress.CurrentCoin, Purse.CurrentGem) = (100, 10);
        UIController.Instance.InitUIStoreSmallCoin(370, paid.Add, "");
        map.Game.Run(1);
        var shop = StoreSmallController.Instance!;
        Assert.Equal("5", shop.txtPriceGem.Text);
        // The window still says 5 gems. With 300 coins only 70 are missing, so the tap shows the
        // new price of 1 and pays nothing.
        TapWith(coins: 300, "Shop/Convert");
        Assert.Equal("1", shop.txtPriceGem.Text);
        // 400 coins are enough, so the tap on the old button only brings up the one that pays in
        // coins.
        TapWith(coins: 400, "Shop/Convert");
        Assert.True(shop.btnUpgrade.Active);
        // The coins are gone again, and the window has to turn back to gems without taking any.
        TapWith(coins: 100, "Shop/Upgrade_now");
        Assert.Equal((true, 10), (shop.btnConvert.Active, Purse.CurrentGem));
        Assert.Empty(paid);

        // Changes the coins behind the open window, taps, and makes sure that the tap took none of
        // them.
        void TapWith(int coins, string button)
        {
            MapFixture.Progress.CurrentCoin = coins;
            map.Game.Tap(button);
            map.Game.Run(2);
            Assert.Equal(coins, MapFixture.Progress.CurrentCoin);
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Where_a_robot_makes_the_beds_the_shop_does_not_offer_to_make_them(bool hasRobot)
    {
        const int FreshBeds = 6;
        using var map = new MapFixture(level: 30, isRevealed: true);
        GameData.SetDeviceAuto(GameConfigManager.Instance.upgradeData.AutoDevice[0].ID, hasRobot ? 1 : 0);
        Purse.CurrentGem = 100;
        UIController.Instance.InitUIStore(null, static shop => shop.OpenTabBoost());
        map.Game.Run(2);
        StoreController.Instance!.BoostAt(FreshBeds)!.ClickBuy();
        // One comparison covers both cases: with a robot the 100 gems must be untouched, and
        // without one the click must have cost some.
        Assert.Equal(hasRobot, Purse.CurrentGem == 100);
    }

    /// <summary>The first shoes are a gift. It waits for better tables, and no lesson leads there meanwhile.</summary>
    [Theory]
    [InlineData(0, 6)]
    [InlineData(-1, 6)]
    [InlineData(1, 0)]
    public void A_boost_of_which_there_are_none_costs_nothing(int amount, int reward)
    {
        using var map = new MapFixture(level: 30, isRevealed: true);
        var shoes = ConnectDB.dictBooster[6];
        (shoes.NumReward, shoes.ID_Reward, Purse.CurrentGem) = (amount, reward, 100);
        UIController.Instance.InitUIStore(null, static shop => shop.OpenTabBoost());
        map.Game.Run(2);
        // If the first click took the gift, the second would be the one to cost gems, so both are
        // tried.
        for (var clicks = 0; clicks < 2; clicks++)
        {
            StoreController.Instance!.BoostAt(2)!.ClickBuy();
        }
        // A gift needs an amount above zero and a reward other than 0; each row breaks one of the
        // two.
        Assert.Equal((100, false), (Purse.CurrentGem, BoostTile.HasGift));
        (shoes.NumReward, shoes.ID_Reward) = (1, (int)REWARD_TYPE.ROCKET);
        Assert.True(BoostTile.HasGift);
    }

    [Fact]
    public void With_the_first_purchase_the_map_takes_away_what_was_only_for_newcomers()
    {
        using var map = new MapFixture(level: 50, isRevealed: true, hospital: 2, hasOffers: true);
        map.Game.Run(1);
        MapFixture.Buttons.ShowFeatures();
        // The offer must be there first, or its absence after the purchase would prove nothing.
        Assert.True(MapFixture.Buttons.ButtonOf("GreatDeals").Active);
        // GiveFree hands over the goods without the pay card, yet it counts as the first purchase.
        new StorePurchase(Gems, "", "", "").GiveFree();
        Assert.False(MapFixture.Buttons.ButtonOf("GreatDeals").Active);
    }

    [Fact]
    public void Whoever_only_lacks_coins_pays_none_and_is_shown_the_shop()
    {
        using var map = Open();
        (MapFixture.Progress.CurrentCoin, Purse.CurrentGem) = (40, 10);
        UIController.Instance.InitUIStoreSmallCoin(100, null, "");
        var shop = StoreSmallController.Instance!;
        // No callback is given, so there is nothing to complete with gems. Although the player has
        // 10, only the way to the shop is offered.
        Assert.Equal((false, true, false), (shop.btnConvert.Active, shop.btnMore.Active, shop.txtDeed.Object.Active));
        map.Game.Run(1);
        map.Game.Tap("Shop/ToShop");
        map.Game.Run(2);
        Assert.Equal("ui/tab-open", StoreController.Instance!.Object.Find("Shop/Tab_coins")!.Get<Frame>()!.Picture!.Name);
    }

    /// <summary>
    /// The caller owns the map and has to dispose of it.
    /// </summary>
    private static MapFixture Open()
    {
        var map = new MapFixture(level: 4);
        IAPController.Service = new VillageBank();
        IAPController.DoInit();
        map.Game.Run(1);
        return map;
    }

    private static void TapTwice(MapFixture map, string button)
    {
        // The place is looked up once, before the first tap, because the button may be gone by the
        // second.
        var place = map.Game.PlaceOf(button);
        map.Game.World.Input.Post(new PointerEvent(PointerAction.Press, place));
        map.Game.World.Input.Post(new PointerEvent(PointerAction.Release, place));
        map.Game.TapAt(place);
        map.Game.TapAt(place);
        map.Game.Run(1);
    }

    private static void Buy(MapFixture map, string answer)
    {
        new StorePurchase(Gems, "", "", "") { DoublesFirst = true }.Start();
        map.Game.Run(1);
        map.Game.Tap(answer);
        map.Game.Run(1);
    }

    /// <summary>
    /// A store that never answers by itself. Buy only files the callback, so Answers follows the
    /// order of the purchases and a test can answer late, in any order or twice.
    /// </summary>
    private sealed class SlowStore : IPurchases
    {
        public List<Action<string?>> Answers { get; } = [];

        public ProductPrice Price { get; init; } = new(1);

        public ProductPrice? PriceOf(string product) => Price;

        public void Buy(string product, IReadOnlyList<GameRewardItem> goods, Action<string?> finished) => Answers.Add(finished);
    }
}
