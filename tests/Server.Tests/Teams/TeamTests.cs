/*
 * Checks the rules of teams and boards through form calls: founding, joining, removal and
 * handover, names that look alike, deleted accounts, and who is listed where. Player gives each
 * device a level that also becomes its points, so the numbers expected on the boards are those
 * from the start of a test. Do returns the status alone, and as a call can succeed without effect,
 * tests read the team back with Own or TeamOf. Some tests also open TeamTable or TalkTable on the
 * server's database, to write or see what the calls don't show.
 */
using Lumaren.Server.Teams;

namespace Lumaren.Server.Tests.Teams;

public sealed class TeamTests : TeamServer
{
    [Fact]
    public async Task A_team_is_founded_found_joined_handed_over_and_left()
    {
        var (anna, ben) = (await Player("a", level: 30), await Player("b", level: 26));
        Assert.Equal("0", await Do(anna, "team_create", ("team_name", "The Owls"), ("team_avatar_id", "7"), ("require_star", "25")));
        Assert.Equal("1", await Do(anna, "team_create", ("team_name", "Second")));

        var found = Assert.Single((await ben.Ask("team_search", form: ("name", "owl")))["data"]!.AsArray())!;
        Assert.Equal(("The Owls", 7, 1), ((string?)found["name"], (int?)found["avatar_id"], (int?)found["member"]));
        var id = found["id"]!.ToString();
        Assert.Equal("0", await Do(ben, "team_join", ("team_id", id)));
        Assert.Equal(["30", "26"], (await Own(ben))["mem"]!.AsArray().Select(static member => member!["TotalPoint"]!.ToString()));

        // The leader must hand the team over before he goes, and only he can.
        var benId = await IdOf(ben);
        Assert.Equal("1", await Do(anna, "team_leave", ("team_id", id)));
        Assert.Equal("1", await Do(ben, "team_change_leader", ("new_owner_id", benId)));
        Assert.Equal("0", await Do(anna, "team_change_leader", ("new_owner_id", benId)));
        Assert.Equal("0", await Do(anna, "team_leave", ("team_id", id)));
        Assert.Equal("0", await Do(anna, "team_leave", ("team_id", id)));
        Assert.Null((await Own(anna))["team_info"]);
        // Unlike anna before, ben leads a team with nobody else in it, so he may go without
        // handing it over, and the empty team vanishes from the search.
        Assert.Equal("0", await Do(ben, "team_leave", ("team_id", id)));
        Assert.Empty((await ben.Ask("team_search", form: ("name", "owl")))["data"]!.AsArray());
    }

    /// <summary>
    /// Ben joins before cleo but has fewer points, 40 against 60. That he becomes the leader shows
    /// that the time of joining decides.
    /// </summary>
    [Fact]
    public async Task Whoever_is_gone_leaves_team_and_boards_and_the_team_goes_to_who_was_there_longest()
    {
        var (anna, ben, cleo) = (await Player("a", level: 50), await Player("b", level: 40), await Player("c", level: 60));
        await Do(anna, "team_create", ("team_name", "Owls"));
        var id = await TeamOf(anna);
        await Do(ben, "team_join", ("team_id", id));
        await Do(cleo, "team_join", ("team_id", id));

        await anna.Ask("user_delete_data", form: ("user_id", "1"));
        Assert.Equal(await IdOf(ben), (await Own(cleo))["team_info"]!["owner_id"]!.ToString());

        // Ben gives way to Dora's hospital. His own stays by the name "dora 2", but it is in no team any more.
        await (await Player("d", level: 0)).Join("Dora", "secret", found: true);
        await ben.GiveWay("Dora", "secret");
        Assert.Equal((await IdOf(cleo), 1), ((await Own(cleo))["team_info"]!["owner_id"]!.ToString(), (int)(await Own(cleo))["team_info"]!["member"]!));
        // Anna's 50 went with her account. Ben's 40 stay, as the hospital he gave up still exists
        // outside any team, and Dora's 0 isn't listed.
        Assert.Equal([60, 40], (await cleo.Ask("user_top_global"))["data"]!.AsArray().Select(static row => (int)row!["TotalPoint"]!));
    }

