namespace Lumaren.Game;

/// <summary>The service that counts what players do.</summary>
public interface IAnalytics
{
    void Send(string eventName, IReadOnlyDictionary<string, string> parameters);
}
