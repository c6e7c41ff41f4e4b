/*
 * Answers games' requests about the weekend race. Joining, bringing points and both leaderboards
 * go through handlers inherited from ContestProtocols, while the overrides supply the race's
 * weekend, point limit and ward. Nothing is stored here: each request finds its race anew from the
 * clock.
 */
using System.Text.Json.Nodes;
using Lumaren.Server.Calendar;
using Lumaren.Server.Protocols;
using Lumaren.Server.Teams;
using Lumaren.Server.Village;

namespace Lumaren.Server.Events;

/// <summary>What games ask about the race of the weekend.</summary>
internal sealed class RaceProtocols(ContestRules rules, IPeople people, Villagers villagers, Wards wards, MeasuredLevels levels, TimeProvider time)
    : ContestProtocols(rules, people, villagers, time)
{
    public IEnumerable<Protocol> All =>
    [
        new("event_racing_get_current", [], Current),
        new("user_join_event_racing", ["event_id"], Join),
        new("event_racing_add_multi", ["list_score", "sum"], call => Bring(call)),
        new("event_racing_get_leaderboard", ["event_id"], call => Rows(call, isFinal: false, static each => each.Total)),
        new("event_racing_get_leaderboard_final", ["event_id"], call => Rows(call, isFinal: true, static each => each.Total)),
        new("event_racing_claiming_reward", ["event_id"], Claim),
    ];

    protected override Weekend Weekend => VillageCalendar.LastRace(Now);

    /// <summary>
    /// The race's kind is also the column read from each measured attempt; column 0 holds seconds,
    /// so kinds start at 1.
    /// </summary>
    protected override Fairness Fairness => levels.FairnessOf(Weekend.Race);

    protected override int WardOf(long player) => wards.Of(LevelOf(player));

    private Answer Current(Call call)
    {
        // Read once, because Weekend asks the clock each time and one answer must not mix two
        // races.
        var race = Weekend;
        // The score sent along counts only if it names this race; otherwise HasPrize gets 0.
        return Name(race, new()
        {
            ["id_event"] = race.Race,
            // A button that leads to nothing more goes with the end.
            ["time_show_to"] = (Rules.HasPrize(race, call.Account, call.Number("event_id") == race.Id ? call.Number("score") : 0) ? race.Over : race.End).Exact(),
            ["time_show_from"] = CalendarProtocols.DayOf(race.Announced),
            ["time_from"] = race.Begin.Exact(),
        });
    }

    /// <summary>Whoever asks again hears the same again: the first answer may have been lost, and the game pays once.</summary>
    private Answer Claim(Call call)
    {
        var race = Weekend;
        // An id of another race gives place 0, which is still answered with yes, but without rows.
        var place = call.Number("event_id") == race.Id ? Rules.PlaceOf(race, call.Account, static each => each.Total) : 0;
        return Answer.Yes() with { Rows = place == 0 ? [] : [new JsonObject { ["rank"] = place, ["id_event"] = race.Race, ["is_claimed"] = 1 }] };
    }
}
