/*
 * Builds fresh JSON from the roster or person handed in, looking nothing up and keeping no state.
 * The member list goes through the same writer as a lone player, who without a team gets 0 for
 * both leader and team_id.
 */
using System.Text.Json.Nodes;

namespace Lumaren.Server.Teams;

/// <summary>How games read teams and players.</summary>
internal static class TeamWire
{
    /// <summary>
    /// A caller who is in the team gets join_status 0, anybody else 1; rank stays 0 unless the
    /// caller passes one.
    /// </summary>
    public static JsonObject Write(Roster roster, bool isIn, int rank = 0) => new()
    {
        ["id"] = roster.Team.Id,
        ["name"] = roster.Team.Name,
        ["avatar_id"] = roster.Team.Logo,
        ["type"] = roster.Team.AsksLeader ? 1 : 0,
        ["description"] = roster.Team.Description,
        ["member"] = roster.Members.Count,
        ["score"] = roster.Points,
        ["owner_id"] = roster.Team.Leader,
        ["join_status"] = isIn ? 0 : 1,
        ["require_star"] = roster.Team.Level,
        ["idArea"] = roster.Team.Area,
        ["rank"] = rank,
    };

    /// <summary>What anybody may know of a player; never the name by which he signs in.</summary>
    public static JsonObject Write(Person person, Team? team = null, int rank = 0) => new()
    {
        ["id"] = person.Id,
        ["name"] = person.Name,
        ["avatar_id"] = person.Avatar,
        ["avatar_frame"] = person.Frame,
        ["avatar_url"] = person.AvatarUrl,
        ["leader"] = team?.Leader == person.Id ? 1 : 0,
        ["team_id"] = team?.Id ?? 0,
        ["TotalPoint"] = person.Points,
        ["TotalLevelNormal"] = person.NormalLevels,
        ["TotalLevelEndLess"] = person.EndlessLevels,
        ["rank"] = rank,
    };

    /// <summary>
    /// Ranks follow the order of the roster's members, as nothing is sorted here: index 0 becomes
    /// rank 1.
    /// </summary>
    public static JsonArray WriteMembers(Roster roster) => [.. roster.Members.Select((member, place) => Write(member, roster.Team, place + 1))];
}
