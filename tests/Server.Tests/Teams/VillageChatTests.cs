/*
 * Lets one or more players live through hours, days or a year with a team that has villagers in
 * it, and checks what its chat then shows. The tests move Clock, ask or answer over a TestLine or
 * a device, and read the chat again through Read; Kind, IsText, Text and TimeOf take its lines
 * apart. Villagers have negative numbers and people positive ones, which is how requests of the
 * two are told apart. Where a test needs more lines than anybody would say, it writes them into
 * the server's database through a TalkTable. Clock and Server are shared with the base class, so
 * the order of clock moves, reads and restarts within a test matters.
 */
using System.Globalization;
using System.Text.Json;
using Lumaren.Server.Calendar;
using Lumaren.Server.Teams;
using Line = Lumaren.Server.Teams.Line;

namespace Lumaren.Server.Tests.Teams;

/// <summary>What somebody reads and gets who has joined a team of the village.</summary>
public sealed class VillageChatTests : TeamServer
{
    /// <summary>
    /// A request sent with this comes back in the chat as kind 0, which HelpsForAnna looks for.
    /// </summary>
    private const string Lives = "team_send_request_heart";

    private protected override bool HasVillage => true;

    [Fact]
    public async Task Newcomers_are_greeted_and_helped_within_minutes_and_thanked_for_what_they_give()
    {
        var anna = await Join();
        // The line shows sixty-four times the letter of the device, here the "a" that Join gives
        // to Player, so that both speak for the same person.
        using var line = await TestLine.Open(Server.Address, new('a', 64));
        var first = await Read(line);
        Assert.InRange(first.Count(static each => IsText(each)), 4, 20);
        Assert.Equal(6, Kind(first[^1]));
        // The last request for lives in the chat is kept because Anna answers it below, and the
        // one who asked must then be the first to help her.
        var request = first.Last(static each => Kind(each) == 0);

        Clock.Now += TimeSpan.FromMinutes(2);
        // A text is a term, a line break and what is put into it, so the greeting has to end with
        // a break and her name. Assert.Single also fails if two villagers greet her.
        Assert.Single(await Read(line), static each => IsText(each) && Text(each).StartsWith("Village/newcomer_", StringComparison.Ordinal) && Text(each).EndsWith("\nPlayer#1", StringComparison.Ordinal));

        // She has to give before she asks, or nobody would owe her the quick help that is expected
        // three minutes later.
        Assert.Equal(0, (await line.Ask("team_accept_request_heart", new { request_id = request.GetProperty("request_id").GetInt32() })).GetProperty("status").GetInt32());
        Assert.Equal(0, (await line.Ask(Lives, new { })).GetProperty("status").GetInt32());
        Clock.Now += TimeSpan.FromMinutes(3);
        Assert.Equal(1, await HelpsForAnna(line));
        var grateful = (await Read(line)).Last(static each => Kind(each) == 0).GetProperty("accepted_users").GetString();
        // The helpers are a JSON array within a string, so a villager numbered -7 gives "[-7]".
        // That it is the one she helped shows that the favour is returned first.
        Assert.Equal($"[{request.GetProperty("user_id")}]", grateful);
        Assert.Single(await Read(line), each => IsText(each) && Text(each).StartsWith("Village/thanks_name_", StringComparison.Ordinal)
            && each.GetProperty("user_id").GetInt32() == request.GetProperty("user_id").GetInt32());
        // With the three minutes before, this makes half an hour since she asked, the time in
        // which the tests by day expect three helps. Each help also brings a mail, hence three
        // from "Social".
        Clock.Now += TimeSpan.FromMinutes(27);
        Assert.Equal(3, await HelpsForAnna(line));
        Assert.Equal(3, (await anna.Ask("email_user_get"))["data"]!.AsArray().Count(static mail => (string?)mail!["sent_by"] == "Social"));

        // At night nobody is up. The server sleeps, too, and in the morning all is made up for.
        Clock.Now = Clock.Now.UtcDateTime.Date.AddHours(26);
        Assert.Equal(0, (await line.Ask(Lives, new { })).GetProperty("status").GetInt32());
        // Twenty-six hours after midnight is 02:00 of the next day, so this is 03:00, and the six
        // hours below lead to 09:00. The request itself is accepted at night; only the help has to
        // wait.
        Clock.Now += TimeSpan.FromHours(1);
        Assert.Equal(0, await HelpsForAnna(line));
        await Restart();
        Clock.Now += TimeSpan.FromHours(6);
        // TestLine does not connect again by itself, so a restart calls for a new one.
        using var morning = await TestLine.Open(Server.Address, new('a', 64));
        Assert.Equal(3, await HelpsForAnna(morning));
    }

