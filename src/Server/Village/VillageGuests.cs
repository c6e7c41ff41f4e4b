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
        // Leaders stay where they are, and lead there without a search among all teams that were ever founded.
        return villagers.Teams.Values.Select(village => teams.Of(-village.Leader)).OfType<Team>()
            .Select(home => people.Find([.. teams.Members(home.Id).Select(static member => member.Player).Where(player => player < 0 && player != home.Leader)]))
            .Where(others => others.Count >= staying)
            .OrderByDescending(static others => others.Count)
            .Select(others => others.Values
                .Where(villager => villagers.All[(int)-villager.Id].IsAwake(hour) && villager.Level >= team.Level && !teams.WasRemoved(team.Id, villager.Id))
                .MinBy(villager => (-villager.Id * 31 + team.Id * 17) % 101)?.Id ?? 0)
            .Where(static villager => villager != 0);
    }
}
