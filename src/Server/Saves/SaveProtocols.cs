using System.Text.Json;
using System.Text.Json.Nodes;
using Lumaren.Server.Protocols;

namespace Lumaren.Server.Saves;

/// <summary>How progress comes to the server, and what it says when another device was faster.</summary>
internal sealed class SaveProtocols(ISaves saves)
{
    private const int LongestName = 60;

    public IEnumerable<Protocol> All => [new("user_sync_data", ["data_sync"], Push)];

    /// <summary>What a game needs to take over a copy, or to let the player choose.</summary>
    public static JsonObject Describe(Copy copy, IReadOnlyDictionary<string, Dictionary<string, string>> content) => new()
    {
        ["all_data"] = new JsonObject(content.Select(static category => KeyValuePair.Create(category.Key, (JsonNode?)Write(category.Value)))).ToJsonString(),
        ["other_info"] = new JsonObject { ["device_name"] = copy.DeviceName }.ToJsonString(),
        ["last_time_sync"] = copy.Time,
        ["revision"] = copy.Revision,
    };

    private Answer Push(Call call)
    {
        SaveChanges changes;
        try
        {
            changes = SaveChanges.Read(call["data_sync"]);
        }
        catch (Exception wrong) when (wrong is JsonException or InvalidOperationException)
        {
            return Answer.No("form");
        }
        var result = saves.Push(call.Device!, Footing.Of(call), changes, DeviceName(call));
        var copy = saves.Find(call.Account);
        return result switch
        {
            PushResult.Taken => Answer.Yes(new() { ["last_time_sync"] = copy!.Time, ["revision"] = copy.Revision }),
            PushResult.Behind => Answer.No("newer", new() { ["need_relogin"] = 1 }),
            PushResult.Apart => Answer.No("choose", Choice(call.Account, copy!)),
            // Whoever hears this is still there: a login had begun, and its answer was lost.
            PushResult.Overtaken => Answer.No("overtaken", new() { ["need_relogin"] = 1 }),
            PushResult.TooLarge => Answer.No("too_large"),
            _ => Answer.No("all"),
        };
    }

    private JsonObject Choice(long account, Copy copy)
    {
        var choice = Describe(copy, saves.Read(account));
        choice["show_choice_popup"] = 1;
        return choice;
    }

    private static string DeviceName(Call call) => Call.Shorten(Uri.UnescapeDataString(call.Header("Device-Name")), LongestName);

    /// <summary>The values are JSON already.</summary>
    private static string Write(Dictionary<string, string> values) =>
        $"{{{string.Join(',', values.Select(static each => $"{JsonSerializer.Serialize(each.Key)}:{each.Value}"))}}}";
}
