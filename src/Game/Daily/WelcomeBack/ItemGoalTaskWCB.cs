namespace Lumaren.Game;

/// <summary>What a task asks for on one day of the quest for players who came back.</summary>
public sealed class ItemGoalTaskWCB
{
    public int ID;
    public int Goal;
    public string Name = "";
    public string KeyI2 = "";
}
