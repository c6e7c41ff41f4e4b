using System.Collections.Concurrent;
using System.Net;
using System.Net.Http.Headers;
using System.Text.Json.Nodes;
using Lumaren.Server.Accounts;
using Lumaren.Server.Deeds;
using Lumaren.Server.Protocols;
using Lumaren.Server.Village;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.Data.Sqlite;

namespace Lumaren.Server.Channels;

/// <summary>
/// The lines over which teams talk. The device's secret tells who speaks, whatever he says of himself; what he may say and hear
/// is decided by the same rules as for forms.
/// </summary>
/// <param name="accounts">Who has which secret.</param>
/// <param name="time">The clock.</param>
/// <param name="turns">Those of forms: hundreds of lines from one address would hold up all others.</param>
internal sealed class TeamChannel(IAccounts accounts, TimeProvider time, Turns turns) : IListeners
{
    private const string Path = "/socket.io/";
    private const string Greeting = "user_connect_socket";
    private const string Goodbye = "user_disconnect_socket";

    private static readonly TimeSpan s_pause = TimeSpan.FromMinutes(1);

    /// <summary>What can be said here. Whatever else there is to do needs a form.</summary>
    private static readonly HashSet<string> s_events =
    [
        Greeting, "team_join_topic", "team_leave_topic", "team_chat_send_message", "team_get_current_message", "team_user_request_time",
        "team_send_request_heart", "team_send_request_boost", "team_accept_request_heart", "team_accept_request_boost",
    ];

    private readonly Lock _turn = new();
    private readonly Dictionary<string, Wire> _wires = [];
    private readonly ConcurrentDictionary<string, Pace> _paces = [];
    private readonly ConcurrentDictionary<string, DateTimeOffset> _turnedAway = [];

    /// <summary>Set by whoever joins channel and rules, since each of them tells the other.</summary>
    public DeedBook Deeds { private get; set; } = null!;

    public void AddTo(WebApplication app)
    {
        app.UseWebSockets();
        app.MapGet(Path, Answer);
    }

    /// <summary>Games that hear a farewell do not call again; otherwise the end of the server would wait for them.</summary>
    public void Close()
    {
        lock (_turn)
        {
            foreach (var wire in _wires.Values)
            {
                wire.Cut();
            }
        }
    }

    public void Tell(IReadOnlyList<Notice> notices)
    {
        if (notices.Count == 0)
        {
            return;
        }
        lock (_turn)
        {
            var listeners = _wires.Values.Where(static wire => wire.Account != 0).ToLookup(static wire => wire.Account);
            var (last, packet) = (default(Notice), default(ReadOnlyMemory<byte>));
            foreach (var notice in notices.Where(notice => listeners.Contains(notice.To)))
            {
                if (last is null || last.Name != notice.Name || !ReferenceEquals(last.What, notice.What))
                {
                    (last, packet) = (notice, Packet.Tell(notice.Name, 0, notice.What));
                }
                foreach (var wire in listeners[notice.To])
                {
                    Send(wire, packet);
                }
            }
        }
    }

    public void Drop(string device)
    {
        lock (_turn)
        {
            if (_wires.Remove(device, out var wire))
            {
                wire.SayFarewell();
            }
        }
    }

