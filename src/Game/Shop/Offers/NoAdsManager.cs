using System.Globalization;

namespace Lumaren.Game;

/// <summary>
/// Packs that end the ads between levels for good. They are offered as soon as the player has seen such an ad. Players who live on
/// ads watch one instead, and have quiet for a while.
/// </summary>
public static class NoAdsManager
{
    private const string HasSeenAd = "CheckShowButtonNo_ads";
    private const string Showed = "CheckShowPopupNo_ads";
    private const string Openings = "numshowNoAds";

    public static readonly TimedOffer Offer = new("NoAds")
    {
        Title = "Product/NoAds",
        Item = static () => Packs().FirstOrDefault(),
        Choice = Packs,
        Instead = static close => IsForAds ? new QuietForAd(close) : null,
        CanShowButton = CanShowButton,
        CanAutoShowPopup = CanAutoShowPopup,
        SecondsLeft = static () => -1,
        HasEnd = static () => false,
        Opening = Opening,
        SaveData = SaveData,
        Purchase = static item => new(item, "NoAds", "NoAds", "Buy_NoAds_" + item.Bundle)
        {
            Report = [("NumShowNoAds", Text(Openings)), ("NumShowAdsInter", Text("totalAdsInter"))],
        },
    };

    private static bool IsForAds => GameSetting._typeUser == TYPE_USER.IAA && GameUtils.CheckUnlockFeature(GameConfigManager.Instance.tableConfigAdsReward.AdsNoAdsInter.LevelUnlock);

    private static DataIAP Store => DataManager.GetDataModel().iap;

    /// <summary>Whether it stands: some ad has come between levels, others may follow, and no pack was bought yet.</summary>
    public static bool CanShowButton()
    {
        if (GameSetting.countAdsInter != 0)
        {
            Store.SetInt(HasSeenAd, 1);
        }
        return Store.GetInt(HasSeenAd) != 0 && Store.GetInt("NoAds_purchased") != 1 && ConfigAdsInter.MayGoOn && Packs().Count > 0;
    }

    /// <summary>It opens by itself after the first ad, and then after some more.</summary>
    public static bool CanAutoShowPopup()
    {
        if (!CanShowButton() || Store.GetInt(Showed) == 1 && GameSetting.countAdsInter < GameConfigManager.Instance.tableGameConfig.StepNextShowNoAds)
        {
            return false;
        }
        Introduced();
        GameSetting.countAdsInter = 0;
        return true;
    }

    /// <summary>It has opened by itself for the first time.</summary>
    public static void Introduced() => Store.SetInt(Showed, 1);

    /// <summary>Seconds of quiet that are left, or -1.</summary>
    public static int GetTimeCountDown() => DataManager.GetDataModel().currency.GetBoostInfi(REWARD_TYPE.NOADS_INF) is var end && TimeUtils.IsAhead(end) ? TimeUtils.CountTime(end) : -1;

    /// <summary>A pack has been sold: there are no more ads between levels.</summary>
    private static void SaveData(StoreItemData item)
    {
        Store.SetInt("NoAds_purchased", 1);
        Store.SetInt("No_ads", 1);
        if (item.ID is 42 or 43 or 44)
        {
            Store.SetInt(GreatDealsManager.HasQuiet, 1);
        }
        Preferences.SetInt(Openings, 0);
    }

    private static void Opening()
    {
        Preferences.SetInt(Openings, Preferences.GetInt(Openings) + 1);
        Deeds.QuietOffered();
        GameSetting.countAdsInter = 0;
    }

    /// <summary>The first place of the list is not for sale here; then come two packs for newcomers, and two for those who have bought before.</summary>
    private static List<StoreItemData> Packs()
    {
        var all = GameConfigManager.Instance.tableStore.NoAds;
        return all.Count < 5 ? [] : all.GetRange(GameSetting.TotalBuyIAP == 0 ? 1 : 3, 2);
    }

    private static string Text(string counter) => Preferences.GetInt(counter).ToString(CultureInfo.InvariantCulture);
}
