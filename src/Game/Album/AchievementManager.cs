namespace Lumaren.Game;

/// <summary>Notices achievements whose next level has been reached.</summary>
public static class AchievementManager
{
    /// <summary>Achievements to announce, oldest first.</summary>
    public static Queue<int> Waiting = [];

    private static DataAchievement Store => DataManager.GetDataModel().achievement;

    private static List<AchievementItemData> Rows => GameConfigManager.Instance.tableAchievement.datas;

    public static ModelAchievementData RecordOf(AchievementItemData row) => Store.GetAchievementData(row.ID);

    /// <summary>All its levels have been claimed.</summary>
    public static bool IsDone(AchievementItemData row) => RecordOf(row).Level >= Math.Min(row.MaxLevel, row.ListLevel.Count);

    /// <summary>Its next goal has been reached, and the gems are still there.</summary>
    public static bool CanClaim(AchievementItemData row) => !IsDone(row) && RecordOf(row) is var record && record.Score >= row.ListLevel[record.Level];

    public static bool CanClaimAchievement() => Rows.Exists(static row => row.State != 0 && CanClaim(row));

    /// <summary>All that are listed: the nearest to their goals first, those that are done last.</summary>
    public static List<AchievementItemData> SortListAchievement()
    {
        foreach (var row in Rows)
        {
            row.percentDone = IsDone(row) ? -1 : RecordOf(row) is var record ? record.Score / (float)Math.Max(1, row.ListLevel[record.Level]) : 0;
        }
        return [.. Rows.Where(static row => row.State == 1).OrderByDescending(static row => row.percentDone)];
    }

    public static void CheckShowNoti(ModelAchievementData record)
    {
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
