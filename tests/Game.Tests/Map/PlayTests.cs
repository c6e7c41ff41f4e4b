/*
 * Checks where the map leads: through Play and the upgrades, into popups and back, and through
 * what shows itself, such as hints, gifts and the number of a won level. Each test builds a
 * MapFixture, which sets the progress and loads the map, then lets game time pass with Run and
 * acts by taps or direct calls. The fixture has run for just 0.3 s, so tests that need a map at
 * rest first run MapFixture.Curtain. Results are read from static state such as GameSetting, which
 * is why that state is set before the step that reads it.
 */
namespace Lumaren.Game.Tests.Map;

public class PlayTests
{
    [Theory]
    [InlineData(1, 5, false, "Gameplay/UIGoal")]
    [InlineData(7, 5, false, "Map/UISellectLevel")]
    [InlineData(41, 5, false, "Map/UISellectLevel")]
    [InlineData(3, 0, false, "Map/UILostHeart")]
    [InlineData(3, 0, true, "Gameplay/UIGoal")]
    public void Play_leads_into_the_next_level_if_there_is_a_life_for_it(int level, int lives, bool isEndless, string screen)
    {
        // Of the rows only level 41 is above 40. For it the second hospital is unlocked and counts
        // as seen, while the player stays in the first.
        using var map = new MapFixture(level, isRevealed: level > 40);
        HeartController.SetNumHeart(lives);
        // The 600 s outlast the test, which runs for less than 10 s, so endless lives still hold
        // when Play is tapped with 0 lives.
        HeartController.AddTimeSecondsInfinity(isEndless ? 600 : 0, raiseEvents: false);
        map.Game.Run(seconds: 1);

        map.Game.Tap("Play");
        Assert.True(Sounds.Find("Sound_click_play")!.IsPlaying);
        map.Game.Run(MapFixture.Curtain);
        // The upgrades may come between Play and the goal. If they do, their own Play button has
        // to be tapped to get on.
        if (MapFixture.IsOpen("Gameplay/UIUpgrade"))
        {
            map.Game.Tap("Common/Play");
            map.Game.Run(MapFixture.Curtain);
        }

        Assert.True(MapFixture.IsOpen(screen));
        // Without a life the player stays on the map; the other screens belong to a game that has
        // already left it.
        Assert.Equal(screen == "Map/UILostHeart" ? StateGame.MAP : StateGame.GAMEPLAY, GameSetting.STATE_GAME);
        // Entering a level costs no life, whether it is reached with 5 lives or with 0 in endless
        // time.
        Assert.Equal(lives, HeartController.GetCurrentHeart());
    }

    /// <summary>Tables decide whether Play leads through the upgrades or past them.</summary>
    [Theory]
    [InlineData(8, 1, false)]
    [InlineData(5, 0, false)]
    [InlineData(6, 0, true)]
    public void Where_play_goes_past_the_upgrades_a_button_leads_there(int level, int leadsThrough, bool isThere)
    {
        using var map = new MapFixture();
        GameConfigManager.Instance.tableGameConfig.ControlUpgrade_ABTest = leadsThrough;
        MapFixture.Progress.Level = level;
        // The fixture has already loaded the map for level 1. It is loaded again so that its
        // buttons are set up from the changed table and level.
        map.Game.World.Scenes.Load(GameSetting.CurrentSceneMap);
        map.Game.Run(MapFixture.Curtain);
        // Clears whatever has opened by itself, so that the tap below reaches the upgrade button.
        UIController.Instance.ClearAllPopWindows();
        Assert.Equal(isThere, MapFixture.Buttons.btnUpgrade.Active);
        if (isThere)
        {
            map.Game.Tap("Map/Upgrade");
            map.Game.Run(1);
            Assert.Equal(level, GameSetting.Num_Levels);
            map.Game.Tap("Common/Play");
            map.Game.Run(MapFixture.Curtain);
            Assert.Equal(StateGame.GAMEPLAY, GameSetting.STATE_GAME);

            // Goals and boosts stand around the ward before its card has gone, in each attempt.
            var first = UIGameplay.Instance;
            // Kept to tell the old screen from the one that the restart brings.
            Assert.True(first.Exists());
            GameController.Instance!.RestartGameplay();
            UIController.Instance.InitSellectGamePlay();
            map.Game.Run(1);
            Assert.True(UIGameplay.Instance.Exists());
            // The old screen is gone and one is left among all roots, so a restart does not pile
            // up screens.
            Assert.Equal((false, 1), (first.Exists(), map.Game.World.Roots.Sum(static root => root.FindAll<UIGameplay>().Count())));
        }
    }

