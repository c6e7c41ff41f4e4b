namespace Lumaren.Game;

// Whether it is time for an ad.
public static partial class ConfigAdsInter
{
    /// <summary>When the player has seen the last ad between levels.</summary>
    private static DateTime dtBeginShowAds;

    private static bool HasPaidForQuiet => DataManager.GetDataModel().iap.GetInt("No_ads") == 1;

    /// <summary>Whether the player may still see one. Nothing but endless levels comes after the last hospital.</summary>
    public static bool MayGoOn => !HasPaidForQuiet && (GameSetting.LevelsLeft > 0 || StateAdsEndLessMode != 0);

    public static bool CheckShowAdsInterGamewin(int level) =>
        IsTime(level, StateAdsGamewin, LevelUnlockAdsGamewin, FrequencyT1_Gamewin, Trequency_Gamewin);

    public static bool CheckShowAdsInterGamelose(int level) =>
        IsTime(level, StateAdsGamelose, LevelUnlockAdsGamelose, FrequencyT1_Gamelose, Trequency_Gamelose);

    public static bool CheckShowAdsInterGamepause(int level) =>
        IsTime(level, StateAdsGamepause, LevelUnlockAdsGamepause, FrequencyT1_Gamepause, Trequency_Gamepause);

    public static bool CheckShowAdsInterGameEndLess() => !HasPaidForQuiet && StateAdsEndLessMode != 0 && !CheckTimeAdsGame();

    /// <summary>The last ad was so short a time ago that no other may follow.</summary>
    public static bool CheckTimeAdsGame() =>
        (TimeUtils.GetStableServerTime() - dtBeginShowAds).TotalSeconds < TimeDelayAdsInter;

    /// <summary>The player sees an ad between levels now. Those that are watched for a reward do not count.</summary>
    public static void SetTimeShowAds() => dtBeginShowAds = TimeUtils.GetStableServerTime();

    /// <summary>At the first level of a place, and then every so many levels.</summary>
    private static bool IsTime(int level, int state, int firstLevel, int frequencyFirstTier, int frequency)
    {
        if (HasPaidForQuiet || state == 0 || CheckTimeAdsGame() || level < firstLevel)
        {
            return false;
        }
        var isFirstTier = ConnectDB.lstCountryT1.Contains(DataManager.GetDataModel().common.GetString("country_code"));
        var every = isFirstTier ? frequencyFirstTier : frequency;
        return level == firstLevel || every != 0 && (level - firstLevel) % every == 0;
    }
}
