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

    /// <summary>Of levels before the one that is asked for, only what they pay matters.</summary>
    private const int EnoughForPay = 20;

    /// <summary>Whoever is slow tries again and again, and whoever is perfect never fails, so fewer of them say enough.</summary>
    private const int EnoughSlow = 50;
    private const int EnoughPerfect = 100;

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
            if (options.Endless)
            {
                earned.Add(Play(workers, (run, options.Runs))[0].Coins);
                continue;
            }
            var isAsked = options.Level is null || options.Level == level;
            var runs = isAsked ? options.Runs : EnoughForPay;
            var results = Play(
                workers,
                (run with { Habits = Habits.Slow, Earned = earnedSlowly, MostAttempts = SlowAttempts }, HasStars(level) ? runs : Math.Min(runs, EnoughSlow)),
                (run, runs),
                (run with { Habits = Habits.Perfect, HasHarderGoals = true }, isAsked ? Math.Min(runs, EnoughPerfect) : 0));
            earnedSlowly.Add(results[0].Coins);
            earned.Add(results[1].Coins);
            if (isAsked)
            {
                Judge(levels[level], place: level - first + 1, person: results[1], slow: results[0], perfect: results[2]);
            }
        }
        if (options is { Endless: false, Level: null })
        {
            JudgeBuyers(workers, first, last);
        }
        foreach (var endless in options.Endless ? s_endless : [])
        {
            JudgeEndless(endless, Play(workers, (new LevelRun(options.Hospital, last + 1, Seed: 0, Habits.Person, earned, Endless: endless), options.Runs))[0]);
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
        var hasStars = HasStars(level.Level);
        // Nobody gets more done in the same time only because he tries again. So anybody can win, and the stars are for quick hands.
        var isForStars = level.Mode == LevelMode.AgainstTheClock && !hasStars;
        report.Add(
            [
                new("level", level.Level),
                new("person", person.Won, "%", fewest, isForStars ? 100 : most, person.Runs),
                new("second star", person.Earned(2), "%", isForStars ? 40 : null, isForStars ? 85 : null, person.Runs),
                new("harder goals", person.Reaching(level.Type1_Goal1), "%", fewest, Tries: person.Runs),
                new("with 3 stars", person.WithStars(3), "%", hasStars ? 50 : null, Tries: person.Wins),
                new("slow", slow.Won, "%", hasStars ? 80 : null, Tries: slow.Runs),
                new("with 2 stars", slow.WithStars(2), "%", hasStars ? 50 : null, Tries: slow.Wins),
                new("still to heal", person.ToHeal, "%", Most: MostToHeal),
                new("within eight", slow.WonWithin(SlowAttempts), "%", 90, Tries: slow.Runs),
                new("perfect", perfect.Won, "%", 100),
                new("and all stars", perfect.Earned(3), "%", FewestPerfect, Tries: perfect.Runs),
                new("longest", new[] { person, slow, perfect }.Max(static player => player.Longest), "s", Most: LongestLevel),
                new("coins", person.Coins),
                new("left", person.Left),
            ],
            person.LostBy);
    }

    private static bool HasStars(int level) => level is >= FirstForStars and <= LastForStars and not FirstPinch;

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

    /// <summary>Lets several players play a level at the same time, each of them so many times.</summary>
    private LevelResults[] Play(Workers workers, params (LevelRun Run, int Times)[] players)
    {
        LevelRun[] runs = [.. players.SelectMany(static player => Enumerable.Range(1, player.Times).Select(seed => player.Run with { Seed = seed }))];
        var results = workers.DoAll(runs);
        foreach (var (run, result) in runs.Zip(results))
        {
            if (result.Fault is { } fault)
            {
                report.AddFault($"Level {run.Level}, seed {run.Seed}: {fault}");
            }
        }
        var played = 0;
        return [.. players.Select(player => new LevelResults(results[played..(played += player.Times)]))];
    }

    /// <summary>The player's levels in this hospital.</summary>
    public static (int First, int Last) FindLevels(int hospital)
    {
        using var game = HeadlessGame.Start();
        var row = TableHospitals.LoadLocalCfg()[1][hospital - 1];
        return (row.UnlockLevel + 1, row.UnlockLevel + row.TotalLevel);
    }
}
