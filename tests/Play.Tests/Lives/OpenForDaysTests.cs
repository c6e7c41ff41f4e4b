/*
 * Keeps a sitting open for hours or days and checks what the map shows as seasons, races and
 * missions come and go. Begin starts a life at level 26 on a chosen date, Pass lets time go by,
 * and IsOnMap asks whether a feature has its button. The dates are chosen so that a change falls
 * between two checks. Won levels come from s_levels, which bring the same points whichever is
 * played.
 */
using Lumaren.Game;
using Lumaren.Play.Lives;

namespace Lumaren.Play.Tests.Lives;

/// <summary>Whatever begins or ends while the game stays open, as it does on a computer.</summary>
public sealed class OpenForDaysTests
{
    /// <summary>
    /// Sixty places with one and the same won level, which brings 12 to each of its two counts.
    /// </summary>
    private static readonly PlayedLevels s_levels = new(
        [.. Enumerable.Repeat<PlayedLevel[]>([new(1, IsWon: true, 90, 300, 0, 3, [new("ThingBrought", 1, 12), new("BedCleaned", 0, 12)])], 60)], new Dictionary<int, PlayedLevel[]>());

    [Fact]
    public void On_the_first_of_a_month_the_next_season_comes_and_won_levels_bring_its_medals()
    {
        using var life = Begin(new(2030, 3, 1, 9, 0, 0, TimeSpan.Zero), out var sitting);
        using (sitting)
        {
            // This medal has not been shown when its season ends.
            SeasonPassManager.Progress.ShowIntro = 1;
            SeasonPassManager.isAddScore = true;
            // From 9:00, 3.9 hours lead to 12:54 and the next 0.3 to 13:12, so the season has to
            // change between the two checks.
            Pass(sitting, hours: 3.9);
            Assert.Equal((203002, true), (SeasonPassManager.ID, IsOnMap("SeasonPass")));
            Pass(sitting, hours: 0.3);
            // The medal still waiting to be shown belongs to the old season, so the mark for it
            // must be gone with the new one.
            Assert.Equal((203003, true, false), (SeasonPassManager.ID, IsOnMap("SeasonPass"), SeasonPassManager.isAddScore));
            Assert.Empty(UIController.Instance.OpenPopups);

            sitting.Visit.Ask(static () => MapButtonController.Instance!.ClickSeasonPass());
            sitting.Play();
            // Enough medals raise the level and may leave a score of 0, so either of them is
            // proof.
            Assert.True(SeasonPassManager.Progress.Score > 0 || SeasonPassManager.Progress.Level > 0);
        }
    }

    [Fact]
    public void A_level_that_outlasts_its_season_brings_medals_to_neither()
    {
        // The level begins a minute before the change and is over after it.
        using var life = Begin(new(2030, 3, 1, 12, 59, 0, TimeSpan.Zero), out var sitting);
        using (sitting)
        {
            SeasonPassManager.Progress.ShowIntro = 1;
            sitting.Play();
            Pass(sitting, hours: 0.1);
            var seasons = DataManager.GetDataModel().seasonPass;
            Assert.Equal((203003, 0, 0), (SeasonPassManager.ID, seasons.GetSSPData(203002).Score, seasons.GetSSPData(203003).Score));
        }
    }

    [Fact]
    public void A_race_is_announced_begins_ends_and_pays_and_then_a_rush_and_another_mission_begin()
    {
        using var life = Begin(new(2030, 2, 28, 9, 0, 0, TimeSpan.Zero), out var sitting);
        using (sitting)
        {
            // Kept for the last check, where a later mission must have taken its place.
            var mission = EventWeekLyManager.Event.ID;
            Assert.False(IsOnMap("EventRacing"));
            // Five hours lead to Thursday, 14:00, when the race can be seen but not yet played. A
            // day later it is open.
            Pass(sitting, hours: 5);
            Assert.Equal((true, false), (IsOnMap("EventRacing"), EventRacingManager.CanPlayEvent()));
            Pass(sitting, hours: 24);
            sitting.Visit.Ask(static () => MapFeatures.Get("EventRacing").OpenByButton());
            sitting.Play();
            // Opening the race has joined it, and the level won after that brought its 12 points.
            Assert.Equal((1, 12), (EventRacingManager.JoinEvent, EventRacingManager.ScoreERCurrent));

            // Now it is Monday and the race is over, but its button stays as long as there is a
            // prize to fetch.
            Pass(sitting, hours: 3 * 24);
            Assert.Equal((true, true), (IsOnMap("EventRacing"), EventRacingManager.HasPrize()));
            sitting.Visit.Ask(static () => MapFeatures.Get("EventRacing").OpenByButton());
            sitting.Visit.Stay(5);
            Assert.Equal(1, EventRacingManager.ClaimBoxRankTop);

            Pass(sitting, hours: 4 * 24);
            Assert.Equal((false, true, true), (IsOnMap("EventRacing"), IsOnMap("EventEmergencyRush"), EventWeekLyManager.Event.ID > mission));
        }
    }

    [Fact]
    public void The_open_map_asks_every_five_minutes_and_not_while_a_screen_is_open()
    {
        using var life = Begin(new(2030, 2, 5, 9, 0, 0, TimeSpan.Zero), out var sitting);
        using (sitting)
        {
            var asked = 0;
            // The line is used to listen here: it counts one kind of question and lets them all
            // through.
            life.Device.Line.Fate = question =>
            {
                asked += question == "event_getall_config_ssp" ? 1 : 0;
                return Mishap.None;
            };
            PassMinutes(60);
            // An hour has twelve times five minutes, and one may fall just outside it.
            Assert.InRange(asked, 11, 12);

            UIController.Instance.InitUISetting();
            PassMinutes(60);
            // Had the map gone on asking, about twelve more would have been counted.
            Assert.InRange(asked, 11, 12);
            UIController.Instance.ClearAllPopWindows();
            PassMinutes(1);
            // The five minutes were over long ago, so the map asks within a minute of the screen
            // being closed.
            Assert.InRange(asked, 12, 13);

            void PassMinutes(int minutes)
            {
                for (var seconds = 0; seconds < 60 * minutes; seconds += 10)
                {
                    sitting.Pass(10);
                }
            }
        }
    }

    /// <summary>Nobody touches the game. In the end it has heard the last answer.</summary>
    private static void Pass(Sitting sitting, double hours)
    {
        sitting.Pass(TimeSpan.FromHours(hours).TotalSeconds);
        sitting.Game.Run(seconds: 2);
    }

    private static bool IsOnMap(string feature) => MapButtonController.Instance!.ButtonOf(feature).Active;

    /// <summary>
    /// The caller has to dispose of both, the sitting before the life it belongs to, as the nested
    /// using blocks do.
    /// </summary>
    private static Life Begin(DateTimeOffset date, out Sitting sitting)
    {
        var life = new Life(seed: 2, date, s_levels);
        life.BeginAt(26);
        sitting = life.Sit();
        return life;
    }
}
