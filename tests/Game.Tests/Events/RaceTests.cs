/*
 * Plays the race on the map with no server behind it. Begin hands EventRacingManager a race that
 * started a chosen number of days ago, and the tests set the manager's static fields by hand where
 * an answer would have filled them. Such a race is announced one day ahead, runs for three days
 * and stays visible for shownFor days more. The constructor lets the map settle and closes its
 * windows first, so that a tap meets only what the test has opened.
 */
using Lumaren.Game.Tests.Map;

namespace Lumaren.Game.Tests.Events;

/// <summary>The race as the player meets it, without a server to answer.</summary>
public sealed class RaceTests : IDisposable
{
    private readonly MapFixture _map = new(level: 30, isRevealed: true);

    public RaceTests()
    {
        _map.Game.Run(seconds: 1);
        UIController.Instance.ClearAllPopWindows();
    }

    public void Dispose() => _map.Dispose();

    /// <summary>
    /// By the times that Begin sets, -0.5 falls into the day of the announcement, 1 into the race
    /// and 3.5 into the days of the result. 12 lies past 3 + 7 = 10, when the race is gone.
    /// </summary>
    [Theory]
    [InlineData(-0.5, false, true)]
    [InlineData(1, true, true)]
    [InlineData(3.5, false, true)]
    [InlineData(12, false, false)]
    public void It_is_announced_runs_ends_and_is_gone(double days, bool canPlay, bool canShow)
    {
        Begin(days);
        Assert.Equal((canPlay, canShow), (EventRacingManager.CanPlayEvent(), EventRacingManager.CanShowButton()));
    }

    [Fact]
    public void Only_who_takes_part_earns_points_for_one_kind_of_work_in_won_levels()
    {
        Begin(days: 1);
        // Done before joining, so it brings nothing, and joining does not make up for it later.
        Deeds.ThingBrought(1);
        Assert.Equal(0, EventRacingManager.score);
        EventRacingManager.JoinEvent = 1;
        GameSetting.Ward = new();
        foreach (var thing in (int[])[1, 4, 6])
        {
            Deeds.ThingBrought(thing);
        }
        Deeds.BedCleaned();
        // Four deeds bring only 2 points, since the race counts just one kind of work.
        Assert.Equal(2, EventRacingManager.score);
        // A lost level takes its points with it, so the win below starts from 0 and brings exactly
        // 1.
        Deeds.LevelLost();
        Assert.Equal(0, EventRacingManager.score);
        Deeds.ThingBrought(1);
        Deeds.LevelWon(coins: 0);
        // Winning moves the point out of score into the total and into what is still to be pushed;
        // the ward keeps it as well.
        Assert.Equal((1, 1, 0, 1), (EventRacingManager.ScoreERCurrent, EventRacingManager.ERScoreNeedPush, EventRacingManager.score, GameSetting.Ward.RacePointsWon));
    }

    [Fact]
    public void Its_button_stands_above_all_that_lasts_and_says_when_there_is_no_connection()
    {
        Begin(days: 1);
        (EventRacingManager.JoinEvent, EventRacingManager.FirstTimeShowIntro) = (1, 1);
        MapFixture.Buttons.ShowFeatures();
        _map.Game.Run(seconds: 0.5);
        var button = MapFixture.Buttons.ButtonOf("EventRacing");
        // The order of the parent's children is the order on the map, so the first active one has
        // to be this button.
        Assert.Equal(button, button.Parent!.Children.OfType<MapButtonBase>().First(static each => each.Active));
        // Cut only once the button is there, so that the tap itself has to notice it and end in
        // the warning.
        Connection.IsThere = false;
        _map.Game.Tap("EventRacing");
        _map.Game.Run(seconds: 1);
        Assert.Equal((true, false), (MapFixture.IsOpen("Map/UIWarning"), MapFixture.IsOpen("Map/UIEventRacing")));
    }

