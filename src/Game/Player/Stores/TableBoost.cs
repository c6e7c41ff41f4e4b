namespace Lumaren.Game;

/// <summary>Features that have been opened.</summary>
public sealed class TableBoost : DataManagerBase
{
    public override string StorageKeyPrefix => "Unlock_Feature";
}
