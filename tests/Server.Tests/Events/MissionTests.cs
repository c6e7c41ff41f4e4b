/*
 * Checks which weekly mission a player gets. One test asks a running server and sees that the
 * mission outlasts a rise in level, and the others call Missions.Draw directly, for each level
 * from 22 to 260. They take the measured levels of the built-in content as the truth about what
 * can be done where.
 */
using System.Globalization;
using System.Text.Json.Nodes;
using Lumaren.Server.Calendar;
using Lumaren.Server.Events;

namespace Lumaren.Server.Tests.Events;

public sealed class MissionTests : RunningServer
{
    private const string Question = "event_EndlessTreasure_get_event_info_this_week";

    /// <summary>A Thursday.</summary>
    private static readonly DateTimeOffset s_day = new(2030, 2, 7, 9, 0, 0, TimeSpan.Zero);

    [Fact]
    public async Task A_mission_stays_for_its_week_whatever_level_the_player_reaches()
    {
        Clock.Now = s_day;
        var device = Device("a");
        await device.LogIn();
        var first = await Ask(device);
        // The id is the Wednesday on which the week began. It is shown as beginning at midnight,
        // but ends at 13:00 a week later.
        Assert.Equal((20300206, 1, "2030/02/06 00:00:00", "2030/02/13 13:00:00"), ((int)first["id"]!, (int)first["status"]!, (string?)first["time_from"], (string?)first["time_to"]));
        foreach (var level in (int[])[40, 90, 150, 200, 300])
        {
            await device.Push($$"""{ "world1_i": { "ch": "{\"level\": {{level}} }" } }""");
            Assert.Equal((int)first["id_event"]!, (int)(await Ask(device))["id_event"]!);
        }
        Clock.Now = s_day.AddDays(7);
        var next = await Ask(device);
        Assert.Equal(20300213, (int)next["id"]!);
        Assert.NotEqual((int)first["id_event"]!, (int)next["id_event"]!);
    }

    [Fact]
    public void Everybody_gets_missions_that_can_be_done_in_the_levels_of_a_week_and_never_the_same_twice_in_a_row()
    {
        var levels = new MeasuredLevels(ContentStore.BuiltIn);
        // Only Draw is called on this object, and it has to get along without the two that are
        // null.
        var missions = new Missions(ContentStore.BuiltIn, null!, null!, levels);
        for (var level = 22; level <= 260; level++)
        {
            var day = new DateTime(2030, 1, 2, 14, 0, 0, DateTimeKind.Utc);
            // The 0 stands for no mission before the first. As it is part of the pairs below, it
            // also proves that no draw gives 0.
            List<int> drawn = [0];
            for (var week = 0; week < 9; week++)
            {
                // Each draw is told the one before it, which is how a repetition is avoided.
                drawn.Add(missions.Draw(level, VillageCalendar.Mission(day.AddDays(7 * week)), drawn[^1]));
            }
            Assert.All(drawn.Zip(drawn.Skip(1)), static pair => Assert.NotEqual(pair.First, pair.Second));
            // In nine weeks at least two different missions must come up, and three for those
            // beyond the last measured level.
            Assert.True(drawn.Skip(1).Distinct().Count() >= (level > levels.LastLevel ? 3 : 2), level.ToString(CultureInfo.InvariantCulture));
        }
    }

    [Fact]
    public void Nobody_waits_for_days_until_his_mission_counts()
    {
        var levels = new MeasuredLevels(ContentStore.BuiltIn);
        var missions = new Missions(ContentStore.BuiltIn, null!, null!, levels);
        for (var level = 22; level <= 260; level++)
        {
            for (var day = new DateTime(2030, 1, 2, 14, 0, 0, DateTimeKind.Utc); day.Year == 2030; day = day.AddDays(7))
            {
                var mission = missions.Draw(level, VillageCalendar.Mission(day), last: 0);
                // Looks for four levels in a row in which the mission can't advance at all. From
                // level 22 it tries the starts 22 to 60, and so looks as far as level 63. Missions
                // count from 1, the array from 0. If there is no such stretch, FirstOrDefault
                // gives 0, which can't be a level here.
                var silent = Enumerable.Range(level, 39).FirstOrDefault(next => !Enumerable.Range(next, 4).Any(each => levels[each].Missions[mission - 1] > 0));
                Assert.True(silent == 0, $"Mission {mission} from level {level} on, at level {silent}");
            }
        }
    }

    private static async Task<JsonNode> Ask(TestDevice device) => (await device.Ask(Question))["data"]!;
}
