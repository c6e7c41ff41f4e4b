namespace Lumaren.Game;

/// <summary>The player's races.</summary>
public sealed class DataEventRacing : DataManagerBase
{
    private readonly RecordStore<ModelEventRacingData> _races;

    public DataEventRacing() => _races = KeepRecords<ModelEventRacingData>();

    public override string StorageKeyPrefix => "event_racing";

    /// <summary>One that has no record yet gets it with its first change.</summary>
    public ModelEventRacingData GetEventRacingData(int eventRacingId) => _races.All.GetValueOrDefault(eventRacingId) ?? new() { ID = eventRacingId };

    public void SaveEventRacingState(ModelEventRacingData race) => _races.Set(race.ID, race);
}
