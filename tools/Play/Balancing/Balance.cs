using Lumaren.Play.Players;
using Lumaren.Play.Simulations;

namespace Lumaren.Play.Balancing;

/// <summary>Plays the levels of a hospital one after the other, each many times, and tells which are not as they should be.</summary>
internal sealed class Balance(PlayOptions options, Report report)
{
    private const int LongestLevel = 240;

    /// <summary>Levels in which speed pays: whoever is slow wins too, but not all the stars.</summary>
    private const int FirstForStars = 4;
    private const int LastForStars = 10;

    /// <summary>The first level that can be lost, when upgrades can be bought for the first time.</summary>
    private const int FirstPinch = 6;

    /// <summary>Endless levels grow harder for ever, but nobody may be stuck in one: it comes back until it is won.</summary>
    private const int FewestEndless = 75;
    private static readonly int[] s_endless = [1, 10, 20, 40];

    public void Run()
    {
        var (first, last) = FindLevels(options.Hospital);
        using var workers = new Workers(options.Processes);
        List<int> earned = [], earnedSlowly = [];
        for (var level = first; level <= (options.Level ?? last); level++)
        {
            // Earlier levels are played too: what they pay decides which upgrades the player has.
            var run = new LevelRun(options.Hospital, level, Seed: 0, Habits.Person, earned);
            var person = Play(workers, run);
            if (!options.Endless)
            {
                var slow = Play(workers, run with { Habits = Habits.Slow, Earned = earnedSlowly });
                earnedSlowly.Add(slow.Coins);
                if (options.Level is null || options.Level == level)
                {
                    Judge(level, place: level - first + 1, person, slow, Play(workers, run with { Habits = Habits.Perfect }));
                }
            }
            earned.Add(person.Coins);
        }
        foreach (var endless in options.Endless ? s_endless : [])
        {
            JudgeEndless(endless, Play(workers, new LevelRun(options.Hospital, last + 1, Seed: 0, Habits.Person, earned, endless)));
        }
    }

    private void Judge(int level, int place, LevelResults person, LevelResults slow, LevelResults perfect)
    {
        var (fewest, most) = level == FirstPinch ? (85, 95) : place switch { <= 10 => (95, 100), <= 30 => (75, 95), _ => (60, 85) };
        var hasStars = level is >= FirstForStars and <= LastForStars and not FirstPinch;
        report.Add(
            [
                new("level", level),
                new("person", person.Won, "%", fewest, most),
                new("with 3 stars", person.WithStars(3), "%", hasStars ? 50 : null),
                new("slow", slow.Won, "%", hasStars ? 80 : null),
                new("with 2 stars", slow.WithStars(2), "%", hasStars ? 50 : null),
                new("perfect", perfect.Won, "%", 100),
                new("longest", new[] { person, slow, perfect }.Max(static player => player.Longest), "s", Most: LongestLevel),
                new("coins", person.Coins),
                new("left", person.Left),
            ],
            person.LostBy);
    }

    private void JudgeEndless(int endless, LevelResults person) => report.Add(
        [
            new("endless level", endless),
            new("person", person.Won, "%", FewestEndless),
            new("longest", person.Longest, "s", Most: LongestLevel),
            new("coins", person.Coins),
            new("left", person.Left),
        ],
        person.LostBy);

    private LevelResults Play(Workers workers, LevelRun run)
    {
        var results = workers.DoAll([.. Enumerable.Range(1, options.Runs).Select(seed => run with { Seed = seed })]);
        foreach (var (index, result) in results.Index())
        {
            if (result.Fault is { } fault)
            {
                report.AddFault($"Level {run.Level}, seed {index + 1}: {fault}");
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
