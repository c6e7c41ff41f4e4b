/*
 * Keeps the chat lines of teams, the helps given to them and the waits of players in SQLite. Add
 * stores a line and now and then has Tidy delete old ones, while Newest reads back what a team is
 * shown. Help writes a row that points at a line, and each read of a line gathers its helpers from
 * those rows through the shared query in Columns. LeaveOutOldNumbers has to run before lines and
 * helps are added, or their numbers may repeat earlier ones. Times are stored as Unix seconds, so
 * finer parts of a moment are lost.
 */
using System.Text.Json;
using Lumaren.Server.Storage;
using Microsoft.Data.Sqlite;

namespace Lumaren.Server.Teams;

/// <summary>The chats in the server's file. Old lines go as new ones come.</summary>
internal sealed class TalkTable(Database database, TimeProvider time) : ITalks
{
    /// <summary>
    /// Newest and Tidy share this limit, so tidying spares every line that Newest still shows for
    /// its number.
    /// </summary>
    private const int Shown = 100;

    /// <summary>So many players at a team's door. The others come up as its leader lets somebody in or turns him away.</summary>
    private const int ShownAtDoor = 200;

    /// <summary>Only now and then something is thrown away, and then much at once. Nobody can tell when, and say just those lines elsewhere.</summary>
    private const int Spare = 50;

    /// <summary>Letters with gifts are counted on from a thousand million, and games know no number above two thousand million.</summary>
    private const long LargestStart = 1_000_000_000;

    /// <summary>
    /// HelpedBy looks back this far, and Tidy keeps helps without a line for twice as long, so it
    /// takes none that HelpedBy would still report.
    /// </summary>
    private static readonly TimeSpan s_lately = TimeSpan.FromDays(3);
    /// <summary>
    /// Starting numbers are the seconds since this moment. Moving it later would lower them and let
    /// old numbers come again.
    /// </summary>
    private static readonly DateTimeOffset s_firstNumber = new(2025, 1, 1, 0, 0, 0, TimeSpan.Zero);

    /// <summary>
    /// Make reads these columns by position, so both must change together. The inner query puts the
    /// helpers in the order in which they helped, and a line without helps gives "[]".
    /// </summary>
    private const string Columns = """
        SELECT id, team, kind, player, text, sticker, sticker_kind, time, ends, is_paid,
               (SELECT json_group_array(player) FROM (SELECT player FROM helps WHERE line = lines.id ORDER BY id)) FROM lines
        """;

    private long Now => time.GetUtcNow().ToUnixTimeSeconds();

    /// <summary>
    /// Games remember which help they have paid and which gifts they have had, by their numbers, and may come from a server that is no
    /// more. So each start leaves out all numbers that another one can have given: nobody is helped once a second.
    /// </summary>
    public void LeaveOutOldNumbers()
    {
        // A start one day later begins 86,400 numbers higher, so the cap is reached after some
        // 11,574 days.
        var start = Math.Min(LargestStart, (long)(time.GetUtcNow() - s_firstNumber).TotalSeconds);
        foreach (var table in (ReadOnlySpan<string>)["lines", "helps"])
        {
            database.Together(() =>
            {
                // SQLite writes a table's row here only at its first insert, so on a new file the
                // UPDATE below would find nothing to raise.
                database.Run("INSERT INTO sqlite_sequence (name, seq) SELECT $1, 0 WHERE NOT EXISTS (SELECT 1 FROM sqlite_sequence WHERE name = $1)", table);
                // The counter only goes up: with seq 500 and a start of 300 it stays 500, and the
                // next number is 501.
                database.Run("UPDATE sqlite_sequence SET seq = max(seq, $2) WHERE name = $1", table, start);
            });
        }
    }

    public Line? Find(int id) => database.Read($"{Columns} WHERE id = $1", Make, id).FirstOrDefault();

