using System.Text.Json.Nodes;
using Lumaren.Server.Calendar;
using Lumaren.Server.Protocols;
using Lumaren.Server.Teams;
using Lumaren.Server.Village;

namespace Lumaren.Server.Events;

/// <summary>What games ask about the contest of a weekend: which one there is, to take part, to bring points, and who is where.</summary>
internal abstract class ContestProtocols(ContestRules rules, IPeople people, Villagers villagers, TimeProvider time)
{
    protected ContestRules Rules => rules;

    protected DateTime Now => time.GetUtcNow().UtcDateTime;

    /// <summary>The latest of its kind. It may be over.</summary>
    protected abstract Weekend Weekend { get; }

    /// <summary>How much anybody can bring.</summary>
    protected abstract Fairness Fairness { get; }

    /// <summary>The hospital in which a player meets others.</summary>
    protected abstract int WardOf(long player);

    /// <summary>Names the contest.</summary>
    /// <param name="own">What only this kind tells of itself.</param>
    protected static Answer Name(Weekend weekend, JsonObject own)
    {
        (own["id"], own["status"], own["time_to"], own["max_user"]) = (weekend.Id, 1, weekend.End.Exact(), Board.Seats);
        return Answer.Yes() with { Rows = [own] };
    }

    protected Answer Join(Call call)
    {
        var weekend = Weekend;
        return call.Number("event_id") == weekend.Id && rules.Join(weekend, call.Account, WardOf(call.Account), LevelOf(call.Account))
            ? Tell(rules.Brought(weekend, call.Account, call.Device!.Id))
            : Answer.No("over");
    }

    /// <param name="call">Who brings points.</param>
    /// <param name="best">His best run, where that counts.</param>
    protected Answer Bring(Call call, int best = 0)
    {
        var weekend = Weekend;
        return ScoreForm.Read(call["list_score"])?.EventId == weekend.Id
            && rules.Bring(weekend, new(call.Account, call.Number("sum"), best), call.Device!.Id, Fairness) is { } counted
            ? Tell(counted)
            : Answer.No("over");
    }

    /// <param name="call">Who asks.</param>
    /// <param name="isFinal">Only places that never change again.</param>
    /// <param name="by">What counts.</param>
    protected Answer Rows(Call call, bool isFinal, Func<Standing, int> by)
    {
        var weekend = Weekend;
        return Answer.Yes() with
        {
            Rows = call.Number("event_id") == weekend.Id
                ? new BoardRows(people, villagers).Write(rules.Places(weekend, call.Account, isFinal, by), by, call.Header("Accept-Language"))
                : [],
        };
    }

    protected int LevelOf(long player) => people.Find([player]).GetValueOrDefault(player)?.Level ?? 1;

    private static Answer Tell(Standing standing) => Answer.Yes(new() { ["sum"] = standing.Total, ["best"] = standing.Best });
}
