/*
 * Goes through the places that sell something and buys there by tapping, to prove that what is
 * written beside a price is what the player gets. Each row of All names a place and its products;
 * Stalls.Open brings up the place, and Buy then refuses, pays and repeats the answer for each
 * product. TapInSight turns the shop until a button can be reached, and Belongings and Owned take
 * stock before and after. A last check compares the price dictionary with all these lists, so that
 * no product is forgotten.
 */
using System.Globalization;

namespace Lumaren.Game.Tests.Shop;

/// <summary>Everything that is sold for money is bought by taps, as players do it, in each place that sells it.</summary>
public sealed class StallTests
{
    /// <summary>
    /// Has to cover the longest row, which buys eleven products one after another.
    /// </summary>
    private const int Money = 5000;

    /// <summary>Nobody sells these yet.</summary>
    private static readonly string[] s_later = ["revive01", "revive02", "noads0", "treasure1", "treasure2"];

    /// <summary>Season and fashion week sell these, and have tests of their own.</summary>
    private static readonly string[] s_inSeason = ["goldpass", "goldpassplus", "bonuspass", "hellosummer01", "hellosummer02", "fashion1", "fashion2", "emerald1", "emerald2"];

    /// <summary>What each place sells. A place is a screen, or an offer to which its button on the map leads.</summary>
    public static TheoryData<string, string> All => new()
    {
        { "SpecialOffer", "specialoffer" },
        { "StarterPack", "starter1" },
        { "StarterPack", "starter2" },
        { "NewBeginning", "newbeginning" },
        { "DontGiveUp", "dontgiveup" },
        { "NeverGiveUp", "nevergiveup" },
        { "GreatDeals", "greatdeals1" },
        { "GreatDeals", "greatdeals2" },
        { "GreatDeals", "greatdeals3" },
        { "PickOneOffer", "pickone1" },
        { "PickOneOffer", "pickone2" },
        { "PickOneOffer", "pickone3" },
        { "PickOneOffer", "pickone4" },
        { "NoAds", "noads1" },
        { "NoAds", "noads2" },
        { "NoAds", "noads3" },
        { "NoAds", "noads4" },
        { "BlackFriday", "blackfriday1" },
        { "BlackFriday", "blackfriday2" },
        { "BlackFriday", "blackfriday3" },
        { "BlackFriday", "blackfriday4" },
        { "CyberMonday", "cybermonday1" },
        { "CyberMonday", "cybermonday2" },
        { "PiggyBank", "piggybank" },
        { "Shop", "specialoffer pack01 pack02 pack03 pack04 gem01 gem02 gem03 gem04 gem05 gem06" },
        { "Shop", "pickone" },
        { "Shop", "greatdeals1" },
        { "Shop", "cybermonday1" },
        { "Shop", "starter1" },
        { "Shop", "newbeginning" },
        { "Missing gems", "gem01" },
        { "Missing coins", "packcoin01 packcoin02 packcoin03" },
        { "Calendar", "specialoffer pack01" },
        { "Daily gift", "starter1" },
        { "Daily gift", "greatdeals1" },
        { "Gift ladder", "newbeginning" },
        { "Tasks", "specialoffer" },
        { "Tasks", "pickone" },
        { "No lives", "pack01" },
        { "Rescue", "survival01" },
        { "Rescue", "survival02" },
        { "Rescue", "survival03" },
        { "Lost level", "saveme01" },
        { "Lost level", "saveme02" },
        { "Lost level", "saveme03" },
    };

    private static DataModel Player => DataManager.GetDataModel();

    [Theory]
    [MemberData(nameof(All))]
    public void A_place_gives_what_it_shows_once_and_takes_nothing_for_nothing(string place, string products)
    {
        // The place is opened for the first product of the row; the others must be for sale there
        // too.
        var (game, owner) = Stalls.Open(place, products.Split(' ')[0]);
        using var _ = owner;
        var teller = new Teller();
        IAPController.Service = teller;
        IAPController.DoInit();
        Player.common.SetInt("PlayMoney", Money);
        foreach (var (index, product) in products.Split(' ').Index())
        {
            // The reward of the purchase before has to be claimed, or its window would cover the
            // next button.
            if (index > 0)
            {
                game.Run(2);
                game.Tap("Common/Claim");
            }
            game.Run(3);
            Buy(game, teller, "lumaren." + product);
        }
    }

