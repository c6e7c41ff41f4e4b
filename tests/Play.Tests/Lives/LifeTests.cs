/*
 * Lets players live through days with game and server together, and checks that clock, level and
 * achievements keep step. Life hands out sittings, and a sitting is played until it is over. The
 * second test takes turns between two devices on a line that fails at random, so the server has to
 * carry the progress from one to the other.
 */
using Lumaren.Game;
using Lumaren.Play.Lives;

namespace Lumaren.Play.Tests.Lives;

public sealed class LifeTests
{
    /// <summary>The achievement that counts patients who went home healthy.</summary>
    private const int Healed = 4;

    /// <summary>
    /// The last day of February, so that the second day falls into a new month.
    /// </summary>
    private static readonly DateTimeOffset s_begin = new(2030, 2, 28, 0, 0, 0, TimeSpan.Zero);
    /// <summary>
    /// These levels are really played, which takes time, so both tests share them.
    /// </summary>
    private static readonly PlayedLevels s_levels = PlayedLevels.PlayFirst(6);

    [Fact]
    public void Game_and_server_live_through_the_same_days_and_levels_bring_all_that_was_done_in_them()
    {
        using var life = new Life(seed: 1, s_begin, s_levels);
        List<DateTime> dates = [];
        foreach (var sitting in life.Days(2).SelectMany(static day => day.Sittings(2, 1)))
        {
            sitting.Pass(TimeSpan.FromHours(2).TotalSeconds);
            Assert.Equal(life.Village.Now.UtcDateTime, TimeUtils.StableServerTime, TimeSpan.FromSeconds(2));
            dates.Add(TimeUtils.StableServerTime.Date);
            while (!sitting.IsOver)
            {
                sitting.Play();
            }
            // Somebody has to be healed in each level, so a score below the level's number would
            // mean that a replayed level left its patients out.
            Assert.True(DataManager.GetDataModel().achievement.GetAchievementData(Healed).Score >= GameData.OnGetLevel());
        }
        Assert.Equal([s_begin.Date, s_begin.Date, s_begin.Date.AddDays(1), s_begin.Date.AddDays(1)], dates);
        // Six won levels lead from level 1 to level 7.
        Assert.Equal(7, life.Visits[^1].Level);
        Assert.All(life.Visits, static visit => Assert.Null(visit.StuckAt));
    }

    [Fact]
    public void Two_devices_show_the_same_though_the_line_loses_and_doubles_questions()
    {
        using var life = new Life(seed: 1, s_begin, s_levels) { Name = "Ada" };
        var chance = new Random(1);
        Device[] devices = [life.Device, life.AddDevice()];
        foreach (var device in devices)
        {
            // One question in four meets with a mishap, drawn from 1 to 3, as Next leaves out its
            // upper end.
            device.Line.Fate = _ => chance.Next(4) == 0 ? (Mishap)chance.Next(1, 4) : Mishap.None;
        }
        for (var turn = 0; turn < 4; turn++)
        {
            life.Device = devices[turn % 2];
            using var sitting = life.Sit(wins: 1);
            // Long enough for whatever was lost to be tried again.
            sitting.Visit.Stay(40);
            // Each turn wins one level, so the second device has to begin at level 2 with what the
            // first one won, and the last turn begins at level 4.
            Assert.Equal(1 + turn, GameData.OnGetLevel());
            while (!sitting.IsOver)
            {
                sitting.Play();
            }
            // The win has to reach the server before the other device begins, or that one would
            // show the old level.
            sitting.Visit.Stay(40);
        }
        Assert.All(life.Visits, static visit => Assert.Null(visit.StuckAt));
    }
}
