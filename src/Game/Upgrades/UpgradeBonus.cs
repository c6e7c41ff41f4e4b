namespace Lumaren.Game;

/// <summary>Something that an ad gives for the next level: a faster nurse, longer patience.</summary>
/// <param name="Icon">Its picture.</param>
/// <param name="Effect">What it does, in words: a term among those of the upgrades.</param>
/// <param name="IsWatched">Where the player's progress notes that it waits for a level.</param>
/// <param name="Watched">Where it counts the ads of today.</param>
/// <param name="Place">What the ad is watched for.</param>
/// <param name="Report">The name of its report.</param>
/// <param name="Value">The term in which its value stands; empty for coins.</param>
/// <param name="Rules">From which level, how often, how much.</param>
public sealed record UpgradeBonus(
    string Icon, string Effect, string IsWatched, string Watched, string Place, string Report, string Value, Func<AdsRewardUpgrade> Rules)
{
    public static readonly IReadOnlyList<UpgradeBonus> All =
    [
        new("upgrades/effect-speed", "Walks_faster", "IsAdsMC", "CountAdsMC", "AdsUpgradeMC", "AdsNurseSpeed_Upgr", "More_percent", static () => ConfigAdsRewardUpgrade.Nurse),
        new("upgrades/effect-faster", "Works_faster", "IsAdsPT", "CountAdsPT", "AdsUpgradeChef", "AdsDoctorSpeed_Upgr", "More_percent", static () => ConfigAdsRewardUpgrade.Doctor),
        new("upgrades/effect-patience", "Waits_longer", "IsAdsPatience", "CountAdsPatience", "AdsUpgradePatience", "AdsCusPatience_Upgr", "More_seconds", static () => ConfigAdsRewardUpgrade.Patience),
        new("upgrades/effect-coins", "Tab_revenue", "IsAdsRevenue", "CountAdsRevenue", "AdsUpgradeRevenue", "AdsCoinEarning_Upgr", "", static () => ConfigAdsRewardUpgrade.Revenue),
    ];

    private static DataCommon Store => DataManager.GetDataModel().common;

    /// <summary>It waits for the next level.</summary>
    public bool IsOwned => Store.GetInt(IsWatched) == 1;

    /// <summary>An ad for it can be watched now.</summary>
    public bool IsOffered =>
        Ads.IsReady && GameUtils.CheckUnlockFeature(Rules().LevelUnlock) && Store.GetInt(Watched) < Rules().Limit;

    public string Text => Value.Length == 0
        ? "+" + Words.Fraction(Rules().RewardAds)
        : I18nExtension.GetTextI18n("Upgrade/" + Value, I18nExtension.Text(Words.Fraction(Rules().RewardAds)));

    public void Take()
    {
        var count = Store.GetInt(Watched) + 1;
        Store.SetInt(Watched, count);
        Store.SetInt(IsWatched, 1);
        Analytics.CustomEventTracking(Report,
            ("NumAds", GameSetting.GetExactFormat(count)), ("Level", GameSetting.GetExactFormat(GameData.OnGetLevel())),
            ("Hospital", GameSetting.GetExactFormat(GameSetting.IDHospital)));
        AppAnalytics.TrackBonus(Report, count);
    }
}
