/*
 * Keeps all boxes in one table, a row for each account and mail, with times in whole Unix seconds.
 * Reading and claiming share one condition for what is still in time, so what is shown can also be
 * claimed if it has a gift. An ended mail is hidden at once, but its row goes only when something
 * is next put into that box.
 */
using Lumaren.Server.Storage;

namespace Lumaren.Server.Mails;

/// <summary>The letter boxes in the server's file.</summary>
internal sealed class MailTable(Database database, TimeProvider time) : IMails
{
    /// <summary>Friends who help each other all day long send some hundred in a week, and then their gifts end.</summary>
    private const int Most = 1000;

    /// <summary>
    /// Whoever uses this must pass the present time as $2. A mail that ends at 1000 counts at 999
    /// and no longer at 1000, unless it was claimed.
    /// </summary>
    private const string InTime = "(ends IS NULL OR ends > $2 OR is_claimed)";

    private long Now => time.GetUtcNow().ToUnixTimeSeconds();

    public IReadOnlyList<Mail> Read(long account) => database.Read(
        $"SELECT id, kind, sent_by, title, content, gift, sent, ends, is_read, is_claimed, who FROM mails WHERE account = $1 AND {InTime} ORDER BY sent DESC, id",
        row => new Mail(
            row.GetInt32(0),
            new Letter(row.GetInt32(1), row.GetString(2), row.GetString(3), row.GetString(4), row.IsDBNull(5) ? null : row.GetString(5)) { Who = row.GetString(10) },
            TimeZoneInfo.ConvertTime(DateTimeOffset.FromUnixTimeSeconds(row.GetInt64(6)), time.LocalTimeZone),
            row.IsDBNull(7) ? null : DateTimeOffset.FromUnixTimeSeconds(row.GetInt64(7)))
        {
            IsRead = row.GetBoolean(8),
            IsClaimed = row.GetBoolean(9),
        },
        account, Now);

    /// <summary>
    /// The limit counts all mails but removes only those with an end: if one of the three oldest
    /// among 1003 has none, 1001 stay.
    /// </summary>
    public void Put(long account, IReadOnlyCollection<Mail> mails) => database.Together(() =>
    {
        database.Run(
            """
            DELETE FROM mails WHERE account = $1 AND ends <= $2 AND EXISTS (
                SELECT 1 FROM entries WHERE account = $1 AND category = 'mail_i' AND key = CAST(mails.id AS TEXT) AND value = '1')
            """, account, Now);
        foreach (var mail in mails)
        {
            Put("SELECT $1", account, mail);
        }
        // Letters without an end are few, and would come again as if they were new.
        database.Run($"DELETE FROM mails WHERE account = $1 AND ends IS NOT NULL AND id NOT IN (SELECT id FROM mails WHERE account = $1 ORDER BY sent DESC LIMIT {Most})", account);
    });

    /// <summary>
    /// The null account makes the condition true for all rows, and mails already there are not
    /// counted.
    /// </summary>
    public int PutEverywhere(Mail mail) => Put("SELECT id FROM accounts WHERE $1 IS NULL", null, mail);

    public void HandOver(long account, long to) => database.HandOver("mails", "account", account, to);

    public bool MarkRead(long account, int id) =>
        database.Run("UPDATE mails SET is_read = 1 WHERE account = $1 AND id = $2", account, id) > 0;

    /// <summary>
    /// A claimed mail stays in time, so asking again after its end still succeeds.
    /// </summary>
    public bool Claim(long account, int id) =>
        database.Run($"UPDATE mails SET is_read = 1, is_claimed = 1 WHERE account = $1 AND id = $3 AND gift IS NOT NULL AND {InTime}", account, Now, id) > 0;

    /// <summary>
    /// The first argument is SQL that becomes part of the statement and must yield one column of
    /// account ids.
    /// </summary>
    private int Put(string accounts, long? account, Mail mail) => database.Run(
        $"""
        WITH boxes(account) AS ({accounts})
        INSERT OR IGNORE INTO mails (account, id, kind, sent_by, title, content, gift, sent, ends, who)
        SELECT account, $2, $3, $4, $5, $6, $7, $8, $9, $10 FROM boxes
        """,
        account, mail.Id, mail.Letter.Kind, mail.Letter.SentBy, mail.Letter.Title, mail.Letter.Content, mail.Letter.Gift,
        mail.Sent.ToUnixTimeSeconds(), mail.End?.ToUnixTimeSeconds(), mail.Letter.Who);
}
