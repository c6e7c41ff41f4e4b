namespace Lumaren.Game;

/// <summary>
/// Turns the text of a table into its rows. A downloaded table that is damaged costs nothing but a line in the log: the
/// built-in one takes its place.
/// </summary>
public static class TableReader
{
    public static T Read<T>(string table) where T : class, new() =>
        Parse<T>(table, () => ConnectDB.LoadFileJson(table)) ?? Parse<T>(table, () => ConnectDB.LoadBuiltIn(table)) ?? new T();

    /// <summary>The rows of a table that is an object keyed by numbers, in the order of the file.</summary>
    public static List<T> ReadRows<T>(string table) => [.. Read<Dictionary<string, T>>(table).Values];

    private static T? Parse<T>(string table, Func<string> text) where T : class
    {
        try
        {
            return Json.Read<T>(text());
        }
        catch (Exception failure)
        {
            Log.Error($"The table {table} cannot be read", failure);
            return null;
        }
    }
}
