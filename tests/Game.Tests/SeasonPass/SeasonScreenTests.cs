/*
 * Plays the season through its screens: a test opens them by tapping buttons by name, lets the
 * headless game run, and then compares the stored progress, the purse and the open windows. The
 * fixture's Tap waits 1.5 seconds after each button, while Game.Tap does not wait, which matters
 * wherever two taps must come close together or something is looked at in flight. Game.Tap throws
 * InvalidOperationException when the button cannot be tapped, and the tests use this to show that
 * something is closed or gone. Buttons count steps from 1, the stored progress from 0.
 */
using Lumaren.Game.Tests.Map;

namespace Lumaren.Game.Tests.SeasonPass;

/// <summary>The season as the player taps through it.</summary>
public sealed class SeasonScreenTests
{
    [Fact]
    public void Gifts_on_reached_steps_are_taken_by_one_tap_each()
    {
        using var season = new SeasonFixture(step: 3);
        var shoes = SeasonFixture.Player.currency.GetBoost(BOOST_TYPE.Rocket);
        season.Tap("SeasonPass");
        // Free3 follows after 0.1 seconds, while the first gift may still be on its way, so
        // neither tap may swallow the other.
        season.Game.Tap("Free2");
        season.Game.Run(seconds: 0.1);
        season.Game.Tap("Free3");
        season.Game.Run(seconds: 0.1);
        // Three taps that must give nothing: Free2 is already taken, Free5 lies beyond step 3, and
        // Gold1 needs the gold pass. The claims stay at 1 and 2, which are Free2 and Free3.
        season.Tap("Free2", "Free5", "Gold1");
        Assert.Equal([1, 2], SeasonFixture.Progress.ClaimStateFree);
        Assert.Empty(SeasonFixture.Progress.ClaimStateGold);
        Assert.Equal((5, shoes + 1), (SeasonFixture.Player.currency.CurrentGem, SeasonFixture.Player.currency.GetBoost(BOOST_TYPE.Rocket)));
    }

    [Fact]
    public void Gifts_pop_in_when_the_stairs_bring_them_into_sight()
    {
        using var season = new SeasonFixture(step: 3);
        season.Tap("SeasonPass");
        var track = SeasonPassController.Instance!.track;
        var gifts = SeasonPassController.Instance.steps.Children.OfType<SSPItemColumn>().Select(static column => column.Gold).ToList();
        // 1 is the far end of the stairs. After 0.1 seconds the last gift is still growing, while
        // the first has its full size; a second later the last has it too.
        track.HorizontalPosition = 1;
        season.Game.Run(seconds: 0.1);
        Assert.Equal((1, true), (gifts[0].LocalScale.X, gifts[^1].LocalScale.X < 1));
        season.Game.Run(seconds: 1);
        Assert.Equal(1, gifts[^1].LocalScale.X, 0.001);
    }

    [Fact]
    public void The_number_of_a_step_that_lies_ahead_tells_how_one_gets_there()
    {
        using var season = new SeasonFixture(step: 2);
        season.Tap("SeasonPass");
        // Level 2 is the step with tag 3, so the player already stands there and its number does
        // not answer. Tag4 is the first that lies ahead.
        Assert.Throws<InvalidOperationException>(() => season.Game.Tap("Tag3"));
        season.Tap("Tag4");
        Assert.True(UIController.Instance.showingBubbleReward);
    }

    [Fact]
    public void The_gold_pass_opens_the_second_row_and_the_plus_pass_lifts_the_player()
    {
        using var season = new SeasonFixture(step: 1);
        SeasonFixture.Fill(300);
        season.Tap("SeasonPass", "lumaren.goldpass", "lumaren.goldpassplus", "Pay/Buy");
        // The plus pass adds ten steps to the one the player had: 1 + 10 = 11.
        Assert.Equal(("gold", 11), (SeasonFixture.Progress.Type, SeasonFixture.Progress.Level));
        // The gifts of the second row are not paid out with the purchase. The 10 gems arrive when
        // Gold2 is tapped below.
        Assert.Equal(0, SeasonFixture.Player.currency.CurrentGem);
        season.Tap("Common/Continue");
        season.Game.Run(seconds: 10);
        season.Tap("Gold2");
        Assert.Equal([1], SeasonFixture.Progress.ClaimStateGold);
        Assert.Equal(10, SeasonFixture.Player.currency.CurrentGem);
        Assert.Equal(8, HeartController.GetMaxHeart());
    }

