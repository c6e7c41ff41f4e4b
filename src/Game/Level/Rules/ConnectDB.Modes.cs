namespace Lumaren.Game;

// The settings of the other ways to play.
public static partial class ConnectDB
{
    public static void LoadInfoMiniGameEndless(int Hos)
    {
        if (FindRun(Hos) is { } row)
        {
            GameSetting.SurvivalRow = row with { };
        }
    }

    /// <summary>Whether a hospital's ward can be held.</summary>
    public static bool HasRun(int hospital) => FindRun(hospital) is { IsWhole: true };

    public static void LoadInfoEmergencyRush(int Hos)
    {
        if (TableReader.Read<Dictionary<int, TableinfoEvenyEndlessLevel>>("Event_EmergencyRush").TryGetValue(Hos, out var row))
        {
            GameSetting.RushRow = row with { };
        }
    }

    /// <summary>Whether the rush has all its stages in this hospital.</summary>
    public static bool HasRush(int hospital, int stages) =>
        TableReader.Read<Dictionary<int, TableinfoEvenyEndlessLevel>>("Event_EmergencyRush").GetValueOrDefault(hospital) is { } row
        && row.Event_Goal.Count >= stages && row.Event_TimeInit.Count >= stages && row.Event_TimeWait.Count >= stages;

    private static TableinfoMiniGameEndless? FindRun(int hospital) =>
        TableReader.Read<Dictionary<int, TableinfoMiniGameEndless>>("MinigameEndless").GetValueOrDefault(hospital);

    /// <summary>A level of the pull-the-pin game; one without a row of its own is played as the first.</summary>
    public static void LoadInfoMiniGamePullPin(int Pinlevel)
    {
        var table = TableReader.Read<Dictionary<int, TableinfoMiniGamePullPin>>("Minigame_PullPin");
        if (table.TryGetValue(Pinlevel, out var row))
        {
            (GameSetting.RewardID, GameSetting.RewardNum) = (row.ListIDReward, row.NumReward);
        }
        else
        {
            row = table[1];
        }
        GameSetting.PinRow = row with { };
        GameSetting.ListRewards = GameRewardItem.Pair(row.ListIDReward, row.NumReward);
    }
}