    [Fact]
    public void Its_button_counts_down_says_that_there_is_a_result_and_goes_with_the_last_prize()
    {
        // Three seconds of the race are left and six more for its result, so the loop below hears
        // both texts before the button goes.
        Begin(days: 3 - Seconds(3), shownFor: Seconds(6));
        (EventRacingManager.JoinEvent, EventRacingManager.FirstTimeShowIntro, EventRacingManager.ScoreERCurrent) = (1, 1, 20);
        MapFixture.Buttons.ShowFeatures();
        var button = MapFixture.Buttons.ButtonOf("EventRacing");
        var said = new List<string>();
        while (button.Active)
        {
            // Taken once a second from the first label that has any text: the first entry comes
            // from the countdown, the last from the time of the result.
            said.Add(button.FindAll<Label>().First(static label => label.Text.Length > 0).Text);
            _map.Game.Run(seconds: 1);
        }
        var result = I18nExtension.GetTextI18n("EventRacing/Result");
        Assert.Equal((false, true), (said[0] == result, said[^1] == result));
    }

    [Fact]
    public void Its_button_forgets_the_place_when_the_race_ends_until_the_last_board_is_there()
    {
        // Three seconds are left. The place is known from the running race, so it shows now and
        // has to be gone after five seconds.
        Begin(days: 3 - Seconds(3));
        (EventRacingManager.JoinEvent, EventRacingManager.ScoreERCurrent, EventRacingManager.RankFinal) = (1, 20, 1);
        MapFixture.Buttons.ShowFeatures();
        Assert.True(ShowsPlace());
        _map.Game.Run(seconds: 5);
        Assert.False(ShowsPlace());
        // Set by hand as if the last board had come; ShowFeatures then brings the button up to
        // date.
        EventRacingManager.GetRankFinal = true;
        MapFixture.Buttons.ShowFeatures();
        Assert.True(ShowsPlace());

        // A hidden label can still hold its old text, so the label must also be active in the
        // scene.
        static bool ShowsPlace() => MapFixture.Buttons.ButtonOf("EventRacing").FindAll<Label>().Any(static label => label.Text == "#1" && label.Object.ActiveInScene);
    }

    [Fact]
    public void A_won_level_moves_the_player_up_on_the_board_that_he_knows()
    {
        Begin(days: 1);
        EventRacingManager.JoinEvent = 1;
        // The player stands third without points. His 5 fit between 9 and 3, which makes him
        // second, at index 1, with no server asked.
        EventRacingManager.ListItemLeaderBoard = [new() { user_id = -1, score = 9 }, new() { user_id = -2, score = 3 }, new() { user_id = DataLoginUtils.SyncUserId }];
        EventRacingManager.AddScore(1, 5);
        Deeds.LevelWon(coins: 0);
        Assert.Equal((2, 5), (EventRacingManager.RankFinal, EventRacingManager.ListItemLeaderBoard[1].score));
    }

    [Fact]
    public void Chests_of_a_race_that_has_just_ended_tell_what_they_hold_until_the_last_board_is_there()
    {
        // The window opens while the race still has three seconds, so the race ends under the open
        // window.
        Begin(days: 3 - Seconds(3));
        (EventRacingManager.JoinEvent, EventRacingManager.ScoreERCurrent, EventRacingManager.ScoreOld) = (1, 5, 5);
        EventRacingManager.ListItemLeaderBoard = [new() { user_id = DataLoginUtils.SyncUserId, score = 5 }];
        UIController.Instance.InitUIEventRacing();
        _map.Game.Run(seconds: 5);
        Assert.True(EventRacingManager.CanClaimGift());
        // A gift can be claimed, but GetRankFinal is not set, so the tap only opens the bubble
        // that tells what is inside.
        _map.Game.Tap("Chest");
        Assert.True(UIController.Instance.showingBubbleReward);
    }

