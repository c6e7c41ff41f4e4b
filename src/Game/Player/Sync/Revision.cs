using System.Globalization;
using System.Security.Cryptography;

namespace Lumaren.Game;

/// <summary>
/// The name of a copy, which tells the server what it has in it: "5f0c.15 a2b7.2". If another hospital has taken the place of the one
/// that was there, "other-81d3.570" stands in front. It counts like any line, so that also older servers and games keep it.
/// </summary>
internal static class Revision
{
    private const string Mark = "other-";

    /// <summary>Whether that copy is another hospital than what was built on this one.</summary>
    public static bool IsOther(string copy, string here)
    {
        var (there, known) = (copy.Split(' '), here.Split(' '));
        return there.Except(known).Any(IsMark) || !there.Select(NameOf).Intersect(known.Select(NameOf)).Any();
    }

    /// <summary>On what a hospital builds that takes the place of another one. Its devices find a mark there that they don't know.</summary>
    public static string InPlaceOf(string copy)
    {
        var lines = copy.Split(' ');
        // One is enough, and its number grows: a revision goes along with every question, and should stay short.
        var mark = lines.FirstOrDefault(IsMark) ?? $"{Mark}{RandomNumberGenerator.GetHexString(16, lowercase: true)}.0";
        _ = long.TryParse(mark.Split('.')[^1], NumberStyles.None, CultureInfo.InvariantCulture, out var number);
        // Two devices may do so at once, and must not come to the same number.
        number += RandomNumberGenerator.GetInt32(1, int.MaxValue);
        return string.Join(' ', lines.Where(line => line != mark).Prepend(FormattableString.Invariant($"{NameOf(mark)}.{number}")));
    }

    private static bool IsMark(string line) => line.StartsWith(Mark, StringComparison.Ordinal);

    private static string NameOf(string line) => line.Split('.')[0];
}