    [Theory]
    [InlineData(3, "season/gift-box")]
    [InlineData(8, "season/chest")]
    public void The_next_special_step_shows_whose_gifts_lie_there(int step, string picture)
    {
        using var season = new SeasonFixture(step: step);
        season.Tap("SeasonPass");
        // Gifts are drawn in other places too, so the search takes the picture of a SeasonGift
        // that sits directly in a SeasonMilestone.
        var gift = season.Game.World.Roots.SelectMany(static root => root.FindAll<Image>()).First(static image => image.Object.Parent is SeasonMilestone && image.Object is SeasonGift);
        Assert.Equal(Pictures.Get(picture), gift.Picture);
    }

    [Fact]
    public void Medals_fill_the_way_to_its_end_and_then_from_the_beginning_of_the_next_step()
    {
        using var season = new SeasonFixture(step: 3);
        season.Tap("SeasonPass");
        var bar = SeasonPassController.Instance!.progress.Children.OfType<ProgressBar>().Single();
        // The points for one step and 1 more: the bar has to run full, start again and stop at 1
        // point of the next step. Which step is asked for its points does not matter, as they cost
        // the same.
        SeasonFixture.Player.seasonPass.AddScore(SeasonPassManager.ID, SeasonPassManager.Steps[3].Point + 1, raiseEvents: true);
        List<float> seen = [bar.Value];
        for (var frame = 0; frame < 60; frame++)
        {
            // Zero seconds move the game on by a single frame, so that no value of the bar between
            // two looks is missed.
            season.Game.Run(seconds: 0);
            seen.Add(bar.Value);
        }
        Assert.Equal(0, seen[0]);
        Assert.Equal(1f / SeasonPassManager.Steps[5].Point, seen[^1], 0.001f);
        // One drop from nearly full to nearly empty is the change of step. The next check finds
        // one drop in total, so the bar does not run backwards anywhere else.
        Assert.Single(seen.Zip(seen.Skip(1)), static pair => pair is { First: > 0.9f, Second: < 0.1f });
        Assert.Single(seen.Zip(seen.Skip(1)), static pair => pair.Second < pair.First);
    }

    [Fact]
    public void Gems_buy_a_step_until_the_last_one()
    {
        using var season = new SeasonFixture(step: 28);
        // A step costs 20 gems, so 50 leave 30. That would pay for another, and the button is gone
        // because step 29 is the last, not because the purse is empty.
        SeasonFixture.Player.currency.AddGem(50, TYPE_ECONOMY.EARN, "", "", false);
        season.Tap("SeasonPass", "BuyStep");
        Assert.Equal((29, 30), (SeasonFixture.Progress.Level, SeasonFixture.Player.currency.CurrentGem));
        Assert.Throws<InvalidOperationException>(() => season.Game.Tap("BuyStep"));
    }

    [Fact]
    public void Where_gems_would_bring_no_step_nobody_can_spend_them()
    {
        using var season = new SeasonFixture(step: 26);
        // Set before the screen opens, as the button is judged by how many steps the gems bring.
        SeasonPassManager.data.LevelNextGem = 0;
        season.Tap("SeasonPass");
        Assert.Throws<InvalidOperationException>(() => season.Game.Tap("BuyStep"));
    }

    [Fact]
    public void A_double_click_buys_one_step()
    {
        using var season = new SeasonFixture(step: 26);
        // 60 gems would pay for three steps, so it is not the purse that stops the second click
        // after 0.15 seconds.
        SeasonFixture.Player.currency.AddGem(60, TYPE_ECONOMY.EARN, "", "", false);
        season.Tap("SeasonPass");
        season.Game.Tap("BuyStep");
        season.Game.Run(seconds: 0.15);
        season.Tap("BuyStep");
        Assert.Equal((27, 40), (SeasonFixture.Progress.Level, SeasonFixture.Player.currency.CurrentGem));
    }

    [Fact]
    public void A_season_that_ends_while_the_player_looks_still_gives_but_sells_nothing()
    {
        using var season = new SeasonFixture(step: 3, days: 12 / 86400.0);
        season.Tap("SeasonPass", "lumaren.goldpass");
        // The two taps took 3 of the season's twelve seconds, so these 14 carry it past the end
        // with the sales window open.
        season.Game.Run(seconds: 14);
        Assert.False(MapFixture.IsOpen("Map/UISSPGoldPass"));
        Assert.Throws<InvalidOperationException>(() => season.Game.Tap("lumaren.goldpass"));
        Assert.Throws<InvalidOperationException>(() => season.Game.Tap("BuyStep"));
        // A gift that was reached in time can still be taken after the end, unlike the pass, the
        // steps and the swap of a quest.
        season.Tap("Free2");
        Assert.Equal([1], SeasonFixture.Progress.ClaimStateFree);
        season.Tap("Quests");
        Assert.Throws<InvalidOperationException>(() => season.Game.Tap("Another1"));
    }