    /// <summary>At noon and at night, when nobody is up.</summary>
    [Theory]
    [InlineData(12, 1)]
    [InlineData(12, 2)]
    [InlineData(2, 2)]
    [InlineData(2, 40)]
    public async Task Whoever_asks_and_stays_away_for_days_finds_all_help(int hour, int days)
    {
        // Requests for coins come back as kind 1 and those for lives as kind 0, so both can be
        // open at once and be counted apart.
        const string Coins = "team_send_request_boost";
        var anna = await Join();
        // The date of a UTC time stays UTC, so the hour is one of the village's day and does not
        // depend on the zone of the machine. An hour of 2 falls in the night, 12 at noon.
        Clock.Now = Clock.Now.UtcDateTime.Date.AddDays(1).AddHours(hour);
        // The block closes the socket before the clock moves. She is away for the days, and the
        // server, started again afterwards, has to make up for them.
        using (var line = await TestLine.Open(Server.Address, new('a', 64)))
        {
            await Read(line);
            await line.Ask(Lives, new { });
            await line.Ask(Coins, new { });
        }
        Clock.Now += TimeSpan.FromDays(days);
        await Restart();
        using var back = await TestLine.Open(Server.Address, new('a', 64));
        Assert.Equal((3, 3), (await HelpsForAnna(back), await RequestOfAnna(back, kind: 1)));
        // Three helps for each of the two requests make six mails.
        Assert.Equal(6, (await anna.Ask("email_user_get"))["data"]!.AsArray().Count(static mail => (string?)mail!["sent_by"] == "Social"));
        // What she finds now was given then, and takes nothing away from today's help.
        for (var turn = 0; turn < 3; turn++)
        {
            // Three turns eight hours apart fill one more day. If the late help counted against
            // the day on which it is read, one of these would end below three.
            await back.Ask(Coins, new { });
            Clock.Now += TimeSpan.FromHours(8);
            Assert.Equal(3, await RequestOfAnna(back, kind: 1));
        }
    }

    [Fact]
    public async Task Whoever_pays_to_ask_for_coins_sooner_always_gets_all_help_and_so_does_what_was_asked_before()
    {
        const string Coins = "team_send_request_boost";
        var anna = await Join();
        Clock.Now = Clock.Now.UtcDateTime.Date.AddDays(1).AddHours(10);
        using var line = await TestLine.Open(Server.Address, new('a', 64));
        await line.Ask(Coins, new { });
        // With the request before, this makes five within a few minutes, and each has to reach
        // three helps, the paid ones as well as the one asked first.
        await AskSooner(times: 4, isPaid: 1);
        Assert.Equal([3, 3, 3, 3, 3], await Helps());

        // What ads bring has its limit, which paid help does not touch.
        await AskSooner(times: 3, isPaid: 0);
        // Three requests could bring nine helps, but only six are given. The sum is checked, so it
        // does not matter how they are spread. The paid request after it gets its three although
        // that limit is reached.
        Assert.Equal(6, (await Helps()).TakeLast(3).Sum());
        await AskSooner(times: 1, isPaid: 1);
        Assert.Equal(3, (await Helps())[^1]);

        // The wait has to be ended before each request, since a second one right after the first
        // is refused. The status is checked so that a refused request cannot pass as one without
        // help.
        async Task AskSooner(int times, int isPaid)
        {
            for (var time = 0; time < times; time++)
            {
                await Do(anna, "team_request_wait_speedup", ("type", "1"), ("is_reset", "1"), ("is_paid", $"{isPaid}"));
                Assert.Equal(0, (await line.Ask(Coins, new { })).GetProperty("status").GetInt32());
                Clock.Now += TimeSpan.FromMinutes(1);
            }
        }

        // Moves the clock by half an hour itself, so each call gives the villagers time to answer.
        // The numbers come in the order of the chat, oldest first, and requests of villagers are
        // left out by their negative numbers.
        async Task<List<int>> Helps()
        {
            Clock.Now += TimeSpan.FromMinutes(30);
            return [.. (await Read(line)).Where(static each => Kind(each) == 1 && each.GetProperty("user_id").GetInt32() > 0).Select(static each => each.GetProperty("accepted_number").GetInt32())];
        }
    }

