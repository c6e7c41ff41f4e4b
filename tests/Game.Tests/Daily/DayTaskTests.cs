/*
 * Checks the board of day tasks: how tasks are drawn, where a tap on them leads, how they score,
 * and how full days add up to chests. A task sits in a numbered slot; it scores only in the state
 * Doing, waits in Claim once its goal is reached, and ends as Completed. The constructor switches
 * the feature on for a level 35 map, and xUnit repeats that for each test case. Tests fill slots
 * directly through Tasks or let Draw fill them, then play through Tap and read back the score, the
 * state, the gems and the day count.
 */
using Lumaren.Game.Tests.LevelScreens;
using Lumaren.Game.Tests.Map;
using Lumaren.Game.Tests.SeasonPass;

namespace Lumaren.Game.Tests.Daily;

public sealed class DayTaskTests : IDisposable
{
    private const string Board = "Map/UIHappiness";

    private static readonly DateTimeOffset s_morning = new(2030, 5, 1, 10, 0, 0, TimeSpan.Zero);

    private readonly MapFixture _map = new(level: 35);

    /// <summary>
    /// The map already exists when this body runs, since field initializers come first. The buttons
    /// are therefore shown again after the feature was opened from level 29 on, which level 35
    /// satisfies.
    /// </summary>
    public DayTaskTests()
    {
        (GameSetting.Open_Event_Happines, GameSetting.LevelUnlock_Event_Happines) = (1, 29);
        MapFixture.Buttons.ShowFeatures();
        _map.Game.Run(seconds: 3);
    }

    /// <summary>
    /// A task's number means something only together with its slot: 2 is a wait in slot 1, the free
    /// gift in slot 2 and medals in slot 3.
    /// </summary>
    private static DataHappinessTask Tasks => DataManager.GetDataModel().happiness;

    private static int Gems => DataManager.GetDataModel().currency.CurrentGem;

    public void Dispose() => _map.Dispose();

    [Fact]
    public void A_task_counts_from_when_it_is_taken_on_until_its_goal()
    {
        var done = 0;
        DataManagerEvent.onHappinessTaskComplete += () => done++;
        Tasks.SetTask(3, taskId: 9, goal: 3);
        // The slot is filled but not taken on yet, so this point is lost.
        Tasks.AddTaskScore(3, 9, 1);
        Assert.Equal(0, Tasks.GetHappinessTaskData(3).Score);

        Tasks.SetState(3, HappinessTaskState.Doing);
        // Slot 3 holds task 9, so a point for task 7 passes it by.
        Tasks.AddTaskScore(3, 7, 1);
        // Four points meet a goal of 3. The third one sets the state to Claim and raises the
        // event, and the fourth changes neither the score nor the number of events.
        for (var i = 0; i < 4; i++)
        {
            Tasks.AddTaskScore(3, 9, 1);
        }
        Assert.Equal((3, HappinessTaskState.Claim, 1), (Tasks.GetHappinessTaskData(3).Score, Tasks.GetHappinessTaskData(3).State, done));

        // With the feature switched off, even a task in Doing gathers no points.
        GameSetting.Open_Event_Happines = 0;
        Tasks.SetTask(2, taskId: 7, goal: 1);
        Tasks.SetState(2, HappinessTaskState.Doing);
        Tasks.AddTaskScore(2, 7, 1);
        Assert.Equal(0, Tasks.GetHappinessTaskData(2).Score);
    }

