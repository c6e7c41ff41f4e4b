using Lumaren.Server.Calendar;
using Lumaren.Server.Protocols;
using Lumaren.Server.Teams;
using Lumaren.Server.Village;

namespace Lumaren.Server.Events;

/// <summary>What games ask about the rush of the weekend.</summary>
internal sealed class RushProtocols(ContestRules rules, IChoices choices, IPeople people, Villagers villagers, RushWards wards, MeasuredRuns runs, TimeProvider time)
    : ContestProtocols(rules, people, villagers, time)
{
    public IEnumerable<Protocol> All =>
    [
        new("event_emergency_get_current", [], Current),
        new("user_join_event_emergency", ["event_id"], Join),
        new("event_emergency_add_multi", ["list_score", "sum", "best"], call => Bring(call, call.Number("best"))),
        new("event_emergency_get_leaderboard", ["event_id"], call => Rows(call, IsOver, static each => each.Total)),
        new("event_emergency_get_best_score", ["event_id"], call => Rows(call, IsOver, static each => each.Best)),
        // Games tell that nothing is left to be taken. Whoever has his prizes has that in his progress.
        new("event_emergency_claiming_reward", ["list_score"], static _ => Answer.Yes()),
    ];

    protected override Weekend Weekend => VillageCalendar.LastRush(Now);

    protected override Fairness Fairness => runs.Fairness;

    /// <summary>As long as it runs, places change; after that there are none until they stand.</summary>
    private bool IsOver => Now >= Weekend.End;

    /// <summary>
    /// The newest hospital in which the player may enter it. There it stays for him, as soon as it is known how far he is: on a first
    /// visit his game asks before it has told.
    /// </summary>
    protected override int WardOf(long player) => LevelOf(player) is > 1 and var level ? choices.Choose(Weekend.Id, player, () => wards.Of(level)) : 1;

    private Answer Current(Call call)
    {
        var rush = Weekend;
        return Name(rush, new()
        {
            ["id_event"] = WardOf(call.Account),
            ["claim_event_id"] = rush.Id,
            ["time_show_to"] = rush.Over.Exact(),
            ["time_show_from"] = CalendarProtocols.DayOf(rush.Begin),
            ["time_from"] = CalendarProtocols.DayOf(rush.Begin),
        });
    }
}
