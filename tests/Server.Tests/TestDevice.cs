/*
 * Speaks the save protocol to a server over real HTTP, so that a test can act as one device or
 * several. Requests go through Ask, which sends the current Revision, Pushes, Language and Region
 * as headers and returns the parsed body. LogIn and the joins end in BeginRun, which starts a new
 * run of pushes, while Push counts on and takes over the revision that the server answers. A push
 * therefore builds on what the last login or push left behind.
 */
using System.Net;
using System.Net.Sockets;
using System.Text.Json.Nodes;

namespace Lumaren.Server.Tests;

/// <summary>What a game does on the wire, without the game.</summary>
internal sealed class TestDevice(Uri address, string id, string secret, IPAddress? from = null) : IDisposable
{
    /// <summary>As if it were that of another computer.</summary>
    public static readonly IPAddress OtherAddress = IPAddress.Parse("127.0.0.2");

    /// <summary>
    /// Not readonly, because MoveTo replaces it; revision and push numbers outlive the change of
    /// server.
    /// </summary>
    private HttpClient _client = Connect(address, from);

    /// <summary>The copy on which it builds.</summary>
    public string Revision { get; set; } = "";

    /// <summary>The run of its pushes, the first unsure one, and the last.</summary>
    public (string Run, int Unsure, int Last) Pushes { get; set; } = (id + "-run", 1, 0);

    public string Language { get; set; } = "en";

    /// <summary>When its player last did something. Older games don't tell.</summary>
    public string? Date { get; set; }

    /// <summary>Where its system says that it is.</summary>
    public string Region { get; set; } = "";

    public void MoveTo(Uri other)
    {
        _client.Dispose();
        _client = Connect(other, from);
    }

    /// <summary>
    /// Names in the form must differ, since ToDictionary throws on a repeated one. The HTTP status
    /// is not looked at: a JSON body is returned whatever the status was, and an empty body throws
    /// in Parse.
    /// </summary>
    public async Task<JsonNode> Ask(string protocol, bool hasPlayed = true, params (string Name, string Value)[] form)
    {
        using var request = new HttpRequestMessage(HttpMethod.Post, "/apix/" + protocol);
        request.Content = new FormUrlEncodedContent(form.ToDictionary(static each => each.Name, static each => each.Value));
        request.Headers.Add("Authorization", $"Bearer {secret}");
        request.Headers.Add("Save-Revision", Revision);
        request.Headers.Add("Save-Played", hasPlayed ? "1" : "0");
        request.Headers.Add("Save-Pushes", $"{Pushes.Run} {Pushes.Unsure} {Pushes.Last}");
        if (Date is not null)
        {
            request.Headers.Add("Save-Date", Date);
        }
        request.Headers.Add("Accept-Language", Language);
        request.Headers.Add("Region", Region);
        // Header values have to be ASCII, so a name such as "Zoë" travels as "Zo%C3%AB".
        request.Headers.Add("Device-Name", Uri.EscapeDataString(id));
        using var answer = await _client.SendAsync(request);
        return JsonNode.Parse(await answer.Content.ReadAsStringAsync())!;
    }

    public async Task<JsonNode> LogIn(bool hasPlayed = true)
    {
        var answer = await Ask("user_login_by_device_id", hasPlayed, ("username", id), ("user_id", "0"), ("client_info", "{}"), ("device_id", id));
        BeginRun(answer);
        return answer;
    }

    /// <summary>
    /// This alone changes no state here. The run goes on until Join logs in with the id and the
    /// token from the answer.
    /// </summary>
    public Task<JsonNode> SignIn(string name, string password, bool found = false) =>
        Ask("user_sign_in", true, ("name", name), ("password", password), ("found", found ? "1" : "0"));

    /// <summary>Signs in and plays for that name from then on.</summary>
    public async Task<JsonNode> Join(string name, string password, bool found = false)
    {
        var who = (await SignIn(name, password, found))["data"]!;
        return await Join(who);
    }

    /// <summary>The same for somebody who gives up the hospital that is here.</summary>
    public async Task<JsonNode> GiveWay(string name, string password)
    {
        // Cleared before the first request, so that neither the sign-in nor the login names a copy
        // on which it builds.
        Revision = "";
        return await Join((await SignIn(name, password))["data"]!, hasPlayed: false);
    }

    /// <summary>
    /// Id and token must be JSON strings in the answer, because the casts throw on a number.
    /// </summary>
    public async Task<JsonNode> Join(JsonNode who, bool hasPlayed = true)
    {
        var answer = await Ask(
            "user_login_by_cloud_username", hasPlayed,
            ("login_type", "1"), ("username", (string)who["id"]!), ("token", (string)who["token"]!), ("user_id", "0"));
        BeginRun(answer);
        return answer;
    }

    /// <summary>
    /// The category is an object here, and its "ch" is text that holds JSON once more. PushGems
    /// nests the other way round: the category is the text, and "ch" is an object within it.
    /// </summary>
    public async Task<JsonNode> PushAll(int gems, bool hasPlayed = true) =>
        await Push($$"""{ "currency_i": { "ch": "{\"player_gem\": {{gems}} }" }, "season_pass": { "ch": "" } }""", hasPlayed);

    public async Task<JsonNode> PushGems(int gems, bool hasPlayed = true) =>
        await Push($$"""{ "currency_i": "{\"ch\":{\"player_gem\": {{gems}} } }" }""", hasPlayed);

    /// <summary>Pushes, and remembers what was taken.</summary>
    public async Task<JsonNode> Push(string data, bool hasPlayed = true)
    {
        // Counted before sending, so that a push without success uses up its number too. After a
        // login the first push sends "1 1"; if it is refused, the next sends "1 2", and once that
        // is taken, Unsure becomes 3.
        Pushes = Pushes with { Last = Pushes.Last + 1 };
        var answer = await Ask("user_sync_data", hasPlayed, ("data_sync", data));
        if ((string?)answer["status"] == "0")
        {
            Pushes = Pushes with { Unsure = Pushes.Last + 1 };
            Revision = (string)answer["data"]!["revision"]!;
        }
        return answer;
    }

    /// <summary>
    /// The longer run name lets the numbers start at 1 again without being mistaken for those of
    /// the run before. The revision changes only if the login demands a forced push; without that
    /// field the device keeps its own.
    /// </summary>
    private void BeginRun(JsonNode answer)
    {
        Pushes = (Pushes.Run + "+", 1, 0);
        if ((int?)answer["data"]!["need_force_push"] == 1)
        {
            Revision = (string)answer["data"]!["revision"]!;
        }
    }

    public void Dispose() => _client.Dispose();

    private static HttpClient Connect(Uri server, IPAddress? from) => new(new SocketsHttpHandler
    {
        ConnectCallback = async (_, stop) =>
        {
            // Binds the near end to the wanted address, or to loopback if none is given, and port
            // 0 lets the system pick a free port. That makes devices on one computer differ in
            // address for the server.
            var line = new TcpClient(new IPEndPoint(from ?? IPAddress.Loopback, 0));
            await line.ConnectAsync(server.Host, server.Port, stop);
            return line.GetStream();
        },
    })
    {
        BaseAddress = server,
    };
}
