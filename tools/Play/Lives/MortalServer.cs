using Lumaren.Play.Simulations;
using Microsoft.AspNetCore.Http;

namespace Lumaren.Play.Lives;

/// <summary>The game's server in a process of its own, which can be killed at any moment. What it has written down is there when it starts again.</summary>
/// <param name="folder">Where it keeps that, and where the clock lies that it lives by.</param>
internal sealed class MortalServer(string folder) : IDisposable
{
    private const int Unreachable = 503;

    private readonly HttpClient _client = new();
    private readonly MovableClock _clock = new(Path.Combine(Directory.CreateDirectory(folder).FullName, "clock"));
    private readonly Lock _life = new();
    private Worker? _worker;
    private Uri? _address;
    private Timer? _end;

    /// <summary>How often it has died.</summary>
    public int Deaths { get; private set; }

    /// <summary>Kills it after so many milliseconds, whatever it does by then; never, if that is infinite.</summary>
    public void KillIn(int milliseconds)
    {
        _end?.Dispose();
        _end = new(_ => Kill(), null, milliseconds, Timeout.Infinite);
    }

    /// <summary>Hands on a question, and waits for what it says. Whoever dies over it says nothing.</summary>
    public void Ask(HttpContext question, DateTimeOffset now)
    {
        _clock.Now = now;
        lock (_life)
        {
            if (_worker is null)
            {
                _worker = new(isShort: true);
                _address = _worker.Do(new RunServer(folder, Clock: Path.Combine(folder, "clock"))).Single();
            }
        }
        using var request = new HttpRequestMessage(new(question.Request.Method), new Uri(_address!, question.Request.Path));
        request.Content = new StreamContent(question.Request.Body);
        foreach (var (header, value) in question.Request.Headers)
        {
            if (header != "Host" && !request.Headers.TryAddWithoutValidation(header, (string?)value))
            {
                request.Content.Headers.TryAddWithoutValidation(header, (string?)value);
            }
        }
        try
        {
            using var answer = _client.Send(request);
            answer.Content.ReadAsStream().CopyTo(question.Response.Body);
            question.Response.StatusCode = (int)answer.StatusCode;
        }
        catch (Exception failure) when (failure is HttpRequestException or IOException)
        {
            question.Response.StatusCode = Unreachable;
        }
    }

    public void Dispose()
    {
        _end?.Dispose();
        Kill();
        _client.Dispose();
        _clock.Dispose();
    }

    private void Kill()
    {
        lock (_life)
        {
            if (_worker is { } worker)
            {
                worker.Kill();
                worker.Dispose();
                _worker = null;
                Deaths++;
            }
        }
    }
}