    /// <summary>
    /// One deletion runs against eleven joins of the same player, and a join that comes through
    /// after it must not leave him in the team. The order is up to chance, so it is tried 100
    /// times.
    /// </summary>
    [Fact]
    public async Task Nobody_who_is_gone_stays_in_a_team_that_he_has_entered_in_that_moment()
    {
        var anna = await Player("a");
        await Do(anna, "team_create", ("team_name", "Owls"));
        var id = await TeamOf(anna);
        for (var time = 0; time < 100; time++)
        {
            var ben = await Player("b");
            await Task.WhenAll(Enumerable.Range(0, 12).Select(each => each == 4 ? Do(ben, "user_delete_data", ("user_id", "1")) : Do(ben, "team_join", ("team_id", id))));
        }
        Assert.Single(new TeamTable(Server.Database!, Clock).Members());
    }

    /// <summary>
    /// Status 2 is about the name; whoever already has a team gets 1 instead. Next to "The Owls", a
    /// 0 counts as an O, Cyrillic and full-width letters as the Latin ones they resemble, and
    /// spaces, hyphens and invisible characters not at all. The last two names resemble no team but
    /// have no letter or digit to read.
    /// </summary>
    [Theory]
    [InlineData("The 0wls")]
    [InlineData("Тhe Оwls")]
    [InlineData("Ｔｈｅ ０ｗｌｓ")]
    [InlineData(" t h e-owls ")]
    [InlineData("The Owls\u200D")]
    [InlineData("\u200B\u202E")]
    [InlineData("...")]
    public async Task Names_that_look_alike_or_like_nothing_are_refused(string name)
    {
        var (anna, ben) = (await Player("a"), await Player("b"));
        await Do(anna, "team_create", ("team_name", "The Owls"));
        Assert.Equal("2", await Do(ben, "team_create", ("team_name", name)));
    }

    /// <summary>
    /// Names that look alike are numbered, also "Ben" and one written with an 8 and a Cyrillic
    /// letter. A number that somebody typed himself doesn't help him: the second "Player#1" reads
    /// "Player#1#2". "Player#1" and "Player#2" already differ and stay as they are.
    /// </summary>
    [Theory]
    [InlineData("Ben", "Ben", "Ben#1", "Ben#2")]
    [InlineData("Ben", "8еN\u200D", "Ben#1", "8еN\u200D#2")]
    [InlineData("Anna-Lena", "anna lena", "Anna-Lena#1", "anna lena#2")]
    [InlineData("Ben", "Ben#1", "Ben#1", "Ben#1#2")]
    [InlineData("Player#1", "Player#1", "Player#1", "Player#1#2")]
    [InlineData("Player#1", "Player#2", "Player#1", "Player#2")]
    [InlineData("#Ben", "#Leo", "#Ben", "#Leo")]
    [InlineData("Ben", "Benno", "Ben", "Benno")]
    public async Task Whoever_is_called_like_a_team_mate_is_read_with_his_number(string first, string second, string firstRead, string secondRead)
    {
        var (anna, ben) = (await Player("a", level: 30), await Player("b", level: 29));
        await Call(anna, first);
        await Call(ben, second);
        await Do(anna, "team_create", ("team_name", "Owls"));
        await Do(ben, "team_join", ("team_id", await TeamOf(anna)));
        Assert.Equal([firstRead, secondRead], (await Own(anna))["mem"]!.AsArray().Select(static member => (string?)member!["name"]));
        Assert.Equal([firstRead, secondRead], (await ben.Ask("user_top_global"))["data"]!.AsArray().Select(static player => (string?)player!["name"]));
        // The numbers are for readers; the account keeps the name as it was typed, and its owner
        // gets that at login.
        Assert.Equal((first, second), ((string?)(await anna.LogIn())["data"]!["fullname"], (string?)(await ben.LogIn())["data"]!["fullname"]));
    }

