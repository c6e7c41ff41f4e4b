/*
 * Follows a race from its announcement to its prize while answers and questions get lost or come
 * twice. The first test plays on two devices in turn and keeps its own count of points, which must
 * match the player's row at the end. The second loses the answer to the claim and expects the
 * prize at a later start. Both set the village's clock before they sit down, and the line's fate
 * decides by the name of a question what happens to it.
 */
using Lumaren.Game;
using Lumaren.Play.Lives;

namespace Lumaren.Play.Tests.Lives;

public sealed class RaceWeekendTests
{
    private const int PointsOfLevel = 12;

    /// <summary>A Thursday, on which a race is announced.</summary>
    private static readonly DateTimeOffset s_begin = new(2030, 2, 28, 14, 0, 0, TimeSpan.Zero);

    /// <summary>Each level brings the same to both kinds of race.</summary>
    private static readonly PlayedLevels s_levels = new(
        [.. Enumerable.Repeat<PlayedLevel[]>([new(1, IsWon: true, 90, 300, 0, 3, [new("ThingBrought", 1, PointsOfLevel), new("BedCleaned", 0, PointsOfLevel)])], 60)],
        new Dictionary<int, PlayedLevel[]>());

    [Fact]
    public void No_point_counts_twice_and_none_is_missing_though_the_line_loses_and_doubles_questions_on_two_devices()
    {
        using var life = new Life(seed: 3, s_begin, s_levels) { Name = "Ada" };
        var other = life.AddDevice();
        life.BeginAt(26);
        // Three of five racing questions go wrong, always in this order. Other questions pass, so
        // that a failure points to the race.
        Mishap[] fates = [Mishap.None, Mishap.AnswerLost, Mishap.Doubled, Mishap.None, Mishap.QuestionLost];
        // Counts on over sittings and devices, so that the mishaps do not hit the same question at
        // each start.
        var questions = 0;
        var won = 0;
        // The first device plays from Thursday to Sunday, and the other joins in on Friday and
        // Saturday, three hours later on the same day.
        foreach (var (device, day) in new[] { (life.Device, 0), (life.Device, 1), (other, 1), (life.Device, 2), (other, 2), (life.Device, 3) })
        {
            life.Device = device;
            device.Line.Fate = name => name.Contains("racing", StringComparison.Ordinal) ? fates[questions++ % fates.Length] : Mishap.None;
            life.Village.Now = s_begin.AddDays(day).AddHours(device == other ? 4 : 1);
            using var sitting = life.Sit(wins: 3);
            while (!sitting.IsOver)
            {
                sitting.Play();
                // Counts a level only if the race is open and joined, so Thursday's wins, before
                // it begins, add nothing.
                won += EventRacingManager.CanPlayEvent() && EventRacingManager.JoinEvent == 1 ? PointsOfLevel : 0;
            }
            // With a good line, the time that follows lets lost points be sent again. Otherwise
            // they would still be on this device when the other one takes over.
            device.Line.Fate = static _ => Mishap.None;
            sitting.Pass(1);
            sitting.Visit.Stay(70);
        }
        life.Village.Now = s_begin.AddDays(5);
        using (var sitting = life.Sit())
        {
            sitting.Visit.Stay(10);
            // A sum above zero is asked for as well, since 0 points on both sides would also be
            // equal.
            Assert.Equal((true, won), (won > 0, EventRacingManager.ListItemLeaderBoard.Find(static row => row.IsOwn)?.score));
            Assert.Equal(1, EventRacingManager.ClaimBoxRankTop);
        }
    }

    [Fact]
    public void A_prize_whose_answer_was_lost_is_there_at_the_next_start()
    {
        using var life = new Life(seed: 3, s_begin.AddDays(1), s_levels);
        life.BeginAt(26);
        using (var sitting = life.Sit(wins: 1))
        {
            // The race has to be opened before the level is played, for a player who has not
            // joined gets no points.
            sitting.Visit.Ask(static () => MapFeatures.Get("EventRacing").Open(typeShow: TYPE_POPUP.CLICK_OPEN));
            sitting.Play();
        }
        life.Village.Now = s_begin.AddDays(5);
        life.Device.Line.Fate = static name => name.Contains("racing_claiming", StringComparison.Ordinal) ? Mishap.AnswerLost : Mishap.None;
        using (life.Sit())
        {
            // Without the answer the game must still show the prize as waiting, and not as
            // claimed.
            Assert.Equal((true, 0), (EventRacingManager.HasPrize(), EventRacingManager.ClaimBoxRankTop));
        }
        life.Device.Line.Fate = static _ => Mishap.None;
        life.Village.Now = s_begin.AddDays(6);
        using (life.Sit())
        {
            // The same claim goes through on the next day, when the line is good again.
            Assert.Equal(1, EventRacingManager.ClaimBoxRankTop);
        }
        life.Village.Now = s_begin.AddDays(7);
        using var last = life.Sit();
        // Once the prize has been fetched, nothing is left to open, and the button goes.
        Assert.False(EventRacingManager.CanShowButton());
    }
}
