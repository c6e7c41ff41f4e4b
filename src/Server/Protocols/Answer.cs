using System.Globalization;
using System.Text.Json.Nodes;

namespace Lumaren.Server.Protocols;

/// <summary>What the server says: whether it worked, and what the game wanted to know.</summary>
internal sealed record Answer(bool IsYes, JsonObject Data, string Message = "")
{
    /// <summary>Refuses a name that is taken, or that nobody could read.</summary>
    public const int OtherName = 2;

    /// <summary>How a no is said. Most games do not ask why.</summary>
    public int Refusal { get; init; } = 1;

    /// <summary>0 for a yes.</summary>
    public int Status => IsYes ? 0 : Refusal;

    /// <summary>Whoever has asked hears it as everybody else does.</summary>
    public bool IsSilent { get; init; }

    /// <summary>Some answers are read from their top level.</summary>
    public bool IsBare { get; init; }

    /// <summary>Said in place of the data, when the game wants to know a list.</summary>
    public JsonArray? Rows { get; init; }

    public static Answer Yes(JsonObject? data = null) => new(true, data ?? []);

    /// <param name="message">Why not, in a word for the game.</param>
    /// <param name="data">What the game shall do instead.</param>
    public static Answer No(string message, JsonObject? data = null) => new(false, data ?? [], message);

    public string ToJson() => (IsBare ? Data : new JsonObject
    {
        ["status"] = Status.ToString(CultureInfo.InvariantCulture),
        ["data"] = (JsonNode?)Rows ?? Data,
        ["msg"] = Message,
        ["msg_params"] = "",
    }).ToJsonString();
}
