/*
 * Runs three team lives in worker processes: one joins a team, one founds a team, and one joins on
 * an old server. Judge prints each chat and reports its faults. It then measures the start, which
 * differs for founders, and passes the life on to the checks of help, talk, ranking and coins.
 * Figures carry their limits in Least and Most, and Tried marks those for which the life was too
 * short or had no data.
 */
using System.Globalization;
using Lumaren.Play.Lives;
using Lumaren.Play.Simulations;
using Figure = Lumaren.Play.Simulations.Figure;

namespace Lumaren.Play.Neighbours;

/// <summary>Lets people who play alone live with the village, prints what they read, and tells whether it is good company.</summary>
internal sealed class Neighbours(PlayOptions options, Report report)
{
    /// <summary>
    /// This many helps make a request full; the least number of villagers and of letters rests on
    /// it, too.
    /// </summary>
    private const int Helpers = 3;

    /// <summary>By then a new team has found its members.</summary>
    private const int TwoWeeks = 14;

    /// <summary>Nobody is the first in the world before this day.</summary>
    private const int FirstAtTheEarliest = 30;

    /// <summary>
    /// The heading in Run names this age in words, so both have to change together.
    /// </summary>
    private const int AgeOfOldServer = 3;

    public void Run()
    {
        using var workers = new Workers(options.Processes);
        using var notes = LevelNotes.Take(options, workers, report);
        // The results are read by position below, so the order of the lives must match the
        // headings and isFounder.
        var lives = workers.DoAll([
            new TeamLife(Seed: 1, options.Days, IsFounder: false, Years: 0, notes.Path),
            new TeamLife(Seed: 2, options.Days, IsFounder: true, Years: 0, notes.Path),
            new TeamLife(Seed: 3, options.Days, IsFounder: false, AgeOfOldServer, notes.Path),
        ]);
        Judge("joined a team", lives[0], isFounder: false);
        Judge("founded one", lives[1], isFounder: true);
        Judge("server of three years", lives[2], isFounder: false);
    }

    private void Judge(string who, TeamLifeResult life, bool isFounder)
    {
        Console.WriteLine($"\n== {who}");
        Print(life);
        life.Faults.ForEach(fault => report.AddFault($"{who}: {fault}"));
        var talk = life.Notes.Where(static line => line.IsTalk).ToList();
        if (isFounder)
        {
            // The first request that got any help, which need not be the first one made. If there
            // is none, the time is NaN.
            var first = life.Requests.Find(static request => request.Helps.Count > 0);
            // The members are read on day 15, when two whole weeks are over. A shorter life has no
            // such day and gives 0, which Tried keeps from being judged.
            report.Add(
            [
                new("villagers in ten minutes", life.FirstVillagers, Least: Helpers),
                new("first request full after", first?.MinutesUntil(Helpers) ?? double.NaN, " min", Most: 4 * 60),
                new("members after two weeks", life.Days.Find(static day => day.Number == TwoWeeks + 1)?.Members ?? 0, "", 10, 15, Tries: Tried(life.Days.Count > TwoWeeks)),
            ]);
        }
        else
        {
            // Only a greeting from the moment of joining on counts, as the chat may hold older
            // ones for somebody else.
            var greeting = talk.Find(line => line.Time >= life.Joined && line.Term.StartsWith("Village/newcomer", StringComparison.Ordinal));
            report.Add(
            [
                new("lines of that day", life.LinesAtFirst, Least: 3),
                new("requests to help with", life.RequestsAtFirst, Least: 1),
                new("greeted after", greeting is null ? double.NaN : (greeting.Time - life.Joined).TotalMinutes, " min", Most: 2),
            ]);
        }
        JudgeHelp(life);
        JudgeTalk(life, talk);
        JudgeBoard(life);
        JudgeCoins(life);
    }

    /// <summary>Whatever was not tried is not judged.</summary>
    private static int? Tried(bool was) => was ? null : 0;

    private void JudgeHelp(TeamLifeResult life)
    {
        var byDay = life.Requests.Where(static request => !request.IsAtNight).ToList();
        var atNight = life.Requests.Where(static request => request.IsAtNight).ToList();
        // Requests at night are held to another rule: instead of minutes, each must be full by
        // nine. Their own number is the least, so with none of them 0 is enough.
        report.Add(
        [
            new("requests", byDay.Count),
            new("first help at the latest", Longest(byDay, 1), " min", Most: 3),
            new("all helps at the latest", Longest(byDay, Helpers), " min", Most: 30),
            new("requests at night", atNight.Count),
            new("full by nine", atNight.Count(static request => request.IsFullByNine(Helpers)), Least: atNight.Count),
            new("helps while away", life.LettersWhileAway, Least: 2 * Helpers),
        ]);
    }

