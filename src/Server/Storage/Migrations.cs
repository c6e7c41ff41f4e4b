/*
 * Brings the database from whatever age it has to the newest one, and refuses files it must not
 * change. The age is SQLite's user_version, the number of steps already taken, and s_steps holds
 * the steps in their order. Database calls CheckAge before it opens the file, then CheckUse if
 * another program works with it, and Run last. Run takes the missing steps in one transaction
 * through TakeSteps. The kind of exception matters to Database: a SqliteException that means
 * damage lets it put the file aside and go on from the good copy, while an InvalidDataException
 * leaves the file where it is.
 */
using System.Globalization;
using Microsoft.Data.Sqlite;

namespace Lumaren.Server.Storage;

/// <summary>How the file has grown. All steps that it lacks happen, or none; what has been published never changes.</summary>
internal static class Migrations
{
    /// <summary>Letters as wide as Japanese ones look like the narrow ones now.</summary>
    public const string NarrowLetters = """
        UPDATE OR IGNORE teams SET looks = (
            WITH RECURSIVE narrow (done, rest) AS (
                SELECT '', looks UNION ALL
                SELECT done || CASE
                    WHEN unicode(rest) BETWEEN 0xFF10 AND 0xFF19 OR unicode(rest) BETWEEN 0xFF41 AND 0xFF5A THEN char(unicode(rest) - 0xFEE0)
                    ELSE substr(rest, 1, 1) END, substr(rest, 2)
                FROM narrow WHERE rest <> '')
            SELECT replace(replace(replace(replace(replace(replace(replace(done, '0', 'o'), '1', 'l'), 'i', 'l'), '3', 'e'), '4', 'a'), '5', 's'), '8', 'b')
            FROM narrow WHERE rest = '')
        WHERE looks GLOB '*[０-９ａ-ｚ]*';
        """;

    /// <summary>Names of values stand apart from the values now. Whoever looked for one read those of others on the way there, however long they were.</summary>
    public const string ValuesApart = """
        CREATE TABLE named_entries (
            account INTEGER NOT NULL REFERENCES accounts ON DELETE CASCADE, category TEXT NOT NULL, key TEXT NOT NULL,
            value TEXT NOT NULL, PRIMARY KEY (account, category, key));
        INSERT INTO named_entries SELECT account, category, key, value FROM entries WHERE account IN (SELECT id FROM accounts);
        DROP TABLE entries;
        ALTER TABLE named_entries RENAME TO entries;
        """;

    /// <summary>
    /// SQLite's general error, for example for a command it can't parse or a table that is there
    /// already. Database.IsDamage counts it as damage too, which is why TakeSteps has to turn it
    /// into something else where the file is sound.
    /// </summary>
    private const int Misunderstood = 1;
    /// <summary>
    /// SQLite's code for a damaged file. Run throws it by itself, so that Database treats missing
    /// tables like a broken page.
    /// </summary>
    private const int Damaged = 11;

