/*
 * Checks lives, stretches without losing lives, timed boosts and offers against a clock that the
 * tests move by assigning _now. No frames are run, so what is left of a wait has to come from
 * stored times whenever it is asked for or RestoreHeart is called. The test framework makes a new
 * instance for each test, so each begins at noon on 1 March with a fresh game.
 */
using System.Globalization;

namespace Lumaren.Game.Tests.Player;

public sealed class LivesTests : IDisposable
{
    private readonly HeadlessGame _game;
    private DateTimeOffset _now = new(2026, 3, 1, 12, 0, 0, TimeSpan.Zero);

    public LivesTests()
    {
        _game = HeadlessGame.Start(date: () => _now);
        // Set here so that the counts below do not depend on the game's tables. The limit that
        // applies in these tests is 5.
        GameConfigManager.Instance.tableGameConfig.MaxHeart = 5;
        GameConfigManager.Instance.tableGameConfig.MaxHeartSSP = 8;
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_first_life_lost_starts_the_wait_and_later_ones_leave_it_running()
    {
        Assert.Equal(5, HeartController.GetCurrentHeart());
        HeartController.MinusHeart(true);
        var begun = HeartController.GetTimeHeart();
        _now = _now.AddMinutes(3);
        // Three minutes bring no life back, so 5 - 2 = 3 remain. The start of the wait must stay
        // as it was, or each loss would put off the next life.
        HeartController.MinusHeart(true);
        Assert.Equal(3, HeartController.GetCurrentHeart());
        Assert.Equal(begun, HeartController.GetTimeHeart());

        // 3 + 9 would be 12, but lives stop at 5.
        HeartController.AddHeart(9, false);
        Assert.Equal(5, HeartController.GetCurrentHeart());
    }

    [Fact]
    public void Lives_that_take_no_time_come_back_within_a_second()
    {
        GameConfigManager.Instance.tableGameConfig.RestoreTime = 0;
        HeartController.MinusHeart(true);
        _now = _now.AddSeconds(1);
        HeartController.RestoreHeart();
        Assert.Equal(5, HeartController.GetCurrentHeart());
    }

    [Fact]
    public void A_clock_that_was_set_back_lets_nobody_wait_longer_than_usual()
    {
        HeartController.MinusHeart(true);
        // The wait now seems to begin a year in the future. Taken literally, it would last a year
        // longer, so what remains is held to at most one usual wait.
        _now = _now.AddYears(-1);
        HeartController.RestoreHeart();
        Assert.InRange(HeartController.GetTimeRemainHeart(), 1, HeartController.GetRestoreTime());
    }

    /// <summary>A year ahead by mistake, and then right again.</summary>
    [Fact]
    public void What_began_under_a_clock_that_was_ahead_lasts_as_long_as_it_should()
    {
        var purse = DataManager.GetDataModel().currency;
        var offer = new OfferTime("offer");
        _now = _now.AddYears(1);
        HeartController.AddTimeSecondsInfinity(600, false);
        purse.AddBoostInfi(REWARD_TYPE.ROCKET_INFI, "", "", TYPE_ECONOMY.EARN, 600, false);
        offer.Start(600);
        Assert.Equal((600, 600), (HeartController.GetTotalTimeRemainInfinity(), offer.SecondsLeft));

        // The stored ends now lie a year and ten minutes ahead, yet 600 seconds must remain of
        // each.
        _now = _now.AddYears(-1);
        Assert.Equal((600, 600), (HeartController.GetTotalTimeRemainInfinity(), offer.SecondsLeft));
        Assert.Equal(600, TimeUtils.CountTime(purse.GetBoostInfi(REWARD_TYPE.ROCKET_INFI)));
        // Time counts on from the corrected clock, and one second past the 600 both have ended.
        _now = _now.AddSeconds(601);
        Assert.Equal((0, false), (HeartController.GetTotalTimeRemainInfinity(), offer.IsRunning));
    }

    /// <summary>In Berlin, clocks went from 2:00 to 3:00 that night. Windows stays in its own zone, where an hour lasts an hour too.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_hour_without_losing_lives_lasts_an_hour_when_summer_time_begins(bool isStoredBefore)
    {
        // The zone belongs to the whole process, so it is remembered here and put back in the
        // finally block, even when an assertion fails.
        var home = Environment.GetEnvironmentVariable("TZ");
        SetZone("Europe/Berlin");
        try
        {
            // 00:35 UTC is 1:35 in Berlin, 25 minutes before the jump. An hour later the clock
            // there shows 3:35, so subtracting local times would give 7200 seconds instead of
            // 3600.
            _now = new(2026, 3, 29, 0, 35, 0, TimeSpan.Zero);
            if (isStoredBefore)
            {
                // As older versions wrote it, in the time of the device.
                DataManager.GetDataModel().currency.SetString("KeyTimeInfinity", _now.AddHours(1).LocalDateTime.ToString("yyyy/MM/dd HH:mm:ss", CultureInfo.InvariantCulture));
            }
            else
            {
                HeartController.AddTimeSecondsInfinity(3600, false);
            }
            Assert.Equal(3600, HeartController.GetTotalTimeRemainInfinity());
            // 01:05 UTC, now past the jump: half of the hour is left.
            _now = _now.AddMinutes(30);
            Assert.Equal(1800, HeartController.GetTotalTimeRemainInfinity());
            // The running end is extended across the change as well: 1800 + 600 = 2400.
            HeartController.AddTimeSecondsInfinity(600, false);
            Assert.Equal(2400, HeartController.GetTotalTimeRemainInfinity());
        }
        finally
        {
            SetZone(home);
        }

        static void SetZone(string? zone)
        {
            Environment.SetEnvironmentVariable("TZ", zone);
            // .NET caches the local zone, and without this the new variable could go unnoticed.
            TimeZoneInfo.ClearCachedData();
        }
    }

    [Fact]
    public void Times_without_losing_lives_add_up_and_end()
    {
        HeartController.AddTimeSecondsInfinity(600, false);
        HeartController.AddTimeSecondsInfinity(3600, false);
        Assert.Equal(4200, HeartController.GetTotalTimeRemainInfinity());
        // Costs nothing while the 4200 seconds run. The same call after their end takes a life.
        HeartController.MinusHeart(true);
        Assert.Equal(5, HeartController.GetCurrentHeart());

        _now = _now.AddSeconds(4201);
        Assert.False(HeartController.CheckHasTimeInfinity());
        HeartController.MinusHeart(true);
        Assert.Equal(4, HeartController.GetCurrentHeart());
    }
}
