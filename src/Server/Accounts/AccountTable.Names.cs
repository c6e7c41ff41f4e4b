using System.Collections.Concurrent;
using System.Net;

namespace Lumaren.Server.Accounts;

// Names and passwords, by which a player comes from device to device.
internal sealed partial class AccountTable
{
    private const int FreeGuesses = 5;

    /// <summary>On all devices of one address together. A whole school may have one, and a classmate who guesses there keeps nobody out.</summary>
    private const int FreeGuessesOfAddress = 20;

    private const int LongestPause = 900;
    private const int MostBeside = 8;

    /// <summary>Who guesses at which password, by its salt, so that a new password has no pause. They may be forgotten with the server.</summary>
    private readonly ConcurrentDictionary<(string Salt, IPAddress Address, string Device), (int Wrong, long ClosedUntil)> _guesses = [];

    public SignIn SignIn(string name, string password, bool mayFound, IPAddress address, string device)
    {
        var id = IdOf(name);
        var now = time.GetUtcNow().ToUnixTimeSeconds();
        if (Find(id) is not { } known)
        {
            return mayFound && Found(id, password) ? new(SignInResult.Right, id, AddToken(id)) : new(SignInResult.Unknown);
        }
        if (known.Password.Length == 0)
        {
            // Somebody else may be faster, and then his password counts.
            return Renew(id, password) ? new(SignInResult.Right, id, AddToken(id)) : SignIn(name, password, mayFound, address, device);
        }
        var salt = Convert.ToHexString(known.Salt);
        ((string, IPAddress, string) Guesser, int Free)[] counts = [((salt, address, device), FreeGuesses), ((salt, address, ""), FreeGuessesOfAddress)];
        // No pause is longer. The clock has been set back since.
        if (counts.Any(each => _guesses.GetValueOrDefault(each.Guesser).ClosedUntil is var end && now < end && end <= now + LongestPause))
        {
            return new(SignInResult.TooOften);
        }
        // Counted before it is looked at, so that many guesses at once are no way around the pause.
        foreach (var (guesser, free) in counts)
        {
            var wrong = _guesses.GetValueOrDefault(guesser).Wrong + 1;
            var pause = wrong < free ? 0 : Math.Min(LongestPause, 1 << Math.Min(wrong - free, 20));
            _guesses[guesser] = (wrong, now + pause);
        }
        if (!Secrets.AreEqual(Secrets.HashPassword(password, known.Salt), known.Password))
        {
            return new(SignInResult.Wrong);
        }
        Array.ForEach(counts, each => _guesses.TryRemove(each.Guesser, out _));
        return new(SignInResult.Right, id, AddToken(id));
    }

    public string? NameOf(long account) =>
        database.Read("SELECT id FROM names WHERE account = $1", static row => row.GetString(0), account).FirstOrDefault();

    public string? NameBeside(long account) => NamesBeside(account).FirstOrDefault(name => Find(name) is null);

    public IReadOnlyList<string> StayBeside(long account) => NameOf(account) is { } own && Find(own)!.Salt is var salt
        ? [.. NamesBeside(account).Where(name => Find(name)?.Salt.SequenceEqual(salt) is true)]
        : [];

    // A name that waits for its new password would let in whoever writes one first, and nobody knows of this one yet.
    public bool AddName(long account, long other) => NameBeside(other) is { } name && database.Run(
        "INSERT INTO names (id, salt, password, account) SELECT $1, salt, iif(password = x'', randomblob(32), password), $2 FROM names WHERE account = $3",
        name, account, other) > 0;

    public long? AccountOf(string name) => Find(IdOf(name))?.Account;

    public long? FindAccount(string id, string token) => database.Read(
        "SELECT account FROM names JOIN tokens ON name = id WHERE hash = $1 AND id = $2 AND account IS NOT NULL",
        static row => (long?)row.GetInt64(0), Secrets.Hash(token), id).FirstOrDefault();

    public (long Account, bool IsFirst)? Join(Device device, string id, string token) => database.Together<(long, bool)?>(() =>
    {
        if (database.Read("SELECT 1 FROM tokens WHERE hash = $1 AND name = $2", static _ => true, Secrets.Hash(token), id).Count == 0)
        {
            return null;
        }
        if (Find(id)!.Account is { } account)
        {
            database.Run("UPDATE devices SET account = $2 WHERE id = $1", device.Id, account);
            return (account, account == device.Account);
        }
        var own = device.Account;
        if (NameOf(own) is not null)
        {
            // The device plays for somebody else, who keeps the account.
            own = AddAccount(Get(own).StartVersion);
            database.Run("UPDATE devices SET account = $2 WHERE id = $1", device.Id, own);
        }
        database.Run("UPDATE names SET account = $2 WHERE id = $1", id, own);
        return (own, true);
    });

    public bool SetPassword(string name, string password)
    {
        var id = IdOf(name);
        var salt = Secrets.MakeSalt();
        var hash = Secrets.HashPassword(password, salt);
        return database.Together(() =>
        {
            // What has given way to "mia" is called "mia 2" and has her password, and so her salt.
            const string Names = "(SELECT id FROM names WHERE salt = (SELECT salt FROM names WHERE id = $1))";
            database.Run($"DELETE FROM tokens WHERE name IN {Names}", id);
            database.Run($"DELETE FROM devices WHERE account IN (SELECT account FROM names WHERE id IN {Names})", id);
            return database.Run($"UPDATE names SET salt = $2, password = $3 WHERE id IN {Names}", id, salt, hash) > 0;
        });
    }

    /// <summary>The next password that somebody writes for this name is its new one. Whoever is signed in stays so.</summary>
    /// <returns>False if nobody has this name.</returns>
    public bool AwaitPassword(string name) =>
        database.Run("UPDATE names SET salt = $2, password = x'' WHERE id = $1", IdOf(name), Secrets.MakeSalt()) > 0;

    public IReadOnlyList<string> PlayedNames() => database.Read("SELECT id FROM names WHERE account IS NOT NULL ORDER BY id", static row => row.GetString(0));

    /// <summary>Nobody remembers how they wrote it.</summary>
    private static string IdOf(string name) => name.Trim().ToLowerInvariant();

    private IEnumerable<string> NamesBeside(long account) => NameOf(account) is { } name && name.Length + 2 <= AccountProtocols.LongestName
        ? Enumerable.Range(2, MostBeside).Select(number => $"{name} {number}")
        : [];

    private KnownName? Find(string id) => database.Read(
        "SELECT salt, password, account FROM names WHERE id = $1",
        static row => new KnownName((byte[])row[0], (byte[])row[1], row.IsDBNull(2) ? null : row.GetInt64(2)),
        id).FirstOrDefault();

    /// <returns>False if somebody else was faster.</returns>
    private bool Found(string id, string password)
    {
        var salt = Secrets.MakeSalt();
        return database.Run(
            "INSERT OR IGNORE INTO names (id, salt, password) VALUES ($1, $2, $3)", id, salt, Secrets.HashPassword(password, salt)) > 0;
    }

    /// <returns>False if the name no longer waits for a password.</returns>
    private bool Renew(string id, string password)
    {
        var salt = Secrets.MakeSalt();
        return database.Run(
            "UPDATE names SET salt = $2, password = $3 WHERE id = $1 AND password = x''", id, salt, Secrets.HashPassword(password, salt)) > 0;
    }

    private string AddToken(string id)
    {
        var token = Secrets.Make();
        database.Run("INSERT INTO tokens VALUES ($1, $2)", Secrets.Hash(token), id);
        return token;
    }

    private sealed record KnownName(byte[] Salt, byte[] Password, long? Account);
}
