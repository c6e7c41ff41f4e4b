namespace Lumaren.Game;

/// <summary>Analytics of the game's own: what happens is written down, and nobody else reads it.</summary>
public sealed class EventDiary : IAnalytics
{
    private readonly DiaryFile _file = new("events.log");

    /// <summary>The service cannot be reached.</summary>
    public bool Fails { get; set; }

    public void Send(string eventName, IReadOnlyDictionary<string, string> parameters)
    {
        if (Fails)
        {
            throw new IOException("Analytics cannot be reached.");
        }
        _file.Write(eventName, string.Join(", ", parameters.Select(static each => $"{each.Key} {each.Value}")));
    }

    /// <summary>Nobody tries other tables here, so the answer comes at once.</summary>
    public Task<IReadOnlyDictionary<string, string>> GetRemoteConfig() => Fails
        ? Task.FromException<IReadOnlyDictionary<string, string>>(new IOException("Analytics cannot be reached."))
        : Task.FromResult<IReadOnlyDictionary<string, string>>(new Dictionary<string, string>());
}
