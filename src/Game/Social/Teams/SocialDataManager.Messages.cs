namespace Lumaren.Game;

// What the team has said, for whoever does not look at the chat.
public sealed partial class SocialDataManager
{
    /// <summary>What others have said in this run.</summary>
    public static List<MessageData> listChatNewMessage { get; private set; } = [];

    public static List<MessageData> listCurrentChatMessage { get; private set; } = [];

    /// <summary>The first lines that came count as new; later ones come one by one.</summary>
    public static bool setChatMessage { get; private set; }

    private static string LastSeen => ServerFiles.NameOf("SetLastSeenMsgOfFriend");

    public static void ResetChatCurrentMsg() => listCurrentChatMessage = [];

    public static void ResetChatNewMessage() => listChatNewMessage = [];

    /// <summary>The last line that somebody else has written; -1 without one.</summary>
    public static int GetLastSeenMsgOfFriend(List<MessageData>? lines) => lines?.FindLast(static line => !line.IsMine)?.request_id ?? -1;

    public static int GetSavedLastSeenMsgOfFriend() => Preferences.GetInt(LastSeen, -1);

    public static void SetLastSeenMsgOfFriend() => Preferences.SetInt(LastSeen, GetLastSeenMsgOfFriend(listCurrentChatMessage));

    public static bool HasNewMessage() => listChatNewMessage.Count > 0 && GetLastSeenMsgOfFriend(listChatNewMessage) != GetSavedLastSeenMsgOfFriend();

    /// <summary>Somebody has said something that the player has not read, perhaps before this run. Lines that have gone are no news.</summary>
    public static bool HasUnread => GetLastSeenMsgOfFriend(listCurrentChatMessage) > GetSavedLastSeenMsgOfFriend();

    /// <summary>Requests with which the player could help.</summary>
    public static int GetMessageRequestCount() =>
        listCurrentChatMessage.Count(static line => line is { Type: MESSAGE_TYPE.HEART or MESSAGE_TYPE.BOOST, CanHelp: true });

    private static void OnCurrentMessages(List<MessageData> lines)
    {
        listCurrentChatMessage = [.. lines];
        FetchGifts(lines);
        if (!setChatMessage)
        {
            setChatMessage = true;
            listChatNewMessage.AddRange(lines);
        }
        EventManager.RaiseOnChatUpdateRedDot();
    }

    /// <summary>What others have given lies in the letter box.</summary>
    private static void FetchGifts(List<MessageData> lines)
    {
        if (lines.Exists(static line => line is { IsMine: true, Type: MESSAGE_TYPE.HEART or MESSAGE_TYPE.BOOST, accepted_number: > 0 }))
        {
            MapController.Instance?.GetListMail();
        }
    }

    /// <summary>Whoever was turned away, or has thought better of it, leaves nothing to read.</summary>
    private static void OnRemoved(List<int> ids)
    {
        listCurrentChatMessage.RemoveAll(line => ids.Contains(line.request_id));
        listChatNewMessage.RemoveAll(line => ids.Contains(line.request_id));
        EventManager.RaiseOnChatUpdateRedDot();
    }

    private void OnNewMsgRecievedEvent(MessageData line)
    {
        Log.Info($"In the chat of the team: {line.Type}, helped by {line.accepted_number}.");
        if (line.Type is MESSAGE_TYPE.MEMBER_JOIN or MESSAGE_TYPE.MEMBER_LEFT)
        {
            // However many come and leave at once, one question tells who is there.
            CancelCall(nameof(LoadTeamDatas));
            CallLater(nameof(LoadTeamDatas), 0, () => LoadTeamDatas(null, raiseEvent: false));
        }
        if (!line.IsMine)
        {
            listChatNewMessage.Add(line);
        }
        FetchGifts([line]);
        if (listCurrentChatMessage.FindIndex(known => known.request_id == line.request_id) is >= 0 and var place)
        {
            listCurrentChatMessage[place] = line;
        }
        else
        {
            listCurrentChatMessage.Add(line);
        }
        if (line is { Type: MESSAGE_TYPE.MEMBER_LEFT, IsMine: true })
        {
            // The player has left, or was removed.
            NoteFarewell();
            ResetData();
            // Answers to what was asked before know nothing of it.
            _known = _asked;
            Remember(null);
            EventManager.RaiseOnTeamLeaveEvent();
            ResetChatCurrentMsg();
            ResetChatNewMessage();
        }
        EventManager.RaiseOnChatUpdateRedDot();
    }
}
