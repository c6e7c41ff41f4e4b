namespace Lumaren.Game;

/// <summary>What a line of the team's chat is.</summary>
public enum MESSAGE_TYPE
{
    /// <summary>A text or a sticker.</summary>
    CHAT = -1,

    /// <summary>Somebody asks for lives.</summary>
    HEART = 0,

    /// <summary>Somebody asks for coins.</summary>
    BOOST = 1,

    GREEN_MSG = 2,
    YELLOW_MSG = 3,
    RED_MSG = 4,

    /// <summary>Somebody wants to come in. Only the leader sees it.</summary>
    REQUEST_JOIN = 5,

    MEMBER_JOIN = 6,
    MEMBER_LEFT = 7,
    NEW_RESTAURANT = 8,
    UPGRADE_FULL = 9,
}
