/*
 * Drives a running server with logins from one new device after another until it answers 503, and
 * then checks whom that hits. CountNewcomers speaks plain HTTP and counts what comes through,
 * while HasNoAnswer turns an answer that is no JSON into true. The order matters: Anna's account
 * and the names of her friends must exist before the limit of her address is used up.
 */
using System.Net;
using System.Text.Json;
using System.Text.Json.Nodes;
using Lumaren.Server.Accounts;

namespace Lumaren.Server.Tests.Accounts;

public sealed class NewcomersTests : RunningServer
{
    [TwoAddressesFact]
    public async Task Whoever_makes_ever_new_accounts_gets_no_answer_at_last_and_everybody_else_does()
    {
        var (anna, elsewhere) = (Device("a"), Device("b", from: TestDevice.OtherAddress));
        await anna.LogIn();
        await anna.Join("Anna", "secret", found: true);
        var names = new List<JsonNode>();
        for (var number = 0; number < 3; number++)
        {
            names.Add((await anna.SignIn($"Friend {number}", "secret", found: true))["data"]!);
        }
        // Thousands that are safe on the disk take long.
        Server.Database!.Run("PRAGMA synchronous = OFF");
        // The bound is a band: one less than AtOnce is enough, since Anna has logged in before the
        // counting starts.
        Assert.InRange(await Task.Run(CountNewcomers), Newcomers.AtOnce - 1, 2 * Newcomers.AtOnce);

        // Anna plays there by a name, so each other one would need an account of its own.
        Assert.Contains(await Task.WhenAll(names.Select(name => HasNoAnswer(anna.Join(name)))), static hasNone => hasNone);
        Assert.Equal("0", (string?)(await anna.LogIn())["status"]);
        Assert.Equal("0", (string?)(await elsewhere.LogIn())["status"]);
    }

    /// <returns>How many come in before the first one has to try again later.</returns>
    private async Task<int> CountNewcomers()
    {
        using var client = new HttpClient { BaseAddress = Server.Address };
        for (var number = 0; ; number++)
        {
            using var request = new HttpRequestMessage(HttpMethod.Post, "/apix/user_login_by_device_id");
            // Padding to 64 digits makes another secret of each number: 7 becomes 63 zeros and a
            // 7.
            request.Headers.Add("Authorization", $"Bearer {number:D64}");
            request.Content = new FormUrlEncodedContent(new Dictionary<string, string> { ["username"] = "", ["user_id"] = "0", ["client_info"] = "", ["device_id"] = $"{number}" });
            using var answer = await client.SendAsync(request);
            if (answer.StatusCode == HttpStatusCode.ServiceUnavailable)
            {
                // Numbers start at 0, so the first one refused equals the count of those let in: 0
                // to 4 accepted and 5 refused gives 5.
                return number;
            }
            // Any other failure throws here, so that it can't pass for a newcomer.
            answer.EnsureSuccessStatusCode();
        }
    }

    private static async Task<bool> HasNoAnswer(Task<JsonNode> asked)
    {
        try
        {
            await asked;
            return false;
        }
        catch (JsonException)
        {
            return true;
        }
    }
}