    /// <summary>Whoever is refused here tries again after two seconds; a line that is cut off would be there again at once.</summary>
    private async Task Answer(HttpContext context)
    {
        var secret = AuthenticationHeaderValue.TryParse(context.Request.Headers.Authorization, out var proof) ? proof.Parameter ?? "" : "";
        var address = context.Connection.RemoteIpAddress ?? IPAddress.None;
        var device = await Find(secret, address, context.RequestAborted);
        if (!context.WebSockets.IsWebSocketRequest || device is null)
        {
            context.Response.StatusCode = device is null ? StatusCodes.Status401Unauthorized : StatusCodes.Status400BadRequest;
            return;
        }
        if (_turnedAway.TryGetValue(device.Id, out var end) && time.GetUtcNow() < end)
        {
            context.Response.StatusCode = StatusCodes.Status429TooManyRequests;
            return;
        }
        using var socket = await context.WebSockets.AcceptWebSocketAsync();
        var wire = new Wire(socket, device.Id, secret) { Address = address };
        Drop(device.Id);
        lock (_turn)
        {
            _wires[device.Id] = wire;
        }
        wire.Send(Packet.Open(context.Connection.Id));
        await wire.Run(async (packet, left) =>
        {
            using var turn = await turns.Take(address, secret.GetHashCode(), left);
            Hear(wire, packet);
        });
        lock (_turn)
        {
            if (_wires.GetValueOrDefault(device.Id) == wire)
            {
                _wires.Remove(device.Id);
            }
        }
        if (wire.IsStuck)
        {
            _turnedAway[device.Id] = time.GetUtcNow() + s_pause;
        }
    }

    private async Task<Device?> Find(string secret, IPAddress address, CancellationToken left)
    {
        using var turn = await turns.Take(address, secret.GetHashCode(), left);
        return accounts.FindDevice(secret);
    }

    private void Hear(Wire wire, string packet)
    {
        if (accounts.FindDevice(wire.Secret) is not { } device)
        {
            // A new password ends what the old one has opened, also for whoever only listens.
            wire.SayFarewell();
        }
        else if (packet == Packet.Ping)
        {
            wire.Send(Packet.Pong);
        }
        else if (packet == Packet.Pong)
        {
            LetTimePass(wire);
        }
        else if (packet == Packet.Farewell)
        {
            wire.Cut();
        }
        else if (packet.StartsWith(Packet.Welcome, StringComparison.Ordinal))
        {
            wire.Send($$"""{{Packet.Welcome}}{"sid":"{{wire.Device.GetHashCode():x}}"}""");
        }
        else if (packet.StartsWith(Packet.Event, StringComparison.Ordinal))
        {
            var pace = _paces.GetOrAdd(wire.Device, _ => new(TimeProvider.System));
            if (pace.Allows())
            {
                Do(wire, device, Packet.Read(packet[Packet.Event.Length..]));
            }
            else if (pace.IsFlood)
            {
                _turnedAway[wire.Device] = time.GetUtcNow() + s_pause;
                _paces.TryRemove(wire.Device, out _);
                wire.Cut();
            }
        }
    }

    private void Send(Wire wire, ReadOnlyMemory<byte> packet)
    {
        wire.Send(packet);
        if (wire.IsBehind)
        {
            lock (_turn)
            {
                Wire.MakeRoom(_wires.Values, wire.Address);
            }
        }
    }

    /// <summary>Whoever is there sees what villagers do meanwhile.</summary>
    private void LetTimePass(Wire wire)
    {
        if (wire.Account == 0 || !Deeds.Knows(VillageChat.TimePasses))
        {
            return;
        }
        try
        {
            Deeds.Do(new(wire.Account, VillageChat.TimePasses, new Dictionary<string, string>()));
        }
        catch (SqliteException failure)
        {
            Log.Error("What the village does could not be stored", failure);
        }
    }

    private void Do(Wire wire, Device device, (string Name, Dictionary<string, string> Fields)? said)
    {
        if (said is not var (name, fields))
        {
            return;
        }
        if (name == Goodbye)
        {
            wire.Account = 0;
            return;
        }
        if (!s_events.Contains(name) || name != Greeting && wire.Account == 0)
        {
            return;
        }
        wire.Account = device.Account;
        try
        {
            Deeds.Do(new(device.Account, name, fields), answer =>
            {
                if (!answer.IsSilent)
                {
                    Send(wire, Packet.Tell(name + "_result", answer.Status, ((JsonNode?)answer.Rows ?? answer.Data).ToJsonString()));
                }
            });
        }
        catch (SqliteException failure)
        {
            // A full disk, for example. What was not stored is not told, and the player sees that it did not happen.
            Log.Error($"\"{name}\" could not be done", failure);
            wire.Send(Packet.Tell(name + "_result", 1, "{}"));
        }
    }
}
