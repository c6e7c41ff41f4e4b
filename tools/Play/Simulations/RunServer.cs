using Lumaren.Server;

namespace Lumaren.Play.Simulations;

/// <summary>Starts the game's server. It answers with its address and goes on until its process ends or begins the next one.</summary>
/// <param name="Folder">Where it keeps accounts and progress; without a folder, it forgets them.</param>
/// <param name="Since">When the simulation has begun, if the server is started more than once: its time never goes back.</param>
/// <param name="Clock">The file of a clock that others move.</param>
internal sealed record RunServer(string? Folder = null, DateTimeOffset? Since = null, string? Clock = null) : IJob<Uri>
{
    /// <summary>No holiday is near, on which the server would write letters.</summary>
    public static readonly DateTimeOffset Beginning = new(2026, 3, 1, 0, 0, 0, TimeSpan.Zero);

    private static GameServer? s_running;

    public IEnumerable<Uri> Do()
    {
        s_running?.DisposeAsync().AsTask().Wait();
        s_running = GameServer.Start(new() { Folder = Folder, Time = Clock is { } clock ? new Moved(new(clock)) : new OtherDay(Beginning, Since ?? DateTimeOffset.UtcNow) }).GetAwaiter().GetResult();
        return [s_running.Address];
    }

    private sealed class Moved(MovableClock clock) : TimeProvider
    {
        public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

        public override DateTimeOffset GetUtcNow() => clock.Now;
    }
}
