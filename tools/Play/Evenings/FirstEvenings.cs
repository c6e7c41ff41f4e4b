/*
 * Runs one ThreeEvenings job per seed in worker processes, prints the first life moment by moment,
 * and sums up all of them in the report. Faults are added one by one, shares of time are averaged
 * per evening number across lives, and visits to the map are pooled over all evenings.
 */
using Lumaren.Play.Simulations;

namespace Lumaren.Play.Evenings;

/// <summary>Lets newcomers live through their first evenings, and tells whether those are worth it: mostly play, and one new thing at a time.</summary>
internal sealed class FirstEvenings(PlayOptions options, Report report)
{
    public void Run()
    {
        // More processes than lives would have nothing to do.
        using var workers = new Workers(Math.Min(options.Processes, options.Runs));
        var lives = workers.DoAll([.. Enumerable.Range(1, options.Runs).Select(static seed => new ThreeEvenings(seed))]);
        Print(lives[0]);
        foreach (var evening in lives.SelectMany(static life => life).Where(static evening => evening.Fault is not null))
        {
            report.AddFault($"Evening {evening.Number}, level {evening.Level}: {evening.Fault}");
        }
        // The first life sets how many evenings are judged, so the others must have at least as
        // many.
        for (var number = 1; number <= lives[0].Length; number++)
        {
            Judge([.. lives.Select(life => life[number - 1])]);
        }
        JudgeVisits([.. lives.SelectMany(static life => life).SelectMany(static evening => evening.Introductions)]);
    }

    /// <summary>One life, to be read as he lives it.</summary>
    private static void Print(EveningRecord[] life)
    {
        foreach (var evening in life)
        {
            Console.WriteLine($"Evening {evening.Number}");
            foreach (var moment in evening.Moments)
            {
                Console.WriteLine($"  {moment.Minute,5:0.0}  {moment.What}");
            }
        }
    }

    /// <summary>
    /// Averages each life's own percentage, so a short evening weighs as much as a long one.
    /// Mini-games are part of "plays" and are shown again on their own.
    /// </summary>
    private void Judge(EveningRecord[] evenings) => report.Add(
    [
        new("evening", evenings[0].Number),
        new("comes to level", evenings.Average(static evening => evening.Level)),
        new("plays", evenings.Average(static evening => evening.Share(Pastime.Ward) + evening.Share(Pastime.MiniGame)), "%", Least: 50),
        new("mini-games", evenings.Average(static evening => evening.Share(Pastime.MiniGame)), "%"),
        new("map", evenings.Average(static evening => evening.Share(Pastime.Map)), "%"),
        new("screens", evenings.Average(static evening => evening.Share(Pastime.Screens)), "%"),
        new("waits", evenings.Average(static evening => evening.Share(Pastime.Waiting)), "%"),
    ]);

    private void JudgeVisits(string[][] visits)
    {
        // With 3 such visits out of 120 the value is 2.5, above the limit of 2. Without visits the
        // divisor is 1 and the value 0.
        report.Add([new("visits", visits.Length), new("with two new things", 100 * visits.Count(static visit => visit.Length > 1) / (double)Math.Max(1, visits.Length), "%", Most: 2)]);
        // Names are joined in the order they were noted, so the same pair noted the other way
        // round is counted separately.
        foreach (var (both, count) in visits.Where(static visit => visit.Length > 1).CountBy(static visit => string.Join(", ", visit)))
        {
            report.Add([new("new at once", count)], both);
        }
    }
}
