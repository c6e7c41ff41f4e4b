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

    /// <summary>Endings that are also words, as in "Good evening.It is late", count only where an address begins like one.</summary>
    [GeneratedRegex(
        @"(?<![a-z0-9])(?:(?:https?://|www\.)[^\s*]+|[a-z0-9@_.-]*[a-z0-9_-]\.(?:com|net|org|info|io|gg|xyz|eu|uk|ch|pl|fr|br|jp|ru|cn)(?![a-z0-9])(?:[/:?][^\s*]*)?)",
        RegexOptions.IgnoreCase | RegexOptions.CultureInvariant, matchTimeoutMilliseconds: 1000)]
    private static partial Regex Address();

    [GeneratedRegex(@"(?:\p{Lu}[^\p{Ll}\p{Lu}]*){20,}")]
    private static partial Regex Shouting();

    [GeneratedRegex(@"[!?.,;:]{6,}")]
    private static partial Regex Marks();
}
