/*
 * Passes the tallies a level leaves in GameSetting on to achievements, quests, the season pass and
 * happiness tasks. CountInLevel takes what hangs on the mode or the GameController, and calls
 * AddSeasonPoints; CountElsewhere reports the rest in whatever mode. Neither marks that it has
 * run, so calling each once per level is up to the caller.
 */
namespace Lumaren.Game;

// Achievements, quests, seasons and events that count won levels.
public sealed partial class GameWinController
{
    /// <summary>Keys count before a mode changes them.</summary>
    private static void CountInLevel()
    {
        if (GameController.Instance.Exists())
        {
            // Modes that are neither endless nor normal add no keys here, but still reach the
            // season points below.
            if (GameSetting.ModeGameplay == PlayKind.Endless)
            {
                Player.achievement.CollectKeysInEndlessMode(GameSetting.collectedKey);
            }
            else if (IsNormalLevel)
            {
                Player.achievement.CollectKey(GameSetting.collectedKey);
                Player.sspTask.AddQuestScore(9, 1);
            }
            AddSeasonPoints();
        }
        // Outside the check above, so this counts even without a GameController.
        if (!GameSetting.hadCusOut)
        {
            Player.achievement.CompleteLevelWithoutLosingPatient(1);
            Player.sspTask.AddQuestScore(12, 1);
        }
    }

    private static void AddSeasonPoints()
    {
        var season = SeasonPassManager.ID;
        // Unless the intro is marked 1, neither the points nor the happiness task move.
        if (SeasonPassManager.CanShowButton() && Player.seasonPass.GetSSPData(season).ShowIntro == 1)
        {
            var points = Chance.Range(SeasonPassManager.data.MinPoint, SeasonPassManager.data.MaxPoint);
            Player.seasonPass.AddScore(season, points, true);
            Player.happiness.AddTaskScore(3, 2, 1);
        }
    }

    private void CountElsewhere()
    {
        var achievements = Player.achievement;
        // Without a controller, 0 is reported.
        achievements.DoNotLetTheNusreStop(GameController.Instance?.maxMovingTime ?? 0);
        achievements.EarnCoins(AddCoin);
        achievements.CompleteLevelsInWorld(1);
        achievements.CompleteLevels(1);
        achievements.FreezePatientAndWinLevel(GameSetting.countCusFreeze);
        achievements.CompleteOrders(GameSetting.countServedOrder);
        achievements.CompleteAnOrderWithinASecond(GameSetting.countServedOrder1s);
        var quests = Player.sspTask;
        quests.AddQuestScore(2, GameSetting.countTreatPatient);
        // Reads the keys as they stand now, including any change since CountInLevel.
        quests.AddQuestScore(7, GameSetting.collectedKey);
        quests.AddQuestScore(8, GameSetting.countPlacePatientGreen);
        quests.AddQuestScore(10, GameSetting.countCleanBed);
        quests.AddQuestScore(11, GameSetting.countServedOrder);
        quests.AddQuestScore(13, GameSetting.countStopWeather);
        Player.happiness.AddTaskScore(3, 9, 1);
    }
}
