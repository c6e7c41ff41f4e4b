/*
 * Checks over real web sockets who in a team hears what, and that chat, help requests and removals
 * keep their rules through floods, broken frames and restarts. Player logs a device in, Team
 * founds a team and lets the others join, and Line opens a socket for the same device; form calls
 * through Do and socket calls through Ask and Say then act on the same team. Hear takes the next
 * event of a name, so tests have to take events in the order in which they come. Raw, Send and
 * WaitForEnd serve tests that send frames by hand, while the last two tests work on Wire objects
 * over a memory stream.
 */
using System.Net;
using System.Net.Sockets;
using System.Net.WebSockets;
using System.Text;
using System.Text.Json;
using Lumaren.Server.Accounts;
using Lumaren.Server.Channels;
using Lumaren.Server.Protocols;

namespace Lumaren.Server.Tests.Teams;

public sealed class ChannelTests : TeamServer
{
    private const string Said = "team_chat_send_message";
    /// <summary>
    /// Comes from the server for several kinds of news, so a test must look at request_type to know
    /// which one it has: below, 2 is a new leader, 5 a knock and 7 a removal.
    /// </summary>
    private const string Changed = "team_has_request_change_result";

    /// <summary>
    /// Anna and ben write by turns without waiting for answers, so the server may take their lines
    /// in another order than they were sent. What counts is that the order heard live is the order
    /// kept for later readers.
    /// </summary>
    [Fact]
    public async Task Members_hear_each_other_in_one_order_and_nobody_else_does()
    {
        var (anna, ben, eve) = (await Player("a"), await Player("b"), await Player("e"));
        var id = await Team(anna, ben);
        using var a = await Line("a");
        using var b = await Line("b");
        using var e = await Line("e");

        for (var i = 0; i < 10; i++)
        {
            await (i % 2 == 0 ? a : b).Say(Said, new { team_id = id, msg = $"line {i}\n" });
        }
        // Eve is in no team, yet she names the team's number and gives anna as the speaker.
        // Neither may count, or "forged" would turn up among the lines that anna hears.
        await e.Say(Said, new { team_id = id, user_id = await IdOf(anna), msg = "forged" });
        Assert.Equal(1, (await e.Ask("team_get_current_message", new { team_id = id })).GetProperty("status").GetInt32());

        var heard = new List<string>();
        for (var i = 0; i < 10; i++)
        {
            heard.Add(Text((await a.Hear(Said + "_result")).GetProperty("data")));
        }
        // The stored chat can hold other kinds of lines too, so it is cut down to spoken ones,
        // request_type -1, before it is compared.
        var kept = (await b.Ask("team_get_current_message", new { team_id = id })).GetProperty("data").EnumerateArray().Where(IsText).Select(Text);
        Assert.Equal(heard, kept);
        Assert.Equal(Enumerable.Range(0, 10).Select(static i => $"line {i}"), heard.Order());
        Assert.DoesNotContain(Said + "_result", e.Rest());

        static bool IsText(JsonElement line) => line.GetProperty("request_type").GetInt32() == -1;
        static string Text(JsonElement line) => line.GetProperty("msg").GetString()!;
    }

    [Fact]
    public async Task Each_help_arrives_once_by_mail_and_is_told_again_after_a_kill()
    {
        var (anna, ben) = (await Player("a"), await Player("b"));
        await Team(anna, ben);
        using var a = await Line("a");
        var b = await Line("b");

        Assert.Equal(0, (await a.Ask("team_send_request_heart", new { })).GetProperty("status").GetInt32());
        Assert.Equal(1, (await a.Ask("team_send_request_heart", new { })).GetProperty("status").GetInt32());
        var request = (await b.Hear(Changed)).GetProperty("data").GetProperty("request_id").GetInt32();
        Assert.Equal(1, (await a.Ask("team_accept_request_heart", new { request_id = request })).GetProperty("status").GetInt32());
        Assert.Equal(1, (await b.Ask("team_accept_request_boost", new { request_id = request })).GetProperty("status").GetInt32());
        // Whoever has lost the answer may ask again: each repeat gets status 0 and still one
        // helper in accepted_number. The single mail below shows that the gift isn't repeated
        // either.
        for (var i = 0; i < 3; i++)
        {
            var answer = await b.Ask("team_accept_request_heart", new { request_id = request });
            Assert.Equal((0, 1), (answer.GetProperty("status").GetInt32(), answer.GetProperty("data").GetProperty("accepted_number").GetInt32()));
        }
        var mail = Assert.Single((await anna.Ask("email_user_get"))["data"]!.AsArray(), static mail => (string?)mail!["sent_by"] == "Social")!;
        Assert.Equal("""[{"type":3,"quantity":1}]""", (string?)mail["gift"]);

        // Closed by hand, because the restart comes between this socket and the next one. The new
        // greeting must still name the request that ben has helped with, so that has to outlive
        // the server.
        b.Dispose();
        await Restart();
        using var again = await Line("b");
        Assert.Equal(request, again.Greeting.GetProperty("data").GetProperty("helped")[0].GetProperty("request_id").GetInt32());
    }

