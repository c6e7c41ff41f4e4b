using System.Globalization;
using System.Text;
using Lumaren.Server.Protocols;

namespace Lumaren.Server.Teams;

/// <summary>What players write for others. It stays on one line, and turns no other line around.</summary>
internal static class Text
{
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
        return Call.Shorten(clean.ToString().Trim(), longest).TrimEnd();
    }

    /// <summary>Holds together what is one picture.</summary>
    private const int ZeroWidthJoiner = 0x200D;
}
