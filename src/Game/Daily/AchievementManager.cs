/*
 * Compares a record's score with its next goal and, once that is reached, notes the level and
 * queues the ID in Waiting.
 */
namespace Lumaren.Game;

/// <summary>Notices achievements whose next level has been reached.</summary>
public static class AchievementManager
{
    /// <summary>Achievements to announce, oldest first.</summary>
    public static Queue<int> Waiting = [];

    public static void CheckShowNoti(ModelAchievementData record)
    {
        // Level is also the index of the next goal: at Level 2 the score must reach ListLevel[2],
        // and a RecommentState of 3 means it was announced already.
        if (GameConfigManager.Instance.tableAchievement.Find(record.ID) is not { } row
            || record.Level < 0 || record.Level >= row.ListLevel.Count
            || record.Score < row.ListLevel[record.Level]
            || record.Level < record.RecommentState)
        {
            return;
        }
        DataManager.GetDataModel().achievement.SetRecomment(record.ID, record.Level + 1);
        Waiting.Enqueue(record.ID);
    }
}
