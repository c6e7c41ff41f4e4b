namespace Lumaren.Server.Events;

/// <summary>What a level brings to events, as somebody has really played it some times.</summary>
internal sealed class MeasuredLevel
{
    /// <summary>Points for each of the nine missions, on average, if it is won.</summary>
    public List<double> Missions { get; init; } = [];

    /// <summary>The attempts: seconds, then the points for each kind of race. A lost one has only seconds.</summary>
    public List<int[]> Tries { get; init; } = [];
}
