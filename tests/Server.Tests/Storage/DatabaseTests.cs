/*
 * Checks what Database does with a file that is damaged, outdated or in use by another process,
 * and what single migrations do to the data. A test founds a team or pushes gems through a running
 * server, works on the files inside Restart while no server has them open, and then asks the new
 * server for the same data. The number in user_version tells how many steps a file has behind it,
 * and server.db.good is the copy that a damaged file is replaced by.
 */
using System.Diagnostics;
using Lumaren.Server.Storage;

namespace Lumaren.Server.Tests.Storage;

public sealed class DatabaseTests : RunningServer
{
    /// <summary>
    /// The property hides the class of the same name here, which is why that one is written out in
    /// full.
    /// </summary>
    private string Path => System.IO.Path.Combine(Folder, "server.db");

    [Fact]
    public async Task A_wrong_step_ends_the_server_and_costs_nobody_anything()
    {
        await Found("Owls");
        await Restart(() =>
        {
            // A step that was done already fails again as one with a typing error does.
            var age = Run("PRAGMA user_version");
            // Set back to 1, the file is given steps that it already has, and they fail on what is
            // there.
            Run("PRAGMA user_version = 1");
            var copy = File.ReadAllBytes(Path + ".good");
            // Somebody may start a failing server again and again. No attempt may touch the good
            // copy or leave half a step behind.
            for (var start = 0; start < 3; start++)
            {
                Assert.StartsWith("Step ", Assert.Throws<InvalidDataException>(() => new Database(Folder)).Message, StringComparison.Ordinal);
            }
            Assert.Equal(copy, File.ReadAllBytes(Path + ".good"));
            // With its true age back the file must open as before. Without this line Restart
            // itself would fail.
            Run($"PRAGMA user_version = {age}");
        });
        Assert.Equal("Owls", await Team());
    }

    [Fact]
    public async Task A_file_that_is_damaged_after_the_evening_costs_nothing_of_it()
    {
        await Found("Owls");
        // No day has passed on the clock, so the team can only come from the copy that is made
        // when the server ends.
        await Restart(Damage);
        Assert.Equal("Owls", await Team());
    }

    [Fact]
    public async Task A_damaged_file_that_somebody_uses_is_not_replaced_by_others()
    {
        await Found("Owls");
        await Restart(() =>
        {
            Damage();
            var (file, copy) = (File.ReadAllBytes(Path), File.ReadAllBytes(Path + ".good"));
            // With isInUse the file belongs to a running server, so damage is reported and not
            // repaired. The same goes for a file that is not there: none may be created in its
            // place.
            Assert.Throws<InvalidDataException>(() => new Database(Folder, isInUse: true));
            Assert.Equal(file, File.ReadAllBytes(Path));
            File.Delete(Path);
            Assert.Throws<InvalidDataException>(() => new Database(Folder, isInUse: true));
            Assert.False(File.Exists(Path));
            Assert.Equal(copy, File.ReadAllBytes(Path + ".good"));
        });
        Assert.Equal("Owls", await Team());
    }

    /// <summary>It could write nothing more into tables that it does not know.</summary>
    [Fact]
    public async Task A_file_that_an_older_server_uses_stays_as_it_is()
    {
        await Found("Owls");
        await Restart(() =>
        {
            var age = Run("PRAGMA user_version");
            Run("PRAGMA user_version = 1");
            Assert.StartsWith("An older ", Assert.Throws<InvalidDataException>(() => new Database(Folder, isInUse: true)).Message, StringComparison.Ordinal);
            // The steps must not have been run, as the server that uses the file knows only the
            // old tables. SQLite returns a long, hence the conversion.
            Assert.Equal(1, Convert.ToInt32(Run("PRAGMA user_version"), System.Globalization.CultureInfo.InvariantCulture));
            Run($"PRAGMA user_version = {age}");
        });
        Assert.Equal("Owls", await Team());
    }

    [Fact]
    public async Task Teams_that_were_founded_with_wide_letters_are_found_by_narrow_ones()
    {
        await Found("Ｏｗｌｓ １５");
        await Restart(() =>
        {
            // Searches go by this column, while the name keeps the letters that the founder typed.
            Run("UPDATE teams SET looks = 'ｏｗｌｓ１５'");
            // Run by hand, as the age of the file says that the step is done.
            Run(Migrations.NarrowLetters);
        });
        var found = (await Device("a").Ask("team_search", form: ("name", "owls 15")))["data"]!.AsArray();
        Assert.Equal("Ｏｗｌｓ １５", (string?)Assert.Single(found)!["name"]);
    }

    [Fact]
    public async Task Nobody_waits_for_the_long_values_of_others()
    {
        await Device("a").LogIn();
        await Device("a").PushAll(5);
        await Restart(() =>
        {
            // Builds the table in which the values lie inside the tree of the keys. Each of the
            // 101 accounts then gets a note of a million letters, since hex writes two for each of
            // the 500,000 bytes, and a search has to find its way past them.
            Run("""
                CREATE TABLE old (account INTEGER, category TEXT, key TEXT, value TEXT, PRIMARY KEY (account, category, key)) WITHOUT ROWID;
                INSERT INTO old SELECT * FROM entries;
                DROP TABLE entries;
                ALTER TABLE old RENAME TO entries;
                WITH RECURSIVE strangers (number) AS (SELECT 1 UNION ALL SELECT number + 1 FROM strangers WHERE number < 100)
                INSERT INTO accounts (start_version) SELECT '' FROM strangers;
                INSERT INTO entries SELECT id, 'common_s', 'note', hex(zeroblob(500000)) FROM accounts;
                """);
            Run(Migrations.ValuesApart);
        });
        var shortest = TimeSpan.MaxValue;
        for (var look = 0; look < 3000; look++)
        {
            var begin = Stopwatch.GetTimestamp();
            // This also shows that the step has carried the values over unchanged.
            Assert.Equal(["5"], Server.Database!.Read("SELECT value FROM entries WHERE account = 1 AND category = 'currency_i' AND key = 'player_gem'", static row => row.GetString(0)));
            shortest = TimeSpan.FromTicks(Math.Min(shortest.Ticks, Stopwatch.GetElapsedTime(begin).Ticks));
        }
        // Each took about a millisecond. What else the computer does makes some of them longer, but never all.
        Assert.InRange(shortest.TotalMilliseconds, 0, 0.2);
    }

    private async Task Found(string team)
    {
        await Device("a").LogIn();
        // Two objects with the same id and secret are one device to the server, so the login above
        // holds for this request.
        Assert.Equal("0", (string?)(await Device("a").Ask("team_create", form: ("team_name", team)))["status"]);
    }

    private async Task<string?> Team() => (string?)(await Device("a").Ask("team_me"))["data"]!["team_info"]!["name"];

    private object? Run(string sql)
    {
        // A connection of its own, closed before Run returns, so that the next Database or server
        // finds the file free.
        using var file = Database.Open(Path);
        using var command = file.CreateCommand();
        command.CommandText = sql;
        return command.ExecuteScalar();
    }

    /// <summary>
    /// 600 bytes still contain the whole SQLite header of 100, so the file begins like a sound
    /// database and breaks off after that.
    /// </summary>
    private void Damage() => File.WriteAllBytes(Path, File.ReadAllBytes(Path)[..600]);
}