    /// <summary>
    /// The place of a step is its age: the one at index 13 leads from age 13 to 14. A new step may
    /// therefore only be added at the end, since one put in between would be skipped by files that
    /// are already past it, and they would take another one twice. Later steps build on earlier
    /// ones: NarrowLetters needs the teams, and ValuesApart copies only entries whose account
    /// exists, because its new table refers to accounts and foreign keys are checked. New columns
    /// need a default where they are NOT NULL, as the tables may have rows by then.
    /// </summary>
    private static readonly string[] s_steps =
    [
        """
        CREATE TABLE accounts (
            id INTEGER PRIMARY KEY AUTOINCREMENT, full_name TEXT NOT NULL DEFAULT '', avatar INTEGER NOT NULL DEFAULT 1,
            frame INTEGER NOT NULL DEFAULT 1, start_version TEXT NOT NULL, is_tester INTEGER NOT NULL DEFAULT 0);
        CREATE TABLE devices (
            id TEXT PRIMARY KEY, secret BLOB NOT NULL UNIQUE, account INTEGER NOT NULL REFERENCES accounts ON DELETE CASCADE,
            run TEXT NOT NULL DEFAULT '', push INTEGER NOT NULL DEFAULT 0);
        CREATE INDEX devices_of_account ON devices (account);
        CREATE TABLE names (
            id TEXT PRIMARY KEY, salt BLOB NOT NULL, password BLOB NOT NULL, account INTEGER REFERENCES accounts ON DELETE CASCADE,
            wrong INTEGER NOT NULL DEFAULT 0, closed_until INTEGER NOT NULL DEFAULT 0);
        CREATE INDEX names_of_account ON names (account);
        CREATE TABLE tokens (hash BLOB PRIMARY KEY, name TEXT NOT NULL REFERENCES names ON DELETE CASCADE);
        CREATE INDEX tokens_of_name ON tokens (name);
        CREATE TABLE copies (
            account INTEGER PRIMARY KEY REFERENCES accounts ON DELETE CASCADE, line TEXT NOT NULL, number INTEGER NOT NULL,
            run TEXT NOT NULL, push INTEGER NOT NULL, device_name TEXT NOT NULL, time TEXT NOT NULL);
        CREATE TABLE entries (
            account INTEGER NOT NULL REFERENCES accounts ON DELETE CASCADE, category TEXT NOT NULL, key TEXT NOT NULL,
            value TEXT NOT NULL, PRIMARY KEY (account, category, key)) WITHOUT ROWID;
        """,
        "ALTER TABLE devices ADD COLUMN ended_run TEXT NOT NULL DEFAULT ''",
        """
        CREATE TABLE mails (
            account INTEGER NOT NULL REFERENCES accounts ON DELETE CASCADE, id INTEGER NOT NULL, kind INTEGER NOT NULL,
            sent_by TEXT NOT NULL, title TEXT NOT NULL, content TEXT NOT NULL, gift TEXT, sent INTEGER NOT NULL, ends INTEGER,
            is_read INTEGER NOT NULL DEFAULT 0, is_claimed INTEGER NOT NULL DEFAULT 0, PRIMARY KEY (account, id)) WITHOUT ROWID;
        """,
        """
        CREATE TABLE economy (
            account INTEGER NOT NULL REFERENCES accounts ON DELETE CASCADE, currency TEXT NOT NULL, day TEXT NOT NULL,
            earned INTEGER NOT NULL, bought INTEGER NOT NULL, bought_by_gems INTEGER NOT NULL, spent INTEGER NOT NULL,
            balance INTEGER NOT NULL, PRIMARY KEY (account, currency, day)) WITHOUT ROWID;
        """,
        """
        ALTER TABLE accounts ADD COLUMN country TEXT NOT NULL DEFAULT '';
        ALTER TABLE mails ADD COLUMN who TEXT NOT NULL DEFAULT '';
        CREATE TABLE teams (
            id INTEGER PRIMARY KEY AUTOINCREMENT, name TEXT NOT NULL, looks TEXT NOT NULL UNIQUE, leader INTEGER NOT NULL,
            logo INTEGER NOT NULL, asks_leader INTEGER NOT NULL, description TEXT NOT NULL, level INTEGER NOT NULL,
            area INTEGER NOT NULL, country TEXT NOT NULL);
        CREATE TABLE members (
            player INTEGER PRIMARY KEY, team INTEGER NOT NULL REFERENCES teams ON DELETE CASCADE, since INTEGER NOT NULL);
        CREATE INDEX members_of_team ON members (team);
        CREATE TABLE removed (
            team INTEGER NOT NULL REFERENCES teams ON DELETE CASCADE, player INTEGER NOT NULL, PRIMARY KEY (team, player)) WITHOUT ROWID;
        CREATE TABLE lines (
            id INTEGER PRIMARY KEY AUTOINCREMENT, team INTEGER NOT NULL REFERENCES teams ON DELETE CASCADE, kind INTEGER NOT NULL,
            player INTEGER NOT NULL, text TEXT NOT NULL, sticker INTEGER NOT NULL, sticker_kind INTEGER NOT NULL,
            time INTEGER NOT NULL, ends INTEGER);
        CREATE INDEX lines_of_team ON lines (team);
        CREATE INDEX lines_of_player ON lines (player);
        CREATE TABLE helps (
            id INTEGER PRIMARY KEY AUTOINCREMENT, line INTEGER NOT NULL, kind INTEGER NOT NULL, player INTEGER NOT NULL,
            time INTEGER NOT NULL, UNIQUE (line, player));
        CREATE INDEX helps_of_player ON helps (player);
        CREATE TABLE waits (
            player INTEGER NOT NULL, kind INTEGER NOT NULL, ends INTEGER NOT NULL, PRIMARY KEY (player, kind)) WITHOUT ROWID;
        """,
        "UPDATE accounts SET full_name = 'Player#' || id WHERE full_name = ''",
        """
        CREATE TABLE choices (
            happening INTEGER NOT NULL, player INTEGER NOT NULL REFERENCES accounts ON DELETE CASCADE, choice INTEGER NOT NULL,
            PRIMARY KEY (happening, player)) WITHOUT ROWID;
        CREATE INDEX choices_of_player ON choices (player);
        """,
        """
        CREATE TABLE boards (
            id INTEGER PRIMARY KEY AUTOINCREMENT, weekend INTEGER NOT NULL, ward INTEGER NOT NULL, level INTEGER NOT NULL,
            seed INTEGER NOT NULL, utc_offset INTEGER NOT NULL);
        CREATE INDEX boards_of_weekend ON boards (weekend, ward);
        CREATE TABLE entrants (
            weekend INTEGER NOT NULL, player INTEGER NOT NULL REFERENCES accounts ON DELETE CASCADE,
            board INTEGER NOT NULL REFERENCES boards ON DELETE CASCADE, has_claimed INTEGER NOT NULL DEFAULT 0, UNIQUE (weekend, player));
        CREATE INDEX entrants_of_board ON entrants (board);
        CREATE INDEX entrants_of_player ON entrants (player);
        CREATE TABLE brought (
            weekend INTEGER NOT NULL, player INTEGER NOT NULL REFERENCES accounts ON DELETE CASCADE, device TEXT NOT NULL,
            total INTEGER NOT NULL, best INTEGER NOT NULL, time INTEGER NOT NULL, PRIMARY KEY (weekend, player, device)) WITHOUT ROWID;
        CREATE INDEX brought_of_player ON brought (player);
        """,
        "ALTER TABLE teams ADD COLUMN village INTEGER NOT NULL DEFAULT 0",
        "ALTER TABLE teams ADD COLUMN lived_until INTEGER NOT NULL DEFAULT 0",
        NarrowLetters,
        """
        ALTER TABLE lines ADD COLUMN is_paid INTEGER NOT NULL DEFAULT 0;
        ALTER TABLE waits ADD COLUMN is_paid INTEGER NOT NULL DEFAULT 0;
        """,
        "ALTER TABLE copies ADD COLUMN is_deed INTEGER NOT NULL DEFAULT 0",
        ValuesApart,
    ];