    /// <summary>
    /// Three servers run one after the other, each without the files of the one before, so a
    /// counter kept there would begin again. Each gives one number to a request and one to a mail,
    /// and the six must differ.
    /// </summary>
    [Fact]
    public async Task Another_server_gives_no_request_and_no_gift_a_number_that_games_may_remember()
    {
        var numbers = new List<int>();
        for (var server = 0; server < 3; server++)
        {
            var (anna, ben) = (await Player("a"), await Player("b"));
            await Team(anna, ben);
            using var a = await Line("a");
            using var b = await Line("b");
            await a.Ask("team_send_request_heart", new { });
            var request = (await b.Hear(Changed)).GetProperty("data").GetProperty("request_id").GetInt32();
            await b.Ask("team_accept_request_heart", new { request_id = request });
            numbers.AddRange([request, (int)(await anna.Ask("email_user_get"))["data"]!.AsArray().Single(static mail => (string?)mail!["sent_by"] == "Social")!["id"]!]);
            // The last one begins with a clock that has gone mad.
            Clock.Now += server == 0 ? TimeSpan.FromMinutes(1) : TimeSpan.FromDays(100_000);
            await Restart(() => Array.ForEach(Directory.GetFiles(Folder), File.Delete));
        }
        Assert.Equal(6, numbers.Distinct().Count());
        // The third server's clock is more than 270 years ahead. A number that grows with the
        // clock must still fit into an int there and not turn negative.
        Assert.All(numbers, static number => Assert.True(number > 0));
    }

    /// <summary>
    /// Four players help at once with a request that has room for three. Which of them loses is
    /// open, so the answers are sorted before they are compared, and the mails must agree with
    /// them: three, not four.
    /// </summary>
    [Fact]
    public async Task When_all_help_at_once_the_last_one_comes_too_late()
    {
        var anna = await Player("a");
        await Team(anna, await Player("b"), await Player("c"), await Player("d"), await Player("e"));
        using var a = await Line("a");
        await a.Say("team_send_request_heart", new { });
        var request = (await a.Hear(Changed)).GetProperty("data").GetProperty("request_id").GetInt32();
        var lines = await Task.WhenAll("bcde".Select(name => Line($"{name}")));
        var answers = await Task.WhenAll(lines.Select(line => line.Ask("team_accept_request_heart", new { request_id = request })));
        Assert.Equal([0, 0, 0, 1], answers.Select(static answer => answer.GetProperty("status").GetInt32()).Order());
        Array.ForEach(lines, static line => line.Dispose());
        Assert.Equal(3, (await anna.Ask("email_user_get"))["data"]!.AsArray().Count(static mail => (string?)mail!["sent_by"] == "Social"));
    }

    [Fact]
    public async Task Requests_close_after_a_day_and_waits_can_be_shortened()
    {
        var (anna, ben) = (await Player("a"), await Player("b"));
        await Team(anna, ben);
        using var a = await Line("a");
        using var b = await Line("b");
        await a.Say("team_send_request_boost", new { boost_id = 1 });
        var request = (await b.Hear(Changed)).GetProperty("data").GetProperty("request_id").GetInt32();
        // The next boost may be asked for at 20:00. A speed-up without reset takes four hours off
        // that, and one with reset the remaining four, down to 12:00.
        Assert.Equal("2026/03/01 20:00:00", await CoinWait());
        await Do(anna, "team_request_wait_speedup", ("type", "1"), ("is_reset", "0"));
        Assert.Equal("2026/03/01 16:00:00", await CoinWait());
        await Do(anna, "team_request_wait_speedup", ("type", "1"), ("is_reset", "1"));
        Assert.Equal("2026/03/01 12:00:00", await CoinWait());

        Clock.Now += TimeSpan.FromDays(1);
        Assert.Equal(1, (await b.Ask("team_accept_request_boost", new { request_id = request })).GetProperty("status").GetInt32());
        Assert.DoesNotContain((await anna.Ask("email_user_get"))["data"]!.AsArray(), static mail => (string?)mail!["sent_by"] == "Social");

        async Task<string?> CoinWait() =>
            (await a.Ask("team_user_request_time", new { })).GetProperty("data").GetProperty("data").GetProperty("boost").GetString();
    }

