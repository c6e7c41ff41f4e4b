/*
 * Ends levels as won and follows what the win pays, what the results screen shows and offers, and
 * how the player gets from there to the map. `End` books the win, about 7 seconds of game time let
 * the results appear, and a tap on a button leads on through chest, ad or curtain. Settings such
 * as the factor of an ad or the kind of play are static and are set before `End`. The last two
 * tests need no level and draw the contents of chests directly.
 */
using Lumaren.Game.Tests.Services;

namespace Lumaren.Game.Tests.LevelScreens;

public sealed class WinTests
{
    /// <summary>
    /// Like Player below, looked up at each use, so a check sees the progress as it stands at that
    /// moment.
    /// </summary>
    private static DataWorldmap Map => RunningLevel.Map;

    private static DataModel Player => RunningLevel.Player;

    [Fact]
    public void A_won_level_pays_and_counts_once_and_leads_to_the_map()
    {
        using var level = new RunningLevel(level: 10);
        (Map.CurrentCoin, Map.LoseStreak, GameSetting.CountGameLose) = (1000, 2, 2);
        (Player.currency.CurrentGem, Map.TotalKeys, Map.TotalCard) = (5, 1, 1);
        (GameSetting.rewardGem, GameSetting.collectedKey, GameController.coinAds) = (2, 2, 30);
        // No time passes before the next check. Coins are 1000 + 120 for the level + 30 from
        // coinAds = 1150, gems 5 + 2 = 7, keys 1 + 2 = 3, cards 1 + 1 = 2, and level 10 becomes
        // 11.
        level.End(isWon: true);

        // All is stored before anything is shown.
        Assert.Equal((1150, 11, 7, 3, 2), (Map.CurrentCoin, Map.Level, Player.currency.CurrentGem, Map.TotalKeys, Map.TotalCard));
        Assert.Equal((0, 0), (Map.LoseStreak, GameSetting.CountGameLose));

        level.Run(7);
        level.Tap("Common/Continue");
        // Back follows Continue at once, as a second wish to leave. It must neither pay again nor
        // count another level, so the numbers on the map are those from before.
        level.Press(Key.Back);
        level.Run(12);
        Assert.True(GameUtils.InSceneMap());
        Assert.Null(GameWinController.Instance);
        Assert.Equal((1150, 11, 3), (Map.CurrentCoin, Map.Level, Map.TotalKeys));
        Assert.Equal(RunningLevel.MaxLives, RunningLevel.Lives);
    }

    [Theory]
    [InlineData(PlayKind.Level, 0)]
    [InlineData(PlayKind.Level, 2)]
    [InlineData(PlayKind.Endless, 0)]
    [InlineData(PlayKind.Survival, 0)]
    public void All_that_was_won_is_counted_before_the_curtain_falls(int kind, int keys)
    {
        using var level = new RunningLevel();
        // The bar with the coins, gems and cards has to be there, since its labels are what this
        // test reads.
        TopbarManager.Instance.ShowTopbarMap();
        (GameSetting.ModeGameplay, GameSetting.collectedKey, GameSetting.rewardGem) = (kind, keys, 2);
        (GameSetting.isAddCoinGemMinigame, GameSetting.rewardCoinMinigameEndLess1, GameSetting.rewardGemMinigameEndLess) = (3, 300, 2);
        level.End(isWon: true);
        level.Run(8);
        level.Tap("Common/Continue");
        var bar = TopbarMapController.Instance!;
        // Right after the tap the label still shows an older number. Without this check the test
        // would also pass if nothing were counted up.
        Assert.NotEqual(Words.Number(Map.CurrentCoin), bar.groupCoin.Label.Text);
        // Goes on by one sixtieth of a second at a time, so that the labels are read as soon as
        // the curtain exists and not some time after it.
        while (!LoadingController.Instance.Exists())
        {
            level.Run(1 / 60.0);
        }
        Assert.Equal(
            (Words.Number(Map.CurrentCoin), Words.Number(Player.currency.CurrentGem), Words.Number(Map.TotalCard)),
            (bar.groupCoin.Label.Text, bar.groupGem.Label.Text, bar.groupCard.Label.Text));
    }

