using Lumaren.Server.Teams;

namespace Lumaren.Server.Village;

/// <summary>Players and villagers together, as they meet in teams and on the boards.</summary>
internal sealed class Everybody(IPeople players, Villagers villagers, Wards wards, TimeProvider time) : IPeople
{
    public IReadOnlyDictionary<long, Person> Find(IReadOnlyCollection<long> ids)
    {
        var found = new Dictionary<long, Person>(players.Find(ids));
        foreach (var id in ids.Where(static id => id < 0))
        {
            if (Meet(id) is { } villager)
            {
                found[id] = villager;
            }
        }
        return found;
    }

    /// <summary>Whoever has as many points as a villager stands before him.</summary>
    public IReadOnlyList<Person> Best(string country, int count) =>
    [
        .. players.Best(country, count)
            .Concat(villagers.All.Keys.Select(id => Meet(-id)!).Where(villager => country.Length == 0 || villager.Country == Person.Everywhere))
            .OrderByDescending(static person => person.Points).Take(count),
    ];

    private Person? Meet(long id)
    {
        if (villagers.Find(id) is not { } person)
        {
            return null;
        }
        var who = villagers.All[(int)-id];
        var (wins, last) = (VillagerProgress.Wins((int)-id, who, time.GetLocalNow().DateTime), wards.LastLevel);
        return person with
        {
            Country = villagers.Teams.GetValueOrDefault(who.Team)?.IsEverywhere is true ? Person.Everywhere : "",
            Points = wins,
            // Boards show these, so they tell apart whoever has won more than there are.
            NormalLevels = wins,
            Level = Math.Min(wins, last) + 1,
        };
    }
}