    /// <summary>Endless levels bring no stars, and no mini-game nearer.</summary>
    [Theory]
    [InlineData("UINeedMoreCard", "Common/Play")]
    [InlineData("UIFinkeyMinigame", "FindKey")]
    public void Whoever_lacks_what_this_hospital_no_longer_brings_is_led_to_the_others(string card, string play)
    {
        // Level 45 is played while the fixture leaves the player in hospital 1. Hospital 2 is
        // unlocked, so there is somewhere else to send him.
        using var map = new MapFixture(level: 45, isRevealed: true);
        map.Game.Run(MapFixture.Curtain);
        UIController.Instance.OpenPopupWindows("Prefabs/UI/Map/" + card);
        map.Game.Run(1);
        map.Game.Tap(play);
        map.Game.Run(1);
        // Assert.Single also proves that the card has closed and does not lie below the
        // navigation.
        Assert.IsType<MapNavigationController>(Assert.Single(UIController.Instance.OpenPopups).Get<PopWindowsBase>());
    }

    [Fact]
    public void Whoever_clicks_twice_finds_the_mini_game_that_is_offered_still_there()
    {
        using var map = new MapFixture(level: 10);
        map.Game.Run(MapFixture.Curtain);
        // Both taps go to the place where Play stood at first. Half a second later the second one
        // may meet the popup that the first one opened, and must not close it.
        var play = map.Game.PlaceOf("Play");
        map.Game.TapAt(play);
        map.Game.Run(0.5);
        map.Game.TapAt(play);
        map.Game.Run(1);
        Assert.True(MapFixture.IsOpen("Map/UIInfoMiniGame"));
    }

    [Fact]
    public void The_settings_lead_to_the_profile_and_come_back_after_it()
    {
        using var map = new MapFixture();
        map.Game.Run(MapFixture.Curtain);
        map.Game.Tap("Settings");
        map.Game.Run(1);
        map.Game.Tap("SettingsProfile");
        map.Game.Run(1);
        map.Game.Tap("Avatar2");
        map.Game.Tap("ProfileOK");
        map.Game.Run(1);
        // Leaving the profile closes it alone and brings the settings back.
        Assert.Equal((false, true), (MapFixture.IsOpen("Map/UIEditProfile"), MapFixture.IsOpen("Map/UISetting")));
        Assert.Equal(2, PlayerProfile.Avatar);
    }

    [Fact]
    public void The_counters_of_the_map_come_back_when_nothing_covers_it_any_more()
    {
        using var map = new MapFixture(level: 45, isRevealed: true);
        map.Game.Run(MapFixture.Curtain);
        // The counters depend on the screen on top: the social screen hides them, the shop over it
        // shows them. Closing both in turn goes back through the same states, hidden and then
        // seen.
        var (screens, bar) = (UIController.Instance, TopbarMapController.Instance!);
        screens.InitSocial();
        map.Game.Run(1);
        Assert.False(bar.IsSeen);
        screens.InitUIStore("Shop");
        map.Game.Run(1);
        Assert.True(bar.IsSeen);
        screens.CloseCurrentPopup();
        map.Game.Run(1);
        Assert.False(bar.IsSeen);
        screens.CloseCurrentPopup();
        map.Game.Run(1);
        Assert.True(bar.IsSeen && bar.groupSmile.ActiveInScene);
    }

    [Fact]
    public void The_number_of_a_won_level_goes_up_before_the_players_eyes()
    {
        using var map = new MapFixture(level: 5, hasWon: true);
        // Level 5 comes next, but after a win the button starts at 4. This has to be read before
        // more time passes, as the number goes up within the next 2 s.
        Assert.Equal("4", MapFixture.Buttons.btnPlay.Number.Text);

        map.Game.Run(seconds: 2);

        Assert.Equal("5", MapFixture.Buttons.btnPlay.Number.Text);
        // The win is used up once it has been shown.
        Assert.False(GameSetting.isGameWin);
    }

    [Fact]
    public void What_can_wait_leaves_a_visit_to_what_asks_first()
    {
        // The star leaves a decoration to be offered, since the fixture marks decorations as shown
        // only if stars is null. The win and the hint then compete with it for the same visit.
        using var map = new MapFixture(level: 4, hasWon: true, stars: 1, lesson: new()
        {
            Level = 2,
            TypeShow = 28,
            KeySaveTut = "Hint",
            ListTutorial = [new() { LstTarget = [new() { Pos = 28 }] }],
        });
        map.Game.Run(MapFixture.Curtain);
        // Even after the whole curtain time the number stands at 3, because the offered decoration
        // holds back what follows.
        Assert.Equal("3", MapFixture.Buttons.btnPlay.Number.Text);
        // Answering the offer lets the rest go on: the number rises to 4 and the hand may show,
        // but the hint stays away for this visit.
        SelectOptionController.Instance!.ChangeDecor();
        map.Game.Run(seconds: 10);
        Assert.Equal((true, false), (MapButtonController.canShowHand, TutorialManage.Instance!.hasTutorial));
        Assert.Equal("4", MapFixture.Buttons.btnPlay.Number.Text);

        // A second visit without a decoration in the way is the one that brings the hint.
        map.Game.World.Scenes.Load(GameSetting.CurrentSceneMap);
        GameSetting.isCheckAutoShowPopup = false;
        map.Game.Run(MapFixture.Curtain);
        Assert.True(TutorialManage.Instance!.hasTutorial);

        MapFixture.Buttons.ClickBtnPlay();
        Assert.Equal((false, false), (TutorialManage.Instance.hasTutorial, TutorialManage.HasTutorial("Hint")));
    }

