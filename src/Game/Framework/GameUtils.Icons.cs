namespace Lumaren.Game;

// What rewards look like, and what is said about them.
public static partial class GameUtils
{
    /// <summary>The pictures of lettered titles come in this order, and after them the one in the player's own language.</summary>
    private static readonly string[] s_lettered = ["en", "ja", "ko", "zh"];

    private static List<string> Lettered => [.. s_lettered.Union([Words.Language])];

    /// <summary>The picture of a reward. Avatars, frames and things to wear are called by their number; each season has its own medals.</summary>
    public static Picture? GetRewardIcon(REWARD_TYPE rewardType, REWARD_SIZE rewardSize, int id = 0) => rewardType switch
    {
        REWARD_TYPE.AVATAR => GetAvatarIcon(id),
        REWARD_TYPE.FRAME => GetFrameIcon(id),
        REWARD_TYPE.POINT_SSP when Pictures.Find(SeasonPassManager.NameOf("medal")) is { } medal => medal,
        >= REWARD_TYPE.HEAD and <= REWARD_TYPE.ACCESSORY when GetFashionIcon(id, rewardType - REWARD_TYPE.HEAD + 1) is { } icon => icon,
        _ => RewardIcons.Find(rewardType, rewardSize),
    };

    /// <summary>A part of an outfit; nothing if there is none of this number.</summary>
    /// <param name="id">Its number.</param>
    /// <param name="type">1 hair, 2 body, 3 shoes, 4 accessory.</param>
    public static Picture? GetFashionIcon(int id, int type) =>
        ConnectDB.GetTableFashion(type)?.GetValueOrDefault(id) is { } part ? Pictures.Find(part.Name) : null;

    /// <summary>The same reward while the player cannot have it yet.</summary>
    public static Picture? GetRewardIconLock(REWARD_TYPE rewardType, REWARD_SIZE rewardSize) =>
        RewardIcons.Find(rewardType, rewardSize) is { } icon ? RewardIcons.Marked(icon, "rewards/mark-lock") : null;

    public static Picture GetAvatarIcon(int id) => Pictures.Find($"avatars/Avatar_{id}") ?? Pictures.Get("avatars/Avatar_1");

    public static Picture GetFrameIcon(int id) =>
        Pictures.Find(GameConfigManager.Instance.tableAvatar.Frame.Find(row => row.ID == id) is { Picture: { Length: > 0 } own } ? own : $"avatars/Frame_{id}") ?? Pictures.Get("avatars/Frame_1");

    /// <summary>What a boost does, in the player's language; nothing for other rewards.</summary>
    public static string GetInforBoost(REWARD_TYPE rewardType) => rewardType switch
    {
        REWARD_TYPE.FREEZE or REWARD_TYPE.FREEZE_INFI => I18nExtension.GetTextI18n("Boost/Boost_info_2"),
        REWARD_TYPE.ROCKET or REWARD_TYPE.ROCKET_INFI => I18nExtension.GetTextI18n("Boost/Boost_info_3"),
        REWARD_TYPE.ROBOTSERVICE or REWARD_TYPE.ROBOTSERVICE_INFI => I18nExtension.GetTextI18n("Boost/Boost_info_4"),
        REWARD_TYPE.SUPERMACHINE or REWARD_TYPE.SUPERMACHINE_INFI => I18nExtension.GetTextI18n("Boost/Boost_info_5"),
        REWARD_TYPE.DOUBLEREVENUE or REWARD_TYPE.DOUBLEREVENUE_INFI => I18nExtension.GetTextI18n("Boost/Boost_info_6"),
        REWARD_TYPE.CLEANMACHINE or REWARD_TYPE.CLEANMACHINE_INFI => I18nExtension.GetTextI18n("Boost/Boost_info_7"),
        REWARD_TYPE.DOCTORSKILL or REWARD_TYPE.DOCTORSKILL_INFI => I18nExtension.GetTextI18n("Boost/Boost_info_8"),
        _ => "",
    };

    /// <summary>The pictures of a lettered title; nothing for a language that has none.</summary>
    public static IReadOnlyList<Picture?> GetHeaderPictures(string term) =>
        [.. Lettered.Select(language => Pictures.Find($"titles/{language}/{term}"))];

    /// <summary>
    /// Shows a screen's name as a picture, if there is one in the player's language. Whatever has no picture is read as text.
    /// </summary>
    public static void LoadImageHeaderPopup(IReadOnlyList<Picture?> lstText, Image imgHeader, Label txtHeader)
    {
        var picture = lstText.ElementAtOrDefault(Lettered.IndexOf(Words.Language));
        imgHeader.Object.Active = picture is not null;
        txtHeader.Object.Active = picture is null;
        if (picture is not null)
        {
            imgHeader.Picture = picture;
            imgHeader.UseOwnSize();
        }
    }
}
