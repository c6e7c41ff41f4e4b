using System.Text.Json;

namespace Lumaren.Game;

/// <summary>A letter as the server sends it.</summary>
public sealed class EmailData
{
    public int id;
    public string title = "";
    public string content = "";
    public string time_send = "";
    public string sent_by = "";

    /// <summary>Somebody of the player's team has helped.</summary>
    public bool IsFromTeam => sent_by == "Social";

    /// <summary>Who has written it, as players read it.</summary>
    public string Sender => IsFromTeam ? I18nExtension.GetTextI18n("Social/Notice") : sent_by;

    /// <summary>Until when its gift can be taken; empty if it stays.</summary>
    public string? expire_time;

    /// <summary>An <see cref="EMAIL_TYPE"/>.</summary>
    public int email_type;
    public int is_read;

    /// <summary>What it brings, as JSON; empty if it only tells something.</summary>
    public string? gift;

    private ForceSetGift? _gift;

    /// <summary>1 once the gift has been taken.</summary>
    public int isClaim => DataManager.GetDataModel().mail.IsClaimed(id) ? 1 : 0;

    public EMAIL_TYPE Type => (EMAIL_TYPE)email_type;

    /// <summary>Its gift sets what the player has, instead of adding to it.</summary>
    public bool SetsValues => Type is EMAIL_TYPE.FORCESET or EMAIL_TYPE.FORCESET_NO_CONFIRM;

    /// <summary>Whether it has a place in the list. A gift without anything in it is listed only when the team has sent it.</summary>
    public bool IsListed => Type switch
    {
        EMAIL_TYPE.NORMAL or EMAIL_TYPE.IMPORTANT or EMAIL_TYPE.FORCESET => true,
        EMAIL_TYPE.GIFT => HasGift || IsFromTeam,
        _ => false,
    };

    public bool HasGift => !string.IsNullOrEmpty(gift);

    /// <summary>What the player gets or, for some letters, has from then on.</summary>
    public List<GameRewardItem> ParseRewards() => (_gift ??= Parse()).reward;

    /// <summary>The levels to which it brings the player.</summary>
    public List<MapData> ParseResDatas() => (_gift ??= Parse()).map;

    /// <summary>When it ends; nothing for a letter that stays, and for one whose end cannot be read.</summary>
    public DateTime? TryParseExpireTime() => DateTimeUtils.TryParseExactFormat(expire_time, out var end) ? end : null;

    private ForceSetGift Parse()
    {
        try
        {
            return !HasGift ? new()
                : SetsValues ? Json.Read<ForceSetGift>(gift!)
                : new() { reward = Json.Read<List<GameRewardItem>>(gift!) };
        }
        catch (JsonException)
        {
            return new();
        }
    }

    private sealed class ForceSetGift
    {
        public List<GameRewardItem> reward = [];
        public List<MapData> map = [];
    }
}
