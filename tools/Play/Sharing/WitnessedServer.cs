using System.Text.Json.Nodes;

namespace Lumaren.Play.Sharing;

/// <summary>The line to the server. It writes down whose progress counted before the game hears of it.</summary>
internal sealed class WitnessedServer(Uri address, string name) : IServer
{
    private readonly WebServer _server = new(Task.FromResult(address), name);

    /// <summary>The deeds of the last copy that it has sent.</summary>
    private string[]? _others;

    public string Name => _server.Name;

    public bool IsAway { get; set; }

    /// <summary>Questions arrive, but the game hears no answer.</summary>
    public bool LosesAnswers { get; set; }

    /// <summary>What was seen. The game gets each answer only when whoever watches has written down what it says.</summary>
    public Queue<(Func<Sighting> What, Action HandOver)> Seen { get; } = [];

    /// <summary>What is here now, and what stands against it there.</summary>
    public Sighting Look(SightingKind what) => new(what, Deed.In(DataManager.GetDataModel().common.GetString(Deed.Key)), _others);

    public Task<byte[]> Get(string file, CancellationToken stop)
    {
        var answer = IsAway ? Task.FromException<byte[]>(new HttpRequestException("The device is offline.")) : _server.Get(file, stop);
        Task.WaitAny(answer);
        return answer;
    }

    public Task<ServerAnswer> Post(string path, string form, IReadOnlyDictionary<string, string> headers, CancellationToken stop)
    {
        if (IsAway)
        {
            return Task.FromResult(new ServerAnswer(0, "", "The device is offline."));
        }
        // Simulated time flies, and no answer would ever be in time.
        var answer = _server.Post(path, form, headers, stop);
        Task.WaitAny(answer);
        if (LosesAnswers)
        {
            return Task.FromResult(new ServerAnswer(0, "", "It was cut off."));
        }
        if (answer.Result.Code == 200 && JsonNode.Parse(answer.Result.Text) is JsonObject reply && reply["data"] is JsonObject data)
        {
            return Witness(path[(path.LastIndexOf('/') + 1)..], reply, data, answer.Result);
        }
        return answer;
    }

    private Task<ServerAnswer> Witness(string protocol, JsonObject reply, JsonObject data, ServerAnswer answer)
    {
        var isYes = (string?)reply["status"] == "0";
        SightingKind? seen = protocol switch
        {
            "user_sync_data" when isYes => SightingKind.PushTaken,
            "user_sync_data" when Is("show_choice_popup") => SightingKind.PushAsked,
            "user_sync_data" when Is("need_relogin") && (string?)reply["msg"] == "newer" => SightingKind.PushPulled,
            "user_login_by_device_id" or "user_login_by_cloud_username" when isYes =>
                Is("need_force_push") ? SightingKind.LoginKept : Is("need_pull") ? SightingKind.LoginPulled : SightingKind.LoginChose,
            "user_login_by_cloud_username" when Is("show_choice_popup") => SightingKind.LoginWaits,
            _ => null,
        };
        if (seen is not { } what)
        {
            return Task.FromResult(answer);
        }
        _others = (string?)data["all_data"] is { } copy ? Deed.InCopy(copy) : null;
        var handedOver = new TaskCompletionSource<ServerAnswer>();
        // The player may do something while the answer is on its way.
        Seen.Enqueue((() => Look(what), () => handedOver.SetResult(answer)));
        return handedOver.Task;

        bool Is(string flag) => (int?)data[flag] == 1;
    }
}
