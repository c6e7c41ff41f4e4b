using System.Globalization;
using System.Text;
using Lumaren.Server.Protocols;

namespace Lumaren.Server.Teams;

/// <summary>What players write for others. It stays on one line, turns no other line around, and offends nobody.</summary>
internal static class Text
{
    private static readonly Lazy<WordFilter> s_filter = new(static () => new(
        ContentStore.BuiltIn.Table<Dictionary<string, List<string>>>("Word_filter")?.Values.SelectMany(static words => words) ?? []));

    /// <param name="text">As it has come.</param>
    /// <param name="longest">In UTF-16 units; the rest is cut off.</param>
    public static string OneLine(string text, int longest)
    {
        var clean = new StringBuilder();
        foreach (var letter in text.EnumerateRunes())
        {
            if (Rune.IsWhiteSpace(letter) || Rune.IsControl(letter))
            {
                clean.Append(' ');
            }
            else if (Rune.GetUnicodeCategory(letter) is not (UnicodeCategory.Format or UnicodeCategory.PrivateUse or UnicodeCategory.OtherNotAssigned) || letter.Value == ZeroWidthJoiner)
            {
                clean.Append(letter);
            }
        }
        return s_filter.Value.Replace(Call.Shorten(clean.ToString().Trim(), longest).TrimEnd());
    }

    /// <summary>Holds together what is one picture.</summary>
    private const int ZeroWidthJoiner = 0x200D;
}