    /// <summary>Looks at a file without touching it.</summary>
    public static void CheckAge(string path)
    {
        // An age equal to the number of steps is fine, a higher one is not. This happens before
        // SQLite opens the file, since opening alone may already write to it.
        if (DatabaseFile.Version(path) > s_steps.Length)
        {
            throw TooNew(path);
        }
    }

    /// <summary>An older server that works with the file could write nothing more after another step.</summary>
    public static void CheckUse(Database database)
    {
        // The program that has the file open would have taken all steps it knows, so a lower age
        // means that it is older. If this passes, Run finds no step left to take. A higher age is
        // left to Run as well.
        if (Done(database) < s_steps.Length)
        {
            throw new InvalidDataException("An older Lumaren is open and uses these accounts. Close it, then try again.");
        }
    }

    /// <exception cref="InvalidDataException">A newer server has written the file, or a step is wrong. It stays as it is.</exception>
    public static void Run(Database database)
    {
        // Asked once more through the connection, which also sees what stands only in the journal.
        // A database in memory has not gone through CheckAge at all.
        if (Done(database) > s_steps.Length)
        {
            throw TooNew("The database");
        }
        // A new file has age 0 and may lack the tables. From age 1 on the first step has made
        // accounts, so without it something was lost.
        if (Done(database) > 0 && database.Read("SELECT 1 FROM sqlite_master WHERE name = 'accounts'", static _ => true).Count == 0)
        {
            // A file that was cut off in its first lines looks like an empty one.
            throw new SqliteException("The tables are missing.", Damaged);
        }
        if (Done(database) < s_steps.Length)
        {
            // A slow disk takes long for whatever is to be safe, and the first start waits for all steps.
            database.Together(() => TakeSteps(database));
        }
    }

    /// <summary>
    /// Must run within Together. The age is part of the database, so a rollback takes it back along
    /// with the tables, and the two can't disagree.
    /// </summary>
    private static void TakeSteps(Database database)
    {
        // A file of age 12 takes the steps at index 12 and 13; a new one begins at index 0.
        for (var step = Done(database); step < s_steps.Length; step++)
        {
            // In the first step a general error goes on unchanged, and Database takes it for
            // damage. In a later one it becomes an InvalidDataException, so that a mistake in a
            // step does not cost players a sound file. Other errors, such as a full disk, pass
            // through in any step.
            try
            {
                database.Run(s_steps[step]);
                database.Run(string.Create(CultureInfo.InvariantCulture, $"PRAGMA user_version = {step + 1}"));
            }
            // A file without an age may have lost it, and have all tables already.
            catch (SqliteException wrong) when (wrong.SqliteErrorCode == Misunderstood && step > 0)
            {
                throw new InvalidDataException($"Step {step + 1} of the server's file is wrong: {wrong.Message}", wrong);
            }
        }
    }

    /// <summary>
    /// Database.TryBegin does not catch this kind of exception, so the newer file is neither put
    /// aside nor replaced by the good copy.
    /// </summary>
    private static InvalidDataException TooNew(string what) =>
        new($"{what} was written by a newer version of the server and stays as it is.");

    /// <summary>
    /// SQLite answers with exactly one row, which is 0 for a file that has never been given an age.
    /// </summary>
    private static int Done(Database database) => database.Read("PRAGMA user_version", static row => row.GetInt32(0))[0];
}
