namespace Lumaren.Play.Events;

/// <summary>What won levels mostly bring to an event, so that a player knows how far the next gift is.</summary>
/// <param name="points">All his points there.</param>
internal sealed class LevelGains(Func<int> points)
{
    private const int Remembered = 5;

    private readonly Queue<int> _last = [];
    private int _before;

    /// <summary>0 as long as nobody knows.</summary>
    public double Usual => _last.Count == 0 ? 0 : _last.Average();

    public void Begin() => _before = points();

    public void End()
    {
        if (points() - _before is > 0 and var gain)
        {
            _last.Enqueue(gain);
            if (_last.Count > Remembered)
            {
                _last.Dequeue();
            }
        }
    }
}
