namespace Lumaren.Game;

/// <summary>The special offer, which comes back after a break.</summary>
public static class SpecialOfferManager
{
    private const string Purchased = "SpecialOffer_purchased";
    private const string Showed = "SpecialOffer_showed1";

    public static readonly OfferTime Time = new("SpecialOffer_time");
    public static readonly OfferTime TimeCoolDown = new("SpecialOffer_timeCoolDown");

    public static readonly TimedOffer Offer = new("SpecialOffer")
    {
        Item = static () => GameConfigManager.Instance.tableStore.SpecialOffer.FirstOrDefault(),
        CanShowButton = CanShowButton,
        CanAutoShowPopup = CanAutoShowPopup,
        SecondsLeft = static () => Time.SecondsLeft,
        SaveData = static _ => SaveData(),
    };

    private static DataIAP Store => DataManager.GetDataModel().iap;

    private static int Break => GameConfigManager.Instance.tableGameConfig.TimeCoolDownPackSpecial;

    /// <summary>Whether it stands. The first who asks begins it.</summary>
    public static bool CanShowButton()
    {
        if (Offer.Item() is not { } item || Store.GetInt(Purchased) == 1
            || !GameUtils.CheckUnlockFeature(GameConfigManager.Instance.tableLevelUnlockFeature.Level_unlock_SpecialOffer))
        {
            return false;
        }
        if (!Time.IsSet)
        {
            TimeCoolDown.Start(Amount.Plus(item.Time, Break));
        }
        return Time.RunsOrStarts(item.Time);
    }

    /// <summary>It opens by itself once each time.</summary>
    public static bool CanAutoShowPopup() => Offer.OpensOnce(Showed);

    /// <summary>It has been sold: it is over, and its break begins now.</summary>
    public static void SaveData()
    {
        TimeCoolDown.Start(Break);
        Store.SetInt(Purchased, 1);
    }

    /// <summary>With a new day the offer may come back, once its break is over.</summary>
    public static void ResetData()
    {
        if (TimeCoolDown.IsRunning)
        {
            return;
        }
        TimeCoolDown.Clear();
        Time.Clear();
        Store.SetInt(Showed, 0);
        Store.SetInt("SpecialOffer_showed2", 0);
        Store.SetInt(Purchased, 0);
    }
}
