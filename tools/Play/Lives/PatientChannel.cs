namespace Lumaren.Play.Lives;

/// <summary>Asks only now and then what has come. In every frame, that would take longer than the game itself.</summary>
internal sealed class PatientChannel(IChannel line) : IChannel
{
    private const double Pause = 0.5;

    private double _next;

    public void Emit(string name, string what) => line.Emit(name, what);

    public IReadOnlyList<ChannelNews> Take()
    {
        if (Clock.RealTime < _next)
        {
            return [];
        }
        _next = Clock.RealTime + Pause;
        return line.Take();
    }

    public void Dispose() => line.Dispose();
}
