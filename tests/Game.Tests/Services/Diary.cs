/*
 * Writes a report's parameters as one "key value, key value" text in the order they were given, so
 * a single comparison covers names, values and order.
 */
namespace Lumaren.Game.Tests.Services;

/// <summary>Keeps the last report of each name.</summary>
internal sealed class Diary : Dictionary<string, string>, IAnalytics
{
    public void Send(string eventName, IReadOnlyDictionary<string, string> parameters) =>
        this[eventName] = string.Join(", ", parameters.Select(static each => $"{each.Key} {each.Value}"));

    public Task<IReadOnlyDictionary<string, string>> GetRemoteConfig() => Task.FromResult<IReadOnlyDictionary<string, string>>(new Dictionary<string, string>());
}
