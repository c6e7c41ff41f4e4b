namespace Lumaren.Game;

// The settings of the other ways to play.
public static partial class ConnectDB
{
    public static void LoadInfoMiniGameEndless(int Hos)
    {
        if (TableReader.Read<Dictionary<int, TableinfoMiniGameEndless>>("MinigameEndless").TryGetValue(Hos, out var row))
        {
            GameSetting.SurvivalRow = row with { };
        }
    }

    public static void LoadInfoEmergencyRush(int Hos)
    {
        if (TableReader.Read<Dictionary<int, TableinfoEvenyEndlessLevel>>("Event_EmergencyRush").TryGetValue(Hos, out var row))
        {
            GameSetting.RushRow = row with { };
        }
    }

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
