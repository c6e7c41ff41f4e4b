using System.Globalization;
using System.Text.Json;

namespace Lumaren.Server.Tests.Teams;

/// <summary>What somebody reads and gets who has joined a team of the village.</summary>
public sealed class VillageChatTests : TeamServer
{
    private const string Lives = "team_send_request_heart";

    private protected override bool HasVillage => true;

    [Fact]
    public async Task Newcomers_are_greeted_and_helped_within_minutes_and_thanked_for_what_they_give()
    {
        var anna = await Join();
        using var line = await TestLine.Open(Server.Address, new('a', 64));
        var first = await Read(line);
        Assert.InRange(first.Count(static each => IsText(each)), 4, 20);
        Assert.Equal(6, Kind(first[^1]));
        var request = first.Last(static each => Kind(each) == 0);

        Clock.Now += TimeSpan.FromMinutes(2);
        Assert.Single(await Read(line), static each => IsText(each) && Text(each).StartsWith("Village/newcomer_", StringComparison.Ordinal) && Text(each).EndsWith("\nPlayer#1", StringComparison.Ordinal));

        Assert.Equal(0, (await line.Ask("team_accept_request_heart", new { request_id = request.GetProperty("request_id").GetInt32() })).GetProperty("status").GetInt32());
        Assert.Equal(0, (await line.Ask(Lives, new { })).GetProperty("status").GetInt32());
        Clock.Now += TimeSpan.FromMinutes(3);
        Assert.Equal(1, await HelpsForAnna(line));
        Assert.Single(await Read(line), each => IsText(each) && Text(each).StartsWith("Village/thanks_name_", StringComparison.Ordinal)
            && each.GetProperty("user_id").GetInt32() == request.GetProperty("user_id").GetInt32());
        Clock.Now += TimeSpan.FromMinutes(27);
        Assert.Equal(3, await HelpsForAnna(line));
        Assert.Equal(3, (await anna.Ask("email_user_get"))["data"]!.AsArray().Count(static mail => (string?)mail!["sent_by"] == "Social"));

        // At night nobody is up. The server sleeps, too, and in the morning all is made up for.
        Clock.Now = Clock.Now.Date.AddHours(26);
        Assert.Equal(0, (await line.Ask(Lives, new { })).GetProperty("status").GetInt32());
        Clock.Now += TimeSpan.FromHours(1);
        Assert.Equal(0, await HelpsForAnna(line));
        await Restart();
        Clock.Now += TimeSpan.FromHours(6);
        using var morning = await TestLine.Open(Server.Address, new('a', 64));
        Assert.Equal(3, await HelpsForAnna(morning));
    }

    [Fact]
    public async Task Villagers_say_10_to_20_lines_a_day_none_twice_in_three_days_and_no_heap_after_a_year()
    {
        await Join();
        using var line = await TestLine.Open(Server.Address, new('a', 64));
        Clock.Now = Clock.Now.Date.AddDays(1);
        var (seen, last) = (new Dictionary<string, DateTimeOffset>(), (await Read(line))[^1].GetProperty("request_id").GetInt32());
        for (var day = 0; day < 14; day++)
        {
            Clock.Now += TimeSpan.FromDays(1);
            var spoken = (await Read(line)).Where(each => IsText(each) && each.GetProperty("request_id").GetInt32() > last).ToList();
            Assert.InRange(spoken.Count, 10, 20);
            foreach (var each in spoken)
            {
                var (term, time) = (Text(each).Split('\n')[0], DateTimeOffset.Parse(each.GetProperty("time_request").GetString()!, CultureInfo.InvariantCulture));
                Assert.True(!seen.TryGetValue(term, out var before) || time - before >= TimeSpan.FromDays(3), $"{term} again on day {day}");
                seen[term] = time;
            }
            last = spoken[^1].GetProperty("request_id").GetInt32();
        }
        Clock.Now += TimeSpan.FromDays(365);
        var lines = await Read(line);
        Assert.InRange(lines.Count(each => each.GetProperty("request_id").GetInt32() > last && IsText(each)), 10, 20);
        Assert.InRange(lines.Count(static each => Kind(each) == 0 && each.GetProperty("time_expired").GetString()!.StartsWith("2027", StringComparison.Ordinal)), 1, 4);
    }

    private async Task<TestDevice> Join()
    {
        var anna = await Player("a");
        var found = (await anna.Ask("team_search", form: ("name", "carrot")))["data"]![0]!;
        Assert.Equal("0", await Do(anna, "team_join", ("team_id", found["id"]!.ToString())));
        return anna;
    }

    private static async Task<List<JsonElement>> Read(TestLine line) =>
        [.. (await line.Ask("team_get_current_message", new { })).GetProperty("data").EnumerateArray()];

    private static async Task<int> HelpsForAnna(TestLine line) =>
        (await Read(line)).Last(static each => Kind(each) == 0 && each.GetProperty("user_id").GetInt32() > 0).GetProperty("accepted_number").GetInt32();

    private static int Kind(JsonElement line) => line.GetProperty("request_type").GetInt32();

    private static bool IsText(JsonElement line) => Kind(line) == -1;

    private static string Text(JsonElement line) => line.GetProperty("msg").GetString()!;
}
