namespace Lumaren.Game;

// Levels that are begun, won and lost.
public static partial class Deeds
{
    /// <summary>The player has chosen to play a level.</summary>
    public static void LevelStarted()
    {
        if (GameSetting.ModeGameplay == PlayKind.Endless)
        {
            TaskInLevel(1);
        }
        TaskOnMap(6);
    }

    /// <summary>A level is won. Its keys count as they were earned, before it is known what they are worth.</summary>
    public static void GoalReached()
    {
        LoginFBController.CountLevel();
        CountKeys(GameSetting.collectedKey);
        if (SeasonPassManager.RewardLevel())
        {
            TaskInLevel(2);
        }
        if (!GameSetting.hadCusOut)
        {
            Achievements.CompleteLevelWithoutLosingPatient(1);
            Quest(12, 1);
        }
    }

    /// <summary>The won level has paid.</summary>
    public static void LevelWon(int coins)
    {
        if (GameSetting.ModeGameplay != PlayKind.Rush)
        {
            Race(4, coins);
        }
        Achievements.DoNotLetTheNusreStop(GameController.Instance?.maxMovingTime ?? 0);
        Achievements.EarnCoins(coins);
        Achievements.CompleteLevelsInWorld(1);
        Achievements.CompleteLevels(1);
        Achievements.FreezePatientAndWinLevel(GameSetting.countCusFreeze);
        Achievements.CompleteOrders(GameSetting.countServedOrder);
        Achievements.CompleteAnOrderWithinASecond(GameSetting.countServedOrder1s);
        Quest(2, GameSetting.countTreatPatient);
        Quest(7, GameSetting.collectedKey);
        Quest(8, GameSetting.countPlacePatientGreen);
        Quest(10, GameSetting.countCleanBed);
        Quest(11, GameSetting.countServedOrder);
        Quest(13, GameSetting.countStopWeather);
        WelcomeBackController.AddScoreWCB(1, 1);
        WelcomeBackController.AddScoreWCB(2, GameSetting.pointWcbTask2);
        WelcomeBackController.AddScoreWCB(3, GameSetting.pointWcbTask3);
        Player.fashionWeek.LevelWon();
        EventRacingManager.PushScore();
        if (GameSetting.ModeGameplay == PlayKind.Rush)
        {
            EventEmergencyRushManager.RunWon(GameSetting._CoinCusFinish);
        }
        EventWeekLyManager.LevelWon();
        TaskInLevel(9);
    }

    /// <summary>The level is lost or given up, and with it whatever it would have added to events.</summary>
    public static void LevelLost()
    {
        EventRacingManager.ClearScore();
        GameSetting.pointWcbTask2 = GameSetting.pointWcbTask3 = 0;
    }

    private static void CountKeys(int keys)
    {
        if (GameSetting.ModeGameplay == PlayKind.Endless)
        {
            Achievements.CollectKeysInEndlessMode(keys);
        }
        else if (GameSetting.ModeGameplay == PlayKind.Level)
        {
            Achievements.CollectKey(keys);
            Quest(9, 1);
        }
    }
}
