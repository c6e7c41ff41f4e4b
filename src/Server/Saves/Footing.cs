using System.Globalization;
using Lumaren.Server.Protocols;

namespace Lumaren.Server.Saves;

/// <summary>On what a game builds, in its own words.</summary>
/// <param name="History">What it surely has of all copies; empty for a fresh save.</param>
/// <param name="HasPlayed">Whether the player has done anything since.</param>
/// <param name="Run">Names the pushes of one run of the game.</param>
/// <param name="Unsure">The first push of that run to which no answer came.</param>
/// <param name="Last">The last one that it has sent.</param>
internal sealed record Footing(History History, bool HasPlayed, string Run, long Unsure, long Last)
{
    /// <summary>When the player has last done something there. Older games don't tell.</summary>
    public DateTime? LastDeed { get; init; }

    public static Footing Of(Call call)
    {
        var (history, hasPlayed) = (History.Read(call.Header("Save-Revision")), call.Header("Save-Played") != "0");
        return call.Header("Save-Pushes").Split(' ') is [var run, var first, var last] && TryRead(first, out var unsure) && TryRead(last, out var latest)
            ? new(history, hasPlayed, run, unsure, latest) { LastDeed = Moments.Read(call.Header("Save-Date")) }
            : new(history, hasPlayed, "", 1, 0);
    }

    /// <summary>Whether the game has all that the newest copy has. It may have made it itself without hearing the answer.</summary>
    public bool IsOnNewest(Copy copy) =>
        History.Holds(copy.History) || Run.Length > 0 && Run == copy.Run && copy.Push >= Unsure && copy.Push <= Last;

    /// <summary>Whether nothing would be lost by taking the newest copy.</summary>
    public bool IsBehind(Copy copy) => !HasPlayed && copy.History.Holds(History);

    /// <summary>Whether the newest copy takes the place of what is here without a question.</summary>
    public bool GivesWayTo(Copy copy) => !IsOnNewest(copy) && IsBehind(copy);

    /// <summary>Whether somebody plays here who has never had anything to do with that copy, or has given up only an older one.</summary>
    public bool IsStrangeTo(Copy copy) => History.ToString().Length > 0
        && (!History.Meets(copy.History) || History.Replaces(copy.History) && !History.Holds(copy.History));

    private static bool TryRead(string text, out long number) =>
        long.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out number);
}
