namespace Lumaren.Game;

/// <summary>
/// Knows whose files are whose. What the game's own server has sent lies under plain names; behind those of any other stands where
/// they come from, "Database@school_8080". So a player finds at home what he has left there, and at a friend's what was there.
/// </summary>
public static class ServerFiles
{
    /// <summary>No plain name has it.</summary>
    private const char Sign = '@';

    private static string Origin => Connection.Server is { Name.Length: > 0 } server ? Sign + server.Name.Replace(':', '_') : "";

    /// <summary>
    /// Where a file or folder of the present server lies. Whoever writes it beside the game asks before he begins: the answer may
    /// have changed when he is done.
    /// </summary>
    public static string PathOf(string name) => Path.Combine(GameFolders.Data, name + Origin);

    /// <summary>In which state something of the present server is on this device; null if it never came.</summary>
    public static string? StateOf(string name) => Preferences.Has(name + Origin) ? Preferences.GetText(name + Origin) : null;

    /// <summary>Remembers in which state something of the present server is here from now on.</summary>
    public static void Note(string name, string state) => Preferences.SetText(name + Origin, state);

    /// <summary>The name without its origin.</summary>
    internal static string PlainName(string name) => name.Split(Sign)[0];

    /// <summary>Whether this is noted of another server than the game's own.</summary>
    internal static bool IsFromElsewhere(string name) => name.Contains(Sign);
}
