using Lumaren.Server;
using Lumaren.Server.Storage;
using Microsoft.AspNetCore.Http;

namespace Lumaren.Play.Lives;

/// <summary>
/// What all players of a proof share: the date, and the game's own server, which lives by it. A game that runs moves the time
/// on; between games it stands still until somebody moves it.
/// </summary>
internal sealed class Village : TimeProvider, IDisposable
{
    /// <summary>Where a server that sleeps keeps everything.</summary>
    private readonly DirectoryInfo? _folder;

    private readonly MortalServer? _mortal;
    private readonly Random _chance = new(1);

    private GameServer? _running;
    private DateTimeOffset _date;

    /// <param name="begin">The first day.</param>
    /// <param name="isAtHome">The server is that of a single player: villagers play along, and it sleeps while the game is closed.</param>
    /// <param name="seed">The same seed brings the same villagers onto the boards.</param>
    public Village(DateTimeOffset begin, bool isAtHome = false, int seed = 1)
    {
        (_date, _chance) = (begin, new Random(seed));
        _folder = isAtHome ? Directory.CreateTempSubdirectory("lumaren-village-") : null;
        Start();
        if (isAtHome)
        {
            Sleep();
        }
    }

    /// <param name="begin">The first day.</param>
    /// <param name="server">One that may die, and is there again at the next question.</param>
    public Village(DateTimeOffset begin, MortalServer server) => (_date, _mortal) = (begin, server);

    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

    /// <summary>What the server has written down.</summary>
    public Database Database => _running!.Database!;

    /// <summary>Where games reach the server that are open elsewhere.</summary>
    public Uri Address => _running!.Address;

    /// <summary>Whether teams have villagers, and lines to talk over.</summary>
    public bool IsAtHome => _folder is not null;

    /// <summary>The true date. It never goes back.</summary>
    public DateTimeOffset Now
    {
        get => IsPlayed ? _date.AddSeconds(Clock.RealTime) : _date;
        set => _date = value > _date ? value : _date;
    }

    /// <summary>By how much the server's clock is wrong. At home it is the player's own.</summary>
    public TimeSpan ClockIsAhead { get; set; }

    /// <summary>A game is open, and time goes by in it.</summary>
    public bool IsPlayed { get; private set; }

    public override DateTimeOffset GetUtcNow() => Now + ClockIsAhead;

    /// <summary>Asks the server, and waits for what it says.</summary>
    public void Ask(HttpContext question)
    {
        if (_mortal is { } server)
        {
            server.Ask(question, GetUtcNow());
        }
        else
        {
            _running!.Answer(question).GetAwaiter().GetResult();
        }
    }

    public void BeginGame()
    {
        IsPlayed = true;
        if (_running is null && _mortal is null)
        {
            Start();
        }
    }

    public void EndGame()
    {
        (_date, IsPlayed) = (Now, false);
        if (IsAtHome)
        {
            Sleep();
        }
    }

    public void Dispose()
    {
        Sleep();
        _folder?.Delete(recursive: true);
    }

    private void Start() => _running = GameServer.Start(new() { Time = this, Folder = _folder?.FullName, HasVillage = IsAtHome, Chance = _chance }).GetAwaiter().GetResult();

    private void Sleep()
    {
        _running?.DisposeAsync().AsTask().Wait();
        _running = null;
    }
}
