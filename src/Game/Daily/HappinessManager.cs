namespace Lumaren.Game;

/// <summary>The board with three small tasks for each day, and the chests for full days in a row.</summary>
public static class HappinessManager
{
    private static DataHappinessTask Store => DataManager.GetDataModel().happiness;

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
}
