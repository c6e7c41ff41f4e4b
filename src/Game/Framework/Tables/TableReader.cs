using System.Collections;
using System.Text.RegularExpressions;

namespace Lumaren.Game;

/// <summary>
/// Turns the text of a table into its rows. A downloaded table that is damaged costs nothing but a line in the log: the
/// built-in one takes its place.
/// </summary>
public static partial class TableReader
{
    /// <param name="table">Its name.</param>
    /// <param name="hasAll">Whether a delivered table has what the game needs of the built-in one, which comes second.</param>
    public static T Read<T>(string table, Func<T, T, bool>? hasAll = null) where T : class, new()
    {
        var builtIn = new Lazy<T>(() => Parse<T>(table, () => ConnectDB.LoadBuiltIn(table)) ?? new T());
        return Parse<T>(table, () => LoadWithRows(table), rows => hasAll is null || hasAll(rows, builtIn.Value)) ?? builtIn.Value;
    }

    /// <summary>The rows of a table that is an object keyed by numbers, in the order of the file.</summary>
    public static List<T> ReadRows<T>(string table) => [.. Read<Dictionary<string, T>>(table).Values];

    /// <summary>A delivered table that has lost its rows is damaged too, if the built-in one has some.</summary>
    private static string LoadWithRows(string table)
    {
        var text = ConnectDB.LoadFileJson(table);
        return Value().IsMatch(text) || !Value().IsMatch(ConnectDB.LoadBuiltIn(table)) ? text : throw new InvalidDataException("It has no rows.");
    }

    /// <summary>Anything in a list or beside a name that is more than brackets. As a rule the first row has it.</summary>
    [GeneratedRegex(@"[\[:]\s*[^\s\[\]{}]")]
    private static partial Regex Value();

    private static bool HasEmptyRow(object table) =>
        (table is IDictionary named ? named.Values : table as ICollection)?.Cast<object?>().Contains(null) == true;

    private static T? Parse<T>(string table, Func<string> text, Func<T, bool>? isWhole = null) where T : class
    {
        try
        {
            var rows = Json.ReadWhole<T>(text());
            return HasEmptyRow(rows) ? throw new InvalidDataException("A row is empty.")
                : isWhole?.Invoke(rows) == false ? throw new InvalidDataException("Rows or values are missing.")
                : rows;
        }
        catch (Exception failure)
        {
            Log.Error($"The table {table} cannot be read", failure);
            return null;
        }
    }
}