    [Fact]
    public async Task Villagers_say_10_to_20_lines_a_day_none_twice_in_three_days_and_no_heap_after_a_year()
    {
        await Join();
        using var line = await TestLine.Open(Server.Address, new('a', 64));
        // The days are counted from midnight, and the number of the last line is remembered,
        // because Read brings the whole chat and not just what is new.
        Clock.Now = Clock.Now.UtcDateTime.Date.AddDays(1);
        var (seen, last) = (new Dictionary<string, DateTimeOffset>(), (await Read(line))[^1].GetProperty("request_id").GetInt32());
        for (var day = 0; day < 14; day++)
        {
            Clock.Now += TimeSpan.FromDays(1);
            var spoken = (await Read(line)).Where(each => IsText(each) && each.GetProperty("request_id").GetInt32() > last).ToList();
            Assert.InRange(spoken.Count, 10, 20);
            foreach (var each in spoken)
            {
                // Only the term before the first line break is compared, so the same saying with
                // another name in it counts as said again. The time is that of the line and not of
                // the read: said on Monday at 10:00, it may return from Thursday at 10:00 on.
                var (term, time) = (Text(each).Split('\n')[0], TimeOf(each));
                Assert.True(!seen.TryGetValue(term, out var before) || time - before >= TimeSpan.FromDays(3), $"{term} again on day {day}");
                seen[term] = time;
            }
            // The range above has made sure that something was said, so there is a last one.
            last = spoken[^1].GetProperty("request_id").GetInt32();
        }
        // Nobody reads for a year. At ten to twenty texts a day that would be thousands, but only
        // about one day's worth may be there.
        Clock.Now += TimeSpan.FromDays(365);
        var lines = await Read(line);
        Assert.InRange(lines.Count(each => each.GetProperty("request_id").GetInt32() > last && IsText(each)), 10, 20);
        // Old requests must not pile up either: one to four that expire in 2027 may be there. The
        // year is written out, so this depends on the date at which Clock starts.
        Assert.InRange(lines.Count(static each => Kind(each) == 0 && each.GetProperty("time_expired").GetString()!.StartsWith("2027", StringComparison.Ordinal)), 1, 4);
    }

    [Fact]
    public async Task Villagers_join_a_new_team_fill_its_first_request_and_leave_with_its_founder()
    {
        var anna = await Player("a");
        Assert.Equal("0", await Do(anna, "team_create", ("team_name", "Owls")));
        using var line = await TestLine.Open(Server.Address, new('a', 64));
        Clock.Now += TimeSpan.FromMinutes(10);
        await Read(line);
        // The founder and three villagers, who are also enough for the three helps she gets below.
        Assert.Equal(4, (await Own(anna))["mem"]!.AsArray().Count);
        await line.Ask(Lives, new { });
        Clock.Now += TimeSpan.FromMinutes(30);
        Assert.Equal(3, await HelpsForAnna(line));
        for (var day = 0; day < 14; day++)
        {
            Clock.Now += TimeSpan.FromDays(1);
            await Read(line);
        }
        var members = (await Own(anna))["mem"]!.AsArray();
        // The team grows over two weeks but stops at fifteen, and the check below sees to it that
        // no team in the list has fallen under six by that.
        Assert.InRange(members.Count, 10, 15);
        Assert.All((await anna.Ask("team_top_global"))["data"]!.AsArray(), static team => Assert.True((int)team!["member"]! >= 6));

        // Who is left without people goes home.
        Assert.Equal("0", await Do(anna, "team_change_leader", ("new_owner_id", members.First(static member => (int)member!["id"]! < 0)!["id"]!.ToString())));
        Assert.Equal("0", await Do(anna, "team_leave"));
        await Restart();
        var teams = (await anna.Ask("team_top_global"))["data"]!.AsArray();
        // Her team is gone from the list, and the twelve others have 150 members together, so the
        // villagers who had followed her are back in teams.
        Assert.Equal((12, 150), (teams.Count, teams.Sum(static team => (int)team!["member"]!)));
    }

