namespace Lumaren.Server.Teams;

/// <summary>Who is where among all teams and players.</summary>
internal sealed class Boards(ITeams teams, IPeople people)
{
    private const int Rows = 200;
    private const int Offers = 20;
    private const int Found = 50;

    public Roster? Of(long player) => teams.Of(player) is { } team ? Fill([team])[0] : null;

    public Roster? Find(int team) => teams.Find(team) is { } known ? Fill([known])[0] : null;

    public IReadOnlyList<Roster> Search(string name) => Fill(teams.Search(name, Found));

    /// <summary>Teams that would let this player in; those with the most players first, so that people meet.</summary>
    public IReadOnlyList<Roster> OffersFor(long player)
    {
        var level = people.Find([player]).GetValueOrDefault(player)?.Level ?? 1;
        return [.. Fill([.. teams.All().Where(team => team.Level <= level)])
            .Where(static roster => roster.Members.Count(static member => member.Id > 0) < Team.Seats)
            .OrderByDescending(static roster => roster.Members.Count(static member => member.Id > 0))
            .ThenByDescending(static roster => roster.Points)
            .Take(Offers)];
    }

    /// <param name="country">Only teams that were founded there; all if it is empty.</param>
    public IReadOnlyList<Roster> BestTeams(string country) =>
        [.. Fill([.. teams.All().Where(team => country.Length == 0 || team.Country == country || team.Country == Person.Everywhere)]).OrderByDescending(static roster => roster.Points).Take(Rows)];

    public IReadOnlyList<Person> BestPlayers(string country) => people.Best(country, Rows);

    private List<Roster> Fill(IReadOnlyCollection<Team> wanted)
    {
        var members = (wanted.Count == 1 ? teams.Members(wanted.First().Id) : teams.Members()).ToLookup(static member => member.Team, static member => member.Player);
        var known = people.Find([.. wanted.SelectMany(team => members[team.Id])]);
        return [.. wanted.Select(team => new Roster(
            team, [.. members[team.Id].Where(known.ContainsKey).Select(player => known[player]).OrderByDescending(static person => person.Points)]))];
    }
}
