namespace Lumaren.Game;

/// <summary>The new beginning follows the starter pack in the same hospital.</summary>
public static class NewBeginningManager
{
    private const string Purchased = "NewBeginning_purchased";
    private const string Showed = "NewBeginning_showed";
    private const string Hospital = "IDGymNewBegin";

    public static readonly OfferTime Time = new("NewBeginning_time");
    public static readonly OfferTime TimeCoolDown = new("NewBeginningTimeCountdown");

    public static readonly TimedOffer Offer = new("NewBeginning")
    {
        Item = static () => GameConfigManager.Instance.tableStore.NewBeginning.FirstOrDefault(),
        CanShowButton = CanShowButton,
        CanAutoShowPopup = CanAutoShowPopup,
        SecondsLeft = static () => Time.SecondsLeft,
        SaveData = static _ => SaveData(),
    };

    private static DataIAP Store => DataManager.GetDataModel().iap;

    /// <summary>Whether it stands. The first who asks begins it.</summary>
    public static bool CanShowButton()
    {
        if (Offer.Item() is not { } item || GameSetting.IDHospital == 1 || !StarterPackManager.HasSettledIn
            || StarterPackManager.IsWaitingForBuyer || Store.GetInt(Purchased) == 1)
        {
            return false;
        }
        if (!Time.IsSet)
        {
            Store.SetInt(Hospital, GameSetting.IDHospital);
            TimeCoolDown.Start(Amount.Plus(item.Time, GameConfigManager.Instance.tableGameConfig.TimeCoolDownPackSpecial));
        }
        return Time.RunsOrStarts(item.Time);
    }

    /// <summary>It opens by itself once each time.</summary>
    public static bool CanAutoShowPopup() => Offer.OpensOnce(Showed);

    /// <summary>It has been sold.</summary>
    public static void SaveData() => Store.SetInt(Purchased, 1);

    /// <summary>A new hospital has opened.</summary>
    public static void ResetData()
    {
        TimeCoolDown.Clear();
        Time.Clear();
        Store.SetInt(Purchased, 0);
        Store.SetInt("NewBeginning_renew", 0);
        Store.SetInt(Showed, 0);
    }

    /// <summary>It has had its time and its break in this hospital: the starter pack may come again. This is true only once.</summary>
    internal static bool GiveWay()
    {
        if (!Time.IsSet || Time.SecondsLeft >= 0 || GameSetting.IDHospital != Store.GetInt(Hospital) || !TimeCoolDown.IsOver)
        {
            return false;
        }
        TimeCoolDown.Clear();
        Time.Clear();
        Store.SetInt(Showed, 0);
        return true;
    }
}
