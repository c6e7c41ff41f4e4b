using System.Globalization;

namespace Lumaren.Play.Balancing;

/// <summary>Plays the levels of a hospital one after the other, each many times, and tells which are not as they should be.</summary>
internal sealed class Balance(PlayOptions options)
{
    private readonly List<int> _earned = [];
    private readonly List<string> _faults = [];

    /// <summary>0 if every level is within its range.</summary>
    public int Run()
    {
        var (first, last) = FindLevels(options.Hospital);
        using var workers = new Workers(options.Processes);
        Console.WriteLine(LevelReport.Heading);
        var good = true;
        for (var level = first; level <= (options.Level ?? last); level++)
        {
            // Earlier levels are played too: what they pay decides which upgrades the player has.
            var person = Play(workers, level, isPerfect: false);
            if (options.Level is null || options.Level == level)
            {
                var report = new LevelReport(level, level - first + 1, person, Play(workers, level, isPerfect: true));
                Console.WriteLine(report.Row);
                good &= report.Complaints.Count == 0;
            }
            _earned.Add(Middle(person.Where(static run => run.IsWon).Select(static run => run.Coins)));
        }
        _faults.Distinct().Take(5).ToList().ForEach(Console.Error.WriteLine);
        return good ? 0 : 1;
    }

    /// <summary>The middle one of some values; 0 if there are none.</summary>
    public static int Middle(IEnumerable<int> values)
    {
        int[] sorted = [.. values.Order()];
        return sorted.Length == 0 ? 0 : sorted[sorted.Length / 2];
    }

    private LevelResult[] Play(Workers workers, int level, bool isPerfect)
    {
        var results = workers.PlayAll(
            [.. Enumerable.Range(1, options.Runs).Select(seed => new LevelRun(options.Hospital, level, seed, isPerfect, _earned))]);
        for (var i = 0; i < results.Length; i++)
        {
            if (results[i].Fault is { } fault)
            {
                _faults.Add(string.Create(CultureInfo.InvariantCulture, $"Level {level}, seed {i + 1}: {fault}"));
            }
        }
        return results;
    }

    /// <summary>The player's levels in this hospital.</summary>
    private static (int First, int Last) FindLevels(int hospital)
    {
        using var game = HeadlessGame.Start();
        var row = TableHospitals.LoadLocalCfg()[1][hospital - 1];
        return (row.UnlockLevel + 1, row.UnlockLevel + row.TotalLevel);
    }
}
