/*
 * Checks whose progress wins when devices of one account push, which pushes are refused, and what
 * is left after the files of the server are damaged. Most tests log in, push gems and then read
 * the result back through Gems, which sees what the server would hand to a device with no
 * progress. The damage is done inside Restart, between the end of one server and the start of the
 * next. Two files matter there: server.db and the copy server.db.good, which is renewed when a day
 * passes on Clock and when the server ends in good order.
 */
using System.Text.Json.Nodes;
using Microsoft.Data.Sqlite;

namespace Lumaren.Server.Tests.Saves;

public sealed class SaveTests : RunningServer
{
    /// <summary>Two devices of one account; which copy the second one knows, and what follows.</summary>
    [Theory]
    [InlineData("newest", true, "need_force_push", "taken")]
    [InlineData("newest", false, "need_force_push", "taken")]
    [InlineData("older", false, "need_pull", "need_relogin")]
    [InlineData("older", true, "choice", "show_choice_popup")]
    [InlineData("none", false, "need_pull", "need_relogin")]
    [InlineData("none", true, "choice", "show_choice_popup")]
    [InlineData("foreign.1", false, "choice", "show_choice_popup")]
    public async Task Whose_progress_counts(string known, bool hasPlayed, string login, string push)
    {
        var (one, other) = (Device("a"), Device("b"));
        await one.LogIn();
        await one.Join("Ada", "secret", found: true);
        await one.PushAll(5);
        // The revision of the first copy, with 5 gems. The push after it makes this one "older"
        // and leaves 6 gems on the server.
        var older = one.Revision;
        await one.PushGems(6);
        await other.LogIn();
        await other.Join("Ada", "secret");
        // Any other word is passed on as it stands, so "foreign.1" is a revision that this server
        // never gave out.
        other.Revision = known switch { "newest" => one.Revision, "older" => older, "none" => "", _ => known };

        var welcome = (await other.LogIn(hasPlayed))["data"]!;
        // A login offers the choice with show_choice_popup at 0, whereas the answer to a push does
        // so with 1. Flag gives -1 for a missing entry, so its absence is not mistaken for a
        // choice.
        Assert.Equal(login == "choice", Flag(welcome, "show_choice_popup") == 0);
        Assert.Equal(login == "need_pull", Flag(welcome, "need_pull") == 1);
        Assert.Equal(login == "need_force_push", Flag(welcome, "need_force_push") == 1);

        var revision = other.Revision;
        var answer = await other.PushAll(9, hasPlayed);
        Assert.Equal(push == "taken" ? "0" : "1", (string?)answer["status"]);
        Assert.Equal(push == "need_relogin", Flag(answer["data"]!, "need_relogin") == 1);
        Assert.Equal(push == "show_choice_popup", Flag(answer["data"]!, "show_choice_popup") == 1);
        // What the game writes by itself makes no new revision.
        Assert.Equal(push == "taken" && hasPlayed, other.Revision != revision);
        // With "newest" and no play the 9 gems are stored although the revision stays the same.
        // Where the push is not taken, the 6 gems of the first device remain.
        Assert.Equal(push == "taken" ? 9 : 6, await Gems());
    }

    /// <summary>It comes on the first of March, at noon.</summary>
    [Theory]
    [InlineData("2026/02/27 16:40:30", "2026/02/27 16:40:30")]
    [InlineData("2026/03/01 12:00:30", "2026/03/01 12:00:00")]
    [InlineData("Friday", "2026/03/01 12:00:00")]
    [InlineData(null, "2026/03/01 12:00:00")]
    public async Task A_copy_bears_the_date_of_the_last_deed_in_it_and_that_of_its_arrival_if_nobody_knows_it(string? told, string date)
    {
        var device = Device("a");
        await device.LogIn();
        // A date later than the arrival is cut down to it: 12:00:30 becomes 12:00:00 and still
        // counts as a deed. Text that is no date, or none at all, gives the arrival too, but
        // is_deed is then not 1.
        device.Date = told;
        await device.PushAll(5);
        Clock.Now += TimeSpan.FromDays(1);
        // A day later the game writes without being played. That must not move the date of the
        // copy.
        await device.PushGems(5, hasPlayed: false);
        // Without a revision the login sends the stored copy back, and its date with it.
        device.Revision = "";
        var copy = (await device.LogIn())["data"]!;
        Assert.Equal((date, told != "Friday" && told is not null), ((string?)copy["last_time_sync"], Flag(copy, "is_deed") == 1));
    }

