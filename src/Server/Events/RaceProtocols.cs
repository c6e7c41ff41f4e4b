using System.Text.Json.Nodes;
using Lumaren.Server.Calendar;
using Lumaren.Server.Protocols;
using Lumaren.Server.Teams;
using Lumaren.Server.Village;

namespace Lumaren.Server.Events;

/// <summary>What games ask about the race of the weekend.</summary>
internal sealed class RaceProtocols(ContestRules rules, IPeople people, Villagers villagers, Wards wards, MeasuredLevels levels, TimeProvider time)
{
    private Weekend Race => VillageCalendar.LastRace(time.GetUtcNow().UtcDateTime);

    public IEnumerable<Protocol> All =>
    [
        new("event_racing_get_current", [], Current),
        new("user_join_event_racing", ["event_id"], Join),
        new("event_racing_add_multi", ["list_score", "sum"], Bring),
        new("event_racing_get_leaderboard", ["event_id"], call => Rows(call, isFinal: false)),
        new("event_racing_get_leaderboard_final", ["event_id"], call => Rows(call, isFinal: true)),
        new("event_racing_claiming_reward", ["event_id"], Claim),
    ];

    private Answer Current(Call call)
    {
        var race = Race;
        return Answer.Yes() with
        {
            Rows =
            [
                new JsonObject
                {
                    ["id"] = race.Id,
                    ["id_event"] = race.Race,
                    ["status"] = 1,
                    // A button that leads to nothing more goes with the end.
                    ["time_show_to"] = (rules.HasPrize(race, call.Account) ? race.Over : race.End).Exact(),
                    ["time_show_from"] = CalendarProtocols.DayOf(race.Announced),
                    ["time_from"] = race.Begin.Exact(),
                    ["time_to"] = race.End.Exact(),
                    ["max_user"] = Board.Seats,
                },
            ],
        };
    }

    private Answer Join(Call call)
    {
        var (race, level) = (Race, people.Find([call.Account]).GetValueOrDefault(call.Account)?.Level ?? 1);
        return call.Number("event_id") == race.Id && rules.Join(race, call.Account, wards.Of(level), level)
            ? Tell(rules.Brought(race, call.Account, call.Device!.Id))
            : Answer.No("over");
    }

    private Answer Bring(Call call)
    {
        var race = Race;
        return ScoreForm.Read(call["list_score"])?.EventId == race.Id
            && rules.Bring(race, new(call.Account, call.Number("sum"), 0), call.Device!.Id, levels.FairnessOf(race.Race)) is { } counted
            ? Tell(counted)
            : Answer.No("over");
    }

    private Answer Rows(Call call, bool isFinal) => Answer.Yes() with
    {
        Rows = call.Number("event_id") == Race.Id
            ? new BoardRows(people, villagers).Write(rules.Places(Race, call.Account, isFinal, static each => each.Total), static each => each.Total, call.Header("Accept-Language"))
            : [],
    };

    /// <summary>Whoever asks again hears the same again: the first answer may have been lost, and the game pays once.</summary>
    private Answer Claim(Call call)
    {
        var race = Race;
        var place = call.Number("event_id") == race.Id ? rules.PlaceOf(race, call.Account, static each => each.Total) : 0;
        if (place == 0)
        {
            return Answer.Yes() with { Rows = [] };
        }
        rules.Claim(race, call.Account);
        return Answer.Yes() with { Rows = [new JsonObject { ["rank"] = place, ["id_event"] = race.Race, ["is_claimed"] = 1 }] };
    }

    private static Answer Tell(Standing standing) => Answer.Yes(new() { ["sum"] = standing.Total, ["best"] = standing.Best });
}
