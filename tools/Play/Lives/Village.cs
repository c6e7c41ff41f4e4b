using Lumaren.Server;
using Microsoft.AspNetCore.Http;

namespace Lumaren.Play.Lives;

/// <summary>
/// What all players of a proof share: the date, and the game's own server, which lives by it. A game that runs moves the time
/// on; between games it stands still until somebody moves it.
/// </summary>
internal sealed class Village : TimeProvider, IDisposable
{
    private readonly GameServer _running;
    private DateTimeOffset _date;

    public Village(DateTimeOffset begin)
    {
        _date = begin;
        _running = GameServer.Start(new() { Time = this }).GetAwaiter().GetResult();
    }

    /// <summary>Where games reach the server that are open elsewhere.</summary>
    public Uri Address => _running.Address;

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
    public void Ask(HttpContext question) => _running.Answer(question).GetAwaiter().GetResult();

    public void BeginGame() => IsPlayed = true;

    public void EndGame() => (_date, IsPlayed) = (Now, false);

    public void Dispose() => _running.DisposeAsync().AsTask().Wait();
}
