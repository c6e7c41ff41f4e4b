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

    /// <summary>Somebody must be able to get all stars. The last one may also need some luck with what patients ask for.</summary>
    private const int FewestPerfect = 20;

    /// <summary>Where all stars are there so early, the rest of the level is for nothing.</summary>
    private const int MostToHeal = 50;

    /// <summary>The first level that can be lost, when upgrades can be bought for the first time.</summary>
    private const int FirstPinch = 6;

    private const int FewestForPay = 20;

    /// <summary>Endless levels grow harder for ever, but nobody may be stuck in one: it comes back until it is won.</summary>
    private const int FewestEndless = 75;
    private static readonly int[] s_endless = [1, 10, 20, 40];

    /// <summary>So often even somebody slow tries, before nobody may be stuck any more.</summary>
    private const int SlowAttempts = 8;

    public void Run()
    {
        var (first, last) = FindLevels(options.Hospital);
        var levels = CheckTables();
        using var workers = new Workers(options.Processes);
        List<int> earned = [], earnedSlowly = [];
        for (var level = first; level <= (options.Level ?? last); level++)
        {
            // Earlier levels are played too: what they pay decides which upgrades the player has.
            var run = new LevelRun(options.Hospital, level, Seed: 0, Habits.Person, earned);
            var person = Play(workers, run);
            if (!options.Endless)
            {
                var slow = Play(workers, run with { Habits = Habits.Slow, Earned = earnedSlowly, MostAttempts = SlowAttempts });
                earnedSlowly.Add(slow.Coins);
                if (options.Level is null || options.Level == level)
                {
                    Judge(levels[level], place: level - first + 1, person, slow, Play(workers, run with { Habits = Habits.Perfect, HasHarderGoals = true }));
                }
            }
            earned.Add(person.Coins);
        }
        if (options is { Endless: false, Level: null })
        {
            JudgeBuyers(workers, first, last);
        }
        foreach (var endless in options.Endless ? s_endless : [])
        {
            JudgeEndless(endless, Play(workers, new LevelRun(options.Hospital, last + 1, Seed: 0, Habits.Person, earned, Endless: endless)));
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

    /// <summary>
    /// How many of a hundred should win. Later hospitals breathe in waves of ten levels: relief, a rush, relief, and a test of what
    /// was learned.
    /// </summary>
    private (int Fewest, int Most) Limits(int level, int place) => options.Hospital == 1
        ? level == FirstPinch ? (85, 95) : place switch { <= 10 => (95, 100), <= 30 => (75, 95), _ => (60, 85) }
        : (place <= 10, place % 10) switch { (true, _) => (85, 100), (_, 1 or 6) => (90, 100), (_, 5) => (60, 85), (_, 0) => (50, 75), _ => (75, 95) };

    private void Judge(TableGameplay level, int place, LevelResults person, LevelResults slow, LevelResults perfect)
    {
        var (fewest, most) = Limits(level.Level, place);
        var hasStars = level.Level is >= FirstForStars and <= LastForStars and not FirstPinch;
        // Nobody gets more done in the same time only because he tries again. So anybody can win, and the stars are for quick hands.
        var isForStars = level.Mode == LevelMode.AgainstTheClock && !hasStars;
        var runs = options.Runs;
        report.Add(
            [
                new("level", level.Level),
                new("person", person.Won, "%", fewest, isForStars ? 100 : most, runs),
                new("second star", person.Earned(2), "%", isForStars ? 40 : null, isForStars ? 85 : null, runs),
                new("harder goals", person.Reaching(level.Type1_Goal1), "%", fewest, Tries: runs),
                new("with 3 stars", person.WithStars(3), "%", hasStars ? 50 : null, Tries: person.Wins),
                new("slow", slow.Won, "%", hasStars ? 80 : null, Tries: runs),
                new("with 2 stars", slow.WithStars(2), "%", hasStars ? 50 : null, Tries: slow.Wins),
                new("still to heal", person.ToHeal, "%", Most: MostToHeal),
                new("within eight", slow.WonWithin(SlowAttempts), "%", 90, Tries: runs),
                new("perfect", perfect.Won, "%", 100),
                new("and all stars", perfect.Earned(3), "%", FewestPerfect, Tries: runs),
                new("longest", new[] { person, slow, perfect }.Max(static player => player.Longest), "s", Most: LongestLevel),
                new("coins", person.Coins),
                new("left", person.Left),
            ],
            person.LostBy);
    }

    /// <summary>Nothing that can be bought may lead into a dead end.</summary>
    private void JudgeBuyers(Workers workers, int first, int last)
    {
        const int MostCareers = 50;
        const int Patience = 5;
        var seeds = Enumerable.Range(1, Math.Min(options.Runs, MostCareers)).ToList();
        var all = workers.DoAll([.. ((Buyer[])[Buyer.Careless, Buyer.Greedy]).SelectMany(buyer => seeds.Select(seed => new Career(options.Hospital, first, last, seed, buyer)))]);
        var (careless, greedy) = (all[..seeds.Count], all[seeds.Count..]);
        JudgeGems(all);
        for (var level = first; level <= last; level++)
        {
            report.Add(
            [
                new("level", level),
                new("careless buyer", WonWithin(careless, level - first, attempts: 1), "%", IsTest(level - first + 1) ? 25 : 40, Tries: seeds.Count),
                new("within five", WonWithin(careless, level - first, Patience), "%", 90, Tries: seeds.Count),
                new("greedy buyer", WonWithin(greedy, level - first, attempts: 1), "%"),
                new("within five ", WonWithin(greedy, level - first, Patience), "%", 90, Tries: seeds.Count),
            ]);
        }
    }

    /// <summary>Later hospitals ask more of players in each fifth and tenth level.</summary>
    private bool IsTest(int place) => options.Hospital > 1 && place % 5 == 0;

    /// <summary>Whoever saves all gems of the first ward can dress the nurse anew from head to toe.</summary>
    private void JudgeGems(CareerResult[] careers)
    {
        using var game = HeadlessGame.Start();
        var outfit = Enumerable.Range(0, ConnectDB.GetTableFashion(1)!.Count)
            .Select(static id => FashionKind.All.Sum(kind => kind.Parts[id].Price)).Where(static price => price > 0).Min();
        report.Add([new("gems of the ward", careers.Average(static career => career.Gems), Least: options.Hospital == 1 ? outfit : null)]);
    }

    private static double WonWithin(CareerResult[] careers, int place, int attempts) =>
        100 * careers.Average(career => career.Attempts[place] <= attempts ? 1.0 : 0);

    private void JudgeEndless(int endless, LevelResults person) => report.Add(
        [
            new("endless level", endless),
            new("person", person.Won, "%", FewestEndless, Tries: options.Runs),
            new("longest", person.Longest, "s", Most: LongestLevel),
            new("coins", person.Coins),
            new("left", person.Left),
        ],
        person.LostBy);

    private LevelResults Play(Workers workers, LevelRun run)
    {
        // Of levels before the one that is asked for, only what they pay matters.
        var runs = options.Level is null || options.Level == run.Level ? options.Runs : Math.Min(options.Runs, FewestForPay);
        var results = workers.DoAll([.. Enumerable.Range(1, runs).Select(seed => run with { Seed = seed })]);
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
    public static (int First, int Last) FindLevels(int hospital)
    {
        using var game = HeadlessGame.Start();
        var row = TableHospitals.LoadLocalCfg()[1][hospital - 1];
        return (row.UnlockLevel + 1, row.UnlockLevel + row.TotalLevel);
    }
}
