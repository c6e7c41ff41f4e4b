using Lumaren.Server.Deeds;
using Lumaren.Server.Teams;

namespace Lumaren.Server.Village;

/// <summary>Villagers who join a team that a player has founded, so that nobody has to wait alone for others.</summary>
internal sealed class VillageGuests(ITeams teams, ITalks talks, IPeople people, TeamRules rules, Villagers villagers, TimeProvider time)
{
    /// <summary>So many stay in each team of the village.</summary>
    private const int Staying = 6;

    /// <summary>So few are enough there while a founded team still lacks its first ones.</summary>
    private const int StayingAtLeast = 3;

    /// <summary>Where so many are, nobody else comes.</summary>
    private const int Enough = 14;

    private const int First = 3;
    private const double MinutesBetween = 2.5;
    private const double PerDay = 0.7;

    /// <summary>Whoever would have come by now comes, or asks the leader.</summary>
    public IReadOnlyList<Notice> Come(Team team)
    {
        var members = teams.Members(team.Id);
        var knocks = talks.Newest(team.Id).Count(static line => line.Kind == LineKind.Knock && line.Player < 0);
        var age = time.GetUtcNow() - DateTimeOffset.FromUnixTimeSeconds(members.Min(static member => member.Since));
        // The clock was set back since then.
        age = age < TimeSpan.Zero ? TimeSpan.FromDays(1) : age;
        var due = Math.Min(First, (int)(age.TotalMinutes / MinutesBetween)) + Math.Min(6 + team.Id % 4, (int)(age.TotalDays * PerDay));
        // Whom the leader did not want is not followed by others.
        var come = members.Count(static member => member.Player < 0);
        var missing = Math.Min(due - come - teams.VillagersRemoved(team.Id), Enough - members.Count) - knocks;
        var (most, staying) = First - come - knocks is > 0 and var first ? (first, StayingAtLeast) : (First, Staying);
        var notices = new List<Notice>();
        foreach (var villager in missing > 0 ? Free(team, staying).Take(Math.Min(missing, most)).ToArray() : [])
        {
            notices.AddRange(rules.Leave(new(villager, "", new Dictionary<string, string>())).Notices);
            notices.AddRange(rules.Join(new(villager, "", new Dictionary<string, string> { ["team_id"] = Words.Digits(team.Id) })).Notices);
        }
        return notices;
    }

    /// <summary>Villagers who could go there; first those whom their teams miss least.</summary>
    /// <param name="team">Where they would go.</param>
    /// <param name="staying">So many do not leave their team.</param>
    private IEnumerable<long> Free(Team team, int staying)
    {
        var hour = time.GetLocalNow().Hour;
        var homes = teams.All().Where(static each => each.Village > 0).ToDictionary(static each => each.Id);
        var left = teams.Members().Where(static member => member.Player < 0).GroupBy(static member => member.Team)
            .Where(group => homes.ContainsKey(group.Key)).Select(group => group.Select(static member => member.Player).ToList()).Where(group => group.Count > staying);
        return left.OrderByDescending(static group => group.Count)
            .Select(group => group.Where(villager => !homes.Values.Any(home => home.Leader == villager) && !teams.WasRemoved(team.Id, villager)
                && villagers.All.GetValueOrDefault((int)-villager)?.IsAwake(hour) is true && people.Find([villager])[villager].Level >= team.Level)
                .OrderBy(villager => (-villager * 31 + team.Id * 17) % 101).FirstOrDefault())
            .Where(static villager => villager != 0);
    }
}
