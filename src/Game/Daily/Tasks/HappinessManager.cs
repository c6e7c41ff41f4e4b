namespace Lumaren.Game;

/// <summary>The board with three small tasks for each day, and the chests for full days in a row.</summary>
public static class HappinessManager
{
    public const int Slots = 3;

    private const string Why = "Reward_Happiness";

    private static DataHappinessTask Store => DataManager.GetDataModel().happiness;

    private static List<HappinessConfigData> Chests => GameConfigManager.Instance.tableHappinessConfig.datas;

    private static IEnumerable<ModelHappinessTaskData> Tasks => Enumerable.Range(1, Slots).Select(Store.GetHappinessTaskData);

    /// <summary>The chest of the next full day. After the last one they begin anew.</summary>
    public static int NextChest => Store.GetInt("Day") % Chests.Count;

    /// <summary>Tables may have lost all chests, and without them there is no board.</summary>
    public static bool CanShowButton() => GameSetting.Open_Event_Happines == 1 && IsUnlocked() && Chests.Count > 0;

    public static bool IsUnlocked() => GameUtils.CheckUnlockFeature(GameSetting.LevelUnlock_Event_Happines);

    public static bool CheckAllTaskCompleted() => Tasks.All(static task => task.State == HappinessTaskState.Completed);

    public static bool CanClaimReward() => Tasks.Any(static task => task.State == HappinessTaskState.Claim);

    /// <summary>A gem waits, or the player has not seen today's tasks. Nobody is called to a board before its lesson.</summary>
    public static bool CanShowNoti() => TutorialManage.HasTutorial("HappiNess") && (CanClaimReward() || Store.GetInt("OpenHappiness") == 0);

    /// <summary>The player looks at the board of the day.</summary>
    public static void Visit()
    {
        DataManager.Instance.CheckResetNewDay();
        DataSyncUtils.ByItself(static () => Store.SetInt("OpenHappiness", 1));
    }

    /// <summary>
    /// The task of a slot. The first time each day it is drawn, and not the one of the day before. One that can't be done any more gives
    /// way to another, unless the player has taken it on.
    /// </summary>
    /// <returns>Nothing if there is no task that can be done now.</returns>
    public static HappinessTaskData? GetTask(int slot)
    {
        var rows = RowsOf(slot);
        var task = Store.GetHappinessTaskData(slot);
        if (rows.Find(row => row.ID == task.CurrentTask) is { } known && (task.State != HappinessTaskState.DoIt || HappinessWay.IsOpen(slot, known.ID)))
        {
            return known;
        }
        var last = $"IDTask_{slot}_happiness";
        var open = rows.Where(row => HappinessWay.IsOpen(slot, row.ID)).ToList();
        var others = open.Where(row => row.ID != Preferences.GetInt(last)).ToList();
        var drawn = others.Count > 0 ? others[Chance.Range(0, others.Count)] : open.FirstOrDefault();
        if (drawn is not null)
        {
            Preferences.SetInt(last, drawn.ID);
            DataSyncUtils.ByItself(() => Store.SetTask(slot, drawn.ID, drawn.Goal));
        }
        return drawn;
    }

    /// <summary>Pays for a task, and with the third one for the whole day.</summary>
    /// <returns>What was in the day's chest, if this has filled the day.</returns>
    public static List<GameRewardItem>? Claim(int slot, HappinessTaskData task)
    {
        Give(task.Rewards);
        Store.SetState(slot, HappinessTaskState.Completed);
        if (!CheckAllTaskCompleted())
        {
            return null;
        }
        var chest = RewardsIn(NextChest);
        SaveData();
        Give(chest);
        return chest;
    }

    public static List<GameRewardItem> RewardsIn(int chest) => chest < Chests.Count ? Chests[chest].Rewards : [];

    /// <summary>Today was a full day.</summary>
    public static void SaveData()
    {
        Store.SetInt("Day", Math.Min(Store.GetInt("Day"), Chests.Count) % Chests.Count + 1);
        Store.SetString("Time", DateTimeUtils.ToStringFormatExact(TimeUtils.GetStableServerTime()));
    }

    /// <summary>With a new day the board is cleared; a day that was not full ends the row.</summary>
    public static void ResetData()
    {
        Store.ClearTasks();
        Store.SetInt("OpenHappiness", 0);
        DateTimeUtils.TryParseExactFormat(Store.GetString("Time"), out var lastFullDay);
        if ((TimeUtils.GetTomorrowTimeStamp() - lastFullDay).TotalDays >= 2)
        {
            Store.SetInt("Day", 0);
        }
    }

    private static List<HappinessTaskData> RowsOf(int slot)
    {
        var table = GameConfigManager.Instance.tableHappinessTask;
        return slot switch { 1 => table.PersonalTask, 2 => table.InGameQuickTasks, _ => table.InGameNormalTasks };
    }

    private static void Give(List<GameRewardItem> rewards) => GameUtils.SaveListGameRewardItem(rewards, Why, TYPE_ECONOMY.EARN, Why, raiseEvents: false);
}
