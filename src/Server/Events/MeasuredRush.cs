namespace Lumaren.Server.Events;

/// <summary>Runs of the rush as somebody has really played them.</summary>
internal sealed class MeasuredRush
{
    /// <summary>The hospital.</summary>
    public int Ward { get; init; }

    /// <summary>How far the player had come.</summary>
    public int Level { get; init; }

    /// <summary>Seconds and coins of each.</summary>
    public List<int[]> Runs { get; init; } = [];
}
