/*
 * Plays the way into a level on a headless game, from the choice of boosts through lives, lessons,
 * ads and purchases to the moment the level runs. A test sets up lives, gems or ads, taps buttons
 * by name, lets game time pass with Run so that screens can react, and then compares stock, flags
 * and open windows. With `begins: false` the start screen stays open, and Common/Play has to be
 * tapped to go on. Purse, GameSetting and Ads.Service are static, so they must be set after the
 * game is created and before the tap that reads them.
 */
using Lumaren.Game.Tests.Events;

namespace Lumaren.Game.Tests.LevelScreens;

public sealed class StartTests
{
    /// <summary>
    /// Looked up anew at each use, so it follows the player data of the game that the test has just
    /// started.
    /// </summary>
    private static DataCurrency Purse => RunningLevel.Player.currency;

    /// <summary>
    /// Goes through GameStart and both play buttons instead of RunningLevel, so the way from the
    /// map is tested as well.
    /// </summary>
    [Fact]
    public void From_the_map_into_a_level_with_a_boost()
    {
        using var game = HeadlessGame.Start();
        game.World.Resize(1280, 720);
        RunningLevel.Map.Level = 11;
        GameStart.Begin();
        game.Run(2);
        game.Tap("Play");
        game.Run(1);
        game.Tap("Common/Play");
        game.Run(5);
        game.Tap("Boost Rocket");
        // Choosing takes nothing from the stock yet. The rocket is spent when the level begins,
        // which is why the count goes from 2 here to 1 below.
        Assert.Equal(2, Purse.GetBoost(BOOST_TYPE.Rocket));
        game.Tap("Common/Play");
        game.Run(1.5);
        Assert.Equal((1, true, true), (Purse.GetBoost(BOOST_TYPE.Rocket), GameSetting.isUsingRocket, GameSetting.IsRunning));
    }

    /// <summary>
    /// With no life left, Play leads to the window for lost hearts. One watched ad must give
    /// exactly one life, close that window and leave the start screen open again.
    /// </summary>
    [Fact]
    public void A_life_for_an_ad_leads_back_to_the_level()
    {
        using var level = new RunningLevel(begins: false);
        HeartController.SetNumHeart(0);
        Ads.Service = new AdsDouble(isWatched: true);
        level.Tap("Common/Play");
        level.Run(1);
        level.Tap("WatchAd");
        level.Run(1);
        Assert.Equal((1, false, true), (RunningLevel.Lives, RunningLevel.IsOpen("Map/UILostHeart"), RunningLevel.IsOpen("Map/UISellectLevel")));
    }

    [Fact]
    public void Whoever_has_bought_time_without_losing_lives_goes_on_to_the_level()
    {
        using var level = new RunningLevel(begins: false);
        HeartController.SetNumHeart(0);
        level.Tap("Common/Play");
        level.Run(1);
        // The hearts stay at 0 here. The 600 seconds alone must be enough for closing the window
        // to lead on to the level instead of away from it.
        HeartController.AddTimeSecondsInfinity(600, raiseEvents: true);
        level.Tap("ui/close-white");
        level.Run(1);
        Assert.Equal((false, true), (RunningLevel.IsOpen("Map/UILostHeart"), RunningLevel.IsOpen("Map/UISellectLevel")));
    }

    [Fact]
    public void Whoever_has_missed_the_lesson_of_one_boost_is_taught_the_next()
    {
        using var level = new RunningLevel(level: 15, begins: false);
        ConnectDB.LoadTutorial();
        // A 0 marks a lesson as not yet given. Both are open at level 15, and the one expected is
        // Unlock-DoubleCoin, so the missed Unlock-Speed must not hold it up.
        TutorialManage.SetTutorial("Unlock-Speed", 0);
        TutorialManage.SetTutorial("Unlock-DoubleCoin", 0);
        // The start screen was already open before the lessons were reset. It has to be hidden and
        // opened again to choose its lesson from the new marks.
        SellectLevel.Instance!.OnHide(false);
        UIController.Instance.InitUISellectLevel();
        level.Run(1);
        Assert.Equal((true, "Unlock-DoubleCoin"), (TutorialManage.Instance!.hasTutorial, TutorialManage.Instance.KeySaveTut));
    }

