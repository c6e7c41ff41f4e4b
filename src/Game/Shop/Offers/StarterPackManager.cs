namespace Lumaren.Game;

/// <summary>
/// The starter pack welcomes the player in each new hospital after the first. There it takes turns with the new beginning:
/// when that has had its time and its break, the pack comes again.
/// </summary>
public static class StarterPackManager
{
    private const string Purchased = "StarterPack_purchased";
    private const string ShowedAfterProfile = "StarterPack_showed";

    /// <summary>Money from which a player gets the larger pack.</summary>
    private const float LargerFrom = 5;

    public static readonly OfferTime Time = new("StarterPack_time");

    public static readonly TimedOffer Offer = new("StarterPack")
    {
        Item = static () => GameConfigManager.Instance.tableStore.StarterPack.ElementAtOrDefault(GameSetting.TotalBuyIAP < LargerFrom ? 0 : 1),
        CanShowButton = CanShowButton,
        CanAutoShowPopup = CanAutoShowPopup,
        SecondsLeft = static () => Time.SecondsLeft,
        SaveData = static _ => SaveData(),
        Purchase = static item => new(item, "StaterPack", "StaterPack", "Buy_StaterPack"),
    };

    /// <summary>It runs and has not been bought.</summary>
    public static bool IsWaitingForBuyer => Time.SecondsLeft > 0 && Store.GetInt(Purchased) == 0;

    /// <summary>The player has been in the newest hospital for two levels.</summary>
    internal static bool HasSettledIn =>
        GameUtils.CheckUnlockFeature(GameSetting.TotalLevelHos(DataManager.Instance.GetDataWorldmap(GameSetting.IDWorldMap).HospitalUnlocked - 1) + 2);

    private static DataIAP Store => DataManager.GetDataModel().iap;

    private static DataHospital Hospital => DataManager.Instance.GetDataHospital(GameSetting.IDHospital);

    /// <summary>Whether it stands. The first who asks begins it.</summary>
    public static bool CanShowButton()
    {
        if (Offer.Item() is not { } item)
        {
            return false;
        }
        if (NewBeginningManager.GiveWay())
        {
            ResetData();
            Time.Start(item.Time);
            return true;
        }
        if (!GameUtils.CheckUnlockFeature(GameConfigManager.Instance.tableLevelUnlockFeature.Level_unlock_Starting)
            || Store.GetInt(Purchased) == 1 || GameSetting.IDHospital == 1 || !HasSettledIn)
        {
            return false;
        }
        return Time.RunsOrStarts(item.Time);
    }

    /// <summary>It opens by itself once in each hospital.</summary>
    public static bool CanAutoShowPopup()
    {
        if (!CanShowButton() || Hospital.ShowStaterPack != 0)
        {
            return false;
        }
        Hospital.ShowStaterPack = 1;
        return true;
    }

    /// <summary>
    /// The player leaves his profile. Coming back to the map from there, he would be shown the pack once; but nothing notes that he
    /// went there, so nobody has come that way yet.
    /// </summary>
    public static void ProfileClosed()
    {
        if (Store.GetInt(ShowedAfterProfile) != 0 || !Offer.CanShowButton())
        {
            return;
        }
        GameSetting.CurrentStepAutoStarterPack = GameUtils.AddStepAutoShowPopup(GameConstan.StepAutoShowStarterPack, GameSetting.CurrentStepAutoStarterPack, GameConstan.StepAutoShowStarterPack.Length);
        if (GameSetting.Open_IAP_StarterPack == 0 || !GameUtils.CheckStepAutoShowPopup(GameConstan.StepAutoShowStarterPack, GameSetting.CurrentStepAutoStarterPack))
        {
            return;
        }
        GameSetting.CurrentStepAutoStarterPack = "";
        DataSyncUtils.ByItself(static () => Store.SetInt(ShowedAfterProfile, 1));
        MapFeatures.Get("StarterPack").Open(location: "Edit_Profile");
    }

    /// <summary>It has been sold, which makes room for the new beginning.</summary>
    public static void SaveData() => Store.SetInt(Purchased, 1);

    /// <summary>A new hospital has opened, or the pack comes again.</summary>
    public static void ResetData()
    {
        Store.SetInt(Purchased, 0);
        Hospital.ShowStaterPack = 0;
        Time.Clear();
    }
}
