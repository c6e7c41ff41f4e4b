using Lumaren.Engine.MonoGame;

namespace Lumaren.Desktop;

/// <summary>What a player is told when there is no game that could say it.</summary>
internal static class LastWords
{
    /// <summary>All other texts lie in that folder.</summary>
    private const string NoContent = "Lumaren cannot start without its folder \"content\": please unpack the whole package again.";

    /// <summary>One sentence, in the player's language as far as that is known.</summary>
    /// <param name="failure">Why there is no game.</param>
    /// <param name="log">The file that tells more.</param>
    public static string For(Exception failure, string log) => failure switch
    {
        WindowException { HasScreen: true } => Text("Start/No_graphics"),
        WindowException => Text("Start/No_screen"),
        FolderInUseException => Text("Start/Already_open"),
        _ => Words.Fill(Words.Fill(Text("Start/Failed"), "0", failure.Message.Split('\n')[0]), "1", log),
    };

    /// <summary>Nobody here signs in by this name, so none can get a new password.</summary>
    /// <param name="name">As it was written.</param>
    /// <param name="known">The names that there are.</param>
    public static string ForUnknown(string name, IReadOnlyList<string> known)
    {
        var reason = Words.Fill(Text("Start/Unknown_name"), "0", name);
        return known.Count == 0 ? reason : $"{reason}\n\n{Words.Fill(Text("Start/Known_names"), "0", string.Join(", ", known))}";
    }

    private static string Text(string term)
    {
        if (!World.IsRunning)
        {
            _ = new World(new WorldOptions { Locale = SystemLocale.Read() });
        }
        return Words.Find(term) ?? NoContent;
    }
}
