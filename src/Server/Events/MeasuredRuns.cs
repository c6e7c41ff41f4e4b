namespace Lumaren.Server.Events;

/// <summary>Runs of the rush as somebody has really played them, in each hospital at some levels.</summary>
internal sealed class MeasuredRuns(ContentStore content)
{
    private readonly Lazy<MeasuredRush[]> _all = new(() => [.. content.Rows<MeasuredRush>("Village_Rushes").Values]);

    /// <summary>How fast coins can be earned there.</summary>
    public Fairness Fairness
    {
        get
        {
            var runs = _all.Value.SelectMany(static row => row.Runs).ToArray();
            return new(3 * runs.Max(static run => run[1]), runs.Max(static run => 3600 * run[1] / run[0]));
        }
    }

    /// <summary>Seconds and coins of the runs that were played in this hospital, by somebody who was about as far.</summary>
    public List<int[]> Of(int ward, int level) => _all.Value.Where(row => row.Ward == ward).MinBy(row => Math.Abs(row.Level - level))!.Runs;
}
