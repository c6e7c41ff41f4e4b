/*
 * Adapts goals and patients' pace to the player's wins and losses, which are counted on the
 * DataWorldmap that GameSetting.IDWorldMap selects. CountLoss and CountWin write the counters,
 * ChooseGoals turns them into TypeDB, ApplyGoals takes the goals for that TypeDB from the level's
 * row, and EaseArrivals lengthens the waits. ChooseGoals has to run before ApplyGoals, or the
 * level still gets the goals of the old TypeDB. The thresholds come from one of two ConfigTypeDB
 * lines, depending on whether the player has paid.
 */
namespace Lumaren.Game;

/// <summary>
/// The game follows the player: after some wins the goals grow, after losses at successive levels they shrink again, and a
/// run of losses slows the patients down.
/// </summary>
internal static class GoalRules
{
    private static DataWorldmap Map => DataManager.GetInstance().GetDataWorldmap(GameSetting.IDWorldMap);

    private static bool HasPaid => DataManager.GetDataModel().currency.TotalBuyIAP != 0;

    private static ConfigTypeDB Rules => HasPaid
        ? GameConfigManager.Instance.tableConfigDB.Database2
        : GameConfigManager.Instance.tableConfigDB.Database1;

    /// <summary>Changes the set of goals when it is time to.</summary>
    public static void ChooseGoals()
    {
        if (HasPaid || GameSetting._typeUser == TYPE_USER.IAP)
        {
            ChooseForPaying(GameConfigManager.Instance.tableConfigDB.Database2);
        }
        else
        {
            ChooseForOthers(GameConfigManager.Instance.tableConfigDB.Database1);
        }
    }

    /// <summary>Whoever tries a lost level again has the goals of the last time, as long as they are among those of the level.</summary>
    public static void ApplyGoals(TableGameplay row)
    {
        var map = Map;
        (int, int, int)[] sets =
        [
            (row.Goal1, row.Goal2, row.Goal3),
            (row.Type1_Goal1, row.Type1_Goal2, row.Type1_Goal3),
            (row.Type2_Goal1, row.Type2_Goal2, row.Type2_Goal3),
        ];
        // The stored goals survive only at the level lost last, and only if the row still lists
        // them. Otherwise TypeDB picks the set, and anything but 1 or 2 gives the base goals.
        // Change zeroes LevelLoseStreak, so a new TypeDB takes effect here at once.
        if (map.LevelLoseStreak != map.Level || !sets.Contains((map.Goal1, map.Goal2, map.Goal3)))
        {
            (map.Goal1, map.Goal2, map.Goal3) = sets[map.TypeDB is 1 or 2 ? map.TypeDB : 0];
        }
        (GameSetting.Goal1, GameSetting.Goal2, GameSetting.Goal3) = (map.Goal1, map.Goal2, map.Goal3);
    }

    /// <summary>
    /// Adds to the times already in GameSetting, so they have to be loaded first, and a second call
    /// for the same load would add the extra again.
    /// </summary>
    public static void EaseArrivals()
    {
        var rules = Rules;
        // The loss that reaches CountLoseLevel is the first to count: with a limit of 3, two
        // losses give 0 and change nothing, three give 1, and five give three times the extra
        // time.
        var counted = Map.LoseStreak - rules.CountLoseLevel + 1;
        if (counted < 1)
        {
            return;
        }
        var who = HasPaid ? "PU-" : "";
        if (GameSetting.Mode == LevelMode.AgainstTheClock)
        {
            GameSetting.TimeWait += rules.TimeCus1 * counted;
            Log.Info($"{who}TimeCusWait1+{GameSetting.GetExactFormat(rules.TimeCus1 * counted)}");
        }
        else if (GameSetting.Mode == LevelMode.Patients)
        {
            GameSetting.TimeInit += rules.TimeCus2 * counted;
            GameSetting.TimeWait += rules.TimeCus3 * counted;
            Log.Info($"{who}TimeInit+{GameSetting.GetExactFormat(rules.TimeCus2 * counted)}");
            Log.Info($"{who}TimeCusWait2+{GameSetting.GetExactFormat(rules.TimeCus3 * counted)}");
        }
    }

    /// <summary>Counts a lost or abandoned level, once for each level.</summary>
    public static void CountLoss()
    {
        var map = Map;
        var level = map.Level;
        if (GameSetting.ModeGameplay != PlayKind.Level || level < Rules.LevelUnlock)
        {
            return;
        }
        map.LoseStreak++;
        map.CountWin = 0;
        // LoseStreak grows with every loss counted here, CountLose only if no lost level is on
        // record or this one comes right after it. From zero, losing levels 20, 20 and 21 makes
        // LoseStreak 3 and CountLose 2.
        if (map.LevelLoseStreak == 0 || level == map.LevelLoseStreak + 1)
        {
            map.CountLose++;
        }
        map.LevelLoseStreak = level;
        Analytics.TrackTypeDatabase("LoseTypeDB", map.TypeDB);
    }

    /// <summary>Counts a won level towards harder goals, unless it was lost before.</summary>
    public static void CountWin()
    {
        var map = Map;
        if (GameSetting.ModeGameplay == PlayKind.Level && map.Level != map.LevelLoseStreak && map.Level >= Rules.LevelUnlock)
        {
            map.CountWin++;
            Analytics.TrackTypeDatabase("WinTypeDB", map.TypeDB);
        }
    }

    private static void ChooseForPaying(ConfigTypeDB rules)
    {
        var map = Map;
        if (map.Level < rules.LevelUnlock)
        {
            map.TypeDB = 0;
            return;
        }
        // The level where a payer is first seen here is remembered, and the goals stay as they are
        // until a later level.
        if (map.LevelPurcharse == 0)
        {
            map.LevelPurcharse = map.Level;
        }
        if (map.LevelPurcharse >= map.Level)
        {
            return;
        }
        switch (map.TypeDB)
        {
            // Type 1 waits for enough wins before it rises to 2, and type 2 for enough losses
            // before it drops to 1. Type 0 reaches the default and becomes 2 without any count.
            case 1 when map.CountWin < rules.CountWin:
            case 2 when !HasLostEnough(map, rules):
                return;
            case 2:
                Change(map, 1);
                return;
            default:
                Change(map, 2);
                return;
        }
    }

    private static void ChooseForOthers(ConfigTypeDB rules)
    {
        var map = Map;
        // A 2 set by the paying rules has no place here and falls back to 0, with the counters
        // left as they are.
        if (map.Level < rules.LevelUnlock || map.TypeDB is not (0 or 1))
        {
            map.TypeDB = 0;
        }
        else if (map.TypeDB == 0 && map.CountWin >= rules.CountWin)
        {
            Change(map, 1);
        }
        else if (map.TypeDB == 1 && HasLostEnough(map, rules))
        {
            Change(map, 0);
        }
    }

    /// <summary>
    /// Losses alone do not lower the goals: the player must also have got past the level lost last,
    /// so the type holds while that level is retried.
    /// </summary>
    private static bool HasLostEnough(DataWorldmap map, ConfigTypeDB rules) =>
        map.CountLose >= rules.CountLose && map.Level >= map.LevelLoseStreak + 1;

    /// <summary>
    /// Clears the counters so that the next change has to be earned anew. LoseStreak is left alone,
    /// because EaseArrivals works from it and not from the type.
    /// </summary>
    private static void Change(DataWorldmap map, int goals)
    {
        map.TypeDB = goals;
        map.CountLose = 0;
        map.CountWin = 0;
        map.LevelLoseStreak = 0;
    }
}
