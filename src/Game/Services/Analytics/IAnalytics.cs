namespace Lumaren.Game;

/// <summary>The service that counts what players do, and lets some of them try other tables.</summary>
public interface IAnalytics
{
    void Send(string eventName, IReadOnlyDictionary<string, string> parameters);

    /// <summary>What is set for this player, by name. It may take long, or fail.</summary>
    Task<IReadOnlyDictionary<string, string>> GetRemoteConfig();
}
