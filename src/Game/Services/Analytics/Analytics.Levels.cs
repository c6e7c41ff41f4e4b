namespace Lumaren.Game;

// How levels go.
public static partial class Analytics
{
    /// <param name="level">The level that the player wants to play.</param>
    /// <param name="step">How near it is: 1 chosen on the map, 3 the ward is open.</param>
    public static void TrackLevelStart(int level, int step) =>
        Send("Level_Start", ("Played", Text(level)), ("Step", Text(step)));

    /// <summary>The level begins.</summary>
    public static void TrackLevelBegun()
    {
        CustomEventTracking("Progression",
            ("Status", "Started"), ("Environment", "Gym_Id" + Text(GameSetting.IDHospital)), ("Stage", "Level" + Text(GameSetting.Num_Levels)));
        Post("Level", Place.Played, ("ModeLevel", GameSetting.Mode == LevelMode.Patients ? "ModeCus" : "ModeTimes"), ("StateLevel", "Started"));
    }

    /// <summary>A mini-game is won.</summary>
    public static void TrackLevelMiniComplete() => CustomEventTracking("LevelMinigame",
        ("LevelMinigame", Text(DataManager.GetDataModel().currency.TotalLevelMiniGamePullPin)), ("WorldMap", Text(GameSetting.IDWorldMap)), ("StateLevel", "Completed"));

    /// <param name="level">The mini-game that was won.</param>
    /// <param name="coins">What it has brought.</param>
    public static void TrackLevelEndMinigame(int level, int coins) =>
        Send("Level_End_Minigame", ("Played", Text(level)), ("Result", "1"), ("Coins", Text(coins)));

    /// <summary>Something of a run for survival, by its name: "CoinEarn", "GemEarn", "NumPlay", "lose".</summary>
    public static void TrackEventMinigameTimeUp(string name, string value) => CustomEventTracking("Minigame_TimeUp",
        [.. ((string[])["GemEarn", "CoinEarn", "Gempent", "Boost", "NumPlay", "NumPlayGem", "lose", "win"]).Select(each => (each, each == name ? value : ""))]);

    /// <summary>Somebody wants to buy the next rank of something, or has bought it.</summary>
    public static void TrackUpgrade(bool isComplete, params ReadOnlySpan<(string Name, string Value)> parameters) => Send(
        (isComplete ? "ClickUpgradeHos" : "UpgradeHos") + Text(GameSetting.IDHospital),
        [
            .. parameters,
            ("CurrentCoins", Text(DataManager.Instance.GetWorldmapCoin(GameSetting.IDWorldMap))),
            ("CurrentGems", Text(DataManager.GetDataModel().currency.CurrentGem)),
        ]);

    /// <summary>The player sees this step of a lesson.</summary>
    public static void TrackTutorial(int step, string name) => Send("tutorial", ("step_id", Text(step)), ("step_name", name));

    public static void TrackLevelComplete(int level) => Send($"level_{Text(level)}_complete");

    /// <summary>The last level of a hospital is won.</summary>
    public static void TrackCompeteHos(int hospital) => Send("CompleteHos" + Text(hospital));

    /// <param name="level">The level that was played.</param>
    /// <param name="result">0 lost, 1 won, 2 left.</param>
    /// <param name="coins">What it has brought.</param>
    public static void TrackLevelEnd(int level, int result, int coins) =>
        Send("Level_End", ("Played", Text(level)), ("Result", Text(result)), ("Coins", Text(coins)),
            ("Seconds", Text(ManagerHospital.timePlayLevel)));

    /// <summary>A won or lost level with all that has helped the player.</summary>
    public static void TrackResult(string eventName) => Send(eventName,
    [
        ("Goal", Text(GameSetting.Type == GoalType.Smiles ? GameSetting.totalSmile : GameSetting._CoinCusFinish)),
        ("Target", Text(GameSetting.GoalLevel)),
        ("Cus_Leave", GameSetting._CusOut.ToString()),
        ("NoTrash", GameSetting._CusTrash.ToString()),
        ("Using_DoubleSpeed", GameSetting.isUsingRocket.ToString()),
        ("Using_SupperMachine", GameSetting.isUsingSuperMachine.ToString()),
        ("Using_DoubleEarning", GameSetting.isUsingDoubleRevenue.ToString()),
        ("Using_DoctorSkill", GameSetting.isUsingDoctorSkill.ToString()),
        ("UsingNMC", Text(GameController.numUsingNMC)),
        ("UsingNMT", Text(GameController.numUsingNMT)),
        ("UsingChance", Text(GameController.numUsingChance)),
        ("UsingPatience", Text(GameController.numUsingPatience)),
        ("DifficultLevel", Text(GameSetting.DifficultLevel)),
        .. LevelBoost.All.Select(static (boost, place) => ("InfinityBoost" + Text(place + 1), boost.IsFree.ToString())),
    ]);

    /// <summary>Something happened to the patient who came as this one in the level.</summary>
    public static void TrackPatient(string eventName, int index, params ReadOnlySpan<(string Name, string Value)> more) =>
        Send(eventName, [("Cus_Index", Text(index)), .. more]);
}
