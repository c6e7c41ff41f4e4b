using System.Text.Json.Nodes;

namespace Lumaren.Server.Tests.Teams;

/// <summary>A server with players who can be in teams.</summary>
public abstract class TeamServer : RunningServer
{
    private protected async Task<TestDevice> Player(string name, int level = 30)
    {
        var device = Device(name);
        await device.LogIn();
        await device.Push($$"""{ "world1_i": { "ch": "{\"level\": {{level}} }" }, "currency_i": { "ch": "{\"TotalPoint\": {{level}} }" } }""");
        return device;
    }

    /// <returns>The status of the answer.</returns>
    private protected static async Task<string> Do(TestDevice device, string name, params (string, string)[] fields) =>
        (string)(await device.Ask(name, form: fields))["status"]!;

    /// <summary>Gives the player the name that others read.</summary>
    private protected static Task<string> Call(TestDevice device, string name) =>
        Do(device, "user_change_profile", ("new_profile", new JsonObject { ["fullname"] = name }.ToJsonString()));

    private protected static async Task<JsonNode> Own(TestDevice device) => (await device.Ask("team_me"))["data"]!;

    /// <returns>The number of the player's team; nothing without one.</returns>
    private protected static async Task<string> TeamOf(TestDevice device) => (await Own(device))["team_info"]?["id"]!.ToString() ?? "";

    private protected static async Task<string> IdOf(TestDevice device) => (await device.Ask("user_info_get_list"))["data"]![0]!["id"]!.ToString();
}
