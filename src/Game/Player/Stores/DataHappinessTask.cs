namespace Lumaren.Game;

/// <summary>The daily happiness tasks.</summary>
public sealed class DataHappinessTask : DataManagerBase
{
    public override string StorageKeyPrefix => "Happiness";

    /// <summary>Clears the board of the day.</summary>
    public void ClearTasks() => KeptText.Clear(StorageKeyPrefix);
}
