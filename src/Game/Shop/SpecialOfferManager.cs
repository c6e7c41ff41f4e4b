namespace Lumaren.Game;

/// <summary>The special offer, which comes back after a break.</summary>
public static class SpecialOfferManager
{
    private static DataIAP Store => DataManager.GetDataModel().iap;

    /// <summary>With a new day the offer may come back, once its break is over.</summary>
    public static void ResetData()
    {
        if (TimeUtils.IsAhead(Store.GetString("SpecialOffer_timeCoolDown")))
        {
            return;
        }
        Store.SetString("SpecialOffer_timeCoolDown", "");
        Store.SetString("SpecialOffer_time", "");
        Store.SetInt("SpecialOffer_showed1", 0);
        Store.SetInt("SpecialOffer_showed2", 0);
        Store.SetInt("SpecialOffer_purchased", 0);
    }
}
