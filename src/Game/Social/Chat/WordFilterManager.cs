namespace Lumaren.Game;

/// <summary>Keeps the chat friendly while the player still writes. The server looks at each line once more.</summary>
public static class WordFilterManager
{
    private static WordFilter? s_filter;

    /// <summary>The text with stars in place of what nobody should have to read.</summary>
    public static string Replace(string text) =>
        (s_filter ??= new(TableReader.Read<Dictionary<string, List<string>>>("Word_filter").Values.SelectMany(static words => words))).Replace(text);
}
