using System.Buffers;
using System.Text;
using System.Text.Json;

namespace Lumaren.Server.Channels;

/// <summary>What goes over the line, in the words of Socket.IO: a number for its kind, then what belongs to it.</summary>
internal static class Packet
{
    public const string Ping = "2";
    public const string Pong = "3";
    public const string Welcome = "40";
    public const string Farewell = "41";
    public const string Event = "42";

    /// <summary>How often the server asks whether somebody is still there, and how long it waits for the answer.</summary>
    public static readonly TimeSpan PingInterval = TimeSpan.FromSeconds(25);
    public static readonly TimeSpan PingTimeout = TimeSpan.FromSeconds(20);

    /// <summary>More would only be sent by somebody who means no good.</summary>
    public const int Longest = 16 << 10;

    /// <summary>The first thing that a new line hears.</summary>
    public static string Open(string id) => "0" + JsonSerializer.Serialize(new
    {
        sid = id,
        upgrades = Array.Empty<string>(),
        pingInterval = (int)PingInterval.TotalMilliseconds,
        pingTimeout = (int)PingTimeout.TotalMilliseconds,
        maxPayload = Longest,
    });

    /// <param name="name">"team_edit_result".</param>
    /// <param name="status">0 if all is well.</param>
    /// <param name="data">As JSON.</param>
    public static ReadOnlyMemory<byte> Tell(string name, int status, string data)
    {
        var bytes = new ArrayBufferWriter<byte>(data.Length + 100);
        Encoding.UTF8.GetBytes(Event, bytes);
        using (var json = new Utf8JsonWriter(bytes))
        {
            json.WriteStartArray();
            json.WriteStringValue(name);
            json.WriteStartObject();
            json.WriteNumber("status", status);
            json.WritePropertyName("data");
            json.WriteRawValue(data, skipInputValidation: true);
            json.WriteString("msg", "");
            json.WriteEndObject();
            json.WriteEndArray();
        }
        return bytes.WrittenMemory;
    }

    /// <summary>Reads ["name","{\"team_id\":5}"]: games send what belongs to an event as one text.</summary>
    /// <returns>Nothing if it is something else.</returns>
    public static (string Name, Dictionary<string, string> Fields)? Read(string text)
    {
        try
        {
            return Json.Parse(text, static all => (all[0]!.GetValue<string>(), Json.Parse((string?)all.AsArray().ElementAtOrDefault(1) ?? "{}", static content =>
                content.AsObject().ToDictionary(static field => field.Key, static field => field.Value?.ToString() ?? ""))));
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