    [Fact]
    public void Three_good_things_bring_their_gems_and_the_chest_of_the_day()
    {
        Tasks.SetInt("Day", 2);
        Tasks.SetTask(1, taskId: 2, goal: 20);
        Tasks.SetTask(2, taskId: 7, goal: 1);
        Tasks.SetTask(3, taskId: 9, goal: 3);
        // The third task starts as already reached, so a single tap on it collects its reward.
        Tasks.SaveHappinessState(new() { ID = 3, CurrentTask = 9, Goal = 3, Score = 3, State = HappinessTaskState.Claim });
        var gems = Gems;
        Tap("Happiness");
        Assert.True(MapFixture.IsOpen(Board));

        // The hospitals are there at once, and behind them is the board again.
        Tap("Task2");
        Assert.Equal((false, true), (MapFixture.IsOpen(Board), MapFixture.IsOpen("Map/UIMapNavigation")));
        _map.Game.Press(Key.Back);
        _map.Game.Run(seconds: 1);
        Assert.True(MapFixture.IsOpen(Board));
        // The visit to the hospitals has fulfilled task 7, so this second tap collects instead of
        // leading away. Tasks 2 and 3 together bring 2 gems.
        Tap("Task2", seconds: 3);
        Tap("Task3", seconds: 3);
        Assert.Equal(gems + 2, Gems);

        // Whoever leaves too early has to take the time again.
        Tap("Task1", seconds: 15);
        _map.Game.Press(Key.Back);
        _map.Game.Run(seconds: 10);
        Assert.Equal(gems + 2, Gems);
        Tap("Happiness");
        // The goal of 20 is counted in seconds and starts from zero after the early leave. At 19
        // seconds nothing is paid; at 20.5 the task and the chest bring the remaining 4 gems, and
        // the day count goes from 2 to 3.
        Tap("Task1", seconds: 19);
        Assert.Equal(gems + 2, Gems);
        _map.Game.Run(seconds: 1.5);

        // All is there before anything has flown.
        Assert.Equal((gems + 6, 3), (Gems, Tasks.GetInt("Day")));
        _map.Game.Run(seconds: 4);
        Assert.True(MapFixture.IsOpen("Map/UIIAPReward"));
    }

    [Theory]
    [InlineData("Map/UIDailyReward", "TakeGift")]
    [InlineData("Map/UIDailyReward", "WatchGift")]
    [InlineData("Map/UIAdsRandom", "OpenForAd")]
    [InlineData("Map/UIMysteriousGift", "WatchSurprise")]
    public void Every_ad_counts_once_and_so_does_the_free_gift_of_the_day(string screen, string button)
    {
        // A goal of 2 leaves room above the expected score: with a goal of 1, a gift counted twice
        // would be capped and go unnoticed.
        Tasks.SetTask(3, taskId: 6, goal: 2);
        Tasks.SetState(3, HappinessTaskState.Doing);
        Ads.Service = new AdsDouble(isWatched: true);
        // The ad button of this screen comes after the free gift, so that one is booked as taken
        // before the screen opens.
        if (button == "WatchGift")
        {
            DailyRewardManager.SaveData();
        }
        UIController.Instance.OpenPopupWindows("Prefabs/UI/" + screen);
        _map.Game.Run(1);
        Tap(button);
        Assert.Equal(1, Tasks.GetHappinessTaskData(3).Score);
    }

    [Fact]
    public void Medals_are_earned_in_levels_once_the_player_knows_the_season()
    {
        SeasonFixture.Begin(month: 2);
        Tasks.SetTask(3, taskId: 2, goal: 3);
        // The first tap leads only to the introduction of the season. Once that has been seen, the
        // same task opens the start of a level.
        Tap("Happiness");
        Tap("Task3");
        Assert.True(MapFixture.IsOpen("Map/UISSPIntro"));
        _map.Game.Press(Key.Back);
        _map.Game.Run(seconds: 1);
        Tap("Task3");
        Assert.True(UpgradeController.Instance.Exists());
    }

    [Fact]
    public void Whoever_plays_for_the_stars_that_he_lacks_finds_no_board_over_his_level()
    {
        Tasks.SetTask(2, taskId: 1, goal: 1);
        Tap("Happiness");
        Tap("Task2");
        Tap("Decorate1");
        Tap("Common/Play");
        // The board usually returns when the screen it led to is gone. Here it must stay away,
        // both over the level's start window and, once the curtain has passed, over the level
        // itself.
        Assert.Equal((true, false), (UpgradeController.Instance.Exists(), MapFixture.IsOpen(Board)));
        Tap("Common/Play", MapFixture.Curtain);
        Assert.Equal((StateGame.GAMEPLAY, false), (GameSetting.STATE_GAME, MapFixture.IsOpen(Board)));
    }

