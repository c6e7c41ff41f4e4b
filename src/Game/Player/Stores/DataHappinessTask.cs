namespace Lumaren.Game;

/// <summary>The daily happiness tasks.</summary>
public sealed class DataHappinessTask : DataManagerBase
{
    public override string StorageKeyPrefix => "Happiness";
}