    [Fact]
    public void Milestones_pay_one_after_the_other_and_once()
    {
        Begin(days: 1);
        (EventRacingManager.JoinEvent, EventRacingManager.ScoreERCurrent) = (1, EventRacingManager.Goals[1]);
        // The score equals Goals[1], so two milestones are reached. The first two calls pay one
        // each, and the other two find nothing.
        var paid = Enumerable.Range(0, 4).Select(static _ => EventRacingManager.CheckClaimMilestonesReward().Count > 0).ToArray();
        Assert.Equal([true, true, false, false], paid);
        Assert.Equal((2, EventRacingManager.Goals[1]), (EventRacingManager.ClaimState, EventRacingManager.ScoreOld));
    }

    [Fact]
    public void The_prize_for_a_place_is_handed_over_once_and_another_race_begins_anew()
    {
        Begin(days: 4);
        (EventRacingManager.JoinEvent, EventRacingManager.ScoreERCurrent, EventRacingManager.isCanClaimReward) = (1, 50, true);
        Assert.True(EventRacingManager.HasPrize());
        var before = DataManager.GetDataModel().currency.CurrentGem;
        EventRacingManager.ClaimReaward(0);
        EventRacingManager.ClaimReaward(1);
        // Asked for a second time, this prize must add nothing: 20 gems are all that the claims
        // bring together.
        EventRacingManager.ClaimReaward(1);
        Assert.Equal((before + 20, false), (DataManager.GetDataModel().currency.CurrentGem, EventRacingManager.HasPrize()));
        // Another number than the 7 of before makes it a new race, which clears joining and
        // claims.
        Begin(days: 1, id: 8);
        Assert.Equal((0, 0, false), (EventRacingManager.JoinEvent, EventRacingManager.ClaimBoxRankTop, EventRacingManager.isCanClaimReward));
    }

    [Fact]
    public void Whoever_leaves_a_level_is_reminded_of_its_points_once()
    {
        Begin(days: 1);
        EventRacingManager.JoinEvent = 1;
        // This point belongs to a level that is not won yet, so quitting would lose it.
        Deeds.ThingBrought(1);
        UIController.Instance.InitUIQuitGameplay();
        _map.Game.Run(seconds: 1);
        _map.Game.Tap("QuitGame/Quit");
        _map.Game.Run(seconds: 1);
        Assert.True(MapFixture.IsOpen("Map/UIWarningEventRacing"));
        _map.Game.Tap("KeepRacing");
        _map.Game.Run(seconds: 1);
        Assert.Equal((false, 1), (MapFixture.IsOpen("Map/UIWarningEventRacing"), EventRacingManager.score));
    }

    [Fact]
    public void Tables_that_lack_a_place_hide_it()
    {
        Begin(days: 1);
        // This changes the manager's own list, so both questions below meet a table with a place
        // missing.
        EventRacingManager.GetRewardTopBoxData().RemoveAt(5);
        Assert.Equal((false, false), (EventRacingManager.CanShowButton(), EventRacingManager.CanPlayEvent()));
    }

    /// <summary>
    /// Begin counts in days, so seconds become a fraction of a day: 3 - Seconds(3) leaves a race of
    /// three days three seconds to run.
    /// </summary>
    private static double Seconds(double seconds) => seconds / (24 * 60 * 60);

    /// <summary>The server has named a race that began so many days ago.</summary>
    internal static void Begin(double days, int id = 7, double shownFor = 7)
    {
        GameSetting.Open_event_Racing = 1;
        // A negative number puts the beginning into the future: -0.5 is twelve hours from now.
        var begin = TimeUtils.GetStableServerTime().AddDays(-days);
        EventRacingManager.Begin(new()
        {
            id = id,
            id_event = 1,
            time_show_from = DateTimeUtils.ToStringFormatExact(begin.AddDays(-1)),
            time_from = DateTimeUtils.ToStringFormatExact(begin),
            time_to = DateTimeUtils.ToStringFormatExact(begin.AddDays(3)),
            time_show_to = DateTimeUtils.ToStringFormatExact(begin.AddDays(3 + shownFor)),
        });
    }
}
