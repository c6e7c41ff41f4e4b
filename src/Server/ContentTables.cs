using System.Collections.Concurrent;
using System.Text;
using System.Text.Json;

namespace Lumaren.Server;

/// <summary>
/// Tables that games and server share. Each stays as the server first could read it: whoever changes the game builds it beside a running
/// server, and every second build takes away the files that were there before.
/// </summary>
internal static class ContentTables
{
    private static readonly ConcurrentDictionary<(ContentStore Content, string Path), byte[]> s_files = [];
    private static readonly ConcurrentDictionary<(ContentStore Content, string Name, Type Rows), object> s_tables = [];

    /// <summary>The file of this path, "tables/Mail.json"; null if it is missing now.</summary>
    public static byte[]? ReadOnce(this ContentStore content, string path) =>
        s_files.TryGetValue((content, path), out var known) ? known : content.Read(path) is { } file ? s_files.GetOrAdd((content, path), file) : null;

    /// <summary>The table of this name, "Mail"; null if it cannot be read.</summary>
    public static T? Table<T>(this ContentStore content, string name)
        where T : class
    {
        if (s_tables.TryGetValue((content, name, typeof(T)), out var known))
        {
            return (T)known;
        }
        var path = $"tables/{name}.json";
        try
        {
            return content.ReadOnce(path) is { } file && Json.Read<T>(Encoding.UTF8.GetString(file)) is { } table
                ? (T)s_tables.GetOrAdd((content, name, typeof(T)), table)
                : null;
        }
        catch (JsonException damage)
        {
            // Perhaps it was just being written.
            s_files.TryRemove((content, path), out _);
            Log.Error($"The table \"{name}\" is damaged", damage);
            return null;
        }
    }

    /// <summary>The rows of a table by their numbers; none if it cannot be read.</summary>
    public static Dictionary<int, T> Rows<T>(this ContentStore content, string table) => content.Table<Dictionary<int, T>>(table) ?? [];
}
