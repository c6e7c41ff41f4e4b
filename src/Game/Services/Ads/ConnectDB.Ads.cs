/*
 * Reads the ad tables and copies their rows into the static settings of ConfigAdsInter and
 * ConfigAdsRewardUpgrade, where the rest of the game looks them up. The tables for interruptions
 * and upgrades are kept once they hold something, while the one for endless levels is read at each
 * call. Rows of the first two are told apart by position, so their order in the table matters.
 */
namespace Lumaren.Game;

// How often ads may be seen, and what they give.
public static partial class ConnectDB
{
    private const int Rules = 1;

    public static Dictionary<int, List<AdsInterRemote>> dictAdsInterRemote = [];
    public static Dictionary<int, AdsInterEndLessMode> adsInterEndLessMode = [];
    public static Dictionary<int, List<AdsRewardUpgrade>> dictAdsUpgrade = [];

    public static void LoadDataAdsInterRemote()
    {
        if (dictAdsInterRemote.Count == 0)
        {
            dictAdsInterRemote = TableReader.Read<Dictionary<int, List<AdsInterRemote>>>("AdsInterRemote");
        }
        // A missing key gives null, which fails the pattern just as fewer than three rows do; the
        // settings then keep their values. Further rows are ignored.
        if (dictAdsInterRemote.GetValueOrDefault(Rules) is not [var win, var lose, var pause, ..])
        {
            return;
        }
        var firstTier = lstCountryT1.Contains(DataManager.GetDataModel().common.GetString("country_code"));
        ConfigAdsInter.LevelUnlockAdsGamewin = LevelOf(win);
        // IsTime only compares this with 0, as a switch; the interval comes from the two
        // frequencies below.
        ConfigAdsInter.StateAdsGamewin = win.ShowEvery;
        ConfigAdsInter.FrequencyT1_Gamewin = win.FrequencyT1;
        ConfigAdsInter.Trequency_Gamewin = win.Trequency;
        // The pause of the won row holds for lost, paused and endless levels too.
        ConfigAdsInter.TimeDelayAdsInter = win.TimeDelay;
        ConfigAdsInter.LevelUnlockAdsGamelose = LevelOf(lose);
        ConfigAdsInter.StateAdsGamelose = lose.ShowEvery;
        ConfigAdsInter.FrequencyT1_Gamelose = lose.FrequencyT1;
        ConfigAdsInter.Trequency_Gamelose = lose.Trequency;
        ConfigAdsInter.LevelUnlockAdsGamepause = LevelOf(pause);
        ConfigAdsInter.StateAdsGamepause = pause.ShowEvery;
        ConfigAdsInter.FrequencyT1_Gamepause = pause.FrequencyT1;
        ConfigAdsInter.Trequency_Gamepause = pause.Trequency;

        int LevelOf(AdsInterRemote place) => firstTier ? place.LevelUnlockT1 : place.LevelUnlock;
    }

    public static void LoadDataAdsInterEndLess()
    {
        adsInterEndLessMode = TableReader.Read<Dictionary<int, AdsInterEndLessMode>>("EndlessMode_AdsInter");
        // The row is chosen by the current hospital, so IDHospital must be set before this call.
        if (adsInterEndLessMode.TryGetValue(GameSetting.IDHospital, out var rules))
        {
            ConfigAdsInter.StateAdsEndLessMode = rules.enabled;
            ConfigAdsInter.LevelfrequencyEndLessMode = rules.frequency;
        }
    }

    public static void LoadConfigAdsUpgrade()
    {
        if (dictAdsUpgrade.Count == 0)
        {
            dictAdsUpgrade = TableReader.Read<Dictionary<int, List<AdsRewardUpgrade>>>("AdsUpgradeRemote");
        }
        if (dictAdsUpgrade.GetValueOrDefault(Rules) is not [var nurse, var doctor, var revenue, var patience, var gem, ..])
        {
            return;
        }
        // These are the same objects as in dictAdsUpgrade, so a change to one shows in both.
        ConfigAdsRewardUpgrade.Nurse = nurse;
        ConfigAdsRewardUpgrade.Doctor = doctor;
        ConfigAdsRewardUpgrade.Revenue = revenue;
        ConfigAdsRewardUpgrade.Patience = patience;
        ConfigAdsRewardUpgrade.FreeGem = gem;
    }
}
