/*
 * Reads from the game's tables which hospitals can be held and from which level, then judges each
 * at its first and last level. Each judgement plays three kinds of player through the shared
 * workers and turns their results into one report row, with faults reported separately.
 */
using Lumaren.Play.Players;
using Lumaren.Play.Simulations;

namespace Lumaren.Play.MiniGames;

/// <summary>Holds each ward, as soon as that is possible and after the hospital's last level.</summary>
internal sealed class SurvivalRuns(PlayOptions options, Report report, Workers workers)
{
    /// <summary>Nobody should lose a run before it has begun to be one.</summary>
    private const int LeastFun = 55;

    public void Run()
    {
        foreach (var (hospital, first, last) in Hospitals())
        {
            foreach (var level in options.Level is { } chosen ? [chosen] : new[] { first, last })
            {
                // A chosen level replaces both ends of the range, so hospitals that do not reach
                // it, or open later, are passed over here.
                if (level >= first && level <= last)
                {
                    Judge(hospital, level);
                }
            }
        }
    }

    private void Judge(int hospital, int level)
    {
        var (person, perfect) = (Play(hospital, level, Habits.Person), Play(hospital, level, Habits.Perfect));
        // Of these runs only the usual seconds are held to a limit, LeastFun; their marks are not
        // reported.
        var slow = Play(hospital, level, Habits.Slow, hasComforts: false);
        foreach (var fault in person.Concat(perfect).Concat(slow).Select(static result => result.Fault).OfType<string>())
        {
            report.AddFault($"Holding ward {hospital} at level {level}: {fault}");
        }
        report.Add(
        [
            new("ward", hospital),
            new("at level", level),
            new("first mark", Share(person, 1), "%", 90, Tries: options.Runs),
            new("second", Share(person, 2), "%", 40, 70, options.Runs),
            new("third", Share(person, 3), "%", 10, 30, options.Runs),
            new("perfect", Share(perfect, 3), "%", 95, Tries: options.Runs),
            new("seconds", Usual(person), "s", 60, 180),
            new("slow, no comforts", Usual(slow), "s", LeastFun),
            new("earned", person.Average(static result => result.Coins)),
        ]);
    }

    /// <summary>
    /// Seeds run from 1 to the number of runs, so every kind of player meets the same ones.
    /// </summary>
    private SurvivalResult[] Play(int hospital, int level, Habits habits, bool hasComforts = true) =>
        workers.DoAll([.. Enumerable.Range(1, options.Runs).Select(seed => new SurvivalTrial(hospital, level, seed, habits, hasComforts))]);

    /// <summary>The seconds that half of all runs last at least.</summary>
    private static double Usual(SurvivalResult[] results) =>
        results.Select(static result => (double)result.Seconds).Order().ElementAt(results.Length / 2);

    /// <summary>
    /// Whoever passed a later mark counts for the earlier ones too: runs with 3, 1, 0 and 2 marks
    /// give 75% for the first, 50% for the second and 25% for the third.
    /// </summary>
    private static double Share(SurvivalResult[] results, int marks) => 100.0 * results.Count(result => result.Marks >= marks) / results.Length;

    private static List<(int Hospital, int First, int Last)> Hospitals()
    {
        using var game = HeadlessGame.Start();
        // The list is filled at once, while the game is still open; a lazy query would read the
        // tables only after it was disposed.
        return [.. GameConfigManager.Instance.tableGameMinigameEndLess.datas.Select(static row => (row.Hos, row.LevelUnlock[0], GameSetting.TotalLevelHos(row.Hos)))];
    }
}
