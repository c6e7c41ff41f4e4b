/*
 * Tests PreferenceFile on real folders and with real processes: values must outlast closing,
 * killing, damage, deleted files and disks that refuse to be written. A typical case opens a file
 * in its own temporary folder, changes it, disposes it, harms or copies what lies on the disk, and
 * opens it again to compare. Disposing has to come before the next opening, because a folder
 * admits one open PreferenceFile at a time. What Log reports gathers in _log, so a case can also
 * tell whether a rescue was announced. The kill tests start WritingGame as a separate process and
 * follow it through its output.
 */
using System.Collections.Concurrent;
using System.Diagnostics;
using System.Globalization;
using System.Text;
using Microsoft.Data.Sqlite;

namespace Lumaren.Engine.Tests;

public sealed class PreferenceFileTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each case, so no case sees the folder or the log of another.
    /// </summary>
    private readonly string _folder = Directory.CreateTempSubdirectory("lumaren-").FullName;
    private readonly List<string> _log = [];

    /// <summary>
    /// The event is static and would go on calling this instance after its case, so Dispose takes
    /// the handler off again.
    /// </summary>
    public PreferenceFileTests() => Log.Written += Write;

    public void Dispose()
    {
        Log.Written -= Write;
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void Values_are_there_again_in_the_next_game()
    {
        using (var file = new PreferenceFile(_folder))
        {
            file.Set("coins", "120");
            file.Set("speed", "1.5");
            file.Set("name", "Zoë \"Z\"\n");
            file.Set("gone", "1");
            file.Delete("gone");
        }
        using (var file = new PreferenceFile(_folder))
        {
            Assert.Equal((120, 1.5f), (file.GetInt("coins", 0), file.GetFloat("speed", 0)));
            Assert.Equal("Zoë \"Z\"\n", file.GetText("name", ""));
            Assert.Equal((false, 7), (file.Has("gone"), file.GetInt("gone", 7)));
            // DeleteAll must reach the disk too, without sweeping away the Set that follows it:
            // the third opening finds new but no coins.
            file.DeleteAll();
            file.Set("new", "1");
        }
        using var last = new PreferenceFile(_folder);
        Assert.Equal((false, true), (last.Has("coins"), last.Has("new")));
        Assert.Empty(_log);
    }

    /// <summary>LUMAREN_KILLS sets how often; several games die side by side, each again and again on the same file.</summary>
    [Fact]
    public void Nothing_that_was_written_is_lost_when_the_game_is_killed()
    {
        // With the default of 20, each of the four players dies 20 / 4 = 5 times. The integer
        // division drops a remainder, so 22 gives 5 as well.
        var kills = int.Parse(Environment.GetEnvironmentVariable("LUMAREN_KILLS") ?? "20", CultureInfo.InvariantCulture);
        var moments = new ConcurrentBag<int>();
        Parallel.For(0, 4, player =>
        {
            for (var i = 0; i < kills / 4; i++)
            {
                moments.Add(WriteUntilKilled(Path.Combine(_folder, $"{player}")));
            }
        });
        // Kills that all fell at the same count would prove little: of 20, more than 20 / 5 = 4
        // different last numbers are needed.
        Assert.True(moments.Distinct().Count() > kills / 5, "The games were not killed while they wrote.");
        Assert.Empty(_log);
    }

    [Fact]
    public void A_second_game_is_refused_until_the_first_has_ended_or_was_killed()
    {
        using (new PreferenceFile(_folder))
        {
            Assert.Throws<FolderInUseException>(() => new PreferenceFile(_folder));
        }
        using (var killed = WritingGame.Start(_folder, "count"))
        {
            // The first line comes only after the other process has opened the folder and set its
            // first values, so the refusal below does not depend on how fast it starts.
            killed.StandardOutput.ReadLine();
            Assert.Throws<FolderInUseException>(() => new PreferenceFile(_folder));
            killed.Kill();
            // Kill does not wait for the process to end, and until then the folder may still be
            // taken.
            killed.WaitForExit();
        }
        using var file = new PreferenceFile(_folder);
        Assert.True(file.GetInt("count1", 0) > 0);
    }

    /// <summary>With the first values that come safely to the disk a good copy is made, which can be seen.</summary>
    [Fact]
    public void Played_time_leaves_the_disk_alone_for_a_while_and_deeds_do_not_wait_for_it()
    {
        var copy = Path.Combine(_folder, "preferences.db.good");
        using var file = new PreferenceFile(_folder);
        // What is set inside WriteAtLeisure may wait, so for two seconds no good copy must appear.
        // The plain Set afterwards has to bring one within six.
        file.WriteAtLeisure(() => file.Set("seconds", "1"));
        Assert.False(SpinWait.SpinUntil(() => File.Exists(copy), TimeSpan.FromSeconds(2)));
        file.Set("coins", "120");
        Assert.True(SpinWait.SpinUntil(() => File.Exists(copy), TimeSpan.FromSeconds(6)));
    }

    /// <summary>A folder in the place of the lock stands for a disk that is full or read-only.</summary>
    [Fact]
    public void Where_nothing_can_be_written_progress_is_read_and_kept_as_soon_as_possible()
    {
        var (played, disk) = (Path.Combine(_folder, "played"), Path.Combine(_folder, "disk"));
        // A directory cannot be opened as a file, so the lock cannot be had until it is deleted.
        var obstacle = Directory.CreateDirectory(Path.Combine(disk, "lumaren.lock"));
        using (var file = new PreferenceFile(played))
        {
            file.Set("coins", "120");
            // As a killed game leaves them, with the newest in the journal.
            File.Copy(Path.Combine(played, "preferences.db"), Path.Combine(disk, "preferences.db"));
            File.Copy(Path.Combine(played, "preferences.db-wal"), Path.Combine(disk, "preferences.db-wal"));
        }
        using (var file = new PreferenceFile(disk))
        {
            Assert.Equal((120, false), (file.GetInt("coins", 0), file.IsKept));
            file.Set("coins", "130");
            Assert.Single(_log);
            obstacle.Delete();
            // Each try writes a new number until IsKept turns true. The coins are not set again,
            // so their 130 from the time without a disk must be carried over.
            var tries = 0;
            Assert.True(SpinWait.SpinUntil(() => IsKeptAfterNextWrite(file, ++tries), TimeSpan.FromSeconds(30)));
        }
        using var next = new PreferenceFile(disk);
        Assert.Equal((130, true), (next.GetInt("coins", 0), next.IsKept));

        static bool IsKeptAfterNextWrite(PreferenceFile file, int number)
        {
            file.Set("seconds", number.ToString(CultureInfo.InvariantCulture));
            return file.IsKept;
        }
    }

    /// <summary>As a virus scanner or a backup does, while a killed game's newest progress stands beside an older good copy.</summary>
    [Theory]
    [InlineData("preferences.db")]
    [InlineData("preferences.db-wal")]
    public async Task Progress_that_another_program_keeps_to_itself_for_a_moment_is_awaited(string held)
    {
        var (played, next) = (Path.Combine(_folder, "played"), Path.Combine(_folder, "next"));
        Directory.CreateDirectory(next);
        using (var file = new PreferenceFile(played))
        {
            file.Set("coins", "120");
        }
        // The closed game left a good copy with 120. The database and journal copied during the
        // second game hold 130, so the value found at the end tells which of them was used.
        File.Copy(Path.Combine(played, "preferences.db.good"), Path.Combine(next, "preferences.db.good"));
        using (var file = new PreferenceFile(played))
        {
            file.Set("coins", "130");
            File.Copy(Path.Combine(played, "preferences.db"), Path.Combine(next, "preferences.db"));
            File.Copy(Path.Combine(played, "preferences.db-wal"), Path.Combine(next, "preferences.db-wal"));
        }
        var scan = new FileStream(Path.Combine(next, held), FileMode.Open, FileAccess.Read, FileShare.None);
        // The constructor blocks while it waits, so it runs on another thread. After half a second
        // it must still be waiting, and not have fallen back to the older copy.
        var opening = Task.Run(() => new PreferenceFile(next));
        await Task.WhenAny(opening, Task.Delay(TimeSpan.FromSeconds(0.5)));
        Assert.False(opening.IsCompleted);
        scan.Dispose();
        using var found = await opening;
        Assert.Equal((130, true), (found.GetInt("coins", 0), found.IsKept));
        Assert.Empty(_log);
    }

    /// <summary>A link in the place of the file by which connections share memory stands for a disk that has none: nobody follows it.</summary>
    [Fact]
    public void Progress_is_kept_on_disks_without_shared_memory()
    {
        if (!OperatingSystem.IsLinux())
        {
            return;
        }
        using (var file = new PreferenceFile(_folder))
        {
            file.Set("coins", "120");
        }
        var obstacle = File.CreateSymbolicLink(Path.Combine(_folder, "preferences.db-shm"), Path.Combine(_folder, "nowhere"));
        using (var file = new PreferenceFile(_folder))
        {
            Assert.Equal((120, true), (file.GetInt("coins", 0), file.IsKept));
            file.Set("coins", "130");
            Assert.True(file.IsKept);
        }
        obstacle.Delete();
        // With the link gone, what was written without shared memory must be readable in the
        // ordinary way.
        using var elsewhere = new PreferenceFile(_folder);
        Assert.Equal(130, elsewhere.GetInt("coins", 0));
        Assert.Empty(_log);
    }

    [Fact]
    public void Without_any_folder_the_game_plays_on()
    {
        // A file cannot hold a folder, so the path cannot even be created. Values then live in
        // memory alone, and IsKept says so.
        var notAFolder = Path.Combine(_folder, "file");
        File.WriteAllText(notAFolder, "");
        using var file = new PreferenceFile(Path.Combine(notAFolder, "inside"));
        file.Set("coins", "120");
        Assert.Equal((120, false), (file.GetInt("coins", 0), file.IsKept));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Files_that_are_deleted_while_the_game_runs_cost_nothing(bool playsOn)
    {
        if (OperatingSystem.IsWindows())
        {
            // There, nobody can do that to an open file.
            return;
        }
        using (var file = new PreferenceFile(_folder))
        {
            file.Set("coins", "120");
            Directory.Delete(_folder, recursive: true);
            if (playsOn)
            {
                // This write has to bring the deleted files back at once, with the older coins in
                // them. Without it closing has to do so, and level is found at its default of 0.
                file.Set("level", "2");
                Assert.True(File.Exists(Path.Combine(_folder, "preferences.db")));
            }
        }
        using var next = new PreferenceFile(_folder);
        Assert.Equal((120, playsOn ? 2 : 0), (next.GetInt("coins", 0), next.GetInt("level", 0)));
    }

    [Fact]
    public void A_good_copy_that_is_damaged_too_is_put_aside_and_an_empty_save_begins()
    {
        var path = Path.Combine(_folder, "preferences.db");
        using (var file = new PreferenceFile(_folder))
        {
            file.Set("coins", "120");
        }
        // With both files spoilt nothing can be rescued: coins falls to its default of 0, yet the
        // new save counts as kept.
        File.WriteAllText(path, "Not a database at all, but long enough to be taken for one.");
        File.WriteAllText(path + ".good", "Nor is this.");
        using (var file = new PreferenceFile(_folder))
        {
            Assert.Equal((0, true), (file.GetInt("coins", 0), file.IsKept));
            file.Set("coins", "5");
        }
        // The content proves that it was the good copy that got this name.
        Assert.Equal("Nor is this.", File.ReadAllText(path + ".damaged2"));
        using var next = new PreferenceFile(_folder);
        Assert.Equal(5, next.GetInt("coins", 0));
        Assert.Single(_log);
    }

    [Fact]
    public void What_broken_off_writes_left_behind_is_cleared_away_and_nothing_else()
    {
        Directory.CreateDirectory(Path.Combine(_folder, "Database.77.new", "Database"));
        // The name song.new ends like the leftovers but has no number in it, and it has to stay.
        foreach (var name in (string[])["GDPR.123.new", "preferences.db.good123", "song.new", "preferences.db.good"])
        {
            File.WriteAllText(Path.Combine(_folder, name), "");
        }
        using var file = new PreferenceFile(_folder);
        var left = Directory.GetFileSystemEntries(_folder).Select(Path.GetFileName).ToList();
        Assert.Contains("song.new", left);
        Assert.DoesNotContain(left, static name => name!.Contains("123") || name.Contains("77"));
    }

    [Theory]
    [InlineData("overwritten")]
    [InlineData("zeroed")]
    [InlineData("cut")]
    [InlineData("shortened")]
    [InlineData("emptied")]
    [InlineData("deleted")]
    [InlineData("swapped")]
    public void A_damaged_file_is_put_aside_and_the_last_good_copy_taken(string how)
    {
        var path = Path.Combine(_folder, "preferences.db");
        using (var file = new PreferenceFile(_folder))
        {
            // 200 values of 200 characters take at least 40,000 bytes, so the overwritten stretch
            // from byte 5,000 to 25,000 lies well inside the file.
            for (var i = 0; i < 200; i++)
            {
                file.Set($"level{i}", new string('x', 200));
            }
        }
        var content = File.ReadAllBytes(path);
        switch (how)
        {
            case "overwritten":
                content.AsSpan(5000, 20000).Fill(0xA5);
                File.WriteAllBytes(path, content);
                break;
            case "zeroed":
                File.WriteAllBytes(path, new byte[content.Length]);
                break;
            case "deleted":
                File.Delete(path);
                break;
            case "swapped":
                // This leaves a valid database whose table has other columns, so a check of the
                // file format alone would not notice. Pooling is off so that disposing really
                // closes the file before the next opening.
                using (var other = new SqliteConnection($"Data Source={path};Pooling=False"))
                {
                    other.Open();
                    using var change = other.CreateCommand();
                    change.CommandText = "DROP TABLE preferences; CREATE TABLE preferences (song TEXT)";
                    change.ExecuteNonQuery();
                }
                break;
            default:
                // Of 60,000 bytes, cut would keep 30,000 and shortened 59,900; emptied falls to
                // the last arm and keeps none.
                File.WriteAllBytes(path, content[..(how switch { "cut" => content.Length / 2, "shortened" => content.Length - 100, _ => 0 })]);
                break;
        }
        using (var file = new PreferenceFile(_folder))
        {
            Assert.Equal(200, Enumerable.Range(0, 200).Count(i => file.GetText($"level{i}", "").Length == 200));
            file.Set("level0", "new");
        }
        Assert.Single(_log);
        Assert.Equal(how is not "deleted", File.Exists(path + ".damaged"));
        // The rescue must leave a sound file behind: this opening finds the new value and adds
        // nothing to the log.
        using var next = new PreferenceFile(_folder);
        Assert.Equal("new", next.GetText("level0", ""));
        Assert.Single(_log);
    }

    /// <summary>Handing the same text to a plain file is the measure, so that the machine's own speed does not matter.</summary>
    [Theory]
    [InlineData(200)]
    [InlineData(5000)]
    public void A_write_costs_microseconds(int length)
    {
        const double Most = 50;
        using var file = new PreferenceFile(_folder);
        // A buffer size of 0 turns off the stream's own buffering, so each Write goes to the
        // operating system.
        using var plain = new FileStream(Path.Combine(_folder, "plain"), FileMode.Create, FileAccess.Write, FileShare.None, bufferSize: 0);
        var (times, plainTimes) = (new List<double>(), new List<double>());
        // Each of the 300 keys is set ten times, and never to the text it already has: 300 % 26 =
        // 14, so key0 gets the letter a first and o on its second turn.
        for (var i = 0; i < 3000; i++)
        {
            var text = new string((char)('a' + i % 26), length);
            var bytes = Encoding.UTF8.GetBytes(text);
            times.Add(Measure(() => file.Set($"key{i % 300}", text)));
            plainTimes.Add(Measure(() => plain.Write(bytes)));
        }
        // This is a ratio without a unit: the middle Set may take up to 50 times as long as the
        // middle plain write.
        Assert.InRange(Median(times) / Median(plainTimes), 0, Most);

        static double Measure(Action write)
        {
            var start = Stopwatch.GetTimestamp();
            write();
            return Stopwatch.GetElapsedTime(start).TotalMicroseconds;
        }

        // Other programs on the same machine disturb single writes.
        static double Median(List<double> times) => times.Order().ElementAt(times.Count / 2);
    }

    /// <summary>
    /// Starts a counting game, kills it after a random moment and checks the file against what the
    /// game had printed. Returns the last number printed in full, from which the caller sees how
    /// far apart the kills fell.
    /// </summary>
    private static int WriteUntilKilled(string folder)
    {
        using var game = WritingGame.Start(folder, "count");
        game.StandardOutput.ReadLine();
        Thread.Sleep(Random.Shared.Next(20));
        game.Kill();
        // The last line may have been cut off by the kill.
        var lines = game.StandardOutput.ReadToEnd().Split('\n')[..^1];
        // The 1 was already taken out of the stream by ReadLine, so it is the last certain number
        // when no other full line follows.
        var written = lines is [.., var last] ? int.Parse(last, CultureInfo.InvariantCulture) : 1;
        game.WaitForExit();

        // Beyond what it said it had written, the game may have been at the next number.
        using var file = new PreferenceFile(folder);
        // The value is 5,000 times the letter x and then the number, so trimming leaves the
        // number.
        var save = file.GetText("countSave", "").TrimStart('x');
        Assert.InRange(int.Parse(save, CultureInfo.InvariantCulture), written, written + 1);
        // The game spreads its numbers over seven keys by remainder, so the last seven are all
        // still there. With 10 written, 4 to 10 are checked; only 11, which shares count4 with 4,
        // may already have taken a place.
        for (var number = Math.Max(1, written - 6); number <= written; number++)
        {
            var kept = file.GetInt("count" + number % 7, 0);
            Assert.True(kept == number || kept == written + 1, $"{number} was written, {kept} was found");
        }
        return written;
    }

    private void Write(string level, string text) => _log.Add(text);
}
