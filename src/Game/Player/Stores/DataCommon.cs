namespace Lumaren.Game;

/// <summary>Daily counters, first-show marks and the player's profile.</summary>
public sealed class DataCommon : DataManagerBase
{
    public override string StorageKeyPrefix => "common";
}
