namespace Lumaren.Game;

/// <summary>What has changed in one category since the last push: new values, and keys that are gone.</summary>
public sealed class SyncChanges
{
    /// <summary>Changed keys with their new values.</summary>
    public Dictionary<string, object?> ch { get; } = [];

    /// <summary>Deleted keys, in the order in which they went.</summary>
    public List<string> del { get; } = [];
}
