namespace Lumaren.Game;

/// <summary>The kinds of race, in their order.</summary>
public sealed class TableEventRacingGoal
{
    public List<EventRacingGoalData> datas = [];

    public static TableEventRacingGoal LoadLocalCfg() =>
        new() { datas = TableReader.ReadRows<EventRacingGoalData>("Event_Racing_Goal") };
}
