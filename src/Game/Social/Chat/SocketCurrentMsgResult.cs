namespace Lumaren.Game;

/// <summary>What has been said lately, the newest line last.</summary>
public sealed class SocketCurrentMsgResult : GameSocketResultBase
{
    public List<MessageData>? messageDatas;

    public static new SocketCurrentMsgResult Parse(string what)
    {
        var result = Parse(new SocketCurrentMsgResult(), what);
        result.messageDatas = result.Read<List<MessageData>>();
        return result;
    }
}
