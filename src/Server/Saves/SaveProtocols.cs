using System.Text.Json;
using System.Text.Json.Nodes;
using Lumaren.Server.Protocols;

namespace Lumaren.Server.Saves;

/// <summary>How progress comes to the server, and what it says when another device was faster.</summary>
internal sealed class SaveProtocols(ISaves saves)
{
    private const int LongestName = 60;

    public IEnumerable<Protocol> All => [new("user_sync_data", ["data_sync"], Push) { IsLarge = true, TellsSaves = true }];

    /// <summary>What a game needs to take over a copy, or to let the player choose.</summary>
    public static JsonObject Describe(FullCopy copy) => new()
    {
        ["all_data"] = new JsonObject(copy.Content.Select(static category => KeyValuePair.Create(category.Key, (JsonNode?)Write(category.Value)))).ToJsonString(),
        ["other_info"] = new JsonObject { ["device_name"] = copy.About.DeviceName }.ToJsonString(),
        ["last_time_sync"] = copy.About.Time,
        ["is_deed"] = copy.About.IsDeed ? 1 : 0,
        ["revision"] = copy.About.Revision,
    };

    /// <summary>Only the player can say whose progress counts.</summary>
    public static Answer Choose(FullCopy copy)
    {
        var choice = Describe(copy);
        choice["show_choice_popup"] = 1;
        return Answer.No("choose", choice);
    }

    private Answer Push(Call call)
    {
        SaveChanges changes;
        try
        {
            changes = SaveChanges.Read(call["data_sync"]);
        }
        catch (JsonException)
        {
            return Answer.No("form");
        }
        var answer = saves.Push(call.Device!, Footing.Of(call), changes, DeviceName(call));
        return answer.Result switch
        {
            PushResult.Taken => Answer.Yes(new() { ["last_time_sync"] = answer.Newest!.Time, ["revision"] = answer.Newest.Revision }),
            PushResult.Behind => Answer.No("newer", new() { ["need_relogin"] = 1 }),
            PushResult.Apart => Choose(answer.Other!),
            // Whoever hears this is still there: a login had begun, and its answer was lost.
            PushResult.Overtaken => Answer.No("overtaken", new() { ["need_relogin"] = 1 }),
            PushResult.TooLarge => Answer.No("too_large"),
            _ => Answer.No("all"),
        };
    }

    private static string DeviceName(Call call) => Call.Shorten(Uri.UnescapeDataString(call.Header("Device-Name")), LongestName);

    /// <summary>The values are JSON already.</summary>
    private static string Write(Dictionary<string, string> values) =>
        $"{{{string.Join(',', values.Select(static each => $"{JsonSerializer.Serialize(each.Key)}:{each.Value}"))}}}";
}