    [Fact]
    public void What_costs_gems_is_paid_once_and_never_with_gems_that_are_missing()
    {
        var (game, owner) = Stalls.Open("Shop", "");
        using var _ = owner;
        game.Run(3);
        var shop = GameConfigManager.Instance.tableStore;
        foreach (var item in shop.Coin.Concat(shop.Heart))
        {
            var (goods, kind) = (item.ListReward[0], (REWARD_TYPE)item.ListRewardID[0]);
            // Each item is tried with one gem too few, which must buy nothing, and then with
            // exactly its price, which must leave 0.
            foreach (var (gems, bought) in new[] { (item.PriceGem - 1, 0), (item.PriceGem, 1) })
            {
                (Player.currency.CurrentGem, var before) = (gems, Owned(kind));
                TapInSight(game, () => game.World.Roots.SelectMany(static root => root.FindAll<Button>()).Last(button => button.Object.Name == item.Name).Object);
                game.Run(2);
                Assert.Equal(gems - bought * item.PriceGem, Player.currency.CurrentGem);
                // Endless hearts are counted in seconds and run down while the game runs, so up to
                // 4 may be missing. There may never be more than was sold.
                Assert.InRange(Owned(kind) - before, bought * goods - 4, bought * goods);
            }
        }
    }

    [Fact]
    public void A_double_click_buys_once()
    {
        var (game, owner) = Stalls.Open("Shop", "");
        using var _ = owner;
        game.Run(3);
        var (item, gems) = (GameConfigManager.Instance.tableStore.Coin[0], 1000);
        Player.currency.CurrentGem = gems;
        // Looks the button up anew on each call, because its place may have changed since the last
        // tap.
        SceneObject Find() => game.World.Roots.SelectMany(static root => root.FindAll<Button>()).Last(button => button.Object.Name == item.Name).Object;
        TapInSight(game, Find);
        Assert.Equal(gems - item.PriceGem, Player.currency.CurrentGem);
        game.TapAt(game.World.Camera.ToWindow(Find().Position));
        game.Run(0.15);
        // Only 0.15 seconds lie between these two taps, so they count as one purchase. With the
        // single tap before them that makes two prices, not three.
        game.TapAt(game.World.Camera.ToWindow(Find().Position));
        game.Run(1);
        Assert.Equal(gems - 2 * item.PriceGem, Player.currency.CurrentGem);
    }

    [Fact]
    public void The_coin_beside_the_play_money_tells_when_more_comes()
    {
        var (game, owner) = Stalls.Open("Shop", "");
        using var _ = owner;
        game.Run(3);
        game.TapAt(game.World.Camera.ToWindow(((Counter)StoreController.Instance!.Object.Find("Counter")!).Icon.Position));
        Assert.True(UIController.Instance.showingBubbleReward);
    }

    [Fact]
    public void Every_product_is_sold_somewhere()
    {
        using var game = HeadlessGame.Start();
        var sold = All.SelectMany(static row => ((string)row[1]).Split(' ')).Concat(s_later).Concat(s_inSeason).Select(static product => "lumaren." + product);
        // A product that is new in the price dictionary fails here until it is added to All,
        // s_later or s_inSeason.
        Assert.Empty(ConnectDB.dictPriceIAP.Keys.Except(sold));
    }

