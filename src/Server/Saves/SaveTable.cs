/*
 * Keeps an account's progress in two tables, a row in copies that names its newest revision and a
 * row in entries for each value, and decides whether a push may change them. Push runs Take as one
 * transaction: it weighs the game's footing against the stored copy, lets Write change the
 * entries, and then renews the row in copies where that is due. A hospital that is to be replaced
 * first moves to an account of its own through MoveAway, and Keep decides whether it stays there.
 * Only _unmeasured lives in memory, and Write alone changes it.
 */
using Lumaren.Server.Accounts;
using Lumaren.Server.Protocols;
using Lumaren.Server.Storage;

namespace Lumaren.Server.Saves;

/// <summary>The saves in the server's file.</summary>
internal sealed class SaveTable(Database database, IAccounts accounts, TimeProvider time) : ISaves
{
    /// <summary>Many times a full-grown save. More would not fit into one request.</summary>
    private const int Largest = 1 << 20;

    /// <summary>Names of values are far shorter. Everybody's are read on the way to one of them.</summary>
    private const int LongestName = 300;

    /// <summary>A full-grown save has some thousand values. Everybody else waits while they are written or read.</summary>
    private const int MostValues = 20_000;

    /// <summary>So much may be written before a save is measured again, which takes as long as the whole push.</summary>
    private const int LargestUnmeasured = 64 << 10;

    /// <summary>Each lesson would leave thirty hospitals behind otherwise.</summary>
    private const int LastFirstLevel = 5;

    /// <summary>
    /// Characters written for an account since its save was last measured, at most
    /// LargestUnmeasured. A push that is rolled back does not take its share out again.
    /// </summary>
    private readonly Dictionary<long, int> _unmeasured = [];

    /// <summary>
    /// Both reads happen together, so that no push can put new values beside an old revision.
    /// </summary>
    public FullCopy? Read(long account) => database.Together(() => Find(account) is { } copy ? new FullCopy(copy, Content(account)) : null);

    public string? Read(long account, string category, string key) => database.Read(
        "SELECT value FROM entries WHERE account = $1 AND category = $2 AND key = $3", static row => row.GetString(0), account, category, key).FirstOrDefault();

    public void EndRun(Device device, string run) => database.Run("UPDATE devices SET ended_run = $2 WHERE id = $1", device.Id, run);

    public PushAnswer Push(Device device, Footing footing, SaveChanges changes, string deviceName)
    {
        // Each list counts by itself: 20,000 new and 20,000 deleted values pass, 20,001 of either
        // do not.
        if (Math.Max(changes.Set.Count, changes.Deleted.Count) > MostValues)
        {
            return new(PushResult.TooLarge);
        }
        // If Write finds the save too large, its exception ends the transaction without a commit.
        // The entries, the device's last push and a hospital already moved away are then as
        // before.
        try
        {
            return database.Together(() => Take(device, footing, changes, deviceName));
        }
        catch (InvalidDataException)
        {
            return new(PushResult.TooLarge);
        }
    }

    /// <summary>
    /// The value is JSON: a plain 6 is read, a missing or quoted one counts as not worth keeping.
    /// Level 5 is not enough, 6 is.
    /// </summary>
    public bool IsWorthKeeping(long account) => int.TryParse(Read(account, "world1_i", "level"), out var level) && level > LastFirstLevel;

    // Whoever has lost his name for a moment has brought an older copy of the same hospital.
    public bool Keep(long account, long other) =>
        IsWorthKeeping(account) && Find(account)?.History.Meets(Find(other)!.History) is false && accounts.AddName(account, other);

    public void Delete(long account) => database.Together(() =>
    {
        database.Run("DELETE FROM entries WHERE account = $1", account);
        database.Run("DELETE FROM copies WHERE account = $1", account);
    });