    [Fact]
    public void Whoever_has_done_all_and_waits_for_midnight_sees_the_new_tasks()
    {
        // This is 23:59:55 on 1 May. The board is opened for three seconds before midnight and
        // watched for three more, which takes it into the next day.
        TimeUtils.SyncServerTime(s_morning.UtcDateTime.Date.AddDays(1).AddSeconds(-5));
        DataManager.Instance.CheckResetNewDay();
        // Drawing first puts a task into each slot, so that there is something to mark as
        // completed.
        Draw();
        for (var slot = 1; slot <= HappinessManager.Slots; slot++)
        {
            Tasks.SetState(slot, HappinessTaskState.Completed);
        }
        HappinessManager.SaveData();
        Tap("Happiness", seconds: 3);
        // When all tasks are done there is no Task2 to tap, and the fixture answers with this
        // exception. After midnight the same tap has to work, and the row of one full day has to
        // survive.
        Assert.Throws<InvalidOperationException>(() => _map.Game.Tap("Task2"));
        _map.Game.Run(seconds: 3);
        Tap("Task2");
        Assert.Equal((false, 1), (HappinessManager.CheckAllTaskCompleted(), Tasks.GetInt("Day")));
    }

    [Theory]
    [InlineData(0, 0, 1)]
    [InlineData(3, 3, 4)]
    [InlineData(8, 8, 9)]
    [InlineData(9, 0, 1)]
    public void After_the_last_chest_the_first_ones_come_again(int days, int chest, int next)
    {
        // Day counts the full days in a row, and NextChest is an index made from it. Day 8 gives
        // the last of nine chests, 8, and saves as 9. Day 9 wraps round to chest 0 and saves as 1
        // instead of 10.
        Tasks.SetInt("Day", days);
        Assert.Equal(chest, HappinessManager.NextChest);
        HappinessManager.SaveData();
        Assert.Equal(next, Tasks.GetInt("Day"));
    }

    [Fact]
    public void A_new_day_brings_other_tasks_and_only_full_days_make_a_row()
    {
        TimeUtils.SyncServerTime(s_morning.UtcDateTime);
        HappinessManager.ResetData();
        var before = Draw();
        Tasks.SetInt("Day", 4);
        // SaveData is what makes the day a full one and lifts the row from 4 to 5. Drawing tasks
        // alone does not.
        HappinessManager.SaveData();

        TimeUtils.SyncServerTime(s_morning.UtcDateTime.AddDays(1));
        HappinessManager.ResetData();
        Assert.Equal((5, 0), (Tasks.GetInt("Day"), Tasks.GetHappinessTaskData(1).CurrentTask));
        // Zip pairs the slots of both days, so each slot must hold another task than it did
        // yesterday; a task may still turn up in a different slot.
        Assert.All(Draw().Zip(before), static pair => Assert.NotEqual(pair.First, pair.Second));

        // Nothing was saved on 2 May, so the reset on 3 May finds a gap and the row falls back to
        // 0.
        TimeUtils.SyncServerTime(s_morning.UtcDateTime.AddDays(2));
        HappinessManager.ResetData();
        Assert.Equal(0, Tasks.GetInt("Day"));
    }