    [Theory]
    [InlineData("UISpeedUpPack", "Buy")]
    [InlineData("UISSPGoldPass", "lumaren.goldpass")]
    public void Nobody_pays_for_a_season_that_has_just_ended(string screen, string price)
    {
        using var season = new SeasonFixture(step: 3, days: 12 / 86400.0);
        SeasonFixture.Fill(300);
        // Hiding this window opens the season screen. The warning at the end must therefore lie
        // above a window that comes up at the same moment.
        UIController.Instance.OpenPopupWindows("Prefabs/UI/Map/" + screen, onHideCallBack: static () => UIController.Instance.InitUISeasonPass());
        season.Game.Run(seconds: 1);
        season.Tap(price);
        Assert.True(MapFixture.IsOpen("Map/UIPayCard"));
        // 2.5 seconds have gone by since the start, so the season ends while the pay card is open.
        // Card and shop both close and nothing is booked.
        season.Game.Run(seconds: 12);
        Assert.Equal((false, false), (MapFixture.IsOpen("Map/UIPayCard"), MapFixture.IsOpen("Map/" + screen)));
        Assert.Equal(0, SeasonFixture.Player.currency.TotalBuyIAP);
        // He hears it above whatever comes next.
        Assert.IsType<WarningController>(UIController.Instance.currentPopup?.Get<PopWindowsBase>());
    }

    [Fact]
    public void Others_take_the_place_of_the_quests_at_midnight_once_their_medals_are_taken()
    {
        using var season = new SeasonFixture();
        var store = SeasonFixture.Player.sspTask;
        TimeUtils.SyncServerTime(new(2030, 2, 10, 23, 59, 50));
        // The season is named again because its dates are counted from the server time, which has
        // just been moved.
        SeasonFixture.Begin(month: 2);
        season.Tap("SeasonPass");
        var next = SeasonPassController.Instance!.objNextQuests;
        Assert.False(next.Active);
        // More than any goal here asks for, so slot 1 is done and waits to be claimed. Slot 2 gets
        // 1 point to show later whether its quest was replaced.
        store.AddScore(1, 1000);
        store.AddScore(2, 1);
        season.Tap("Quests");
        Assert.Equal((true, "New ones in 00:00:06. They begin when you look in here."), (next.Active, next.Label.Text));
        season.Game.Run(seconds: 10);
        // Midnight has passed, but the medals of slot 1 are not yet taken. This holds back the new
        // quests in the other slots as well, so slot 2 keeps its point.
        Assert.Equal((false, 1), (next.Active, store.GetSSPTaskData(2).Score));
        season.Tap("Quest1");
        season.Game.Run(seconds: 2);
        Assert.Equal((true, 0, 0), (next.Active, store.GetSSPTaskData(1).ClaimState, store.GetSSPTaskData(2).Score));
        Assert.StartsWith("New ones in 23:59:", next.Label.Text, StringComparison.Ordinal);

        // Whoever has the gold pass keeps his.
        SeasonPassManager.HasGoldPass = true;
        season.Game.Run(seconds: 1);
        Assert.False(next.Active);
    }

    [Fact]
    public void Quests_are_drawn_when_they_are_seen_count_from_then_on_and_pay_in_medals()
    {
        using var season = new SeasonFixture();
        // Spent before a quest is drawn, so these gems must not count for one.
        Deeds.GemsSpent(5);
        season.Tap("SeasonPass", "Quests");
        var tasks = Enumerable.Range(1, 3).Select(SeasonFixture.Player.sspTask.GetSSPTaskData).ToList();
        Assert.Distinct(tasks.Select(static task => task.CurrentQuest));
        var quest = SeasonQuests.Get(1)!;
        SeasonFixture.Player.sspTask.AddQuestScore(quest.ID, quest.Goal);
        season.Tap("Stairs", "Quests");
        // Tapped without the fixture's wait, because the medals have to be looked at while they
        // fly.
        season.Game.Tap("Quest1");
        // They are seen before the window out of which they fly.
        Assert.All(EffectController.Instance.Object.Children, static medal => Assert.Equal(Layer.Effects, medal.Get<Canvas>()!.Layer));
        season.Game.Run(seconds: 1.5);
        Assert.Equal((quest.Point, 1), (SeasonFixture.Progress.Score, SeasonFixture.Player.sspTask.GetSSPTaskData(1).ClaimState));
        Assert.Equal(1, Sounds.Find("Fly_item_topbar")!.Starts);
    }

