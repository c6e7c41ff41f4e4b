using Lumaren.Server.Storage;
using Lumaren.Server.Teams;

namespace Lumaren.Server.Village;

/// <summary>Founds the village's teams on a server that does not have them yet. From then on they are teams like all others.</summary>
internal sealed class Settlers(Database database, ITeams teams, Villagers villagers, VillageNames names)
{
    public void Settle()
    {
        if (teams.All().Any(static team => team.Village > 0))
        {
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
                    Village = number,
                });
                foreach (var (id, _) in villagers.All.Where(each => team is not null && each.Value.Team == number))
                {
                    teams.Enter(team!.Id, -id);
                }
            }
        });
    }
}
