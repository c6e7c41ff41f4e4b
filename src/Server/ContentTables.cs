using System.Text;

namespace Lumaren.Server;

/// <summary>Tables that games and server share.</summary>
internal static class ContentTables
{
    /// <summary>The rows of a table by their numbers; none if it cannot be read.</summary>
    public static Dictionary<int, T> Rows<T>(this ContentStore content, string table) =>
        content.Read($"tables/{table}.json", static file => Json.Read<Dictionary<int, T>>(Encoding.UTF8.GetString(file))) ?? [];
}
