namespace Lumaren.Game;

// What the player's team does.
public static partial class EventManager
{
    /// <summary>The player's team is known, or another one: before and now.</summary>
    public static event Action<TeamData?, TeamData?>? onTeamDataEvent;

    /// <summary>The server has removed the player, or he has left.</summary>
    public static event Action? onTeamLeave;

    /// <summary>Somebody has changed the team.</summary>
    public static event Action? onTeamEditEvent;

    /// <summary>The leader has let somebody in, or has refused him.</summary>
    public static event Action<bool>? onAcceptOrRejectEvent;

    public static event Action<List<MessageData>>? onGetChatCurrentMsgEvent;

    public static event Action<MessageData>? onNewMsgRecieveEvent;

    /// <summary>Lines are gone.</summary>
    public static event Action<List<int>>? onTeamHasRemoveEvent;

    /// <summary>The server has answered the player's help.</summary>
    public static event Action<MessageData>? onAcceptItemResultEvent;

    /// <summary>When the player may ask again for coins and for lives, and what time it is there.</summary>
    public static event Action<DateTime, DateTime, DateTime>? onGetRequestTimeEvent;

    public static event Action? onChatUpdateRedDot;

    public static event Action? onUserChangeProfile;

    public static void RaiseTeamDataEvent(TeamData? before, TeamData? now) => onTeamDataEvent?.Invoke(before, now);

    public static void RaiseOnTeamLeaveEvent() => onTeamLeave?.Invoke();

    public static void RaiseOnTeamEditEvent() => onTeamEditEvent?.Invoke();

    public static void RaiseAcceptOrRejectEvent(bool accept) => onAcceptOrRejectEvent?.Invoke(accept);

    public static void RaiseGetChatCurrentMsgEvent(List<MessageData> lines) => onGetChatCurrentMsgEvent?.Invoke(lines);

    public static void RaiseNewMsgRecieveEvent(MessageData line) => onNewMsgRecieveEvent?.Invoke(line);

    public static void RaiseTeamHasRemoveEvent(List<int> lines) => onTeamHasRemoveEvent?.Invoke(lines);

    public static void RaiseAcceptItemEvent(MessageData line) => onAcceptItemResultEvent?.Invoke(line);

    public static void RaiseGetTimeRequestEvent(DateTime coins, DateTime lives, DateTime now) => onGetRequestTimeEvent?.Invoke(coins, lives, now);

    public static void RaiseOnChatUpdateRedDot() => onChatUpdateRedDot?.Invoke();

    public static void RaiseOnUserChangeProfileEvent() => onUserChangeProfile?.Invoke();
}