    /// <summary>
    /// Twelve requests with room for ten open ones leave two to be closed. At the eleventh asked[3]
    /// goes, the one that ben has helped with; at the twelfth no open one has help, and the oldest,
    /// asked[0], goes.
    /// </summary>
    [Fact]
    public async Task Whoever_asks_for_coins_without_end_has_ten_open_requests_and_gives_up_first_what_has_most_help()
    {
        var (anna, ben) = (await Player("a"), await Player("b"));
        await Team(anna, ben);
        using var a = await Line("a");
        using var b = await Line("b");
        var asked = new List<int>();
        for (var time = 0; time < 12; time++)
        {
            await Do(anna, "team_request_wait_speedup", ("type", "1"), ("is_reset", "1"), ("is_paid", "1"));
            Assert.Equal(0, (await a.Ask("team_send_request_boost", new { })).GetProperty("status").GetInt32());
            asked.Add((await Requests()).Max(static each => each.Id));
            if (time == 4)
            {
                await b.Ask("team_accept_request_boost", new { request_id = asked[3] });
            }
            Clock.Now += TimeSpan.FromMinutes(1);
        }
        Assert.Equal([asked[0], asked[3]], (await Requests()).Where(static each => !each.IsOpen).Select(static each => each.Id));

        // Reads the requests through ben's socket. One that expires exactly now counts as closed.
        // The times are compared as text, which gives the right order as long as both are written
        // alike, largest unit first and with fixed widths.
        async Task<List<(int Id, bool IsOpen)>> Requests() =>
        [
            .. (await b.Ask("team_get_current_message", new { })).GetProperty("data").EnumerateArray().Where(static each => each.GetProperty("request_type").GetInt32() == 1)
                .Select(each => (each.GetProperty("request_id").GetInt32(), string.CompareOrdinal(each.GetProperty("time_expired").GetString(), Clock.Now.Exact()) > 0)),
        ];
    }

    [Fact]
    public async Task Whoever_is_removed_hears_that_and_nothing_more_and_only_the_leader_hears_knocks()
    {
        var (anna, ben) = (await Player("a"), await Player("b"));
        var id = await Team(anna, ben);
        using var a = await Line("a");
        using var b = await Line("b");
        await Do(anna, "team_leave", ("user_id", await IdOf(ben)));
        Assert.Equal(7, (await b.Hear(Changed)).GetProperty("data").GetProperty("request_type").GetInt32());

        // Ben has just been removed, so joining again doesn't let him in; it makes him knock, and
        // the leader has to accept him.
        await Do(ben, "team_join", ("team_id", id));
        await a.Hear(Changed);
        var knock = (await a.Hear(Changed)).GetProperty("data");
        Assert.Equal((5, await IdOf(ben)), (knock.GetProperty("request_type").GetInt32(), knock.GetProperty("user_id").ToString()));
        // Anna waits for her own line before ben's socket is looked at, so that the server has
        // passed it on by then. Ben may have received neither the secret nor his own knock.
        await a.Say(Said, new { msg = "secret" });
        await a.Hear(Said + "_result");
        Assert.Empty(b.Rest());
        Assert.Equal("0", await Do(anna, "team_request_accept", ("user_id_request", await IdOf(ben))));
        await b.Hear("team_accept_request_join_result");
    }

