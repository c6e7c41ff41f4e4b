namespace Lumaren.Game;

/// <summary>Free gems for an ad, some times a day. They are offered to whoever has looked at an offer and closed it.</summary>
public static class AdsFreeManager
{
    private const string Watched = "CountAdsFreeGem";

    public static int RewardGem => (int)ConfigAdsRewardUpgrade.FreeGem.RewardAds;

    private static DataCommon Store => DataManager.GetDataModel().common;

    /// <summary>There are free gems now.</summary>
    public static bool CanshowAdsFreeGem() =>
        Ads.IsReady && GameUtils.CheckUnlockFeature(ConfigAdsRewardUpgrade.FreeGem.LevelUnlock) && Store.GetInt(Watched) < ConfigAdsRewardUpgrade.FreeGem.Limit;

    /// <summary>A screen that sells something was closed. Nobody is kept whom the game had called there.</summary>
    public static void OfferAfter(TYPE_POPUP typeShow)
    {
        if (typeShow == TYPE_POPUP.CLICK_OPEN && CanshowAdsFreeGem())
        {
            UIController.Instance.InitUIWantMoreGem();
        }
    }

    /// <summary>An ad was watched for them.</summary>
    public static List<GameRewardItem> Give()
    {
        const string Source = "ADS_FREE_GEM";
        Store.SetInt(Watched, Store.GetInt(Watched) + 1);
        List<GameRewardItem> gems = [GameRewardItem.CreateNew(REWARD_TYPE.GEM, RewardGem)];
        GameUtils.SaveListGameRewardItem(gems, Source, TYPE_ECONOMY.ADS, Source, raiseEvents: false);
        Analytics.TrackAdsRewardComplete(Source);
        return gems;
    }
}
