namespace Lumaren.Game;

/// <summary>
/// Finds the picture of a reward. Some are an icon of the kit with a mark: a boost that lasts for a while has a clock.
/// </summary>
internal static class RewardIcons
{
    private static readonly Dictionary<REWARD_TYPE, (string Icon, string? Mark)> s_shared = new()
    {
        [REWARD_TYPE.COIN] = ("ui/coin", null),
        [REWARD_TYPE.GEM] = ("ui/gem", null),
        [REWARD_TYPE.HEART] = ("ui/heart", null),
        [REWARD_TYPE.INFINITY_HEART] = ("ui/heart-endless", null),
        [REWARD_TYPE.SMILE] = ("ui/smile", null),
        [REWARD_TYPE.EMERALD] = ("fashion/emerald", null),
        [REWARD_TYPE.KEY] = ("ui/key", null),
        [REWARD_TYPE.FASHION] = ("ui/hanger", null),
        [REWARD_TYPE.FREEZE] = ("ui/music-butter", null),
        [REWARD_TYPE.ROCKET] = ("ui/shoe", null),
        [REWARD_TYPE.ROBOTSERVICE] = ("ui/emblem", null),
        [REWARD_TYPE.NMT] = ("ui/clock", "rewards/mark-plus"),
        [REWARD_TYPE.NMC] = ("ui/team", "rewards/mark-plus"),
        [REWARD_TYPE.PATIENCE] = ("ui/face-calm", "rewards/mark-plus"),
        [REWARD_TYPE.NSC] = ("rewards/NSC", "rewards/mark-plus"),
        [REWARD_TYPE.FREEZE_INFI] = ("ui/music-butter", "rewards/mark-clock"),
        [REWARD_TYPE.ROCKET_INFI] = ("ui/shoe", "rewards/mark-clock"),
        [REWARD_TYPE.ROBOTSERVICE_INFI] = ("ui/emblem", "rewards/mark-clock"),
        [REWARD_TYPE.SUPERMACHINE_INFI] = ("rewards/SUPERMACHINE", "rewards/mark-clock"),
        [REWARD_TYPE.DOUBLEREVENUE_INFI] = ("rewards/DOUBLEREVENUE", "rewards/mark-clock"),
        [REWARD_TYPE.CLEANMACHINE_INFI] = ("rewards/CLEANMACHINE", "rewards/mark-clock"),
        [REWARD_TYPE.DOCTORSKILL_INFI] = ("rewards/DOCTORSKILL", "rewards/mark-clock"),
        [REWARD_TYPE.NOADS_INF] = ("rewards/NO_ADS", "rewards/mark-clock"),
    };

    /// <summary>One drawing serves all sizes, unless there is one for that size alone: "COIN_STORE".</summary>
    public static Picture? Find(REWARD_TYPE reward, REWARD_SIZE size)
    {
        if (Pictures.Find($"rewards/{reward}_{size}") is { } own)
        {
            return own;
        }
        return s_shared.TryGetValue(reward, out var shared)
            ? Marked(Pictures.Get(shared.Icon), shared.Mark)
            : Pictures.Find($"rewards/{reward}");
    }

    /// <summary>The same picture with a mark on its lower right.</summary>
    public static Picture Marked(Picture icon, string? mark) =>
        mark is null ? icon : icon.With(Pictures.Get(mark));
}
