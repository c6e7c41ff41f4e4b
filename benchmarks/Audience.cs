using System.Diagnostics;
using System.Net.WebSockets;
using System.Text;

namespace Lumaren.Benchmarks;

/// <summary>Many lines to a server. One says something, and all wait for it.</summary>
internal sealed class Audience : IDisposable
{
    private const int LongestPacket = 1 << 14;

    private readonly ClientWebSocket[] _lines;
    private readonly byte[] _sign;
    private readonly CountdownEvent _left = new(1);

    /// <param name="address">Where the server is.</param>
    /// <param name="secrets">One for each line.</param>
    /// <param name="sign">Stands in all that counts.</param>
    public Audience(Uri address, IEnumerable<string> secrets, string sign)
    {
        _sign = Encoding.UTF8.GetBytes(sign);
        _lines = [.. secrets.Select(secret =>
        {
            var line = new ClientWebSocket();
            line.Options.SetRequestHeader("Authorization", $"Bearer {secret}");
            line.ConnectAsync(address, CancellationToken.None).GetAwaiter().GetResult();
            _ = Listen(line);
            return line;
        })];
    }

    public void Say(int speaker, string text) =>
        _lines[speaker].SendAsync(Encoding.UTF8.GetBytes(text), WebSocketMessageType.Text, endOfMessage: true, CancellationToken.None).GetAwaiter().GetResult();

    /// <summary>Says something that everybody hears.</summary>
    /// <returns>After so many milliseconds all have heard it.</returns>
    public double Tell(int speaker, string text)
    {
        _left.Reset(_lines.Length);
        var start = Stopwatch.GetTimestamp();
        Say(speaker, text);
        _left.Wait();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    public void Dispose()
    {
        Array.ForEach(_lines, static line => line.Dispose());
        _left.Dispose();
    }

    private async Task Listen(ClientWebSocket line)
    {
        var packet = new byte[LongestPacket];
        try
        {
            while (await line.ReceiveAsync(packet.AsMemory(), CancellationToken.None) is { MessageType: WebSocketMessageType.Text } part)
            {
                if (packet.AsSpan(0, part.Count).IndexOf(_sign) >= 0)
                {
                    _left.Signal();
                }
            }
        }
        catch (Exception end) when (end is WebSocketException or ObjectDisposedException or OperationCanceledException)
        {
            // It was closed.
        }
    }
}