    /// <summary>A rush that has brought less than its first mark has no star, and only levels tell what the player has now.</summary>
    [Theory]
    [InlineData(PlayKind.Level, 1, 2, true)]
    [InlineData(PlayKind.Endless, 0, 3, true)]
    [InlineData(PlayKind.Rush, 0, 0, false)]
    [InlineData(PlayKind.Rush, 2, 2, false)]
    [InlineData(PlayKind.Rush, 7, 3, false)]
    [InlineData(PlayKind.Survival, 1, 1, false)]
    public void Each_mark_has_its_star(int kind, int reached, int stars, bool isBalanceTold)
    {
        using var level = new RunningLevel();
        var diary = new Diary();
        (GameSetting.ModeGameplay, Analytics.Service) = (kind, diary);
        // One number goes into all three counters, so a row holds whichever of them its kind of
        // play looks at. In a rush, 0 gives no star, 2 give two and 7 give three.
        GameSetting.collectedKey = GameSetting.ControlPlus = GameSetting.isAddCoinGemMinigame = reached;
        level.End(isWon: true);
        level.Run(7);
        Assert.Equal(stars, GameWinController.Instance!.stars.Count(static star => star.Image.Picture == Pictures.Get("results/star")));
        // Forgets what the win itself has reported, so that what is found below was told on going
        // on.
        diary.Clear();
        level.Tap("Common/Continue");
        Assert.Equal(isBalanceTold, diary.ContainsKey("CoinEconomy") && diary.ContainsKey("GemEconomy"));
    }

    [Theory]
    [InlineData(1, "TutorialGamewin", 1280)]
    [InlineData(2, "TutorialGamewin2", 1280)]
    [InlineData(1, "TutorialGamewin", 960)]
    public void The_first_wins_explain_themselves_beside_the_button_that_goes_on(int number, string lesson, int width)
    {
        using var level = new RunningLevel(number);
        level.Game.World.Resize(width, 720);
        // The table of lessons and the mark for this one must be set before the level ends,
        // because the results screen is where the lesson starts.
        TutorialManage.TutorialMap = TableReader.Read<List<DataTutorialMap>>("TutorialsMap");
        TutorialManage.SetTutorial(lesson, 0);
        level.End(isWon: true);
        level.Run(8);
        var note = (Box)TutorialManage.Instance!.tutorialConversation.objBubbleDeco.Children[0];
        var button = (Box)GameWinController.Instance!.btnContinue.Object;
        Assert.True(TutorialManage.Instance.tutorialConversation.Object.ActiveInScene);
        Assert.True(RightOf(note) < LeftOf(button), $"{RightOf(note)} reaches {LeftOf(button)}");
        // The bubble must not be pushed out of the window on its way to the left of the button.
        // The width is in window pixels, so the edge is converted by the camera first.
        Assert.InRange(level.Game.World.Camera.ToWindow(new(LeftOf(note), 0)).X, 0, width);

        // An area is given in the box's own coordinates. The matrix brings both edges into one
        // common space, where they can be compared whatever the boxes hang on.
        static float LeftOf(Box box) => Vector2.Transform(new(box.Area.Left, 0), box.Matrix).X;
        static float RightOf(Box box) => Vector2.Transform(new(box.Area.Right, 0), box.Matrix).X;
    }

    /// <summary>
    /// Level 41 lies beyond the 40 of the first hospital. A win there pays 60 coins and a key but
    /// leaves the level at 41.
    /// </summary>
    [Fact]
    public void After_the_last_level_a_hospital_goes_on_without_end()
    {
        using var level = new RunningLevel(level: 41);
        var patients = GameSetting.Cus;
        GameSetting.rewardGem = 0;
        level.End(isWon: true);
        Assert.Equal((60, 41, 1), (Map.CurrentCoin, Map.Level, Map.TotalKeys));

        // The first load after the win brings the next endless level with one more patient. The
        // second load follows no win, so the number of patients must stay the same.
        UIController.LoadLevel();
        Assert.Equal((1, 2), (GameSetting.ModeGameplay, GameSetting.LvEndLessNew));
        Assert.Equal(patients + 1, GameSetting.Cus);
        UIController.LoadLevel();
        Assert.Equal(patients + 1, GameSetting.Cus);
    }

