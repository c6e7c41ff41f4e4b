namespace Lumaren.Game;

/// <summary>The small tasks that each of the three places of the day's board can draw.</summary>
public sealed class TableHappinessTask
{
    /// <summary>Something to do for oneself, by the clock.</summary>
    public List<HappinessTaskData> PersonalTask = [];

    /// <summary>Something to do on the map.</summary>
    public List<HappinessTaskData> InGameQuickTasks = [];

    /// <summary>Something to do in levels.</summary>
    public List<HappinessTaskData> InGameNormalTasks = [];

    public static TableHappinessTask LoadLocalCfg() => TableReader.Read<TableHappinessTask>("Event_Happines_Task");
}
