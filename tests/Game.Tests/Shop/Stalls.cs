using Lumaren.Game.Tests.LevelScreens;
using Lumaren.Game.Tests.Map;

namespace Lumaren.Game.Tests.Shop;

/// <summary>All places that sell something for money, and how a player comes there.</summary>
internal static class Stalls
{
    private static readonly TimedOffer[] s_offers = [StarterPackManager.Offer, NewBeginningManager.Offer, SpecialOfferManager.Offer];

    /// <summary>Opens a place.</summary>
    /// <param name="place">A screen, or the name of an offer, to which its button on the map leads.</param>
    /// <param name="product">What will be bought there. Of offers, only this one stands.</param>
    public static (HeadlessGame Game, IDisposable Owner) Open(string place, string product) => place switch
    {
        "Rescue" => OpenLevel(_ => AskForHelp(product)),
        "Lost level" => OpenLevel(level =>
        {
            SaveMePackManager.IDPack = product[^1] - '0';
            level.End(isWon: false);
        }),
        _ => OpenMap(place, product),
    };

    private static (HeadlessGame, IDisposable) OpenMap(string place, string product)
    {
        var map = new MapFixture(level: 50, isRevealed: true, hospital: 2, hasOffers: true);
        GameSetting.TotalBuyIAP = product == "starter2" ? 10 : 0;
        GameSetting.streakLoseDontGiveUp1 = 2;
        map.Game.Run(1);
        UIController.Instance.ClearAllPopWindows();
        OfferOnly(product);
        map.Game.Run(1);
        switch (place)
        {
            case "Shop":
                UIController.Instance.InitUIStore("");
                break;
            case "Missing gems":
                UIController.Instance.InitUIStoreSmall(1);
                break;
            case "Missing coins":
                UIController.Instance.InitUIStoreSmallCoin(100_000, null);
                break;
            case "No lives":
                HeartController.SetNumHeart(0);
                UIController.Instance.InitUILostHeart();
                break;
            case "Calendar":
                MapFeatures.DailyBonus.Open();
                break;
            case "Gift ladder":
                UIController.Instance.OpenPopupWindows("Prefabs/UI/Map/UIDailyAds");
                break;
            case "Daily gift":
                MapFeatures.Get("DailyReward").Open();
                break;
            case "Tasks":
                MapFeatures.Get("Happiness").Open();
                break;
            default:
                MapFixture.Buttons.ShowFeature(place);
                map.Game.Run(0.5);
                map.Game.TapAt(map.Game.World.Camera.ToWindow(MapFixture.Buttons.ButtonOf(place).Position));
                break;
        }
        return (map.Game, map);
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
        foreach (var offer in s_offers.Where(offer => offer.Item()?.Bundle != "lumaren." + product))
        {
            offer.SaveData();
        }
    }
}
