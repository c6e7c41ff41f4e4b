namespace Lumaren.Server.Events;

/// <summary>How many points somebody can bring who plays very well. Anything beyond was not played.</summary>
/// <param name="Run">The best that one level or run can bring.</param>
/// <param name="Hour">What the strongest player earns in an hour.</param>
internal sealed record Fairness(int Run, int Hour)
{
    private const int Patience = 3;

    public long Most(TimeSpan time) => Run + (long)(Patience * Hour * Math.Max(0, time.TotalHours));
}
