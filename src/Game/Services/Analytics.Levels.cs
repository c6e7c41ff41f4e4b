namespace Lumaren.Game;

// How levels go.
public static partial class Analytics
{
    /// <param name="level">The level that the player wants to play.</param>
    /// <param name="step">How near it is: 1 chosen on the map, 3 the ward is open.</param>
    public static void TrackLevelStart(int level, int step) =>
        Send("Level_Start", ("Played", Text(level)), ("Step", Text(step)));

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

    /// <summary>An ad was watched to its end and has paid.</summary>
    public static void TrackAdsRewardComplete(string location) => Send("AdsReward_Complete", ("Location", location));
}