    [Fact]
    public void A_hint_about_the_map_stays_alive_while_the_player_looks_at_the_season()
    {
        using var season = new SeasonFixture();
        TutorialManage.SetTutorial("OpenAlbum", 0);
        var (lessons, hasGoneOn) = (TutorialManage.Instance!, false);
        lessons.InitStepTutorialMap(isMap: true, 28, () => hasGoneOn = true);
        season.Game.Run(seconds: 1);
        season.Tap("SeasonPass");
        // Opening the season leaves the hint in place, and its callback has not run.
        Assert.Equal((true, false), (lessons.hasTutorial, hasGoneOn));

        UIController.Instance.ClearAllPopWindows();
        TutorialManage.SetTutorial("TutorialSSP", 0);
        season.Tap("SeasonPass");
        // Now the season has a lesson of its own to give. It takes over from the hint, whose
        // callback runs so that whatever waited for it goes on.
        Assert.Equal((true, true, "TutorialSSP"), (lessons.hasTutorial, hasGoneOn, lessons.KeySaveTut));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_hint_at_a_new_season_holds_nobody(bool isFollowed)
    {
        using var season = new SeasonFixture();
        SeasonFixture.Player.seasonPass.SetShowIntro(SeasonPassManager.ID, 0);
        TutorialManage.SetTutorial(SeasonPassManager.Lesson, 0);
        EventDispatcher.instance.Dispatch(EventName.ShowNavi);
        TutorialManage.Instance!.InitStepTutorialMap(isMap: true, 11, null);
        season.Game.Run(seconds: 1);
        Assert.True(TutorialManage.Instance.hasTutorial);
        // One case follows the hint, the other walks past it. In both the hint ends and the lesson
        // counts as given, so it does not come back.
        season.Tap(isFollowed ? "SeasonPass" : "Play");
        Assert.Equal((false, true), (TutorialManage.Instance.hasTutorial, TutorialManage.HasTutorial(SeasonPassManager.Lesson)));
        Assert.Equal(isFollowed, MapFixture.IsOpen("Map/UISSPIntro"));
        if (isFollowed)
        {
            // The introduction lies over the map and has to be closed before Play can be reached.
            season.Game.Press(Key.Back);
            season.Game.Run(seconds: 1);
        }
        season.Tap("Play");
        Assert.True(UpgradeController.Instance.Exists());
    }

    [Fact]
    public void Medals_fly_after_a_won_level_and_the_lesson_leads_to_a_new_season()
    {
        using var season = new SeasonFixture();
        SeasonFixture.Player.seasonPass.SetShowIntro(SeasonPassManager.ID, 0);
        // A won level brings no medals as long as the introduction has not been seen. After Go the
        // same call gives true.
        Assert.False(SeasonPassManager.RewardLevel());
        TutorialManage.SetTutorial(SeasonPassManager.Lesson, 0);
        GameSetting.isCheckAutoShowPopup = false;
        MapController.Instance!.CanAutoShowPopupList();
        season.Game.Run(seconds: 2);
        season.Tap("SeasonPass");
        Assert.True(MapFixture.IsOpen("Map/UISSPIntro"));
        season.Tap("Go");
        Assert.True(MapFixture.IsOpen("Map/UISeasonPass"));
        Assert.True(TutorialManage.HasTutorial(SeasonPassManager.Lesson));
        Assert.True(SeasonPassManager.RewardLevel());

        UIController.Instance.ClearAllPopWindows();
        var hasLanded = false;
        Assert.True(MapFixture.Buttons.CheckShowAnimAddScoreSSP(() => hasLanded = true));
        season.Game.Run(seconds: 2);
        // The callback has run, the overlay no longer blocks the map, and the mark for waiting
        // medals is cleared, so they do not fly a second time.
        Assert.Equal((true, false, false), (hasLanded, UIController.Instance.imgOverlay.Active, SeasonPassManager.isAddScore));
    }
}
