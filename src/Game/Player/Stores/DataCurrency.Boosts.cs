/*
 * Keeps two kinds of boosts in the currency store: counts by BOOST_TYPE, and end times by
 * REWARD_TYPE that a Lease reads and moves. BoostKey and TimedKey turn a type into its storage
 * key, and null means there is nothing to read or store. Changes of a count go through StoreBoost,
 * then raise the event if asked and are reported to AppAnalytics.
 */
namespace Lumaren.Game;

// Boosts that are counted, and boosts that run until a time.
public sealed partial class DataCurrency
{
    /// <summary>How many of this boost the player has; a new player has what the boost table gives.</summary>
    public int GetBoost(BOOST_TYPE type)
    {
        if (BoostKey(type) is not { } key)
        {
            return 0;
        }
        // The table is asked only while no count is stored. A stored 0 stays 0, so a player who
        // used up the first boosts does not get them again.
        return HasKey(key) ? GetInt(key) : GetInt(key, Math.Max(0, BoostRewards.CountAtStart(type)));
    }

    public string GetBoostName(BOOST_TYPE type) => Enum.IsDefined(type) ? type.ToString() : "";

    /// <summary>
    /// The first change turns the starting count into a stored one: with 3 from the table and 2
    /// added, 5 is written, and the table no longer matters.
    /// </summary>
    public void AddBoost(BOOST_TYPE type, string changeType, string detail, TYPE_ECONOMY economy, int amount, bool raiseEvents)
    {
        StoreBoost(type, Amount.Plus(GetBoost(type), amount));
        Raise(BoostRewards.RewardOf(type), raiseEvents);
        AppAnalytics.TrackEarnSource(economy.ToString(), changeType, GetBoostName(type), amount);
    }

    /// <summary>
    /// Taking 5 from 2 leaves 0, because StoreBoost stops there, yet 5 is reported as spent.
    /// </summary>
    public void MinusBoost(BOOST_TYPE type, string changeType, string detail, int amount, bool raiseEvents)
    {
        StoreBoost(type, Amount.Minus(GetBoost(type), amount));
        AppAnalytics.TrackSpentSource(changeType, detail, GetBoostName(type), amount);
        Raise(BoostRewards.RewardOf(type), raiseEvents);
    }

    public void SetBoost(BOOST_TYPE type, string changeType, string detail, int amount, bool raiseEvents)
    {
        StoreBoost(type, amount);
        Raise(BoostRewards.RewardOf(type), raiseEvents);
        AppAnalytics.TrackEarnSource(nameof(TYPE_ECONOMY.EARN), changeType, GetBoostName(type), amount);
    }

    /// <summary>Until when a timed boost or the time without ads runs; empty when it never did.</summary>
    public string GetBoostInfi(REWARD_TYPE type) => TimedKey(type) is { } key ? new Lease(this, key).End(TimeUtils.GetStableServerTime()) : "";

    /// <summary>Lets a timed boost run longer: from its end while it runs, from now afterwards.</summary>
    public void AddBoostInfi(REWARD_TYPE type, string changeType, string detail, TYPE_ECONOMY economy, int seconds, bool raiseEvents)
    {
        // The end is reckoned on the same clock that GetBoostInfi and SetBoostInfi use; another
        // clock here would shift the time left.
        if (TimedKey(type) is { } key)
        {
            new Lease(this, key).Extend(TimeUtils.GetStableServerTime(), seconds);
        }
        AppAnalytics.TrackEarnSource(economy.ToString(), changeType, type.ToString(), seconds);
    }

    /// <summary>
    /// Starts again from now instead of extending: with 600 seconds left, setting 300 leaves 300,
    /// where adding 300 would leave 900. The time without ads is left as it is.
    /// </summary>
    public void SetBoostInfi(REWARD_TYPE type, string changeType, string detail, int seconds, bool raiseEvents)
    {
        if (type != REWARD_TYPE.NOADS_INF && TimedKey(type) is { } key)
        {
            new Lease(this, key).Begin(TimeUtils.GetStableServerTime(), seconds);
        }
        AppAnalytics.TrackEarnSource(nameof(TYPE_ECONOMY.EARN), changeType, type.ToString(), seconds);
    }

    /// <summary>
    /// Apart from PATIENCE, the key is built from the name of the enum member, so renaming a member
    /// would lose touch with the counts already saved.
    /// </summary>
    private static string? BoostKey(BOOST_TYPE type) => type switch
    {
        BOOST_TYPE.PATIENCE => "Boost_Patience",
        _ when Enum.IsDefined(type) => "Boost_" + type,
        _ => null,
    };

    private static string? TimedKey(REWARD_TYPE type) => type switch
    {
        REWARD_TYPE.SUPERMACHINE_INFI => "Boost_SuperMachine_Infi",
        REWARD_TYPE.DOUBLEREVENUE_INFI => "Boost_DoubleRevenue_Infi",
        REWARD_TYPE.CLEANMACHINE_INFI => "Boost_CleanMachine_Infi",
        REWARD_TYPE.DOCTORSKILL_INFI => "Boost_DoctorSkill_Infi",
        REWARD_TYPE.FREEZE_INFI => "Boost_Freeze_Infi",
        REWARD_TYPE.ROCKET_INFI => "Boost_Rocket_Infi",
        REWARD_TYPE.ROBOTSERVICE_INFI => "Boost_RobotService_Infi",
        REWARD_TYPE.NOADS_INF => "Noads_Infi",
        _ => null,
    };

    private void StoreBoost(BOOST_TYPE type, int count)
    {
        if (BoostKey(type) is { } key)
        {
            SetInt(key, Math.Max(0, count));
        }
    }
}
