using System.Text.RegularExpressions;

namespace Lumaren.Engine;

/// <summary>
/// Calms what people write to each other: addresses that lead out of the game are hidden, shouting becomes small letters, and a
/// long row of marks a short one.
/// </summary>
internal static partial class Manners
{
    private const char Star = '*';
    private const int MostMarks = 5;

    /// <summary>The same text, as everybody can read it.</summary>
    public static string Of(string text)
    {
        text = Address().Replace(text, static found => new string(Star, found.Length));
        text = Shouting().Replace(text, static found => found.Value.ToLowerInvariant());
        return Marks().Replace(text, static found => found.Value[..MostMarks]);
    }

    /// <summary>
    /// Whoever forgets a blank has written no address: endings that are also words, as in "Ciao.Io sono qui", need something behind
    /// them, or an @ before them.
    /// </summary>
    [GeneratedRegex(
        @"(?<![a-z0-9])(?:(?:https?://|www\.)[^\s*]+|[\w.+-]{0,60}@(?:[\w-]+\.)+\p{L}{2}[\w-]*|[a-z0-9@_.-]{0,60}[a-z0-9_-]\.(?:(?:com|net|org|info|xyz|uk|ch|pl|fr|br|jp|ru|cn)(?![\p{L}0-9])(?:[/:?][^\s*]*)?|(?:io|eu|gg|it|de|es|pt|me|tv|app|link)/[^\s*]+))",
        RegexOptions.IgnoreCase | RegexOptions.CultureInvariant)]
    private static partial Regex Address();

    [GeneratedRegex(@"(?:\p{Lu}[^\p{Ll}\p{Lu}]*){20,}")]
    private static partial Regex Shouting();

    [GeneratedRegex(@"[!?.,;:]{6,}")]
    private static partial Regex Marks();
}
