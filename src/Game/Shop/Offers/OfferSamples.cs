/*
 * Puts the game into a state in which an offer can be shown running, ended or in a later step.
 * Begin sets progress, settings and holiday dates, then asks the offer, which starts it;
 * LetTimePass moves the clock on. Both change state that the whole game shares, so a screen is
 * made or refreshed only after Begin.
 */
using System.Globalization;

namespace Lumaren.Game;

/// <summary>Examples of all offers: as they stand, and when their time is over.</summary>
internal static class OfferSamples
{
    /// <summary>
    /// The order gives the numbers of Ended, counted from 1: 7 takes index 6, the pick-one offer.
    /// Its Last must match the length.
    /// </summary>
    private static readonly TimedOffer[] s_all = [SpecialOfferManager.Offer, StarterPackManager.Offer, NewBeginningManager.Offer, DontGiveUpManager.Offer, NeverGiveUpManager.Offer, GreatDealsManager.Offer, PickOneOfferManager.Offer, BlackFridayManager.Offer, CyberMondayManager.Offer];

    [Template("Gallery/OfferEnded", Last = 9)]
    internal static SceneObject Ended(int number)
    {
        var offer = s_all[number - 1];
        Begin(offer);
        // Zero and negative both count as over. An offer of 45 days takes two jumps of 30.
        while (offer.SecondsLeft() > 0)
        {
            LetTimePass();
        }
        return OfferController.Make(offer);
    }

    /// <summary>The great deals come in steps, which look different.</summary>
    [Template("Gallery/GreatDeals", First = 2, Last = 3)]
    internal static SceneObject Step(int number)
    {
        // The number of packs tells the step. While there are too few, time jumps past the running
        // step and Begin asks again, so that the next can start.
        for (Begin(GreatDealsManager.Offer); GreatDealsManager.Offer.Packs.Count < number; Begin(GreatDealsManager.Offer))
        {
            LetTimePass();
        }
        return OfferController.Make(GreatDealsManager.Offer);
    }

    /// <summary>Players who live on ads see something else.</summary>
    [Template("Gallery/QuietForAd")]
    internal static SceneObject Quiet()
    {
        Begin(NoAdsManager.Offer);
        GameSetting._typeUser = TYPE_USER.IAA;
        return OfferController.Make(NoAdsManager.Offer);
    }

    /// <summary>The map has room for few of them at a time.</summary>
    [Template("Gallery/MapButtons")]
    internal static SceneObject Buttons()
    {
        var all = new Box("Buttons", (1100, 600)) { new Grid((132, 150), (18, 18)) { Columns = 7, Align = Anchor.Centre, GathersLastRow = true } };
        foreach (var feature in MapFeatures.All.Where(static feature => feature.Icon is not null))
        {
            var button = new MapButtonBase(feature.Name, feature.Icon!, feature.Colour, static () => { });
            button.SetTextTimeCountdown("23:59:59");
            button.SetLook(feature.Look?.Invoke());
            button.SetTextRank(feature.IsOffer ? StoreItemData.Saves(40) : null);
            button.ShowProgress(feature.Progress?.Invoke());
            button.SetEnableButton(feature.Name != "NeverGiveUp");
            all.Add(new Box("Place") { button });
        }
        return all;
    }

    /// <summary>All offers stand, as they never do in the game.</summary>
    internal static void BeginAll()
    {
        foreach (var offer in s_all)
        {
            Begin(offer);
        }
    }

    [Sample("Prefabs/UI/Map/UISpecialOffer")]
    [Sample("Prefabs/UI/Map/UIStarterPack")]
    [Sample("Prefabs/UI/Map/UINewBeginning")]
    [Sample("Prefabs/UI/Map/UIDontGiveUp")]
    [Sample("Prefabs/UI/Map/UINeverGiveUp")]
    [Sample("Prefabs/UI/Map/UIGreatDeals")]
    [Sample("Prefabs/UI/Map/UIPickOneOffer")]
    [Sample("Prefabs/UI/Map/UINoAds")]
    [Sample("Prefabs/UI/Map/UIBlackFriday")]
    [Sample("Prefabs/UI/Map/UICyberMonday")]
    internal static void Sample(OfferController popup)
    {
        Begin(popup.Offer);
        // The popup was there before its offer began, so it has to read the state again.
        popup.Refresh();
    }

    private static void LetTimePass() => TimeUtils.SyncServerTime(TimeUtils.GetStableServerTime().AddDays(30));

    private static void Begin(TimedOffer offer)
    {
        IAPController.Service = new VillageBank();
        IAPController.DoInit();
        // The starter pack is refused in hospital 1, so the player is put in hospital 2.
        var progress = DataManager.Instance.GetDataWorldmap(GameSetting.IDWorldMap);
        (progress.Level, progress.CurrentCoin) = (50, 1240);
        (GameSetting.IDHospital, GameSetting.streakLoseDontGiveUp1, GameSetting.streakLoseNeverGiveUp) = (2, 2, 3);
        (GameSetting.countAdsInter, GameSetting.Open_Holiday) = (1, 1);
        // The end is counted from the game's clock at each call, so it lies two days ahead even
        // after a jump. The invariant culture keeps the slashes and colons of the pattern.
        foreach (var festival in GameConfigManager.Instance.tableOfferHoliday.datas)
        {
            (festival.Time_Start, festival.Time_End) = ("", TimeUtils.GetStableServerTime().AddDays(2).ToString("MM/dd/yyyy HH:mm:ss", CultureInfo.InvariantCulture));
        }
        // The answer is dropped: asking starts the offer's time if its rules allow it, and may use
        // up its turn to open by itself.
        offer.CanAutoShowPopup();
    }
}
