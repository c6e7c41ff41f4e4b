/*
 * Checks the village from two sides: what a lone player sees of it through the server, and how the
 * villagers' won levels grow over months. The first test goes through boards, search, joining and
 * a restart with a TestDevice. The other two need no server: they take the villagers from the
 * shared content and ask VillagerProgress.Wins for single moments, so they can run through half a
 * year at once.
 */
using System.Text.Json.Nodes;
using Lumaren.Server.Village;

namespace Lumaren.Server.Tests.Teams;

/// <summary>Somebody who plays alone meets the village.</summary>
public sealed class VillageTests : TeamServer
{
    private protected override bool HasVillage => true;

    [Fact]
    public async Task A_lone_player_finds_full_boards_and_a_team_with_members_in_his_language()
    {
        var anna = Device("a");
        (anna.Region, anna.Language) = ("CH", "de");
        await anna.LogIn();
        // What is stored is JSON within JSON, so the inner quotes are escaped. With 25 points she
        // must stand near the end of the board: 150 villagers and herself make 151 rows.
        await anna.Push("""{ "world1_i": { "ch": "{\"level\": 26 }" }, "currency_i": { "ch": "{\"TotalPoint\": 25 }" } }""");
        var me = await IdOf(anna);

        var world = await Rows(anna, "user_top_global");
        Assert.Equal(151, world.Count);
        Assert.InRange(world.FindIndex(row => row["id"]!.ToString() == me), 130, 150);
        Assert.Equal(51, (await Rows(anna, "user_top_country")).Count);
        Assert.Equal((12, 4), ((await Rows(anna, "team_top_global")).Count, (await Rows(anna, "team_top_country")).Count));
        Assert.Equal(12, (await Rows(anna, "team_offer_join")).Count);

        // She looks for it by its English name, and reads the German one.
        var found = Assert.Single((await anna.Ask("team_search", form: ("name", "carrot")))["data"]!.AsArray())!;
        Assert.EndsWith("\u00a0⌂", (string)found["name"]!, StringComparison.Ordinal);
        Assert.Equal("0", await Do(anna, "team_join", ("team_id", found["id"]!.ToString())));
        await Restart();
        var own = await Own(anna);
        // Lists and search put a no-break space and a house behind the name of a village team, but
        // the team's own page does not, so they are added here to compare.
        Assert.Equal((string)found["name"]!, own["team_info"]!["name"] + "\u00a0⌂");
        Assert.Equal((int)found["member"]! + 1, own["mem"]!.AsArray().Count);
        // Her joining does not change who leads: there is one leader, and it is a villager.
        Assert.Single(own["mem"]!.AsArray(), static member => (int)member!["leader"]! == 1 && (int)member["id"]! < 0);
        Assert.Equal(12, (await Rows(anna, "team_top_global")).Count);

        // Whoever has won so many levels has achieved something.
        var best = own["mem"]!.AsArray().MaxBy(static member => (int)member!["TotalPoint"]!)!;
        var achieved = (await anna.Ask("team_get_achievement_by_user", form: ("user_id", best["id"]!.ToString())))["data"]!.AsObject();
        Assert.Equal((int)best["TotalPoint"]!, (int)achieved["19"]!["sc"]!);
        Assert.Contains(achieved, static each => (int)each.Value!["lv"]! > 0);

        await Do(anna, "team_leave");
        Assert.Equal("2", await Do(anna, "team_create", ("team_name", "Night Lamps")));
        Assert.Equal("0", await Do(anna, "team_create", ("team_name", "Lamps")));
    }

    [Fact]
    public void Villagers_win_three_levels_a_day_and_begin_again_on_different_days()
    {
        var villagers = new Villagers(ContentStore.Shared).All;
        var (won, begun, most) = (0, new List<int>(), 0);
        // A minute before midnight, so the difference between two evenings covers a whole day of
        // play.
        var evening = new DateTime(2026, 3, 1, 23, 59, 0);
        const int Days = 180;
        foreach (var (id, who) in villagers)
        {
            var last = VillagerProgress.Wins(id, who, evening);
            for (var day = 1; day <= Days; day++)
            {
                var now = VillagerProgress.Wins(id, who, evening.AddDays(day));
                // Fewer wins than the evening before mean that the villager has begun again, which
                // is taken to start at 25. From 900 to 31 thus counts as 6 won and not as 869
                // lost.
                if (now < last)
                {
                    begun.Add(day);
                    last = 25;
                }
                won += now - last;
                most = Math.Max(most, now - last);
                last = now;
            }
        }
        Assert.InRange((double)won / Days / villagers.Count, 2.8, 3.2);
        Assert.InRange(most, 10, 15);
        Assert.True(begun.Count >= 140);
        // At least 140 have begun again in 180 days, but no more than ten on any one day, or the
        // board would visibly empty at once.
        Assert.True(begun.GroupBy(static day => day).Max(static day => day.Count()) <= 10);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    public void Who_wins_seven_levels_a_day_overtakes_somebody_on_most_days_but_is_not_first_within_a_month(int years)
    {
        var villagers = new Villagers(ContentStore.Shared).All;
        var begin = new DateTime(2026 + years, 3, 1, 22, 0, 0);
        var (overtaking, before) = (0, new HashSet<int>());
        for (var day = 0; day <= 60; day++)
        {
            // She starts at 25 and wins seven a day, so on day 10 those with more than 95 are
            // ahead of her.
            var ahead = villagers.Where(each => VillagerProgress.Wins(each.Key, each.Value, begin.AddDays(day)) > 25 + 7 * day).Select(static each => each.Key).ToHashSet();
            // A day counts once, however many fall behind her, and also if one does so by
            // beginning again. Day 0 has nobody before it to compare with, so 60 is the most, and
            // 31 is just over half.
            overtaking += before.Except(ahead).Any() ? 1 : 0;
            Assert.True(day > 30 || ahead.Count > 0);
            before = ahead;
        }
        Assert.InRange(overtaking, 31, 60);
    }

    private static async Task<List<JsonNode>> Rows(TestDevice device, string board) => [.. (await device.Ask(board))["data"]!.AsArray().Select(static row => row!)];
}
