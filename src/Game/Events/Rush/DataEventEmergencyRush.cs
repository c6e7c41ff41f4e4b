namespace Lumaren.Game;

/// <summary>The player's rushes.</summary>
public sealed class DataEventEmergencyRush : DataManagerBase
{
    private readonly RecordStore<ModelEventEmergencyRush> _rushes;

    public DataEventEmergencyRush() => _rushes = KeepRecords<ModelEventEmergencyRush>();

    public override string StorageKeyPrefix => "EventEmergencyRush";

    /// <summary>One that has no record yet gets it with its first change.</summary>
    public ModelEventEmergencyRush GetEventEmergencyData(int id) => _rushes.All.GetValueOrDefault(id) ?? new() { ID = id };

    public void SaveEventEmergencyRushState(ModelEventEmergencyRush rush) => _rushes.Set(rush.ID, rush);
}
