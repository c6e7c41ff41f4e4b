using System.Text;
using Microsoft.AspNetCore.Http;

namespace Lumaren.Play.Lives;

/// <summary>A device's line to the server. Simulated time flies, so every answer is there within the frame.</summary>
/// <param name="village">Where the server is.</param>
internal sealed class Line(Village village) : IServer
{
    private const int Ok = 200;

    /// <summary>Questions that are on their way longer than others.</summary>
    private readonly Queue<Action> _late = [];

    public string Name => "";

    /// <summary>The device is offline.</summary>
    public bool IsAway { get; set; }

    /// <summary>Decides what happens to a question, by the last word of its address.</summary>
    public Func<string, Mishap> Fate { get; set; } = static _ => Mishap.None;

    public Task<byte[]> Get(string address, CancellationToken stop) => !IsAway && Ask("GET", address, "", new Dictionary<string, string>()) is (Ok, var file)
        ? Task.FromResult(file)
        : Task.FromException<byte[]>(new HttpRequestException($"There is no {address}."));

    public Task<ServerAnswer> Post(string path, string form, IReadOnlyDictionary<string, string> headers, CancellationToken stop)
    {
        var fate = IsAway ? Mishap.QuestionLost : Fate(path[(path.LastIndexOf('/') + 1)..]);
        if (fate == Mishap.Late)
        {
            var reply = new TaskCompletionSource<ServerAnswer>();
            _late.Enqueue(() => reply.SetResult(Answer()));
            return reply.Task;
        }
        var answer = fate == Mishap.QuestionLost ? new(0, "", "") : Answer();
        if (fate == Mishap.Doubled)
        {
            answer = Answer();
        }
        while (!IsAway && _late.TryDequeue(out var arrive))
        {
            arrive();
        }
        return Task.FromResult(fate is Mishap.QuestionLost or Mishap.AnswerLost ? new ServerAnswer(0, "", "The line is cut.") : answer);

        ServerAnswer Answer() => Ask("POST", path, form, headers) is var (code, text) ? new(code, Encoding.UTF8.GetString(text)) : default!;
    }

    /// <summary>Only in a village with villagers there is somebody to talk to.</summary>
    public IChannel? OpenChannel(IReadOnlyDictionary<string, string> headers) =>
        village.IsAtHome && !IsAway ? new PatientChannel(new PromptChannel(village.Address, headers, () => IsAway)) : null;

    private (int Code, byte[] Text) Ask(string method, string path, string form, IReadOnlyDictionary<string, string> headers)
    {
        using var answer = new MemoryStream();
        var context = new DefaultHttpContext();
        (context.Request.Method, context.Request.Path, context.Request.Host) = (method, path, new("localhost"));
        foreach (var (header, value) in headers)
        {
            context.Request.Headers[header] = value;
        }
        if (form.Length > 0)
        {
            context.Request.ContentType = "application/x-www-form-urlencoded";
            context.Request.Body = new MemoryStream(Encoding.UTF8.GetBytes(form));
        }
        context.Response.Body = answer;
        village.Ask(context);
        return (context.Response.StatusCode, answer.ToArray());
    }
}
