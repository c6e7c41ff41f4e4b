using System.Text.Json;
using System.Text.Json.Nodes;

namespace Lumaren.Server.Saves;

/// <summary>What a game sends of its progress: everything, or what has changed.</summary>
/// <param name="IsAll">Whatever is not there is gone.</param>
/// <param name="Set">New values, each as JSON.</param>
/// <param name="Deleted">Values that are gone.</param>
internal sealed record SaveChanges(
    bool IsAll, IReadOnlyList<(string Category, string Key, string Value)> Set, IReadOnlyList<(string Category, string Key)> Deleted)
{
    /// <summary>
    /// Reads a push. Changes come as <c>{ "currency_i": "{\"ch\":{\"player_gem\":5},\"del\":[\"old\"]}" }</c>, a whole save as
    /// <c>{ "currency_i": { "ch": "{\"player_gem\":5}" } }</c>.
    /// </summary>
    /// <exception cref="JsonException">It is neither.</exception>
    public static SaveChanges Read(string text) => Json.Parse(text, static all =>
    {
        var set = new List<(string, string, string)>();
        var deleted = new List<(string, string)>();
        var isAll = all.AsObject().Any(static each => each.Value is JsonObject);
        foreach (var (category, value) in all.AsObject())
        {
            if (value is JsonObject != isAll)
            {
                throw new JsonException("A whole save and changes do not mix.");
            }
            var changes = isAll ? value! : Within(value);
            if (changes["ch"] is { } values)
            {
                set.AddRange((isAll ? Within(values) : values).AsObject().Select(each => (category, each.Key, Json.Write(each.Value))));
            }
            deleted.AddRange(changes["del"]?.AsArray().Select(key => (category, (string?)key ?? "")) ?? []);
        }
        return new SaveChanges(isAll, set, deleted);
    });

    /// <summary>Reads the text that a value is. A category without values may be an empty one.</summary>
    private static JsonObject Within(JsonNode? value) => Json.Parse((string?)value is { Length: > 0 } text ? text : "{}", static all => all.AsObject());
}