    [Fact]
    public async Task A_push_whose_answer_was_lost_is_no_stranger_and_an_overtaken_one_changes_nothing()
    {
        var device = Device("a");
        await device.LogIn();
        await device.PushAll(1);
        // Kept from before the second push, so that the device can be put back to the state of
        // never having heard its answer.
        var (revision, pushes) = (device.Revision, device.Pushes);
        await device.PushGems(2);
        // The game has not heard of it.
        (device.Revision, device.Pushes) = (revision, device.Pushes with { Unsure = pushes.Unsure });
        // The server knows the unconfirmed push as this device's own, so it asks for the progress
        // instead of offering a choice against it.
        Assert.Equal(1, Flag((await device.LogIn())["data"]!, "need_force_push"));
        Assert.Equal("0", (string?)(await device.PushAll(3))["status"]);

        // It was sent before the login.
        device.Pushes = pushes;
        Assert.Equal("overtaken", (string?)(await device.PushGems(2, hasPlayed: false))["msg"]);
        // The push carried 2 gems and was older than the one with 3, so the 3 must remain.
        Assert.Equal(3, await Gems());
    }

    /// <summary>
    /// The cases go from no JSON at all to a fault deep inside: a list where "ch" needs an object,
    /// and inner JSON that is cut off. In the last one the first category is well formed and the
    /// second has no "ch", and still nothing of the push is taken.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("[]")]
    [InlineData("""{ "currency_i": 5 }""")]
    [InlineData("""{ "currency_i": "{\"ch\":[1]}" }""")]
    [InlineData("""{ "currency_i": { "ch": "{\"player_gem\":" } }""")]
    [InlineData("""{ "currency_i": { "ch": "{}" }, "world1_i": "{}" }""")]
    public async Task What_is_no_save_changes_nothing(string data)
    {
        var device = Device("a");
        await device.LogIn();
        await device.PushAll(5);
        Assert.Equal("form", (string?)(await device.Push(data))["msg"]);
        Assert.Equal(5, await Gems());
    }

    /// <summary>A million letters are allowed. Names take room too.</summary>
    [Theory]
    [InlineData(20_000, 60, "too_large")]
    [InlineData(20_000, 10, "")]
    [InlineData(20_001, 10, "too_large")]
    [InlineData(1, 400, "too_large")]
    public async Task Nobody_fills_the_disk_with_names(int count, int length, string answer)
    {
        var device = Device("a");
        await device.LogIn();
        // Zeros fill each name up to the full length, so number 7 with length 10 is 0000000007 and
        // no two names are the same. 20,000 names of 60 make 1,200,000 letters, which is over the
        // million; with 10 they make 200,000. One name of 400 is refused by itself.
        var names = string.Join(',', Enumerable.Range(0, count).Select(number => $"\\\"{number.ToString("D" + length, null)}\\\":1"));
        // Of the three braces the inner two are the interpolation, and the outer one is text that
        // ends up in the JSON.
        Assert.Equal(answer, (string?)(await device.Push($$"""{ "common_i": { "ch": "{{{names}}}" } }"""))["msg"]);
    }

