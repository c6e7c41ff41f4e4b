/*
 * Checks who gets at an account and who is turned away, by asking a running server over HTTP as a
 * game would. Device makes a test device with a name and, if given, a secret, and LogIn has to
 * come before most other questions. Refusals are compared as whole answers or by their short
 * message, because the game acts on those words.
 */
using System.Net;

namespace Lumaren.Server.Tests.Accounts;

public sealed class AccountTests : RunningServer
{
    [Fact]
    public async Task A_device_finds_its_account_again_and_nobody_else_does()
    {
        var first = (await Device("a").LogIn())["data"]!;
        // The account has to be found from what was stored, not from memory.
        await Restart();
        Assert.Equal((int)first["user_id"]!, (int)(await Device("a").LogIn())["data"]!["user_id"]!);
        // Another server has given it another name.
        Assert.Equal((int)first["user_id"]!, (int)(await Device("b", new string('a', 64)).LogIn())["data"]!["user_id"]!);

        // The name is known but the secret is not, so the answer asks for a new device and does
        // not tell whose the name is.
        var thief = await Device("a", new string('x', 64)).LogIn();
        Assert.Equal("""{"status":"1","data":{"need_create_new_device":1},"msg":"","msg_params":""}""", thief.ToJsonString());
    }

    [Theory]
    [InlineData("user_sync_data")]
    [InlineData("user_sign_in")]
    [InlineData("user_change_profile")]
    [InlineData("user_delete_data")]
    public async Task Without_a_secret_that_the_server_knows_nothing_is_done_or_told(string protocol)
    {
        await Device("a").LogIn();
        // Device "b" has not logged in and names the account of "a" by its number. The form has
        // every field that the protocols need, so none is refused for a missing one.
        var answer = await Device("b").Ask(protocol, true, ("user_id", "1"), ("data_sync", "{}"), ("new_profile", "{}"), ("name", "a"));
        Assert.Equal("""{"status":"1","data":{"need_relogin":1},"msg":"login","msg_params":""}""", answer.ToJsonString());
    }

    [Theory]
    [InlineData("Origin", "null")]
    [InlineData("Origin", "http://localhost")]
    [InlineData("Host", "hospital.example")]
    [InlineData("Sec-Fetch-Site", "cross-site")]
    [InlineData("Sec-Fetch-Site", "same-site")]
    public async Task Web_pages_reach_nothing(string header, string value)
    {
        using var client = new HttpClient();
        // The last path does not exist and still gives Forbidden rather than NotFound, so a page
        // cannot even learn which paths there are.
        foreach (var path in (string[])["/here", "/apix/country", "/apix/not_there"])
        {
            using var request = new HttpRequestMessage(path == "/here" ? HttpMethod.Get : HttpMethod.Post, new Uri(Server.Address, path));
            // Added without validation, so that the header goes out just as it is written.
            request.Headers.TryAddWithoutValidation(header, value);
            using var answer = await client.SendAsync(request);
            Assert.Equal(HttpStatusCode.Forbidden, answer.StatusCode);
        }
    }

    /// <summary>
    /// The device has not logged in, and the refusal is a normal answer with a message, not an HTTP
    /// error.
    /// </summary>
    [Fact]
    public async Task What_is_still_to_come_is_refused_politely() =>
        Assert.Equal("not_now", (string?)(await Device("a").Ask("fortune_tell"))["msg"]);

    /// <summary>
    /// A list instead of an object, a text where a number belongs, and the same field twice.
    /// </summary>
    [Theory]
    [InlineData("""[]""")]
    [InlineData("""{ "avatar_id": "x" }""")]
    [InlineData("""{ "avatar_id": 1, "avatar_id": 2 }""")]
    public async Task What_is_no_profile_is_refused(string profile)
    {
        var device = Device("a");
        await device.LogIn();
        Assert.Equal("form", (string?)(await device.Ask("user_change_profile", form: ("new_profile", profile)))["msg"]);
    }

    [Fact]
    public async Task A_deleted_account_takes_no_late_push()
    {
        var device = Device("a");
        await device.LogIn();
        // This push is taken, so the refusal of the next one comes from the deletion between them.
        await device.PushAll(5);
        await device.Ask("user_delete_data", true, ("user_id", "1"));
        Assert.Equal(1, (int)(await device.PushAll(6))["data"]!["need_relogin"]!);
        // The same device starts again as number 2. The number of the deleted account is not given
        // out again.
        Assert.Equal(2, (int)(await device.LogIn())["data"]!["user_id"]!);
    }
}
