using System.Text.Json;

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
    public static SaveChanges Read(string text)
    {
        var set = new List<(string, string, string)>();
        var deleted = new List<(string, string)>();
        using var all = Parse(text);
        var isAll = all.RootElement.EnumerateObject().Any(static each => each.Value.ValueKind == JsonValueKind.Object);
        foreach (var category in all.RootElement.EnumerateObject())
        {
            if (category.Value.ValueKind == JsonValueKind.Object != isAll)
            {
                throw new JsonException("A whole save and changes do not mix.");
            }
            using var entry = isAll ? null : Parse(category.Value.GetString());
            var changes = entry?.RootElement ?? category.Value;
            if (changes.TryGetProperty("ch", out var values))
            {
                using var map = isAll ? Parse(values.GetString() is { Length: > 0 } kept ? kept : "{}") : null;
                set.AddRange((map?.RootElement ?? values).EnumerateObject().Select(each => (category.Name, each.Name, each.Value.GetRawText())));
            }
            if (changes.TryGetProperty("del", out var keys))
            {
                deleted.AddRange(keys.EnumerateArray().Select(key => (category.Name, key.GetString() ?? "")));
            }
        }
        return new(isAll, set, deleted);
    }

    private static JsonDocument Parse(string? text)
    {
        var read = JsonDocument.Parse(text ?? "");
        return read.RootElement.ValueKind == JsonValueKind.Object ? read : throw new JsonException("An object is missing.");
    }
}
