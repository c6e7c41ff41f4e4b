using System.Text.Json;
using Lumaren.Server.Storage;
using Microsoft.Data.Sqlite;

namespace Lumaren.Server.Teams;

/// <summary>The players: what they say of themselves, and how far their newest saves have come.</summary>
internal sealed class PeopleTable(Database database) : IPeople
{
    /// <summary>Nobody wins so many levels. What a save claims beyond that counts as so many.</summary>
    private const int MostLevels = 100_000;

    /// <summary>A million digits are a number, too: to read them for boards would cost everybody's time.</summary>
    private const string Value = "SELECT value FROM entries WHERE octet_length(value) < 100 AND account = id";

    private const string Columns = $"""
        SELECT id, full_name, avatar, frame, country, points,
               ({Value} AND category = 'currency_i' AND key = 'TotalLevelNormal'),
               ({Value} AND category = 'currency_i' AND key = 'TotalLevelEndLess'),
               ({Value} AND category = 'world1_i' AND key = 'level')
        """;

    private const string Players = $"""
        (SELECT *, max(0, min(100000, CAST(coalesce(({Value} AND category = 'currency_i' AND key = 'TotalPoint'), 0) AS INTEGER))) AS points
         FROM accounts WHERE EXISTS (SELECT 1 FROM devices WHERE account = accounts.id) OR EXISTS (SELECT 1 FROM names WHERE account = accounts.id))
        """;

    public IReadOnlyDictionary<long, Person> Find(IReadOnlyCollection<long> ids) => TellApart(database
        .Read($"{Columns} FROM {Players} WHERE id IN (SELECT value FROM json_each($1))", Make, JsonSerializer.Serialize(ids)))
        .ToDictionary(static person => person.Id);

    public IReadOnlyList<Person> Best(string country, int count) => TellApart(database.Read(
        $"{Columns} FROM {Players} WHERE points > 0 AND ($1 = '' OR country = $1) ORDER BY points DESC, id LIMIT $2", Make, country, count));

    /// <summary>
    /// Whoever could pass for somebody in his team, or for somebody who is read together with him, has his number behind his name: "Ben#4".
    /// </summary>
    private List<Person> TellApart(List<Person> people)
    {
        var mates = database.Read(
            """
            SELECT team, id, full_name FROM members JOIN accounts ON id = player
            WHERE team IN (SELECT team FROM members WHERE player IN (SELECT value FROM json_each($1)))
            """,
            static row => (Team: row.GetInt32(0), Id: row.GetInt64(1), Looks: LooksOf(row.GetString(2))),
            JsonSerializer.Serialize(people.Select(static person => person.Id)));
        var alike = mates.Concat(people.Select(static person => (Team: 0, person.Id, Looks: LooksOf(person.Name))))
            .GroupBy(static each => (each.Team, each.Looks), static each => each.Id)
            .Where(static each => each.Skip(1).Any()).SelectMany(static each => each).ToHashSet();
        return people.ConvertAll(person => alike.Contains(person.Id) && !person.Name.EndsWith($"#{person.Id}", StringComparison.Ordinal)
            ? person with { Name = $"{person.Name}#{person.Id}" } : person);
    }

    /// <summary>A number that somebody has written behind his name himself tells nobody apart.</summary>
    private static string LooksOf(string name) => LookAlikes.Of(name.LastIndexOfAny(['#', '＃']) is > 0 and var end ? name[..end] : name);

    private static Person Make(SqliteDataReader row) => new(row.GetInt64(0), row.GetString(1))
    {
        Avatar = row.GetInt32(2),
        Frame = row.GetInt32(3),
        Country = row.GetString(4),
        Points = row.GetInt32(5),
        NormalLevels = Levels(row, 6),
        EndlessLevels = Levels(row, 7),
        Level = Math.Max(1, Levels(row, 8)),
    };

    private static int Levels(SqliteDataReader row, int column) =>
        !row.IsDBNull(column) && long.TryParse(row.GetString(column), out var levels) ? (int)Math.Clamp(levels, 0, MostLevels) : 0;
}
