/*
 * Checks the reckoning of keys, boosts, coins, points and patience, straight from GameSetting and
 * LevelPay. Settings go in through the ward's change callback or directly afterwards; then time
 * runs or Win is called, and both its result and the saved map are compared. Win writes to the map
 * as well as returning the reward, so values that must be seen beforehand are read first.
 */
using Lumaren.Game.Tests.Patients;
using Lumaren.Game.Tests.Patients.Orders;

namespace Lumaren.Game.Tests.Level;

/// <summary>Levels of which nothing is shown.</summary>
public sealed class LevelPayTests
{
    private static DataWorldmap Map => DataManager.Instance.GetDataWorldmap(1);

    [Theory]
    [InlineData(GoalType.Coins, 2, 1)]
    [InlineData(GoalType.Smiles, 2, 1)]
    [InlineData(GoalType.PatientsHealed, 1, 0)]
    public void Whatever_the_goals_count_reaching_them_brings_the_keys(int type, int second, int keysOfPlaces)
    {
        // The third goal of 100 is out of reach, so one key is the most that can come. Coins and
        // smiles reach the second goal merely by patients taking their beds; for healed patients
        // the first and second goal are both 1, and the key comes with the first recovery.
        using var ward = Bedside.WithPatientsInBed(change: () =>
        {
            (GameSetting.Type, GameSetting.CoinBed) = (type, 1);
            (GameSetting.Goal1, GameSetting.Goal2, GameSetting.Goal3) = (1, second, 100);
        });
        // Keys must be counted even though no display exists.
        Assert.Null(UIGameplay.Instance);
        Assert.Equal(keysOfPlaces, GameSetting.collectedKey);

        var cus = ward[0];
        // With this at zero the patient gets up after the doctor's visit, without an errand for
        // the nurse.
        cus._Bed_Order1 = 0;
        ward.TapSign(cus, "Doctor");
        ward.RunUntil(() => cus.isOutBed);
        Assert.Equal((1, 1), (GameSetting._CusFinishOrder, GameSetting.collectedKey));
    }

    [Fact]
    public void Coins_are_doubled_as_long_as_the_time_of_the_boost_runs()
    {
        using var ward = new Ward();
        DataManager.GetDataModel().currency.AddBoostInfi(REWARD_TYPE.DOUBLEREVENUE_INFI, "", "", TYPE_ECONOMY.EARN, 10, raiseEvents: false);
        ward.Run(1.1);
        Assert.True(GameSetting.isUsingDoubleRevenue);
        GameController.Instance!.PauseGame();
        // The boost's 10 units run on while the level is paused; after 11.1 seconds in all it is
        // over.
        ward.Run(10);
        Assert.False(GameSetting.isUsingDoubleRevenue);
    }

    [Fact]
    public void A_run_for_survival_grows_harder_and_pays_for_its_marks()
    {
        using var ward = new Ward(change: static () =>
        {
            ConnectDB.LoadInfoMiniGameEndless(1);
            (GameSetting.ModeGameplay, GameSetting.Mode, GameSetting.Cus) = (PlayKind.Survival, LevelMode.Survive, 20);
            (GameSetting.Goal1, GameSetting.Goal2, GameSetting.Goal3, GameSetting.Time) = (20, 40, 60, 0);
            (GameSetting.rewardCoinMinigameEndLess1, GameSetting.rewardCoinMinigameEndLess2, GameSetting.E_Ratio) = (100, 50, 0.5f);
        });
        ward.RunUntil(() => ward.Patients.MaxCusInit > 0);
        // Taken in the first stage, as the value from which later stages subtract.
        var patience = CusController.TimeWait_Cus;
        GameController.Instance!._TimePlay = 45;
        ward.Run(0.1);
        Assert.Equal((2, patience - GameSetting.E_TimeWait[2]), (GameSetting.VariablePlus, CusController.TimeWait_Cus));

        (GameSetting._CoinCusFinish, GameSetting.collectedKey) = (33, 1);
        // At 45 seconds the marks at 20 and 40 are passed, worth 100 + 50. Half of 33 coins is
        // 16.5, of which 16 are paid, so the sum is 166. The collected key is not credited, and
        // the map stays at level 10.
        Assert.Equal(new LevelReward(10, 166, 0, 0), LevelPay.Win());
        Assert.Equal((166, 0, 10), (Map.CurrentCoin, Map.TotalKeys, Map.Level));
    }

    [Fact]
    public void In_a_run_for_survival_nobody_comes_who_has_no_patience_at_all()
    {
        using var ward = new Ward(change: static () =>
        {
            ConnectDB.LoadInfoMiniGameEndless(1);
            (GameSetting.ModeGameplay, GameSetting.Mode, GameSetting.TimeWait, GameSetting.TimeInit) = (PlayKind.Survival, LevelMode.Survive, 0.2f, 1);
            (GameSetting.Goal1, GameSetting.Goal2, GameSetting.Goal3, GameSetting.Time) = (20, 40, 60, 0);
        });
        ward.RunUntil(() => ward.Patients.MaxCusInit > 0);
        ward.Run(0.1);
        Assert.Equal(0.2f - GameSetting.E_TimeWait[0], ward[0].TimeWait_Cus, 0.01f);
        GameController.Instance!._TimePlay = 25;
        ward.RunUntil(() => ward.Patients.MaxCusInit > 1);
        // The level allows only 0.2 seconds of patience, yet the patient who comes in the later
        // stage is given 3.
        Assert.Equal(3, ward[1].TimeWait_Cus);
        // Emergencies have their own comforts.
        (ward[1].Type_Cus, CusController.TimeWait_Cus, CusController.TimeWait_CusSos) = (2, 90, 60);
        GameController.Instance._TimePlay = 45;
        ward.Run(0.1);
        // When the stage changes, a waiting emergency takes its patience from TimeWait_CusSos, not
        // from the 90 of ordinary patients. It is compared with the value after the step, which
        // may have changed too.
        Assert.Equal(CusController.TimeWait_CusSos, ward[1].TimeWait_Cus);
    }

    [Theory]
    [InlineData(PlayKind.Level, 26, true, 26)]
    [InlineData(PlayKind.Endless, 27, false, 27)]
    [InlineData(PlayKind.Rush, 27, false, 26)]
    public void A_new_face_comes_with_a_new_level_and_each_one_won_counts_a_point_at_once(int kind, int level, bool isNew, int points)
    {
        using var ward = new Ward(level);
        GameSetting.ModeGameplay = kind;
        LevelPay.Win();
        // A win adds a point in ordinary and endless levels but not in the rush: from level 27 the
        // endless one leads to 27 points, while the rush stays at 26. Only the ordinary level
        // unlocks a face.
        Assert.Equal((isNew, points), (GameSetting.unlockNewAvatar, DataManager.GetDataModel().currency.TotalPoint));
    }

    [Fact]
    public void The_rush_leaves_coins_and_keys_to_the_hospital()
    {
        using var ward = new Ward(change: static () => GameSetting.ModeGameplay = PlayKind.Rush);
        (GameSetting._CoinCusFinish, GameSetting.rewardGem, GameSetting.collectedKey) = (500, 2, 1);
        // Coins, gems and the key were all collected, yet the reward holds nothing but the
        // unchanged level.
        Assert.Equal(new LevelReward(10, 0, 0, 0), LevelPay.Win());
        Assert.Equal((0, 0, 10), (Map.CurrentCoin, Map.TotalKeys, Map.Level));
    }
}