    [Fact]
    public async Task Nobody_keeps_others_waiting_with_more_values_than_a_save_can_have()
    {
        var device = Device("a");
        await device.LogIn();
        await device.PushAll(5);
        // Deletions count as well, even if they all name the same empty key and there is nothing
        // to delete.
        var gone = string.Join(',', Enumerable.Repeat("\"\"", 20_001));
        Assert.Equal("too_large", (string?)(await device.Push($$"""{ "common_i": { "del": [{{gone}}] } }"""))["msg"]);
        Assert.Equal("", (string?)(await Grow(0))["msg"]);
        // Neither push is too large alone. Together with the one value of PushAll they would make
        // 20,001, one more than a save may have.
        Assert.Equal("too_large", (string?)(await Grow(10_000))["msg"]);
        Assert.Equal(5, await Gems());

        // Starting the second batch at 10,000 gives it new names; the same names again would
        // replace values and not add any.
        Task<JsonNode> Grow(int first) => device.Push(
            $$"""{ "common_i": "{\"ch\":{{{string.Join(',', Enumerable.Range(first, 10_000).Select(static number => $"\\\"{number}\\\":1"))}}} }" }""");
    }

    [Fact]
    public async Task A_full_disk_costs_nothing_that_was_taken()
    {
        var device = Device("a");
        await device.LogIn();
        await device.PushAll(5);
        // SQLite does not go below the present size of the file, so this forbids any further
        // growth. Reading and logging in still work.
        Server.Database!.Run("PRAGMA max_page_count = 1");
        // The gems travel with a note that needs new pages. If the note cannot be stored, the 6
        // gems must not be either, or half of a push would count.
        var large = $$"""{ "common_s": "{\"ch\":{\"note\":\"{{new string('x', 100_000)}}\" } }", "currency_i": "{\"ch\":{\"player_gem\":6} }" }""";
        Assert.Equal("storage", (string?)(await device.Push(large))["msg"]);
        Assert.Equal(5, await Gems());
        Server.Database!.Run("PRAGMA max_page_count = 1000000");
        await device.Push(large);
        // The same push goes through once there is room, and the restart shows that it reached the
        // file.
        await Restart();
        Assert.Equal(6, await Gems());
    }

