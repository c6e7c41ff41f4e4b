/*
 * Answers the forms by which games ask about teams, players and boards. All ties each form's name
 * to a handler: questions are answered from the boards, people and saves, while the names in
 * s_deeds go through Do to the deed book. Teams and persons pass through VillageNames with the
 * caller's language before TeamWire or TellProfiles writes them. The only state kept here is a
 * pace for each account, which holds back deeds but not questions.
 */
using System.Collections.Concurrent;
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;
using Lumaren.Server.Channels;
using Lumaren.Server.Deeds;
using Lumaren.Server.Protocols;
using Lumaren.Server.Saves;
using Lumaren.Server.Village;

namespace Lumaren.Server.Teams;

/// <summary>What games ask by forms about teams, their members and the boards.</summary>
internal sealed class TeamProtocols(DeedBook deeds, Boards boards, IPeople people, ISaves saves, VillageNames names, VillageAchievements achievements)
{
    /// <summary>
    /// Longer lists are cut and not refused: of 250 different ids the first 200 are looked up.
    /// </summary>
    private const int MostAsked = 200;

    /// <summary>
    /// Each name becomes a protocol that hands its whole form to the deed book. Names left out,
    /// such as TeamRules.Farewell, cannot be reached from here.
    /// </summary>
    private static readonly string[] s_deeds =
    [
        "team_create", "team_edit", "team_join", "team_leave", "team_change_leader",
        "team_request_accept", "team_request_reject", "team_request_wait_speedup",
    ];

    /// <summary>
    /// All deeds of an account share one pace, so changing from one deed to another wins no extra
    /// tries. Calls may come at the same time, hence the concurrent dictionary.
    /// </summary>
    private readonly ConcurrentDictionary<long, Pace> _paces = [];

    /// <summary>
    /// An empty country means the whole world to the boards, so a player whose country is unknown
    /// gets an empty list instead of the global one. Team ids that the boards do not find drop out
    /// through OfType.
    /// </summary>
    public IEnumerable<Protocol> All =>
    [
        new("team_me", [], TellOwn),
        new("team_get_info", ["team_id"], Tell),
        new("team_offer_join", [], call => List(call, boards.OffersFor(call.Account))),
        new("team_search", ["name"], call => List(call, boards.Search(call["name"]))),
        new("team_top_global", [], call => List(call, boards.BestTeams(""))),
        new("team_top_country", [], call => CountryOf(call) is { Length: > 0 } country ? List(call, boards.BestTeams(country)) : Empty),
        new("user_top_global", [], call => List(call, boards.BestPlayers(""))),
        new("user_top_country", [], call => CountryOf(call) is { Length: > 0 } country ? List(call, boards.BestPlayers(country)) : Empty),
        new("User_get_rank_team", [], TellRank),
        new("team_get_achievement_by_user", ["user_id"], TellAchievements) { TellsSaves = true },
        new("user_data_get_list_id", ["user_ids"], TellProfiles),
        new("team_info_get_list", ["team_ids"], call => List(call, ReadIds(call["team_ids"]).Select(id => boards.Find((int)id)).OfType<Roster>())),
        new("user_info_get_list", [], call => List(call, people.Find([call.Account]).Values)),
        .. s_deeds.Select(name => new Protocol(name, [], call => Do(name, call))),
    ];

    private static Answer Empty => Answer.Yes() with { Rows = [] };

    private static string LanguageOf(Call call) => call.Header("Accept-Language");

    /// <summary>
    /// The rank is just the place in the list, from 1 on, so the order in which the rosters arrive
    /// decides it.
    /// </summary>
    private Answer List(Call call, IEnumerable<Roster> rosters) => Answer.Yes() with
    {
        Rows = [.. rosters.Select((roster, place) => TeamWire.Write(names.Translate(roster, LanguageOf(call), isListed: true), isIn: false, place + 1))],
    };

