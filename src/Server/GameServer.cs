using System.Net;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Hosting;

namespace Lumaren.Server;

/// <summary>
/// The game's own server. The game starts it beside its window and asks it for switches and tables; it also runs alone. It
/// answers only to this device.
/// </summary>
public sealed class GameServer : IAsyncDisposable
{
    private readonly WebApplication _app;

    private GameServer(WebApplication app) => _app = app;

    /// <summary>Where it listens, "http://127.0.0.1:49152".</summary>
    public Uri Address => new(_app.Urls.First());

    /// <summary>Begins to listen; on any free port if none is named.</summary>
    public static async Task<GameServer> Start(int port = 0)
    {
        // Only what it needs, so that it is there before the game asks.
        var builder = WebApplication.CreateEmptyBuilder(new());
        builder.WebHost.UseKestrelCore().ConfigureKestrel(options => options.Listen(IPAddress.Loopback, port));
        builder.Services.AddRoutingCore().AddSingleton<IHostLifetime, LifeWithinTheGame>();
        var app = builder.Build();
        new Downloads(ContentStore.Shared).AddTo(app);
        await app.StartAsync();
        return new GameServer(app);
    }

    public ValueTask DisposeAsync() => _app.DisposeAsync();

    /// <summary>Whoever started the server ends it; it does not listen for Ctrl+C itself.</summary>
    private sealed class LifeWithinTheGame : IHostLifetime
    {
        public Task WaitForStartAsync(CancellationToken cancellationToken) => Task.CompletedTask;

        public Task StopAsync(CancellationToken cancellationToken) => Task.CompletedTask;
    }
}
