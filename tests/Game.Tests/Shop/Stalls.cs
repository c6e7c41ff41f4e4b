/*
 * Brings a headless game to the place where a given product can be bought, and returns that game
 * with the fixture or level that owns it and is to be disposed of. Open takes one of two routes: a
 * running level for help within a level, and a prepared map for everything else. The map route
 * writes the shared static settings first, lets the game run, clears the windows, sells the offers
 * that are not wanted, and then opens the place. These steps depend on one another, because they
 * meet in static managers rather than in arguments.
 */
using System.Globalization;
using Lumaren.Game.Tests.LevelScreens;
using Lumaren.Game.Tests.Map;

namespace Lumaren.Game.Tests.Shop;

/// <summary>All places that sell something for money, and how a player comes there.</summary>
internal static class Stalls
{
    /// <summary>Sold to whoever has bought before.</summary>
    private static readonly string[] s_forBuyers = ["starter2", "noads3", "noads4", "blackfriday3", "blackfriday4", "cybermonday2"];

    /// <summary>
    /// OfferOnly sells these off unless their item is the wanted one. Great deals and pick-one
    /// offers are handled there separately.
    /// </summary>
    private static readonly TimedOffer[] s_offers = [StarterPackManager.Offer, NewBeginningManager.Offer, SpecialOfferManager.Offer];

    /// <summary>Opens a place.</summary>
    /// <param name="place">A screen, or the name of an offer, to which its button on the map leads.</param>
    /// <param name="product">What will be bought there. Of offers, only this one stands.</param>
    public static (HeadlessGame Game, IDisposable Owner) Open(string place, string product) => place switch
    {
        "Rescue" => OpenLevel(_ => AskForHelp(product)),
        "Lost level" => OpenLevel(level =>
        {
            // The last character of the product is the number of the pack, so '3' - '0' gives 3. A
            // product sold here must therefore end in a single digit.
            SaveMePackManager.IDPack = product[^1] - '0';
            level.End(isWon: false);
        }),
        _ => OpenMap(place, product),
    };

    private static (HeadlessGame, IDisposable) OpenMap(string place, string product)
    {
        var map = new MapFixture(level: 50, isRevealed: true, hospital: 2, hasOffers: true);
        // This goes by the whole name, unlike the checks by prefix below: "blackfriday3" gives 10,
        // a name missing from the list gives 0.
        GameSetting.TotalBuyIAP = s_forBuyers.Contains(product) ? 10 : 0;
        // Only whoever has never bought anything is offered great deals, and twice as much in the shop.
        DataManager.GetDataModel().currency.TotalBuyIAP = place is "Shop" or "Missing gems" || product.StartsWith("greatdeals", StringComparison.Ordinal) ? 0 : 1;
        GameSetting.streakLoseDontGiveUp1 = 2;
        GameSetting.Open_IAP_StarterPack = 1;
        GameSetting.countAdsInter = product.StartsWith("noads", StringComparison.Ordinal) ? 1 : 0;
        if (product.StartsWith("blackfriday", StringComparison.Ordinal) || product.StartsWith("cybermonday", StringComparison.Ordinal))
        {
            Celebrate();
        }
        map.Game.Run(1);
        // Whatever has opened by itself during the first second would lie over the place that is
        // opened below.
        UIController.Instance.ClearAllPopWindows();
        OfferOnly(product);
        // Lets the map take in what has been sold before its buttons are looked for.
        map.Game.Run(1);
        switch (place)
        {
            case "Shop":
                UIController.Instance.InitUIStore("");
                break;
            case "Missing gems":
                UIController.Instance.InitUIStoreSmall(1, "");
                break;
            case "Missing coins":
                UIController.Instance.InitUIStoreSmallCoin(100_000, null, "");
                break;
            case "No lives":
                HeartController.SetNumHeart(0);
                UIController.Instance.InitUILostHeart();
                break;
            case "Calendar":
                MapFeatures.DailyBonus.Open();
                break;
            case "Gift ladder":
                UIController.Instance.InitUIDailyAds();
                break;
            case "Daily gift":
                MapFeatures.Get("DailyReward").Open();
                break;
            case "NeverGiveUp":
                MapFeatures.Get(place).Open();
                break;
            case "Tasks":
                MapFeatures.Get("Happiness").Open();
                break;
            default:
                // Any other name is taken for that of an offer, which must have a button on the
                // map.
                TapMapButton(map.Game, place);
                break;
        }
        return (map.Game, map);
    }

