namespace Lumaren.Server.Channels;

/// <summary>How much a device may send. Whoever plays never notices it, however fast he taps stickers.</summary>
internal sealed class Pace(TimeProvider time)
{
    private const double AtOnce = 40;
    private const double PerSecond = 5;

    /// <summary>After so many refusals nobody is at the other end who reads answers.</summary>
    private const int MostRefused = 200;

    private double _left = AtOnce;
    private long _last = time.GetTimestamp();
    private int _refused;

    public bool IsFlood => _refused >= MostRefused;

    public bool Allows()
    {
        var now = time.GetTimestamp();
        _left = Math.Min(AtOnce, _left + PerSecond * time.GetElapsedTime(_last, now).TotalSeconds);
        _last = now;
        if (_left < 1)
        {
            _refused++;
            return false;
        }
        _left--;
        _refused = Math.Max(0, _refused - 1);
        return true;
    }
}
