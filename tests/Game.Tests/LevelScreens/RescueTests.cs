/*
 * Checks the last chance offered when a level is about to be lost: paying with a boost, gems, an
 * ad or a pack, or declining. Most tests set the purse first, then call Open, which pauses the
 * level and brings up the rescue for one kind of need, and tap a button. Whether the level goes on
 * is read from GameSetting.IsRunning, and a refusal shows in the lose screen. The level is shared
 * by the helper and the test through _level.
 */
using Lumaren.Game.Tests.Events;

namespace Lumaren.Game.Tests.LevelScreens;

public sealed class RescueTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance of the class for every case, so each gets its own level, and
    /// Dispose ends it.
    /// </summary>
    private readonly RunningLevel _level = new(level: 25);

    private static DataModel Player => RunningLevel.Player;

    public void Dispose() => _level.Dispose();

    [Theory]
    [InlineData(1, 0, 0, 0)]
    [InlineData(0, 12, 0, 0)]
    [InlineData(0, 20, 0, 8)]
    public void More_time_is_paid_with_a_boost_or_else_with_gems(int boosts, int gems, int boostsLeft, int gemsLeft)
    {
        Player.currency.SetBoost(BOOST_TYPE.NMT, "", "", boosts, false);
        Player.currency.CurrentGem = gems;
        // Starting from 0, a value between 19 and 20 shows that 20 seconds were added and that the
        // clock has run a little since.
        GameController.Instance!._TimePlay = 0;
        Open(DGU_TYPE.NMT);
        _level.Tap("Rescue/Use");
        _level.Run(0.1);
        // The boost goes first and spares the gems. Without one the price is 12 gems, so 20 become
        // 8.
        Assert.Equal((boostsLeft, gemsLeft), (Player.currency.GetBoost(BOOST_TYPE.NMT), Player.currency.CurrentGem));
        Assert.InRange(GameController.Instance._TimePlay, 19, 20);
        Assert.True(GameSetting.IsRunning);
    }

    [Fact]
    public void Without_enough_gems_nothing_is_paid_and_the_chance_stays()
    {
        Player.currency.SetBoost(BOOST_TYPE.NMT, "", "", 0, false);
        // One gem short of the price. The store opens instead, and going back closes just that:
        // the rescue is still there and the 11 gems are untouched.
        Player.currency.CurrentGem = 11;
        Open(DGU_TYPE.NMT);
        _level.Tap("Rescue/Use");
        _level.Run(0.5);
        Assert.True(RunningLevel.IsOpen("Map/StoreSmall"));
        _level.Press(Key.Back);
        _level.Run(0.5);
        Assert.Equal(11, Player.currency.CurrentGem);
        Assert.True(NeedMoreController.Instance.Exists());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    [InlineData(null)]
    public void A_failed_ad_leaves_all_buttons_usable(bool? isWatched)
    {
        GameSetting._typeUser = TYPE_USER.IAA;
        Player.currency.SetBoost(BOOST_TYPE.NMC, "", "", 0, false);
        Player.currency.CurrentGem = 0;
        var ads = new AdsDouble(isWatched);
        Ads.Service = ads;
        var patients = GameSetting.Cus;
        Open(DGU_TYPE.NMC);
        _level.Tap("Rescue/Ad_NMT");
        _level.Run(0.5);
        if (isWatched == true)
        {
            // The double reports a watched ad twice, but the patients must be added once.
            Assert.Equal((patients + 4, true), (GameSetting.Cus, GameSetting.IsRunning));
            return;
        }
        // A second request has to reach the service, which Asked counts, so the button was not
        // left locked by the first.
        _level.Tap("Rescue/Ad_NMT");
        _level.Run(0.5);
        Assert.Equal((2, patients), (ads.Asked, GameSetting.Cus));
        _level.Tap("ui/close-white");
        _level.Run(0.5);
        Assert.True(GameLoseController.Instance.Exists());
    }

    [Fact]
    public void Whoever_declines_has_lost_once()
    {
        Open(DGU_TYPE.PATIENCE);
        _level.Press(Key.Back);
        // The second press comes while the rescue is already closing and must not count as another
        // loss.
        _level.Press(Key.Back);
        _level.Run(1);
        Assert.True(GameLoseController.Instance.Exists());
        Assert.Equal((4, 1), (RunningLevel.Lives, RunningLevel.Map.LoseStreak));
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(0, 0)]
    public void A_run_for_survival_that_has_passed_a_mark_keeps_its_race_points(int marks, int points)
    {
        RaceTests.Begin(days: 1);
        EventRacingManager.JoinEvent = 1;
        (GameSetting.ModeGameplay, GameSetting.isAddCoinGemMinigame) = (PlayKind.Survival, marks);
        // The point is earned before the loss. It reaches the score when one mark was passed and
        // is lost when none was.
        Deeds.ThingBrought(1);
        Open(DGU_TYPE.PATIENCE);
        _level.Press(Key.Back);
        _level.Run(1);
        Assert.Equal(points, EventRacingManager.ScoreERCurrent);
    }

    [Fact]
    public void When_the_patients_run_out_more_of_them_can_come()
    {
        Assert.Empty(CusController.Instance._ListCus);
        // Nobody is in the ward and nobody is left to come, so the level calls for the rescue by
        // itself. That is why Open is not used here.
        GameSetting.Cus = 0;
        _level.Run(2.5);
        _level.Tap("Rescue/Use");
        _level.Run(1);
        Assert.Single(CusController.Instance._ListCus);
        Assert.Equal((5, true), (GameSetting.Cus, GameSetting.IsRunning));
    }

    [Theory]
    [InlineData(DGU_TYPE.NMT, "+20 seconds, and more", false)]
    [InlineData(DGU_TYPE.NMC, "+5 patients, and more", false)]
    [InlineData(DGU_TYPE.PATIENCE, "Everybody stays, and more", false)]
    [InlineData(DGU_TYPE.NSC, "Forgiven, and more", true)]
    public void The_pack_promises_the_chance_that_is_needed(DGU_TYPE type, string promise, bool hasBin)
    {
        Open(type);
        var rescue = NeedMoreController.Instance!;
        Assert.Contains(promise, rescue.root!.Find("Pack")!.FindAll<Label>().Select(static label => label.Text));
        Assert.Equal(hasBin, rescue.objTrash.Active);
    }

    /// <summary>The usual pack, and the smaller one that no rescue has yet.</summary>
    [Theory]
    [InlineData("UINeedMore", "lumaren.survival01", 20, true)]
    [InlineData("UINeedMoreRevive", "lumaren.revive01", 15, false)]
    public void A_bought_pack_is_shown_before_the_level_goes_on_with_more_time(string screen, string product, int gems, bool hasBonus)
    {
        IAPController.Service = new VillageBank();
        IAPController.DoInit();
        Player.common.SetInt("PlayMoney", 100);
        (Player.currency.CurrentGem, GameSetting.Mode, GameSetting.Type) = (0, LevelMode.AgainstTheClock, GoalType.Coins);
        Player.currency.SetBoost(BOOST_TYPE.NMT, "", "", 0, false);
        GameController.Instance!._TimePlay = 0;
        GameController.Instance.PauseGame();
        // Opened by its path, because Open leaves no choice between the two screens.
        UIController.Instance.Open<NeedMoreController>("Prefabs/UI/Gameplay/" + screen, static popup => popup.SetData(DGU_TYPE.NMT));
        _level.Run(0.5);
        _level.Tap(product);
        _level.Run(1);
        _level.Tap("Pay/Buy");
        _level.Run(3);
        // The gems and boosts are already in the purse while the gift is shown, but the level
        // stands still until it is claimed.
        Assert.Equal((gems, 2, false), (Player.currency.CurrentGem, Player.currency.GetBoost(BOOST_TYPE.NMT), GameSetting.IsRunning));
        _level.Tap("Common/Claim");
        _level.Run(4);
        Assert.Equal((true, hasBonus), (GameSetting.IsRunning, GameSetting.isUsingDoubleRevenue));
        // The range reaches down to 15 because the clock may have run for part of the four seconds
        // since the claim.
        Assert.InRange(GameController.Instance._TimePlay, 15, 20);
    }

    /// <summary>
    /// Pauses before the rescue appears, as the clock must not run behind it. A test that finds the
    /// level running afterwards thus knows that the rescue set it going again.
    /// </summary>
    private void Open(DGU_TYPE type)
    {
        GameSetting.Mode = LevelMode.AgainstTheClock;
        GameController.Instance!.PauseGame();
        UIController.Instance.InitUINeedMore(type);
        _level.Run(1);
    }
}
