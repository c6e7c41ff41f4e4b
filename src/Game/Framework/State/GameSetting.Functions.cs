using System.Globalization;

namespace Lumaren.Game;

// Where the player is, and small helpers around it.
public static partial class GameSetting
{
    /// <summary>Hospitals whose map and ward can be opened on this device.</summary>
    private const int LastOwnHospital = 4;

    /// <summary>The hospital that is open; in an endless level the one it belongs to.</summary>
    public static int IDHospital
    {
        get
        {
            if (ModeGameplay == PlayKind.Endless)
            {
                return INTEndLess;
            }
            var unlocked = DataManager.Instance.GetDataWorldmap(IDWorldMap).HospitalUnlocked;
            var hospital = Preferences.GetInt("CurrentHosp", unlocked);
            return hospital <= LastOwnHospital ? Math.Max(1, hospital) : IDHospital = 3;
        }
        set => Preferences.SetInt("CurrentHosp", value);
    }

    /// <summary>Money spent on purchases.</summary>
    public static float TotalBuyIAP
    {
        get => DataManager.GetDataModel().iap.TotalBuyIAP;
        set
        {
            DataManager.GetDataModel().iap.TotalBuyIAP = value;
            DataManagerEvent.RaiseOnTypeUserChange();
        }
    }

    /// <summary>
    /// The level at which the piggy bank or the pick-one offer ended has been noted; they share the mark. Older games kept it on the
    /// device.
    /// </summary>
    public static int CheckLevel
    {
        get => DataManager.GetDataModel().iap.GetInt("CheckLevel", Preferences.GetInt("CheckLevel"));
        set => DataManager.GetDataModel().iap.SetInt("CheckLevel", value);
    }

    public static void GetCurrentSceneMap() => CurrentSceneMap = SceneName.SCENE_MAP + IDHospital;

    /// <summary>The last level of a hospital.</summary>
    public static int TotalLevelHos(int hos)
    {
        if (hos == 0)
        {
            return 0;
        }
        var row = GameConfigManager.Instance.tableHospitals[IDWorldMap][hos - 1];
        return row.TotalLevel + row.UnlockLevel;
    }

    /// <summary>Levels that the player has not won yet, in all hospitals that there are.</summary>
    public static int LevelsLeft => Math.Max(0, AllLevels + 1 - GameData.OnGetLevel());

    /// <summary>Levels of all hospitals that there are, without endless ones.</summary>
    public static int AllLevels => GameConfigManager.Instance.tableHospitals[IDWorldMap].FindAll(static row => row.ComingSoon == 0).Sum(static row => row.TotalLevel);

    /// <summary>The level begins a hospital. It may be one that is only announced.</summary>
    public static bool IsFirstLevelHos(int level) => GameConfigManager.Instance.tableHospitals[IDWorldMap].Exists(row => row.FirstLevel == level);

    /// <summary>Turns to the open hospital's next level. After its last one come its endless levels.</summary>
    public static void ChooseHospitalLevel()
    {
        ModeGameplay = PlayKind.Level;
        var hospital = IDHospital;
        if (GameData.OnGetLevel() > TotalLevelHos(hospital))
        {
            (ModeGameplay, INTEndLess) = (PlayKind.Endless, hospital);
        }
    }

    /// <summary>Remembers a lost or abandoned level.</summary>
    public static void SetLevelLose() => GoalRules.CountLoss();

    /// <summary>Remembers a level won without help.</summary>
    public static void SetLevelWin() => GoalRules.CountWin();

    public static string getIAPPriceText(string key) => localPriceDictionary.GetValueOrDefault(key, "");

    public static string GetExactFormat(float number) => number.ToString(CultureInfo.InvariantCulture);

    public static string ConvertTimeToString(DateTime time) => DateTimeUtils.ToStringFormatExact(time);

    public static bool TryParseExactFormat(string? time, out DateTime returnValue) =>
        DateTimeUtils.TryParseExactFormat(time, out returnValue);
}