    [Fact]
    public void The_hand_that_shows_a_boost_does_not_point_into_what_is_told_of_all()
    {
        using var level = new RunningLevel(level: 7, begins: false);
        ConnectDB.LoadTutorial();
        TutorialManage.SetTutorial("Unlock-Speed", 0);
        SellectLevel.Instance!.OnHide(false);
        UIController.Instance.InitUISellectLevel();
        level.Run(1);
        // The same hand is kept for the whole test, so the checks below follow one object being
        // hidden and shown and not a new one.
        var hand = TutorialManage.Instance!.tutorialTarget.objHand;
        Assert.True(hand.Active);
        level.Tap("ui/help-white");
        level.Run(0.2);
        Assert.False(hand.Active);

        // Whoever has clicked twice still reads it.
        level.Tap("Explanations");
        level.Run(1);
        Assert.False(hand.Active);

        // It comes back for whoever has read that.
        level.Tap("Explanations");
        level.Run(1);
        Assert.True(hand.Active);
    }

    /// <summary>
    /// Once the explanations are closed, a tap must reach the boosts beneath them again. The flag
    /// is set by the choice itself, so the test needs neither Play nor further time.
    /// </summary>
    [Fact]
    public void Whoever_closes_what_is_told_of_all_boosts_can_choose_one()
    {
        using var level = new RunningLevel(level: 12, begins: false);
        level.Tap("ui/help-white");
        level.Run(0.5);
        level.Tap("ui/close-white");
        level.Run(1);
        level.Tap("Boost Rocket");
        Assert.True(GameSetting.isUsingRocket);
    }

    /// <summary>
    /// A newcomer who is put straight into level 2 has not seen the map. The lesson there must
    /// still come when the map opens for the first time after the level.
    /// </summary>
    [Fact]
    public void Whoever_begins_with_a_level_is_taught_on_the_map_afterwards()
    {
        using var game = HeadlessGame.Start(isNewcomer: true);
        RunningLevel.Map.Level = 2;
        GameStart.Begin(isLevel: true);
        game.Run(3);
        UIController.Instance.OpenMap();
        game.Run(8);
        Assert.True(TutorialManage.Instance!.hasTutorial);
    }

    [Fact]
    public void A_boost_works_for_one_level()
    {
        using var level = new RunningLevel(begins: false);
        level.Tap("Boost Rocket");
        level.Tap("Common/Play");
        level.Run(1.5);
        Assert.True(GameSetting.isUsingRocket);
        // The level is lost and tried again without choosing the rocket. The first try took the
        // stock from 2 to 1, so a flag that survived would show as true below, and a second charge
        // as 0.
        level.End(isWon: false);
        level.Run(3);
        level.Tap("GameLose/TryAgain");
        level.Run(3);
        level.PassUpgrades();
        level.Tap("Common/Play");
        level.Run(1.5);
        Assert.Equal((1, false, true), (Purse.GetBoost(BOOST_TYPE.Rocket), GameSetting.isUsingRocket, GameSetting.IsRunning));
    }

    /// <summary>
    /// Free time leaves the stock at 2. Of the 10 seconds given, 2.6 have passed at the first
    /// check, so the rocket still works. After 10 more the time is over, and the boost must end in
    /// the middle of the level.
    /// </summary>
    [Fact]
    public void A_boost_whose_time_runs_is_free_and_wears_off_during_the_level()
    {
        using var level = new RunningLevel(begins: false);
        Purse.AddBoostInfi(REWARD_TYPE.ROCKET_INFI, "", "", TYPE_ECONOMY.EARN, 10, raiseEvents: false);
        level.Run(1.1);
        level.Tap("Boost Rocket");
        level.Tap("Common/Play");
        level.Run(1.5);
        var nurse = NurseController.Instance.nurseMovement;
        // Taken while the rocket works, to be compared with the speed after it has worn off.
        var hurried = nurse._speedNurse;
        Assert.Equal((2, true), (Purse.GetBoost(BOOST_TYPE.Rocket), GameSetting.isUsingRocket));
        level.Run(10);
        Assert.Equal((2, false), (Purse.GetBoost(BOOST_TYPE.Rocket), GameSetting.isUsingRocket));
        Assert.True(nurse._speedNurse < hurried);
    }

    [Fact]
    public void A_boost_that_was_paid_for_works_on_when_a_time_that_began_later_has_run_out()
    {
        using var level = new RunningLevel(begins: false);
        level.Tap("Boost Rocket");
        level.Tap("Common/Play");
        level.Run(1.5);
        // The free time begins when the paid rocket is already at work. Its 5 seconds are over
        // after the 7 that follow, and their end must not switch off what was paid for from the
        // stock.
        Purse.AddBoostInfi(REWARD_TYPE.ROCKET_INFI, "", "", TYPE_ECONOMY.EARN, 5, raiseEvents: false);
        level.Run(7);
        Assert.Equal((false, true), (LevelBoost.All[0].IsFree, GameSetting.isUsingRocket));
    }

