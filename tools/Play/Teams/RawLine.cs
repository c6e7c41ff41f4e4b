using System.Net.WebSockets;
using System.Text;
using System.Text.Json;

namespace Lumaren.Play.Teams;

/// <summary>A line to the server without a game behind it. Whoever holds it can send anything.</summary>
internal sealed class RawLine : IDisposable
{
    private readonly ClientWebSocket _socket = new();
    private readonly List<string> _heard = [];
    private bool _isBroken;

    private RawLine(string secret)
    {
        if (secret.Length > 0)
        {
            _socket.Options.SetRequestHeader("Authorization", $"Bearer {secret}");
        }
    }

    public bool IsOpen => !_isBroken && _socket.State == WebSocketState.Open;

    /// <summary>Opens one; nothing if the server does not answer.</summary>
    /// <param name="server">Where.</param>
    /// <param name="secret">That of a device.</param>
    /// <param name="isDeaf">Never reads what comes.</param>
    public static async Task<RawLine?> Open(Uri server, string secret, bool isDeaf = false)
    {
        var line = new RawLine(secret);
        try
        {
            await line._socket.ConnectAsync(new UriBuilder(server) { Scheme = "ws", Path = "/socket.io/", Query = "EIO=4&transport=websocket" }.Uri, CancellationToken.None);
            _ = isDeaf ? Task.CompletedTask : line.Listen();
            return line;
        }
        catch (WebSocketException)
        {
            line.Dispose();
            return null;
        }
    }

    /// <summary>Says something as games do.</summary>
    public Task Say(string name, object what) => Send("42" + JsonSerializer.Serialize(new[] { name, JsonSerializer.Serialize(what) }));

    public async Task Send(string text)
    {
        try
        {
            await _socket.SendAsync(Encoding.UTF8.GetBytes(text), WebSocketMessageType.Text, endOfMessage: true, CancellationToken.None);
        }
        catch (Exception broken) when (broken is WebSocketException or ObjectDisposedException or OperationCanceledException or IOException)
        {
            // The server has had enough.
            _isBroken = true;
        }
    }

    /// <summary>What has been heard so far.</summary>
    public IReadOnlyList<string> Heard
    {
        get
        {
            lock (_heard)
            {
                return [.. _heard];
            }
        }
    }

    public void Dispose() => _socket.Dispose();

    private async Task Listen()
    {
        var packet = new byte[1 << 20];
        try
        {
            for (var length = 0; ;)
            {
                var part = await _socket.ReceiveAsync(packet.AsMemory(length), CancellationToken.None);
                length += part.Count;
                if (part.MessageType == WebSocketMessageType.Close)
                {
                    return;
                }
                if (part.EndOfMessage)
                {
                    lock (_heard)
                    {
                        _heard.Add(Encoding.UTF8.GetString(packet, 0, length));
                    }
                    length = 0;
                }
            }
        }
        catch (Exception broken) when (broken is WebSocketException or ObjectDisposedException or OperationCanceledException or IOException)
        {
            // It was cut.
        }
    }
}
