namespace Lumaren.Game;

/// <summary>The player's achievements. Levels, map and upgrades call one hook for each thing that counts.</summary>
public sealed partial class DataAchievement : DataManagerBase
{
    private readonly RecordStore<ModelAchievementData> _records;

    public DataAchievement() => _records = KeepRecords<ModelAchievementData>();

    public override string StorageKeyPrefix => "achievement";

    /// <summary>The stored text that holds the records.</summary>
    public string GetAchievementStorageKey() => StorageKeyPrefix;

    /// <summary>The record of an achievement; one that was never touched is not stored.</summary>
    public ModelAchievementData GetAchievementData(int id) => _records.All.GetValueOrDefault(id) ?? new() { ID = id };

    public void AddScore(int id, int amount) => SetScore(id, Amount.Plus(GetAchievementData(id).Score, amount));

    public void SetScore(int id, int amount)
    {
        var record = GetAchievementData(id);
        record.Score = amount;
        SetData(record);
        AchievementManager.CheckShowNoti(record);
    }

    public void SetRecomment(int id, int state)
    {
        var record = GetAchievementData(id);
        record.RecommentState = state;
        SetData(record);
    }

    public void AddLevel(int id) => SetLevel(id, GetAchievementData(id).Level + 1);

    public void SetLevel(int id, int level)
    {
        var record = GetAchievementData(id);
        record.Level = level;
        SetData(record);
    }

    public void SetData(ModelAchievementData record) => _records.Set(record.ID, record);

    public string AchievementDataToJson() => _records.ToCloudJson();
}