    [Fact]
    public async Task Closed_teams_and_whoever_was_removed_need_the_leaders_word()
    {
        var (anna, ben, cleo) = (await Player("a"), await Player("b"), await Player("c"));
        await Do(anna, "team_create", ("team_name", "Closed"), ("team_type", "1"));
        await Do(cleo, "team_create", ("team_name", "Open"));
        var (closed, open) = (await TeamOf(anna), await TeamOf(cleo));
        var benId = await IdOf(ben);

        // A closed team answers 0 as well, though ben has merely asked to be let in. That is why
        // his team is read next.
        Assert.Equal("0", await Do(ben, "team_join", ("team_id", closed)));
        Assert.Null((await Own(ben))["team_info"]);
        Assert.Equal("1", await Do(ben, "team_request_accept", ("user_id_request", benId), ("team_id", closed)));
        Assert.Equal("0", await Do(anna, "team_request_accept", ("user_id_request", benId), ("team_id", closed)));
        Assert.Equal(closed, await TeamOf(ben));

        // Somebody else cannot remove him, his leader can; and an open team takes him in at once, but for whoever it has removed.
        Assert.Equal("0", await Do(cleo, "team_leave", ("user_id", benId)));
        Assert.Equal(closed, await TeamOf(ben));
        Assert.Equal("0", await Do(anna, "team_leave", ("user_id", benId)));
        // A removal counts for the team that did it: anna's leaves cleo's team open to ben. Once
        // cleo has removed him too, joining hers still answers 0 but doesn't let him in.
        Assert.Equal("0", await Do(ben, "team_join", ("team_id", open)));
        Assert.Equal(open, await TeamOf(ben));
        await Do(cleo, "team_leave", ("user_id", benId));
        Assert.Equal("0", await Do(ben, "team_join", ("team_id", open)));
        Assert.Empty(await TeamOf(ben));
    }

    [Fact]
    public async Task Whoever_is_removed_just_as_he_has_left_needs_the_leaders_word_as_well()
    {
        var (anna, ben, cleo) = (await Player("a"), await Player("b"), await Player("c"));
        await Do(anna, "team_create", ("team_name", "Open"));
        var id = await TeamOf(anna);
        await Do(ben, "team_join", ("team_id", id));
        await Do(ben, "team_leave");
        // Both calls answer 0 and name somebody who isn't in the team at that moment. For ben, who
        // was in it, this still counts as a removal; cleo has not been in it and may join.
        foreach (var player in (TestDevice[])[ben, cleo])
        {
            Assert.Equal("0", await Do(anna, "team_leave", ("user_id", await IdOf(player))));
            await Do(player, "team_join", ("team_id", id));
        }
        Assert.Equal(("", id), (await TeamOf(ben), await TeamOf(cleo)));
    }

    [Fact]
    public async Task Once_an_account_is_deleted_no_villager_speaks_to_it_and_all_else_stays()
    {
        var (anna, ben, cleo) = (await Player("a"), await Player("b"), await Player("c"));
        await Call(anna, "Ann");
        await Do(anna, "team_create", ("team_name", "Owls"));
        await Do(ben, "team_join", ("team_id", await TeamOf(anna)));
        await Do(cleo, "team_create", ("team_name", "Larks"));
        var talks = new TalkTable(Server.Database!, Clock);
        // Each entry is a team, a player and a text; 1 is anna's team and 2 cleo's. What has to go
        // are texts of player -1 in team 1 that end with a line break and "Ann" or "Ann#1".
        // "Anna", the text without a line break, the words of player 2 and the line in team 2
        // stay.
        foreach (var (team, player, text) in ((int, long, string)[])[(1, -1, "Hi\nAnn"), (1, -1, "Hi\nAnn#1"), (1, -1, "Hi\nAnna"), (1, -1, "Ann"), (1, 2, "Hi Ann"), (2, -1, "Hi\nAnn")])
        {
            talks.Add(new(0, team, LineKind.Said, player) { Text = text });
        }
        await Do(anna, "user_delete_data", ("user_id", "1"));
        Assert.Equal(
            ["Hi\nAnna", "Ann", "Hi Ann", "Hi\nAnn"],
            talks.Newest(1).Concat(talks.Newest(2)).Where(static line => line.Kind == LineKind.Said).Select(static line => line.Text));
    }

    [Fact]
    public async Task No_chat_keeps_all_its_lines_however_somebody_times_those_of_another_one()
    {
        await Do(await Player("a"), "team_create", ("team_name", "Owls"));
        await Do(await Player("b"), "team_create", ("team_name", "Larks"));
        var talks = new TalkTable(Server.Database!, Clock);
        Server.Database!.Together(() =>
        {
            // Lines are numbered across the teams, and those whose number divides by 50 go to team
            // 2. A clean-up that waits for such a number in team 1 would not run, and about 2940
            // of the 3000 lines would stay there.
            for (var (count, last) = (0, 0); count < 3000; count++)
            {
                last = talks.Add(new(0, (last + 1) % 50 == 0 ? 2 : 1, LineKind.Said, 1) { Text = "Hello" }).Id;
            }
        });
        Assert.InRange(Server.Database!.Read("SELECT count(*) FROM lines WHERE team = 1", static row => row.GetInt32(0))[0], 100, 1500);
    }

