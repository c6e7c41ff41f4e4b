using Lumaren.Play.Simulations;

namespace Lumaren.Play.Whims;

/// <summary>
/// Lets somebody do whatever comes to his mind, and looks for a way back from everywhere: to the map, and into a level.
/// </summary>
internal sealed class Whims(PlayOptions options, Report report)
{
    public void Run()
    {
        using var workers = new Workers(options.Processes);
        var games = workers.DoAll([.. Enumerable.Range(options.Seed, options.Runs).Select(static seed => new PlayOnWhim(seed))]);
        var faults = games.Where(static game => game.Fault is not null).GroupBy(static game => game.Fault).OrderByDescending(static each => each.Count()).ToList();
        foreach (var fault in faults)
        {
            var first = fault.First();
            report.AddFault($"{fault.Count()} times: {fault.Key}\n  --seed {first.Seed}, {string.Join(", ", first.Deeds)}");
        }
        report.Add([new("games", games.Length), new("ways back", games.Sum(static game => game.Ways)), new("without a way", faults.Sum(static fault => fault.Count()), Most: 0)]);
    }
}
