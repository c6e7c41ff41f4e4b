using Lumaren.Server.Storage;
using Lumaren.Server.Teams;

namespace Lumaren.Server.Village;

/// <summary>Founds the village's teams on a server that does not have them yet. From then on they are teams like all others.</summary>
internal sealed class Settlers(Database database, ITeams teams, ITalks talks, Villagers villagers, VillageNames names)
{
    /// <summary>Everybody for whom teams are open may come, however early that is.</summary>
    private const int Level = 1;

    public void Settle()
    {
        var homes = teams.All().Where(static team => team.Village > 0).ToDictionary(static team => team.Village);
        if (homes.Count > 0)
        {
            GoHome(homes);
            return;
        }
        database.Together(() =>
        {
            foreach (var (number, village) in villagers.Teams)
            {
                var team = teams.Add(new(0, names.AllOf(number), -village.Leader)
                {
                    Logo = village.Sign,
                    Country = village.IsEverywhere ? Person.Everywhere : "",
                    Level = Level,
                    Village = number,
                });
                foreach (var (id, _) in villagers.All.Where(each => team is not null && each.Value.Team == number))
                {
                    teams.Enter(team!.Id, -id);
                }
            }
        });
    }

    /// <summary>Whoever is in no team any more, and waits for no answer of another one, returns to his own.</summary>
    private void GoHome(Dictionary<int, Team> homes)
    {
        // The game may have learnt another language.
        foreach (var (number, home) in homes.Where(each => (each.Value.Name, each.Value.Level) != (names.AllOf(each.Key), Level)))
        {
            teams.Set(home with { Name = names.AllOf(number), Level = Level });
        }
        var members = teams.Members().Select(static member => member.Player).ToHashSet();
        foreach (var (id, villager) in villagers.All.Where(each => !members.Contains(-each.Key) && talks.Knocks(-each.Key).Count == 0))
        {
            if (homes.TryGetValue(villager.Team, out var home))
            {
                teams.Enter(home.Id, -id);
            }
        }
    }
}
