namespace Lumaren.Game;

/// <summary>The three numberings of the boosts side by side: kind, reward code and row of the boost table.</summary>
internal static class BoostRewards
{
    private static readonly (BOOST_TYPE Boost, REWARD_TYPE Reward, int TableId)[] s_all =
    [
        (BOOST_TYPE.Freeze, REWARD_TYPE.FREEZE, 7),
        (BOOST_TYPE.Rocket, REWARD_TYPE.ROCKET, 6),
        (BOOST_TYPE.RobotService, REWARD_TYPE.ROBOTSERVICE, 8),
        (BOOST_TYPE.SuperMachine, REWARD_TYPE.SUPERMACHINE, 10),
        (BOOST_TYPE.DoubleRevenue, REWARD_TYPE.DOUBLEREVENUE, 9),
        (BOOST_TYPE.CleanMachine, REWARD_TYPE.CLEANMACHINE, 12),
        (BOOST_TYPE.DoctorSkill, REWARD_TYPE.DOCTORSKILL, 11),
        (BOOST_TYPE.NMT, REWARD_TYPE.NMT, 1),
        (BOOST_TYPE.NMC, REWARD_TYPE.NMC, 2),
        (BOOST_TYPE.PATIENCE, REWARD_TYPE.PATIENCE, 4),
        (BOOST_TYPE.NSC, REWARD_TYPE.NSC, 3),
    ];

    public static bool IsBoost(REWARD_TYPE reward) => Array.Exists(s_all, each => each.Reward == reward);

    /// <summary>The reward code of a boost, or none.</summary>
    public static REWARD_TYPE RewardOf(BOOST_TYPE boost) => Array.Find(s_all, each => each.Boost == boost).Reward;

    /// <summary>The boost of a reward code; codes that are no boost give the first one.</summary>
    public static BOOST_TYPE BoostOf(REWARD_TYPE reward) => Array.Find(s_all, each => each.Reward == reward).Boost;

    /// <summary>How many of a boost a new player has.</summary>
    public static int CountAtStart(BOOST_TYPE boost) => RowOf(boost).Unlock;

    /// <summary>Price, strength and duration of a boost. Whoever hurries asks for it in each frame.</summary>
    public static BoostItemData RowOf(BOOST_TYPE boost)
    {
        foreach (var each in s_all)
        {
            if (each.Boost == boost && ConnectDB.dictBooster.TryGetValue(each.TableId, out var row))
            {
                return row;
            }
        }
        return new();
    }
}