    /// <summary>
    /// No time passes between the two taps, so the rocket is tapped when the start is already under
    /// way. Whether 2 or none are owned, the stock must stay as it is, the boost must stay off and
    /// no window may be left open over the level.
    /// </summary>
    [Theory]
    [InlineData(2)]
    [InlineData(0)]
    public void A_boost_that_is_tapped_when_the_level_begins_comes_too_late(int owned)
    {
        using var level = new RunningLevel(begins: false);
        Purse.SetBoost(BOOST_TYPE.Rocket, "", "", owned, raiseEvents: true);
        level.Tap("Common/Play");
        level.Tap("Boost Rocket");
        level.Run(1.5);
        Assert.Equal((owned, false, true), (Purse.GetBoost(BOOST_TYPE.Rocket), GameSetting.isUsingRocket, GameSetting.IsRunning));
        Assert.Empty(UIController.Instance.OpenPopups);
    }

    [Fact]
    public void Without_a_life_no_level_begins()
    {
        using var level = new RunningLevel(begins: false);
        HeartController.SetNumHeart(0);
        level.Tap("Common/Play");
        level.Run(1);
        Assert.False(GameSetting.IsRunning);
        // The 6 gems pay for exactly one life, which leaves 0 gems and 1 life. Play is then tapped
        // a second time, since buying does not begin the level by itself.
        Purse.CurrentGem = 6;
        level.Tap("BuyHeart");
        level.Run(0.5);
        Assert.Equal((1, 0), (RunningLevel.Lives, Purse.CurrentGem));
        level.Tap("Common/Play");
        level.Run(1.5);
        Assert.True(GameSetting.IsRunning);
    }

    /// <summary>
    /// A rocket from an ad belongs to the coming level and does not enter the stock, so 2 are owned
    /// in each row. It works if the level is begun, and is gone if the screen is closed instead.
    /// </summary>
    [Theory]
    [InlineData(true, "Common/Play", 2, true)]
    [InlineData(true, "ui/close-white", 2, false)]
    [InlineData(false, "ui/close-white", 2, false)]
    public void A_boost_for_an_ad_comes_with_the_level(bool isWatched, string button, int owned, bool works)
    {
        using var level = new RunningLevel(begins: false);
        GameSetting._typeUser = TYPE_USER.IAA;
        GameSetting.CountGameLose = 3;
        Ads.Service = new AdsDouble(isWatched);
        // The kind of user, the 3 losses and the ad service must be in place before the screen
        // opens, so it is closed and opened again to offer the ad.
        SellectLevel.Instance!.OnHide(false);
        UIController.Instance.InitUISellectLevel();
        level.Run(0.5);
        level.Tap("SL_AdBoost");
        level.Run(0.5);
        level.Tap(button);
        level.Run(1.5);
        Assert.Equal((owned, works), (Purse.GetBoost(BOOST_TYPE.Rocket), GameSetting.isUsingRocket));
        // Neither closing the screen nor having just begun the level costs a life.
        Assert.Equal(5, RunningLevel.Lives);
    }

    [Fact]
    public void Whoever_looks_at_the_mission_of_the_week_keeps_what_he_has_chosen_for_the_level()
    {
        using var level = new RunningLevel(level: 30, begins: false);
        MissionFixture.Begin(week: 1);
        (GameSetting._typeUser, GameSetting.CountGameLose, Ads.Service) = (TYPE_USER.IAA, 3, new AdsDouble(isWatched: true));
        SellectLevel.Instance!.OnHide(false);
        UIController.Instance.InitUISellectLevel();
        level.Run(0.5);
        level.Tap("Boost DoctorSkill");
        level.Tap("SL_AdBoost");
        level.Run(0.5);
        level.Tap("Mission");
        level.Run(1);
        level.Press(Key.Back);
        level.Run(1);
        // The chosen DoctorSkill is flagged at once, but the rocket from the ad is not flagged
        // until the level begins. A false here therefore does not mean that it was lost on the way
        // to the mission and back.
        Assert.Equal((true, false), (GameSetting.isUsingDoctorSkill, GameSetting.isUsingRocket));
        level.Tap("Common/Play");
        level.Run(1.5);
        // Both work now. The rocket came from the ad and leaves its stock at 2, while the
        // DoctorSkill was taken from the stock, which falls to 1.
        Assert.Equal((true, true, 2, 1), (GameSetting.isUsingDoctorSkill, GameSetting.isUsingRocket, Purse.GetBoost(BOOST_TYPE.Rocket), Purse.GetBoost(BOOST_TYPE.DoctorSkill)));
    }