    private Answer List(Call call, IEnumerable<Person> persons) => Answer.Yes() with
    {
        Rows = [.. persons.Select((person, place) => TeamWire.Write(names.Translate(person, LanguageOf(call)), rank: place + 1))],
    };

    /// <summary>The whole team hears of each, and draws it.</summary>
    private Answer Do(string name, Call call) => _paces.GetOrAdd(call.Account, static _ => new(TimeProvider.System)).Allows()
        ? deeds.Do(new(call.Account, name, call.Form.ToDictionary(static each => each.Key, static each => each.Value.ToString())))
        : Answer.No("too_often");

    /// <summary>
    /// Expects the caller to be among the people found; the indexer throws if he is not.
    /// </summary>
    private string CountryOf(Call call) => people.Find([call.Account])[call.Account].Country;

    private Roster? OwnOf(Call call) => boards.Of(call.Account) is { } own ? names.Translate(own, LanguageOf(call)) : null;

    /// <summary>
    /// Having no team is a normal state here and gets a yes without fields, while TellRank refuses
    /// with "member".
    /// </summary>
    private Answer TellOwn(Call call) => OwnOf(call) is not { } own ? Answer.Yes() : Answer.Yes(new()
    {
        ["team_info"] = TeamWire.Write(own, isIn: true),
        ["mem"] = TeamWire.WriteMembers(own),
    });

    /// <summary>Here both are texts within the text.</summary>
    private Answer Tell(Call call) => boards.Find(call.Number("team_id")) is not { } found || names.Translate(found, LanguageOf(call)) is not { } roster ? Answer.No("team") : Answer.Yes(new()
    {
        ["team_info"] = TeamWire.Write(roster, roster.Members.Any(member => member.Id == call.Account)).ToJsonString(),
        ["mem"] = TeamWire.WriteMembers(roster).ToJsonString(),
    });

    private Answer TellRank(Call call) =>
        OwnOf(call) is { } own ? Answer.Yes(TeamWire.Write(own, isIn: true, boards.PlaceOf(own.Team))) : Answer.No("member");

    private Answer TellAchievements(Call call)
    {
        // Villagers have numbers below 0, and their achievements are worked out from their points
        // instead of being read from a save.
        if (people.Find([call.Number("user_id")]).Values.FirstOrDefault() is { Id: < 0 } villager)
        {
            return Answer.Yes(achievements.Of(villager.Points));
        }
        // A player without a save, or with a save that lacks this part, gets an empty object.
        var kept = saves.Read(call.Number("user_id"))?.Content.GetValueOrDefault("achievement") ?? [];
        // Each record's value is itself JSON text. Parsing it puts it into the answer as JSON and
        // not as a quoted string.
        return Answer.Yes(new(kept.Select(static record => KeyValuePair.Create(record.Key, JsonNode.Parse(record.Value)))));
    }

    /// <summary>
    /// The answer is one object with the account numbers as its keys, so a game looks persons up by
    /// id and not by order.
    /// </summary>
    private Answer TellProfiles(Call call) => Answer.Yes(new(people.Find([.. ReadIds(call["user_ids"])]).Values.Select(person => names.Translate(person, LanguageOf(call))).Select(static person => KeyValuePair.Create(
        person.Id.ToString(CultureInfo.InvariantCulture),
        (JsonNode?)new JsonObject { ["avatar_id"] = person.Avatar, ["avatar_frame"] = person.Frame, ["fullname"] = person.Name, ["avatar_url"] = person.AvatarUrl }))));

    private static IEnumerable<long> ReadIds(string text)
    {
        try
        {
            // "[5,5,7]" gives 5 and 7, and "null" gives nothing. Repeats go before the cut, so
            // they use up none of the limit. The text is parsed right here, inside the try; only
            // the filtering waits until somebody reads the result.
            return (JsonSerializer.Deserialize<long[]>(text) ?? []).Distinct().Take(MostAsked);
        }
        catch (JsonException)
        {
            return [];
        }
    }
}