    /// <summary>
    /// One NaN makes the whole result NaN, since Math.Max hands it on: 2, NaN, 5 gives NaN and not
    /// 5. A request that was never filled thus cannot hide behind the others. An empty list gives
    /// 0.
    /// </summary>
    private static double Longest(List<OwnRequest> requests, int helps) =>
        requests.Select(request => request.MinutesUntil(helps)).Aggregate(0.0, static (longest, each) => double.IsNaN(each) ? each : Math.Max(longest, each));

    private void JudgeTalk(TeamLifeResult life, List<ChatNote> talk)
    {
        // The first day and the last one are not whole.
        var days = talk.Where(line => line.Time.Date > life.Joined.Date && line.Time.Date < life.Notes[^1].Time.Date).CountBy(static line => line.Time.Date).Select(static day => day.Value).ToList();
        // Each text is paired with the next time that it is said. Said on days 1, 2 and 6, it
        // makes the pairs 1-2 and 2-6, and only the first is closer than three days. Terms without
        // a slash are left out.
        var repeated = talk.Where(static line => line.Term.Contains('/', StringComparison.Ordinal)).GroupBy(static line => line.Term)
            .SelectMany(static line => line.OrderBy(static each => each.Time).Zip(line.OrderBy(static each => each.Time).Skip(1))).Where(static pair => pair.Second.Time - pair.First.Time < TimeSpan.FromDays(3)).ToList();
        // Notes are sorted by number, and a later one may be up to a minute older before it counts
        // as out of order. The text at the end names up to three repeated terms.
        report.Add(
        [
            new("fewest lines a day", days.DefaultIfEmpty().Min(), Least: 10, Tries: Tried(days.Count > 0)),
            new("most", days.DefaultIfEmpty().Max(), Most: 20),
            new("twice in three days", repeated.Count, Most: 0),
            new("out of order", life.Notes.OrderBy(static line => line.Id).Zip(life.Notes.OrderBy(static line => line.Id).Skip(1)).Count(static pair => pair.Second.Time < pair.First.Time.AddMinutes(-1)), Most: 0),
        ],
        string.Join(", ", repeated.Select(static pair => pair.First.Term).Distinct().Take(3)));
    }

    private void JudgeBoard(TeamLifeResult life)
    {
        var first = life.Days.Find(static day => day.Place == 1)?.Number;
        // A life without wins gets a single 0, so that Average and Max have something to work on.
        var wins = life.Days.SelectMany(static day => day.Wins).DefaultIfEmpty().ToList();
        // The first day has no day before it to overtake anybody since, so it is left out of the
        // share. Whoever is never first counts as first on the day after the end: in 20 days that
        // is 21, and the least is min(30, 21) = 21, which passes. First on day 12 would not. The
        // text at the end gives the place on days 1, 8, 15 and so on.
        report.Add(
        [
            new("levels of villagers a day", wins.Average(), "", 2.7, 3.3, Tries: Tried(life.Days.Count > 7)),
            new("most of one", wins.Max(), Most: 15),
            new("days with somebody overtaken", 100.0 * life.Days.Skip(1).Count(static day => day.Overtaken > 0) / Math.Max(1, life.Days.Count - 1), "%", Least: 50, Tries: Tried(life.Days.Count > 7)),
            new("first in the world on day", first ?? life.Days.Count + 1, Least: Math.Min(FirstAtTheEarliest, life.Days.Count + 1)),
        ],
        string.Join(' ', life.Days.Where(static day => day.Number % 7 == 1).Select(static day => $"{day.Place}.")));
    }

    private void JudgeCoins(TeamLifeResult life)
    {
        // Only wards in which levels have paid are listed, so coins of the team elsewhere do not
        // show.
        foreach (var (ward, paid) in life.FromLevels.OrderBy(static each => each.Key))
        {
            var (got, given) = (life.FromTeam.GetValueOrDefault(ward), life.Given.GetValueOrDefault(ward));
            // What the player gave is taken off: 150 coins got and 50 given beside 1000 from
            // levels add 10 %. The first ward is not judged, nor is one that he has not finished,
            // which shows by pay from the next ward or by all levels being won.
            report.Add(
            [
                new Figure("ward", ward),
                new("levels pay", paid),
                new("the team gives", got),
                new("gets", given),
                new("adds", 100 * (got - given) / paid, "%", 5, 15, Tries: Tried(ward > 1 && (life.HasWonAll || life.FromLevels.ContainsKey(ward + 1)))),
            ]);
        }
    }

    private static void Print(TeamLifeResult life)
    {
        // Sorted by number before grouping, so the days and the lines in them appear in the order
        // of the chat, even if they were heard in another.
        foreach (var day in life.Notes.OrderBy(static line => line.Id).GroupBy(static line => line.Time.Date))
        {
            // The line break inside the format is printed as it stands and leaves an empty line
            // before each day.
            Console.WriteLine(day.Key.ToString("\ndddd, d MMMM yyyy", CultureInfo.InvariantCulture));
            foreach (var line in day)
            {
                Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"  {line.Time:HH:mm}  {line.Text}"));
            }
        }
        Console.WriteLine();
    }
}
