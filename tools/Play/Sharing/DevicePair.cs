using Lumaren.Play.Simulations;

namespace Lumaren.Play.Sharing;

/// <summary>Two devices and their server, each with a folder and a process of its own. Who is still alive in the end helps the next pair.</summary>
internal sealed class DevicePair : IDisposable
{
    private readonly string _folder;
    private readonly SpareWorkers _games;
    private readonly SpareWorkers _servers;
    private DateTimeOffset _since = DateTimeOffset.UtcNow;
    private readonly Worker?[] _devices = new Worker?[2];
    private Worker _server;

    public DevicePair(string folder, SpareWorkers games, SpareWorkers servers)
    {
        (_folder, _games, _servers, _server) = (folder, games, servers, servers.Take());
        Server = StartServer();
    }

    /// <summary>Where the server is. After its death it is elsewhere, which games learn when they start again.</summary>
    public Uri Server { get; private set; }

    /// <summary>The name of the first device, as the server knows it.</summary>
    public string DeviceId => OnFirst(static progress => progress.GetText("SyncDeviceId", ""));

    /// <summary>The letters that the player should have.</summary>
    public int[] Letters => [.. Present.SentTo(ServerFolder, OnFirst(static progress => progress.GetInt("SyncUserId", 0)))];

    private string ServerFolder => Path.Combine(_folder, "server");

    public PlayOnDevice Evening(int device, string name, int seed, Evening kind) =>
        new(FolderOf(device), Server, new OtherDay(RunServer.Beginning, _since).GetUtcNow(), name, seed, kind);

    /// <summary>A day goes by, for the server as for both devices.</summary>
    public void Sleep()
    {
        _since -= TimeSpan.FromDays(1);
        Server = StartServer();
    }

    /// <summary>Plays an evening, and kills the game after so many milliseconds.</summary>
    public IEnumerable<Sighting> Play(int device, PlayOnDevice evening, int? end)
    {
        var worker = _devices[device] ??= _games.Take();
        using var killing = end is { } time ? new Timer(_ => worker.Kill(), null, time, Timeout.Infinite) : null;
        foreach (var seen in worker.Do(evening))
        {
            yield return seen;
        }
        if (end is not null)
        {
            // It may die between two evenings too.
            worker.Kill();
            _devices[device] = null;
        }
    }

    public void SendLetter(int number) => Present.Send(ServerFolder, number);

    public void RestartServer()
    {
        _server.Kill();
        _server = _servers.Take();
        Server = StartServer();
    }

    public void Dispose()
    {
        foreach (var worker in _devices.OfType<Worker>())
        {
            _games.GiveBack(worker);
        }
        _servers.GiveBack(_server);
    }

    private Uri StartServer() => _server.Do(new RunServer(ServerFolder, _since)).Single();

    private T OnFirst<T>(Func<PreferenceFile, T> read)
    {
        using var progress = new PreferenceFile(FolderOf(0));
        return read(progress);
    }

    private string FolderOf(int device) => Path.Combine(_folder, $"device{device}");
}
