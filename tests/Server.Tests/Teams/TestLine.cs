using System.Text.Json;
using System.Threading.Channels;
using SocketIOClient;
using SocketIOClient.Transport;

namespace Lumaren.Server.Tests.Teams;

/// <summary>The line of a game to its team, as the game's own client opens it.</summary>
internal sealed class TestLine : IDisposable
{
    private static readonly TimeSpan s_patience = TimeSpan.FromSeconds(10);

    private readonly SocketIO _socket;
    private readonly Channel<(string Name, JsonElement What)> _heard = Channel.CreateUnbounded<(string, JsonElement)>();

    private TestLine(Uri address, string secret)
    {
        _socket = new(address, new SocketIOOptions
        {
            Transport = TransportProtocol.WebSocket,
            ExtraHeaders = new() { ["Authorization"] = $"Bearer {secret}" },
            Reconnection = false,
        });
        _socket.OnAny((name, what) => _heard.Writer.TryWrite((name, what.GetValue<JsonElement>())));
    }

    /// <summary>What the server has said when the line was opened.</summary>
    public JsonElement Greeting { get; private set; }

    public static async Task<TestLine> Open(Uri address, string secret)
    {
        var line = new TestLine(address, secret);
        await line._socket.ConnectAsync();
        line.Greeting = await line.Ask("user_connect_socket", new { user_id = 1 });
        Assert.Equal(0, line.Greeting.GetProperty("status").GetInt32());
        return line;
    }

    public Task Say(string name, object what) => _socket.EmitAsync(name, JsonSerializer.Serialize(what));

    /// <summary>Says something and waits for its answer.</summary>
    public async Task<JsonElement> Ask(string name, object what)
    {
        await Say(name, what);
        return await Hear(name + "_result");
    }

    /// <summary>The next thing of this name; what comes before it is passed over.</summary>
    public async Task<JsonElement> Hear(string name)
    {
        using var patience = new CancellationTokenSource(s_patience);
        while (true)
        {
            var (heard, what) = await _heard.Reader.ReadAsync(patience.Token);
            if (heard == name)
            {
                return what;
            }
        }
    }

    /// <summary>All that has been heard and not been asked for.</summary>
    public IReadOnlyList<string> Rest()
    {
        var names = new List<string>();
        while (_heard.Reader.TryRead(out var next))
        {
            names.Add(next.Name);
        }
        return names;
    }

    public void Dispose() => _socket.Dispose();
}