    [Fact]
    public async Task Nobody_tells_of_the_time_before_the_team_was_founded()
    {
        var anna = await Player("a");
        // The chat gives times in whole seconds. Founding on the full hour lets them be compared
        // exactly, with nothing cut off that would put a line before the founding.
        var founded = Clock.Now = Clock.Now.UtcDateTime.Date.AddHours(19);
        Assert.Equal("0", await Do(anna, "team_create", ("team_name", "Owls")));
        using var line = await TestLine.Open(Server.Address, new('a', 64));
        Clock.Now += TimeSpan.FromMinutes(5);
        Clock.BetweenLooks = TimeSpan.FromSeconds(1);
        await Read(line);
        Assert.All(await Read(line), each => Assert.True(TimeOf(each) >= founded, each.ToString()));
    }

    /// <summary>At noon, and in the evening before a night in which somebody looks again.</summary>
    [Theory]
    [InlineData(12, false)]
    [InlineData(20, true)]
    public async Task Whoever_founds_a_team_asks_at_once_and_leaves_finds_all_help_a_day_later(int hour, bool looksAtNight)
    {
        Clock.Now = Clock.Now.UtcDateTime.Date.AddHours(hour);
        var anna = await Player("a");
        Assert.Equal("0", await Do(anna, "team_create", ("team_name", "Owls")));
        // She leaves two minutes after asking, earlier than the other tests expect villagers to
        // have joined a new team. Both the joining and the help must therefore happen without her.
        using (var line = await TestLine.Open(Server.Address, new('a', 64)))
        {
            await Read(line);
            await line.Ask(Lives, new { });
            Clock.Now += TimeSpan.FromMinutes(2);
            await Read(line);
        }
        if (looksAtNight)
        {
            // This is 03:00 of the next day. A look in the night must find no help, and must not
            // spoil what comes in the morning.
            Clock.Now = Clock.Now.UtcDateTime.Date.AddHours(27);
            using var night = await TestLine.Open(Server.Address, new('a', 64));
            Assert.Equal(0, await HelpsForAnna(night));
        }
        // Both cases end at noon of the day after the founding. With a look at night the date has
        // already changed, so 12 hours are added to it; without one it is still the first day, and
        // 36 are.
        Clock.Now = Clock.Now.UtcDateTime.Date.AddHours(looksAtNight ? 12 : 36);
        await Restart();
        using var back = await TestLine.Open(Server.Address, new('a', 64));
        // Help is made up for, talk is not: three have helped, and the chat has no text at all.
        Assert.Equal((3, 0), (await HelpsForAnna(back), (await Read(back)).Count(IsText)));
    }

