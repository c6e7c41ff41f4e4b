/*
 * Checks how hints on the map and in the season pass share the screen with popups, reward boxes,
 * drags and taps beside them. Most tests pass a one-step lesson from Hint to MapFixture, or clear
 * the mark of a real lesson in a SeasonFixture, and then let it begin by itself or through
 * InitStepTutorial. Three things tell how a hint stands: hasTutorial for one in progress, objBlock
 * for the cover that catches taps, and HasTutorial for one that is saved as seen. A hint that had
 * to give way must leave all three false, so that it can come again.
 */
using Lumaren.Game.Tests.Map;
using Lumaren.Game.Tests.SeasonPass;

namespace Lumaren.Game.Tests.Tutorial;

/// <summary>Hints of the map lead somewhere and never lock anybody in.</summary>
public sealed class MapHintTests
{
    private static TutorialManage Lessons => TutorialManage.Instance!;

    /// <summary>
    /// Counts how often the click sound has started. Tests compare it before and after a tap, so a
    /// tap that is heard twice shows up as 2 more instead of 1.
    /// </summary>
    private static int Clicks => Sounds.Find("Sound_click_close")!.Starts;

    [Theory]
    [InlineData("Settings")]
    [InlineData("Album")]
    public void A_hint_gives_way_to_what_is_opened_in_the_frame_in_which_it_begins(string button)
    {
        using var map = new MapFixture(lesson: Hint());
        map.Game.Run(MapFixture.Curtain);
        Lessons.StopOnTutorials();
        // The hint is started afresh and the button tapped with no frame run in between, so both
        // fall into the same frame. The popup must win, and the hint must not count as seen.
        Lessons.InitStepTutorial(isMap: true, typeShow: 3, null);
        map.Game.Tap(button);
        map.Game.Run(2);
        Assert.Single(UIController.Instance.OpenPopups);
        Assert.False(Lessons.hasTutorial || Lessons.objBlock.Active || TutorialManage.HasTutorial("Hint"));
        map.Game.Press(Key.Back);
        map.Game.Run(1);
        Assert.Empty(UIController.Instance.OpenPopups);
    }

    /// <summary>Some buttons ask the server first.</summary>
    [Fact]
    public void A_hint_gives_way_to_a_screen_that_was_asked_for_before_it_and_comes_after_it()
    {
        using var map = new MapFixture(lesson: Hint());
        map.Game.Run(MapFixture.Curtain);
        Assert.True(Lessons.objBlock.Active);
        // The screen is opened by a direct call, because a tap on its button would be caught by
        // the cover that is up now.
        UIController.Instance.InitUISetting();
        map.Game.Run(1);
        Assert.False(Lessons.hasTutorial || Lessons.objBlock.Active || TutorialManage.HasTutorial("Hint"));
        map.Game.Press(Key.Back);
        map.Game.Run(1);
        Assert.Empty(UIController.Instance.OpenPopups);
    }

    /// <summary>
    /// These targets are things of the ward, which the map does not have. A hint that waited for
    /// one would block the map for good, so the tap on Settings has to get through.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(5)]
    public void A_hint_that_points_into_the_ward_is_left_out(int target)
    {
        using var map = new MapFixture(lesson: Hint(target: target));
        map.Game.Run(MapFixture.Curtain);
        Assert.False(Lessons.hasTutorial || Lessons.objBlock.Active);
        map.Game.Tap("Settings");
        map.Game.Run(1);
        Assert.Single(UIController.Instance.OpenPopups);
    }

    [Theory]
    [InlineData(1280, true)]
    [InlineData(500, false)]
    public void A_hint_points_only_at_a_smile_that_the_window_shows(int width, bool isShown)
    {
        using var map = new MapFixture(level: 2, lesson: Hint(typeClick: 0, level: 2, target: 33));
        map.Game.Run(MapFixture.Curtain);
        MapFixture.Progress.TotalCard = 1;
        DecorateManager.Buy(ConnectDB.dictDecorate[1]);
        // A decoration is bought with the one card and offers its smile. The window gets its width
        // before the hint is started again, because the choice depends on whether the smile is in
        // view: it is at 1280 but not at 500.
        DecorateController.Instance!.PlaceBought();
        DecorateController.Instance.OfferSmiles();
        map.Game.World.Resize(width, 1000);
        Lessons.InitStepTutorial(isMap: true, typeShow: 3, null);
        map.Game.Run(1);
        Assert.Equal(isShown, Lessons.hasTutorial);
    }

