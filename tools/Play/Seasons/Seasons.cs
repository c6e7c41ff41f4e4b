/*
 * Runs the season jobs on worker processes and turns their results into figures and faults of the
 * report. Run plays every climber through the chosen month or all twelve, then adds the faults of
 * the fashion week levels and of one player with irregular seasons. Judge sets bounds for each
 * life according to its climber, and JudgeQuests looks at the regular's quests of all months
 * together. The level notes must be taken first, since the lives read their file.
 */
using Lumaren.Play.Lives;
using Lumaren.Play.Simulations;
using Figure = Lumaren.Play.Simulations.Figure;

namespace Lumaren.Play.Seasons;

/// <summary>Lives through the seasons of a year with three people, and tells whether each of them gets what the season promises.</summary>
internal sealed class Seasons(PlayOptions options, Report report)
{
    /// <summary>
    /// Used when the options name no year.
    /// </summary>
    private const int Year = 2030;

    /// <summary>What seven won levels pay at level 40.</summary>
    private const int DayOfPay = 7500;

    private const int LastDayForPass = 16;
    private const int StepsOfEasygoing = 12;

    /// <summary>The levels with which each month begins: from the first one that knows seasons to the endless ones.</summary>
    private static readonly int[] s_levels = [18, 30, 48, 70, 92, 110, 128, 146, 165, 184, 202, 235];

    public void Run()
    {
        using var workers = new Workers(options.Processes);
        using var notes = LevelNotes.Take(options, workers, report);
        // A month is also the place in s_levels, counted from 1, so it has to lie between 1 and
        // 12.
        int[] months = options.Month is { } month ? [month] : [.. Enumerable.Range(1, s_levels.Length)];
        var climbers = Enum.GetValues<Climber>();
        // The jobs are ordered by climber and then by month, and the loop further down cuts the
        // results into pieces of that length again. With twelve months, results 0 to 11 belong to
        // the first climber and 12 to 23 to the second. This needs one result from each job, in
        // the order of the jobs.
        var lives = workers.DoAll([.. climbers.SelectMany(climber => months.Select(each => new SeasonLife(options.Year ?? Year, each, s_levels[each - 1], climber, notes.Path)))]);
        foreach (var fault in workers.DoAll([.. months.Select(each => new FashionLevel(options.Year ?? Year, each))]).SelectMany(static level => level.Faults))
        {
            report.AddFault($"In the fashion week {fault}");
        }
        // One such life is enough for a run: it starts in the first of the chosen months and
        // passes through later ones by itself.
        foreach (var fault in workers.DoAll([.. months.Take(1).Select(each => new SeasonTurns(options.Year ?? Year, each, notes.Path))]).SelectMany(static turn => turn.Faults))
        {
            report.AddFault(fault);
        }
        foreach (var (climber, seasons) in climbers.Zip(lives.Chunk(months.Length)))
        {
            foreach (var (each, season) in months.Zip(seasons))
            {
                Judge(climber, each, season);
            }
            if (climber == Climber.Regular)
            {
                // The quests of all his months go in together, so that rarely drawn ones gather
                // more tries.
                JudgeQuests([.. seasons.SelectMany(static season => season.Quests)]);
            }
        }
    }

    private void Judge(Climber climber, int month, SeasonResult season)
    {
        season.Faults.ForEach(fault => report.AddFault($"{climber}, month {month}: {fault}"));
        // Nobody may leave a free gift behind, not even the easygoing one, who takes them on the
        // last day.
        Figure[] common = [new($"{climber}, month", month), new("steps", season.Steps), new("left to take", season.Unclaimed, Most: 0)];
        // Worth is told in days of pay: 15000 coins are 2 days, within 1.8 and 3.2. NaN stands for
        // a last step that was never reached. The final case is the golden climber's.
        report.Add([.. common, .. climber switch
        {
            Climber.Regular =>
            [
                new("last step before the end", season.DaysLeft ?? double.NaN, " days", 1, 7),
                new("quests done", Share(season.Quests), "%"),
                new("clothes", season.Clothes, Least: 4),
                new("gifts worth", season.FreeWorth / DayOfPay, " days", 1.8, 3.2),
                new("of the gold pass", season.GoldWorth / season.FreeWorth, " times", 1.7, 2.3),
                new("fashion week", season.Tiers, " gifts", DataFashionWeek.Length),
                new("last one before the end", season.WeekLeft ?? double.NaN, " days", 0, 2),
                new("worth", season.WeekWorth / DayOfPay, " days", 0.8, 1.2),
                new("packs", season.Packs),
            ],
            Climber.Easygoing => (Figure[])[new("reached", season.Steps, " steps", StepsOfEasygoing), new("clothes", season.Clothes, Least: 1)],
            _ => [new("pass bought on day", season.PassBought, "", 1, LastDayForPass), new("gold gifts left", season.GoldLeft, Most: 0)],
        }]);
    }

    /// <summary>Most quests can be done by the way, and none is nearly always missed.</summary>
    private void JudgeQuests(QuestRecord[] quests)
    {
        report.Add([new("quests", quests.Length), new("done on their day", Share(quests), "%", 80, Tries: quests.Length)]);
        // The same quest number in two lists makes two groups, each with its own share.
        foreach (var quest in quests.GroupBy(static quest => (quest.List, quest.Quest)).OrderBy(static quest => quest.Key))
        {
            report.Add([new("list", quest.Key.List), new("quest", quest.Key.Quest), new("drawn", quest.Count()), new("done", Share(quest), "%", 50, Tries: quest.Count())]);
        }
    }

    /// <summary>
    /// Done quests count 100 and others 0, so 3 out of 4 give 75. Without any quest the result is
    /// NaN, where Average alone would throw.
    /// </summary>
    private static double Share(IEnumerable<QuestRecord> quests) => quests.Select(static quest => quest.IsDone ? 100.0 : 0).DefaultIfEmpty(double.NaN).Average();
}
