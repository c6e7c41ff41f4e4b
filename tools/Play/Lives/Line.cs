namespace Lumaren.Play.Lives;

/// <summary>A device's line to the server. Simulated time flies, so every answer is there within the frame.</summary>
/// <param name="village">Where the server is.</param>
internal sealed class Line(Village village) : IServer
{
    public string Name => "";

    /// <summary>The device is offline.</summary>
    public bool IsAway { get; set; }

    /// <summary>Decides what happens to a question, by the last word of its address.</summary>
    public Func<string, Mishap> Fate { get; set; } = static _ => Mishap.None;

    public Task<byte[]> Get(string address, CancellationToken stop) =>
        IsAway ? Task.FromException<byte[]>(new HttpRequestException("The device is offline.")) : Await(village.Server.Get(address, stop));

    public Task<ServerAnswer> Post(string path, string form, IReadOnlyDictionary<string, string> headers, CancellationToken stop)
    {
        var fate = IsAway ? Mishap.QuestionLost : Fate(path[(path.LastIndexOf('/') + 1)..]);
        if (fate == Mishap.Doubled)
        {
            _ = Ask();
        }
        var answer = fate == Mishap.QuestionLost ? null : Ask();
        return fate is Mishap.QuestionLost or Mishap.AnswerLost ? Task.FromResult(new ServerAnswer(0, "", "The line is cut.")) : answer!;

        Task<ServerAnswer> Ask() => Await(village.Server.Post(path, form, headers, stop));
    }

    private static Task<T> Await<T>(Task<T> answer)
    {
        Task.WaitAny(answer);
        return answer;
    }
}
