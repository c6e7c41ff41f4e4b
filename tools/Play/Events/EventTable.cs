/*
 * Turns the lives of one kind of player from one level into a row of the report, each figure with
 * the limits that it should keep. Judge builds the row; Place and Within pick limits by the kind
 * of player, while OfRegular sets limits for the regular player alone and shows the others' values
 * without any. Places and counts are middle values, so that one odd life weighs little.
 */
using Lumaren.Play.Simulations;
using Figure = Lumaren.Play.Simulations.Figure;

namespace Lumaren.Play.Events;

/// <summary>What events have brought to each kind of player, and what they should.</summary>
internal sealed class EventTable(Report report)
{
    /// <summary>
    /// Counted in days from the midnight on which the race's first day begins. That day is a
    /// Friday, so 1 is the midnight that opens Saturday.
    /// </summary>
    private const int Saturday = 1;

    /// <param name="player">How they played.</param>
    /// <param name="level">Where they began.</param>
    /// <param name="lives">Their two weeks.</param>
    public void Judge(Contestant player, int level, EventResult[] lives)
    {
        var wins = lives.Average(static life => life.RacePlace == 1 ? 100.0 : 0);
        // Min passes over lives without a last milestone, and NaN stands for none at all. A
        // mission never completed counts as -1, which lies outside the limits 0 to 3.
        Figure[] whenCompleted = player == Contestant.Guest ? [] :
        [
            OfRegular("last on day", lives.Min(static life => life.LastMilestone) ?? double.NaN, Saturday),
            OfRegular("days left", Middle(lives, static life => life.DaysLeft[0] ?? -1), 0, 3),
            OfRegular("with a rush", Middle(lives, static life => life.DaysLeft[1] ?? -1), 0, 3),
        ];
        report.Add(
        [
            new($"{player}, level", level),
            Place("race", static life => life.RacePlace, (17, 27), (5, 10), (1, 3)),
            Within("won", lives.Average(static life => life.RacePlace == 1 ? 100.0 : 0), (0, 0), (0, 5), (40, 70)) with { Unit = "%", Tries = lives.Length },
            Place("rush, best run", static life => life.BestPlace, (40, 85), (15, 45), (2, 10)),
            Place("all runs", static life => life.TotalPlace, (40, 85), (15, 45), (2, 10)),
            Within("milestones", Middle(lives, static life => life.Milestones), (1, 2), (3, 3), (3, 3)),
            Within("steps", Middle(lives, static life => life.Steps[0]), (2, 5), (5, 5), (5, 5)),
            Within("with a rush", Middle(lives, static life => life.Steps[1]), (2, 5), (5, 5), (5, 5)),
            .. whenCompleted,
            OfRegular("gifts add", 100 * lives.Sum(static life => life.Gifts) / lives.Sum(static life => life.Pay), 5, 15) with { Unit = "%" },
            OfRegular("race, minutes", Longer(static life => life.OnRaceDays), null, 10),
            OfRegular("rush, minutes", Longer(static life => life.OnRushDays), 5, 20),
        ]);

        // On a board, much is chance.
        Figure Place(string name, Func<EventResult, double> place, params ReadOnlySpan<(double Least, double Most)> limits) =>
            Within(name, Middle(lives, place), limits) with { MiddleOf = [.. lives.Select(place)] };

        // The player's number in the enum is the index, so limits must come in the order guest,
        // regular, strong. For a regular player the race takes the second pair, 5 to 10.
        Figure Within(string name, double value, params ReadOnlySpan<(double Least, double Most)> limits) => new(name, value, "", limits[(int)player].Least, limits[(int)player].Most);

        Figure OfRegular(string name, double value, double? least = null, double? most = null) => player == Contestant.Regular ? new(name, value, "", least, most) : new(name, value);

        // So many minutes more than on days without a contest.
        double Longer(Func<EventResult, List<double>> days) => lives.SelectMany(days).DefaultIfEmpty(double.NaN).Average() - lives.SelectMany(static life => life.Otherwise).DefaultIfEmpty(0).Average();
    }

    /// <summary>
    /// With an even count this is the upper of the two middle values: of four lives the third
    /// smallest, at index 2. It needs at least one life.
    /// </summary>
    private static double Middle(EventResult[] lives, Func<EventResult, double> value) => lives.Select(value).Order().ElementAt(lives.Length / 2);
}
