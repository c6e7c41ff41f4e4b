namespace Lumaren.Play.Sharing;

/// <summary>Something that was seen on a device. Deeds have names, and every save carries those that have led to it.</summary>
/// <param name="What">What it is.</param>
/// <param name="Deeds">The deeds of this save.</param>
/// <param name="Others">Those of the server's copy, where there was one.</param>
internal sealed record Sighting(SightingKind What, string[] Deeds, string[]? Others = null)
{
    /// <summary>How far the player has come.</summary>
    public int Level { get; init; }

    public int Points { get; init; }

    /// <summary>The letters whose gifts this save has in it, and the dollars that have come by them.</summary>
    public int[] Letters { get; init; } = [];

    public int Dollars { get; init; }
}
