namespace Lumaren.Game;

/// <summary>The daily happiness tasks. Slot 1 holds something for the player, slot 2 tasks of the map, slot 3 those of levels.</summary>
public sealed class DataHappinessTask : DataManagerBase
{
    private readonly RecordStore<ModelHappinessTaskData> _tasks;

    public DataHappinessTask() => _tasks = KeepRecords<ModelHappinessTaskData>();

    public override string StorageKeyPrefix => "Happiness";

    /// <summary>The stored text that holds the tasks.</summary>
    public string StorageHappinessKey => StorageKeyPrefix;

    /// <summary>The task of a slot; one that was never drawn is not stored.</summary>
    public ModelHappinessTaskData GetHappinessTaskData(int slot) => _tasks.All.GetValueOrDefault(slot) ?? new() { ID = slot };

    /// <summary>Hangs a new task on the board.</summary>
    public void SetTask(int slot, int taskId, int goal) => SaveHappinessState(new() { ID = slot, CurrentTask = taskId, Goal = goal });

    public void AddScore(int slot, int score)
    {
        var task = GetHappinessTaskData(slot);
        task.Score = Amount.Plus(task.Score, score);
        SaveHappinessState(task);
    }

    public void SetState(int slot, HappinessTaskState state)
    {
        var task = GetHappinessTaskData(slot);
        task.State = state;
        SaveHappinessState(task);
    }

    public void SaveHappinessState(ModelHappinessTaskData task) => _tasks.Set(task.ID, task);

    /// <summary>Something has happened that a task may count. It does so from when the player has taken it on until its goal.</summary>
    public void AddTaskScore(int slot, int taskId, int score)
    {
        if (!HappinessManager.CanShowButton()
            || GetHappinessTaskData(slot) is not { State: HappinessTaskState.Doing } task || task.CurrentTask != taskId || task.Score >= task.Goal)
        {
            return;
        }
        AddScore(slot, score);
        if (task.Score >= task.Goal)
        {
            SetState(slot, HappinessTaskState.Claim);
            DataManagerEvent.RaiseOnHappinessTaskComplete();
        }
    }

    /// <summary>Clears the board of the day.</summary>
    public void ClearTasks() => _tasks.Clear();
}
