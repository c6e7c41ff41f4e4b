namespace Lumaren.Game;

/// <summary>One line of the chat that is new, or has changed.</summary>
public sealed class SocketNewMsgResult : GameSocketResultBase
{
    public MessageData? msgData;

    public static new SocketNewMsgResult Parse(string what)
    {
        var result = Parse(new SocketNewMsgResult(), what);
        result.msgData = result.Read<MessageData>();
        return result;
    }
}