    [Fact]
    public void A_lesson_leads_to_the_board_and_calls_nobody_there_before()
    {
        MapFixture.Progress.Level = 29;
        TutorialManage.SetTutorial("HappiNess", 0);
        // As long as the lesson has not been given, the board may not call for attention.
        Assert.False(HappinessManager.CanShowNoti());
        // Whoever finds the board by himself is still taught.
        Tap("Happiness");
        _map.Game.Press(Key.Back);
        _map.Game.Run(seconds: 1);
        Assert.False(TutorialManage.HasTutorial("HappiNess"));
        ConnectDB.LoadTutorial();
        ComeBack();
        // It leaves the map to the player, and the keys too.
        _map.Game.Press(Key.Back);
        _map.Game.Run(seconds: 1);
        Assert.True(MapFixture.IsOpen("Map/UIQuitGame"));
        _map.Game.Press(Key.Back);
        _map.Game.Run(seconds: 1);
        Assert.True(TutorialManage.Instance!.hasTutorial);
        // Whoever would rather play sees the hint again, however far he has come.
        MapFixture.Buttons.ClickBtnPlay();
        Assert.Equal((false, false), (TutorialManage.Instance!.hasTutorial, TutorialManage.HasTutorial("HappiNess")));
        _map.Game.Run(seconds: 1);
        UIController.Instance.ClearAllPopWindows();
        // Well past the unlock level of 29, the lesson still has to come, because pressing play
        // only stopped it and did not mark it as learned.
        MapFixture.Progress.Level = 37;
        ComeBack();
        // Following the hint to the board is what completes the lesson, so afterwards it is stored
        // as known and no longer runs.
        Tap("Happiness");
        Assert.True(MapFixture.IsOpen(Board));
        _map.Game.Press(Key.Back);
        _map.Game.Run(seconds: 1);
        Assert.Equal((true, false), (TutorialManage.HasTutorial("HappiNess"), TutorialManage.Instance!.hasTutorial));

        // Loads the map scene again and lets it look for popups once more. The check at its end
        // makes sure that the lesson runs after each return, on which the steps that follow rely.
        void ComeBack()
        {
            _map.Game.World.Scenes.Load(GameSetting.CurrentSceneMap);
            GameSetting.isCheckAutoShowPopup = false;
            _map.Game.Run(seconds: 4);
            Assert.True(TutorialManage.Instance!.hasTutorial);
        }
    }

    [Fact]
    public void Only_what_can_be_done_now_hangs_on_the_board()
    {
        var drawn = DrawOften();
        // The set holds distinct pairs of slot and task, so this says that all eight tasks of slot
        // 1 turned up within the hundred draws.
        Assert.Equal(8, drawn.Count(static each => each.Item1 == 1));
        // There are no endless levels yet, no season, and no award's gems.
        Assert.Empty(drawn.Intersect([(3, 1), (3, 2), (3, 5)]));
        // The first argument is the subset that must be contained; the draws may hold more than
        // these.
        Assert.Superset(new HashSet<(int, int)>([(2, 6), (2, 7), (3, 4), (3, 7), (3, 9)]), drawn);

        // So many healed patients earn an award whose gems can be fetched, which brings task 5
        // into slot 3.
        DataManager.GetDataModel().achievement.HealPatients(1_000_000);
        Assert.Contains((3, 5), DrawOften());

        static HashSet<(int, int)> DrawOften()
        {
            var drawn = new HashSet<(int, int)>();
            for (var day = 0; day < 100; day++)
            {
                // Without clearing, the slots would keep the tasks they have and each round would
                // return the same ones.
                Tasks.ClearTasks();
                drawn.UnionWith(Draw().Select(static (task, slot) => (slot + 1, task)));
            }
            return drawn;
        }
    }

    /// <summary>Today's gifts have all been taken, and the newest hospital has no endless levels yet.</summary>
    [Theory]
    [InlineData(6, "Map/UIDailyReward")]
    [InlineData(1, "Map/UIMapNavigation")]
    public void A_task_that_cannot_be_done_any_more_gives_way_until_it_was_taken_on(int task, string way)
    {
        Ads.Service = new AdsDouble(isWatched: true);
        // Uses up the gifts of the day, so that even with a willing ad service no ad gift is left
        // for task 6.
        while (DailyRewardManager.CanWatchAds())
        {
            DailyRewardManager.SaveData();
        }
        Tasks.SetTask(3, task, goal: 1);
        Assert.NotEqual(task, HappinessManager.GetTask(3)!.ID);

        // The question above has already given the slot another task, so it is filled again, this
        // time as taken on. Then it must stay, and its tap must still lead somewhere.
        Tasks.SetTask(3, task, goal: 1);
        Tasks.SetState(3, HappinessTaskState.Doing);
        Tap("Happiness");
        Tap("Task3");
        Assert.Equal((task, true), (HappinessManager.GetTask(3)!.ID, MapFixture.IsOpen(way)));
    }

