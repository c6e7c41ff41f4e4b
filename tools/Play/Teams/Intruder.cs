using System.Text.Json.Nodes;
using Lumaren.Server.Storage;

namespace Lumaren.Play.Teams;

/// <summary>
/// Somebody who knows all numbers and speaks to the server without a game: first as a stranger to all teams, then as a member who
/// tries what only a leader may, and at last as somebody who floods the chat and does not listen.
/// </summary>
internal sealed class Intruder(Func<Uri> server, string serverFolder) : IDisposable
{
    /// <summary>Players can tell him from others, and neither remove him nor make him their leader.</summary>
    public const string Name = "Intruder";

    /// <summary>Stands in all that he writes.</summary>
    public const string Forged = "forged";

    private const string DeviceName = "intruder";
    private static readonly string s_secret = new('7', 64);

    /// <summary>Socket.IO and its answers need a moment.</summary>
    private static readonly TimeSpan s_moment = TimeSpan.FromSeconds(0.5);

    private readonly HttpClient _client = new();
    private readonly List<string> _faults = [];

    /// <summary>His account.</summary>
    public long Account { get; private set; }

    public IReadOnlyList<string> Faults => _faults;

    /// <summary>Gets an account as anybody does, and claims to have won many levels.</summary>
    public async Task Arrive()
    {
        var welcome = await Ask("user_login_by_device_id", ("username", DeviceName), ("user_id", "1"), ("client_info", "{}"), ("device_id", DeviceName));
        Account = (long)welcome["data"]!["user_id"]!;
        await Ask("user_sync_data", ("data_sync", """{ "world1_i": { "ch": "{\"level\": 99 }" } }"""));
        await Ask("user_change_profile", ("new_profile", $$"""{ "fullname": "{{Name}}", "avatar_id": 1, "avatar_frame": 1 }"""));
    }

    /// <summary>Tries everything from outside, where he should neither change nor learn anything.</summary>
    public async Task TryFromOutside()
    {
        if (await RawLine.Open(server(), new string('0', 64)) is { } open)
        {
            open.Dispose();
            _faults.Add("somebody without a secret was let in");
        }
        using (var huge = await RawLine.Open(server(), s_secret))
        {
            await (huge?.Send("42" + new string('[', 1 << 20)) ?? Task.CompletedTask);
        }
        using var line = await RawLine.Open(server(), s_secret);
        if (line is null)
        {
            // The server was just killed.
            return;
        }
        foreach (var frame in (string[])["", "42", "42[", "42[1]", "42[\"farewell\",\"{}\"]", "42[\"team_leave\",\"{}\"]", "42[\"user_connect_socket\",\"[]\"]", "4", "9", "\0"])
        {
            await line.Send(frame);
        }
        foreach (var (team, leader, request) in Teams())
        {
            await line.Say("user_connect_socket", new { user_id = leader, login_type = 0, username = "", device_id = "" });
            await line.Say("team_join_topic", new { team_id = team });
            await line.Say("team_get_current_message", new { team_id = team, user_id = leader });
            await line.Say("team_chat_send_message", new { team_id = team, user_id = leader, request_type = -1, msg = Forged });
            await line.Say("team_accept_request_heart", new { team_id = team, request_id = request });
            await line.Say("team_accept_request_boost", new { team_id = team, request_id = request });
            await TryToLead(team, leader);
        }
        await Task.Delay(s_moment);
        if (line.Heard.FirstOrDefault(static packet => packet.Contains("fullname", StringComparison.Ordinal)) is { } learned)
        {
            _faults.Add($"the intruder has learned from outside: {learned}");
        }
    }

