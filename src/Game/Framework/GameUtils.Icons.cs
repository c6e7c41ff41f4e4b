namespace Lumaren.Game;

// What rewards look like.
public static partial class GameUtils
{
    /// <summary>
    /// The picture of a reward. Items to wear, avatars and frames are called by their number. One drawing serves all sizes,
    /// unless there is one for that size alone: "rewards/COIN_STORE".
    /// </summary>
    public static Picture? GetRewardIcon(REWARD_TYPE rewardType, REWARD_SIZE rewardSize, int id = 0) => rewardType switch
    {
        REWARD_TYPE.AVATAR => GetAvatarIcon(id),
        REWARD_TYPE.FRAME => GetFrameIcon(id),
        _ => Pictures.Find($"rewards/{rewardType}_{rewardSize}") ?? Pictures.Find($"rewards/{rewardType}"),
    };

    /// <summary>The same reward while it cannot be had yet.</summary>
    public static Picture? GetRewardIconLock(REWARD_TYPE rewardType, REWARD_SIZE rewardSize) =>
        Pictures.Find($"rewards/{rewardType}_{rewardSize}_LOCK") ?? Pictures.Find($"rewards/{rewardType}_LOCK");

    public static Picture GetAvatarIcon(int id) => Pictures.Find($"rewards/Avatar_{id}") ?? Pictures.Get("rewards/Avatar_1");

    public static Picture GetFrameIcon(int id) => Pictures.Find($"rewards/Frame_{id}") ?? Pictures.Get("rewards/Frame_1");
}
