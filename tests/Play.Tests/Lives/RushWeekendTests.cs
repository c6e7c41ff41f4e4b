/*
 * Plays a rush weekend from Friday to the days after, with a simulated life whose devices, clock
 * and network faults the tests control. Each test begins a Life at level 26, sets the fate of the
 * questions on the line, wins runs while sitting, then moves the village clock and sits down again
 * to see what is paid. The rush's record is read through the static EventEmergencyRushManager, so
 * it belongs to whichever sitting is open, and a sitting has to end before another device takes
 * its turn.
 */
using Lumaren.Game;
using Lumaren.Play.Lives;

namespace Lumaren.Play.Tests.Lives;

public sealed class RushWeekendTests
{
    /// <summary>A Friday, on which a rush has just begun.</summary>
    private static readonly DateTimeOffset s_begin = new(2030, 3, 8, 14, 0, 0, TimeSpan.Zero);

    /// <summary>
    /// Sixty levels with the same single won attempt.
    /// </summary>
    private static readonly PlayedLevels s_levels = new(
        [.. Enumerable.Repeat<PlayedLevel[]>([new(1, IsWon: true, 90, 300, 0, 3, [])], 60)], new Dictionary<int, PlayedLevel[]>());

    [Fact]
    public void Runs_of_two_devices_add_up_the_best_of_all_counts_and_prizes_come_once()
    {
        using var life = new Life(seed: 5, s_begin, s_levels) { Name = "Ada" };
        var devices = new[] { life.Device, life.AddDevice() };
        life.BeginAt(26);
        // One fate for each question that adds points, in turn. The counter outlives the loop, so
        // the second sitting goes on in this row where the first one stopped.
        Mishap[] fates = [Mishap.AnswerLost, Mishap.None, Mishap.Doubled, Mishap.QuestionLost];
        var questions = 0;
        foreach (var (device, coins) in new[] { (0, 400), (1, 700), (0, 500) })
        {
            life.Device = devices[device];
            life.Device.Line.Fate = name => name.Contains("emergency_add", StringComparison.Ordinal) ? fates[questions++ % fates.Length] : Mishap.None;
            life.Village.Now = life.Village.Now.AddHours(2);
            using var sitting = life.Sit();
            Open(sitting);
            Assert.Equal((1, 1), (EventEmergencyRushManager.Record.JoinEvent, EventEmergencyRushManager.IDEvent));
            EventEmergencyRushManager.RunWon(coins);
            sitting.Visit.Stay(90);
        }
        // Four days after the Friday is Tuesday, when the rush is over.
        life.Village.Now = s_begin.AddDays(4);
        var gems = new List<int>();
        foreach (var device in devices)
        {
            life.Device = device;
            using var sitting = life.Sit();
            Open(sitting);
            var rush = EventEmergencyRushManager.Record;
            // 400 + 700 + 500 make 1600 and the best single run is 700, on either device, although
            // answers were lost and a question was doubled on the way.
            Assert.Equal((1600, 700, 1, 1), (rush.ScoreTotal, rush.BestScore, rush.ClaimRewardBest, rush.ClaimRewardTotal));
            gems.Add(DataManager.GetDataModel().currency.CurrentGem);
        }
        // Both devices have opened the prizes. Equal gems show that the second opening added
        // nothing.
        Assert.Equal(gems[0], gems[1]);
    }

    [Fact]
    public void Whose_points_never_arrived_finds_no_prize_and_no_button_that_promises_one()
    {
        using var life = new Life(seed: 3, s_begin, s_levels);
        life.BeginAt(26);
        // Loses the questions about the rush except those with "current" in their name, so the
        // game still learns that a rush is on while its points get lost.
        life.Device.Line.Fate = static name => name.Contains("emergency", StringComparison.Ordinal) && !name.Contains("current", StringComparison.Ordinal) ? Mishap.QuestionLost : Mishap.None;
        using (life.Sit())
        {
            EventEmergencyRushManager.RunWon(300);
        }
        life.Device.Line.Fate = static _ => Mishap.None;
        // The line works again from here, but the 300 points are not won anew.
        life.Village.Now = s_begin.AddDays(4);
        using var sitting = life.Sit();
        Assert.Contains("UIEventEmergencyRush", sitting.Visit.Popups);
        Assert.False(EventEmergencyRushManager.IsOnMap() || MapButtonController.Instance!.ButtonOf("EventEmergencyRush").Active);
    }

    [Fact]
    public void Nothing_is_paid_until_places_stand()
    {
        using var life = new Life(seed: 4, s_begin, s_levels);
        life.BeginAt(26);
        using (var sitting = life.Sit())
        {
            Open(sitting);
            EventEmergencyRushManager.RunWon(300);
        }
        // A Monday, half a minute before one o'clock.
        life.Village.Now = new(2030, 3, 11, 12, 59, 30, TimeSpan.Zero);
        using var last = life.Sit();
        Open(last);
        last.Visit.Stay(40);
        Open(last);
        // After the first stay a prize is known but not yet claimed, even though the popup has
        // been opened twice.
        Assert.Equal((true, 0), (EventEmergencyRushManager.HasPrize, EventEmergencyRushManager.Record.ClaimRewardBest));
        last.Visit.Stay(70);
        // Only this opening, after the longer stay, claims the prize, and then none is left.
        Open(last);
        Assert.Equal((false, 1), (EventEmergencyRushManager.HasPrize, EventEmergencyRushManager.Record.ClaimRewardTotal));
    }

    private static void Open(Sitting sitting) => sitting.Visit.Ask(static () => MapFeatures.Get("EventEmergencyRush").Open(typeShow: TYPE_POPUP.CLICK_OPEN));
}
