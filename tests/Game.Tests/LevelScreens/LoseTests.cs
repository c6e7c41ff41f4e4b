/*
 * Follows a lost level through its costs and the ways on: trying again, watching an ad or using a
 * bought skip. Most tests begin a RunningLevel, end it with End(isWon: false) and then tap through
 * the lose screen, with Run between the steps so that screens can open and close. Lives, level and
 * coins are read from the game's shared state. The last test needs no running level and asks the
 * pack manager directly.
 */
namespace Lumaren.Game.Tests.LevelScreens;

public sealed class LoseTests
{
    private static DataWorldmap Map => RunningLevel.Map;

    private static DataModel Player => RunningLevel.Player;

    [Fact]
    public void A_lost_level_costs_one_life_and_is_tried_again_once()
    {
        using var level = new RunningLevel(level: 10);
        // Has to be set before the end, since the loss itself pays these coins out: the map holds
        // 30 right after End.
        GameController.coinAds = 30;
        // Kept to show later that trying again has put a new controller in its place.
        var ward = GameController.Instance;
        level.End(isWon: false);
        Assert.Equal((RunningLevel.MaxLives - 1, 30, 10), (RunningLevel.Lives, Map.CurrentCoin, Map.Level));
        Assert.Equal((1, 10), (GameSetting.CountGameLose, GameSetting.LevelStreakLose));

        level.Run(3);
        level.Tap("GameLose/TryAgain");
        // Going back twice while the level is already being left must neither cost another life
        // nor start anything else.
        level.Press(Key.Back);
        level.Press(Key.Back);
        // The coins of the ad find their counter, though it gets dark by then.
        level.Run(1.9);
        Assert.True(TopbarMapController.Instance!.groupCoin.ActiveInScene);
        level.Run(1.1);
        Assert.NotEqual(ward, GameController.Instance);
        Assert.Null(GameLoseController.Instance);
        level.PassUpgrades();
        level.Tap("Common/Play");
        level.Run(1.5);
        Assert.True(GameSetting.IsRunning);
        Assert.Equal((RunningLevel.MaxLives - 1, 30), (RunningLevel.Lives, Map.CurrentCoin));
    }

    [Fact]
    public void The_pack_beside_the_ways_on_is_gone_as_soon_as_the_player_leaves()
    {
        using var level = new RunningLevel(level: 10);
        level.End(isWon: false);
        Assert.True(HasPack());
        level.Tap("GameLose/TryAgain");
        // No time has run since the tap, so the lose screen is still there while its pack is
        // already hidden.
        Assert.Equal((true, false), (GameLoseController.Instance.Exists(), HasPack()));

        static bool HasPack() => GameLoseController.Instance!.Object.Find("Pack") is { ActiveInScene: true };
    }

    [Fact]
    public void Three_losses_of_a_level_are_one_streak()
    {
        using var level = new RunningLevel(level: 12);
        for (var i = 0; i < 3; i++)
        {
            // Every round ends in a level that runs again, which the next End needs.
            level.End(isWon: false);
            level.Run(3);
            level.Tap("GameLose/TryAgain");
            level.Run(3);
            level.PassUpgrades();
            level.Tap("Common/Play");
            level.Run(1.5);
        }
        Assert.Equal((3, 1, 3), (GameSetting.streakLoseDontGiveUp1, GameSetting.streakLoseDontGiveUp2, GameSetting.CountGameLose));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    [InlineData(null)]
    public void Only_an_ad_that_was_watched_passes_the_level(bool? isWatched)
    {
        using var level = new RunningLevel(level: 15);
        // The double answers twice, so a watched ad must still lead to level 16 with 5 lives,
        // once. False and null both leave the loss as it was: 4 lives and level 15.
        Ads.Service = new AdsDouble(isWatched);
        GameController.coinAds = 30;
        level.End(isWon: false);
        level.Run(3);
        level.Tap("Gamelose_Bubble_SkipbyAds");
        level.Run(1);
        var isPassed = isWatched == true;
        Assert.Equal((isPassed ? 5 : 4, isPassed ? 16 : 15, 30), (RunningLevel.Lives, Map.Level, Map.CurrentCoin));
        Assert.Equal(isPassed ? 0 : 1, GameSetting.CountGameLose);
        Assert.Equal((isPassed, !isPassed), (GameWinController.Instance.Exists(), GameLoseController.Instance.Exists()));
        if (!isPassed)
        {
            level.Tap("GameLose/TryAgain");
            level.Run(3);
            level.PassUpgrades();
        }
    }

    [Theory]
    [InlineData(5, 5)]
    [InlineData(0, 0)]
    public void A_bought_skip_passes_the_level_and_gives_back_the_life_that_the_loss_took(int lives, int left)
    {
        using var level = new RunningLevel(level: 15);
        HeartController.SetNumHeart(lives);
        Player.iap.SetInt("RewardSkip", 2);
        level.End(isWon: false);
        level.Run(3);
        level.Tap("GameLose/Skip");
        level.Run(1);
        // With 5 lives the loss takes one and the skip returns it. With 0 there was none to take,
        // so none is given back. One of the two skips is used up either way.
        Assert.Equal((left, 16, 1, 0), (RunningLevel.Lives, Map.Level, Player.iap.GetInt("RewardSkip"), Map.CurrentCoin));
    }

    [Theory]
    [InlineData(218, 3)]
    [InlineData(219, 2)]
    [InlineData(220, 1)]
    [InlineData(221, null)]
    public void Nobody_is_sold_more_passes_than_there_are_levels(int level, int? passes)
    {
        using var game = HeadlessGame.Start();
        DataManager.Instance.GetDataWorldmap(1).Level = level;
        SaveMePackManager.IDPack = 3;
        // The pack holds up to three passes and shrinks near the end: 3 at level 218, 1 at 220. At
        // 221 nothing is left to sell, which arrives here as null.
        Assert.Equal(passes, SaveMePackManager.data?.Rewards.Single(static reward => reward.type == (int)REWARD_TYPE.SKIP_LEVEL).quantity);
    }
}
