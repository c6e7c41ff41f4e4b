namespace Lumaren.Game;

// How levels go.
public static partial class Analytics
{
    /// <param name="level">The level that the player wants to play.</param>
    /// <param name="step">How near it is: 1 chosen on the map, 3 the ward is open.</param>
    public static void TrackLevelStart(int level, int step) =>
        Send("Level_Start", ("Played", Words.Digits(level)), ("Step", Words.Digits(step)));

    /// <summary>The level begins.</summary>
    public static void TrackLevelBegun()
    {
        CustomEventTracking("Progression",
            ("Status", "Started"), ("Environment", "Gym_Id" + Words.Digits(GameSetting.IDHospital)), ("Stage", "Level" + Words.Digits(GameSetting.Num_Levels)));
        PostTwice("Level", "LevelWhenOpenEvent", Place.Played, ("ModeLevel", GameSetting.Mode == LevelMode.Patients ? "ModeCus" : "ModeTimes"), ("StateLevel", "Started"));
    }

    /// <summary>A mini-game is won.</summary>
    public static void TrackLevelMiniComplete() => CustomEventTracking("LevelMinigame",
        ("LevelMinigame", Words.Digits(DataManager.GetDataModel().currency.TotalLevelMiniGamePullPin)), ("WorldMap", Words.Digits(GameSetting.IDWorldMap)), ("StateLevel", "Completed"));

    /// <param name="level">The mini-game that was won.</param>
    /// <param name="coins">What it has brought.</param>
    public static void TrackLevelEndMinigame(int level, int coins) =>
        Send("Level_End_Minigame", ("Played", Words.Digits(level)), ("Result", "1"), ("Coins", Words.Digits(coins)));

    /// <summary>Something of a run for survival, by its name: "CoinEarn", "GemEarn", "NumPlay", "lose".</summary>
    public static void TrackEventMinigameTimeUp(string name, string value) => CustomEventTracking("Minigame_TimeUp",
        [.. ((string[])["GemEarn", "CoinEarn", "Gempent", "Boost", "NumPlay", "NumPlayGem", "lose", "win"]).Select(each => (each, each == name ? value : ""))]);

    /// <summary>Somebody wants to buy the next rank of something, or has bought it.</summary>
    public static void TrackUpgrade(bool isComplete, params ReadOnlySpan<(string Name, string Value)> parameters) => Send(
        (isComplete ? "ClickUpgradeHos" : "UpgradeHos") + Words.Digits(GameSetting.IDHospital),
        [
            .. parameters,
            ("CurrentCoins", Words.Digits(DataManager.Instance.GetWorldmapCoin(GameSetting.IDWorldMap))),
            ("CurrentGems", Words.Digits(DataManager.GetDataModel().currency.CurrentGem)),
        ]);

    /// <summary>Something was given its next rank while there is a mission of the week.</summary>
    public static void TrackUpgradeInEventWeekly(int item, int rank) =>
        CustomEventTracking("UpgradeInEventWeekly", ThisWeek, ("IDItem", Words.Digits(item)), ("LevelUpgrade", Words.Digits(rank)));

    /// <summary>The player sees this step of a lesson.</summary>
    public static void TrackTutorial(int step, string name) => Send("tutorial", ("step_id", Words.Digits(step)), ("step_name", name));

    public static void TrackLevelComplete(int level) => Send($"level_{Words.Digits(level)}_complete");

    /// <summary>The last level of a hospital is won.</summary>
    public static void TrackCompeteHos(int hospital) => Send("CompleteHos" + Words.Digits(hospital));

    /// <param name="level">The level that was played.</param>
    /// <param name="result">0 lost, 1 won, 2 left.</param>
    /// <param name="coins">What it has brought.</param>
    public static void TrackLevelEnd(int level, int result, int coins) =>
        Send("Level_End", ("Played", Words.Digits(level)), ("Result", Words.Digits(result)), ("Coins", Words.Digits(coins)),
            ("Seconds", Words.Digits(ManagerHospital.timePlayLevel)));

    /// <summary>A won or lost level with all that has helped the player.</summary>
    public static void TrackResult(string eventName) => Send(eventName,
    [
        ("Goal", Words.Digits(GameSetting.Type == GoalType.Smiles ? GameSetting.totalSmile : GameSetting._CoinCusFinish)),
        ("Target", Words.Digits(GameSetting.GoalLevel)),
        ("Cus_Leave", GameSetting._CusOut.ToString()),
        ("NoTrash", GameSetting._CusTrash.ToString()),
        ("Using_DoubleSpeed", GameSetting.isUsingRocket.ToString()),
        ("Using_SupperMachine", GameSetting.isUsingSuperMachine.ToString()),
        ("Using_DoubleEarning", GameSetting.isUsingDoubleRevenue.ToString()),
        ("Using_DoctorSkill", GameSetting.isUsingDoctorSkill.ToString()),
        ("UsingNMC", Words.Digits(GameController.numUsingNMC)),
        ("UsingNMT", Words.Digits(GameController.numUsingNMT)),
        ("UsingChance", Words.Digits(GameController.numUsingChance)),
        ("UsingPatience", Words.Digits(GameController.numUsingPatience)),
        ("DifficultLevel", Words.Digits(GameSetting.DifficultLevel)),
        .. LevelBoost.All.Select(static (boost, place) => ("InfinityBoost" + Words.Digits(place + 1), boost.IsFree.ToString())),
    ]);

    /// <summary>Something happened to the patient who came as this one in the level.</summary>
    public static void TrackPatient(string eventName, int index, params ReadOnlySpan<(string Name, string Value)> more) =>
        Send(eventName, [("Cus_Index", Words.Digits(index)), .. more]);
}
