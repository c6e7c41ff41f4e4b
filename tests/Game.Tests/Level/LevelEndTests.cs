/*
 * Checks how a level ends and what the end costs or pays: lives, coins, the next level, the count
 * of losses and the result screen. The tests set GameSetting to a state just short of an end, then
 * run the clock or call the end, a pause or a quit directly. What they guard above all is that an
 * end is booked once, whichever way and however often it is reached. Lives and the map's data are
 * read beforehand and compared as differences where the starting value is not set.
 */
using Lumaren.Game.Tests.Patients;

namespace Lumaren.Game.Tests.Level;

public sealed class LevelEndTests
{
    private const string Win = "Prefabs/UI/Gameplay/UIGameWin";
    private const string Lose = "Prefabs/UI/Gameplay/UIGameLose";

    private static int Lives => HeartController.GetCurrentHeart();

    private static bool IsOpen(string screen) => UIController.Instance.IsActivePopup(screen);

    [Theory]
    [InlineData(30, Win)]
    [InlineData(10, Lose)]
    public void Against_the_clock_the_coins_decide_when_it_has_run_out(int coins, string result)
    {
        // The goal is 20 coins within 5 seconds, so 30 coins win and 10 lose when time is up.
        using var ward = new Ward(level: 6, static () => (GameSetting.Mode, GameSetting.Type, GameSetting.Time, GameSetting.GoalLevel) = (LevelMode.AgainstTheClock, GoalType.Coins, 5, 20));
        var lives = Lives;
        GameSetting._CoinCusFinish = coins;
        (GameSetting.isUsingFreeze, GameSetting.TimeBoostFreeze) = (true, 2);
        // The freeze adds its 2 seconds to the 5 of the clock. At 6.5 the level must still run,
        // and at 8.5 the result must be open.
        ward.Run(6.5);
        Assert.False(GameSetting.isPauseGame || GameSetting.isEndGame);
        ward.Run(2);
        Assert.True(IsOpen(result));
        Assert.Equal(result == Win ? lives : lives - 1, Lives);
        // Time goes on behind the result screen and must not bring up a second one.
        ward.Run(5);
        Assert.Single(UIController.Instance.OpenPopups);
    }

    [Fact]
    public void A_broken_rule_ends_the_level_with_one_screen_even_when_it_would_have_been_won()
    {
        using var ward = new Ward(level: 10, static () => (GameSetting.Mode, GameSetting.Condition2, GameSetting.Type, GameSetting.Goal1) = (LevelMode.ReachTheGoal, 1, GoalType.Coins, 20));
        // Twenty coins reach the goal in the same moment as the rule is broken; the broken rule
        // takes precedence.
        GameSetting._CoinCusFinish = 20;
        GameSetting._CusTrash = true;
        ward.Run(3);
        Assert.True(IsOpen(Lose));
        Assert.Single(UIController.Instance.OpenPopups);
        Assert.Equal(LoseKind.ThingThrownAway, GameSetting.TypeGameLose);
    }

    [Fact]
    public void A_level_is_booked_once_however_often_its_end_is_asked_for()
    {
        using var ward = new Ward(level: 10);
        var map = DataManager.Instance.GetDataWorldmap(GameSetting.IDWorldMap);
        var (lives, level) = (Lives, GameController.Instance!);
        level.InitGameLose();
        level.InitGameLose();
        // The second call changes nothing: one life and one loss are booked, and the map stays at
        // level 10.
        Assert.Equal((lives - 1, 1, 10), (Lives, GameSetting.CountGameLose, map.Level));

        // Passed after all.
        GameSetting._CoinCusFinish = 50;
        level.InitGameWin();
        level.InitGameWin();
        level.InitGameLose();
        // The win moves the map to level 11, pays 50 coins and clears the count of losses, but the
        // life stays lost. The late call for a loss is ignored.
        Assert.Equal((lives - 1, 0, 11, 50), (Lives, GameSetting.CountGameLose, map.Level, map.CurrentCoin));
        Assert.Single(UIController.Instance.OpenPopups);
    }

    [Theory]
    [InlineData(3, false, 2)]
    [InlineData(0, false, 0)]
    [InlineData(3, true, 3)]
    public void Whoever_leaves_the_window_during_a_level_gets_back_the_life_that_it_cost(int lives, bool isOver, int meanwhile)
    {
        using var ward = new Ward();
        HeartController.SetNumHeart(lives);
        GameSetting.isEndGame = isOver;
        // Leaving takes the life at once and coming back returns it. With no lives the count stays
        // at 0 both times, so the return must not give one that was never taken. After the end of
        // a level nothing is taken.
        World.Current.Pause(true);
        Assert.Equal(meanwhile, Lives);
        World.Current.Pause(false);
        Assert.Equal(lives, Lives);
    }

    [Theory]
    [InlineData(false, false, 2)]
    [InlineData(true, false, 2)]
    [InlineData(false, true, 3)]
    public void Closing_the_game_during_a_level_costs_one_life(bool hasLeftTheWindow, bool isOver, int left)
    {
        using var ward = new Ward();
        HeartController.SetNumHeart(3);
        GameSetting.isEndGame = isOver;
        World.Current.Pause(hasLeftTheWindow);
        // A player who has left the window has already paid, so quitting then must not take a
        // second life: 3 becomes 2 either way.
        World.Current.Quit();
        Assert.Equal(left, Lives);
    }

    [Theory]
    [InlineData(PlayKind.Level, 0)]
    [InlineData(PlayKind.Endless, 3)]
    [InlineData(PlayKind.Rush, 3)]
    [InlineData(PlayKind.Survival, 3)]
    public void What_makes_a_lost_level_easier_stays_until_it_is_won(int kind, int losses)
    {
        using var ward = new Ward();
        var map = DataManager.Instance.GetDataWorldmap(GameSetting.IDWorldMap);
        (GameSetting.ModeGameplay, map.LoseStreak) = (kind, 3);
        LevelEnd.Win();
        Assert.Equal(losses, map.LoseStreak);
    }