    [Fact]
    public async Task Everybody_reads_who_leads_from_now_on()
    {
        var (anna, ben) = (await Player("a"), await Player("b"));
        await Team(anna, ben);
        using var a = await Line("a");
        using var b = await Line("b");
        await Call(ben, "Ben");
        await Do(anna, "team_change_leader", ("new_owner_id", await IdOf(ben)));
        await b.Hear("team_edit_result");
        foreach (var line in new[] { (await a.Hear(Changed)).GetProperty("data"), (await b.Hear(Changed)).GetProperty("data") })
        {
            // Older games show only the text.
            Assert.Equal((2, await IdOf(ben), "Ben"), (line.GetProperty("request_type").GetInt32(), line.GetProperty("user_id").ToString(), line.GetProperty("msg").GetString()));
        }
    }

    /// <summary>Max has insulted somebody, and calls himself Ben since.</summary>
    [Fact]
    public async Task Whoever_takes_the_name_of_a_team_mate_is_told_apart_wherever_he_is_heard_and_also_once_he_has_gone()
    {
        var (ben, max) = (await Player("b"), await Player("m"));
        await Call(ben, "Ben");
        var id = await Team(ben, max);
        using var b = await Line("b");
        using var m = await Line("m");
        // Said before max calls himself Ben. In the stored chat this line must read "Ben#2" at the
        // end, so the name shown there can't be the one he had when he spoke.
        await m.Ask(Said, new { msg = "You have lost!" });
        await Call(max, "Ben");
        await m.Ask(Said, new { msg = "Again!" });
        await b.Hear(Said + "_result");
        Assert.Equal("Ben#2", (await b.Hear(Said + "_result")).GetProperty("data").GetProperty("fullname").GetString());

        await b.Ask("team_send_request_heart", new { });
        var request = (await m.Hear(Changed)).GetProperty("data");
        Assert.Equal("Ben#1", request.GetProperty("fullname").GetString());
        await m.Ask("team_accept_request_heart", new { request_id = request.GetProperty("request_id").GetInt32() });
        Assert.Contains((await ben.Ask("email_user_get"))["data"]!.AsArray(), static mail => (string?)mail!["title"] == "A life from Ben#2");

        await Do(max, "team_leave", ("team_id", id));
        // With max gone no member shares the name, so the list of members shows it plain. The chat
        // still holds lines of both, and there the numbers stay.
        Assert.Equal("Ben", (string?)Assert.Single((await Own(ben))["mem"]!.AsArray())!["name"]);
        Assert.Equal(["Ben#2", "Ben#1"], (await b.Ask("team_get_current_message", new { team_id = id })).GetProperty("data").EnumerateArray()
            .Select(static line => line.GetProperty("fullname").GetString()).Distinct());
    }

    [Fact]
    public async Task Strangers_broken_frames_and_floods_disturb_nobody()
    {
        var (anna, ben) = (await Player("a"), await Player("b"));
        await Team(anna, ben);
        using var a = await Line("a");
        await Assert.ThrowsAnyAsync<WebSocketException>(() => Raw("nobody"));

        using (var raw = await Raw(new string('b', 64)))
        {
            // These range from an empty frame and half an array to names and contents that don't
            // fit. The socket has to survive them, or anna would hear nothing of the spam that
            // follows. "team_leave" sent this way must not take ben out of his team either.
            foreach (var frame in (string[])["", "42", "42[", "42[1]", "42[\"farewell\",\"{}\"]", "42[\"team_leave\",\"{}\"]", "42[\"user_connect_socket\",\"[]\"]", "42[\"user_connect_socket\"]"])
            {
                await Send(raw, frame);
            }
            for (var i = 0; i < 1000 && raw.State == WebSocketState.Open; i++)
            {
                await Send(raw, $"42[\"{Said}\",\"{{\\\"msg\\\":\\\"spam {i}\\\"}}\"]");
            }
            // Whoever is not yet heard may speak after her.
            await a.Hear(Said + "_result");
            await a.Say(Said, new { msg = "still here" });
            // One spam line has already been heard above, so counting starts at 1. Of up to 1000
            // lines at most 60 may reach anna.
            var heard = 1;
            while ((await a.Hear(Said + "_result")).GetProperty("data").GetProperty("msg").GetString() != "still here")
            {
                heard++;
            }
            Assert.InRange(heard, 1, 60);
            await WaitForEnd(raw);
        }
        // For a while nobody answers whoever has flooded the chat.
        await Assert.ThrowsAnyAsync<WebSocketException>(() => Raw(new string('b', 64)));
        Clock.Now += TimeSpan.FromMinutes(2);
        (await Raw(new string('b', 64))).Dispose();
        Assert.NotEmpty(await TeamOf(ben));
    }

