/*
 * Runs one evening: it starts a server and six games in worker processes, leads them through their
 * stages, disturbs them meanwhile and gathers the faults. Each player has a task in Play, which
 * feeds the news of his game into Story, while Live waits on Story for a stage and then gives the
 * signal for the next. The server is started in the constructor, so its address is known before
 * Live sends out the players. Mishaps come only between the signals Play and Enough. At the end
 * TeamJudge compares the server's database with the story.
 */
using System.Collections.Concurrent;
using System.Diagnostics;
using Lumaren.Play.Sharing;
using Lumaren.Play.Simulations;
using Lumaren.Server.Storage;

namespace Lumaren.Play.Teams;

/// <summary>
/// Six players, each with a game, a save and a line of his own, and one server. While they do what teams are for, lines are cut,
/// and games and server are killed. A seventh tries whatever he should not.
/// </summary>
internal sealed class TeamEvening : IDisposable
{
    private const int Players = 6;

    private static readonly TimeSpan s_length = TimeSpan.FromSeconds(25);

    /// <summary>So long they go on if something has not happened yet.</summary>
    private static readonly TimeSpan s_longest = TimeSpan.FromSeconds(75);

    /// <summary>Nobody needs so long, on any machine.</summary>
    private static readonly TimeSpan s_patience = TimeSpan.FromMinutes(3);

    private readonly string _folder;
    private readonly int _seed;
    private readonly Random _chance;
    private readonly SpareWorkers _games;
    private readonly SpareWorkers _servers;
    private readonly DateTimeOffset _since = DateTimeOffset.UtcNow;
    private readonly Cable[] _cables;
    private readonly Signals _signals;
    private readonly List<string> _faults = [];
    private readonly Worker[] _workers = new Worker[Players];
    /// <summary>
    /// HaveMishaps marks a game here and Play takes the mark away, which tells a game killed on
    /// purpose from one that broke.
    /// </summary>
    private readonly ConcurrentDictionary<Worker, bool> _killed = [];
    private Worker _server;
    private Uri _address;

    public TeamEvening(string folder, int seed, SpareWorkers games, SpareWorkers servers, ConcurrentDictionary<TeamDeed, bool> happened)
    {
        (_folder, _seed, _chance, _games, _servers, _server) = (folder, seed, new Random(seed), games, servers, servers.Take());
        Story = new(Players, happened);
        _signals = new(Directory.CreateDirectory(folder).FullName);
        _address = StartServer();
        using (var database = new Database(ServerFolder))
        {
            // No game runs before Live, so the journal that TeamJudge reads covers the players
            // from their first deed.
            Journal.BeginIn(database);
        }
        _cables = [.. Enumerable.Range(0, Players).Select(_ => new Cable(_address))];
    }

    public TeamStory Story { get; }

    /// <summary>How often something was cut or killed.</summary>
    public int Mishaps { get; private set; }

    private string ServerFolder => Path.Combine(_folder, "server");

    /// <summary>Lets them play.</summary>
    /// <returns>What should not have been.</returns>
    public IReadOnlyList<string> Live()
    {
        // Play blocks for a whole evening, so LongRunning asks for a thread of its own instead of
        // holding one of the pool.
        var players = Enumerable.Range(0, Players).Select(player => Task.Factory.StartNew(() => Play(player), TaskCreationOptions.LongRunning)).ToArray();
        // The address is asked for through a function because HaveMishaps replaces it with each
        // new server.
        using var intruder = new Intruder(() => _address, ServerFolder);
        intruder.Arrive().Wait();
        if (!WaitFor(TeamNewsKind.Arrived))
        {
            return Stuck();
        }
        _signals.Give(Signals.Play);
        var mischief = Task.Run(async () =>
        {
            // The tries begin after 12.5 seconds, while HaveMishaps goes on for at least 25, so
            // they meet a server that may be killed under them.
            await Task.Delay(s_length / 2);
            await intruder.TryFromOutside();
            await intruder.TryFromInside();
        });
        HaveMishaps();
        _signals.Give(Signals.Enough);
        mischief.Wait();
        if (!WaitFor(TeamNewsKind.HasPlayed))
        {
            return Stuck();
        }
        _signals.Give(Signals.Talk);
        intruder.Flood().Wait();
        if (!WaitFor(TeamNewsKind.HasTalked))
        {
            return Stuck();
        }
        _faults.AddRange(Stranger.Try(_address, DeviceOfSomebody()));
        _signals.Give(Signals.Quiet);
        if (!WaitFor(TeamNewsKind.End))
        {
            return Stuck();
        }
        // Story can be at End while the tasks still finish their loops. Once they are through,
        // nobody adds to Story or to the faults while these are judged.
        Task.WaitAll(players);
        using var database = new Database(ServerFolder);
        return [.. _faults, .. intruder.Faults, .. new TeamJudge(database, Story, intruder.Account).Judge()];
    }

