namespace Lumaren.Game;

/// <summary>Records that a store keeps beside its single values.</summary>
internal interface IRecords
{
    /// <summary>The stored text that holds them.</summary>
    string Category { get; }

    /// <summary>The records as the cloud save holds them.</summary>
    string ToCloudJson();

    /// <summary>Drops what is in memory; the next use reads the stored text again.</summary>
    void Forget();
}