    [Fact]
    public void Nothing_shows_itself_over_what_the_player_has_opened()
    {
        using var map = new MapFixture(lesson: new()
        {
            Level = 1,
            TypeShow = 3,
            KeySaveTut = "Hint",
            ListTutorial = [new() { LstTarget = [new() { Pos = 28 }] }],
        });
        map.Game.Run(MapFixture.Curtain);
        // A notice is waiting from here on. The settings open over the map and the hint is
        // stopped, so that the open popup is what keeps the notice back.
        AchievementManager.Waiting.Enqueue(1);
        UIController.Instance.InitUISetting();
        TutorialManage.Instance!.StopOnTutorials();
        map.Game.Run(seconds: 2);
        Assert.False(MapFixture.IsOpen("Map/UIAchievementNoti"));

        // Back closes the settings, and the waiting notice opens within a second.
        map.Game.Press(Key.Back);
        map.Game.Run(seconds: 1);
        Assert.True(MapFixture.IsOpen("Map/UIAchievementNoti"));
    }

    [Fact]
    public void A_click_that_ends_a_hint_does_what_it_hits_before_anything_else_opens()
    {
        using var map = new MapFixture(lesson: new()
        {
            Level = 1,
            TypeShow = 3,
            KeySaveTut = "Hint",
            ListTutorial = [new() { LstTarget = [new() { Pos = 25 }] }],
        });
        map.Game.Run(MapFixture.Curtain);
        AchievementManager.Waiting.Enqueue(1);
        var place = map.Game.PlaceOf("Map/Decorate");
        // Press and release are posted apart, with 0.2 s of frames after each. If the press
        // already ended the hint, the waiting notice would have time to slip in before the release
        // reaches the button.
        foreach (var action in (ReadOnlySpan<PointerAction>)[PointerAction.Press, PointerAction.Release])
        {
            map.Game.World.Input.Post(new PointerEvent(action, place));
            map.Game.Run(seconds: 0.2);
        }
        Assert.Equal((true, false), (MapFixture.IsOpen("Map/UIAchievement"), MapFixture.IsOpen("Map/UIAchievementNoti")));
    }

    [Fact]
    public void A_level_may_bring_a_gift_once()
    {
        using var map = new MapFixture(level: 13);
        // One second is enough for the gift of level 13 to open, with no tap needed.
        map.Game.Run(seconds: 1);
        Assert.NotNull(RewardBox.Instance);

        // The box needs time before Continue can be tapped, and then again to hand out its 20
        // gems.
        map.Game.Run(seconds: 6);
        map.Game.Tap("Continue");
        map.Game.Run(seconds: 4);
        Assert.Equal(20, DataManager.GetDataModel().currency.CurrentGem);
        Assert.True(MapButtonController.canShowHand);

        // Same level, new visit: the gift has been taken, so no box may open.
        map.Game.World.Scenes.Load(GameSetting.CurrentSceneMap);
        GameSetting.isCheckAutoShowPopup = false;
        map.Game.Run(seconds: 2);
        Assert.Null(RewardBox.Instance);
    }

    [Fact]
    public void A_boost_that_was_paid_for_in_a_won_level_ends_with_it()
    {
        using var map = new MapFixture(level: 20);
        var shoes = LevelBoost.All[0];
        // Used before the map is loaded, so the return to the map is what has to end it.
        shoes.UseNow();
        map.Game.World.Scenes.Load(GameSetting.CurrentSceneMap);
        map.Game.Run(1);
        // A timed boost is laid over the paid one. If the paid one had outlived the change of
        // scene, shoes would still be on after the timed one has run out.
        DataManager.GetDataModel().currency.AddBoostInfi(shoes.Timed, "", "", TYPE_ECONOMY.EARN, 2, raiseEvents: false);
        LevelBoost.FollowTimes();
        Assert.True(shoes.IsOn);
        map.Game.Run(3);
        LevelBoost.FollowTimes();
        Assert.False(shoes.IsOn);
    }

    [Fact]
    public void Events_bring_their_own_goals_into_the_players_hospital()
    {
        using var map = new MapFixture(level: 50, isRevealed: true);
        // The stored 9 comes out as a Difficulty of 5 below.
        DataManager.GetDataModel().tableEndLess.SetInt("Difficulty_EndLess1", 9);

        MapFixture.Buttons.LoadDBEmergencyRush();
        Assert.Equal((2, GameSetting.Event_Mode, GameSetting.Event_Type, 5),
            (GameSetting.ModeGameplay, GameSetting.Mode, GameSetting.Type, GameSetting.Difficulty));

        MapFixture.Buttons.LoadDBMinigameEndless();
        // The second event replaces what the first one set. Goal and time come from SurvivalRow,
        // with the time compared in whole numbers.
        Assert.Equal((3, GameSetting.SurvivalRow.Goal1, (int)GameSetting.SurvivalRow.Time), (GameSetting.ModeGameplay, GameSetting.Goal1, (int)GameSetting.Time));
        // Neither event has moved the player out of his hospital.
        Assert.Equal(1, GameSetting.IDHospital);
    }
}
