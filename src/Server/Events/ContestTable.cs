/*
 * Stores boards, who has entered them, and what each device has brought. ContestRules looks for a
 * player's board, then for a free seat, adds a board if there is none, and enters the player.
 * Points are kept by device and only added up when the players of a board are read.
 */
using Lumaren.Server.Calendar;
using Lumaren.Server.Storage;
using Microsoft.Data.Sqlite;

namespace Lumaren.Server.Events;

/// <summary>The contests in the server's file.</summary>
internal sealed class ContestTable(Database database, TimeProvider time) : IContests
{
    /// <summary>
    /// Make reads these columns by position, so both must change together.
    /// </summary>
    private const string Columns = "SELECT id, weekend, ward, level, seed, utc_offset FROM boards";

    private long Now => time.GetUtcNow().ToUnixTimeSeconds();

    public Board? Find(int weekend, long player) => database.Read(
        $"{Columns} WHERE id = (SELECT board FROM entrants WHERE weekend = $1 AND player = $2)", Make, weekend, player).FirstOrDefault();

    /// <summary>
    /// The lowest id wins, so older boards fill up first. With 10 seats, a board of 9 still
    /// qualifies and one of 10 does not. Enter itself counts no seats.
    /// </summary>
    public Board? FindSeat(int weekend, int ward) => database.Read(
        $"{Columns} WHERE weekend = $1 AND ward = $2 AND (SELECT count(*) FROM entrants WHERE board = boards.id) < {Board.Seats} ORDER BY id LIMIT 1",
        Make, weekend, ward).FirstOrDefault();

    public Board Add(Board board) => board with
    {
        Id = database.Read(
            "INSERT INTO boards (weekend, ward, level, seed, utc_offset) VALUES ($1, $2, $3, $4, $5) RETURNING id", static row => row.GetInt32(0),
            board.Weekend, board.Ward, board.Level, board.Seed, board.Offset)[0],
    };

    public void Enter(Board board, long player) =>
        database.Run("INSERT OR IGNORE INTO entrants (weekend, player, board) VALUES ($1, $2, $3)", board.Weekend, player, board.Id);

    /// <summary>
    /// The left join keeps players who have brought nothing, with zeros. Totals of devices are
    /// added, but the best run is the highest of them. Two devices with 2,000,000,000 each would
    /// exceed an int, so the sum stops at 2,147,483,647.
    /// </summary>
    public IReadOnlyList<Standing> Players(Board board) => database.Read(
        """
        SELECT entrants.player, coalesce(sum(total), 0), coalesce(max(best), 0) FROM entrants
        LEFT JOIN brought ON brought.weekend = entrants.weekend AND brought.player = entrants.player
        WHERE board = $1 GROUP BY entrants.player ORDER BY entrants.rowid
        """,
        static row => new Standing(row.GetInt64(0), (int)Math.Min(int.MaxValue, row.GetInt64(1)), row.GetInt32(2)), board.Id);

    /// <summary>
    /// A device without a row gets zeros and the earliest moment there is, so ContestRules.Bring
    /// reckons its time from the beginning of the contest.
    /// </summary>
    public (Standing Brought, DateTimeOffset Since) Brought(int weekend, long player, string device) => database.Read(
            "SELECT total, best, time FROM brought WHERE weekend = $1 AND player = $2 AND device = $3",
            row => (new Standing(player, row.GetInt32(0), row.GetInt32(1)), DateTimeOffset.FromUnixTimeSeconds(row.GetInt64(2))), weekend, player, device)
        .FirstOrDefault((new(player, 0, 0), DateTimeOffset.MinValue));

    /// <summary>
    /// Replaces the device's whole row and stamps it with the present, from which the next
    /// allowance is reckoned.
    /// </summary>
    public void Bring(int weekend, Standing brought, string device) => database.Run(
        "INSERT OR REPLACE INTO brought VALUES ($1, $2, $3, $4, $5, $6)", weekend, brought.Id, device, brought.Total, brought.Best, Now);

    public void HandOver(long player, long to) => database.Together(() =>
    {
        var now = time.GetUtcNow().UtcDateTime;
        foreach (var weekend in (ReadOnlySpan<Weekend>)[VillageCalendar.LastRace(now), VillageCalendar.LastRush(now)])
        {
            // When it is over, points are not added up any more: others may not have fetched their prizes yet.
            if (now >= weekend.End && Find(weekend.Id, to) is not null)
            {
                // Where both have entered a contest that is over, the old player's rows go before
                // anything is moved, so the other's total stays as it was.
                database.Run("DELETE FROM entrants WHERE weekend = $1 AND player = $2", weekend.Id, player);
                database.Run("DELETE FROM brought WHERE weekend = $1 AND player = $2", weekend.Id, player);
            }
        }
        // For a device that both have used, the larger total stays: 30 and 50 make 50, not 80.
        // Rows of different devices stay apart, and Players adds them up.
        database.HandOver("entrants", "player", player, to);
        // The sum of a device only grows, whoever plays on it.
        database.Run(
            """
            INSERT INTO brought SELECT weekend, $2, device, total, best, time FROM brought WHERE player = $1
            ON CONFLICT DO UPDATE SET total = max(total, excluded.total), best = max(best, excluded.best)
            """, player, to);
        // The rows above were copied, not moved, so the old ones must go afterwards.
        database.Run("DELETE FROM brought WHERE player = $1", player);
    });

    private static Board Make(SqliteDataReader row) =>
        new(row.GetInt32(0), row.GetInt32(1), row.GetInt32(2), row.GetInt32(3), row.GetInt32(4), row.GetInt32(5));
}
