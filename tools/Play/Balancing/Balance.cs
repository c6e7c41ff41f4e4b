using Lumaren.Play.Players;
using Lumaren.Play.Simulations;
using Figure = Lumaren.Play.Simulations.Figure;

namespace Lumaren.Play.Balancing;

/// <summary>Plays the levels of a hospital one after the other, each many times, and tells which are not as they should be.</summary>
internal sealed partial class Balance(PlayOptions options, Report report) : IDisposable
{
    private const int LongestLevel = 240;

    /// <summary>For whoever is slow.</summary>
    private const int LongestSlow = 300;

    /// <summary>Players come in groups: a next one only if chance may have kept a share out of its limits.</summary>
    private const int Group = 50;

    /// <summary>Whoever is slow tries again and again, which takes long.</summary>
    private const int SlowGroup = 25;

    /// <summary>Of levels before the one that is asked for, only what they pay matters.</summary>
    private const int GroupForPay = 20;

    /// <summary>Endless levels grow harder, but nobody may be stuck in one: it comes back until it is won.</summary>
    private const int FewestEndless = 75;
    private static readonly int[] s_endless = [1, 10, 20, 40, 150];

    /// <summary>So many of a hundred people should reach the three goals, as a rule; what they do reach is printed behind each level.</summary>
    private static readonly int[] s_goals = [85, 50, 15];

    private readonly Workers _workers = new(options.Processes);

    public static void Run(PlayOptions options, Report report)
    {
        using var balance = new Balance(options, report);
        balance.Run();
    }

    public void Dispose() => _workers.Dispose();

    private void Run()
    {
        var (first, last) = FindLevels(options.Hospital);
        if (options.Level < first || options.Level > last)
        {
            report.AddFault($"Hospital {options.Hospital} has levels {first} to {last}.");
            return;
        }
        var levels = CheckTables();
        List<int> earned = [], earnedSlowly = [];
        for (var level = first; level <= (options.Level ?? last); level++)
        {
            // Earlier levels are played too: what they pay decides which upgrades the player has.
            var run = new LevelRun(options.Hospital, level, Seed: 0, Habits.Person, earned);
            if (options.Endless)
            {
                earned.Add(Play(run).Coins);
                continue;
            }
            var slow = run with { Habits = Habits.Slow, Earned = earnedSlowly, MostAttempts = SlowAttempts };
            var (coins, coinsOfSlow) = options.Level is null || options.Level == level ? Judge(levels[level], place: level - first + 1, run, slow) : FindPay(run, slow);
            earned.Add(coins);
            earnedSlowly.Add(coinsOfSlow);
        }
        if (options is { Endless: false, Level: null })
        {
            new Buyers(options, report, _workers).Judge(first, last);
        }
        foreach (var endless in options.Endless ? s_endless : [])
        {
            JudgeEndless(endless, Play(new LevelRun(options.Hospital, last + 1, Seed: 0, Habits.Person, earned, Endless: endless)));
        }
    }

    /// <summary>The first hospital teaches, so its levels may resemble each other.</summary>
    /// <returns>The hospital's levels.</returns>
    private Dictionary<int, TableGameplay> CheckTables()
    {
        using var game = HeadlessGame.Start();
        if (options.Hospital > 1)
        {
            new Variety(options.Hospital).Faults().ToList().ForEach(report.AddFault);
        }
        return TableReader.Read<Dictionary<int, TableGameplay>>("GamePlay_" + options.Hospital);
    }

    /// <summary>Lets three kinds of people play a level, and prints how they fared.</summary>
    /// <returns>What it pays to most people, and to those who are slow.</returns>
    private (int Person, int Slow) Judge(TableGameplay level, int place, LevelRun run, LevelRun slow)
    {
        LevelRun[] players = [slow, run, run with { Habits = Habits.Perfect, HasHarderGoals = true }];
        LevelResults[] results = [new([]), new([]), new([])];
        int[] groups = [HasStars(level.Level) ? Group : SlowGroup, Group, Group];
        Figure[][] figures;
        do
        {
            results = Play(players, groups, results);
            figures = [MeasureSlow(level, results[0]), MeasurePerson(level, place, results[1]), MeasurePerfect(results[2])];
            groups = [.. figures.Select(static own => Array.Exists(own, static figure => figure.IsDoubtful) ? Group : 0)];
        }
        while (results.Zip(groups).Any(each => each.First.Runs < options.Runs && each.Second > 0));
        report.Add(
            [
                new("level", level.Level),
                .. figures[1],
                .. figures[0],
                .. figures[2],
                new("longest", Math.Max(results[1].Longest, results[2].Longest), "s", Most: LongestLevel),
                new("of slow ones", results[0].Longest, "s", Most: LongestSlow),
                new("coins", results[1].Coins),
                new("left", results[1].Left),
            ],
            $"{string.Join('/', s_goals.Select(results[1].Reach))} {results[1].LostBy}");
        return (results[1].Coins, results[0].Coins);
    }

    private (int Person, int Slow) FindPay(LevelRun run, LevelRun slow) =>
        Play([slow, run], [GroupForPay, GroupForPay], [new([]), new([])]) is [var slowly, var usually] ? (usually.Coins, slowly.Coins) : default;

    private void JudgeEndless(int endless, LevelResults person) => report.Add(
        [
            new("endless level", endless),
            new("person", person.Won, "%", FewestEndless, Tries: options.Runs),
            new("longest", person.Longest, "s", Most: LongestLevel),
            new("coins", person.Coins),
            new("left", person.Left),
        ],
        person.LostBy);

    private LevelResults Play(LevelRun run) => Play([run], [options.Runs], [new([])])[0];

    /// <summary>Lets the next group of each kind of player play, all at the same time.</summary>
    /// <returns>The results so far.</returns>
    private LevelResults[] Play(LevelRun[] players, int[] groups, LevelResults[] before)
    {
        LevelRun[][] runs = [.. players.Select((player, i) => Enumerable.Range(before[i].Runs + 1, Math.Min(groups[i], options.Runs - before[i].Runs))
            .Select(seed => player with { Seed = seed }).ToArray())];
        var results = new Queue<LevelResult>(_workers.DoAll([.. runs.SelectMany(static group => group)]));
        return [.. before.Zip(runs, (played, group) => played.With([.. group.Select(run => Check(run, results.Dequeue()))]))];
    }

    private LevelResult Check(LevelRun run, LevelResult result)
    {
        if (result.Fault is { } fault)
        {
            report.AddFault($"Level {run.Level}, seed {run.Seed}: {fault}");
        }
        return result;
    }

    /// <summary>The player's levels in this hospital.</summary>
    public static (int First, int Last) FindLevels(int hospital)
    {
        using var game = HeadlessGame.Start();
        var row = TableHospitals.LoadLocalCfg()[1][hospital - 1];
        return (row.UnlockLevel + 1, row.UnlockLevel + row.TotalLevel);
    }
}
