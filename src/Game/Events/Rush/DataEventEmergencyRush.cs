namespace Lumaren.Game;

/// <summary>The emergency rush event.</summary>
public sealed class DataEventEmergencyRush : DataManagerBase
{
    public override string StorageKeyPrefix => "EventEmergencyRush";
}