    [Fact]
    public async Task A_file_from_a_newer_version_stays_untouched()
    {
        await Server.DisposeAsync();
        var file = Path.Combine(Folder, "server.db");
        // Without pooling the file is really let go when the connection is disposed, so that it
        // can be read and opened again below.
        using (var newer = new SqliteConnection($"Data Source={file};Pooling=False"))
        {
            newer.Open();
            using var command = newer.CreateCommand();
            command.CommandText = "PRAGMA user_version = 99";
            command.ExecuteNonQuery();
        }
        // Compared byte for byte: a server that does not know the version must refuse before it
        // writes anything.
        var before = File.ReadAllBytes(file);
        await Assert.ThrowsAsync<InvalidDataException>(() => GameServer.Start(new() { Folder = Folder }));
        Assert.Equal(before, File.ReadAllBytes(file));
        if (!OperatingSystem.IsWindows())
        {
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(file));
        }
        // The base class ends a running server after the test, so one has to be started again, and
        // it could not open the file with version 99.
        File.Delete(file);
        await InitializeAsync();
    }

    [Fact]
    public async Task A_whole_save_leaves_nothing_of_the_one_before()
    {
        var device = Device("a");
        await device.LogIn();
        await device.Push("""{ "currency_i": { "ch": "{\"player_gem\": 5, \"old\": 1 }" }, "world1_i": { "ch": "{\"level\": 7 }" } }""");
        await device.PushAll(6);
        Assert.Equal("""{"currency_i":"{\u0022player_gem\u0022:6}"}""", (string?)(await Device("a").LogIn())["data"]!["all_data"]);
    }

    [Theory]
    [InlineData("another file")]
    [InlineData("cut off")]
    [InlineData("without its age")]
    [InlineData("rubbish")]
    [InlineData("its end is missing")]
    [InlineData("gone")]
    public async Task A_damaged_file_is_replaced_by_its_copy_and_the_games_push_their_progress_again(string damage)
    {
        var (one, other) = (Device("a"), Device("b"));
        await one.LogIn();
        await one.Join("Ada", "secret", found: true);
        await one.PushAll(5);
        await other.LogIn();
        await other.Join("Ada", "secret");
        // Both devices now know the copy with 5 gems, which is also the one that the daily copy
        // will hold.
        other.Revision = one.Revision;
        Assert.Equal("0", (string?)(await one.Ask("team_create", form: ("team_name", "Owls")))["status"]);
        // Each day a copy is made, and this is the last that it has heard.
        Clock.Now += TimeSpan.FromDays(1);
        await one.PushGems(6);
        await Crash(damage);

        // The copy has 5 gems where this device has built on 6, so a push of changes alone has no
        // footing. The server asks for everything.
        Assert.Equal("all", (string?)(await one.PushGems(7))["msg"]);
        Assert.Equal(1, Flag((await one.LogIn())["data"]!, "need_force_push"));
        Assert.Equal("0", (string?)(await one.PushAll(7))["status"]);
        Assert.Equal("Owls", (string?)(await one.Ask("team_me"))["data"]!["team_info"]!["name"]);
        Assert.Equal("0", (string?)(await other.SignIn("Ada", "secret"))["status"]);
        // Numbers begin anew, but a device with the progress of yesterday does not take it for today's.
        Assert.Equal(0, Flag((await other.LogIn())["data"]!, "show_choice_popup"));
        // Its revision named the 5 gems that the server went back to, but the first device has
        // pushed 7 since. It must be asked, not taken as up to date.
        Assert.Equal("choose", (string?)(await other.PushAll(5))["msg"]);
        Assert.Equal(7, await Gems());
    }

    /// <summary>The good copy is older than most games. It gives way to them, but not to each other's old progress.</summary>
    [Fact]
    public async Task Whoever_has_signed_out_finds_his_progress_of_yesterday_after_a_damage()
    {
        var (one, other) = (Device("a"), Device("b"));
        await one.LogIn();
        await one.Join("Ada", "secret", found: true);
        await one.PushAll(5);
        Clock.Now += TimeSpan.FromDays(1);
        await one.PushGems(6);
        await Crash("rubbish");
        await other.LogIn();
        var found = (await other.Join("Ada", "secret"))["data"]!;
        // Only the copy of yesterday is there to be offered, as the 6 gems were lost with the
        // file.
        Assert.Equal("""{"currency_i":"{\u0022player_gem\u0022:5}"}""", (string?)found["all_data"]);
        other.Revision = (string)found["revision"]!;
        await other.PushGems(4);

        // What was done since yesterday is on the first device alone, and what was done today on the other.
        Assert.Equal(0, Flag((await one.LogIn(hasPlayed: false))["data"]!, "show_choice_popup"));
        Assert.Equal("choose", (string?)(await one.PushAll(6, hasPlayed: false))["msg"]);
    }

    /// <summary>A server that is killed leaves its journal behind.</summary>
    [Fact]
    public async Task A_journal_that_is_lost_takes_no_more_with_it_than_the_last_day()
    {
        var device = Device("a");
        await device.LogIn();
        Assert.Equal("0", (string?)(await device.Ask("team_create", form: ("team_name", "Owls")))["status"]);
        Clock.Now += TimeSpan.FromDays(1);
        var path = Path.Combine(Folder, "server.db");
        // Only the main file is taken, while the server still runs. What stands in the journal
        // alone is missing from it, and the team must not be among that after a day.
        File.Copy(path, path + ".killed");
        await Restart(() => File.Move(path + ".killed", path, overwrite: true));
        Assert.Equal("Owls", (string?)(await device.Ask("team_me"))["data"]!["team_info"]!["name"]);
    }

    [Fact]
    public async Task A_file_that_somebody_empties_under_the_server_is_no_reason_to_forget_the_copy()
    {
        if (OperatingSystem.IsWindows())
        {
            // There, nobody can do that to an open file.
            return;
        }
        var device = Device("a");
        await device.LogIn();
        Assert.Equal("0", (string?)(await device.Ask("team_create", form: ("team_name", "Owls")))["status"]);
        Clock.Now += TimeSpan.FromDays(1);
        // The server still has the file open, and Restart then ends it in good order, which is
        // when a copy is made as well. An empty file must not take the place of the good copy.
        File.WriteAllBytes(Path.Combine(Folder, "server.db"), []);
        await Restart();
        Assert.Equal("Owls", (string?)(await device.Ask("team_me"))["data"]!["team_info"]!["name"]);
    }

    [Fact]
    public async Task A_file_that_somebody_deletes_under_the_server_is_no_reason_to_forget_the_copy()
    {
        if (OperatingSystem.IsWindows())
        {
            // There, nobody can do that to an open file.
            return;
        }
        await Device("a").LogIn();
        Clock.Now += TimeSpan.FromDays(1);
        var path = Path.Combine(Folder, "server.db");
        var copy = File.ReadAllBytes(path + ".good");
        // The open server keeps writing to the file that was moved, so nothing is left under the
        // old name. The next daily copy has to notice that, leave the good one alone and create no
        // new file.
        File.Move(path, path + ".elsewhere");
        Clock.Now += TimeSpan.FromDays(1);
        Assert.Equal(copy, File.ReadAllBytes(path + ".good"));
        Assert.False(File.Exists(path));
    }

    [Theory]
    [InlineData("another file")]
    [InlineData("without its age")]
    [InlineData("rubbish")]
    [InlineData("gone")]
    public async Task With_a_damaged_copy_too_it_begins_anew_and_the_games_push_everything_again(string damage)
    {
        var device = Device("a");
        await device.LogIn();
        await device.PushAll(5);
        // Done after the server has ended, so that the copy made at its end is hit too.
        await Restart(() => Damage(damage, "server.db", "server.db.good"));
        // Nothing is known of the device any more. It has to log in first and is then asked for
        // its whole progress.
        Assert.Equal(1, Flag((await device.PushGems(6))["data"]!, "need_relogin"));
        Assert.Equal(1, Flag((await device.LogIn())["data"]!, "need_force_push"));
        Assert.Equal("0", (string?)(await device.PushAll(6))["status"]);
        Assert.Equal(6, await Gems());
    }

    /// <summary>The server is killed and its file is damaged: the copy is that of the day before, as none is made at the end.</summary>
    private async Task Crash(string damage)
    {
        var path = Path.Combine(Folder, "server.db.good");
        // Read before the restart, because an orderly end writes a newer copy. Putting this one
        // back is what makes the end look like a kill.
        var copy = File.ReadAllBytes(path);
        await Restart(() =>
        {
            File.WriteAllBytes(path, copy);
            Damage(damage, "server.db");
        });
    }

    private void Damage(string damage, params string[] names)
    {
        foreach (var path in names.Select(name => Path.Combine(Folder, name)))
        {
            var file = File.ReadAllBytes(path);
            // Its age stands in the first lines.
            var young = file.ToArray();
            // In the header of an SQLite file the four bytes from 60 on hold user_version. With
            // zeros there the file is still readable, but says that no step was ever done to it.
            young.AsSpan(60, 4).Clear();
            // "gone" leaves an empty file, not a missing one. Any name that is not listed counts
            // as "without its age", so a misspelled case would pass unnoticed as that one.
            File.WriteAllBytes(path, damage switch
            {
                "another file" => "no database"u8.ToArray(),
                "cut off" => file[..600],
                "rubbish" => [.. Enumerable.Repeat((byte)'x', 4096), .. file[4096..]],
                "its end is missing" => file[..^100],
                "gone" => [],
                _ => young,
            });
        }
    }

    /// <summary>
    /// A missing entry becomes -1, which is neither of the values that the tests compare with.
    /// </summary>
    private static int Flag(JsonNode data, string name) => (int?)data[name] ?? -1;

    /// <summary>The gems that a device without any progress is offered.</summary>
    private async Task<int> Gems()
    {
        // A new TestDevice with the same id and secret is the same device to the server but knows
        // no revision, so it is sent everything. The JSON is nested: all_data is a string, and
        // each category in it is a string again.
        var all = (await Device("a").LogIn())["data"]!["all_data"]!;
        return (int)JsonNode.Parse((string)JsonNode.Parse((string)all!)!["currency_i"]!)!["player_gem"]!;
    }
}
