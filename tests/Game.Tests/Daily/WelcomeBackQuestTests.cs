/*
 * Checks the quest for returning players: when it welcomes them, how points are spread over its
 * days, and how its screen pays, closes and ends. Wake puts an empty store into the data model,
 * Open also marks the welcome gifts as taken and opens the screen, and Pass moves the server time
 * on. The static controllers read that same store, so the tests look at the returned object to see
 * what they wrote. Without a store the calls do nothing.
 */
using Lumaren.Game.Tests.Map;

namespace Lumaren.Game.Tests.Daily;

/// <summary>The quest for players who came back. Nobody gives it a store yet; here it has one.</summary>
public sealed class WelcomeBackQuestTests : IDisposable
{
    private const int DayLength = 24 * 60 * 60;
    private const string Screen = "WelcomeBack/UIWelcomeBack";

    private static readonly DateTime s_noon = new(2030, 5, 1, 12, 0, 0, DateTimeKind.Utc);

    private readonly MapFixture _map = new(level: 20);

    public WelcomeBackQuestTests()
    {
        _map.Game.Run(MapFixture.Curtain);
        TimeUtils.SyncServerTime(s_noon);
    }

    private static int Gems => DataManager.GetDataModel().currency.CurrentGem;

    public void Dispose() => _map.Dispose();

    [Fact]
    public void Without_a_store_it_sleeps()
    {
        // None of these calls may throw while the data model has no quest. The asserts below hold
        // the answers for that state: no welcome, no button, and -1 as countdown.
        WelcomeBackController.GetTimeClose();
        WelcomeBackController.AddScoreWCB(1, 1);
        WelcomeBackController.CheckCoutTimeRewardWelcomeBack();
        WelcomeBackController.ChecKResetWCb();
        WelcomeBackController.TrackingWCb();
        Assert.Equal((false, false, -1), (WelcomeBackController.CheckShowWelcomBack(), RewardWelcomeBackController.CheckshowButtonMap(), WelcomeBackController.GetTimeCountDown()));
        // With the quest asleep, the map's button falls back to the plain welcome window.
        MapButtonController.CLickWelcomback();
        Assert.True(MapFixture.IsOpen("Map/UIWelcomeBackNew"));
    }

    [Fact]
    public void Who_was_away_for_long_is_welcomed_until_the_gifts_are_taken()
    {
        var quest = Wake();
        // The answer is not used. This first check sets the moment from which the absence is
        // counted.
        WelcomeBackController.CheckShowWelcomBack();
        Pass(GameSetting.TimeWelcomeBack - 1);
        Assert.False(WelcomeBackController.CheckShowWelcomBack());
        // Pass adds to the present time, so this is a full absence since the check just before,
        // not since the first one.
        Pass(GameSetting.TimeWelcomeBack);
        Assert.True(WelcomeBackController.CheckShowWelcomBack());
        // A minute later the answer is still yes: once due, the welcome stays due until the gifts
        // are claimed, however often it is asked.
        Pass(60);
        Assert.True(WelcomeBackController.CheckShowWelcomBack());

        var gems = Gems;
        UIController.Instance.OpenPopupWindows("Prefabs/WelcomeBack/UIRewardWelcomeBack");
        _map.Game.Run(1);
        _map.Game.Tap("ClaimReturn");
        // The gems are there right after the tap, before any game time has passed. The flight is
        // only for show.
        Assert.True(Gems > gems && RewardWelcomeBackController.CheckshowButtonMap());
        Assert.False(WelcomeBackController.CheckShowWelcomBack());
        _map.Game.Run(2);
        _map.Game.Tap("Common/Claim");
        _map.Game.Run(4);
        Assert.True(MapFixture.IsOpen(Screen) || WelcomeBackController.Instance.Exists());

        // After this time the first extra runs out: the check sets it to 0 and the map's button
        // goes with it.
        Pass(GameConfigManager.Instance.tableRewardWCB.Time_1);
        WelcomeBackController.CheckCoutTimeRewardWelcomeBack();
        Assert.Equal((0, false), (quest.GetExtra(1), RewardWelcomeBackController.CheckshowButtonMap()));
    }

    [Theory]
    [InlineData(1, 0, 1, 0, 0)]
    [InlineData(1, 1, 1, 1, 0)]
    [InlineData(1, 2, 1, 1, 1)]
    [InlineData(2, 0, 0, 0, 0)]
    [InlineData(2, 1, 0, 1, 0)]
    [InlineData(4, 2, 0, 1, 1)]
    [InlineData(5, 2, 0, 0, 0)]
    public void Points_count_for_today_and_for_days_that_were_missed(int task, int daysLater, int first, int second, int third)
    {
        var quest = Wake();
        WelcomeBackController.AddScoreWCB(task, 1);
        // Only the effect matters here: the days of the quest are counted from this moment.
        WelcomeBackController.GetTimeClose();
        // One second beyond the full days makes sure that the new day has begun. Two days later
        // the player is in the third day.
        Pass(daysLater * DayLength + 1);
        WelcomeBackController.AddScoreWCB(task, 1);
        // Neither call has counted, because points start only when the welcome gifts are taken.
        Assert.Equal((0, 0, 0), (quest.GetPoints(task, 1), quest.GetPoints(task, 2), quest.GetPoints(task, 3)));
        quest.ClaimRewardWCB = true;
        WelcomeBackController.AddScoreWCB(task, 1);
        // A day gets the point if it has begun and takes this task. Task 4 in the third day gives
        // 0, 1, 1: today and the missed second day count, the first does not take it. Task 5 gives
        // nothing in these three days.
        Assert.Equal((first, second, third), (quest.GetPoints(task, 1), quest.GetPoints(task, 2), quest.GetPoints(task, 3)));
    }