    public void Dispose()
    {
        Array.ForEach(_cables, static cable => cable.Dispose());
        _servers.GiveBack(_server);
    }

    /// <summary>Opens the game, and opens it again each time it was killed.</summary>
    private void Play(int player)
    {
        for (var time = 1; ; time++)
        {
            // Folder and cable stay the same for each game of a player, while the short name and
            // the seed change: player 0 has "a1" in his first game and "a2" in his second.
            var job = new PlayInTeam(
                Path.Combine(_folder, $"player{player}"), _cables[player].Address, new OtherDay(RunServer.Beginning, _since).GetUtcNow(),
                $"{(char)('a' + player)}{time}", HashCode.Combine(_seed, player, time), _folder);
            var worker = _workers[player] = _games.Take();
            foreach (var news in worker.Do(job))
            {
                Story.Hear(player, news);
            }
            // For a killed game this sets the stage back to the first, so WaitFor waits until the
            // next game has come as far again.
            Story.HearEnd(player);
            if (Story.Ends[player] is not null)
            {
                _games.GiveBack(worker);
                return;
            }
            if (!_killed.TryRemove(worker, out _))
            {
                // No other game is started. The stage stays at the beginning, so WaitFor runs out
                // of patience and Live ends in Stuck.
                Add($"the game of player {player} has ended by itself");
                return;
            }
        }
    }

    private void HaveMishaps()
    {
        const int LongestPause = 2500;
        const int LongestCut = 2500;
        // Goes on for 25 seconds, and up to 75 as long as a deed is missing on all evenings
        // together. The clock is read only between mishaps, so the last one can end later.
        for (var watch = Stopwatch.StartNew(); watch.Elapsed < s_length || watch.Elapsed < s_longest && Story.Missing.Count > 0; Mishaps++)
        {
            Thread.Sleep(_chance.Next(LongestPause));
            _signals.Wishes = Story.Missing;
            var player = _chance.Next(Players);
            // Of six equal chances, one kills the server, two kill a game and three cut a line.
            switch (_chance.Next(6))
            {
                case 0:
                    _server.Kill();
                    _server = _servers.Take();
                    _address = StartServer();
                    Array.ForEach(_cables, cable => cable.Server = _address);
                    break;
                case 1 or 2:
                    // The mark must come before the kill: Play looks for it as soon as the news
                    // ends, and would otherwise report a fault.
                    _killed[_workers[player]] = true;
                    _workers[player].Kill();
                    break;
                default:
                    _cables[player].PullOut();
                    Thread.Sleep(_chance.Next(LongestCut));
                    _cables[player].PutBack();
                    break;
            }
        }
    }

    private string DeviceOfSomebody()
    {
        using var database = new Database(ServerFolder);
        return database.Read("SELECT id FROM devices ORDER BY account LIMIT 1", static row => row.GetString(0))[0];
    }

    private Uri StartServer() => _server.Do(new RunServer(ServerFolder, _since)).Single();

    /// <returns>False if somebody never comes so far.</returns>
    private bool WaitFor(TeamNewsKind stage)
    {
        // Patience counts anew for each stage. A player who is already further also counts, since
        // AreAt compares by the order of the stages.
        for (var watch = Stopwatch.StartNew(); !Story.AreAt(stage);)
        {
            if (watch.Elapsed > s_patience)
            {
                return false;
            }
            Thread.Sleep(50);
        }
        return true;
    }

    private IReadOnlyList<string> Stuck()
    {
        // These kills are not marked in _killed, so Play leaves its loop instead of taking another
        // game.
        Array.ForEach(_workers, static worker => worker.Kill());
        return [.. _faults, "somebody never finishes"];
    }

    private void Add(string fault)
    {
        lock (_faults)
        {
            _faults.Add(fault);
        }
    }
}
