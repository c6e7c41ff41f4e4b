/*
 * Builds one runner for each mini-game around the same options, report and workers, then plays
 * them one after another in the order listed. The workers are disposed only when the last game has
 * returned.
 */
using Lumaren.Play.Simulations;

namespace Lumaren.Play.MiniGames;

/// <summary>Plays all levels of the mini-games, and tells which are not as they should be.</summary>
internal static class MiniGameRounds
{
    public static void Run(PlayOptions options, Report report)
    {
        if (options.Runs == 1)
        {
            Console.WriteLine("One run a level proves no shares: this looks only for faults.");
        }
        using var workers = new Workers(options.Processes);
        Dictionary<string, Action> games = new()
        {
            ["pins"] = new PinLevels(options, report, workers).Run,
            ["drawings"] = new StrokeLevels(options, report, workers).Run,
            ["care"] = new CareLevels(options, report, workers).Run,
            ["runner"] = new RunnerRanks(options, report, workers).Run,
            ["survival"] = new SurvivalRuns(options, report, workers).Run,
        };
        foreach (var (name, play) in games)
        {
            // Without a chosen game all five are played; a name that is no key here plays nothing.
            if (options.Game is null || options.Game == name)
            {
                play();
            }
        }
    }
}