    /// <summary>Joins a team, and tries there what only its leader may.</summary>
    public async Task TryFromInside()
    {
        foreach (var (team, leader, _) in Teams())
        {
            await Ask("team_join", ("team_id", $"{team}"));
            if ((await Ask("team_me"))["data"]?["team_info"] is not null)
            {
                await TryToLead(team, leader);
                if ((await Ask("email_user_get", ("user_id", $"{leader}"))).ToJsonString().Contains("Social", StringComparison.Ordinal))
                {
                    _faults.Add("the intruder reads the letters of others");
                }
                using var line = await RawLine.Open(server(), s_secret);
                await (line?.Say("user_connect_socket", new { user_id = leader }) ?? Task.CompletedTask);
                await (line?.Say("team_chat_send_message", new { team_id = team, user_id = leader, fullname = "The leader", msg = Forged }) ?? Task.CompletedTask);
                await Task.Delay(s_moment);
                return;
            }
        }
    }

    /// <summary>Asks for more and more without reading it, and sends a thousand lines a second until the server has had enough.</summary>
    public async Task Flood()
    {
        const int MostLines = 10_000;
        const int AtOnce = 50;
        using (var line = await RawLine.Open(server(), s_secret, isDeaf: true))
        {
            await (line?.Say("user_connect_socket", new { user_id = 1 }) ?? Task.CompletedTask);
            for (var sent = 0; sent < MostLines && line is { IsOpen: true }; sent++)
            {
                await line.Say(sent % 2 == 0 ? "team_get_current_message" : "team_chat_send_message", new { msg = $"{Forged} {sent}" });
                if (sent % AtOnce == 0)
                {
                    await Task.Delay(TimeSpan.FromMilliseconds(AtOnce));
                }
            }
            if (line is { IsOpen: true })
            {
                _faults.Add("the server goes on listening to a flood");
            }
        }
        if (await RawLine.Open(server(), s_secret) is { } again)
        {
            again.Dispose();
            _faults.Add("whoever floods the chat is let in again at once");
        }
    }

    public void Dispose() => _client.Dispose();

    /// <summary>All teams with their leaders, and a request that is open there.</summary>
    private List<(int Team, long Leader, int Request)> Teams()
    {
        using var database = new Database(serverFolder);
        return database.Read(
            "SELECT id, leader, coalesce((SELECT max(id) FROM lines WHERE team = teams.id AND ends IS NOT NULL), 0) FROM teams",
            static row => (row.GetInt32(0), row.GetInt64(1), row.GetInt32(2)));
    }

    private async Task TryToLead(int team, long leader)
    {
        var at = ("team_id", $"{team}");
        await Try("team_edit", at, ("team_name", Forged), ("team_type", "0"), ("require_star", "1"));
        await Try("team_change_leader", at, ("old_owner_id", $"{leader}"), ("new_owner_id", $"{Account}"));
        await Try("team_leave", at, ("user_id", $"{leader}"), ("confirmed", "1"));
        await Try("team_request_accept", at, ("user_id_request", $"{Account}"));
        await Try("team_request_reject", at, ("user_id_request", $"{leader}"));
    }

    private async Task Try(string protocol, params (string Name, string Value)[] form)
    {
        if ((string?)(await Ask(protocol, form))["status"] == "0")
        {
            _faults.Add($"the intruder was allowed \"{protocol}\"");
        }
    }

    /// <summary>An empty answer if the server is just dead.</summary>
    private async Task<JsonNode> Ask(string protocol, params (string Name, string Value)[] form)
    {
        using var question = new HttpRequestMessage(HttpMethod.Post, new Uri(server(), "/apix/" + protocol));
        question.Content = new FormUrlEncodedContent(form.ToDictionary(static each => each.Name, static each => each.Value));
        question.Headers.Add("Authorization", $"Bearer {s_secret}");
        question.Headers.Add("Save-Played", "1");
        question.Headers.Add("Save-Pushes", "run 1 1");
        try
        {
            using var answer = await _client.SendAsync(question);
            return JsonNode.Parse(await answer.Content.ReadAsStringAsync())!;
        }
        catch (HttpRequestException)
        {
            return new JsonObject();
        }
    }
}
