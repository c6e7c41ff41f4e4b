using System.Globalization;

namespace Lumaren.Game;

/// <summary>A second diary of the game's own, about players rather than products. It does not leave this device either.</summary>
public sealed class PlayerDiary : IAppAnalytics
{
    private readonly DiaryFile _file = new("players.log");

    private readonly Dictionary<string, string> _known = [];

    /// <summary>The service cannot be reached.</summary>
    public bool Fails { get; set; }

    public Task<bool> Check() => Task.FromResult(!Fails);

    public void Send(string eventName, IReadOnlyDictionary<string, object> parameters) =>
        _file.Write(eventName, string.Join(", ", parameters.Select(static each => string.Create(CultureInfo.InvariantCulture, $"{each.Key} {each.Value}"))));

    /// <summary>Most are told again and again; only what is new is worth a line.</summary>
    public void SetProperty(string name, string value)
    {
        if (_known.GetValueOrDefault(name) != value)
        {
            _known[name] = value;
            _file.Write("property", $"{name} {value}");
        }
    }

    public Task<IReadOnlyDictionary<string, string>> GetRemoteConfig() => Task.FromResult<IReadOnlyDictionary<string, string>>(new Dictionary<string, string>());
}
