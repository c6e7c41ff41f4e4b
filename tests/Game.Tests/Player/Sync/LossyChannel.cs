namespace Lumaren.Game.Tests.Player.Sync;

/// <summary>A line on which for a while nothing arrives. What came meanwhile is lost, and the line opens anew.</summary>
internal sealed class LossyChannel(IChannel line, Func<bool> isDeaf) : IChannel
{
    private bool _wasDeaf;

    public void Emit(string name, string what) => line.Emit(name, what);

    public IReadOnlyList<ChannelNews> Take()
    {
        var news = line.Take();
        if (isDeaf())
        {
            _wasDeaf = true;
            return [];
        }
        if (_wasDeaf)
        {
            _wasDeaf = false;
            return [new(ChannelNews.Connect)];
        }
        return news;
    }

    public void Dispose() => line.Dispose();
}
