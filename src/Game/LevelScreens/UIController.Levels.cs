namespace Lumaren.Game;

// The player's level, from the tables into the ward.
public sealed partial class UIController
{
    /// <summary>Below this level there are no boosts to choose: a card tells the goal, and the level begins.</summary>
    private const int FirstLevelWithBoosts = 7;

    /// <summary>The upgrades come before each level of a hospital, from a certain level on, and before each run for survival.</summary>
    public static bool HasUpgrades => GameSetting.ModeGameplay is PlayKind.Survival or PlayKind.Rush
        || (GameSetting.IsHospitalLevel && GameConfigManager.Instance.tableGameConfig.ControlUpgrade_ABTest != 0
            && GameUtils.CheckUnlockFeature(GameConfigManager.Instance.tableLevelUnlockFeature.Level_unlock_Upgrade));

    /// <summary>Loads what the player plays next.</summary>
    public static void LoadLevel()
    {
        var level = GameData.OnGetLevel();
        GameSetting.ChooseHospitalLevel();
        GameSetting.Num_Levels = level;
        if (GameSetting.ModeGameplay == PlayKind.Endless)
        {
            ConnectDB.LoadInfoLevel(1);
            ConnectDB.LoadDataAdsInterEndLess();
            DataSyncUtils.ByItself(SetInforEndLessLevel);
        }
        else
        {
            ConnectDB.LoadInfoLevel(level);
        }
        ConnectDB.LoadOffers(GameSetting.IDHospital);
    }

    /// <summary>Tells what the loaded level is about, and begins it.</summary>
    public void BeginLevel()
    {
        if (GameSetting.ModeGameplay == PlayKind.Level && GameData.OnGetLevel() < FirstLevelWithBoosts)
        {
            InitUIGoal();
        }
        else
        {
            InitUISellectLevel();
        }
    }

    /// <summary>Builds the ward for another attempt, and lets the player choose upgrades or boosts.</summary>
    public void InitSellectGamePlay()
    {
        if (GameSetting.ModeGameplay == PlayKind.Survival)
        {
            MapButtonController.Instance!.LoadDBMinigameEndless();
        }
        else
        {
            LoadLevel();
        }
        ManagerHospital.Instance!.InsHos();
        TopbarManager.Instance.HideTopbarMap();
        if (HasUpgrades)
        {
            InitUIUpgrade();
        }
        else
        {
            InitUISellectLevel();
        }
    }

    /// <summary>Each endless level that is reached is a little harder than the last one; a second try is the same again.</summary>
    private static void SetInforEndLessLevel()
    {
        var (record, hospital) = (DataManager.GetDataModel().tableEndLess, GameSetting.IDHospital);
        GameSetting.LvEndLessNew = record.GetInt("Level_EndLessNew" + hospital, 1);
        GameSetting.LvEndLessOld = record.GetInt("Level_EndLessOld" + hospital, 1);
        var patients = record.GetInt("Cus_EndLess" + hospital, GameSetting.Cus);
        var goal = record.GetInt("Goal_EndLess" + hospital, GameSetting.Goal3);
        var difficulty = record.GetInt("Difficulty_EndLess" + hospital, GameSetting.Difficulty);
        var number = record.GetInt("Num_EndLess" + hospital, GameSetting.Num);
        if (GameSetting.LvEndLessOld < GameSetting.LvEndLessNew)
        {
            patients++;
            number++;
            goal += GameSetting.Type switch { GoalType.Coins => 100, GoalType.PatientsHealed => 1, _ => 0 };
            difficulty += GameSetting.LvEndLessNew % 5 == 0 ? 1 : 0;
            record.SetInt("Difficulty_EndLess" + hospital, difficulty);
            record.SetInt("Level_EndLessOld" + hospital, GameSetting.LvEndLessNew);
            record.SetInt("Cus_EndLess" + hospital, patients);
            record.SetInt("Goal_EndLess" + hospital, goal);
            record.SetInt("Num_EndLess" + hospital, number);
        }
        GameSetting.AllCus = GameSetting.Cus = patients;
        GameSetting.Goal1 = GameSetting.Goal2 = GameSetting.Goal3 = goal;
        (GameSetting.Num, GameSetting.Difficulty) = (number, difficulty);
    }
}
