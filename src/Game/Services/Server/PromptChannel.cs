using System.Net.WebSockets;
using System.Text;
using System.Text.Json;

namespace Lumaren.Game;

/// <summary>
/// A line for games whose clock runs as fast as it can: everything is there before the frame ends, and the server hears of the
/// time that has gone by in the game.
/// </summary>
public sealed class PromptChannel : IChannel
{
    /// <summary>So often a real line says that somebody is still there.</summary>
    private const double SecondsBetweenSigns = 25;

    private readonly ClientWebSocket _socket = new();
    private readonly List<ChannelNews> _news = [];
    private readonly Func<bool> _isAway;
    private double _lastSign = Clock.RealTime;

    public PromptChannel(Uri address, IReadOnlyDictionary<string, string> headers, Func<bool> isAway)
    {
        _isAway = isAway;
        foreach (var (name, value) in headers)
        {
            _socket.Options.SetRequestHeader(name, value);
        }
        Wait(_socket.ConnectAsync(new UriBuilder(address) { Scheme = "ws", Path = "/socket.io/", Query = "EIO=4&transport=websocket" }.Uri, default));
        if (_socket.State == WebSocketState.Open)
        {
            Send("40");
            _news.Add(new(ChannelNews.Connect));
        }
    }

    public void Emit(string name, string what)
    {
        if (!_isAway() && _socket.State == WebSocketState.Open)
        {
            Send("42" + JsonSerializer.Serialize((string[])[name, what]));
        }
    }

    public IReadOnlyList<ChannelNews> Take()
    {
        if (!_isAway() && _socket.State == WebSocketState.Open)
        {
            if (Clock.RealTime - _lastSign >= SecondsBetweenSigns)
            {
                _lastSign = Clock.RealTime;
                Send("3");
            }
            // Whatever the server had to say before is there as soon as it answers this.
            Send("2");
            while (Receive() is { } packet && packet != "3")
            {
                if (packet.StartsWith("42", StringComparison.Ordinal))
                {
                    using var said = JsonDocument.Parse(packet[2..]);
                    _news.Add(new(said.RootElement[0].GetString()!, said.RootElement[1].GetRawText()));
                }
            }
        }
        ChannelNews[] news = [.. _news];
        _news.Clear();
        return news;
    }

    public void Dispose() => _socket.Dispose();

    private void Send(string packet) => Wait(_socket.SendAsync(Encoding.UTF8.GetBytes(packet), WebSocketMessageType.Text, endOfMessage: true, default));

    private string? Receive()
    {
        var packet = new List<byte>();
        var part = new byte[1 << 16];
        while (true)
        {
            var received = _socket.ReceiveAsync(part, default);
            Wait(received);
            if (!received.IsCompletedSuccessfully)
            {
                // The server has ended the line.
                return null;
            }
            packet.AddRange(part[..received.Result.Count]);
            if (received.Result.EndOfMessage)
            {
                return received.Result.MessageType == WebSocketMessageType.Text ? Encoding.UTF8.GetString([.. packet]) : null;
            }
        }
    }

    private static void Wait(Task task) => Task.WaitAny(task);
}
