using Lumaren.Play.Balancing;
using Lumaren.Play.Players;
using Lumaren.Play.Simulations;

namespace Lumaren.Play.MiniGames;

/// <summary>
/// Drives at every rank: whoever sees everything always arrives, most people do so at first and every other one at the end. Since
/// runs cost nothing, they must not pay better than the ward.
/// </summary>
internal sealed class RunnerRanks(PlayOptions options, Report report, Workers workers)
{
    private const int Shortest = 45;
    private const int LongestRound = 70;
    private const int Hour = 3600;

    /// <summary>On each way there: the map, the road, and what is shown at its end.</summary>
    private const int Between = 10;

    /// <summary>The first level at which anybody can drive.</summary>
    private const int FirstLevel = 4;

    public void Run()
    {
        if (options.Level is not null)
        {
            return;
        }
        var highest = HighestRank();
        var ward = EarnedInWard();
        for (var rank = 0; rank <= highest; rank++)
        {
            Judge(rank, rank == highest, ward);
        }
    }

    private void Judge(int rank, bool isHighest, double ward)
    {
        var (best, people) = (Play(rank, Habits.Perfect), Play(rank, Habits.Person));
        foreach (var fault in best.Concat(people).Select(static result => result.Fault).OfType<string>())
        {
            report.AddFault($"Runner at rank {rank}: {fault}");
        }
        // At first both kinds of run are the same.
        var isOneKind = rank == 0;
        var fuller = isOneKind ? people : Array.FindAll(people, static result => !result.IsLonger);
        var longer = isOneKind ? people : Array.FindAll(people, static result => result.IsLonger);
        var (least, most) = (rank, isHighest) switch { (0, _) => (90, 100), (_, true) => (40, 60), _ => ((double?)null, (double?)null) };
        var arrived = people.Where(static result => result.Arrived).ToArray();
        report.Add(
        [
            new("runner at rank", rank),
            new("perfect", Share(best), "%", 100),
            new("fuller road", Share(fuller), "%", least, most, fuller.Length),
            new("longer road", Share(longer), "%", isHighest ? 80 : least, Tries: longer.Length),
            new("seconds", best.Min(static result => (double)result.Seconds), "s", Shortest, LongestRound),
            new("at most", best.Max(static result => (double)result.Seconds), "s", Shortest, LongestRound),
            new("coins an hour", arrived.Sum(static result => result.Coins) * Hour / people.Sum(static result => result.Seconds + Between), Most: ward),
            new("boosts a run", people.Max(static result => result.Boosts), Most: 1),
            new("gems", people.Concat(best).Max(static result => result.Gems), Most: 0),
        ]);
    }

    private RunnerResult[] Play(int rank, Habits habits) =>
        workers.DoAll([.. Enumerable.Range(1, options.Runs).Select(seed => new RunnerTrial(rank, seed, habits))]);

    private static int HighestRank()
    {
        using var game = HeadlessGame.Start();
        return GameConfigManager.Instance.tableLevelMinigameRun.datas[0].maxRank;
    }

    /// <summary>Coins that an hour of the player's own levels brings.</summary>
    private double EarnedInWard()
    {
        var levels = workers.DoAll([.. Enumerable.Range(1, 10).Select(static seed => new LevelRun(1, FirstLevel, seed, Habits.Person, [100, 100, 100]))]);
        return Math.Round(levels.Sum(static result => result.Coins) * Hour / levels.Sum(static result => result.Seconds + Between));
    }

    private static double Share(RunnerResult[] results) => 100.0 * results.Count(static result => result.Arrived) / results.Length;
}
