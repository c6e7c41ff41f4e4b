/*
 * Tests ads that pay a reward and ads that interrupt between levels, with VillageAds as the
 * service. The test class is created anew for each case: it starts a headless game, then sets the
 * service, and disposes the game afterwards. An ad runs on game time, so the seconds a test lets
 * pass decide which button it can tap.
 */
namespace Lumaren.Game.Tests.Services;

public sealed class AdTests : IDisposable
{
    private readonly HeadlessGame _game = HeadlessGame.Start();
    private readonly VillageAds _ads = new();

    public AdTests() => Ads.Service = _ads;

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(1, "ui/close-white", "missed")]
    [InlineData(6, "Common/Claim", "watched")]
    public void Only_an_ad_that_was_watched_to_its_end_pays(double seconds, string button, string expected)
    {
        // Answers are appended, so one that came twice would show as watchedwatched.
        var result = "";
        Ads.Watch(UIController.Instance, "life", "map", () => result += "watched", () => result += "missed");
        _game.Run(seconds);
        _game.Tap(button);
        _game.Run(0.5);
        Assert.Equal(expected, result);
        Assert.Null(World.Find<AdCard>());
        ConfigAdsInter.TimeDelayAdsInter = 120;
        Assert.False(ConfigAdsInter.CheckTimeAdsGame());
    }

    [Fact]
    public void Who_claims_with_two_clicks_closes_nothing_that_lies_behind()
    {
        UIController.Instance.InitUILoginFB();
        _game.Run(1);
        var isPaid = false;
        Ads.Watch(LoginFBController.Instance!, "life", "map", () => isPaid = true);
        _game.Run(6);
        // The place is remembered because the button is gone after the first click, and the second
        // has to land on the same spot.
        var claim = _game.PlaceOf("Common/Claim");
        _game.TapAt(claim);
        _game.Run(0.05);
        _game.TapAt(claim);
        _game.Run(0.5);
        Assert.Equal((true, null), (isPaid, World.Find<AdCard>()));
        // The same spot does close the login window once the ad is gone, which proves that the
        // second click could have done so.
        _game.TapAt(claim);
        _game.Run(0.5);
        Assert.Null(LoginFBController.Instance);
    }

    [Fact]
    public void An_ad_silences_the_map_also_after_a_lost_level()
    {
        GameSetting.GetCurrentSceneMap();
        _game.World.Scenes.Load(GameSetting.CurrentSceneMap);
        _game.Run(1);
        AudioManager.Instance.PlaySoundGameLose();
        AudioManager.Instance.PlayMusicMap();
        Ads.Watch(UIController.Instance, "life", "map", static () => { });
        _game.Run(6);
        Assert.False(Sounds.Find("Music_map")!.IsPlaying);
        _game.Tap("Common/Claim");
        // The music is back with the tap itself; no time runs in between.
        Assert.True(Sounds.Find("Music_map")!.IsPlaying);
    }

    [Fact]
    public void Without_ads_the_player_is_told_so()
    {
        _ads.Fails = true;
        Ads.Watch(UIController.Instance, "life", "map", () => Assert.Fail("Nobody has watched anything."));
        Assert.NotNull(World.Find<UIWarningNoAds>());
        _game.Run(1);
        Assert.False(Ads.IsReady);
        Assert.Null(World.Find<AdCard>());
    }

    /// <summary>
    /// From level 10 in steps of 3 come 10, 13 and 16. An interval of 0 means a single ad at level
    /// 10 and must not end in a division by zero.
    /// </summary>
    [Theory]
    [InlineData(3, new[] { 10, 13, 16 })]
    [InlineData(0, new[] { 10 })]
    [InlineData(1, new[] { 10, 11, 12, 13, 14, 15, 16 })]
    public void Ads_interrupt_at_their_first_level_and_then_every_so_many(int every, int[] expected)
    {
        (ConfigAdsInter.StateAdsGamewin, ConfigAdsInter.LevelUnlockAdsGamewin, ConfigAdsInter.Trequency_Gamewin) = (1, 10, every);
        Assert.Equal(expected, Enumerable.Range(1, 16).Where(ConfigAdsInter.CheckShowAdsInterGamewin));
    }

    [Fact]
    public void An_ad_between_scenes_can_be_closed_after_two_seconds_and_is_not_followed_by_another_for_a_while()
    {
        (ConfigAdsInter.StateAdsGamelose, ConfigAdsInter.LevelUnlockAdsGamelose, ConfigAdsInter.TimeDelayAdsInter) = (1, 1, 120);
        Ads.Interrupt("lose", ConfigAdsInter.CheckShowAdsInterGamelose);
        _game.Run(1.5);
        Assert.Throws<InvalidOperationException>(() => _game.Tap("ui/close-white"));
        _game.Run(1);
        _game.Tap("ui/close-white");
        // 115 seconds after closing, the delay of 120 is not over yet; the 5 seconds below
        // complete it.
        _game.Run(115);
        Assert.Null(World.Find<AdCard>());
        Assert.False(ConfigAdsInter.CheckShowAdsInterGamelose(1));
        _game.Run(5);
        Assert.True(ConfigAdsInter.CheckShowAdsInterGamelose(1));
        // Whoever has bought off the ads is spared, even though the delay has passed.
        DataManager.GetDataModel().iap.SetInt("No_ads", 1);
        Assert.False(ConfigAdsInter.CheckShowAdsInterGamelose(1));
    }
}
