/*
 * Keeps one row for each account, currency and day, to which Add adds and from which Find reads.
 */
using System.Globalization;
using Lumaren.Server.Storage;

namespace Lumaren.Server.Economy;

/// <summary>The sums in the server's file.</summary>
internal sealed class EconomyTable(Database database, TimeProvider time) : IEconomy
{
    /// <summary>
    /// Values go in by position, so their order must stay that of the table's columns. Earning 5
    /// and then 3 on one UTC day leaves 8. A balance is replaced, not added: after 120, a 0 keeps
    /// 120 and a 90 makes it 90.
    /// </summary>
    public void Add(long account, string currency, Change change) => database.Run(
        """
        INSERT INTO economy VALUES ($1, $2, $3, $4, $5, $6, $7, $8) ON CONFLICT DO UPDATE SET
            earned = earned + $4, bought = bought + $5, bought_by_gems = bought_by_gems + $6, spent = spent + $7,
            balance = CASE WHEN $8 = 0 THEN balance ELSE $8 END
        """,
        account, currency, Name(DateOnly.FromDateTime(time.GetUtcNow().UtcDateTime)),
        change.Earned, change.Bought, change.BoughtByGems, change.Spent, change.Balance);

    public Change? Find(long account, string currency, DateOnly day) => database.Read(
        "SELECT earned, bought, bought_by_gems, spent, balance FROM economy WHERE account = $1 AND currency = $2 AND day = $3",
        static row => new Change(row.GetInt64(0), row.GetInt64(1), row.GetInt64(2), row.GetInt64(3), row.GetInt64(4)),
        account, currency, Name(day)).FirstOrDefault();

    /// <summary>
    /// Add and Find must write a day alike, or Find would miss the row.
    /// </summary>
    private static string Name(DateOnly day) => day.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture);
}
