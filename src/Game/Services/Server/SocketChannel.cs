using System.Collections.Concurrent;
using SocketIOClient;
using SocketIOClient.Transport;

namespace Lumaren.Game;

/// <summary>The real line: Socket.IO over a web socket, to the server behind an address of the web.</summary>
internal sealed class SocketChannel : IChannel
{
    private const int MillisecondsBetweenTries = 2000;
    private const int MillisecondsToHangUp = 20;

    private readonly ConcurrentQueue<ChannelNews> _news = [];
    private readonly Task<SocketIO> _socket;
    private volatile bool _isClosed;

    /// <param name="address">Known as soon as the server listens.</param>
    public SocketChannel(Task<Uri> address, IReadOnlyDictionary<string, string> headers) => _socket = Task.Run(async () => Open(await address, headers));

    public void Emit(string name, string what)
    {
        if (_socket is { IsCompletedSuccessfully: true, Result: { Connected: true } socket })
        {
            // A line that is lost at this moment says so by an exception; whoever has spoken sees that nobody answers.
            socket.EmitAsync(name, what).ContinueWith(static lost => lost.Exception, TaskContinuationOptions.OnlyOnFaulted);
        }
    }

    public IReadOnlyList<ChannelNews> Take()
    {
        if (_news.IsEmpty)
        {
            return [];
        }
        var news = new List<ChannelNews>();
        while (_news.TryDequeue(out var next))
        {
            news.Add(next);
        }
        return news;
    }

    public void Dispose()
    {
        _isClosed = true;
        _socket.ContinueWith(static opened => HangUp(opened.Result), TaskContinuationOptions.OnlyOnRanToCompletion);
    }

    /// <summary>
    /// If the line is lost in this moment, it would try again with what is gone, and end the whole game. So it tries no more, and
    /// what it has just begun comes first.
    /// </summary>
    private static async Task HangUp(SocketIO socket)
    {
        socket.Options.Reconnection = false;
        await Task.Delay(MillisecondsToHangUp);
        socket.Dispose();
    }

    private SocketIO Open(Uri address, IReadOnlyDictionary<string, string> headers)
    {
        var socket = new SocketIO(address, new SocketIOOptions
        {
            Transport = TransportProtocol.WebSocket,
            Reconnection = true,
            ReconnectionDelay = MillisecondsBetweenTries,
            ReconnectionDelayMax = MillisecondsBetweenTries,
            RandomizationFactor = 0,
            ExtraHeaders = headers.ToDictionary(),
        });
        socket.OnConnected += (_, _) => Tell(ChannelNews.Connect);
        socket.OnDisconnected += (_, _) => Tell(ChannelNews.Disconnect);
        socket.OnReconnected += (_, _) => Tell(ChannelNews.Reconnect);
        socket.OnReconnectAttempt += (_, _) => Tell(ChannelNews.ReconnectAttempt);
        socket.OnReconnectFailed += (_, _) => Tell(ChannelNews.ReconnectFailed);
        socket.OnPing += (_, _) => Tell(ChannelNews.Ping);
        socket.OnAny((name, what) => Tell(name, what.Count == 0 ? "" : what.GetValue(0).GetRawText()));
        _ = Task.Run(async () =>
        {
            while (!_isClosed)
            {
                try
                {
                    await socket.ConnectAsync();
                    if (_isClosed)
                    {
                        // Otherwise it would take the place of the line that the game has opened since.
                        await HangUp(socket);
                    }
                    return;
                }
                catch (Exception)
                {
                    // Whatever it is, there is no line yet.
                    await Task.Delay(MillisecondsBetweenTries);
                }
            }
        });
        return socket;
    }

    private void Tell(string name, string what = "")
    {
        if (!_isClosed)
        {
            _news.Enqueue(new(name, what));
        }
    }
}
