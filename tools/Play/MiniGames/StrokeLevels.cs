/*
 * Plays each figure in two ways, once knowing the way and once wandering, with the same seeds for
 * both. The trials go through the shared workers, and their results become one report row per
 * level, with faults reported separately.
 */
using Lumaren.Play.Simulations;

namespace Lumaren.Play.MiniGames;

/// <summary>Draws all figures: whoever knows the way always wins, and whoever draws without thinking less and less often.</summary>
internal sealed class StrokeLevels(PlayOptions options, Report report, Workers workers)
{
    private const int Levels = 20;
    private const int Shortest = 8;
    private const int LongestRound = 60;

    public void Run()
    {
        for (var level = 1; level <= Levels; level++)
        {
            if (options.Level is null || options.Level == level)
            {
                Judge(level);
            }
        }
    }

    private void Judge(int level)
    {
        var (knows, guesses) = (Play(level, knows: true), Play(level, knows: false));
        foreach (var fault in knows.Concat(guesses).Select(static result => result.Fault).OfType<string>())
        {
            report.AddFault($"Figure {level}: {fault}");
        }
        // Chance has no upper limit at levels 1 and 2, may win 50% at 3 to 11, and 10% from 12 on.
        // The seconds are the middle of the sorted times: of 10 runs, the sixth shortest.
        report.Add(
        [
            new("figure", level),
            new("won by chance", Share(guesses), "%", Most: level < 3 ? null : level < 12 ? 50 : 10, Tries: options.Runs),
            new("right way", Share(knows), "%", 100),
            new("seconds", knows.Select(static result => (double)result.Seconds).Order().ElementAt(knows.Length / 2), "s", Shortest, LongestRound),
        ]);
    }

    private StrokeResult[] Play(int level, bool knows) =>
        workers.DoAll([.. Enumerable.Range(1, options.Runs).Select(seed => new StrokeTrial(level, seed, knows))]);

    /// <summary>
    /// A trial that threw counts as lost, so a fault lowers the share too.
    /// </summary>
    private static double Share(StrokeResult[] results) => 100.0 * results.Count(static result => result.Won) / results.Length;
}