    [Theory]
    [InlineData(20, 11, 120)]
    [InlineData(19, 10, 100)]
    public void Whoever_closes_the_game_while_the_nurse_cheers_has_won_and_an_ad_pays_everybody(int coins, int next, int paid)
    {
        using var ward = new Ward(change: static () => (GameSetting.Mode, GameSetting.Type, GameSetting.Goal1, GameSetting.GoalLevel) = (LevelMode.ReachTheGoal, GoalType.Coins, 20, 20));
        var map = DataManager.Instance.GetDataWorldmap(GameSetting.IDWorldMap);
        (GameSetting._CoinCusFinish, GameController.coinAds) = (coins, 100);
        // Half a second is enough for the goal to be noticed but not for the result to be booked,
        // so the quit has to do it. Twenty coins win and pay 20 + 100 from the ad; 19 win nothing,
        // and the 100 are paid all the same. The second quit must not pay again.
        ward.Run(0.5);
        World.Current.Quit();
        World.Current.Quit();
        Assert.Equal((next, paid), (map.Level, map.CurrentCoin));
    }

    [Theory]
    [InlineData(true, 1, 164)]
    [InlineData(true, 0, 0)]
    [InlineData(false, 1, 0)]
    public void A_run_that_only_a_second_chance_could_prolong_pays_whoever_closes_the_game(bool hasEnded, int marks, int coins)
    {
        using var ward = new Ward(change: static () =>
        {
            ConnectDB.LoadInfoMiniGameEndless(1);
            (GameSetting.ModeGameplay, GameSetting.Condition1) = (PlayKind.Survival, 1);
            (GameSetting.rewardCoinMinigameEndLess1, GameSetting.E_Ratio) = (100, 0.2f);
        });
        (GameSetting._CoinCusFinish, GameSetting._CusOut, GameSetting.isAddCoinGemMinigame) = (320, hasEnded, marks);
        // With the run ended and one mark reached, the pay is 100 for the mark plus 0.2 × 320 =
        // 64, together 164. Without a mark, or while the run is still going, quitting pays
        // nothing.
        ward.Run(0.5);
        World.Current.Quit();
        Assert.Equal(coins, DataManager.Instance.GetWorldmapCoin(1));
    }

    [Fact]
    public void The_last_seconds_are_silent_while_a_lullaby_holds_the_clock()
    {
        using var ward = new Ward(level: 6, static () => (GameSetting.Mode, GameSetting.Time, GameSetting.GoalLevel) = (LevelMode.AgainstTheClock, 9, 20));
        UIController.Instance.InitUIGameplay();
        // Six of the nine seconds are left now, and the ticking has begun.
        ward.Run(3);
        Assert.True(Ticks());
        (GameSetting.isUsingFreeze, GameSetting.TimeBoostFreeze) = (true, 4);
        ward.Run(0.1);
        Assert.False(Ticks());
        GameController.Instance!.PauseGame();
        // At the next check at most 2.1 of the 4 seconds of freeze are gone, even with the pause
        // counted. The 3.5 seconds after it use up the rest.
        ward.Run(1);
        GameController.Instance.ResumeGame();
        ward.Run(1);
        Assert.False(Ticks());
        ward.Run(3.5);
        Assert.True(Ticks());

        static bool Ticks() => World.Current.Sounds.Sources.Any(static source => source is { Name: nameof(AudioType.Sound_time_clock), IsPlaying: true });
    }

    [Fact]
    public void A_bonus_from_an_ad_makes_the_nurse_faster_in_the_next_level_only()
    {
        using var ward = new Ward();
        var nurse = NurseController.Instance.nurseMovement;
        var usual = nurse._speedNurse;
        ConfigAdsRewardUpgrade.Nurse = new() { RewardAds = 20 };
        // The flag is good for one start: the first PlayGame uses it up and adds 20 percent, and
        // the second is back at the usual speed.
        DataManager.GetDataModel().common.SetInt("IsAdsMC", 1);
        GameController.Instance!.PlayGame();
        Assert.Equal(usual * 1.2f, nurse._speedNurse, 0.001f);
        GameController.Instance.PlayGame();
        Assert.Equal(usual, nurse._speedNurse, 0.001f);
    }

    [Fact]
    public void A_new_attempt_begins_in_a_fresh_ward()
    {
        using var ward = Ward.Full();
        (GameSetting.isUsingRocket, GameSetting.isUsingFreeze, GameSetting.TimeBoostFreeze) = (true, true, 60);
        (GameSetting.MissionPoints[6], GameSetting.Ward.RacePoints[2]) = (3, 4);
        GameController.Instance!.RestartGameplay();
        // The ward is built again after the restart, and only then can it be checked for leftovers
        // of patients, boosts and points.
        ManagerHospital.Instance!.InsHos();
        ward.Run(2);
        Assert.Empty(ward.Patients._ListCus);
        Assert.False(GameSetting.isUsingRocket || GameSetting.isUsingFreeze);
        Assert.Equal((0, 0), (GameSetting.MissionPoints[6], GameSetting.Ward.RacePoints[2]));
        GameController.Instance.PlayGame();
        // The list may hold more patients; only the first must have arrived. That a tap then sends
        // this one to sleep shows that the new beds are free and that taps work.
        ward.RunUntil(() => ward.Patients._ListCus is [{ isInBar: true }, ..]);
        ward.Tap(ward[0]);
        Assert.True(ward[0].isSleep);
    }
}