    /// <summary>
    /// Joins three groups, oldest line first: the last 100 ordinary lines, the last 200 knocks of
    /// people, and, without limit, villagers' knocks and lines that have not ended and whose player
    /// is still in the team. So an open request shows even with 150 newer lines after it, until its
    /// player leaves.
    /// </summary>
    public IReadOnlyList<Line> Newest(int team) => database.Read(
        $"""
        {Columns} WHERE id IN (SELECT id FROM lines WHERE team = $1 AND kind <> {(int)LineKind.Knock} ORDER BY id DESC LIMIT {Shown})
        OR id IN (SELECT id FROM lines WHERE team = $1 AND kind = {(int)LineKind.Knock} AND player > 0 ORDER BY id DESC LIMIT {ShownAtDoor})
        OR team = $1 AND (kind = {(int)LineKind.Knock} AND player < 0 OR ends > $2 AND player IN (SELECT player FROM members WHERE team = $1)) ORDER BY id
        """, Make, team, Now);

    /// <summary>
    /// The number in the given line is ignored. The result carries the one from the database and
    /// the time as stored, cut to whole seconds.
    /// </summary>
    public Line Add(Line line)
    {
        var when = line.Time == default ? Now : line.Time.ToUnixTimeSeconds();
        var stored = line with { Time = DateTimeOffset.FromUnixTimeSeconds(when) };
        var id = database.Read(
            "INSERT INTO lines (team, kind, player, text, sticker, sticker_kind, time, ends, is_paid) VALUES ($1, $2, $3, $4, $5, $6, $7, $8, $9) RETURNING id",
            static row => row.GetInt32(0),
            line.Team, (int)line.Kind, line.Player, line.Text, line.Sticker, line.StickerKind, when, line.Ends?.ToUnixTimeSeconds(), line.IsPaid)[0];
        // The draw comes after the insert, so the new line already counts among the newest. Newest
        // has its own limit and does not depend on when this happens.
        if (Random.Shared.Next(Spare) == 0)
        {
            Tidy(line.Team);
        }
        return stored with { Id = id };
    }

    public void Delete(int line) => database.Run("DELETE FROM lines WHERE id = $1", line);

    /// <summary>
    /// An end that has already passed stays as it was, and a line without an end keeps none, as min
    /// with NULL gives NULL in SQLite.
    /// </summary>
    public void End(int line) => database.Run("UPDATE lines SET ends = min(ends, $2) WHERE id = $1", line, Now);

    public IReadOnlyList<Line> OpenRequests(int team, long player, LineKind kind) => database.Read(
        $"{Columns} WHERE team = $1 AND player = $2 AND kind = $3 AND ends > $4 ORDER BY id", Make, team, player, (int)kind, Now);

    /// <summary>
    /// Covers knocks at every team's door, so callers who mean one team have to filter.
    /// </summary>
    public IReadOnlyList<Line> Knocks(long player) =>
        database.Read($"{Columns} WHERE player = $1 AND kind = {(int)LineKind.Knock}", Make, player);

    /// <summary>
    /// The kind is copied from the line, so HelpedBy can still tell it when the line is gone.
    /// </summary>
    public int Help(Line line, long helper, DateTimeOffset when) => database.Read(
        "INSERT INTO helps (line, kind, player, time) VALUES ($1, $2, $3, $4) RETURNING id", static row => row.GetInt32(0), line.Id, (int)line.Kind, helper, when.ToUnixTimeSeconds())[0];

    public IReadOnlyList<(int Line, LineKind Kind)> HelpedBy(long helper) => database.Read(
        "SELECT line, kind FROM helps WHERE player = $1 AND time > $2 ORDER BY id",
        static row => (row.GetInt32(0), (LineKind)row.GetInt32(1)), helper, Now - (long)s_lately.TotalSeconds);

    public IReadOnlyList<(long Helper, long Villager, DateTimeOffset Time)> HelpsForVillagers(int team, DateTimeOffset since) => database.Read(
        """
        SELECT helps.player, lines.player, helps.time FROM helps JOIN lines ON lines.id = helps.line
        WHERE lines.team = $1 AND lines.player < 0 AND helps.player > 0 AND helps.time > $2 ORDER BY helps.id
        """,
        static row => (row.GetInt64(0), row.GetInt64(1), DateTimeOffset.FromUnixTimeSeconds(row.GetInt64(2))), team, since.ToUnixTimeSeconds());

    /// <summary>
    /// Helps may be stored with a time still to come, and those count only once it is reached.
    /// </summary>
    public int CoinsFromVillagers(long player, DateTimeOffset since) => database.Read(
        $"""
        SELECT count(*) FROM helps JOIN lines ON lines.id = helps.line
        WHERE lines.player = $1 AND NOT lines.is_paid AND helps.kind = {(int)LineKind.Coins} AND helps.player < 0 AND helps.time > $2 AND helps.time <= $3
        """,
        static row => row.GetInt32(0), player, since.ToUnixTimeSeconds(), Now)[0];

