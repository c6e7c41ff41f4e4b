/*
 * Follows a weekend race on a running server, from its announcement to the final places. Join
 * makes a player with a level and enters him, Push reports a device's sum and returns what the
 * server counts for it, and Current and Rows read the race and its boards. Clock is set relative
 * to s_begin, and the race runs for three days from then. A player has to have joined before his
 * points are pushed.
 */
using System.Text.Json.Nodes;

namespace Lumaren.Server.Tests.Events;

public sealed class RaceTests : RunningServer
{
    /// <summary>A Friday at one o'clock, when a race begins.</summary>
    private static readonly DateTimeOffset s_begin = new(2030, 3, 1, 13, 0, 0, TimeSpan.Zero);

    private static readonly (string, string) s_event = ("event_id", "20300301");

    [Fact]
    public async Task A_race_is_announced_runs_and_waits_for_whoever_has_a_prize_to_take()
    {
        Clock.Now = s_begin.AddDays(-1);
        var device = await Join("a");
        var race = await Current(device);
        // On the day before, the race is already shown, from midnight on, and would vanish the
        // moment it ends.
        Assert.Equal(
            (20300301, "2030/02/28 00:00:00", "2030/03/01 13:00:00", "2030/03/04 13:00:00", "2030/03/04 13:00:00"),
            ((int)race["id"]!, (string?)race["time_show_from"], (string?)race["time_from"], (string?)race["time_to"], (string?)race["time_show_to"]));
        Clock.Now = s_begin.AddHours(2);
        await Push(device, 20);
        Clock.Now = s_begin.AddDays(4);
        // Four days after the beginning the race is over, but it stays visible for one who has
        // points. The dates start with the year, so comparing them as text puts them in order.
        Assert.True(string.CompareOrdinal((string?)(await Current(device))["time_show_to"], "2030/03/10") > 0);
        var place = (int)(await Rows(device, "event_racing_claiming_reward"))[0]!["rank"]!;
        // The answer may have been lost: whoever asks again hears the same.
        Assert.Equal(place, (int)(await Rows(device, "event_racing_claiming_reward"))[0]!["rank"]!);
        Assert.True(string.CompareOrdinal((string?)(await Current(device))["time_show_to"], "2030/03/10") > 0);
    }

    [Fact]
    public async Task It_also_waits_for_whoever_has_passed_milestones_without_a_connection_if_he_takes_part()
    {
        Clock.Now = s_begin.AddHours(2);
        var (racer, stranger) = (await Join("a"), Device("b"));
        await stranger.LogIn();
        Clock.Now = s_begin.AddDays(4);
        // Points sent along with the question count only for somebody who has joined: 40 keeps the
        // race open for the racer but not for the stranger, and 0 keeps it open for nobody.
        Assert.Equal((false, true, false), (await Waits(racer, 0), await Waits(racer, 40), await Waits(stranger, 40)));

        static async Task<bool> Waits(TestDevice device, int score)
        {
            var race = (await device.Ask("event_racing_get_current", true, s_event, ("score", $"{score}")))["data"]![0]!;
            // A race waits if it is shown for longer than it runs.
            return (string?)race["time_show_to"] != (string?)race["time_to"];
        }
    }

    [Fact]
    public async Task Each_device_brings_its_own_sum_and_none_counts_twice_or_more_than_anybody_could_have_played()
    {
        Clock.Now = s_begin.AddHours(3);
        var device = await Join("a");
        // A device sends its whole sum, not what has been added. The same 30 again changes
        // nothing, and a smaller 10 doesn't take anything away.
        Assert.Equal(30, await Push(device, 30));
        Assert.Equal(30, await Push(device, 30));
        Assert.Equal(30, await Push(device, 10));
        Clock.Now = Clock.Now.AddMinutes(10);
        // Ten minutes later a million is cut down to what that time allows, but it does raise the
        // 30.
        Assert.InRange(await Push(device, 1_000_000), 31, 1_000);
        // Points for another race than the current one are refused with status "1", and so is a
        // list that can't be read.
        Assert.Equal("1", (string?)(await device.Ask("event_racing_add_multi", true, ("list_score", """{"event_id":20300215,"score":5}"""), ("sum", "5")))["status"]);
        Assert.Equal("1", (string?)(await device.Ask("event_racing_add_multi", true, ("list_score", "five"), ("sum", "5")))["status"]);
    }

