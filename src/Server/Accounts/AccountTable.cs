/*
 * Reads and writes accounts and devices straight through the database, with nothing cached in this
 * half of the class. The other half handles names, passwords and tokens over the same database and
 * clock, and its Join calls AddAccount here when a device needs an account of its own. Device
 * secrets are stored and looked up only as hashes.
 */
using Lumaren.Server.Storage;

namespace Lumaren.Server.Accounts;

/// <summary>The accounts in the server's file.</summary>
internal sealed partial class AccountTable(Database database, TimeProvider time) : IAccounts
{
    public Device? FindDevice(string secret) => database.Read(
        "SELECT id, account FROM devices WHERE secret = $1", static row => new Device(row.GetString(0), row.GetInt64(1)), Secrets.Hash(secret)).FirstOrDefault();

    public bool HasDevice(string id) => database.Read("SELECT 1 FROM devices WHERE id = $1", static _ => true, id).Count > 0;

    /// <summary>
    /// The account comes first because the device's row needs its number; Together holds both
    /// inserts.
    /// </summary>
    public Device AddDevice(string id, string secret, string version) => database.Together(() =>
    {
        var account = AddAccount(version);
        database.Run("INSERT INTO devices (id, secret, account) VALUES ($1, $2, $3)", id, Secrets.Hash(secret), account);
        return new Device(id, account);
    });

    public bool Exists(long account) => database.Read("SELECT 1 FROM accounts WHERE id = $1", static _ => true, account).Count > 0;

    public bool IsReachable(long account) => database.Read(
        "SELECT 1 FROM devices WHERE account = $1 UNION SELECT 1 FROM names WHERE account = $1", static _ => true, account).Count > 0;

    /// <summary>
    /// Throws if there is no such account, so the number must be one that exists.
    /// </summary>
    public Account Get(long account) => database.Read(
        "SELECT id, full_name, avatar, frame, start_version, is_tester FROM accounts WHERE id = $1",
        static row => new Account(row.GetInt64(0))
        {
            FullName = row.GetString(1),
            Avatar = row.GetInt32(2),
            Frame = row.GetInt32(3),
            StartVersion = row.GetString(4),
            IsTester = row.GetBoolean(5),
        },
        account).First();

    /// <summary>
    /// Writes these three columns alone; start version, country and tester flag stay as they are.
    /// </summary>
    public void SetProfile(Account account) => database.Run(
        "UPDATE accounts SET full_name = $2, avatar = $3, frame = $4 WHERE id = $1", account.Id, account.FullName, account.Avatar, account.Frame);

    public void SetCountry(long account, string country) =>
        database.Run("UPDATE accounts SET country = $2 WHERE id = $1 AND country <> $2", account, country);

    public void SetTester(long account, bool isTester) =>
        database.Run("UPDATE accounts SET is_tester = $2 WHERE id = $1", account, isTester);

    /// <summary>
    /// The tester flag is not copied, and no device or name leads to the new account until one is
    /// added.
    /// </summary>
    public long AddLike(long account) => database.Read(
        "INSERT INTO accounts (full_name, avatar, frame, start_version, country) SELECT full_name, avatar, frame, start_version, country FROM accounts WHERE id = $1 RETURNING id",
        static row => row.GetInt64(0), account)[0];

    public void Delete(long account) => database.Run("DELETE FROM accounts WHERE id = $1", account);

    /// <summary>Until the player chooses a name, others know him by his number.</summary>
    private long AddAccount(string version)
    {
        // The number exists only after the insert, so the name takes a second step: account 42
        // becomes "Player#42".
        var id = database.Read("INSERT INTO accounts (start_version) VALUES ($1) RETURNING id", static row => row.GetInt64(0), version)[0];
        database.Run("UPDATE accounts SET full_name = 'Player#' || id WHERE id = $1", id);
        return id;
    }
}
