/*
 * Checks what the display of a running level shows: the progress strip with its stars, the keys,
 * the boost icons, the counters and the stage of an event. Each test first changes the shared
 * GameSetting, then calls InitUIGameplay, which builds the display from it, then feeds in a result
 * and lets time run before reading. The settings for the kind of play must therefore come before
 * that call. A few tests skip the strip and watch how the sum of coins moves an event to its next
 * stage.
 */
using Lumaren.Game.Tests.Patients;

namespace Lumaren.Game.Tests.Level;

public sealed class HudTests : IDisposable
{
    /// <summary>
    /// The test framework creates the class anew for each case, so each gets its own ward with
    /// goals of 10, 15 and 20 coins, and Dispose ends it.
    /// </summary>
    private readonly Ward _ward = new(change: static () =>
    {
        (GameSetting.Mode, GameSetting.Type, GameSetting.Cus) = (LevelMode.Patients, GoalType.Coins, 20);
        (GameSetting.Goal1, GameSetting.Goal2, GameSetting.Goal3) = (10, 15, 20);
        GameSetting.GoalLevel = 10;
    });

    /// <summary>
    /// There is no instance until InitUIGameplay has been called, so tests use this only
    /// afterwards.
    /// </summary>
    private static UIGameplay Hud => UIGameplay.Instance!;

    public void Dispose() => _ward.Dispose();

    /// <summary>
    /// The goals 10, 15 and 20 lie at 0.65, 0.9 and 1 of the strip. Five coins are half of the
    /// first goal and give 0.325, while a single coin is already shown as 0.1. Keys are one fewer
    /// than stars: 20 coins bring three stars and two keys.
    /// </summary>
    [Theory]
    [InlineData(1, 0.1f, 0, 0)]
    [InlineData(5, 0.325f, 0, 0)]
    [InlineData(10, 0.65f, 1, 0)]
    [InlineData(14, 0.7167f, 1, 0)]
    [InlineData(15, 0.9f, 2, 1)]
    [InlineData(20, 1, 3, 2)]
    public void The_strip_fills_up_and_each_star_after_the_first_brings_a_key(int coins, float share, int stars, int keys)
    {
        UIController.Instance.InitUIGameplay();
        _ward.Run(0.1);
        Hud.SetTextComplete(coins, updateUI: true);
        _ward.Run(1.2);
        Assert.Equal(share, Hud.progressBar.Share, 0.001f);
        Assert.Equal(keys, GameSetting.collectedKey);
        var track = Hud.progressBar.Find("Progress")!;
        // Stars not yet earned are icons too, with the picture "ui/star-off", so the picture's
        // name is compared rather than the number of icons.
        Assert.Equal(stars, track.Children.OfType<Icon>().Count(static star => star.Image.Picture!.Name == "ui/star"));
    }

    [Fact]
    public void An_endless_level_has_one_star_and_one_key()
    {
        (GameSetting.ModeGameplay, GameSetting.INTEndLess, GameSetting.Goal2, GameSetting.Goal3) = (PlayKind.Endless, 1, 10, 10);
        UIController.Instance.InitUIGameplay();
        _ward.Run(0.1);
        Hud.SetTextComplete(10, updateUI: true);
        _ward.Run(1.2);
        Assert.Equal((1, 1), (Hud.progressBar.Share, GameSetting.collectedKey));
        // Further star icons may exist but must be inactive; Single fails on none as well as on
        // two.
        var star = Assert.Single(Hud.progressBar.Find("Progress")!.Children.OfType<Icon>(), static star => star.Active);
        Assert.Equal("ui/star", star.Image.Picture!.Name);
    }

    [Fact]
    public void A_run_for_survival_is_measured_by_time_alone()
    {
        (GameSetting.ModeGameplay, GameSetting.Mode) = (PlayKind.Survival, LevelMode.Survive);
        ConnectDB.LoadInfoMiniGameEndless(1);
        UIController.Instance.InitUIGameplay();
        // Fifteen seconds of play put the strip at about 0.9 with two stars lit. The thousand
        // coins passed next must not move it, and the range leaves room for the time that runs on
        // meanwhile.
        GameController.Instance!._TimePlay = 15;
        Hud.SetTextComplete(1000, updateUI: true);
        _ward.Run(1.5);
        Assert.InRange(Hud.progressBar.Share, 0.9f, 0.91f);
        Assert.Equal(["ui/star", "ui/star", "ui/star-off"], Hud.progressBar.Find("Progress")!.Children.OfType<Icon>().Select(static star => star.Image.Picture!.Name));
    }