    /// <summary>
    /// Reads the promise first, then says no, then pays. The purse and the belongings are noted at
    /// the start, so each step is measured against the same state.
    /// </summary>
    private static void Buy(HeadlessGame game, Teller teller, string product)
    {
        var (purse, owned) = (VillageBank.Purse, Belongings());
        teller.IsAsleep = true;
        Tap(game, product);
        // The tap before has turned the shop until the product is in sight. The texts are read now
        // because the offer may be gone after the purchase.
        var promised = Promise(ButtonOf(game, product));
        teller.IsAsleep = false;

        Tap(game, product);
        game.Tap("Pay/No_thanks");
        game.Run(1);
        Assert.Equal(purse, VillageBank.Purse);
        // Saying no must leave every kind of goods as it was, not only the money.
        Assert.Equal(owned, Belongings());
        game.Tap("Common/OK");
        game.Run(1);

        Tap(game, product);
        game.Tap("Pay/Buy");
        // Kept short, so that goods that run by the second lose hardly any before they are
        // counted.
        game.Run(0.1);
        Assert.Equal(promised.Price, purse - VillageBank.Purse);
        foreach (var goods in teller.Goods)
        {
            var type = (REWARD_TYPE)goods.type;
            // Being free of ads has no amount to look for in the texts; only its possession is
            // checked below.
            if (type != REWARD_TYPE.NO_ADS)
            {
                Assert.Contains(Plain(GameUtils.GetRewardQuantityFormat(type, goods.quantity)), promised.Texts);
            }
            // One may be missing, for the second that an endless heart has lost meanwhile.
            Assert.InRange(Owned(type) - owned.GetValueOrDefault(type), goods.quantity - 1, goods.quantity);
        }
        var after = Belongings();
        // The store reports success once more, and nothing may be given again.
        teller.LateAnswer!(null);
        Assert.Equal(after, Belongings());
    }
    private static void Tap(HeadlessGame game, string product) => TapInSight(game, () => ButtonOf(game, product));

    /// <summary>Taps a button. The shop is turned until it is in sight.</summary>
    private static void TapInSight(HeadlessGame game, Func<SceneObject> find)
    {
        var camera = game.World.Camera;
        // The button must be at least 60 from either side: in a window 1000 wide, between 60 and
        // 940. The position is asked again on each round, since every notch moves it.
        for (var notches = 0; camera.ToWindow(find().Position).X is var place && (place < 60 || place > camera.Window.X - 60); notches++)
        {
            // Ends the search with a message when turning does not help, instead of looping
            // forever.
            Assert.True(notches < 100, $"{find().Name} is out of reach.");
            // A button too far left is brought in by turning up, one too far right by turning
            // down.
            game.World.Input.Post(new PointerEvent(PointerAction.Wheel, camera.Window / 2, place < 60 ? 1 : -1));
            game.Run(0.1);
        }
        game.TapAt(camera.ToWindow(find().Position));
        game.Run(1);
    }

    /// <summary>
    /// Only buttons in the active scene count, and the last match is taken when several sell the
    /// same product. Finding none throws, so a missing offer fails with the product's name.
    /// </summary>
    private static SceneObject ButtonOf(HeadlessGame game, string product) =>
        game.World.Roots.SelectMany(static root => root.FindAll<MarketPrice>()).LastOrDefault(price => price.Object.ActiveInScene && price.Item?.Bundle == product)?.Object
        ?? throw new InvalidOperationException($"Nothing here sells {product}.");

    /// <summary>What is written around a button, and the price on it.</summary>
    private static (IReadOnlyCollection<string> Texts, int Price) Promise(SceneObject button) =>
        ([.. button.Parent!.FindAll<Label>().Select(static label => Plain(label.Text))], int.Parse(((PushButton)button).Label.Text, CultureInfo.InvariantCulture));

    /// <summary>Large numbers are written with or without a comma.</summary>
    private static string Plain(string text) => text.Replace(",", "", StringComparison.Ordinal);

    private static Dictionary<REWARD_TYPE, int> Belongings() =>
        Enum.GetValues<REWARD_TYPE>().ToDictionary(static type => type, Owned);

    /// <summary>
    /// Goods without a case of their own are looked up as the boost of the same name, whatever its
    /// upper and lower case; where there is none the answer is 0. For endless hearts the running
    /// and the backed-up seconds are added together.
    /// </summary>
    private static int Owned(REWARD_TYPE type) => type switch
    {
        REWARD_TYPE.COIN => DataManager.Instance.GetWorldmapCoin(GameSetting.IDWorldMap),
        REWARD_TYPE.GEM => Player.currency.CurrentGem,
        REWARD_TYPE.INFINITY_HEART => HeartController.GetTotalTimeRemainInfinity() + HeartController.TimeSecondsInfinityBackup,
        REWARD_TYPE.NO_ADS => Player.iap.GetInt("No_ads"),
        REWARD_TYPE.SKIP_LEVEL => Player.iap.GetInt("RewardSkip"),
        _ => Enum.TryParse<BOOST_TYPE>(type.ToString(), ignoreCase: true, out var boost) ? Player.currency.GetBoost(boost) : 0,
    };
}