    [Fact]
    public void Each_day_has_a_task_of_its_own_and_pays_once()
    {
        var quest = Open();
        var tasks = Tasks(quest);
        Assert.Equal(1, tasks[0]);
        Assert.Distinct(tasks);
        // The second day has not begun, so it offers nothing to claim.
        Assert.False(WelcomeBackController.Instance!.lstTask[1].btnClaim.Active);

        WelcomeBackController.AddScoreWCB(1, GameConfigManager.Instance.tableItemGoalTaskWCB.Day1[0].Goal);
        // Draws the open screen again with the new score. It must keep the tasks already chosen,
        // which the comparison with the first list checks.
        WelcomeBackController.Instance.Random();
        var gems = Gems;
        _map.Game.Tap("QuestDay1");
        _map.Game.Run(4);
        Assert.Equal(gems + GameConfigManager.Instance.tableItemWCB.datas[0].Num_Reward, Gems);
        Assert.False(WelcomeBackController.Instance.lstTask[0].btnClaim.Active);
        Assert.Equal(tasks, Tasks(quest));

        // The second day begins while the player looks.
        Pass(DayLength);
        _map.Game.Run(2);
        // The second day's task is not done, so its button closes the quest and opens the upgrade
        // window instead of paying.
        _map.Game.Tap("QuestDay2");
        _map.Game.Run(1);
        Assert.False(WelcomeBackController.Instance.Exists());
        Assert.True(MapFixture.IsOpen("Gameplay/UIUpgrade"));

        // Four days after the opening the quest is over, and the check empties tasks, opening time
        // and claim mark, so that it can begin anew.
        Pass(3 * DayLength);
        WelcomeBackController.ChecKResetWCb();
        Assert.Equal((0, "", false), (quest.GetTask(1), quest.TimeOpen, quest.ClaimRewardWCB));
    }

    [Fact]
    public void Whoever_leaves_while_a_gift_flies_comes_back_to_the_map()
    {
        Open();
        WelcomeBackController.AddScoreWCB(1, GameConfigManager.Instance.tableItemGoalTaskWCB.Day1[0].Goal);
        WelcomeBackController.Instance!.Random();
        _map.Game.Tap("QuestDay1");
        _map.Game.Press(Key.Back);
        // The back key has to wait: the screen stays until the gift has landed and closes by
        // itself afterwards.
        Assert.True(WelcomeBackController.Instance.Exists());
        _map.Game.Run(4);
        Assert.True(UIController.Instance.IsNoActivePopup());
    }

    [Fact]
    public void A_lesson_can_lead_through_it()
    {
        TutorialManage.TutorialMap =
        [
            new()
            {
                // The same level as the fixture's player, and the TypeShow below is the 3 handed
                // to InitStepTutorialMap. The lesson is found by both.
                Level = 20,
                TypeShow = 3,
                KeySaveTut = "Return",
                ListTutorial = [new() { typeWaitShowStep = 34, TypeClick = 1, idAction = 41, LstTarget = [new() { Pos = 56 }, new() { Pos = 57 }, new() { Pos = 58 }] }],
            },
        ];
        Open();
        TutorialManage.Instance!.InitStepTutorialMap(true, 3, null);
        _map.Game.Run(2);
        Assert.Equal(3, TutorialManage.Instance.tutorialTarget.Shown.Count());
        _map.Game.TapAt(new(30, 300));
        _map.Game.Run(1);
        // One tap finishes the only step: the lesson is stored as seen and its action leads to the
        // upgrade window.
        Assert.True(TutorialManage.HasTutorial("Return") && MapFixture.IsOpen("Gameplay/UIUpgrade"));
    }

    private static List<int> Tasks(DataWelcomeBack quest) => [.. Enumerable.Range(1, WelcomeBackController.Days).Select(quest.GetTask)];

    /// <summary>
    /// The assignment also returns the new store, so a test holds the very object that the
    /// controllers change.
    /// </summary>
    private static DataWelcomeBack Wake() => DataManager.GetDataModel().welcomeBack = new();

    private static void Pass(int seconds) => TimeUtils.SyncServerTime(TimeUtils.GetStableServerTime().AddSeconds(seconds));

    private DataWelcomeBack Open()
    {
        var quest = Wake();
        // Set before the click, since the quest only counts and pays after its welcome gifts are
        // taken.
        quest.ClaimRewardWCB = true;
        MapButtonController.CLickWelcomback();
        _map.Game.Run(1);
        return quest;
    }
}
