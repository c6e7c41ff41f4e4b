/*
 * Runs the evenings side by side, numbered from 1, and turns what they return into a report. Run
 * hands each number to Live, which uses it as seed and folder name, plays the evening and adds its
 * figures; when all are through, TellAll writes the totals for each deed. The evenings share the
 * spare workers, _happened and _counts.
 */
using System.Collections.Concurrent;
using Lumaren.Play.Simulations;
using Figure = Lumaren.Play.Simulations.Figure;

namespace Lumaren.Play.Teams;

/// <summary>Many evenings with teams. Nothing that was said or given may be lost, doubled or heard by strangers.</summary>
internal sealed class TeamEvenings(PlayOptions options, Report report)
{
    /// <summary>In fewer evenings, chance can leave out something that works.</summary>
    private const int RunsForAll = 10;

    private readonly SpareWorkers _games = new();
    private readonly SpareWorkers _servers = new();
    /// <summary>
    /// Evenings write to it at the same time. A deed done on one of them is no longer wished for on
    /// the others.
    /// </summary>
    private readonly ConcurrentDictionary<TeamDeed, bool> _happened = [];
    /// <summary>
    /// Live changes it only under the lock on report; TellAll reads it when all evenings are over.
    /// </summary>
    private readonly Dictionary<(TeamNewsKind, TeamDeed), int> _counts = [];

    public void Run()
    {
        var folder = Directory.CreateTempSubdirectory("lumaren-teams-").FullName;
        using (_games)
        using (_servers)
        {
            // Each evening has seven processes, but mostly they wait for each other.
            var atOnce = new ParallelOptions { MaxDegreeOfParallelism = Math.Max(1, options.Processes * 3 / 4) };
            Parallel.For(1, options.Runs + 1, atOnce, run => Live(run, Path.Combine(folder, $"{run}")));
        }
        // The workers are disposed of before this, so none of their processes still uses the
        // folder.
        Directory.Delete(folder, recursive: true);
        TellAll(TeamNewsKind.Done, "happened", least: options.Runs < RunsForAll ? null : 1);
        TellAll(TeamNewsKind.CutOff, "cut off");
    }

    /// <summary>
    /// A deed that never happened still gets its row, with 0. TurnAway has no least number, just as
    /// TeamStory.Missing leaves it out.
    /// </summary>
    private void TellAll(TeamNewsKind kind, string note, int? least = null) => report.Add(
        [.. Enum.GetValues<TeamDeed>().Select(deed => new Figure($"{deed}", _counts.GetValueOrDefault((kind, deed)), Least: deed == TeamDeed.TurnAway ? null : least))], note);

    private void Live(int run, string folder)
    {
        using var evening = new TeamEvening(folder, run, _games, _servers, _happened);
        var faults = evening.Live();
        var story = evening.Story;
        lock (report)
        {
            foreach (var fault in faults)
            {
                report.AddFault($"Run {run}: {fault}");
            }
            foreach (var news in story.All)
            {
                // News without a deed carry Found, the default. They spoil no total, because the
                // kind is part of the key and TellAll asks only for Done and CutOff.
                _counts[(news.Kind, news.Deed)] = _counts.GetValueOrDefault((news.Kind, news.Deed)) + 1;
            }
            report.Add(
                [new("deeds", story.Count(TeamNewsKind.Done)), new("cut off", story.Count(TeamNewsKind.CutOff)), new("mishaps", evening.Mishaps), new("faults", faults.Count, Most: 0)],
                $"run {run}");
        }
    }
}
