using System.Net;
using System.Net.WebSockets;
using System.Text;
using System.Threading.Channels;

namespace Lumaren.Server.Channels;

/// <summary>The line to one game. What it hears waits here, so that nobody else has to wait for it.</summary>
internal sealed class Wire(WebSocket socket, string device, string secret)
{
    /// <summary>Whoever is so far behind does not read any more.</summary>
    private const int LongestQueue = 2000;

    /// <summary>As many bytes may wait, and one packet more, however long it is. A chat takes some ten thousand.</summary>
    private const int LargestQueue = 1 << 20;

    /// <summary>As many for all lines of one address. A large school that opens all its chats at once needs less.</summary>
    private const int LargestQueues = 64 << 20;

    private static readonly TimeSpan s_goodbye = TimeSpan.FromMilliseconds(200);

    private readonly CancellationTokenSource _end = new();
    private readonly Channel<ReadOnlyMemory<byte>> _queue =
        Channel.CreateBounded<ReadOnlyMemory<byte>>(new BoundedChannelOptions(LongestQueue) { SingleReader = true });

    /// <summary>Nothing more is sent, whatever still waits.</summary>
    private volatile bool _isOver;

    private long _waiting;

    public string Device => device;

    public string Secret => secret;

    /// <summary>Where it leads.</summary>
    public IPAddress Address { get; init; } = IPAddress.None;

    /// <summary>Who listens; 0 until the game has said that it is ready, and after its farewell.</summary>
    public long Account { get; set; }

    /// <summary>The other end has stopped reading.</summary>
    public bool IsStuck { get; private set; }

    /// <summary>More waits than each line of a full address could have.</summary>
    public bool IsBehind => Interlocked.Read(ref _waiting) > LargestQueues / Entrance.MostOfOneAddress;

    /// <summary>If too much waits for an address, its line that is furthest behind is given up. Whoever reads stays.</summary>
    public static void MakeRoom(IEnumerable<Wire> all, IPAddress address)
    {
        var there = all.Where(wire => wire.Address.Equals(address) && !wire.IsStuck).ToList();
        if (there.Sum(static wire => wire._waiting) > LargestQueues)
        {
            there.MaxBy(static wire => wire._waiting)!.GiveUp();
        }
    }

    public void Send(string packet) => Send(Encoding.UTF8.GetBytes(packet));

    public void Send(ReadOnlyMemory<byte> packet)
    {
        if (Interlocked.Add(ref _waiting, packet.Length) - packet.Length > LargestQueue || !_queue.Writer.TryWrite(packet))
        {
            Interlocked.Add(ref _waiting, -packet.Length);
            if (!_isOver)
            {
                GiveUp();
            }
        }
    }

    /// <summary>The game hears that it is over, and does not call again by itself.</summary>
    public void SayFarewell()
    {
        if (_isOver)
        {
            // Once is enough: whoever goes on talking would put off the end.
            return;
        }
        Account = 0;
        Send(Packet.Farewell);
        EndQueue();
        _end.CancelAfter(s_goodbye);
    }

    /// <summary>Breaks the line.</summary>
    public void Cut() => _end.Cancel();

    /// <summary>Brings what comes until the line ends, one after the other.</summary>
    public async Task Run(Func<string, CancellationToken, Task> hear)
    {
        var sending = SendAll();
        var pinging = PingAll();
        try
        {
            while (await Receive() is { } packet)
            {
                await hear(packet, _end.Token);
                // Whoever never stops talking would keep a thread otherwise.
                await Task.Yield();
            }
        }
        catch (Exception broken) when (broken is WebSocketException or OperationCanceledException or IOException)
        {
            // Games close and nets break; that is how lines end.
        }
        finally
        {
            EndQueue();
            _end.Cancel();
            await Task.WhenAll(sending, pinging);
            socket.Abort();
        }
    }

    private void GiveUp()
    {
        IsStuck = true;
        _end.Cancel();
    }

    private void EndQueue()
    {
        _isOver = true;
        _queue.Writer.TryComplete();
    }

    private async Task<string?> Receive()
    {
        var packet = new byte[Packet.Longest];
        var length = 0;
        using var patience = CancellationTokenSource.CreateLinkedTokenSource(_end.Token);
        patience.CancelAfter(Packet.PingInterval + Packet.PingTimeout);
        while (length < packet.Length)
        {
            var part = await socket.ReceiveAsync(packet.AsMemory(length), patience.Token);
            length += part.Count;
            if (part.MessageType != WebSocketMessageType.Text)
            {
                return null;
            }
            if (part.EndOfMessage)
            {
                return Encoding.UTF8.GetString(packet, 0, length);
            }
        }
        return null;
    }

    private async Task SendAll()
    {
        try
        {
            await foreach (var packet in _queue.Reader.ReadAllAsync(_end.Token))
            {
                await socket.SendAsync(packet, WebSocketMessageType.Text, endOfMessage: true, _end.Token);
                Interlocked.Add(ref _waiting, -packet.Length);
            }
        }
        catch (Exception broken) when (broken is WebSocketException or OperationCanceledException or IOException or ObjectDisposedException)
        {
            _end.Cancel();
        }
    }

    private async Task PingAll()
    {
        using var clock = new PeriodicTimer(Packet.PingInterval);
        try
        {
            while (await clock.WaitForNextTickAsync(_end.Token))
            {
                Send(Packet.Ping);
            }
        }
        catch (OperationCanceledException)
        {
            // The line has ended.
        }
    }
}
