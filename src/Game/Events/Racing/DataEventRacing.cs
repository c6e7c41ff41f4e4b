namespace Lumaren.Game;

/// <summary>The racing event.</summary>
public sealed class DataEventRacing : DataManagerBase
{
    public override string StorageKeyPrefix => "event_racing";
}
