/*
 * Answers a game's question about the weekly mission: the calendar picks the week from the current
 * UTC time, and Missions gives the account's mission, drawn when first asked for and kept for that
 * week.
 */
using Lumaren.Server.Calendar;
using Lumaren.Server.Protocols;

namespace Lumaren.Server.Events;

/// <summary>What games ask about missions.</summary>
internal sealed class EventProtocols(Missions missions, TimeProvider time)
{
    private DateTime Now => time.GetUtcNow().UtcDateTime;

    public IEnumerable<Protocol> All => [new("event_EndlessTreasure_get_event_info_this_week", [], Mission)];

    private Answer Mission(Call call)
    {
        var week = VillageCalendar.Mission(Now);
        return Answer.Yes(new()
        {
            ["id"] = week.Id,
            ["id_event"] = missions.Of(call.Account, week),
            ["time_to"] = week.End.Exact(),
            ["status"] = 1,
            ["time_from"] = CalendarProtocols.DayOf(week.Begin),
        });
    }
}
