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

    public IReadOnlyDictionary<long, Person> Find(IReadOnlyCollection<long> ids) => database
        .Read($"{Columns} FROM {Players} WHERE id IN (SELECT value FROM json_each($1))", Make, JsonSerializer.Serialize(ids))
        .ToDictionary(static person => person.Id);

    public IReadOnlyList<Person> Best(string country, int count) => database.Read(
        $"{Columns} FROM {Players} WHERE points > 0 AND ($1 = '' OR country = $1) ORDER BY points DESC, id LIMIT $2", Make, country, count);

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
