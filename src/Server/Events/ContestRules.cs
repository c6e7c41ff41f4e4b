using Lumaren.Server.Calendar;

namespace Lumaren.Server.Events;

/// <summary>
/// How races and rushes go: who meets whom, which points count, and when places stand. Points come as sums, one for each device,
/// so a lost answer never counts twice.
/// </summary>
internal sealed class ContestRules(IContests contests, IRivals rivals, TimeProvider time, Random chance)
{
    /// <summary>So many a regular player wins.</summary>
    private const int LevelsOfDay = 7;

    /// <summary>What was sent before the end may be a moment on its way.</summary>
    private static readonly TimeSpan s_late = TimeSpan.FromMinutes(1);

    private DateTimeOffset Now => time.GetUtcNow();

    /// <summary>Brings a player to a board of his ward.</summary>
    /// <param name="weekend">The contest.</param>
    /// <param name="player">Who comes.</param>
    /// <param name="ward">Where he plays.</param>
    /// <param name="level">How far he is.</param>
    /// <returns>False if it is too late, or too early.</returns>
    public bool Join(Weekend weekend, long player, int ward, int level)
    {
        if (Now < At(weekend.Announced) || Now >= At(weekend.End) + s_late)
        {
            return false;
        }
        if (contests.Find(weekend.Id, player) is null)
        {
            // Whoever comes a day early has gone on by the beginning, and villagers play in the levels that he has then.
            var begins = level + (int)(LevelsOfDay * Math.Max(0, (At(weekend.Begin) - Now).TotalDays));
            var board = contests.FindSeat(weekend.Id, ward) ?? contests.Add(new(
                0, weekend.Id, ward, begins, chance.Next(), (int)time.LocalTimeZone.GetUtcOffset(Now).TotalMinutes));
            contests.Enter(board, player);
        }
        return true;
    }

    /// <summary>What a device has brought so far.</summary>
    public Standing Brought(Weekend weekend, long player, string device) => contests.Brought(weekend.Id, player, device).Brought;

    /// <summary>Takes what a device has brought so far. Whatever nobody could have played in that time waits.</summary>
    /// <param name="weekend">The contest.</param>
    /// <param name="brought">The sums of the device.</param>
    /// <param name="device">Which one.</param>
    /// <param name="fairness">How fast points can be earned.</param>
    /// <returns>What counts of it; nothing if it is too late, or the player is on no board.</returns>
    public Standing? Bring(Weekend weekend, Standing brought, string device, Fairness fairness)
    {
        var begin = At(weekend.Begin);
        if (Now < begin || Now >= At(weekend.End) + s_late || contests.Find(weekend.Id, brought.Id) is not { } board)
        {
            return null;
        }
        var (known, since) = contests.Brought(weekend.Id, brought.Id, device);
        var elsewhere = contests.Players(board).First(each => each.Id == brought.Id).Total - known.Total;
        // Nobody plays longer than since the beginning, on however many devices.
        var most = Math.Min(known.Total + fairness.Most(Now - (since > begin ? since : begin)), fairness.Most(Now - begin) - elsewhere);
        var counted = known with
        {
            Total = (int)Math.Clamp(brought.Total, known.Total, Math.Clamp(most, known.Total, int.MaxValue)),
            Best = Math.Clamp(brought.Best, known.Best, Math.Max(known.Best, fairness.Run)),
        };
        if (counted != known)
        {
            contests.Bring(weekend.Id, counted, device);
        }
        return counted;
    }

    /// <summary>Everybody on the player's board, the first one first. People stand before villagers who have as much.</summary>
    /// <param name="weekend">The contest.</param>
    /// <param name="player">Who asks.</param>
    /// <param name="isFinal">Only places that never change again.</param>
    /// <param name="by">What counts.</param>
    public IReadOnlyList<Standing> Places(Weekend weekend, long player, bool isFinal, Func<Standing, int> by)
    {
        if (contests.Find(weekend.Id, player) is not { } board || isFinal && Now < At(weekend.End) + s_late)
        {
            return [];
        }
        return [.. contests.Players(board).Concat(rivals.Play(board, weekend, Now)).OrderByDescending(by)];
    }

    /// <summary>1 for the first; 0 for whoever has no place yet.</summary>
    public int PlaceOf(Weekend weekend, long player, Func<Standing, int> by) =>
        Places(weekend, player, isFinal: true, by).Index().Where(each => each.Item.Id == player).Select(static each => each.Index + 1).FirstOrDefault();

    /// <summary>Whether there is a prize for the player when it is over. Only his progress knows whether he has it: an answer may get lost.</summary>
    /// <param name="weekend">The contest.</param>
    /// <param name="player">Who asks.</param>
    /// <param name="score">The points of which his game knows. They may never have come here, and have reached milestones all the same.</param>
    public bool HasPrize(Weekend weekend, long player, int score) =>
        contests.Find(weekend.Id, player) is { } board && (score > 0 || contests.Players(board).Any(each => each.Id == player && each.Total > 0));

    private static DateTimeOffset At(DateTime moment) => new(moment, TimeSpan.Zero);
}