    private PushAnswer Take(Device device, Footing footing, SaveChanges changes, string deviceName)
    {
        var copy = Find(device.Account);
        if (IsOvertaken(device, footing))
        {
            return new(PushResult.Overtaken);
        }
        if (copy is not null && !footing.IsOnNewest(copy))
        {
            return footing.IsBehind(copy) ? new(PushResult.Behind) : new(PushResult.Apart, Other: new(copy, Content(device.Account)));
        }
        // Without a copy the comparison gives null, which is not true either, so an account's
        // first push must be a whole save.
        if (!changes.IsAll && copy?.History.Holds(footing.History) is not true)
        {
            return new(PushResult.NeedsAll);
        }
        // This comes before Write, which would delete or overwrite the entries that are to move.
        if (copy is not null && footing.History.Replaces(copy.History))
        {
            MoveAway(device.Account);
        }
        Write(device.Account, changes);
        // IsOvertaken compares later pushes with these two. After push 7 of a run, push 6 is
        // refused, while 7 itself may come again.
        database.Run("UPDATE devices SET run = $2, push = $3 WHERE id = $1", device.Id, footing.Run, footing.Last);
        if (copy is null || footing.HasPlayed || !copy.History.Holds(footing.History))
        {
            var history = (copy?.History ?? History.Read(Secrets.Make()[..16] + ".0")).With(footing.History);
            var now = time.GetUtcNow().UtcDateTime;
            // Without a last deed the comparison is false, and the server's time is taken, as it
            // is for a deed that lies ahead of the server's clock.
            var date = footing.LastDeed < now ? footing.LastDeed.Value : now;
            copy = new(
                footing.HasPlayed ? history.Next() : history, footing.Run, footing.Last, deviceName, date.Exact(), IsDeed: footing.LastDeed is not null);
            // The line may hold dots itself, as after GoodCopy.TryPutBack, so only the last one
            // parts it from the number: "ab.4 cd.7" becomes "ab.4 cd" and "7". Find joins them
            // again.
            var number = copy.Revision.LastIndexOf('.') + 1;
            // The values go by position, so another column in copies must be added here and in
            // MoveAway too.
            database.Run(
                "INSERT OR REPLACE INTO copies VALUES ($1, $2, $3, $4, $5, $6, $7, $8)",
                device.Account, copy.Revision[..(number - 1)], copy.Revision[number..], copy.Run, copy.Push, copy.DeviceName, copy.Time, copy.IsDeed);
        }
        return new(PushResult.Taken, copy);
    }

    /// <summary>It gets a line of its own. Otherwise the hospital that comes now would be taken for what has become of it.</summary>
    private void MoveAway(long account)
    {
        var own = accounts.AddLike(account);
        database.Run("UPDATE entries SET account = $2 WHERE account = $1", account, own);
        // The row of the first account stays for now, because Keep compares the histories of both.
        database.Run(
            "INSERT INTO copies SELECT $2, $3, 1, run, push, device_name, time, is_deed FROM copies WHERE account = $1", account, own, Secrets.Make()[..16]);
        if (!Keep(own, account))
        {
            accounts.Delete(own);
        }
    }

    private Copy? Find(long account) => database.Read(
        "SELECT line || '.' || number, run, push, device_name, time, is_deed FROM copies WHERE account = $1",
        static row => new Copy(History.Read(row.GetString(0)), row.GetString(1), row.GetInt64(2), row.GetString(3), row.GetString(4), row.GetBoolean(5)),
        account).FirstOrDefault();

    private Dictionary<string, Dictionary<string, string>> Content(long account) => database.Read(
            "SELECT category, key, value FROM entries WHERE account = $1",
            static row => (Category: row.GetString(0), Key: row.GetString(1), Value: row.GetString(2)),
            account)
        .GroupBy(static entry => entry.Category)
        .ToDictionary(static group => group.Key, static group => group.ToDictionary(static each => each.Key, static each => each.Value));

    /// <summary>A push that was long on its way would bring old values back.</summary>
    private bool IsOvertaken(Device device, Footing footing) => database.Read(
        "SELECT 1 FROM devices WHERE id = $1 AND (run = $2 AND push > $3 OR ended_run = $2 AND $2 <> '')", static _ => true, device.Id, footing.Run, footing.Last).Count > 0;

    private void Write(long account, SaveChanges changes)
    {
        if (changes.IsAll)
        {
            database.Run("DELETE FROM entries WHERE account = $1", account);
        }
        foreach (var (category, key, value) in changes.Set)
        {
            if (category.Length + key.Length > LongestName)
            {
                throw new InvalidDataException("No value has so long a name.");
            }
            database.Run("INSERT OR REPLACE INTO entries VALUES ($1, $2, $3, $4)", account, category, key, value);
            _unmeasured[account] = Math.Min(LargestUnmeasured, _unmeasured.GetValueOrDefault(account) + category.Length + key.Length + value.Length);
        }
        // Deletions come last, so a value that is both set and deleted is gone.
        foreach (var (category, key) in changes.Deleted)
        {
            database.Run("DELETE FROM entries WHERE account = $1 AND category = $2 AND key = $3", account, category, key);
        }
        // After 60,000 characters nothing is measured yet. Another 10,000 reach the limit of
        // 65,536, and the whole save is counted, in bytes this time.
        if (_unmeasured.GetValueOrDefault(account) < LargestUnmeasured)
        {
            return;
        }
        var (count, size) = database.Read(
            "SELECT count(*), coalesce(sum(octet_length(category) + octet_length(key) + octet_length(value)), 0) FROM entries WHERE account = $1",
            static row => (row.GetInt32(0), row.GetInt64(1)), account)[0];
        if (count > MostValues || size > Largest)
        {
            throw new InvalidDataException("This save is too large.");
        }
        // Only a save that has passed starts again from zero. After one that was too large, the
        // next push is measured as well.
        _unmeasured.Remove(account);
    }
}
