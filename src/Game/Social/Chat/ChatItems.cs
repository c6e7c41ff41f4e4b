/*
 * Chooses the box and the height for a chat line on behalf of ChatList. KindOf turns a line into a
 * name, which ChatList uses as the key of its stacks of spare boxes and hands to Make when a stack
 * has none left. HeightOf is asked before a box exists, so its cases must match those of KindOf.
 */
namespace Lumaren.Game;

/// <summary>Which box shows which line of the chat.</summary>
public static class ChatItems
{
    private const string Guest = "_guest";

    /// <summary>The name of its box. What others say looks different from what the player says.</summary>
    public static string KindOf(MessageData line)
    {
        var guest = line.IsMine ? "" : Guest;
        return line.Type switch
        {
            MESSAGE_TYPE.HEART => "msg_request_live" + guest,
            MESSAGE_TYPE.BOOST => "msg_request_coins" + guest,
            MESSAGE_TYPE.GREEN_MSG or MESSAGE_TYPE.MEMBER_JOIN => "msg_green_item",
            MESSAGE_TYPE.RED_MSG or MESSAGE_TYPE.MEMBER_LEFT => "msg_red_item",
            MESSAGE_TYPE.REQUEST_JOIN => "msg_request_join",
            _ => (line.IsSticker ? "msg_sticker_item" : "msg_chat_item") + guest,
        };
    }

    public static MessageItemBase Make(string kind)
    {
        // A name such as "msg_request_live_guest" gives false here and then matches
        // "msg_request_live" without its ending. The green, red and join names do not carry the
        // ending, and their boxes take no side.
        var isMine = !kind.EndsWith(Guest, StringComparison.Ordinal);
        return kind.Replace(Guest, "", StringComparison.Ordinal) switch
        {
            "msg_request_live" => new ItemMsgHeart(isMine),
            "msg_request_coins" => new ItemMsgCoin(isMine),
            "msg_green_item" => new ItemMsgJoinTeam(isGood: true),
            "msg_red_item" => new ItemMsgJoinTeam(isGood: false),
            "msg_request_join" => new ItemMsgAcceptTeam(),
            "msg_sticker_item" => new ItemMsgSticker(isMine),
            _ => new ItemChat(isMine),
        };
    }

    public static float HeightOf(MessageData line) => line.Type switch
    {
        MESSAGE_TYPE.HEART or MESSAGE_TYPE.BOOST => ItemRequest.Height,
        MESSAGE_TYPE.GREEN_MSG or MESSAGE_TYPE.MEMBER_JOIN or MESSAGE_TYPE.RED_MSG or MESSAGE_TYPE.MEMBER_LEFT => ItemMsgJoinTeam.Height,
        MESSAGE_TYPE.REQUEST_JOIN => ItemMsgAcceptTeam.Height,
        _ => line.IsSticker ? ItemMsgSticker.Height : ItemChat.HeightOf(line),
    };
}
