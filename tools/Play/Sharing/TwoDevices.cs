using Lumaren.Play.Simulations;
using Figure = Lumaren.Play.Simulations.Figure;

namespace Lumaren.Play.Sharing;

/// <summary>
/// One player with two devices and one server. All three are killed at any moment. In the end both devices show the same, and
/// nothing is missing that the player has not given up. At first somebody else may play on one of them, or on both. Before all that, a
/// third device travels between two servers, where another one may replace what it has, and somebody else takes turns on three.
/// </summary>
internal sealed class TwoDevices(PlayOptions options, Report report)
{
    private const int Evenings = 4;
    private const int LongestEvening = 2500;

    private static readonly SightingKind[] s_cases =
    [
        SightingKind.LoginKept, SightingKind.LoginPulled, SightingKind.LoginChose, SightingKind.LoginWaits,
        SightingKind.PushTaken, SightingKind.PushPulled, SightingKind.PushAsked,
    ];

    private readonly SpareWorkers _games = new();
    private readonly SpareWorkers _servers = new();
    private readonly int[] _seen = new int[Enum.GetValues<SightingKind>().Length];

    public void Run()
    {
        var folder = Directory.CreateTempSubdirectory("lumaren-devices-").FullName;
        using (_games)
        using (_servers)
        {
            // Each run has three processes, but mostly they wait: for the disk, for each other, for their end.
            var atOnce = new ParallelOptions { MaxDegreeOfParallelism = options.Processes };
            Parallel.For(1, options.Runs + 1, atOnce, run => Live(run, Path.Combine(folder, $"{run}")));
        }
        Directory.Delete(folder, recursive: true);
        report.Add([.. s_cases.Select(each => new Figure($"{each}", _seen[(int)each], Least: 1))], "all runs");
    }

    private void Live(int run, string folder)
    {
        List<string> faults = [.. Travel(run, folder), .. TakeTurns(run)];
        using var player = new DevicePair(folder, _games, _servers);
        var chance = new Random(run);
        var story = new Story();
        for (var evening = 1; evening <= Evenings; evening++)
        {
            var both = Enumerable.Range(0, 2).Select(device =>
            {
                var kind = chance.Next(4) switch
                {
                    0 => Evening.Offline,
                    1 when evening == 1 => Evening.Visited,
                    _ => Evening.Busy,
                };
                var job = player.Evening(device, $"{"ab"[device]}{evening}", chance.Next(), kind);
                int? end = chance.Next(3) == 0 ? chance.Next(LongestEvening) : null;
                return Task.Factory.StartNew(() => story.Hear(player.Play(device, job, end)), TaskCreationOptions.LongRunning);
            }).ToArray();
            if (chance.Next(3) == 0)
            {
                Thread.Sleep(chance.Next(LongestEvening));
                player.RestartServer();
            }
            Task.WaitAll(both);
            player.SendLetter(evening);
            player.Sleep();
        }
        // The first device sees last what the second one has left. Before the stranger comes, the server knows both.
        SeeBoth();
        faults.AddRange(Stranger.Try(player.Server, player.DeviceId));
        SeeBoth();
        // What was done on one of them stays, although the other is opened later.
        player.Sleep();
        story.Hear(player.Play(0, player.Evening(0, "a", run, Evening.Calm), null));
        player.Sleep();
        story.IsOneSided = true;
        Sighting[] ends = [See(1), See(0)];
        faults.AddRange(story.Judge(ends[0], ends[1], player.Letters));
        lock (report)
        {
            faults.ForEach(fault => report.AddFault($"Run {run}: {fault}"));
            foreach (var seen in s_cases)
            {
                _seen[(int)seen] += story.Count(seen);
            }
            report.Add([new("deeds", story.Deeds), new("given up", story.GivenUp(ends[1])), new("faults", faults.Count, Most: 0)], $"run {run}");
        }

        void SeeBoth() => _ = (See(0), See(1));

        Sighting See(int device) => story.Hear(player.Play(device, player.Evening(device, "", run, Evening.Looking), null))!;
    }

    private string[] TakeTurns(int run)
    {
        var game = _games.Take();
        var faults = game.Do(new Turns(run)).Single();
        _games.GiveBack(game);
        return faults;
    }

    private List<string> Travel(int run, string folder)
    {
        using var home = new DevicePair(Path.Combine(folder, "home"), _games, _servers);
        using var friend = new DevicePair(Path.Combine(folder, "friend"), _games, _servers);
        return [.. new Journey(home, friend, new Random(run)).Go()];
    }
}