    [Fact]
    public async Task Nobody_waits_for_the_day_on_which_the_clock_once_was()
    {
        const string Coins = "team_send_request_boost";
        var today = Clock.Now;
        // The team is founded and used 90 days ahead, so its requests and whatever villagers have
        // said bear times that lie in the future once the clock is set back.
        Clock.Now += TimeSpan.FromDays(90);
        var anna = await Player("a");
        Assert.Equal("0", await Do(anna, "team_create", ("team_name", "Owls")));
        using var line = await TestLine.Open(Server.Address, new('a', 64));
        for (var turn = 0; turn < 4; turn++)
        {
            Assert.Equal(0, (await line.Ask(Coins, new { })).GetProperty("status").GetInt32());
            // Twenty hours and then three times nine leave enough time between requests for each
            // to be accepted.
            Clock.Now += TimeSpan.FromHours(turn == 0 ? 20 : 9);
            await Read(line);
        }

        Clock.Now = today;
        // Her last request now lies months ahead and must not hold her up. The second, asked at
        // once, is refused, so the usual wait counts from the new time.
        Assert.Equal(0, (await line.Ask(Coins, new { })).GetProperty("status").GetInt32());
        Assert.NotEqual(0, (await line.Ask(Coins, new { })).GetProperty("status").GetInt32());
        Clock.Now += TimeSpan.FromMinutes(30);
        Assert.Equal(3, await RequestOfAnna(line, kind: 1));
        // Lines from the time ahead are still in the chat. Only greater numbers show that
        // villagers go on talking on the day that follows.
        var last = (await Read(line))[^1].GetProperty("request_id").GetInt32();
        Clock.Now += TimeSpan.FromDays(1);
        Assert.InRange((await Read(line)).Count(each => IsText(each) && each.GetProperty("request_id").GetInt32() > last), 5, 25);
    }

    [Fact]
    public async Task Villagers_ask_the_leader_of_a_closed_team_and_nobody_follows_whom_he_did_not_want()
    {
        var anna = await Player("a");
        Assert.Equal("0", await Do(anna, "team_create", ("team_name", "Owls"), ("team_type", "1")));
        using var line = await TestLine.Open(Server.Address, new('a', 64));
        Clock.Now += TimeSpan.FromMinutes(10);
        // Kind 5 is somebody who waits for the leader's answer, here villagers, since no person
        // has asked to join.
        var knocks = (await Read(line)).Where(static each => Kind(each) == 5).Select(static each => each.GetProperty("user_id").ToString()).ToList();
        Assert.Equal(3, knocks.Count);
        Assert.Equal("0", await Do(anna, "team_request_accept", ("user_id_request", knocks[0])));
        Assert.Equal("0", await Do(anna, "team_request_reject", ("user_id_request", knocks[1])));
        Assert.Equal("0", await Do(anna, "team_request_reject", ("user_id_request", knocks[2])));
        Clock.Now += TimeSpan.FromHours(2);
        // Two hours later nobody has come in place of the two she refused, and the team is Anna
        // and the one she accepted.
        Assert.DoesNotContain(await Read(line), static each => Kind(each) == 5);
        Assert.Equal(2, (await Own(anna))["mem"]!.AsArray().Count);
    }

