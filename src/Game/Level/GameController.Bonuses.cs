namespace Lumaren.Game;

// What an advertisement on the upgrade screen has won for one level.
public sealed partial class GameController
{
    /// <summary>Coins on top of what the level pays.</summary>
    public static float coinAds;

    /// <summary>Per cent that the nurse is faster.</summary>
    public static float speedAds;

    /// <summary>Per cent off the stay in bed.</summary>
    public static float timePTAds;

    /// <summary>Seconds more of patience.</summary>
    public static float timeCusAds;

    private static void TakeAdBonuses()
    {
        speedAds = Take("IsAdsMC", ConfigAdsRewardUpgrade.Nurse);
        timePTAds = Take("IsAdsPT", ConfigAdsRewardUpgrade.Doctor);
        timeCusAds = Take("IsAdsPatience", ConfigAdsRewardUpgrade.Patience);
        coinAds = Take("IsAdsRevenue", ConfigAdsRewardUpgrade.Revenue);
    }

    /// <summary>A bonus waits for the next level of the hospital; events leave it alone.</summary>
    private static float Take(string key, AdsRewardUpgrade bonus)
    {
        var store = DataManager.GetDataModel().common;
        if (!GameSetting.IsHospitalLevel || store.GetInt(key) == 0)
        {
            return 0;
        }
        store.SetInt(key, 0);
        return bonus.RewardAds;
    }
}
