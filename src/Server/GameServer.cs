using Lumaren.Server.Files;
using Lumaren.Server.Protocols;
using Lumaren.Server.Storage;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Server.Kestrel.Core;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Hosting;

namespace Lumaren.Server;

/// <summary>
/// The game's own server. The game starts it beside its window, where it answers only to this device; it also runs alone, for
/// several players.
/// </summary>
public sealed class GameServer : IAsyncDisposable
{
    /// <summary>A full-grown save is far smaller.</summary>
    private const int LargestRequest = 4 << 20;

    /// <summary>So much of a question waits in memory before anybody reads it.</summary>
    private const int LargestUnread = 64 << 10;

    /// <summary>The largest must be there by then. No game waits longer.</summary>
    private static readonly TimeSpan s_longestRequest = TimeSpan.FromSeconds(30);

    /// <summary>Whoever closes the game does not wait for somebody who never ends a question.</summary>
    private static readonly TimeSpan s_longestGoodbye = TimeSpan.FromSeconds(1);

    private static readonly TimeSpan s_day = TimeSpan.FromDays(1);

    private readonly WebApplication _app;

    private readonly ProtocolList? _protocols;

    /// <summary>Keeps a good copy of the database after each good start, each day, and at the end.</summary>
    private readonly ITimer _keeper;

    private GameServer(WebApplication app, ProtocolList? protocols, RequestDelegate answer, TimeProvider time)
    {
        (_app, _protocols, Answer) = (app, protocols, answer);
        // Not before: a full one starts as well.
        Database?.LimitSize();
        _keeper = time.CreateTimer(_ => Database?.KeepCopy(), null, TimeSpan.Zero, s_day);
    }

    /// <summary>Where it listens, "http://127.0.0.1:49152".</summary>
    public Uri Address => new(_app.Urls.First());

    internal Database? Database => _protocols?.Database;

    /// <summary>Answers a question that has come in another way than over the net.</summary>
    internal RequestDelegate Answer { get; }

    /// <summary>Begins to listen.</summary>
    public static async Task<GameServer> Start(ServerOptions? wanted = null)
    {
        var options = wanted ?? new();
        var art = new ArtShelf(options.Bundles);
        // Accounts, teams and the village open beside all that listens.
        var opening = Task.Run(() => options.HasAccounts ? ProtocolList.Open(options, art) : null);
        var app = Build(options);
        try
        {
            app.Use(app.Services.GetRequiredService<Entrance>().Before);
            RequestDelegate? answer = null;
            app.Use(next => answer = next);
            app.Use(new Gate(options.Certificate).Check);
            app.Use(Turns.TellWhoGotNone);
            // Named here, so that routes come after the gate.
            app.UseRouting();
            art.AddTo(app);
            new Downloads(ContentStore.BuiltIn, options.Time, art).AddTo(app);
            var protocols = await opening;
            protocols?.AddTo(app);
            await app.StartAsync();
            return new GameServer(app, protocols, answer!, options.Time);
        }
        catch
        {
            await app.DisposeAsync();
            if (opening.IsCompletedSuccessfully)
            {
                opening.Result?.Dispose();
            }
            throw;
        }
    }

    public async ValueTask DisposeAsync()
    {
        _protocols?.Close();
        await _app.StopAsync(s_longestGoodbye);
        await _app.DisposeAsync();
        await _keeper.DisposeAsync();
        Database?.KeepCopy();
        _protocols?.Dispose();
    }

    private static WebApplication Build(ServerOptions options)
    {
        // Only what it needs, so that it is there before the game asks.
        var builder = WebApplication.CreateEmptyBuilder(new());
        builder.WebHost.UseKestrelCore().UseSockets(static sockets => sockets.MaxReadBufferSize = LargestUnread).ConfigureKestrel(kestrel =>
        {
            kestrel.Limits.MaxRequestBodySize = LargestRequest;
            kestrel.Limits.MinRequestBodyDataRate = new(LargestRequest / s_longestRequest.TotalSeconds, s_longestRequest);
            kestrel.Listen(options.Address, options.Port, listen =>
            {
                // As games do. HTTP/2 carries a hundred half questions on one line, and counts how fast they come only together.
                listen.Protocols = HttpProtocols.Http1;
                var entrance = listen.ApplicationServices.GetRequiredService<Entrance>();
                // Before the encryption, which whoever says nothing never begins.
                listen.Use(entrance.Before);
                if (options.Certificate is { } own)
                {
                    listen.Use(entrance.BeforeEncryption);
                    listen.UseHttps(https => (https.ServerCertificate, https.ServerCertificateChain) = (own, options.Vouchers));
                }
            });
        });
        if (options.Certificate is not null)
        {
            builder.WebHost.UseKestrelHttpsConfiguration();
        }
        builder.Services.AddRoutingCore().AddSingleton<Entrance>().AddSingleton<IHostLifetime, LifeWithinTheGame>();
        return builder.Build();
    }

    /// <summary>Whoever started the server ends it; it does not listen for Ctrl+C itself.</summary>
    private sealed class LifeWithinTheGame : IHostLifetime
    {
        public Task WaitForStartAsync(CancellationToken cancellationToken) => Task.CompletedTask;

        public Task StopAsync(CancellationToken cancellationToken) => Task.CompletedTask;
    }
}