    [Fact]
    public void A_boost_flies_to_its_place_and_stays_there_until_it_ends()
    {
        UIController.Instance.InitUIGameplay();
        GameSetting.isUsingRocket = true;
        _ward.Run(2);
        Assert.Equal((true, Vector2.One), (Hud.IconBoost[0].Active, Hud.IconBoost[0].LocalScale));
        GameSetting.isUsingRocket = false;
        _ward.Run(1.1);
        Assert.False(Hud.IconBoost[0].Active);
    }

    [Fact]
    public void The_counters_of_a_popup_take_the_place_of_the_levels_own()
    {
        UIController.Instance.InitUIGameplay();
        TopbarManager.Instance.ShowTopbarMap();
        TopbarManager.Instance.HideTopbarMap();
        Assert.True(IsLevelSeen());
        // The popup's counters are shown without being entered in the lists, and still one
        // HideTopbarMap must be enough to bring the level's own back.
        TopbarManager.Instance.ShowTopbarCustom(new(blockClick: true) { showGem = true }, addToLists: false, updateCoinGem: false);
        Assert.False(IsLevelSeen());
        TopbarManager.Instance.HideTopbarMap();
        Assert.True(IsLevelSeen());

        bool IsLevelSeen()
        {
            // A moment of game time has to pass before a change of the top bar can be read from
            // the scene.
            _ward.Run(0.1);
            return Hud.Object.Find("Level")!.ActiveInScene;
        }
    }

    [Fact]
    public void The_strip_of_the_rush_begins_anew_with_each_stage()
    {
        (GameSetting.ModeGameplay, GameSetting.Mode, GameSetting.ControlPlus) = (PlayKind.Rush, LevelMode.Event, 0);
        ConnectDB.LoadInfoEmergencyRush(1);
        UIController.Instance.InitUIGameplay();
        _ward.RunUntil(() => _ward.Patients.MaxCusInit > 0);
        // Reaching the first goal exactly opens the second stage. The strip then measures the same
        // sum against the second goal, so goals of 10 and 20 would give a half.
        GameSetting._CoinCusFinish = GameSetting.Event_Goal[0];
        Hud.SetTextComplete(GameSetting._CoinCusFinish, updateUI: true);
        _ward.Run(1.5);
        Assert.Equal(GameSetting.Event_Goal[0] / (float)GameSetting.Event_Goal[1], Hud.progressBar.Share, 0.001f);
    }

    [Fact]
    public void In_an_endless_level_the_counter_shows_what_will_be_paid()
    {
        (GameSetting.ModeGameplay, GameSetting.Type, GameSetting._CoinCusFinish) = (PlayKind.Endless, GoalType.Smiles, 90);
        UIController.Instance.InitUIGameplay();
        _ward.Run(1);
        // The text is read before LevelPay.Win is called, because that call books the level and
        // its pay.
        var shown = Hud.txtCoins.Label.Text;
        Assert.Equal((true, LevelPay.Win().Coins.ToString()), (Hud.txtCoins.Active, shown));
        Assert.NotEqual("90", shown);
    }

    [Fact]
    public void A_large_sum_that_skips_a_stage_of_an_event_leads_to_the_right_one()
    {
        GameSetting.Mode = LevelMode.Event;
        GameSetting.Event_Goal = [10, 20, 30, 40, 50, 60, 70, 80, 90, 100];
        GameSetting.Event_TimeInit = GameSetting.Event_TimeWait = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10];
        UIController.Instance.InitUIGameplay();
        _ward.RunUntil(() => _ward.Patients.MaxCusInit > 0);
        _ward.Run(0.1);
        Assert.Equal((0, 1), (GameSetting.ControlPlus, CusController.TimeWait_Cus));
        // The stage is the number of goals reached: 35 passes 10, 20 and 30, which gives index 3
        // and a waiting time of 4. The 1000 further down passes all ten, yet the index stops at 9,
        // the last entry.
        GameSetting._CoinCusFinish = 35;
        _ward.Run(0.1);
        Assert.Equal((3, 4), (GameSetting.ControlPlus, CusController.TimeWait_Cus));
        GameSetting._CoinCusFinish = 1000;
        _ward.Run(0.1);
        Assert.Equal((9, 10), (GameSetting.ControlPlus, CusController.TimeWait_Cus));
    }
}
