namespace Lumaren.Game;

/// <summary>What the warning popup can say.</summary>
public enum WARNING_TYPE
{
    NO_INTERNET_PURCHASE = 1,
    NO_INTERNET = 2,

    /// <summary>Names the level.</summary>
    UNLOCK_AT = 3,

    /// <summary>Names how long a name may be.</summary>
    NAME_LENGHT = 4,
    PURCHASE_CANCELED = 5,
    NO_MAIL = 6,
    SERVER_ERROR = 7,
    CANT_CLAIM_GIFT_EVENT = 8,
    SERVER_ERROR_EVENTRACING = 9,

    /// <summary>The room's decorations come first.</summary>
    WARNING_DECOR = 10,
    WARNING_LOGOUTFB = 11,
    WARNING_SOCKET = 12,
    Chat_Msg_Input = 13,
    Chat_Msg_Long = 14,
    Member_Notice = 15,
    TeamName_Notice1 = 16,
    TeamName_Notice2 = 17,
    Name_Notice = 18,
    Try_Again1 = 19,
    SERVER_ERROR_EmergencyRush = 20,
    CANT_CLAIM_GIFT_EmergencyRush = 21,
    WARNING_MAILBOX_COIN = 22,
    WARNING_MAILBOX_HEART = 23,
}