    [Theory]
    [InlineData(10, 2, 3)]
    [InlineData(0, 10, 2)]
    public void A_boost_is_bought_for_gems_and_nothing_without_them(int gems, int left, int owned)
    {
        using var level = new RunningLevel(begins: false);
        Purse.CurrentGem = gems;
        UIController.Instance.InitUIBuyBoost(BOOST_TYPE.Rocket, "Sellect_Level");
        level.Run(1);
        level.Tap("Common/Buy");
        level.Run(0.5);
        // Without gems the expected rest is 0 and `left` is not looked at. The row (10, 2, 3)
        // stands for a price of 8 and one more rocket, the row (0, 10, 2) for an unchanged stock.
        Assert.Equal((gems == 0 ? 0 : left, owned), (Purse.CurrentGem, Purse.GetBoost(BOOST_TYPE.Rocket)));
    }

    [Fact]
    public void The_whole_shop_can_open_over_the_card_of_one_boost()
    {
        using var level = new RunningLevel(begins: false);
        UIController.Instance.InitUIBuyBoost(BOOST_TYPE.Rocket, "Sellect_Level");
        // Called directly and before any time has passed, so the shop is asked for while the card
        // is still opening. Both must be there in the end.
        BuyBoostController.OnClickBtnStore();
        level.Run(1);
        Assert.Equal((true, true), (RunningLevel.IsOpen("Gameplay/UIBuyBoost"), StoreController.Instance.Exists()));
    }

    [Fact]
    public void Ads_watched_for_a_boost_are_kept_until_there_are_enough()
    {
        using var level = new RunningLevel(begins: false);
        (GameSetting._typeUser, Ads.Service, Purse.CurrentGem) = (TYPE_USER.IAA, new AdsDouble(isWatched: true), 0);
        // Sets the price in the shared table and keeps it for the sums below. At 15, one ad is not
        // enough for a player without gems, so the stock stays at 2.
        var price = ConnectDB.dictBooster[6].Price = 15;
        UIController.Instance.InitUIBuyBoost(BOOST_TYPE.Rocket, "Sellect_Level");
        level.Run(0.5);
        level.Tap("SL_AdBoost");
        level.Run(1);
        Assert.Equal(2, Purse.GetBoost(BOOST_TYPE.Rocket));
        level.Tap("ui/close-white");
        level.Run(0.5);

        // With nearly enough gems, one ad will do.
        Purse.CurrentGem = price - 1;
        // No second ad is tapped. The one watched before was kept, and with 14 of 15 gems it
        // covers the rest, so opening the card is enough to bring the reward.
        UIController.Instance.InitUIBuyBoost(BOOST_TYPE.Rocket, "Sellect_Level");
        level.Run(2);
        Assert.True(BoxRewardNomal.Instance.Exists());
        level.Tap("Common/Claim");
        level.Run(4);
        Assert.DoesNotContain(UIController.Instance.OpenPopups, static popup => popup.Get<BuyBoostController>() is not null);
        // The ad has paid for the rocket: one more is owned and the 14 gems are untouched. The
        // count of ads starts again at 0, so the same ad cannot pay twice.
        Assert.Equal((3, price - 1), (Purse.GetBoost(BOOST_TYPE.Rocket), Purse.CurrentGem));
        Assert.Equal(0, RunningLevel.Player.common.GetInt("CountAdsRocket"));
    }

    [Theory]
    [InlineData("Common/Buy", 2, true)]
    [InlineData("ui/close-white", 10, false)]
    public void A_boost_bought_during_a_level_works_at_once(string button, int gems, bool works)
    {
        using var level = new RunningLevel(level: 12);
        Purse.SetBoost(BOOST_TYPE.Freeze, "", "", 0, raiseEvents: true);
        Purse.CurrentGem = 10;
        level.Tap("Freeze");
        level.Run(1);
        // The level stands still while the card is open, and must run again whichever button
        // closes it.
        Assert.False(GameSetting.IsRunning);
        level.Tap(button);
        level.Run(0.5);
        // The stock is 0 in both rows. A bought Freeze is used up at once, for 10 - 2 = 8 gems,
        // and closing the card buys nothing.
        Assert.Equal((gems, 0), (Purse.CurrentGem, Purse.GetBoost(BOOST_TYPE.Freeze)));
        Assert.Equal((works, true), (GameSetting.isUsingFreeze, GameSetting.IsRunning));
    }
}
