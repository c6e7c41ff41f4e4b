using System.Text.Json.Nodes;
using Lumaren.Server.Calendar;
using Lumaren.Server.Protocols;
using Lumaren.Server.Teams;
using Lumaren.Server.Village;

namespace Lumaren.Server.Events;

/// <summary>What games ask about the rush of the weekend.</summary>
internal sealed class RushProtocols(ContestRules rules, IChoices choices, IPeople people, Villagers villagers, Wards wards, MeasuredRuns runs, TimeProvider time)
{
    /// <summary>So many levels of a hospital come before its rush.</summary>
    private const int LevelsBefore = 23;

    private Weekend Rush => VillageCalendar.LastRush(time.GetUtcNow().UtcDateTime);

    public IEnumerable<Protocol> All =>
    [
        new("event_emergency_get_current", [], Current),
        new("user_join_event_emergency", ["event_id"], Join),
        new("event_emergency_add_multi", ["list_score", "sum", "best"], Bring),
        new("event_emergency_get_leaderboard", ["event_id"], call => Rows(call, static each => each.Total)),
        new("event_emergency_get_best_score", ["event_id"], call => Rows(call, static each => each.Best)),
        new("event_emergency_claiming_reward", ["list_score"], Claim),
    ];

    private Answer Current(Call call)
    {
        var rush = Rush;
        return Answer.Yes() with
        {
            Rows =
            [
                new JsonObject
                {
                    ["id"] = rush.Id,
                    ["id_event"] = WardOf(rush, call.Account),
                    ["claim_event_id"] = rush.Id,
                    ["status"] = 1,
                    ["time_show_to"] = rush.Over.Exact(),
                    ["time_show_from"] = CalendarProtocols.DayOf(rush.Begin),
                    ["time_from"] = CalendarProtocols.DayOf(rush.Begin),
                    ["time_to"] = rush.End.Exact(),
                    ["max_user"] = Board.Seats,
                },
            ],
        };
    }

    private Answer Join(Call call)
    {
        var rush = Rush;
        return call.Number("event_id") == rush.Id && rules.Join(rush, call.Account, WardOf(rush, call.Account), LevelOf(call.Account))
            ? Tell(rules.Brought(rush, call.Account, call.Device!.Id))
            : Answer.No("over");
    }

    private Answer Bring(Call call)
    {
        var rush = Rush;
        return ScoreForm.Read(call["list_score"])?.EventId == rush.Id
            && rules.Bring(rush, new(call.Account, call.Number("sum"), call.Number("best")), call.Device!.Id, runs.Fairness) is { } counted
            ? Tell(counted)
            : Answer.No("over");
    }

    /// <summary>As long as it runs, places change; after that there are none until they stand.</summary>
    private Answer Rows(Call call, Func<Standing, int> by)
    {
        var rush = Rush;
        var isOver = time.GetUtcNow().UtcDateTime >= rush.End;
        return Answer.Yes() with
        {
            Rows = call.Number("event_id") == rush.Id
                ? new BoardRows(people, villagers).Write(rules.Places(rush, call.Account, isOver, by), by, call.Header("Accept-Language"))
                : [],
        };
    }

    private Answer Claim(Call call)
    {
        rules.Claim(Rush, call.Account);
        return Answer.Yes();
    }

    /// <summary>The newest hospital in which the player may enter it. There it stays for him.</summary>
    private int WardOf(Weekend rush, long player) => choices.Choose(rush.Id, player, () => wards.Of(LevelOf(player) - LevelsBefore));

    private int LevelOf(long player) => people.Find([player]).GetValueOrDefault(player)?.Level ?? 1;

    private static Answer Tell(Standing standing) => Answer.Yes(new() { ["sum"] = standing.Total, ["best"] = standing.Best });
}
