namespace Lumaren.Game;

/// <summary>What is kept of one of the day's three tasks.</summary>
public sealed class ModelHappinessTaskData
{
    /// <summary>Its place on the board, from 1 on.</summary>
    public int ID;

    /// <summary>The task that was drawn for it, 0 for none yet.</summary>
    public int CurrentTask;

    public int Score;
    public int Goal;
    public HappinessTaskState State;
}
