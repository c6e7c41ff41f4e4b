/*
 * Checks the sentence in the quit window, which names the time left for gifts that are won but not
 * yet taken. A test writes happiness tasks, season quests and season steps straight into the
 * stored data of a SeasonFixture, sets the server time, and then Leave presses the back key and
 * reads the text. The day must be reset before gifts are stored, which the constructor does.
 */
using Lumaren.Game.Tests.SeasonPass;

namespace Lumaren.Game.Tests.Daily;

/// <summary>Whoever leaves in the evening hears of gifts that will be gone the next day, and of no others.</summary>
public sealed class WaitingGiftTests : IDisposable
{
    private const string Nothing = "Your patients will wait for you.";

    /// <summary>
    /// Five hours before midnight, so a gift that ends with the day shows as 4h 59m once a moment
    /// has passed.
    /// </summary>
    private static readonly DateTime s_evening = new(2030, 5, 20, 19, 0, 0);

    private readonly SeasonFixture _season = new();

    public WaitingGiftTests()
    {
        (GameSetting.Open_Event_Happines, GameSetting.LevelUnlock_Event_Happines) = (1, 29);
        // The new day is settled at this time before a test stores anything, so that a later reset
        // does not clear what it has won.
        TimeUtils.SyncServerTime(s_evening);
        DataManager.Instance.CheckResetNewDay();
    }

    public void Dispose() => _season.Dispose();

    [Theory]
    [InlineData("", 10, null)]
    [InlineData("task", 10, "4h 59m")]
    [InlineData("task begun", 10, null)]
    [InlineData("task taken", 10, null)]
    [InlineData("task locked", 10, null)]
    [InlineData("quest", 10, "4h 59m")]
    [InlineData("quest begun", 10, null)]
    [InlineData("quest taken", 10, null)]
    [InlineData("quest at the top", 10, null)]
    [InlineData("quest over", 10, null)]
    [InlineData("quest gold", 10, null)]
    [InlineData("quest gold", 0.5, "11h 59m")]
    [InlineData("step", 10, null)]
    [InlineData("step", 0.5, "11h 59m")]
    [InlineData("step unseen", 0.5, null)]
    [InlineData("step over", 0.5, null)]
    [InlineData("step task", 0.5, "4h 59m")]
    [InlineData("step task", 0.125, "2h 59m")]
    [InlineData("task late", 10, "1s")]
    public void Only_what_is_won_and_gone_within_a_day_is_spoken_of(string won, double daysOfSeason, string? time)
    {
        // The words of the case act as switches, and several can be on: "step task" leaves both a
        // season step and a task open.
        bool Has(string word) => won.Contains(word, StringComparison.Ordinal);

        SeasonFixture.Begin(month: 2, daysOfSeason);
        var progress = SeasonFixture.Progress;
        // An empty list leaves the first step to be taken; [0] marks it as taken, so that it does
        // not disturb the other cases.
        progress.ClaimStateFree = Has("step") ? [] : [0];
        progress.ShowIntro = Has("unseen") ? 0 : 1;
        // With the gold pass a finished quest is no longer lost at midnight but with the season:
        // 10 days give no warning, half a day gives 11h 59m.
        SeasonPassManager.HasGoldPass = Has("gold");
        progress.ClaimStateGold = [0];
        if (Has("task"))
        {
            var state = Has("begun") ? HappinessTaskState.Doing : Has("taken") ? HappinessTaskState.Completed : HappinessTaskState.Claim;
            SeasonFixture.Player.happiness.SaveHappinessState(new() { ID = 3, CurrentTask = 9, Goal = 3, Score = 3, State = state });
            GameSetting.LevelUnlock_Event_Happines = Has("locked") ? 90 : 29;
        }
        if (Has("quest"))
        {
            SeasonFixture.Player.sspTask.SaveSSPState(new() { ID = 1, CurrentQuest = 2, Score = Has("begun") ? 1 : 1000, ClaimState = Has("taken") ? 1 : 0 });
        }
        // All 30 steps, 0 to 29, are taken, so a finished quest has nothing left to bring.
        if (Has("top"))
        {
            (progress.Level, progress.ClaimStateFree) = (29, [.. Enumerable.Range(0, 30)]);
        }
        SeasonPassManager.ShowSeasonPass = !Has("over");
        if (Has("late"))
        {
            // Half a second before midnight the rest is rounded up to 1s and not shown as zero.
            TimeUtils.SyncServerTime(s_evening.Date.AddDays(1).AddSeconds(-0.5));
        }

        // The gift that goes first sets the time. In "step task" the task ends in 5 hours: a
        // season of 12 hours gives 4h 59m, one of 3 hours gives 2h 59m.
        Assert.Equal(time is null ? Nothing : $"Take your gifts first: some will be gone in {time}.", Leave());
    }

    [Fact]
    public void What_was_won_on_a_day_that_has_ended_on_the_open_map_is_promised_no_more()
    {
        SeasonFixture.Progress.ClaimStateFree = [0];
        SeasonFixture.Player.happiness.SaveHappinessState(new() { ID = 3, CurrentTask = 9, Goal = 3, Score = 3, State = HappinessTaskState.Claim });
        SeasonFixture.Player.sspTask.SaveSSPState(new() { ID = 1, CurrentQuest = 2, Score = 1000 });
        // It is now one in the morning, and the map has stayed open all the while. Task and quest
        // belong to yesterday, so neither the window nor the season's sign may count them.
        TimeUtils.SyncServerTime(s_evening.AddHours(6));
        Assert.Equal(Nothing, Leave());
        Assert.False(MapFeatures.Get("SeasonPass").HasNews!());
    }

    /// <summary>What he is told when he is about to leave.</summary>
    private string? Leave()
    {
        _season.Game.Press(Key.Back);
        _season.Game.Run(seconds: 0.1);
        // The cast fails the test if the back key has opened some other window.
        return ((QuitGameController)UIController.Instance.currentPopup!.Get<PopWindowsBase>()!).txtWords.Text;
    }
}