    [Fact]
    public async Task People_who_wait_for_the_leader_stand_below_what_was_said_since_and_villagers_where_they_were()
    {
        var (anna, ben, cleo) = (await Player("a"), await Player("b"), await Player("c"));
        Assert.Equal("0", await Do(anna, "team_create", ("team_name", "Owls"), ("team_type", "1")));
        var (team, people) = (await TeamOf(anna), new[] { await IdOf(ben), await IdOf(cleo) });
        using var line = await TestLine.Open(Server.Address, new('a', 64));
        Clock.Now += TimeSpan.FromMinutes(10);
        var villagers = await Waiting();
        Assert.Equal(3, villagers.Count);
        await Do(ben, "team_join", ("team_id", team));
        await Do(cleo, "team_join", ("team_id", team));
        var asked = await Waiting();
        // The three villagers come first, then the people in the order in which they asked.
        Assert.Equal(people, asked.Skip(3).Select(static each => each.GetProperty("user_id").ToString()));
        // Where nothing has been said in between, reading again must not give anybody a new
        // number.
        Assert.Equal(NumbersOf(asked), NumbersOf(await Waiting()));

        // More is said than a chat keeps.
        var (talks, said) = (new TalkTable(Server.Database!, Clock), new Line(0, int.Parse(team, CultureInfo.InvariantCulture), LineKind.Said, 1) { Text = "Hello" });
        // Done twice, so that people who have been moved below the talk once are moved again. They
        // keep the time at which they asked, and the villagers their numbers; only the first three
        // are compared for that, as the people's may change.
        for (var talk = 0; talk < 2; talk++)
        {
            Clock.Now += TimeSpan.FromSeconds(20);
            for (var count = 0; count < 120; count++)
            {
                talks.Add(said);
            }
            var read = await Read(line);
            Assert.Equal(people, read.TakeLast(2).Select(static each => each.GetProperty("user_id").ToString()));
            Assert.Equal(asked.Select(TimeOf), (await Waiting()).Select(TimeOf));
            Assert.Equal(NumbersOf(villagers), NumbersOf(await Waiting()).Take(3));
            Assert.Equal(NumbersOf(read), NumbersOf(await Read(line)));
        }

        Assert.Equal("0", await Do(anna, "team_request_accept", ("user_id_request", people[0])));
        Assert.Equal("0", await Do(anna, "team_request_reject", ("user_id_request", people[1])));
        Assert.Equal((team, ""), (await TeamOf(ben), await TeamOf(cleo)));
        // One is accepted and one refused, and both are gone from the door. The villagers still
        // wait under the numbers they had at first.
        Assert.Equal(NumbersOf(villagers), NumbersOf(await Waiting()));

        // Reads the chat anew each time, so two calls in a row compare two answers of the server.
        async Task<List<JsonElement>> Waiting() => (await Read(line)).FindAll(static each => Kind(each) == 5);
        static IEnumerable<int> NumbersOf(IEnumerable<JsonElement> lines) => lines.Select(static each => each.GetProperty("request_id").GetInt32());
    }

    [Fact]
    public async Task However_many_wait_all_that_was_said_can_be_read()
    {
        var (anna, ben) = (await Player("a"), await Player("b"));
        Assert.Equal("0", await Do(anna, "team_create", ("team_name", "Owls"), ("team_type", "1")));
        var said = new Line(0, int.Parse(await TeamOf(anna), CultureInfo.InvariantCulture), LineKind.Said, 1) { Text = "Hello" };
        var talks = new TalkTable(Server.Database!, Clock);
        for (var count = 0; count < 120; count++)
        {
            // The first sixty lines are said by Anna, the next sixty are knocks by Ben. The knocks
            // are later and carry the same text, so they would push out what was said if both
            // shared one limit.
            talks.Add(said with { Kind = count < 60 ? LineKind.Said : LineKind.Knock, Player = long.Parse(await IdOf(count < 60 ? anna : ben), CultureInfo.InvariantCulture) });
        }
        using var line = await TestLine.Open(Server.Address, new('a', 64));
        for (var more = 0; more < 3; more++)
        {
            // One more is said after each read, so 60, 61 and 62 are expected. ToString also takes
            // a msg that is not a string, which GetString might not.
            Assert.Equal(60 + more, (await Read(line)).Count(static each => each.GetProperty("msg").ToString() == "Hello" && Kind(each) != 5));
            talks.Add(said);
        }
    }

    [Fact]
    public async Task Of_a_crowd_at_the_door_the_leader_reads_some_and_villagers_still_wait_among_them()
    {
        var (anna, ben) = (await Player("a"), await Player("b"));
        Assert.Equal("0", await Do(anna, "team_create", ("team_name", "Owls"), ("team_type", "1")));
        Clock.Now += TimeSpan.FromMinutes(8);
        using var line = await TestLine.Open(Server.Address, new('a', 64));
        // How many villagers have come after eight minutes is not fixed, so they are counted and
        // the sums below build on that.
        var villagers = (await Read(line)).Count(static each => Kind(each) == 5);
        Assert.True(villagers > 0);
        var talks = new TalkTable(Server.Database!, Clock);
        var knock = new Line(0, int.Parse(await TeamOf(anna), CultureInfo.InvariantCulture), LineKind.Knock, long.Parse(await IdOf(ben), CultureInfo.InvariantCulture));
        Server.Database!.Together(() =>
        {
            for (var count = 0; count < 1000; count++)
            {
                talks.Add(knock);
            }
        });
        for (var times = 0; times < 2; times++)
        {
            // Of a thousand knocks 200 are shown, and the villagers, who came before them, are
            // added to these and not crowded out. The second read must give the same.
            Assert.Equal(200 + villagers, (await Read(line)).Count(static each => Kind(each) == 5));
        }
        Assert.Equal("0", await Do(anna, "team_request_accept", ("user_id_request", await IdOf(ben))));
        // One answer to Ben settles all his thousand knocks.
        Assert.Equal(villagers, (await Read(line)).Count(static each => Kind(each) == 5));
    }