    [Fact]
    public async Task Levels_and_full_teams_keep_people_out_and_absurd_saves_break_no_board()
    {
        var (anna, ben, cleo) = (await Player("a", level: 60), await Player("b", level: 39), await Player("c", level: 40));
        await Do(anna, "team_create", ("team_name", "Strong"), ("require_star", "40"));
        Assert.Equal("1", await Do(ben, "team_join", ("team_id", await TeamOf(anna))));
        Assert.Equal("0", await Do(cleo, "team_join", ("team_id", await TeamOf(anna))));
        Assert.Empty((await ben.Ask("team_offer_join"))["data"]!.AsArray());

        // This number is too large for a 64-bit integer and is shown as 100,000. The one with 100
        // digits below takes ben off the board instead; the others must be listed in both cases.
        await ben.Push("""{ "currency_i": "{\"ch\":{\"TotalPoint\": 99999999999999999999 }}" }""");
        var board = (await anna.Ask("user_top_global"))["data"]!.AsArray();
        Assert.Equal([100_000, 60, 40], board.Select(static row => (int)row!["TotalPoint"]!));
        Assert.All(board, static row => Assert.Null(row!["username"]));

        await ben.Push($$$"""{ "currency_i": "{\"ch\":{\"TotalPoint\": {{{new string('9', 100)}}} }}" }""");
        Assert.Equal([60, 40], (await anna.Ask("user_top_global"))["data"]!.AsArray().Select(static row => (int)row!["TotalPoint"]!));
    }

    [Fact]
    public async Task Who_says_where_he_is_stands_on_the_boards_of_his_country_too()
    {
        // Player logs in at once, but anna's region is set before her login, so her device is
        // prepared and filled by hand.
        var (anna, ben) = (Device("a"), await Player("b"));
        anna.Region = "CH";
        await anna.LogIn();
        await anna.Push("""{ "world1_i": { "ch": "{\"level\": 40 }" }, "currency_i": { "ch": "{\"TotalPoint\": 40 }" } }""");
        await Do(anna, "team_create", ("team_name", "Cows"));
        await Do(ben, "team_create", ("team_name", "Owls"));
        var country = await anna.Ask("country");
        Assert.Equal(("CH", "Schweiz"), ((string?)country["countryCode"], (string?)country["country"]));
        Assert.Equal("Cows", (string?)Assert.Single((await anna.Ask("team_top_country"))["data"]!.AsArray())!["name"]);
        Assert.Single((await anna.Ask("user_top_country"))["data"]!.AsArray());
        Assert.Equal(2, (await ben.Ask("team_top_global"))["data"]!.AsArray().Count);
        // Ben has given no region, so his country's board is empty and doesn't fall back to the
        // whole world.
        Assert.Empty((await ben.Ask("team_top_country"))["data"]!.AsArray());
    }

    /// <param name="milliseconds">So long it takes to count all players.</param>
    /// <param name="seen">So many teams are on the board right after the second one was founded.</param>
    [Theory]
    [InlineData(5, 2)]
    [InlineData(100, 1)]
    public async Task A_board_that_takes_long_to_count_is_shown_for_a_while(int milliseconds, int seen)
    {
        var (anna, ben) = (await Player("a"), await Player("b"));
        await Do(anna, "team_create", ("team_name", "Cows"));
        // The clock now moves on by this much between two looks, so the count seems to last that
        // long. With 5 ms the next call counts anew and shows 2 teams; with 100 ms the old board
        // is kept and shows 1, until a minute has passed.
        Clock.BetweenLooks = TimeSpan.FromMilliseconds(milliseconds);
        await anna.Ask("team_top_global");
        Clock.BetweenLooks = TimeSpan.Zero;
        await Do(ben, "team_create", ("team_name", "Owls"));
        Assert.Equal(seen, (await anna.Ask("team_top_global"))["data"]!.AsArray().Count);
        Assert.Equal(seen, (await anna.Ask("team_offer_join"))["data"]!.AsArray().Count);
        Clock.Now += TimeSpan.FromMinutes(1);
        Assert.Equal(2, (await anna.Ask("team_top_global"))["data"]!.AsArray().Count);
    }
}
