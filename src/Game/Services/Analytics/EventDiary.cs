using System.Globalization;

namespace Lumaren.Game;

/// <summary>Analytics of the game's own: what happens is written to a file in the player's folder, anew with each start.</summary>
public sealed class EventDiary : IAnalytics
{
    private readonly string _file = Path.Combine(GameFolders.Data, "events.log");

    private bool _isKept = true;

    public EventDiary() => Keep(() =>
    {
        Directory.CreateDirectory(GameFolders.Data);
        File.WriteAllText(_file, "");
    });

    /// <summary>The service cannot be reached.</summary>
    public bool Fails { get; set; }

    public void Send(string eventName, IReadOnlyDictionary<string, string> parameters)
    {
        if (Fails)
        {
            throw new IOException("Analytics cannot be reached.");
        }
        var details = string.Join(", ", parameters.Select(static each => $"{each.Key} {each.Value}"));
        Keep(() => File.AppendAllText(_file, string.Create(CultureInfo.InvariantCulture, $"{Clock.RealTime:0.00} {eventName}: {details}\n")));
    }

    /// <summary>Nobody tries other tables here, so the answer comes at once.</summary>
    public Task<IReadOnlyDictionary<string, string>> GetRemoteConfig() => Fails
        ? Task.FromException<IReadOnlyDictionary<string, string>>(new IOException("Analytics cannot be reached."))
        : Task.FromResult<IReadOnlyDictionary<string, string>>(new Dictionary<string, string>());

    /// <summary>Without room on the disk the rest of the diary is left out, and the game goes on.</summary>
    private void Keep(Action write)
    {
        if (!_isKept)
        {
            return;
        }
        try
        {
            write();
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            _isKept = false;
            Log.Error("No more events are written down", failure);
        }
    }
}
