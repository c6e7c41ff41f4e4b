namespace Lumaren.Game;

/// <summary>The upgrades of a hospital as numbered records.</summary>
public sealed class DataUpgrade : DataManagerBase
{
    private readonly RecordStore<ModelUpgradeData> _records;

    public DataUpgrade() => _records = KeepRecords<ModelUpgradeData>(static record => new[] { record.id, record.lvl, record.eff, record.effgp });

    /// <summary>The stored text that holds the records.</summary>
    public string GetStorageKey() => StorageKeyPrefix;

    public ModelUpgradeData GetUpgradeData(int id) => _records.All.GetValueOrDefault(id) ?? new(id, 1, 0, 0);

    public void SetData(ModelUpgradeData record) => _records.Set(record.id, record);

    public string UpgradeDataToJson() => _records.ToCloudJson();
}
