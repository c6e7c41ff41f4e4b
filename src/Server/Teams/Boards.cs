namespace Lumaren.Server.Teams;

/// <summary>Who is where among all teams and players.</summary>
internal sealed class Boards(ITeams teams, IPeople people, TimeProvider time)
{
    private const int Rows = 200;
    private const int Offers = 20;
    private const int Found = 50;

    private readonly KeptBoards<IReadOnlyList<Roster>> _teams = new(time);
    private readonly KeptBoards<IReadOnlyList<Person>> _players = new(time);

    public Roster? Of(long player) => teams.Of(player) is { } team ? Fill([team])[0] : null;

    public Roster? Find(int team) => teams.Find(team) is { } known ? Fill([known])[0] : null;

    public IReadOnlyList<Roster> Search(string name) => Fill(teams.Search(name, Found));

    /// <summary>Teams that would let this player in; those with the most players first, so that people meet.</summary>
    public IReadOnlyList<Roster> OffersFor(long player)
    {
        var level = people.Find([player]).GetValueOrDefault(player)?.Level ?? 1;
        return [.. Order("")
            .Where(roster => roster.Team.Level <= level && roster.Members.Count(static member => member.Id > 0) < Team.Seats)
            .OrderByDescending(static roster => roster.Members.Count(static member => member.Id > 0))
            .Take(Offers)];
    }

    /// <param name="country">Only teams that were founded there; all if it is empty.</param>
    public IEnumerable<Roster> BestTeams(string country) => Order(country).Take(Rows);

    /// <summary>Which place a team has in the world, counted from 1.</summary>
    public int PlaceOf(Team team) => Order("").TakeWhile(roster => roster.Team.Id != team.Id).Count() + 1;

    public IReadOnlyList<Person> BestPlayers(string country) => _players.Get(country, from => people.Best(from, Rows));

    private IReadOnlyList<Roster> Order(string country) => _teams.Get(country, from =>
        [.. Fill([.. teams.All().Where(team => from.Length == 0 || team.Country == from || team.Country == Person.Everywhere)]).OrderByDescending(static roster => roster.Points)]);

    private List<Roster> Fill(IReadOnlyCollection<Team> wanted)
    {
        // There may be thousands of others.
        var members = (wanted.Count <= Found ? wanted.SelectMany(team => teams.Members(team.Id)) : teams.Members())
            .ToLookup(static member => member.Team, static member => member.Player);
        var known = people.Find([.. wanted.SelectMany(team => members[team.Id])]);
        return [.. wanted.Select(team => new Roster(
            team, [.. members[team.Id].Where(known.ContainsKey).Select(player => known[player]).OrderByDescending(static person => person.Points)]))];
    }
}
