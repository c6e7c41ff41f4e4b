namespace Lumaren.Game;

/// <summary>
/// What players do, said once where it happens. Each deed tells all who count it: achievements, quests of the season, tasks of
/// the day, missions of the week, races. Whoever wants to count as well gets a line here.
/// </summary>
public static partial class Deeds
{
    private static DataModel Player => DataManager.GetDataModel();

    private static DataAchievement Achievements => Player.achievement;

    /// <summary>The game has been open for one more second.</summary>
    public static void SecondPlayed() => Achievements.PlayForXHour(1);

    public static void GemsSpent(int amount) => Quest(6, amount);

    /// <summary>Something has a higher rank, for so many coins.</summary>
    public static void UpgradeBought(int coins)
    {
        Achievements.SpendCoinOnUpgrade(coins);
        Quest(1, 1);
        WelcomeBackController.AddScoreWCB(4, 1);
        TaskInLevel(3);
    }

    /// <summary>The gems of an achievement were taken.</summary>
    public static void AchievementClaimed() => TaskInLevel(5);

    /// <summary>Something new stands in the village.</summary>
    public static void DecorationBought()
    {
        DecorationGiven();
        TaskOnMap(1);
        TaskOnMap(8);
    }

    /// <summary>It stands there, though the player has not bought it.</summary>
    public static void DecorationGiven() => Achievements.UnlockDevices(1);

    /// <summary>A smile from the village has reached the top bar.</summary>
    public static void SmileCollected() => Achievements.ColectSmile(1);

    /// <summary>An ad was watched to its end for what it promised.</summary>
    public static void AdWatched() => TaskInLevel(6);

    /// <summary>One of the gifts of the day was opened.</summary>
    public static void DailyGiftTaken() => TaskOnMap(2);

    /// <summary>A surprise was opened.</summary>
    public static void SurpriseTaken() => TaskInLevel(8);

    /// <summary>The player looks at a good offer.</summary>
    public static void OfferSeen() => TaskOnMap(3);

    /// <summary>The player looks into the shop, not because something there was missing.</summary>
    public static void ShopVisited() => TaskOnMap(5);

    /// <summary>The player looks at how to play without ads.</summary>
    public static void QuietOffered() => TaskOnMap(4);

    /// <summary>The player looks at the hospitals of the map.</summary>
    public static void HospitalsOpened() => TaskOnMap(7);

    /// <summary>A boost or a second chance was taken, whatever was paid for it.</summary>
    public static void BoostUsed(BOOST_TYPE boost)
    {
        if (boost == BOOST_TYPE.Rocket)
        {
            Achievements.UsingBoostFastTravel(1);
        }
        TaskInLevel(4);
        Player.fashionWeek.BoostUsed(boost);
    }

    // The numbers are those by which tables of tasks and quests, missions and races name what they count.
    private static void TaskOnMap(int task) => Player.happiness.AddTaskScore(slot: 2, task, 1);

    private static void TaskInLevel(int task) => Player.happiness.AddTaskScore(slot: 3, task, 1);

    private static void Quest(int quest, int amount) => Player.sspTask.AddQuestScore(quest, amount);

    private static void Mission(int mission) => EventWeekLyManager.Count(mission);

    private static void Race(int kind, int points = 1) => EventRacingManager.AddScore(kind, points);
}
