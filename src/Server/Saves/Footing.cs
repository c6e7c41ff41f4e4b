using System.Globalization;
using Lumaren.Server.Protocols;

namespace Lumaren.Server.Saves;

/// <summary>On what a game builds, in its own words.</summary>
/// <param name="Revision">The last copy that it surely knows; empty for a fresh save.</param>
/// <param name="HasPlayed">Whether the player has done anything since.</param>
/// <param name="Run">Names the pushes of one run of the game.</param>
/// <param name="Unsure">The first push of that run to which no answer came.</param>
/// <param name="Last">The last one that it has sent.</param>
internal sealed record Footing(string Revision, bool HasPlayed, string Run, long Unsure, long Last)
{
    public static Footing Of(Call call)
    {
        var pushes = call.Header("Save-Pushes").Split(' ');
        return pushes is [var run, var first, var last] && TryRead(first, out var unsure) && TryRead(last, out var latest)
            ? new(call.Header("Save-Revision"), call.Header("Save-Played") != "0", run, unsure, latest)
            : new(call.Header("Save-Revision"), call.Header("Save-Played") != "0", "", 1, 0);
    }

    /// <summary>Whether the game knows the newest copy. It may have made it itself without hearing the answer.</summary>
    public bool IsOnNewest(Copy copy) =>
        Revision == copy.Revision || Run.Length > 0 && Run == copy.Run && copy.Push >= Unsure && copy.Push <= Last;

    /// <summary>Whether the game knows an older copy, and nothing would be lost by taking the newest.</summary>
    public bool IsBehind(Copy copy) =>
        !HasPlayed
        && Revision.Split('.') is [var line, var number]
        && line == copy.Line
        && TryRead(number, out var known)
        && known < copy.Number;

    private static bool TryRead(string text, out long number) =>
        long.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out number);
}
