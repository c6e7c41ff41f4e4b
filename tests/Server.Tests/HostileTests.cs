/*
 * Sends a running server broken forms, bodies that are too large, calls that stop halfway and
 * pushes that collide, and checks that ordinary devices are still served. Many of the tests log a
 * device in and push a save, then misbehave through a plain HttpClient or TcpClient, and end with
 * a normal push or login that must succeed. Those with two addresses hold connections open on one
 * of them and check that the other needn't wait.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;
using System.Text.Json.Nodes;

namespace Lumaren.Server.Tests;

/// <summary>What no game sends, and what happens to games at the worst moment.</summary>
public sealed class HostileTests : RunningServer
{
    private const string UrlEncoded = "application/x-www-form-urlencoded";

    [Theory]
    [InlineData("multipart/form-data", "x")]
    [InlineData("multipart/form-data; boundary=b", "x")]
    [InlineData("application/json", """{ "data_sync": "{}" }""")]
    [InlineData(UrlEncoded, "2000 fields")]
    [InlineData(UrlEncoded, "a long name")]
    [InlineData(UrlEncoded, "data_sync=%7B%22a%22%3A%7B%22ch%22%3A5%7D%7D")]
    public async Task What_is_no_form_is_refused_and_changes_nothing(string type, string body)
    {
        var device = Device("a");
        await device.LogIn();
        await device.PushAll(5);
        using var client = new HttpClient();
        using var request = new HttpRequestMessage(HttpMethod.Post, new Uri(Server.Address, "/apix/user_sync_data"));
        request.Headers.Add("Authorization", "Bearer " + new string('a', 64));
        // Two of the cases only name a body that is built here: 2000 fields from f0 to f1999, or a
        // field name of 5000 letters. The others are sent as they stand.
        request.Content = new StringContent(body switch
        {
            "2000 fields" => string.Join('&', Enumerable.Range(0, 2000).Select(static i => $"f{i}=1")),
            "a long name" => new string('k', 5000) + "=1",
            _ => body,
        });
        // StringContent brings a type of its own, which has to go before the one under test can
        // take its place.
        request.Content.Headers.Remove("Content-Type");
        request.Content.Headers.TryAddWithoutValidation("Content-Type", type);
        using var answer = await client.SendAsync(request);
        Assert.Equal("form", (string?)JsonNode.Parse(await answer.Content.ReadAsStringAsync())!["msg"]);
        Assert.Equal("0", (string?)(await device.PushGems(6))["status"]);
    }

    [Fact]
    public async Task A_save_grows_only_so_far()
    {
        var device = Device("a");
        await device.LogIn();
        await device.PushAll(5);
        var taken = 0;
        // Each round adds a note of 200,000 letters under a new name, so the save keeps growing.
        // The limit must show before a 21st is taken, that is by 4,000,000 letters in notes.
        while ((string?)(await Grow(taken))["status"] == "0")
        {
            Assert.InRange(++taken, 1, 20);
        }
        Assert.Equal("too_large", (string?)(await Grow(taken))["msg"]);
        Assert.Equal("0", (string?)(await device.PushGems(6))["status"]);

        Task<JsonNode> Grow(int number) => device.Push($$"""{ "common_s": "{\"ch\":{\"note{{number}}\":\"{{new string('x', 200_000)}}\" } }" }""");
    }

    [Fact]
    public async Task A_copy_remembers_only_so_many_others()
    {
        var device = Device("a");
        await device.LogIn();
        await device.PushAll(5);
        for (var push = 0; push < 3; push++)
        {
            // Names 1000 others that are made up, new ones in each round, and one of 5000 letters.
            // The device's real revision comes last and must still be found behind them, while the
            // revision that comes back stays within 5000 letters.
            var strange = Enumerable.Range(0, 1000).Select(number => $"{push}x{number}.1").Append(new string('x', 5000) + ".1");
            device.Revision = string.Join(' ', strange.Append(device.Revision));
            Assert.Equal("0", (string?)(await device.PushAll(6))["status"]);
            Assert.InRange(device.Revision.Length, 1, 5000);
        }
        Assert.Equal("0", (string?)(await device.PushGems(7))["status"]);
    }

    [Fact]
    public async Task Whoever_sends_too_much_or_goes_in_the_middle_harms_nobody()
    {
        var device = Device("a");
        await device.LogIn();
        // Only whole saves may have more than some ten thousand letters.
        foreach (var length in (int[])[5 << 20, 100_000])
        {
            using var client = new HttpClient();
            try
            {
                using var answer = await client.PostAsync(new Uri(Server.Address, "/apix/country"), new StringContent(new string('x', length), Encoding.ASCII, UrlEncoded));
                Assert.Equal(HttpStatusCode.RequestEntityTooLarge, answer.StatusCode);
            }
            catch (HttpRequestException)
            {
                // The server need not listen to the end.
            }
        }
        for (var times = 0; times < 20; times++)
        {
            using var socket = new TcpClient();
            await socket.ConnectAsync(IPAddress.Loopback, Server.Address.Port);
            // Promises 1000 letters, sends 13 and closes as the round ends, so the server loses
            // the caller in the middle of the form.
            await socket.GetStream().WriteAsync(Encoding.ASCII.GetBytes(
                $"POST /apix/user_sync_data HTTP/1.1\r\nHost: 127.0.0.1\r\nAuthorization: Bearer {new string('a', 64)}\r\nContent-Type: {UrlEncoded}\r\nContent-Length: 1000\r\n\r\ndata_sync=%7B"));
        }
        Assert.Equal("0", (string?)(await device.PushAll(5))["status"]);
    }

    [TwoAddressesFact]
    public async Task Large_forms_wait_for_others_of_their_address_and_keep_nothing_else_waiting()
    {
        var (device, elsewhere) = (Device("a"), Device("b", from: TestDevice.OtherAddress));
        await device.LogIn();
        await elsewhere.LogIn();
        // These connections stay open from the first address, each with four letters of an
        // announced million, and so take up the room for large forms there.
        var lines = Enumerable.Range(0, 64).Select(static _ => new TcpClient()).ToArray();
        foreach (var line in lines)
        {
            await line.ConnectAsync(IPAddress.Loopback, Server.Address.Port);
            await line.GetStream().WriteAsync(Encoding.ASCII.GetBytes(
                $"POST /apix/user_sync_data HTTP/1.1\r\nHost: 127.0.0.1\r\nContent-Type: {UrlEncoded}\r\nContent-Length: 1000000\r\n\r\ndata"));
        }
        var save = $$"""{ "common_s": { "ch": "{\"note\":\"{{new string('x', 200_000)}}\" }" } }""";
        // A small save still passes from the crowded address, and a large one from elsewhere; only
        // after that is a large one tried from the crowded address.
        Assert.Equal("0", (string?)(await device.PushAll(5))["status"]);
        Assert.Equal("0", (string?)(await elsewhere.Push(save).WaitAsync(TimeSpan.FromSeconds(15)))["status"]);
        var large = device.Push(save);
        // WhenAny gives whichever ends first, so the push must still be waiting after half a
        // second. Closing the lines then lets it through.
        Assert.NotSame(large, await Task.WhenAny(large, Task.Delay(500)));
        Array.ForEach(lines, static line => line.Dispose());
        Assert.Equal("0", (string?)(await large)["status"]);
    }

    [TwoAddressesFact]
    public async Task Whoever_never_reads_his_save_fills_no_memory_and_keeps_nobody_elsewhere_waiting()
    {
        var (device, elsewhere) = (Device("a"), Device("b", from: TestDevice.OtherAddress));
        await device.LogIn();
        Assert.Equal("0", (string?)(await device.Push($$"""{ "common_s": { "ch": "{\"note\":\"{{new string('<', 1_000_000)}}\" }" } }"""))["status"]);
        // A small receive buffer leaves little room on the caller's side, so a large answer can't
        // simply drain into it unread.
        var lines = Enumerable.Range(0, 16).Select(static _ => new TcpClient { ReceiveBufferSize = 4096 }).ToArray();
        const string Form = "username=a&user_id=0&client_info=&device_id=a";
        foreach (var line in lines)
        {
            await line.ConnectAsync(IPAddress.Loopback, Server.Address.Port);
            await line.GetStream().WriteAsync(Encoding.ASCII.GetBytes(
                $"POST /apix/user_login_by_device_id HTTP/1.1\r\nHost: 127.0.0.1\r\nAuthorization: Bearer {new string('a', 64)}\r\nContent-Type: {UrlEncoded}\r\nContent-Length: {Form.Length}\r\n\r\n{Form}"));
            // One byte proves that the answer has begun; nothing more is read, which keeps the
            // line busy.
            Assert.Equal(1, await line.GetStream().ReadAsync(new byte[1]));
        }
        // Starts while the lines are still held, and from their address, so it must wait until
        // they close. The login from elsewhere has to pass meanwhile.
        var next = device.LogIn();
        Assert.Equal("0", (string?)(await elsewhere.LogIn().WaitAsync(TimeSpan.FromSeconds(15)))["status"]);
        Assert.NotSame(next, await Task.WhenAny(next, Task.Delay(500)));
        Array.ForEach(lines, static line => line.Dispose());
        Assert.Equal("0", (string?)(await next)["status"]);
    }

    [Fact]
    public async Task Whoever_never_ends_a_question_does_not_keep_the_server_from_closing()
    {
        using var socket = new TcpClient();
        await socket.ConnectAsync(IPAddress.Loopback, Server.Address.Port);
        await socket.GetStream().WriteAsync(Encoding.ASCII.GetBytes($"POST /apix/country HTTP/1.1\r\nHost: 127.0.0.1\r\nContent-Type: {UrlEncoded}\r\nContent-Length: 1000\r\n\r\ndata"));
        // The server has taken the call when it answers a later one.
        await Device("a").LogIn();
        // The half question is still open here, and WaitAsync throws if the restart takes longer
        // than 15 seconds.
        await Restart().WaitAsync(TimeSpan.FromSeconds(15));
        Assert.Equal("", (string?)(await Device("a").LogIn())["msg"]);
    }

    [Fact]
    public async Task Of_two_games_that_push_at_once_one_is_taken_and_the_other_asked()
    {
        var devices = (TestDevice[])[Device("a"), Device("b")];
        foreach (var device in devices)
        {
            await device.LogIn();
            // Both join under one name, so they push to the same save.
            await device.Join("Ada", "secret", found: device == devices[0]);
        }
        await devices[0].PushAll(0);
        for (var gems = 1; gems <= 20; gems++)
        {
            // Both start from the same revision, so either push may win. The answers are sorted
            // because the order is open, and the winner's revision becomes the start of the next
            // round.
            devices[1].Revision = devices[0].Revision;
            var answers = await Task.WhenAll(devices.Select(device => device.PushGems(gems)));
            Assert.Equal(["", "choose"], answers.Select(static answer => (string?)answer["msg"]).Order());
            devices[0].Revision = devices.Zip(answers).Single(static each => (string?)each.Second["status"] == "0").First.Revision;
        }
    }

    [Fact]
    public async Task A_game_that_has_not_heard_of_its_login_is_told_to_log_in_again()
    {
        var device = Device("a");
        await device.LogIn();
        await device.PushAll(5);
        var (revision, pushes) = (device.Revision, device.Pushes);
        // The server answers a second login, but the device then gets its old revision and count
        // of pushes back, as if that answer had been lost on the way.
        await device.LogIn();
        (device.Revision, device.Pushes) = (revision, pushes);
        Assert.Equal(1, (int)(await device.PushGems(6))["data"]!["need_relogin"]!);
        await device.LogIn();
        Assert.Equal("0", (string?)(await device.PushGems(6))["status"]);
    }

    [Fact]
    public async Task On_a_full_disk_nobody_new_comes_in_until_there_is_room()
    {
        await Device("a").LogIn();
        // Strangers can't fill the disk themselves: 4 GB in pages of 4 KB.
        Assert.Equal(1_048_576, Server.Database!.Read("PRAGMA max_page_count", static row => row.GetInt32(0))[0]);
        // SQLite doesn't set the limit below the size that the file has, so 1 stops it from
        // growing at all. Room left in its pages may still take some logins, hence the loop.
        Server.Database!.Run("PRAGMA max_page_count = 1");
        var number = 0;
        string? message;
        do
        {
            // The letter runs from b to u and the number grows, so no name comes twice and none is
            // that of device a: 0 gives b0 and 21 gives c21. The second text is built after
            // number++, so b0 goes with a padded 1.
            message = (string?)(await Device($"{(char)('b' + number % 20)}{number++}", $"{number}".PadLeft(64, 'x')).LogIn())["msg"];
        }
        while (message == "" && number < 2000);
        Assert.Equal("storage", message);
        Assert.Equal(1, (int)(await Device("a").LogIn())["data"]!["user_id"]!);
        Server.Database!.Run("PRAGMA max_page_count = 1000000");
        Assert.Equal("", (string?)(await Device("z").LogIn())["msg"]);
    }
}
