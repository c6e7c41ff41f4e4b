namespace Lumaren.Game;

/// <summary>The service that knows what kinds of players there are: it counts events, and keeps properties of each player.</summary>
public interface IAppAnalytics
{
    /// <summary>Whether it can be used now. It may take long, or fail.</summary>
    Task<bool> Check();

    /// <param name="eventName">What happened.</param>
    /// <param name="parameters">Whole numbers, decimals or texts.</param>
    void Send(string eventName, IReadOnlyDictionary<string, object> parameters);

    void SetProperty(string name, string value);

    /// <summary>What is set for this player, by name. It may take long, or fail.</summary>
    Task<IReadOnlyDictionary<string, string>> GetRemoteConfig();
}
