namespace Lumaren.Game.Tests.Player.Sync;

/// <summary>
/// A line on which for a while nothing arrives, whether or not the game knows that it is cut. What came meanwhile is lost, and the
/// line opens anew. It can also refuse to greet back.
/// </summary>
internal sealed class LossyChannel(IChannel line, Func<bool> isDeaf, Func<bool> isCut, Func<bool> refusesGreeting) : IChannel
{
    private bool _wasAway;

    public void Emit(string name, string what)
    {
        if (!isCut())
        {
            line.Emit(name, what);
        }
    }

    public IReadOnlyList<ChannelNews> Take()
    {
        var news = line.Take();
        if (isDeaf() || isCut())
        {
            _wasAway = true;
            return isCut() ? [new(ChannelNews.Disconnect)] : [];
        }
        if (_wasAway)
        {
            _wasAway = false;
            return [new(ChannelNews.Connect)];
        }
        return refusesGreeting() ? [.. news.Select(static each => each.Name == "user_connect_socket_result" ? each with { What = """{ "status": 1 }""" } : each)] : news;
    }

    public void Dispose() => line.Dispose();
}