    /// <summary>Its column shows three buttons, and the wheel brings the others.</summary>
    private static void TapMapButton(HeadlessGame game, string offer)
    {
        MapFixture.Buttons.ShowFeatures();
        game.Run(0.5);
        var (camera, button) = (game.World.Camera, MapFixture.Buttons.ButtonOf(offer));
        // Turns the wheel until the button is within 55 percent of the window's height. At a
        // height of 1000, a button at 700 is moved on and one at 550 is tapped. Ten notches are
        // the limit, so a button that does not move cannot hold the loop forever.
        for (var notches = 0; notches < 10 && camera.ToWindow(button.Position).Y > camera.Window.Y * 0.55f; notches++)
        {
            // The wheel acts at a point in the button's own column, at 40 percent of the height,
            // whether or not the button itself is in view.
            var column = camera.ToWindow(button.Position) with { Y = camera.Window.Y * 0.4f };
            game.World.Input.Post(new PointerEvent(PointerAction.Wheel, column, -1));
            game.Run(0.2);
        }
        game.TapAt(camera.ToWindow(button.Position));
    }

    private static (HeadlessGame, IDisposable) OpenLevel(Action<RunningLevel> open)
    {
        var level = new RunningLevel(level: 25);
        open(level);
        return (level.Game, level);
    }

    private static void AskForHelp(string product)
    {
        GameSetting.Mode = LevelMode.AgainstTheClock;
        GameController.Instance!.PauseGame();
        // Any product but the two named ones falls to PATIENCE.
        UIController.Instance.InitUINeedMore(product switch { "survival01" => DGU_TYPE.NMT, "survival02" => DGU_TYPE.NMC, _ => DGU_TYPE.PATIENCE });
    }

    /// <summary>Offers may have shown themselves already. All but one are sold.</summary>
    private static void OfferOnly(string product)
    {
        SpecialOfferManager.TimeCoolDown.Clear();
        SpecialOfferManager.ResetData();
        StarterPackManager.ResetData();
        NewBeginningManager.ResetData();
        DontGiveUpManager.Offer.CanAutoShowPopup();
        PiggyBankManager.Gem = PiggyBankManager.data.Rank1;
        // Bundles carry a prefix, so "starter2" is compared as "lumaren.starter2".
        foreach (var offer in s_offers.Where(offer => offer.Item()?.Bundle != "lumaren." + product))
        {
            // Calls what follows a successful purchase directly, so no bank takes part.
            offer.Sell(offer.Item()!, TYPE_POPUP.CLICK_OPEN).Bought!();
        }
        if (!product.StartsWith("pickone", StringComparison.Ordinal))
        {
            PickOneOfferManager.SaveData(1);
        }
        // Goes on two days at a time until the wanted pack is among the deals. The result of
        // CanShowButton is dropped; it is called for what it does to them. The product must be one
        // that turns up at some time, or the loop does not end.
        while (product.StartsWith("greatdeals", StringComparison.Ordinal) && !GreatDealsManager.Offer.Packs.Any(pack => pack.Bundle == "lumaren." + product))
        {
            TimeUtils.SyncServerTime(TimeUtils.GetStableServerTime().AddDays(2));
            GreatDealsManager.CanShowButton();
        }
    }

    private static void Celebrate()
    {
        GameSetting.Open_Holiday = 1;
        // Rewrites each row of the shared table so that it ends two days from the server's present
        // time. The invariant culture keeps the separators the same on every machine.
        foreach (var festival in GameConfigManager.Instance.tableOfferHoliday.datas)
        {
            (festival.Time_Start, festival.Time_End) = ("", TimeUtils.GetStableServerTime().AddDays(2).ToString("MM/dd/yyyy HH:mm:ss", CultureInfo.InvariantCulture));
        }
    }
}
