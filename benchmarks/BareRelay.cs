/*
 * Runs a small web server inside this process, which sends each text from one web socket to all
 * that have connected, the speaker included. The constructor returns once the server listens, so
 * Address can be read straight after it. Every connection has its own Relay loop, and the loops
 * share the list of lines.
 */
using System.Net;
using System.Net.WebSockets;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.Extensions.DependencyInjection;

namespace Lumaren.Benchmarks;

/// <summary>The least that a chat can be: what one line says goes out to all of them.</summary>
internal sealed class BareRelay : IDisposable
{
    private const int LongestPacket = 1 << 14;

    private readonly WebApplication _app;
    private readonly List<WebSocket> _lines = [];

    public BareRelay()
    {
        var builder = WebApplication.CreateEmptyBuilder(new());
        // Port 0 lets the system choose a free one, which is known only after the start.
        builder.WebHost.UseKestrelCore().ConfigureKestrel(static kestrel => kestrel.Listen(IPAddress.Loopback, 0));
        builder.Services.AddRoutingCore();
        _app = builder.Build();
        _app.UseWebSockets();
        // The request, and with it the socket, lasts as long as Relay runs.
        _app.Run(async context => await Relay(await context.WebSockets.AcceptWebSocketAsync()));
        _app.StartAsync().GetAwaiter().GetResult();
    }

    public Uri Address => new(_app.Urls.First().Replace("http", "ws", StringComparison.Ordinal));

    public void Dispose() => _app.DisposeAsync().AsTask().Wait();

    private async Task Relay(WebSocket line)
    {
        lock (_lines)
        {
            _lines.Add(line);
        }
        var packet = new byte[LongestPacket];
        try
        {
            while (await line.ReceiveAsync(packet.AsMemory(), CancellationToken.None) is { MessageType: WebSocketMessageType.Text } part)
            {
                var said = packet.AsMemory(0, part.Count);
                // The sends must end before the next receive, because said is a view of packet,
                // which that receive overwrites.
                await Task.WhenAll(_lines.Select(each => each.SendAsync(said, WebSocketMessageType.Text, endOfMessage: true, CancellationToken.None).AsTask()));
            }
        }
        catch (Exception end) when (end is WebSocketException or OperationCanceledException)
        {
            // It was closed.
        }
    }
}
