using Lumaren.Play.Players;
using Lumaren.Play.Simulations;

namespace Lumaren.Play.MiniGames;

/// <summary>Holds each ward, as soon as that is possible and after the hospital's last level.</summary>
internal sealed class SurvivalRuns(PlayOptions options, Report report, Workers workers)
{
    public void Run()
    {
        foreach (var (hospital, first, last) in Hospitals())
        {
            foreach (var level in options.Level is { } chosen ? [chosen] : new[] { first, last })
            {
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
        foreach (var fault in person.Concat(perfect).Select(static result => result.Fault).OfType<string>())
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
            new("seconds", person.Select(static result => (double)result.Seconds).Order().ElementAt(person.Length / 2), "s", 60, 180),
            new("earned", person.Average(static result => result.Coins)),
        ]);
    }

    private SurvivalResult[] Play(int hospital, int level, Habits habits) =>
        workers.DoAll([.. Enumerable.Range(1, options.Runs).Select(seed => new SurvivalTrial(hospital, level, seed, habits))]);

    private static double Share(SurvivalResult[] results, int marks) => 100.0 * results.Count(result => result.Marks >= marks) / results.Length;

    private static List<(int Hospital, int First, int Last)> Hospitals()
    {
        using var game = HeadlessGame.Start();
        return [.. GameConfigManager.Instance.tableGameMinigameEndLess.datas.Select(static row => (row.Hos, row.LevelUnlock[0], GameSetting.TotalLevelHos(row.Hos)))];
    }
}
