using Lumaren.Play.Players;
using Lumaren.Play.Simulations;

namespace Lumaren.Play.Balancing;

/// <summary>Plays the levels of a hospital one after the other, each many times, and tells which are not as they should be.</summary>
internal sealed class Balance(PlayOptions options, Report report)
{
    private const int LongestLevel = 240;

    private readonly List<int> _earned = [];

    public void Run()
    {
        var (first, last) = FindLevels(options.Hospital);
        using var workers = new Workers(options.Processes);
        for (var level = first; level <= (options.Level ?? last); level++)
        {
            // Earlier levels are played too: what they pay decides which upgrades the player has.
            var person = Play(workers, level, Habits.Person);
            if (options.Level is null || options.Level == level)
            {
                Judge(level, place: level - first + 1, person, Play(workers, level, Habits.Perfect));
            }
            _earned.Add(person.Coins);
        }
    }

    private void Judge(int level, int place, LevelResults person, LevelResults perfect)
    {
        var (fewest, most) = place switch { <= 10 => (95, 100), <= 30 => (75, 95), _ => (60, 85) };
        report.Add(
            [
                new("level", level),
                new("person", person.Won, "%", fewest, most),
                new("perfect", perfect.Won, "%", 100),
                new("longest", Math.Max(person.Longest, perfect.Longest), "s", Most: LongestLevel),
                new("coins", person.Coins),
                new("left", person.Left),
            ],
            person.LostBy);
    }

    private LevelResults Play(Workers workers, int level, Habits habits)
    {
        var results = workers.DoAll(
            [.. Enumerable.Range(1, options.Runs).Select(seed => new LevelRun(options.Hospital, level, seed, habits, _earned))]);
        foreach (var (run, result) in results.Index())
        {
            if (result.Fault is { } fault)
            {
                report.AddFault($"Level {level}, seed {run + 1}: {fault}");
            }
        }
        return new LevelResults(results);
    }

    /// <summary>The player's levels in this hospital.</summary>
    private static (int First, int Last) FindLevels(int hospital)
    {
        using var game = HeadlessGame.Start();
        var row = TableHospitals.LoadLocalCfg()[1][hospital - 1];
        return (row.UnlockLevel + 1, row.UnlockLevel + row.TotalLevel);
    }
}