    [Fact]
    public void No_hint_hangs_over_the_curtain_of_a_level()
    {
        using var map = new MapFixture(lesson: Hint(typeClick: 0, target: 25));
        map.Game.Run(MapFixture.Curtain);
        Assert.Equal((true, 1), (Lessons.hasTutorial, Lessons.Sight.Opacity));
        map.Game.Tap("Play");
        map.Game.Run(0.1);
        // The level is already loading 0.1 seconds after the tap, and by then the hint has to be
        // invisible.
        Assert.Equal((true, 0), (UIController.Instance.isLoadingScene, Lessons.Sight.Opacity));
    }

    [Fact]
    public void What_is_only_there_to_be_discovered_leaves_the_map_to_the_player()
    {
        using var map = new MapFixture(level: 15, lesson: Hint(typeClick: 0, level: 15, typeShow: 28));
        map.Game.Run(MapFixture.Curtain);
        var (village, input) = (DecorateController.Instance!, map.Game.World.Input);
        var (start, middle) = (village.Object.LocalPosition, map.Game.World.Camera.Window / 2);
        // A drag of 60 pixels from the middle, with a frame after each event. The village can only
        // move if the hint does not catch the pointer.
        input.Post(new PointerEvent(PointerAction.Press, middle));
        map.Game.Run(0.1);
        input.Post(new PointerEvent(PointerAction.Move, middle + new Vector2(60, 0)));
        map.Game.Run(0.1);
        input.Post(new PointerEvent(PointerAction.Release, middle + new Vector2(60, 0)));
        map.Game.Run(0.1);
        Assert.NotEqual(start, village.Object.LocalPosition);
        village.Object.FindAll<ItemSpawnAds>().First().ShowLuckyBox();
        // The hint stays in progress although a popup has opened, unlike those that give way.
        Assert.Equal((true, true), (Lessons.hasTutorial, MapFixture.IsOpen("Map/UIAdsRandom")));
    }

    [Fact]
    public void A_full_box_of_smiles_waits_for_the_hint_and_the_hint_for_the_box()
    {
        var patience = 300;
        using var map = new MapFixture(lesson: Hint(typeClick: 1));
        DataManager.GetDataModel().currency.TotalSmiles = BoxGoals.Smiles;
        TopbarMapController.Instance!.UpdateSmile();
        // Runs until the box has been taken, which moves currentStepSmile on from 0, or fails
        // after 300 steps of 0.1, which is 30 seconds. In each step hint and box may not both be
        // there.
        while (DataManager.GetDataModel().currency.currentStepSmile == 0)
        {
            Assert.False(Lessons.hasTutorial && RewardBox.Instance.Exists());
            // He takes his time to read.
            if (patience < 250 && (Lessons.hasTutorial || RewardBox.Instance is { btnTapToContinue.Object.Active: true }))
            {
                map.Game.TapAt(map.Game.World.Camera.Window / 2);
            }
            map.Game.Run(0.1);
            Assert.True(--patience > 0, "The box never came.");
        }
        Assert.True(TutorialManage.HasTutorial("Hint"));
    }

    [Fact]
    public void A_box_opens_only_for_smiles_that_are_still_there()
    {
        using var map = new MapFixture();
        map.Game.Run(MapFixture.Curtain);
        DataManager.GetDataModel().currency.TotalSmiles = BoxGoals.Smiles;
        TopbarMapController.Instance!.UpdateSmile();
        // So does the progress of another device.
        DataManager.GetDataModel().currency.TotalSmiles = 0;
        map.Game.Run(3);
        Assert.False(RewardBox.Instance.Exists());
    }

    [Fact]
    public void A_full_box_of_smiles_waits_for_what_the_player_has_asked_for()
    {
        using var map = new MapFixture();
        map.Game.Run(MapFixture.Curtain);
        DataManager.GetDataModel().currency.TotalSmiles = BoxGoals.Smiles;
        TopbarMapController.Instance!.UpdateSmile();
        UIController.Instance.InitUILoading(time: 5);
        // The loading screen stays for 5 seconds: after 3 the box must still wait, and after 6 it
        // must be there.
        map.Game.Run(3);
        Assert.False(RewardBox.Instance.Exists());
        map.Game.Run(3);
        Assert.True(RewardBox.Instance.Exists());
    }

