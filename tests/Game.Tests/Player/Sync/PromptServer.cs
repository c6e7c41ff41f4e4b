using System.Text.Json.Nodes;

namespace Lumaren.Game.Tests.Player.Sync;

/// <summary>A real server, whose answers are there before the frame ends. It can be out of reach, and answers can get lost.</summary>
internal sealed class PromptServer(Uri address, string name = "") : IServer
{
    private readonly WebServer _server = new(Task.FromResult(address), name);

    public string Name => name;

    public bool IsAway { get; set; }

    /// <summary>The next question of this name arrives, but the game does not hear the answer.</summary>
    public string? LosesAnswerTo { get; set; }

    /// <summary>The next question of this name is answered only when <see cref="Release"/> lets it.</summary>
    public string? Holds { get; set; }

    public Action Release { get; private set; } = static () => { };

    /// <summary>The game there, or the server, knows nothing of deeds and their dates.</summary>
    public bool IsOlder { get; set; }

    /// <summary>What comes in place of every answer, like the login page of a hotel.</summary>
    public string? Nonsense { get; set; }

    /// <summary>What the team says does not arrive. When this ends, the line opens anew.</summary>
    public bool IsDeaf { get; set; }

    /// <summary>The line to the team is cut, and the game knows it. When this ends, it opens anew.</summary>
    public bool IsCut { get; set; }

    /// <summary>The line to the team opens, but the server does not let the player in.</summary>
    public bool RefusesGreeting { get; set; }

    /// <summary>How often a game has tried to log in.</summary>
    public int Logins { get; private set; }

    /// <summary>The newest copy that it has spoken of.</summary>
    public string Newest { get; private set; } = "";

    public Task<byte[]> Get(string file, CancellationToken stop) => IsAway ? Task.FromException<byte[]>(new HttpRequestException("Nobody is there.")) : Now(_server.Get(file, stop));

    public Task<ServerAnswer> Post(string path, string form, IReadOnlyDictionary<string, string> headers, CancellationToken stop)
    {
        Logins += path.Contains("login", StringComparison.Ordinal) ? 1 : 0;
        if (IsAway || Nonsense is not null)
        {
            return Task.FromResult(IsAway ? new ServerAnswer(0, "", "Nobody is there.") : new ServerAnswer(200, Nonsense!));
        }
        var answer = Now(_server.Post(path, form, IsOlder ? headers.Where(static each => each.Key != "Save-Date").ToDictionary() : headers, stop));
        Newest = (JsonNode.Parse(answer.Result.Text)?["data"] as JsonObject)?["revision"]?.ToString() ?? Newest;
        if (Holds is not null && path.EndsWith(Holds, StringComparison.Ordinal))
        {
            var held = new TaskCompletionSource<ServerAnswer>();
            (Holds, Release) = (null, () => held.SetResult(answer.Result));
            return held.Task;
        }
        if (LosesAnswerTo is null || !path.EndsWith(LosesAnswerTo, StringComparison.Ordinal))
        {
            return answer;
        }
        LosesAnswerTo = null;
        return Task.FromResult(new ServerAnswer(0, "", "It was cut off."));
    }

    public IChannel? OpenChannel(IReadOnlyDictionary<string, string> headers) =>
        IsAway ? null : new LossyChannel(new PromptChannel(address, headers, () => IsAway), () => IsDeaf, () => IsCut, () => RefusesGreeting);

    private static Task<T> Now<T>(Task<T> answer)
    {
        Task.WaitAny(answer);
        return answer;
    }
}
