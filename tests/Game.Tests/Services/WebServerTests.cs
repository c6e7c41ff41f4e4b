using System.Net;
using System.Net.Sockets;
using System.Net.WebSockets;
using System.Security.Cryptography;
using System.Text;

namespace Lumaren.Game.Tests.Services;

public sealed class WebServerTests
{
    [Theory]
    [InlineData("Content-Length: 3\r\n\r\nyes", true)]
    [InlineData("Content-Length: 3000000000\r\n\r\n", false)]
    public async Task A_file_that_is_far_too_large_is_not_even_begun(string answer, bool arrives)
    {
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        var server = new WebServer(Task.FromResult(new Uri($"http://{listener.LocalEndpoint}")));
        var file = server.Get("/file", CancellationToken.None);
        using var client = await listener.AcceptTcpClientAsync();
        await Answer(client, answer);
        if (arrives)
        {
            Assert.Equal("yes", Encoding.ASCII.GetString(await file));
        }
        else
        {
            await Assert.ThrowsAsync<HttpRequestException>(() => file);
        }
    }

    /// <summary>A server takes only so many lines from one address, and a school's games all come from one.</summary>
    [Fact]
    public async Task A_line_that_nobody_needs_any_more_soon_goes()
    {
        using var patience = new CancellationTokenSource(TimeSpan.FromSeconds(20));
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        var file = new WebServer(Task.FromResult(new Uri($"http://{listener.LocalEndpoint}"))).Get("/file", patience.Token);
        using var client = await listener.AcceptTcpClientAsync(patience.Token);
        await Answer(client, "Content-Length: 3\r\n\r\nyes");
        await file;
        await WaitForEnd(client, patience.Token);
    }

    /// <summary>What fails then fails on a thread of its own, and would end the whole game.</summary>
    [Fact]
    public async Task Whoever_hangs_up_while_the_line_is_lost_plays_on()
    {
        using var patience = new CancellationTokenSource(TimeSpan.FromSeconds(20));
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        foreach (var isOpening in (bool[])[false, true])
        {
            var line = new WebServer(Task.FromResult(new Uri($"http://{listener.LocalEndpoint}"))).OpenChannel(new Dictionary<string, string>());
            using var client = await listener.AcceptTcpClientAsync(patience.Token);
            if (isOpening)
            {
                // The computer is so busy that the line itself hangs up first, as soon as it is open.
                new Task(line.Dispose).RunSynchronously(new Standstill());
            }
            await GreetAndLeave(client, patience.Token);
            if (!isOpening)
            {
                Assert.True(SpinWait.SpinUntil(() => line.Take().Any(static news => news.Name == ChannelNews.Disconnect), TimeSpan.FromSeconds(20)));
                line.Dispose();
            }
            // Until it is gone, the game may still want to try again.
            await WaitForEnd(client, patience.Token);
        }
    }

    /// <summary>The game may say farewell, or cut the line.</summary>
    private static async Task WaitForEnd(TcpClient client, CancellationToken stop)
    {
        try
        {
            while (await client.GetStream().ReadAsync(new byte[100], stop) > 0)
            {
                // It still has something to say.
            }
        }
        catch (IOException cut) when (cut.InnerException is SocketException { SocketErrorCode: SocketError.ConnectionReset })
        {
            // It is gone all the same.
        }
    }

    /// <summary>Opens the line, and says in the same breath that it goes, but is slow to do so.</summary>
    private static async Task GreetAndLeave(TcpClient client, CancellationToken stop)
    {
        var key = "";
        using (var question = new StreamReader(client.GetStream(), leaveOpen: true))
        {
            while (await question.ReadLineAsync(stop) is { Length: > 0 } header)
            {
                key = header.StartsWith("Sec-WebSocket-Key: ", StringComparison.OrdinalIgnoreCase) ? header[19..] : key;
            }
        }
        var proof = Convert.ToBase64String(SHA1.HashData(Encoding.ASCII.GetBytes(key + "258EAFA5-E914-47DA-95CA-C5AB0DC85B11")));
        using var breath = new MemoryStream();
        breath.Write(Encoding.ASCII.GetBytes($"HTTP/1.1 101 Switching Protocols\r\nConnection: Upgrade\r\nUpgrade: websocket\r\nSec-WebSocket-Accept: {proof}\r\n\r\n"));
        using var server = WebSocket.CreateFromStream(breath, new WebSocketCreationOptions { IsServer = true });
        foreach (var word in (string[])["0{\"sid\":\"a\",\"upgrades\":[],\"pingInterval\":25000,\"pingTimeout\":20000}", "40{\"sid\":\"b\"}"])
        {
            await server.SendAsync(Encoding.UTF8.GetBytes(word), WebSocketMessageType.Text, endOfMessage: true, stop);
        }
        await server.CloseOutputAsync(WebSocketCloseStatus.NormalClosure, "", stop);
        await client.GetStream().WriteAsync(breath.ToArray(), stop);
    }

    /// <summary>Whoever hangs up before he has heard all of the question cuts the line, and his answer may be lost.</summary>
    private static async Task Answer(TcpClient client, string answer)
    {
        using (var question = new StreamReader(client.GetStream(), leaveOpen: true))
        {
            while (await question.ReadLineAsync() is { Length: > 0 })
            {
                // An empty line ends it.
            }
        }
        await client.GetStream().WriteAsync(Encoding.ASCII.GetBytes($"HTTP/1.1 200 OK\r\n{answer}"));
    }

    /// <summary>Whatever begins there never has its turn.</summary>
    private sealed class Standstill : TaskScheduler
    {
        protected override void QueueTask(Task task)
        {
            // It waits for ever.
        }

        protected override bool TryExecuteTaskInline(Task task, bool taskWasPreviouslyQueued) => TryExecuteTask(task);

        protected override IEnumerable<Task> GetScheduledTasks() => [];
    }
}