    [Fact]
    public void The_hand_points_at_a_button_that_had_scrolled_away()
    {
        using var map = new MapFixture(level: 29, lesson: Hint(level: 29, target: 77));
        (GameSetting.Open_Event_Happines, GameSetting.LevelUnlock_Event_Happines) = (1, 29);
        MapFixture.Buttons.ShowFeatures();
        // Five buttons are put in front of the event's button and push it out of the visible part
        // of the list.
        for (var other = 0; other < 5; other++)
        {
            MapFixture.Buttons.objBtnLeft.SetActive(new MapButtonBase("Other", "offers/album", ButtonColour.Teal, static () => { }), active: true, comesFirst: true);
        }
        map.Game.Run(MapFixture.Curtain);
        Lessons.InitStepTutorial(isMap: true, typeShow: 3, null);
        map.Game.Run(1);
        var button = Assert.Single(Lessons.tutorialTarget.Shown);
        // The hint has to scroll the list, so that the button it shows lies within the list's own
        // area.
        Assert.True(((Box)MapFixture.Buttons.objBtnLeft).Contains(button.Position));
    }

    [Fact]
    public void A_lesson_of_a_screen_comes_another_time_if_something_has_opened_over_it_in_the_same_moment()
    {
        using var season = new SeasonFixture(step: 9);
        TutorialManage.SetTutorial("TutorialSSP", 0);
        UIController.Instance.InitUISeasonPass(null);
        // The second window opens before the season pass has run a frame, so its lesson finds
        // itself covered and must not begin.
        UIController.Instance.InitUIWantMoreGem();
        season.Game.Run(2);
        Assert.Equal((2, false), (UIController.Instance.OpenPopups.Count, Lessons.hasTutorial || Lessons.objBlock.Active));
        season.Game.Press(Key.Back);
        season.Game.Run(1);
        Assert.IsType<SeasonPassController>(Assert.Single(UIController.Instance.OpenPopups).Get<PopWindowsBase>());
        Assert.False(TutorialManage.HasTutorial("TutorialSSP"));
    }

    [Fact]
    public void The_first_gift_of_the_season_is_brought_into_sight_and_stays_there()
    {
        using var season = new SeasonFixture(step: 9);
        TutorialManage.SetTutorial("TutorialSSP", 0);
        season.Game.Tap("SeasonPass");
        // Somebody is moving the stairs when the hint comes.
        var window = season.Game.World.Camera.Window;
        season.Game.World.Input.Post(new PointerEvent(PointerAction.Press, window * new Vector2(0.9f, 0.7f)));
        // The drag takes 300 steps of 0.01, about 3 seconds, from 0.9 of the window's width to 0.9
        // - 299 * 0.002 = 0.302. It is still going on when the hint comes, and must not carry the
        // gift out of sight.
        for (var way = 0; way < 300; way++)
        {
            season.Game.World.Input.Post(new PointerEvent(PointerAction.Move, window * new Vector2(0.9f - way * 0.002f, 0.7f)));
            season.Game.Run(0.01);
        }
        season.Game.World.Input.Post(new PointerEvent(PointerAction.Release, Pointer.Position));
        season.Game.Run(0.1);
        Assert.True(Lessons.objBlock.Active);
        var place = season.Game.World.Camera.ToWindow(TutorialTarget.PointOf(Assert.Single(Lessons.tutorialTarget.Shown)));
        Assert.InRange(place.X, 0, window.X);
        var clicks = Clicks;
        season.Game.TapAt(place);
        season.Game.Run(1);
        // One tap must sound once and claim the gift, which shows in ClaimStateFree.
        Assert.Equal(clicks + 1, Clicks);
        Assert.NotEmpty(SeasonFixture.Progress.ClaimStateFree);
    }

    [Fact]
    public void Whoever_knows_the_stairs_of_the_season_is_led_to_its_quests_on_his_next_visit()
    {
        using var season = new SeasonFixture(step: 9);
        TutorialManage.SetTutorial("TutorialDailyQuestSSP", 0);
        season.Game.Tap("SeasonPass");
        season.Game.Run(2);
        season.Game.TapAt(season.Game.World.Camera.ToWindow(TutorialTarget.PointOf(Assert.Single(Lessons.tutorialTarget.Shown))));
        season.Game.Run(1);
        // Tab 1 holds the quests. The tap both opens it and ends the hint.
        Assert.Equal((1, false), (SeasonPassController.Instance!.openingTabID, Lessons.hasTutorial || Lessons.objBlock.Active));
        Assert.True(TutorialManage.HasTutorial("TutorialDailyQuestSSP"));
    }

