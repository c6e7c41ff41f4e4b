namespace Lumaren.Game;

/// <summary>
/// Knows whose files are whose. What the game's own server has sent lies under plain names; behind those of any other stands where
/// they come from, "Database@school_8080". So a player finds at home what he has left there, and at a friend's what was there. The
/// same goes for what his progress keeps of a server: his team, and his races.
/// </summary>
public static class ServerFiles
{
    /// <summary>No plain name has it.</summary>
    private const char Sign = '@';

    private static string Origin => Connection.Server is { Name.Length: > 0 } server ? Sign + server.Name.Replace(':', '_') : "";

    /// <summary>Under which name something of the present server is kept.</summary>
    public static string NameOf(string name) => name + Origin;

    /// <summary>
    /// Under which number. Servers give the contests of a weekend the same one; those of others become a number below 0, which is the
    /// same in each run.
    /// </summary>
    public static int NumberOf(int number) =>
        Origin is { Length: > 0 } origin ? origin.Aggregate(number, static (sum, letter) => unchecked(sum * 31 + letter)) | int.MinValue : number;

    /// <summary>
    /// Where a file or folder of the present server lies. Whoever writes it beside the game asks before he begins: the answer may
    /// have changed when he is done.
    /// </summary>
    public static string PathOf(string name) => Path.Combine(GameFolders.Data, NameOf(name));

    /// <summary>In which state something of the present server is on this device; null if it never came.</summary>
    public static string? StateOf(string name) => Preferences.Has(NameOf(name)) ? Preferences.GetText(NameOf(name)) : null;

    /// <summary>Remembers in which state something of the present server is here from now on.</summary>
    public static void Note(string name, string state) => Preferences.SetText(NameOf(name), state);

    /// <summary>The name without its origin.</summary>
    internal static string PlainName(string name) => name.Split(Sign)[0];

    /// <summary>Whether this is noted of another server than the game's own.</summary>
    internal static bool IsFromElsewhere(string name) => name.Contains(Sign);
}
