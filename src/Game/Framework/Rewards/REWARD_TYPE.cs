namespace Lumaren.Game;

/// <summary>What a reward is. The names also name icons and reports.</summary>
public enum REWARD_TYPE
{
    NO_ADS = -1,
    NONE = 0,
    COIN = 1,
    GEM = 2,
    HEART = 3,

    /// <summary>Seconds without losing lives.</summary>
    INFINITY_HEART = 4,

    FREEZE = 5,
    ROCKET = 6,
    ROBOTSERVICE = 7,
    HEAD = 8,
    BODY = 9,
    SHOES = 10,
    ACCESSORY = 11,
    SUPERMACHINE = 12,
    DOUBLEREVENUE = 13,
    CLEANMACHINE = 14,
    DOCTORSKILL = 15,
    NMT = 16,
    NMC = 17,
    PATIENCE = 18,
    NSC = 19,
    FASHION = 20,
    SUPERMACHINE_INFI = 21,
    DOUBLEREVENUE_INFI = 22,
    CLEANMACHINE_INFI = 23,
    DOCTORSKILL_INFI = 24,
    FREEZE_INFI = 25,
    ROCKET_INFI = 26,
    ROBOTSERVICE_INFI = 27,
    SKIP_LEVEL = 28,
    NOADS_INF = 29,
    AVATAR = 31,
    FRAME = 41,
    DECO = 51,
    POINT_SSP = 52,
    RANK_SSP = 53,

    /// <summary>For the fashion week.</summary>
    EMERALD = 54,
    DOLA = 61,
    SMILE = 62,
    KEY = 63,
}
