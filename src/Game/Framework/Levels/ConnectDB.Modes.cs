namespace Lumaren.Game;

// The settings of the other ways to play.
public static partial class ConnectDB
{
    public static void LoadInfoMiniGameEndless(int Hos)
    {
        var table = TableReader.Read<Dictionary<int, TableinfoMiniGameEndless>>("MinigameEndless");
        if (!table.TryGetValue(Hos, out var row))
        {
            return;
        }
        GameSetting.M_Mode = row.Mode;
        GameSetting.M_Type = row.Type;
        GameSetting.M_Condition1 = row.Condition1;
        GameSetting.M_Condition2 = row.Condition2;
        GameSetting.M_Time = row.Time;
        GameSetting.M_Goal1 = row.Goal1;
        GameSetting.M_Goal2 = row.Goal2;
        GameSetting.M_Goal3 = row.Goal3;
        GameSetting.E_TimeFirstCus = row.E_TimeFirstCus;
        GameSetting.E_SpeedCus = row.E_SpeedCus;
        GameSetting.E_TimeWait = row.E_TimeWait;
        GameSetting.E_TimeInit = row.E_TimeInit;
        GameSetting.E_Weather = row.E_Weather;
        GameSetting.E_ListCusWays0 = row.E_ListCusWays0;
        GameSetting.E_ListTimeInitWay0 = row.E_ListTimeInitWay0;
        GameSetting.E_ListCusWays1 = row.E_ListCusWays1;
        GameSetting.E_ListTimeInitWay1 = row.E_ListTimeInitWay1;
        GameSetting.E_ListCusWays2 = row.E_ListCusWays2;
        GameSetting.E_ListTimeInitWay2 = row.E_ListTimeInitWay2;
        GameSetting.E_Ratio = row.E_Ratio;
    }

    public static void LoadInfoEmergencyRush(int Hos)
    {
        var table = TableReader.Read<Dictionary<int, TableinfoEvenyEndlessLevel>>("Event_EmergencyRush");
        if (!table.TryGetValue(Hos, out var row))
        {
            return;
        }
        GameSetting.Event_Mode = row.Event_Mode;
        GameSetting.Event_Type = row.Event_Type;
        GameSetting.Event_Condition1 = row.Event_Condition1;
        GameSetting.Event_Condition2 = row.Event_Condition2;
        GameSetting.Event_TimeFirstCus = row.Event_TimeFirstCus;
        GameSetting.Event_Goal = row.Event_Goal;
        GameSetting.Event_TimeInit = row.Event_TimeInit;
        GameSetting.Event_TimeWait = row.Event_TimeWait;
    }

    /// <summary>A level of the pull-the-pin game; one without a row of its own is played as the first.</summary>
    public static void LoadInfoMiniGamePullPin(int Pinlevel)
    {
        var table = TableReader.Read<Dictionary<int, TableinfoMiniGamePullPin>>("Minigame_PullPin");
        if (table.TryGetValue(Pinlevel, out var row))
        {
            GameSetting.RewardID = row.ListIDReward;
            GameSetting.RewardNum = row.NumReward;
        }
        else
        {
            row = table[1];
        }
        GameSetting.IDLevelMiniGame = row.Level;
        GameSetting.PinLevel = row.LevelMode;
        GameSetting.PinMode = row.ModePin;
        GameSetting.PinGoal = row.Goal;
        GameSetting.PinNumReal = row.NumReal;
        GameSetting.PinNumFake = row.NumFake;
        GameSetting.ListBonusReward = row.ListBonusReward;
        GameSetting.SpeedRandom = row.SpeedRandom;
        GameSetting.StateOnOff = row.StateOnOff;
        GameSetting.PlusSpeed = row.PlusSpeed;
        GameSetting.TypeWin = row.TypeWin;
        GameSetting.ListRewards = GameRewardItem.Pair(row.ListIDReward, row.NumReward);
    }
}
