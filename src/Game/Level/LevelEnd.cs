namespace Lumaren.Game;

/// <summary>
/// What changes for the player when a level is over. It is kept before a screen shows it, so that closing the game loses nothing.
/// </summary>
public static class LevelEnd
{
    private static DataModel Player => DataManager.GetDataModel();

    /// <summary>The level is won, or passed after all.</summary>
    public static LevelReward Win()
    {
        EndStreaks();
        KeepNewPatients();
        var reward = LevelPay.Win();
        GreatDealsManager.LevelWon();
        PickOneOfferManager.LevelWon();
        return reward;
    }

    /// <summary>The level is lost. Tells what it pays all the same.</summary>
    public static int Lose()
    {
        Deeds.LevelLost();
        GreatDealsManager.LevelLost();
        CountLoss(GameData.OnGetLevel());
        var fromAd = LevelPay.GiveAdCoins();
        if (!GameController.isUseNeedMore)
        {
            GameSetting.SetLevelLose();
        }
        DataManager.Instance.CheckResetNewDay();
        return fromAd;
    }

    /// <summary>Losses in a row are forgotten. What makes a lost level easier stays until one like it is won.</summary>
    private static void EndStreaks()
    {
        if (GameSetting.ModeGameplay == PlayKind.Level)
        {
            DataManager.Instance.GetDataWorldmap(GameSetting.IDWorldMap).LoseStreak = 0;
        }
        GameSetting.CountGameLose = GameSetting.LevelStreakLose = 0;
        GameSetting.streakLoseDontGiveUp1 = GameSetting.streakLoseNeverGiveUp = 0;
        GameSetting.streakWinRate++;
        GameSetting.streakWinMysteriousGift++;
        if (!GameController.isUseNeedMore && !GameController.isSkipLevel)
        {
            GameSetting.SetLevelWin();
        }
    }

    /// <summary>Patients who came for the first time are known from now on.</summary>
    private static void KeepNewPatients()
    {
        if (CusController.Instance.Exists() && CusController.Instance.lstSavedPatient is { Count: > 0 } met)
        {
            PatientData.SetListUnlockedPatient([.. met, .. PatientData.GetListUnlockedPatient()]);
            PatientData.newPatientCount = CusController.newPatientCount;
        }
    }

    /// <summary>Offers and harder or easier levels follow from how the player gets on.</summary>
    private static void CountLoss(int level)
    {
        if (GameUtils.CheckUnlockFeature(GameConfigManager.Instance.tableLevelUnlockFeature.Level_unlock_DontGiveUp))
        {
            CountIf(GameSetting.Mode == LevelMode.AgainstTheClock, "time_gamelose_count");
            CountIf(GameSetting.Mode == LevelMode.Patients, "cus_gamelose_count");
            CountIf(GameSetting.Condition1 == 1, "cus_leave_gamelose_count");
        }
        Player.currency.TotalGameLoseBlackFriday++;
        Player.currency.TotalGameLoseCyberMonday++;
        if (GameSetting.LevelStreakLose == level || GameSetting.LevelStreakLose == 0)
        {
            GameSetting.streakLoseDontGiveUp1++;
        }
        if (GameSetting.LevelStreakLose != level)
        {
            GameSetting.streakLoseDontGiveUp2++;
            GameSetting.LevelStreakLose = level;
        }
        GameSetting.CountGameLose++;
        GameSetting.streakLoseNeverGiveUp++;
        GameSetting.streakLoseMysteriousGift++;
    }

    private static void CountIf(bool holds, string counter)
    {
        if (holds)
        {
            Player.common.SetInt(counter, Player.common.GetInt(counter) + 1);
        }
    }
}
