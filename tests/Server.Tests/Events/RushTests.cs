/*
 * Checks the rush both through a running server and by reckoning alone. The first two tests set
 * the clock, log a device in, push a save that tells the level, and then ask for the rush or its
 * boards. The last one asks the server nothing: Places draws a player's runs from the measured
 * ones, lets the village play the same board to its end, and counts who stands higher by sum and
 * by best run.
 */
using Lumaren.Server.Calendar;
using Lumaren.Server.Events;
using Lumaren.Server.Village;
using Xunit.Abstractions;

namespace Lumaren.Server.Tests.Events;

public sealed class RushTests(ITestOutputHelper output) : RunningServer
{
    /// <summary>A Friday at one o'clock, when a rush begins.</summary>
    private static readonly DateTimeOffset s_begin = new(2030, 3, 8, 13, 0, 0, TimeSpan.Zero);

    private static readonly MeasuredRuns s_runs = new(ContentStore.BuiltIn);

    [Theory]
    [InlineData(23, 1)]
    [InlineData(63, 1)]
    [InlineData(64, 2)]
    [InlineData(184, 4)]
    public async Task It_takes_place_in_the_newest_ward_that_is_open_for_it_and_stays_there(int level, int ward)
    {
        Clock.Now = s_begin.AddHours(1);
        var device = Device("a");
        await device.LogIn();
        // A game that is here for the first time asks before it has told how far the player is.
        await device.Ask("event_emergency_get_current");
        // The first round settles the ward and the second, 60 levels on, must not move it: 23
        // gives ward 1 and so does 83 afterwards, though a player who starts at 64 gets ward 2.
        // The ask before the first push must not settle it either.
        foreach (var reached in (int[])[level, level + 60])
        {
            await device.Push($$"""{ "world1_i": { "ch": "{\"level\": {{reached}} }" } }""");
            var rush = (await device.Ask("event_emergency_get_current"))["data"]![0]!;
            // The id is the day of the start written as one number, and id_event carries the ward.
            Assert.Equal((20300308, ward, "2030/03/08 00:00:00"), ((int)rush["id"]!, (int)rush["id_event"]!, (string?)rush["time_from"]));
        }
    }

    [Fact]
    public async Task Sums_of_all_devices_and_the_best_run_of_all_stand_on_two_boards()
    {
        Clock.Now = s_begin.AddHours(5);
        var device = Device("a");
        await device.LogIn();
        await device.Push("""{ "world1_i": { "ch": "{\"level\": 30 }" } }""");
        (string, string)[] rush = [("event_id", "20300308")];
        await device.Ask("user_join_event_emergency", true, rush);
        await device.Ask("event_emergency_add_multi", true, ("list_score", """{"event_id":20300308,"score":900}"""), ("sum", "2100"), ("best", "900"));
        var total = (await device.Ask("event_emergency_get_leaderboard", true, rush))["data"]!.AsArray();
        var best = (await device.Ask("event_emergency_get_best_score", true, rush))["data"]!.AsArray();
        // The 101 rows are the player, who alone has an id above 0, and 100 others. The sum of
        // 2100 stands on one board and the best run of 900 on the other.
        Assert.Equal((101, 2100, 900), (total.Count, (int)total.Single(static row => (int)row!["user_id"]! > 0)!["score"]!, (int)best.Single(static row => (int)row!["user_id"]! > 0)!["score"]!));
        Clock.Now = s_begin.AddDays(3).AddSeconds(5);
        Assert.Empty((await device.Ask("event_emergency_get_best_score", true, rush))["data"]!.AsArray());
    }

    [Theory]
    [InlineData(1, 26)]
    [InlineData(1, 40)]
    [InlineData(2, 70)]
    [InlineData(3, 150)]
    [InlineData(4, 210)]
    public void Guests_regulars_and_strong_players_find_their_places_on_both_boards(int ward, int level)
    {
        var (guest, regular, strong) = (Places(ward, level, runs: 4, form: 0.9), Places(ward, level, runs: 12), Places(ward, level, runs: 24, form: 1.45));
        output.WriteLine($"{ward} {level}: guest {guest}, regular {regular}, strong {strong}");
        Assert.InRange(strong.Total, 2, 10);
        Assert.InRange(strong.Best, 2, 10);
        Assert.InRange(guest.Total, 40, 85);
        Assert.InRange(guest.Best, 40, 85);
        Assert.InRange(regular.Total, 15, 45);
        Assert.InRange(regular.Best, 15, 45);
    }

    /// <summary>The middle places of somebody with so many runs, who plays so well next to the person who was measured.</summary>
    private static (int Total, int Best) Places(int ward, int level, int runs, double form = 1)
    {
        var rush = VillageCalendar.LastRush(s_begin.AddHours(1).UtcDateTime);
        var places = Enumerable.Range(1, 60).Select(seed =>
        {
            var chance = new Random(seed);
            var measured = s_runs.Of(ward, level);
            // The same run may be drawn twice, and points are cut to whole ones, so 0.9 of 105
            // counts 94. The array keeps the runs fixed; a lazy sequence would draw new ones for
            // each Sum and Max below.
            var own = Enumerable.Range(0, runs).Select(_ => (int)(form * measured[chance.Next(measured.Count)][1])).ToArray();
            var rivals = VillageRush.Make(new Villagers(ContentStore.BuiltIn), s_runs).Play(new Board(seed, rush.Id, ward, level, seed, 0), rush, new(rush.End, TimeSpan.Zero));
            return (Total: 1 + rivals.Count(each => each.Total > own.Sum()), Best: 1 + rivals.Count(each => each.Best > own.Max()));
        }).ToArray();
        // Index 30 of 60 is the upper middle. The two boards are ordered apart, so their places
        // may come from different seeds.
        return (places.Select(static place => place.Total).Order().ElementAt(30), places.Select(static place => place.Best).Order().ElementAt(30));
    }
}
