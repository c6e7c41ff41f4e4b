/*
 * Plays each care level, or only the one the options name, in two batches of trials with the same
 * seeds: one follows the hand from the start, the other fidgets first. The workers run the trials,
 * and their results become one report row per level. A fault text that several trials share is
 * added once for that level.
 */
using Lumaren.Play.Simulations;

namespace Lumaren.Play.MiniGames;

/// <summary>Treats all patients: whoever follows the hand always gets there, whatever he has done before.</summary>
internal sealed class CareLevels(PlayOptions options, Report report, Workers workers)
{
    private const int Shortest = 30;
    private const int LongestRound = 70;

    public void Run()
    {
        for (var level = 1; level <= CareDrawing.Levels; level++)
        {
            if (options.Level is null || options.Level == level)
            {
                Judge(level);
            }
        }
    }

    private void Judge(int level)
    {
        var (follows, fidgets) = (Play(level, fidgets: false), Play(level, fidgets: true));
        foreach (var fault in follows.Concat(fidgets).Select(static result => result.Fault).OfType<string>().Distinct())
        {
            report.AddFault($"Patient {level}: {fault}");
        }
        // The time is the middle one of the sorted plain runs, or the upper of two: with 4 runs,
        // the third shortest. Lost runs count too.
        report.Add(
        [
            new("patient", level),
            new("well again", Share(follows), "%", 100),
            new("after fidgeting", Share(fidgets), "%", 100),
            new("seconds", follows.Select(static result => (double)result.Seconds).Order().ElementAt(follows.Length / 2), "s", Shortest, LongestRound),
        ]);
    }

    private CareResult[] Play(int level, bool fidgets) =>
        workers.DoAll([.. Enumerable.Range(1, options.Runs).Select(seed => new CareTrial(level, seed, fidgets))]);

    private static double Share(CareResult[] results) => 100.0 * results.Count(static result => result.Won) / results.Length;
}