    [Fact]
    public void Enough_keys_open_a_chest_before_the_map()
    {
        using var level = new RunningLevel();
        (Map.TotalKeys, GameSetting.collectedKey) = (5, 1);
        level.End(isWon: true);
        level.Run(7);
        level.Tap("Common/Continue");
        level.Run(6);
        Assert.True(BoxReward2020.Instance.Exists());
        Assert.Equal(0, Map.TotalKeys);
        level.Run(5);
        // Back is pressed while the chest is open, and the way on must still work afterwards. The
        // button's action is called directly, without a tap on the screen.
        level.Press(Key.Back);
        BoxReward2020.Instance!.btnTapToContinue.Clicked!();
        level.Run(7);
        Assert.True(GameUtils.InSceneMap());
    }

    /// <summary>
    /// The level pays 120, and a watched ad with factor 2 makes it 240. A factor of 0.5 must not
    /// take coins away, so 120 stay. The same holds if the ad is not watched, or if its outcome is
    /// null.
    /// </summary>
    [Theory]
    [InlineData(true, 2, 240)]
    [InlineData(true, 0.5, 120)]
    [InlineData(false, 2, 120)]
    [InlineData(null, 2, 120)]
    public void An_ad_multiplies_the_coins_and_the_player_can_always_go_on(bool? isWatched, float factor, int coins)
    {
        using var level = new RunningLevel();
        Ads.Service = new AdsDouble(isWatched);
        GameConfigManager.Instance.tableConfigBoxReward.GameWin.Index = factor;
        level.End(isWon: true);
        level.Run(7);
        level.Tap("txtAdsGamewin");
        level.Run(1);
        Assert.Equal(coins, Map.CurrentCoin);
        // Counts the watched ad even if its factor added nothing.
        Assert.Equal(isWatched == true ? 1 : 0, Player.common.GetInt("gamewin_ads_count"));
        level.Tap("Common/Continue");
        level.Run(12);
        Assert.True(GameUtils.InSceneMap());
        Assert.Equal(coins, Map.CurrentCoin);
    }

