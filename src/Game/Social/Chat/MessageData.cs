using System.Text.Json;

namespace Lumaren.Game;

/// <summary>A line of the team's chat, as the server describes it.</summary>
public sealed class MessageData
{
    public string msg = "";
    public int user_id;
    public string fullname = "";
    public int avatar_id = 1;
    public string avatar_url = "";
    public int avatar_frame = 1;

    /// <summary>The line's number. Changes, answers and removals name it.</summary>
    public int request_id;

    public int request_type;
    public int sticker_id;
    public int sticker_cate;
    public int object_type;

    /// <summary>When it was written.</summary>
    public string time_request = "";

    /// <summary>Until when others can help.</summary>
    public string time_expired = "";

    public int accepted_number;
    public int request_number;

    /// <summary>Who has helped: a list within a text.</summary>
    public string accepted_users = "";

    /// <summary>1 if the server has refused the help.</summary>
    public int msg_error;

    private DateTime? _time;

    public MESSAGE_TYPE Type => (MESSAGE_TYPE)request_type;

    /// <summary>What is read. Villagers send the name of a text, and on a second line whom it is about; what people write stays as it is.</summary>
    public string Text => user_id < 0 && msg.Split('\n', 2) is var parts ? Words.Fill(I18nExtension.GetTextI18n(parts[0]), "0", parts.ElementAtOrDefault(1)) : msg;

    /// <summary>Who has written it. Villagers are called as in the player's language, which the list of members knows.</summary>
    public string Name => user_id < 0 && SocialDataManager.IsInstanced && SocialDataManager.Instance.memberDatas?.Find(member => member.id == user_id) is { } villager ? villager.name : fullname;

    /// <summary>His name where no face shows that he is a villager.</summary>
    public string Who => user_id < 0 ? Words.Fill(I18nExtension.GetTextI18n("Village/marked"), "0", Name) : fullname;

    public bool IsMine => user_id == DataLoginUtils.SyncUserId;

    public bool IsSticker => Type == MESSAGE_TYPE.CHAT && sticker_id != 0 && sticker_cate != 0;

    public DateTime GetExpiredTime() => Read(time_expired);

    public DateTime GetExpiredTimeRequest() => Read(time_request);

    /// <summary>A request without a time has always ended.</summary>
    public bool IsExpiredMsg() => (GetExpiredTime() - TimeUtils.StableServerTime).TotalSeconds <= 0;

    /// <summary>A request that others can still answer.</summary>
    public bool IsOpen => accepted_number < MostHelpers && !IsExpiredMsg();

    /// <summary>The player can help, which everybody does once.</summary>
    public bool CanHelp => !IsMine && !HasHelped(DataLoginUtils.SyncUserId) && IsOpen;

    private int MostHelpers => Type == MESSAGE_TYPE.BOOST ? GameConfigManager.Instance.tableSocial.helpCoinTimes : GameConfigManager.Instance.tableSocial.helpHeartTimes;

    /// <summary>The numbers of those who have helped.</summary>
    public List<string> ParseAcceptedUsers()
    {
        try
        {
            return accepted_users.Length == 0 ? [] : Json.Parse(accepted_users, static all => all.AsArray().Select(static each => $"{each}").ToList());
        }
        catch (JsonException)
        {
            return [];
        }
    }

    public bool HasHelped(int player) => ParseAcceptedUsers().Contains(Words.Digits(player));

    /// <summary>Every record has only one time that counts.</summary>
    private DateTime Read(string text)
    {
        if (_time is null)
        {
            DateTimeUtils.TryParseExactFormat(text, out var time);
            _time = time;
        }
        return _time.Value;
    }
}
