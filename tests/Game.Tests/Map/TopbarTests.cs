/*
 * Checks the counters on the top bar: what they show, when rewards reach them, and which of them
 * are seen over which popup. The constructor starts a game and shows the bar of the map; the tests
 * then open and close popups through UIController and read the bar. Popups lie on a stack, and the
 * bar follows the one on top, in its groups as well as in its drawing order. Many checks depend on
 * the time run before them, since rewards fly for a while before they count.
 */
namespace Lumaren.Game.Tests.Map;

public sealed class TopbarTests : IDisposable
{
    private readonly HeadlessGame _game = HeadlessGame.Start();

    public TopbarTests()
    {
        TopbarManager.Instance.ShowTopbarMap();
        _game.Run(1);
    }

    public void Dispose() => _game.Dispose();

    private static TopbarMapController Bar => TopbarMapController.Instance!;

    private static DataCurrency Purse => DataManager.GetDataModel().currency;

    private static int BarOrder => Bar.Object.Get<Canvas>()!.Order;

    [Fact]
    public void Counters_follow_when_the_rewards_land()
    {
        GameRewardItem[] rewards =
        [
            GameRewardItem.CreateNew(REWARD_TYPE.COIN, 1200),
            GameRewardItem.CreateNew(REWARD_TYPE.GEM, 7),
            GameRewardItem.CreateNew(REWARD_TYPE.INFINITY_HEART, 3600),
            GameRewardItem.CreateNew(REWARD_TYPE.INFINITY_HEART, 1800),
        ];
        var gems = Purse.CurrentGem;
        // Saved without events, so the counters do not hear of the gain and keep their old figures
        // until the player claims it.
        GameUtils.SaveListGameRewardItem(rewards, "", TYPE_ECONOMY.EARN, "", raiseEvents: false);
        UIController.Instance.InitUIIAPReward(popup => popup.SetReward(rewards, isShowTxt: false));
        _game.Run(2);
        Assert.Equal((0, gems), (Bar.groupCoin.Number, Bar.groupGem.Number));
        // Endless time does not run yet while the rewards wait to be claimed.
        Assert.Equal(0, HeartController.GetTotalTimeRemainInfinity());
        _game.Tap("Common/Claim");
        _game.Run(6);
        Assert.Equal(("1,200", gems + 7), (Bar.groupCoin.Label.Text, Bar.groupGem.Number));
        // 3600 + 1800 = 5400 s, less the few seconds that have passed since they landed.
        Assert.InRange(HeartController.GetTotalTimeRemainInfinity(), 5390, 5400);
        Assert.Null(IAPRewardController.Instance);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Counters_group_their_figures_as_the_language_does_also_if_they_are_hidden_when_it_is_chosen(bool isHidden)
    {
        Purse.TotalSmiles = 3;
        Bar.UpdateSmile();
        var smiles = Bar.groupSmile.Label.Text;
        // Sets the figure on the counter alone, large enough to need a separator: 12,480 in
        // English, 12.480 in German.
        Bar.groupCoin.Show(12480);
        Assert.Equal("12,480", Bar.groupCoin.Label.Text);
        if (isHidden)
        {
            // A hidden counter must catch up too, when ResetDefault brings the bar back.
            TopbarManager.Instance.HideTopbarMap();
        }
        Words.Language = "de";
        EventDispatcher.instance.Dispatch(EventName.ChangeLanguage);
        TopbarManager.Instance.ResetDefault();
        Assert.Equal(("12.480", smiles), (Bar.groupCoin.Label.Text, Bar.groupSmile.Label.Text));
    }

    [Fact]
    public void What_has_no_counter_is_heard_when_it_lands_on_the_gift()
    {
        EffectController.Instance.CollectRewards(REWARD_TYPE.ROCKET, default, null);
        _game.Run(0.2);
        Assert.False(IsHeard());
        // Goes frame by frame for up to 3 s, so that a short sound is not missed between two
        // looks.
        for (var frames = 0; frames < 180 && !IsHeard(); frames++)
        {
            _game.Run(1 / 60.0);
        }
        Assert.True(IsHeard());

        static bool IsHeard() => Sounds.Find("Fly_item_topbar")!.IsPlaying;
    }

    [Fact]
    public void Each_popup_gives_back_the_counters_that_it_showed()
    {
        var screens = UIController.Instance;
        screens.InitUIIAPReward(static popup => popup.SetRewardTypeAndQuantity(REWARD_TYPE.GEM, 1));
        _game.Run(2);
        screens.InitUIRewardNormal(static popup => popup.SetReward([GameRewardItem.CreateNew(REWARD_TYPE.COIN, 1)], ""), null);
        _game.Run(2);
        // The bar lies 5 above the popup whose counters it shows.
        Assert.Equal(screens.currentPopup!.Get<Canvas>()!.Order + 5, BarOrder);
        screens.InitUISetting();
        // The settings show no counters, so the bar drops below them at once.
        Assert.True(BarOrder < screens.currentPopup.Get<Canvas>()!.Order);

        _game.Run(1);
        screens.CloseCurrentPopup();
        Assert.Equal((true, false), Shown());
        // Its coin has to land before the popup below gets its counters and its order back, hence
        // the 6 s.
        screens.CloseCurrentPopup();
        _game.Run(6);
        Assert.Null(BoxRewardNomal.Instance);
        Assert.Equal((true, false), Shown());
        Assert.True(BarOrder > screens.currentPopup.Get<Canvas>()!.Order);
        screens.CloseCurrentPopup();
        _game.Run(6);
        // With no popup left, the bar is that of the map again: smiles, no boosts, order 0.
        Assert.Equal((false, true), Shown());
        Assert.Equal(0, BarOrder);

        static (bool, bool) Shown() => (Bar.groupBoost.ActiveInScene, Bar.groupSmile.ActiveInScene);
    }

    [Fact]
    public void Counters_go_with_their_popup_however_it_goes()
    {
        var screens = UIController.Instance;
        screens.InitUIIAPReward(static popup => popup.SetRewardTypeAndQuantity(REWARD_TYPE.GEM, 1));
        var rewards = screens.currentPopup!;
        _game.Run(1);

        // One that showed none takes none away.
        screens.InitUISetting();
        screens.currentPopup!.Get<PopWindowsBase>()!.OnHide(true);
        Assert.True(Bar.groupBoost.ActiveInScene);

        // Those below the newest popup leave its counters alone, and are not left behind.
        screens.InitUILostHeart();
        // The older popup goes while a newer one shows the hearts, so the hearts must stay.
        rewards.Destroy();
        _game.Run(0.1);
        Assert.Equal((true, false), (Bar.groupHeart.ActiveInScene, Bar.groupBoost.ActiveInScene));
        screens.currentPopup!.Destroy();
        _game.Run(0.1);
        // The bar goes straight back to the map. Had the destroyed popup left its entry behind,
        // the boosts would show here.
        Assert.True(Bar.groupSmile.ActiveInScene);
    }

    [Fact]
    public void A_level_has_counters_of_its_own()
    {
        TopbarManager.Instance.ShowTopbarCustom(new(blockClick: true) { showCoin = true }, addToLists: true, updateCoinGem: true);
        _game.World.Scenes.Add("SceneGameplay", static () => new SceneObject("Ward"));
        _game.World.Scenes.Load("SceneGameplay");
        _game.Run(0.1);
        // Loading the level drops the coins that were asked for on the map.
        Assert.False(Bar.groupCoin.ActiveInScene);
        TopbarManager.Instance.ShowTopbarCustom(new(blockClick: true) { showCoin = true }, addToLists: true, updateCoinGem: true);
        Assert.True(Bar.groupCoin.ActiveInScene);
        // In a level the coins show when asked for, but the next update goes back to the level's
        // own state, which has none.
        TopbarManager.Instance.UpdateTopBarState();
        Assert.False(Bar.groupCoin.ActiveInScene);
    }

    [Fact]
    public void The_gem_counter_tells_when_the_shop_has_a_gem_for_nothing()
    {
        Assert.Equal("Free", Bar.txtFree.Label.Text);
        // Starts the waiting time by hand, so the label has to change from Free to the time left.
        new OfferTime("TimeCountDownFreeGem").Start(GameConfigManager.Instance.tableStore.FreeGem[0].Time);
        _game.Run(1);
        Assert.Equal(GameUtils.GetTimeStringUIMap(FreeGemTile.SecondsLeft), Bar.txtFree.Label.Text);
        GameConfigManager.Instance.tableGameConfig.ShowFreeGem = 0;
        _game.Run(1);
        Assert.False(Bar.txtFree.Active);
    }

    [Fact]
    public void All_of_a_counter_leads_to_more_and_neither_it_nor_a_title_lets_taps_through_to_what_closes_a_window()
    {
        var screens = UIController.Instance;
        screens.InitUILostHeart();
        _game.Run(1);
        var popup = screens.currentPopup!;
        // A tap on the counter or the title must not fall through to the area that closes the
        // popup.
        Tap(Bar.groupCoin.Icon);
        var title = (Box)popup.Find("Ribbon")!;
        // The point is given in the title's own space, so it goes through the title's matrix to
        // the world and from there to the window.
        _game.TapAt(_game.World.Camera.ToWindow(Vector2.Transform(new(0, title.Area.Top - 5), title.Matrix)));
        _game.Run(1);
        Assert.True(popup.Exists());

        screens.CloseCurrentPopup();
        _game.Run(1);
        // With no popup open the same tap on the icon leads to the shop.
        Tap(Bar.groupCoin.Icon);
        Assert.NotNull(StoreController.Instance);

        void Tap(SceneObject thing) => _game.TapAt(_game.World.Camera.ToWindow(thing.Position));
    }

    [Fact]
    public void Hundreds_of_smiles_stand_beside_their_bar()
    {
        (Purse.TotalSmiles, Purse.currentStepSmile) = (123, 89);
        Bar.UpdateSmile();
        var (number, bar) = (Bar.groupSmile.Label, (Box)Bar.groupSmile.Find("Progress")!);
        // The right end of the number, its start plus the width of its text, must not reach the
        // start of the bar, even with three digits.
        Assert.InRange(((Box)number.Object).At.X + number.ContentSize.X, 0, bar.At.X);
    }

    [Fact]
    public void A_counter_tells_what_it_counts_until_the_next_tap()
    {
        Purse.TotalSmiles = BoxGoals.Smiles / 2;
        // The first tap opens the bubble, the second closes it, and the third opens it again for
        // the check of its text.
        foreach (var isShown in new[] { true, false, true })
        {
            _game.Tap("Joy_Detail1");
            Assert.Equal(isShown, UIController.Instance.showingBubbleReward);
            _game.Run(0.5);
        }
        // Half of the goal has been collected, hence 50%.
        Assert.Contains(Bar.groupSmile.FindAll<Label>(), static label => label.Text.Contains("50%", StringComparison.Ordinal));
    }
}
