/*
 * Plays several trials of the rush at each place and sums them up twice: as middle values for the
 * report, and run by run in a JSON table. Run lines the trials up place by place and later cuts
 * the flat results into batches of equal size. Both steps depend on the order of Places.
 */
using System.Text.Json;
using Lumaren.Play.Players;
using Lumaren.Play.Simulations;
using Figure = Lumaren.Play.Simulations.Figure;

namespace Lumaren.Play.Events;

/// <summary>Plays the rush at both ends of each hospital, prints how that went, and writes it down for the server.</summary>
internal static class VillageRushes
{
    private const string Table = "Village_Rushes.json";

    /// <summary>Both ends of each hospital.</summary>
    public static readonly (int Ward, int Level)[] Places = [(1, 26), (1, 40), (2, 66), (2, 98), (3, 126), (3, 158), (4, 186), (4, 218)];

    public static void Run(PlayOptions options, Report report)
    {
        using var workers = new Workers(options.Processes);
        List<string> rows = [];
        var played = workers.DoAll([.. Places.SelectMany(place => Enumerable.Range(1, options.Runs).Select(seed => new RushTrial(place.Ward, place.Level, seed, Habits.Person)))]);
        // A trial that throws still gives one result, so the batches stay aligned: with 3 runs,
        // results 3 to 5 belong to the second place.
        foreach (var (place, runs) in Places.Zip(played.Chunk(options.Runs)))
        {
            runs.Select(static run => run.Fault).OfType<string>().ToList().ForEach(report.AddFault);
            report.Add(
            [
                new Figure("hospital", place.Ward),
                new Figure("level", place.Level),
                new Figure("seconds", Middle(runs, static run => run.Seconds)),
                new Figure("coins", Middle(runs, static run => run.Coins)),
                new Figure("stage", Middle(runs, static run => run.Stage)),
            ]);
            // Runs with a fault stay out of the table, though the middle values above count them.
            int[][] measured = [.. runs.Where(static run => run.Fault is null).Select(static run => (int[])[run.Seconds, run.Coins])];
            rows.Add($"  \"{rows.Count + 1}\": {JsonSerializer.Serialize(new { place.Ward, place.Level, Runs = measured })}");
        }
        File.WriteAllText(Path.Combine(options.Folder, Table), "{\n" + string.Join(",\n", rows) + "\n}\n");
    }

    /// <summary>
    /// Of an even number it takes the upper middle: index 2 of 4 sorted runs.
    /// </summary>
    private static int Middle(RushResult[] runs, Func<RushResult, int> value) => runs.Select(value).Order().ElementAt(runs.Length / 2);
}
