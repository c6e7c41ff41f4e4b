/*
 * Stores teams, their members and the players removed from them in SQLite. Beside the name each
 * team has its looks, a form in which similar names are equal; Search, Add and Set compare by it,
 * so whatever writes a name must write the looks as well. A refused name shows as null from Add
 * and false from Set, not as an exception. TeamRules relies on the order of Members to choose
 * heirs and the villagers who give way.
 */
using Lumaren.Server.Storage;
using Microsoft.Data.Sqlite;

namespace Lumaren.Server.Teams;

/// <summary>The teams in the server's file.</summary>
internal sealed class TeamTable(Database database, TimeProvider time) : ITeams
{
    /// <summary>
    /// Make reads these by position, so a new column belongs at the end of both.
    /// </summary>
    private const string Columns = "SELECT id, name, leader, logo, asks_leader, description, level, area, country, village FROM teams";

    public Team? Find(int id) => database.Read($"{Columns} WHERE id = $1", Make, id).FirstOrDefault();

    public Team? Of(long player) =>
        database.Read($"{Columns} WHERE id = (SELECT team FROM members WHERE player = $1)", Make, player).FirstOrDefault();

    /// <summary>
    /// Finds the text anywhere in a name, with the shortest looks first, as they are nearest to
    /// what was typed. Teams of the village hold all languages in their looks and so tend to come
    /// later.
    /// </summary>
    public IReadOnlyList<Team> Search(string name, int count) =>
        database.Read($"{Columns} WHERE instr(looks, $1) > 0 ORDER BY length(looks), id LIMIT $2", Make, TeamName.LooksOf(name), count);

    public IReadOnlyList<Team> All() => database.Read($"{Columns} ORDER BY id", Make);

    /// <summary>
    /// The insert yields no number if the name breaks a unique key or equals a village team's name
    /// in any language. The number in the given team is ignored.
    /// </summary>
    public Team? Add(Team team)
    {
        var ids = database.Read(
            """
            INSERT OR IGNORE INTO teams (name, leader, logo, asks_leader, description, level, area, country, looks, village)
            SELECT $1, $2, $3, $4, $5, $6, $7, $8, $9, $10 WHERE NOT EXISTS (SELECT 1 FROM teams WHERE village > 0 AND instr(looks, $11) > 0) RETURNING id
            """,
            static row => row.GetInt32(0),
            team.Name, team.Leader, team.Logo, team.AsksLeader, team.Description, team.Level, team.Area, team.Country, LooksOf(team), team.Village, Whole(LooksOf(team)));
        return ids.Count == 0 ? null : team with { Id = ids[0] };
    }

    /// <summary>
    /// Country and village are not written, so changes to them are lost. A team of the village is
    /// not compared with itself, or it could never keep its name. False also comes back if no team
    /// has this number.
    /// </summary>
    public bool Set(Team team) => database.Run(
        """
        UPDATE OR IGNORE teams SET name = $2, leader = $3, logo = $4, asks_leader = $5, description = $6, level = $7, area = $8, looks = $9
        WHERE id = $1 AND NOT EXISTS (SELECT 1 FROM teams WHERE village > 0 AND id <> $1 AND instr(looks, $10) > 0)
        """,
        team.Id, team.Name, team.Leader, team.Logo, team.AsksLeader, team.Description, team.Level, team.Area, LooksOf(team), Whole(LooksOf(team))) > 0;

    public void Delete(int team) => database.Run("DELETE FROM teams WHERE id = $1", team);

    /// <summary>
    /// Whoever has been in longest comes first. Within the same second the lower number wins, which
    /// puts villagers before people.
    /// </summary>
    public IReadOnlyList<Membership> Members(int team) =>
        database.Read("SELECT team, player, since FROM members WHERE team = $1 ORDER BY since, player", MakeMembership, team);

    public IReadOnlyList<Membership> Members() => database.Read("SELECT team, player, since FROM members", MakeMembership);

    /// <summary>
    /// Callers first make sure that the player is in no team.
    /// </summary>
    public void Enter(int team, long player) =>
        database.Run("INSERT INTO members (player, team, since) VALUES ($1, $2, $3)", player, team, time.GetUtcNow().ToUnixTimeSeconds());

    public void Leave(int team, long player) => database.Run("DELETE FROM members WHERE team = $1 AND player = $2", team, player);

    /// <summary>
    /// The leader is changed along with the membership, or the team would be led by an account that
    /// is no longer in it. Removals go along, so a new account does not open a closed door.
    /// </summary>
    public void HandOver(long player, long to) => database.Together(() =>
    {
        database.HandOver("members", "player", player, to);
        database.HandOver("removed", "player", player, to);
        database.Run("UPDATE teams SET leader = $2 WHERE leader = $1", player, to);
    });

    /// <summary>
    /// Removing somebody a second time changes nothing.
    /// </summary>
    public void Remember(int team, long removed) => database.Run("INSERT OR IGNORE INTO removed VALUES ($1, $2)", team, removed);

    public bool WasRemoved(int team, long player) =>
        database.Read("SELECT 1 FROM removed WHERE team = $1 AND player = $2", static _ => true, team, player).Count > 0;

    /// <summary>A team of the village can be found by its name in any language.</summary>
    private static string LooksOf(Team team) =>
        team.Village == 0 ? TeamName.LooksOf(team.Name) : Whole(string.Join('\n', team.Name.Split('\n').Select(TeamName.LooksOf)));

    /// <summary>
    /// Line breaks at both ends make instr match whole names only: "\nrosa\n" is found in
    /// "\nrose\nrosa\n", but "\nros\n" is not.
    /// </summary>
    private static string Whole(string looks) => $"\n{looks}\n";

    public int VillagersRemoved(int team) =>
        database.Read("SELECT count(*) FROM removed WHERE team = $1 AND player < 0", static row => row.GetInt32(0), team)[0];

    private static Membership MakeMembership(SqliteDataReader row) => new(row.GetInt32(0), row.GetInt64(1), row.GetInt64(2));

    private static Team Make(SqliteDataReader row) => new(row.GetInt32(0), row.GetString(1), row.GetInt64(2))
    {
        Logo = row.GetInt32(3),
        AsksLeader = row.GetBoolean(4),
        Description = row.GetString(5),
        Level = row.GetInt32(6),
        Area = row.GetInt32(7),
        Country = row.GetString(8),
        Village = row.GetInt32(9),
    };
}
