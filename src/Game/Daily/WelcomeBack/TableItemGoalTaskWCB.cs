namespace Lumaren.Game;

/// <summary>The goals of the quest for players who came back, day by day.</summary>
public sealed class TableItemGoalTaskWCB
{
    public List<ItemGoalTaskWCB> Day1 = [];
    public List<ItemGoalTaskWCB> Day2 = [];
    public List<ItemGoalTaskWCB> Day3 = [];

    public static TableItemGoalTaskWCB LoadLocalCfg() => TableReader.Read<TableItemGoalTaskWCB>("WelcomeBack_GoalTask");
}
