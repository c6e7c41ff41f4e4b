namespace Lumaren.Server.Teams;

/// <summary>A team with everybody who is in it.</summary>
/// <param name="Members">Who has the most points comes first.</param>
internal sealed record Roster(Team Team, IReadOnlyList<Person> Members)
{
    public int Points => Members.Sum(static member => member.Points);
}
