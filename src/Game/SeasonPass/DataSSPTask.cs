/*
 * Keeps one record for each quest slot: the quest in it, its score and its claim state. Events of
 * the game come in through AddQuestScore, which passes the points to the slots that hold the
 * quest. Changes fetch the record with GetSSPTaskData, alter it and store it with SaveSSPState.
 */
namespace Lumaren.Game;

/// <summary>The three quests of the day.</summary>
public sealed class DataSSPTask : DataManagerBase
{
    /// <summary>
    /// Slots count from 1, so their IDs are 1, 2 and 3.
    /// </summary>
    private const int Slots = 3;

    private readonly RecordStore<ModelSSPTaskData> _tasks;

    public DataSSPTask() => _tasks = KeepRecords<ModelSSPTaskData>();

    public override string StorageKeyPrefix => "ssp_task";

    /// <summary>
    /// Does not return null: an unknown slot gets a new record with CurrentQuest -1, which is
    /// stored at once as a change by itself.
    /// </summary>
    public ModelSSPTaskData GetSSPTaskData(int taskID)
    {
        if (_tasks.All.GetValueOrDefault(taskID) is { } task)
        {
            return task;
        }
        task = new ModelSSPTaskData { ID = taskID };
        DataSyncUtils.ByItself(() => SaveSSPState(task));
        return task;
    }

    public void SaveSSPState(ModelSSPTaskData task) => _tasks.Set(task.ID, task);

    public void AddScore(int taskID, int _score)
    {
        var task = GetSSPTaskData(taskID);
        task.Score = Amount.Plus(task.Score, _score);
        SaveSSPState(task);
    }

    /// <summary>Puts a new quest into a slot.</summary>
    public void AddListQuest(int taskID, int _idQuest)
    {
        var task = GetSSPTaskData(taskID);
        (task.CurrentQuest, task.Score, task.ClaimState) = (_idQuest, 0, 0);
        // Score and claim state start again at 0, but the list keeps growing until Clear drops the
        // records.
        task.ListQuest.Add(_idQuest);
        SaveSSPState(task);
    }

    public void SetClaimState(int taskID, int _claimState)
    {
        var task = GetSSPTaskData(taskID);
        task.ClaimState = _claimState;
        SaveSSPState(task);
    }

    /// <summary>Lets all slots draw anew.</summary>
    public void Clear() => _tasks.Clear();

    /// <summary>Something that a quest may count has happened.</summary>
    public void AddQuestScore(int idQuest, int score)
    {
        // Points that come while the pass or its daily tasks cannot be shown are dropped, not kept
        // for later.
        if (!SeasonPassManager.CanShowButton() || !SeasonPassManager.CanShowDailyTask())
        {
            return;
        }
        for (var slot = 1; slot <= Slots; slot++)
        {
            // The loop does not stop at the first match: if two slots hold the same quest, both
            // get the full score.
            if (GetSSPTaskData(slot).CurrentQuest == idQuest)
            {
                AddScore(slot, score);
            }
        }
    }
}