    [Fact]
    public async Task Whoever_asks_for_help_and_leaves_keeps_nobody_waiting_while_villagers_answer()
    {
        var anna = await Player("a");
        Assert.Equal("0", await Do(anna, "team_create", ("team_name", "Owls")));
        using var line = await TestLine.Open(Server.Address, new('a', 64));
        await line.Ask("team_send_request_boost", new { });
        // Thousands of strangers would do so in turn. This one stands for all of them.
        var (talks, team) = (new TalkTable(Server.Database!, Clock), int.Parse(await TeamOf(anna), CultureInfo.InvariantCulture));
        var stranger = long.Parse(await IdOf(await Player("b")), CultureInfo.InvariantCulture);
        Server.Database!.Together(() =>
        {
            for (var count = 0; count < 1000; count++)
            {
                // These are written past the server's own checks, which would make one player wait
                // between requests. They are paid and open for a day, so they compete with Anna's
                // for the villagers' help.
                talks.Add(new(0, team, LineKind.Coins, stranger) { Ends = Clock.Now.AddDays(1), IsPaid = true });
            }
        });
        Clock.Now += TimeSpan.FromMinutes(8);
        await Read(line);
        Clock.Now += TimeSpan.FromMinutes(30);
        var requests = (await Read(line)).Where(static each => Kind(each) == 1 && each.GetProperty("user_id").GetInt32() > 0).ToList();
        // Of 1001 requests by people at most 101 may be shown. The first is Anna's, asked before
        // the others, and it has its three helps in spite of them.
        Assert.InRange(requests.Count, 1, 101);
        Assert.Equal(3, requests[0].GetProperty("accepted_number").GetInt32());
    }

    [Fact]
    public async Task Nobody_who_founds_a_team_stays_alone_when_thirty_have_done_so()
    {
        for (var place = 0; place < 30; place++)
        {
            // The letters run on past "z" to "~" for the thirtieth, all still plain ASCII, so each
            // founder has a name and a secret of one repeated character.
            var name = $"{(char)('a' + place)}";
            var founder = await Player(name);
            Assert.Equal("0", await Do(founder, "team_create", ("team_name", $"Owls {place}")));
            Clock.Now += TimeSpan.FromMinutes(8);
            using var line = await TestLine.Open(Server.Address, new(name[0], 64));
            await Read(line);
            Assert.Equal(4, (await Own(founder))["mem"]!.AsArray().Count);
        }
        // Three villagers for each of thirty founders are ninety of the 150, so this is where a
        // village could run dry. Still no team in the list may have fewer than three members.
        Assert.All((await Device("a").Ask("team_top_global"))["data"]!.AsArray(), static team => Assert.True((int)team!["member"]! >= 3));
    }