    public DateTimeOffset LivedUntil(int team) => DateTimeOffset.FromUnixTimeSeconds(
        database.Read("SELECT lived_until FROM teams WHERE id = $1", static row => row.GetInt64(0), team).FirstOrDefault());

    public void SetLivedUntil(int team, DateTimeOffset time) =>
        database.Run("UPDATE teams SET lived_until = $2 WHERE id = $1", team, time.ToUnixTimeSeconds());

    /// <summary>
    /// Without a stored wait this gives the start of Unix time, which reads as a wait long over.
    /// </summary>
    public DateTimeOffset WaitEnds(long player, LineKind kind) => DateTimeOffset.FromUnixTimeSeconds(
        database.Read("SELECT ends FROM waits WHERE player = $1 AND kind = $2", static row => row.GetInt64(0), player, (int)kind).FirstOrDefault());

    public bool HasPaid(long player, LineKind kind) =>
        database.Read("SELECT is_paid FROM waits WHERE player = $1 AND kind = $2", static row => row.GetBoolean(0), player, (int)kind).FirstOrDefault();

    /// <summary>
    /// Replacing takes the whole row, so a call without isPaid also clears an earlier payment.
    /// </summary>
    public void SetWait(long player, LineKind kind, DateTimeOffset ends, bool isPaid = false) => database.Run(
        "INSERT OR REPLACE INTO waits (player, kind, ends, is_paid) VALUES ($1, $2, $3, $4)", player, (int)kind, ends.ToUnixTimeSeconds(), isPaid);

    public void HandOver(long player, long to) => database.Together(() =>
    {
        database.HandOver("lines", "player", player, to);
        database.HandOver("helps", "player", player, to);
        database.HandOver("waits", "player", player, to);
    });

    /// <summary>
    /// A villager's text "Thanks\nAnna" is matched from its first line break on, against "Anna" or
    /// "Anna#17" for account 17. The account must therefore still exist when this runs.
    /// </summary>
    public void Forget(long player)
    {
        // What villagers have said to him ends with his name, on a line of its own. Elsewhere it is somebody else's.
        database.Run(
            """
            DELETE FROM lines WHERE player < 0 AND team IN (SELECT team FROM lines WHERE player = $1)
            AND EXISTS (SELECT 1 FROM accounts WHERE id = $1 AND substr(text, instr(text, char(10))) IN (char(10) || full_name, char(10) || full_name || '#' || id))
            """, player);
        // This must come second, as the statement above finds the teams by his own lines.
        database.Run("DELETE FROM lines WHERE player = $1", player);
        database.Run("DELETE FROM waits WHERE player = $1", player);
    }

    /// <summary>
    /// Lines without an end count as ended, and open requests stay however old they are. Knocks are
    /// left alone, since they wait for an answer.
    /// </summary>
    private void Tidy(int team)
    {
        database.Run(
            $"""
            DELETE FROM lines WHERE team = $1 AND kind <> {(int)LineKind.Knock} AND coalesce(ends, 0) < $2
            AND id NOT IN (SELECT id FROM lines WHERE team = $1 AND kind <> {(int)LineKind.Knock} ORDER BY id DESC LIMIT {Shown})
            """, team, Now);
        // This covers the helps of all teams, not just of the one being tidied.
        database.Run("DELETE FROM helps WHERE time < $1 AND line NOT IN (SELECT id FROM lines)", Now - 2 * (long)s_lately.TotalSeconds);
    }

    private static Line Make(SqliteDataReader row) => new(row.GetInt32(0), row.GetInt32(1), (LineKind)row.GetInt32(2), row.GetInt64(3))
    {
        Text = row.GetString(4),
        Sticker = row.GetInt32(5),
        StickerKind = row.GetInt32(6),
        Time = DateTimeOffset.FromUnixTimeSeconds(row.GetInt64(7)),
        Ends = row.IsDBNull(8) ? null : DateTimeOffset.FromUnixTimeSeconds(row.GetInt64(8)),
        IsPaid = row.GetBoolean(9),
        Helpers = JsonSerializer.Deserialize<long[]>(row.GetString(10))!,
    };
}
