namespace Lumaren.Game;

/// <summary>The daily happiness tasks.</summary>
public sealed class DataHappinessTask : DataManagerBase
{
    public override string StorageKeyPrefix => "Happiness";

    /// <summary>Adds to a task, if it is on the board of the day. Slot 2 holds tasks of the map, slot 3 those of levels.</summary>
    public void AddTaskScore(int id, int idTask, int score)
    {
        // The hospital has no board yet.
    }

    /// <summary>Clears the board of the day.</summary>
    public void ClearTasks() => KeptText.Clear(StorageKeyPrefix);
}
