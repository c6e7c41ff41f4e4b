namespace Lumaren.Game;

/// <summary>The dates of the treasure train. Until one comes no progress keeps them.</summary>
public sealed class DataEventEndless : DataManagerBase
{
    public override string StorageKeyPrefix => "EventEndless";

    public string TimeCloseEventEndless { get => GetString("TimeCloseEventEndless"); set => SetString("TimeCloseEventEndless", value); }

    public string TimeResetEvent { get => GetString("TimeResetEvent"); set => SetString("TimeResetEvent", value); }
}
