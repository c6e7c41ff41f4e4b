namespace Lumaren.Server.Village;

/// <summary>A team whose first members are villagers.</summary>
internal sealed class VillageTeam
{
    /// <summary>Number of its sign.</summary>
    public int Sign { get; init; } = 1;

    /// <summary>The villager who leads it.</summary>
    public int Leader { get; init; }

    /// <summary>It stands on the boards of every country, and so do its villagers.</summary>
    public bool IsEverywhere { get; init; }
}
