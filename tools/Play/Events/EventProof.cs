using Lumaren.Play.Lives;
using Lumaren.Play.Players;
using Lumaren.Play.Simulations;
using Figure = Lumaren.Play.Simulations.Figure;

namespace Lumaren.Play.Events;

/// <summary>
/// Lives through two weeks of missions, a race and a rush with three people, beginning in each hospital, and tells whether each of them
/// gets what they promise.
/// </summary>
internal sealed class EventProof(PlayOptions options, Report report)
{
    private const int Year = 2030;

    /// <summary>The levels with which they begin, one in each hospital, as soon as there are events.</summary>
    private readonly int[] _levels = options.Level is { } only ? [only] : [26, 66, 126, 170];

    /// <summary>With this one a guest plays on the days on which contests begin and end.</summary>
    private const int SeedOfGuests = 4;

    private static readonly Contestant[] s_players = Enum.GetValues<Contestant>();

    /// <summary>Medicines count in the race of the first, beds in that of the second.</summary>
    private readonly EventWeeks[] _weeks = [EventWeeks.Find(Year, 1), EventWeeks.Find(Year, 2)];

    public void Run()
    {
        using var workers = new Workers(options.Processes);
        using var notes = LevelNotes.Take(options, workers, report);
        if (options.IsWeekend)
        {
            CompareVillagers(workers, _weeks[0].Race, _levels[..1], notes.Path, "");
            ShareBoards(workers, 2);
            return;
        }
        using var strong = LevelNotes.Take(options, workers, report, Habits.Strong, "strong");
        using var rushes = LevelNotes.Take(options.Levels is { } levels ? levels + ".rushes" : null, path => PlayedRushes.Play(workers, report.AddFault).Write(path));
        var table = new EventTable(report);
        var lives = Live(workers, [.. from player in s_players from level in _levels from run in Enumerable.Range(0, options.Runs)
            let weeks = _weeks[run % _weeks.Length]
            select new EventLife(run + 1, level, player, weeks, EventWeeks.At(weeks.Begin), weeks.End, player == Contestant.Strong ? strong.Path : notes.Path, rushes.Path)
            {
                TellsHours = player == Contestant.Regular && level == _levels[0] && run == 0,
            }]);
        foreach (var (player, own) in s_players.Zip(lives.Chunk(_levels.Length * options.Runs)))
        {
            foreach (var (level, same) in _levels.Zip(own.Chunk(options.Runs)))
            {
                table.Judge(player, level, same);
            }
        }
        CompareVillagers(workers, _weeks[0].Race, _levels, notes.Path, rushes.Path);
        CompareVillagers(workers, _weeks[0].Rush, _levels, notes.Path, rushes.Path);
        ShareBoards(workers, options.Runs);
        lives.SelectMany(static life => life.Hours).ToList().ForEach(Console.WriteLine);
    }

    private EventResult[] Live(Workers workers, EventLife[] jobs)
    {
        var lives = workers.DoAll(jobs);
        foreach (var (job, life) in jobs.Zip(lives))
        {
            life.Faults.ForEach(fault => report.AddFault($"{job.Player} from level {job.Level}, seed {job.Seed}: {fault}"));
        }
        return lives;
    }

    /// <summary>All three come to the same board on its first afternoon. How they play changes nothing for the villagers.</summary>
    private void CompareVillagers(Workers workers, Server.Calendar.Weekend weekend, int[] levels, string notes, string rushes)
    {
        var lives = Live(workers, [.. from level in levels from player in s_players
            select new EventLife(SeedOfGuests, level, player, _weeks[0], EventWeeks.At(weekend.Begin), EventWeeks.At(weekend.End.Date.AddDays(1)), notes, rushes)]);
        foreach (var (level, same) in levels.Zip(lives.Chunk(s_players.Length)))
        {
            var villages = same.Select(life => life.Village.GetValueOrDefault(weekend.Id, "")).Distinct().ToArray();
            report.Add(
            [
                new("same villagers, level", level),
                .. s_players.Zip(same, (player, life) => new Figure($"{player}'s place", weekend.Race > 0 ? life.RacePlace : life.TotalPlace, Least: 1)),
                new("villages", villages.Contains("") ? 0 : villages.Length, "", 1, 1),
            ]);
        }
    }

    private void ShareBoards(Workers workers, int runs)
    {
        var jobs = Enumerable.Range(0, runs).Select(run => new SharedWeekend(run + 1, run % 2 == 1 ? _weeks[0].Rush : _weeks[run / 2 % _weeks.Length].Race)).ToArray();
        var shared = workers.DoAll(jobs);
        foreach (var (job, result) in jobs.Zip(shared))
        {
            result.Faults.ForEach(fault => report.AddFault($"On the shared board {job.Seed}: {fault}"));
        }
        report.Add(
        [
            new("shared boards", runs),
            new("levels and runs", shared.Sum(static each => each.Played), Least: 1),
            new("mishaps", shared.Sum(static each => each.Mishaps), Least: 1),
            new("killed", shared.Sum(static each => each.Deaths), Least: 1),
            new("faults", shared.Sum(static each => each.Faults.Count), Most: 0),
        ]);
    }
}
