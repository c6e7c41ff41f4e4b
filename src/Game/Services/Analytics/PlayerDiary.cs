using System.Globalization;

namespace Lumaren.Game;

/// <summary>A second diary of the game's own, about players rather than products. It does not leave this device either.</summary>
public sealed class PlayerDiary : IAppAnalytics
{
    private readonly DiaryFile _file = new("players.log");

    /// <summary>The service cannot be reached.</summary>
    public bool Fails { get; set; }

    public Task<bool> Check() => Task.FromResult(!Fails);

    public void Send(string eventName, IReadOnlyDictionary<string, object> parameters) =>
        _file.Write(eventName, string.Join(", ", parameters.Select(static each => string.Create(CultureInfo.InvariantCulture, $"{each.Key} {each.Value}"))));

    public void SetProperty(string name, string value) => _file.Write("property", $"{name} {value}");

    public Task<IReadOnlyDictionary<string, string>> GetRemoteConfig() => Task.FromResult<IReadOnlyDictionary<string, string>>(new Dictionary<string, string>());
}