    [Fact]
    public async Task Ten_devices_of_one_name_bring_no_more_than_one_could()
    {
        Clock.Now = s_begin.AddHours(3);
        // The most that a single device can get at this moment. The clock stands still from here
        // on, so the same limit holds for the ten below.
        var most = await Push(await Join("z"), 1_000_000);
        var sums = new List<int>();
        foreach (var name in "abcdefghij")
        {
            var device = Device($"{name}");
            await device.LogIn();
            await device.Join("Ada", "secret", found: true);
            await device.Ask("user_join_event_racing", true, s_event);
            sums.Add(await Push(device, name == 'a' ? 20 : 1_000_000));
        }
        // The first brings 20, the second fills up the rest, and nothing is left for the other
        // eight: all together reach exactly what one alone could.
        Assert.Equal((20, most - 20, most), (sums[0], sums[1], sums.Sum()));
    }

    [Fact]
    public async Task Points_that_arrive_within_a_minute_still_count_and_then_places_never_change()
    {
        Clock.Now = s_begin.AddHours(3);
        var device = await Join("a");
        await Push(device, 10);
        // The race has been over for half a minute. Points still count, but the final board has to
        // be empty as long as they can change it.
        Clock.Now = s_begin.AddDays(3).AddSeconds(30);
        Assert.Equal(25, await Push(device, 25));
        Assert.Empty(await Rows(device, "event_racing_get_leaderboard_final"));
        Clock.Now = s_begin.AddDays(3).AddMinutes(1);
        var final = await Rows(device, "event_racing_get_leaderboard_final");
        // Thirty villagers and the one player, who is the only one with a user_id above 0.
        Assert.Equal((31, 25), (final.Count, (int)final.Single(static row => (int)row!["user_id"]! > 0)!["score"]!));
        // Now the minute is over: the answer has no sum, and the 99 must not show up in the
        // comparison below.
        Assert.Null((await device.Ask("event_racing_add_multi", true, ("list_score", """{"event_id":20300301,"score":5}"""), ("sum", "99")))["data"]!["sum"]);
        // A restart and five more days must leave the final board the same to the letter, so it
        // can't depend on what the server had in memory.
        await Restart();
        Clock.Now = Clock.Now.AddDays(5);
        Assert.Equal(final.ToJsonString(), (await Rows(device, "event_racing_get_leaderboard_final")).ToJsonString());
    }

    [Fact]
    public async Task People_of_one_ward_meet_and_villagers_have_other_numbers()
    {
        Clock.Now = s_begin.AddDays(1);
        // Two players of level 30 share a ward, while the one of level 60 is in another.
        var (one, other, elsewhere) = (await Join("a"), await Join("b"), await Join("c", level: 60));
        await Push(one, 5);
        var board = await Rows(other, "event_racing_get_leaderboard");
        // Villagers have numbers below 0. Thirty of them and two people make 32, even though one
        // of the two hasn't scored. The other ward has 31 with its single player.
        Assert.Equal((32, 30), (board.Count, board.Count(static row => (int)row!["user_id"]! < 0)));
        Assert.Equal(31, (await Rows(elsewhere, "event_racing_get_leaderboard")).Count);
        Assert.Equal(board.Select(static row => (int)row!["score"]!).OrderDescending(), board.Select(static row => (int)row!["score"]!));
    }

    private async Task<TestDevice> Join(string name, int level = 30)
    {
        var device = Device(name);
        await device.LogIn();
        // The level has to be saved before he joins, because it decides whom he meets.
        await device.Push($$"""{ "world1_i": { "ch": "{\"level\": {{level}} }" } }""");
        Assert.Equal("0", (string?)(await device.Ask("user_join_event_racing", true, s_event))["status"]);
        return device;
    }

    /// <summary>
    /// The score in the list is the same for every call. What the tests vary is the sum, and the
    /// server's answer to it is returned.
    /// </summary>
    private static async Task<int> Push(TestDevice device, int sum) =>
        (int)(await device.Ask("event_racing_add_multi", true, ("list_score", """{"event_id":20300301,"score":1}"""), ("sum", $"{sum}")))["data"]!["sum"]!;

    private static async Task<JsonNode> Current(TestDevice device) => (await device.Ask("event_racing_get_current"))["data"]![0]!;

    private static async Task<JsonArray> Rows(TestDevice device, string protocol) => (await device.Ask(protocol, true, s_event))["data"]!.AsArray();
}
