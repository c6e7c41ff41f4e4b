namespace Lumaren.Game;

/// <summary>The decorations of a world map or a hospital.</summary>
public sealed class DataDecorateSync : DataManagerBase
{
    private readonly RecordStore<ModelDecorateData> _records;

    public DataDecorateSync() => _records = KeepRecords<ModelDecorateData>(static record => new[] { record.id, record.Unlock, record.ShowOption });

    /// <summary>The stored text that holds the records.</summary>
    public string GetStorageKey() => StorageKeyPrefix;

    public ModelDecorateData GetDecorateData(int id) => _records.All.GetValueOrDefault(id) ?? new(id, 0, 0);

    public void SetData(ModelDecorateData record) => _records.Set(record.id, record);

    public string DecorateDataToJson() => _records.ToCloudJson();
}