    [Fact]
    public async Task Villagers_speak_of_festivals_ask_for_coins_and_tell_how_they_have_raced_against_members()
    {
        var anna = await Join();
        using var line = await TestLine.Open(Server.Address, new('a', 64));
        Clock.Now = VillageCalendar.LastRace(Clock.Now.UtcDateTime).Over.AddHours(1);
        // The race depends on the time asked about, so it is looked up again once the clock stands
        // an hour after the earlier one was over.
        var race = VillageCalendar.LastRace(Clock.Now.UtcDateTime);
        Assert.Equal("0", await Do(anna, "user_join_event_racing", ("event_id", $"{race.Id}")));
        List<JsonElement> read = [];
        // Reads twice a day, so that lines are gathered before the chat drops them. The same line
        // may be gathered more than once, which is why the tellers below are put into a set. It
        // may stop up to twelve hours after the given time.
        async Task Live(DateTimeOffset until)
        {
            while (Clock.Now < until)
            {
                Clock.Now += TimeSpan.FromHours(12);
                read.AddRange(await Read(line));
            }
        }

        await Live(race.End.AddDays(3));
        var ran = (await anna.Ask("event_racing_get_leaderboard_final", form: ("event_id", $"{race.Id}")))["data"]!.AsArray().Select(static row => (int)row!["user_id"]!).ToHashSet();
        // Leaves only villagers of Anna's own team who are in the final ranking.
        ran.IntersectWith((await Own(anna))["mem"]!.AsArray().Select(static member => (int)member!["id"]!).Where(static id => id < 0));
        var told = read.Where(static each => IsText(each) && Text(each).StartsWith("Village/race_", StringComparison.Ordinal)).Select(static each => each.GetProperty("user_id").GetInt32()).ToHashSet();
        // Two of them tell of it, or fewer if fewer have raced: of five two, of one just that one.
        Assert.Equal(Math.Min(2, ran.Count), told.Count);
        Assert.Subset(ran, told);
        Assert.Contains(read, static each => Kind(each) == 1);
        // Must be checked before the clock moves to November, since the lines read then are added
        // to the same list.
        Assert.DoesNotContain(read, static each => Text(each).StartsWith("Village/lanterns", StringComparison.Ordinal));

        Clock.Now = new(Clock.Now.Year, 11, 24, 8, 0, 0, TimeSpan.Zero);
        await Live(Clock.Now.AddDays(1));
        Assert.Contains(read, static each => Text(each).StartsWith("Village/lanterns", StringComparison.Ordinal));
    }

    /// <summary>
    /// Takes the first team that is found under "carrot" and joins it at once, so this one is open
    /// to anybody. The device is given back for what is not asked over the line.
    /// </summary>
    private async Task<TestDevice> Join()
    {
        var anna = await Player("a");
        var found = (await anna.Ask("team_search", form: ("name", "carrot")))["data"]![0]!;
        Assert.Equal("0", await Do(anna, "team_join", ("team_id", found["id"]!.ToString())));
        return anna;
    }

    /// <summary>
    /// Brings the chat as it stands, including lines read before. Ask passes over whatever else the
    /// server has sent until the answer comes.
    /// </summary>
    private static async Task<List<JsonElement>> Read(TestLine line) =>
        [.. (await line.Ask("team_get_current_message", new { })).GetProperty("data").EnumerateArray()];

    /// <summary>
    /// Counts the helps on the last request by a person, so a newer one hides those before it. Last
    /// throws if no person has asked for this kind.
    /// </summary>
    private static Task<int> HelpsForAnna(TestLine line) => RequestOfAnna(line, kind: 0);

    /// <returns>How many have helped her.</returns>
    private static async Task<int> RequestOfAnna(TestLine line, int kind) =>
        (await Read(line)).Last(each => Kind(each) == kind && each.GetProperty("user_id").GetInt32() > 0).GetProperty("accepted_number").GetInt32();

    /// <summary>
    /// The text names no zone. Without AssumeUniversal it would be taken as the local time of the
    /// machine, and comparisons with Clock would be off by its offset.
    /// </summary>
    private static DateTimeOffset TimeOf(JsonElement line) =>
        DateTimeOffset.ParseExact(line.GetProperty("time_request").GetString()!, "yyyy/MM/dd HH:mm:ss", CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal);

    /// <summary>
    /// The tests use -1 for a text, 0 for a request for lives, 1 for one for coins and 5 for
    /// somebody who waits to be let in.
    /// </summary>
    private static int Kind(JsonElement line) => line.GetProperty("request_type").GetInt32();

    private static bool IsText(JsonElement line) => Kind(line) == -1;

    private static string Text(JsonElement line) => line.GetProperty("msg").GetString()!;
}