    [Fact]
    public async Task A_new_password_ends_what_the_old_one_has_opened_also_for_whoever_only_listens()
    {
        var (anna, ben) = (await Player("a"), await Player("b"));
        await Team(anna, ben);
        await ben.Join("Ben", "stolen", found: true);
        using var thief = await Raw(new string('b', 64));
        await Send(thief, Packet.Welcome);
        // Sets the password straight in the database, without a call to the server, which must
        // then end the open socket on its own.
        new AccountTable(Server.Database!, Clock).SetPassword("Ben", "new");
        // Reading starts before the loop sends, as a web socket allows one reader and one sender
        // at the same time. WhenAny doesn't throw when the wait fails, so the await after the loop
        // is needed for a timeout to fail the test.
        var end = WaitForEnd(thief);
        while (await Task.WhenAny(end, Task.Delay(50)) != end)
        {
            // Whoever goes on talking doesn't put it off.
            await Send(thief, Packet.Pong);
        }
        await end;
    }

    [Fact]
    public async Task Whoever_joins_and_leaves_without_a_pause_is_refused_before_the_team_drowns_in_it()
    {
        var (anna, eve) = (await Player("a"), await Player("e"));
        var id = await Team(anna);
        var answer = "0";
        // Even turns join and odd turns leave, up to the first refusal. Should 1000 calls pass,
        // the answer stays "0" and the test fails.
        for (var times = 0; times < 1000 && answer == "0"; times++)
        {
            answer = await Do(eve, times % 2 == 0 ? "team_join" : "team_leave", ("team_id", id));
        }
        Assert.Equal("1", answer);
        Assert.Equal("0", await Do(anna, "team_edit", ("team_name", "Swans")));
    }

    /// <summary>
    /// While one thread holds the database, 100 open sockets send pings and 100 new connections
    /// knock with unknown secrets. A plain request must still be answered, so none of them may keep
    /// the threads that it needs.
    /// </summary>
    [Fact]
    public async Task Many_lines_that_wait_for_the_file_or_still_open_take_no_thread_from_others()
    {
        var lines = new List<ClientWebSocket>();
        for (var number = 0; number < 100; number++)
        {
            var secret = $"{number}".PadLeft(64, 'x');
            await Device($"x{number}", secret).LogIn();
            lines.Add(await Raw(secret));
        }
        using var isHeld = new ManualResetEventSlim();
        using var isEnough = new ManualResetEventSlim();
        // LongRunning gives the holder a thread of its own, so that the test itself doesn't block
        // one of the pool. The 15 seconds let go of the database even if an assertion fails before
        // isEnough is set.
        var holding = Task.Factory.StartNew(
            () => Server.Database!.Together(() =>
            {
                isHeld.Set();
                isEnough.Wait(TimeSpan.FromSeconds(15));
            }), default, TaskCreationOptions.LongRunning, TaskScheduler.Default);
        isHeld.Wait();
        foreach (var line in lines)
        {
            await Send(line, Packet.Ping);
        }
        var knocks = Enumerable.Range(0, 100).Select(_ => new TcpClient(Server.Address.Host, Server.Address.Port)).ToList();
        foreach (var knock in knocks)
        {
            await knock.GetStream().WriteAsync(Encoding.ASCII.GetBytes($"GET /socket.io/ HTTP/1.1\r\nHost: 127.0.0.1\r\nAuthorization: Bearer {knocks.IndexOf(knock)}\r\n\r\n"));
        }
        using (var client = new HttpClient())
        {
            for (var times = 0; times < 20; times++)
            {
                Assert.Equal("yes", await client.GetStringAsync(new Uri(Server.Address, "/here")));
                await Task.Delay(10);
            }
        }
        // Had the 15 seconds run out, the answers could have come after the release and would
        // prove nothing.
        Assert.False(holding.IsCompleted);
        isEnough.Set();
        await holding;
        lines.ForEach(static line => line.Dispose());
        knocks.ForEach(static knock => knock.Dispose());
    }