    [Theory]
    [InlineData(2.05, false)]
    [InlineData(8, true)]
    public void An_ad_lies_above_the_curtain_and_the_map_waits_behind_it_before_it_shows_what_is_new(double secondsWatched, bool isBehind)
    {
        using var level = new RunningLevel();
        Ads.Service = new VillageAds();
        (ConfigAdsInter.StateAdsGamewin, ConfigAdsInter.LevelUnlockAdsGamewin, ConfigAdsInter.Trequency_Gamewin) = (1, 1, 1);
        level.End(isWon: true);
        level.Run(7);
        level.Tap("Common/Continue");
        // The ad comes some time after Continue, so the time watched is measured from the moment
        // it shows.
        while (!Ads.IsShowing)
        {
            level.Run(0.1);
        }
        level.Run(secondsWatched);
        // After 2.05 seconds the map is not yet there, after 8 it is loaded behind the ad. In both
        // cases it must hold back its own windows as long as the ad is open.
        Assert.Equal((isBehind, false), (GameUtils.InSceneMap(), GameSetting.isCheckAutoShowPopup));
        level.Tap("ui/close-white");
        level.Run(0.4);
        Assert.False(Ads.IsShowing);
        // A map that is already there needs no more than a second in all. Otherwise it has yet to
        // be loaded, which takes longer.
        level.Run(isBehind ? 0.5 : 3);
        level.Run(0.5);
        Assert.True(GameSetting.isCheckAutoShowPopup);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    [InlineData(null)]
    public void The_lucky_pointer_multiplies_by_the_field_it_stops_on(bool? isWatched)
    {
        using var level = new RunningLevel();
        var config = GameConfigManager.Instance.tableGameConfig;
        (config.ControlGameWin_ABTest, config.ListBonusReward1) = (1, [2, 3, 2]);
        var diary = new Services.Diary();
        Analytics.Service = diary;
        Ads.Service = new AdsDouble(isWatched);
        level.End(isWon: true);
        level.Run(7);
        level.Tap("GameWin/Lucky");
        level.Run(1.2);
        var factor = GameWinController.Instance!.lucky.Value;
        Assert.InRange(factor, 2, 3);
        // The fields hold 2 or 3, so a watched ad makes 240 or 360 of the 120 coins. Otherwise the
        // 120 stay.
        Assert.Equal(isWatched == true ? 120 * factor : 120, Map.CurrentCoin);
        if (isWatched == true)
        {
            // The pointer is told of besides the ad.
            Assert.StartsWith("Location AdsGamewin, TotalAds 2", diary["CompleteAdsReward"], StringComparison.Ordinal);
        }
        else
        {
            // Without a watched ad the pointer must stay on its field, and the player goes on with
            // a button. After a watched one the way to the map needs no tap.
            level.Run(1);
            Assert.Equal(factor, GameWinController.Instance!.lucky.Value);
            level.Tap("GameWin/NoThanks");
        }
        level.Run(12);
        Assert.True(GameUtils.InSceneMap());
    }

    [Fact]
    public void Reports_tell_what_an_ad_adds_to_the_level_from_what_it_adds_to_the_bonus()
    {
        using var level = new RunningLevel();
        var diary = new Services.Diary();
        (Analytics.Service, Ads.Service, GameController.coinAds) = (diary, new AdsDouble(isWatched: true), 30);
        (GameConfigManager.Instance.tableGameConfig.ControlGameWin_ABTest, GameConfigManager.Instance.tableConfigBoxReward.GameWin.Index) = (0, 3);
        level.End(isWon: true);
        level.Run(7);
        level.Tap("txtAdsGamewin");
        level.Run(1);
        Assert.Equal(3 * (120 + 30), Map.CurrentCoin);
        // The ad triples 120 + 30 = 150 to 450, booked in two parts. The bonus adds 60, from 150
        // to 210, and the level adds 240, from 210 to 450. The entry read here must hold the
        // level's part alone.
        Assert.StartsWith("ChangeType Reward_AdsGamewin, Type ADS, Definition Reward_AdsGamewin, ValueBefor 210, ValueAfter 450, ValueChange 240", diary["CoinChange"], StringComparison.Ordinal);
    }

    [Fact]
    public void Whoever_goes_on_while_the_pointer_stops_sees_no_ad()
    {
        using var level = new RunningLevel();
        var ads = new AdsDouble(isWatched: true);
        (Ads.Service, GameConfigManager.Instance.tableGameConfig.ControlGameWin_ABTest) = (ads, 1);
        level.End(isWon: true);
        level.Run(7);
        level.Tap("GameWin/Lucky");
        // Shorter than the pointer needs to stop. Going on now must call off the ad that would
        // follow, so none is asked for and the 120 coins stay as they are.
        level.Run(0.3);
        level.Tap("GameWin/NoThanks");
        level.Run(12);
        Assert.True(GameUtils.InSceneMap());
        Assert.Equal((0, 120), (ads.Asked, Map.CurrentCoin));
    }

    [Fact]
    public void The_first_chest_holds_the_same_for_everybody_and_no_other_does_after_signing_out()
    {
        using var game = HeadlessGame.Start();
        GameConfigManager.Instance.tableRewardConfig.KeyReward = [new() { Coin = 250, Boost = 1 }, new() { Gem = 5 }];
        Map.Level = 1;
        Assert.Equal((int)REWARD_TYPE.COIN, Assert.Single(KeyReward.Draw()).type);
        BoxGoals.SpendKeys();
        // Clears the mark in the preferences, as signing out would. The keys spent before must be
        // enough to tell that the first chest is gone, so the second draw gives gems and not the
        // coins again.
        Preferences.SetText("FirstTimeClaimGift", "");
        Assert.Equal((int)REWARD_TYPE.GEM, Assert.Single(KeyReward.Draw()).type);
    }

    [Fact]
    public void A_chest_holds_only_what_the_player_can_use()
    {
        using var game = HeadlessGame.Start();
        Map.Level = 1;
        var table = GameConfigManager.Instance.tableRewardConfig;
        table.KeyReward = [new() { Coin = 10 }, new() { Boost = 3 }];
        // Marks the first chest as taken, so that the draws below come from the table.
        Preferences.SetText("FirstTimeClaimGift", "OK");
        // Two entries are in the table, and a single draw could hit the coins by chance.
        for (var i = 0; i < 20; i++)
        {
            Assert.Equal((int)REWARD_TYPE.COIN, Assert.Single(KeyReward.Draw()).type);
        }
        // If nothing in the table can be used at level 1, the chest is empty. At level 11 the same
        // entry gives three boosts, each of another kind.
        table.KeyReward = [new() { Boost = 3 }];
        Assert.Empty(KeyReward.Draw());
        Map.Level = 11;
        Assert.Equal(3, KeyReward.Draw().Select(static reward => reward.type).Distinct().Count());
    }
}