    [Fact]
    public void Whoever_has_found_the_quests_of_the_season_is_led_to_them_no_more()
    {
        using var season = new SeasonFixture(step: 9);
        TutorialManage.SetTutorial("TutorialDailyQuestSSP", 0);
        season.Game.Tap("SeasonPass");
        // The player opens the quests himself before the hint has come, so the next visit must
        // show no target.
        SeasonPassController.Instance!.OnClickBtnTask();
        season.Game.Run(2);
        SeasonPassController.Instance.OnClickBtnClose();
        season.Game.Run(2);
        season.Game.Tap("SeasonPass");
        season.Game.Run(2);
        Assert.Empty(Lessons.tutorialTarget.Shown);
    }

    [Theory]
    [InlineData("TutorialSSPIntro")]
    [InlineData("Unlock_Social")]
    public void A_click_where_a_hint_leads_is_heard_once(string hint)
    {
        using var season = new SeasonFixture();
        var lesson = TutorialManage.TutorialMap.Single(lesson => lesson.KeySaveTut == hint);
        TutorialManage.SetTutorial(hint, 0);
        (lesson.Level, TutorialManage.TutorialMap) = (MapFixture.Progress.Level, [lesson]);
        // The lesson was given the player's level and made the only one in the list, so it is sure
        // to fit and no other can come instead.
        Lessons.InitStepTutorial(isMap: true, lesson.TypeShow, null);
        season.Game.Run(1);
        var clicks = Clicks;
        season.Game.TapAt(season.Game.World.Camera.ToWindow(TutorialTarget.PointOf(Assert.Single(Lessons.tutorialTarget.Shown))));
        season.Game.Run(1);
        Assert.Equal((1, clicks + 1), (UIController.Instance.OpenPopups.Count, Clicks));
    }

    /// <summary>The hand was on its way to Play when the hint came.</summary>
    [Theory]
    [InlineData(0.2, false)]
    [InlineData(0.6, true)]
    public void A_click_beside_a_hint_puts_it_away_unless_it_has_only_just_come(double after, bool isAnswer)
    {
        using var map = new MapFixture(lesson: Hint(typeClick: 3, target: 30));
        for (var patience = 100; !Lessons.objBlock.Active; patience--)
        {
            Assert.True(patience > 0, "The hint never came.");
            map.Game.Run(0.1);
        }
        // The hint is noticed up to 0.1 seconds late, and 0.1 more runs after the tap. For 0.2 the
        // tap falls about 0.1 seconds after the hint and is ignored; for 0.6 it falls after about
        // 0.5 and puts the hint away as seen.
        map.Game.Run(after - 0.1);
        map.Game.Tap("Play");
        map.Game.Run(0.1);
        Assert.Equal((isAnswer, !isAnswer), (TutorialManage.HasTutorial("Hint"), Lessons.objBlock.Active));
    }

    [Fact]
    public void Whoever_does_not_want_the_first_gift_of_the_season_now_can_leave_and_is_shown_it_again()
    {
        using var season = new SeasonFixture(step: 9);
        TutorialManage.SetTutorial("TutorialSSP", 0);
        season.Game.Tap("SeasonPass");
        season.Game.Run(2);
        Assert.True(Lessons.objBlock.Active);
        // Two taps on the close button have to be enough to leave, even with the hint in the way.
        for (var clicks = 0; clicks < 2; clicks++)
        {
            season.Game.TapAt(season.Game.World.Camera.ToWindow(SeasonPassController.Instance!.btnClose!.Object.Position));
            season.Game.Run(0.5);
        }
        Assert.Empty(UIController.Instance.OpenPopups);
        season.Game.Run(2);
        Assert.False(Lessons.hasTutorial || Lessons.objBlock.Active || TutorialManage.HasTutorial("TutorialSSP"));
        // Leaving must not claim the gift that the hint pointed at.
        Assert.Empty(SeasonFixture.Progress.ClaimStateFree);
    }

    /// <summary>
    /// A lesson of one step under the key "Hint", which the tests ask HasTutorial for. The level
    /// has to be the one the fixture starts with, so tests on another level pass it to both.
    /// </summary>
    private static DataTutorialMap Hint(int typeClick = 2, int level = 1, int target = 28, int typeShow = 3) => new()
    {
        Level = level,
        TypeShow = typeShow,
        KeySaveTut = "Hint",
        ListTutorial = [new() { TypeClick = typeClick, LstTarget = [new() { Pos = target }] }],
    };
}