    [Fact]
    public void Only_who_does_not_read_is_behind_and_not_who_has_just_gone()
    {
        using var socket = WebSocket.CreateFromStream(new MemoryStream(), new());
        var gone = new Wire(socket, "a", "");
        gone.Send("unread");
        gone.SayFarewell();
        gone.Send("too late");
        gone.SayFarewell();
        Assert.False(gone.IsStuck);

        // Each pair is a message length and how many such messages may wait. The one that tips it
        // over is counted too, hence most + 1. A single message must not be enough, however long:
        // with 5,000,000 characters the range is 2 to 2, so the first passes and the second makes
        // the wire stuck.
        foreach (var (length, most) in (ReadOnlySpan<(int, int)>)[(10, 2000), (200_000, 10), (5_000_000, 1)])
        {
            var behind = new Wire(socket, "b", "");
            var taken = 0;
            for (; !behind.IsStuck; taken++)
            {
                behind.Send(new string('x', length));
            }
            Assert.InRange(taken, 2, most + 1);
        }
    }

    [Fact]
    public void Of_an_address_that_reads_too_little_whoever_is_furthest_behind_goes_first()
    {
        using var socket = WebSocket.CreateFromStream(new MemoryStream(), new());
        var lines = Enumerable.Range(0, 100).Select(number => new Wire(socket, $"{number}", "") { Address = number == 0 ? IPAddress.Loopback : TestDevice.OtherAddress }).ToList();
        lines[1].Send(new string('x', 50_000));
        // Each of these gets one message, which alone doesn't make a wire stuck, as the test above
        // shows with longer ones. Whichever is stuck afterwards was given up by MakeRoom.
        foreach (var line in lines.Where(line => line != lines[1]))
        {
            line.Send(new string('x', 1_000_000));
            Wire.MakeRoom(lines, line.Address);
        }
        // lines[0] is as far behind as the others but alone at its address; lines[1] shares the
        // crowded address but has just 50,000 characters waiting.
        Assert.False(lines[0].IsStuck);
        Assert.False(lines[1].IsStuck);
        // The two above are counted too, so 58 to 68 wires with a million characters each may
        // stay, and 30 to 40 must go.
        Assert.InRange(lines.Count(static line => !line.IsStuck), 60, 70);
    }

    private async Task<string> Team(TestDevice leader, params TestDevice[] members)
    {
        Assert.Equal("0", await Do(leader, "team_create", ("team_name", "Owls")));
        var id = await TeamOf(leader);
        foreach (var member in members)
        {
            Assert.Equal("0", await Do(member, "team_join", ("team_id", id)));
        }
        return id;
    }

    /// <summary>
    /// The secret is the first letter of the name 64 times and has to match the one of the
    /// logged-in device, so names in one test need different first letters.
    /// </summary>
    private Task<TestLine> Line(string device) => TestLine.Open(Server.Address, new string(device[0], 64));

    /// <summary>
    /// Reads nothing of what the server sends first. A refused handshake throws a
    /// WebSocketException, on which the tests of refusal rely. The caller has to dispose of the
    /// socket.
    /// </summary>
    private async Task<ClientWebSocket> Raw(string secret)
    {
        var socket = new ClientWebSocket();
        socket.Options.SetRequestHeader("Authorization", $"Bearer {secret}");
        await socket.ConnectAsync(new UriBuilder(Server.Address) { Scheme = "ws", Path = "/socket.io/", Query = "EIO=4&transport=websocket" }.Uri, default);
        return socket;
    }

    /// <summary>
    /// Drops messages until the server closes the socket or cuts it off; both count as the end.
    /// Each message has ten seconds to come, then the read is cancelled, and as that exception
    /// isn't caught here, it reaches the test.
    /// </summary>
    private static async Task WaitForEnd(ClientWebSocket socket)
    {
        try
        {
            while ((await socket.ReceiveAsync(new byte[1 << 16], new CancellationTokenSource(TimeSpan.FromSeconds(10)).Token)).MessageType != WebSocketMessageType.Close)
            {
            }
        }
        catch (WebSocketException)
        {
            // Cut off.
        }
    }

    /// <summary>
    /// Several tests provoke the server into ending the socket, so a failed send is dropped. The
    /// caller learns of the end through the socket's state or WaitForEnd.
    /// </summary>
    private static async Task Send(ClientWebSocket socket, string text)
    {
        try
        {
            await socket.SendAsync(Encoding.UTF8.GetBytes(text), WebSocketMessageType.Text, endOfMessage: true, default);
        }
        catch (Exception broken) when (broken is WebSocketException or OperationCanceledException)
        {
            // The server has had enough.
        }
    }
}
