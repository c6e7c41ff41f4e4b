using Lumaren.Server.Village;

namespace Lumaren.Server.Events;

/// <summary>All levels, as measured. After the last one come endless ones, of which some were played.</summary>
internal sealed class MeasuredLevels(ContentStore content)
{
    /// <summary>The endless levels that were played, by their number.</summary>
    private static readonly int[] s_endless = [1, 10, 20, 40];

    private readonly Lazy<MeasuredLevel[]> _all = new(() => [.. content.Rows<MeasuredLevel>("Village_Levels").OrderBy(static row => row.Key).Select(static row => row.Value)]);
    private readonly Lazy<int> _last = new(() => new Wards(content).LastLevel);

    /// <summary>The last one before the endless ones.</summary>
    public int LastLevel => _last.Value;

    public MeasuredLevel this[int level] => _all.Value[Math.Clamp(level <= LastLevel ? level : LastLevel + RowOf(level - LastLevel), 1, _all.Value.Length) - 1];

    /// <summary>How fast points can be earned in this kind of race.</summary>
    public Fairness FairnessOf(int race)
    {
        var tries = _all.Value.SelectMany(static level => level.Tries).Where(static each => each.Length > 1).ToArray();
        return new(2 * tries.Max(each => each[race]), tries.Max(each => 3600 * each[race] / each[0]));
    }

    /// <summary>How many levels from this one on bring so many points for a mission.</summary>
    public double LevelsUntil(int points, int mission, int from)
    {
        const int Most = 500;
        for (var levels = 0; levels < Most; levels++)
        {
            var brought = this[from + levels].Missions[mission - 1];
            if (brought >= points)
            {
                return levels + points / Math.Max(1, brought);
            }
            points -= (int)Math.Round(brought);
        }
        return Most;
    }

    /// <summary>Which of those that were played is nearest to an endless level, counted from 1.</summary>
    private static int RowOf(int endless) => 1 + Array.IndexOf(s_endless, s_endless.MinBy(played => Math.Abs(played - endless)));
}