    [Fact]
    public void The_gift_of_the_day_is_a_task_for_everybody_and_only_while_it_is_free()
    {
        const int Gift = 2;
        // Without an ad service the free gift can still be taken, so the task has to be offered
        // and fulfilled.
        Ads.Service = null;
        Tasks.SetTask(2, Gift, goal: 1);
        Tap("Happiness");
        Tap("Task2");
        Tap("TakeGift");
        Assert.Equal((Gift, HappinessTaskState.Claim), (HappinessManager.GetTask(2)!.ID, Tasks.GetHappinessTaskData(2).State));

        Ads.Service = new AdsDouble(isWatched: true);
        // The free gift is gone now. Ads are available again, but they do not make this task
        // possible, so it is replaced.
        Tasks.SetTask(2, Gift, goal: 1);
        Assert.NotEqual(Gift, HappinessManager.GetTask(2)!.ID);
    }

    /// <summary>Asked for by whoever lacks something, the shop is no visit.</summary>
    [Theory]
    [InlineData("board", 1)]
    [InlineData("top bar", 1)]
    [InlineData("missing gems", 0)]
    public void Only_who_goes_to_the_shop_by_himself_visits_it(string way, int score)
    {
        // The goal of 2 keeps a visit counted twice visible, as the score would then be 2.
        Tasks.SetTask(2, taskId: 5, goal: 2);
        Tasks.SetState(2, HappinessTaskState.Doing);
        switch (way)
        {
            case "board":
                Tap("Happiness");
                Tap("Task2");
                break;
            case "top bar":
                TopbarMapController.Instance!.groupGem.More!.Click();
                break;
            default:
                // Here the shop is reached through the small window for missing gems. It opens
                // just the same, but the score stays at 0.
                UIController.Instance.InitUIStoreSmall(5, "");
                _map.Game.Run(1);
                Tap("Shop/ToShop");
                break;
        }
        _map.Game.Run(1);
        Assert.Equal((true, score), (MapFixture.IsOpen("Map/UIStore"), Tasks.GetHappinessTaskData(2).Score));
    }

    /// <summary>Whoever has bought everything meanwhile looks around in the shop.</summary>
    [Theory]
    [InlineData(3)]
    [InlineData(4)]
    public void An_offer_that_was_looked_at_counts(int task)
    {
        Tasks.SetTask(2, task, goal: 1);
        Tasks.SetState(2, HappinessTaskState.Doing);
        Tap("Happiness");
        Tap("Task2");
        // Opening the shop is enough: the task is ready to claim before the player leaves, and
        // Back then returns to the board.
        Assert.Equal((true, HappinessTaskState.Claim), (MapFixture.IsOpen("Map/UIStore"), Tasks.GetHappinessTaskData(2).State));
        _map.Game.Run(1);
        _map.Game.Press(Key.Back);
        _map.Game.Run(1);
        Assert.True(MapFixture.IsOpen(Board));
    }

    [Fact]
    public void Tables_that_have_lost_all_chests_hide_the_board()
    {
        // Seeing the button active first shows that it is the empty chest table, and not the level
        // or the switch, that hides it after the next ShowFeatures.
        Assert.True(MapFixture.Buttons.ButtonOf("Happiness").Active);
        GameConfigManager.Instance.tableHappinessConfig.datas.Clear();
        MapFixture.Buttons.ShowFeatures();
        Assert.False(MapFixture.Buttons.ButtonOf("Happiness").Active);
    }

    /// <summary>
    /// Asking for a task is what draws it: GetTask fills an empty slot and otherwise returns the
    /// one that is there, as long as it can still be done. The result is ordered by slot, from 1
    /// on.
    /// </summary>
    private static int[] Draw() => [.. Enumerable.Range(1, HappinessManager.Slots).Select(static slot => HappinessManager.GetTask(slot)!.ID)];

    /// <summary>
    /// A tap alone moves no time, so the game runs on afterwards to let screens open and rewards
    /// arrive before the test looks.
    /// </summary>
    private void Tap(string name, double seconds = 1)
    {
        _map.Game.Tap(name);
        _map.Game.Run(seconds);
    }
}
