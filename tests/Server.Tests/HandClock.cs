namespace Lumaren.Server.Tests;

/// <summary>A clock that stands until a test moves it. What is due by then happens in that moment.</summary>
internal sealed class HandClock : TimeProvider
{
    private readonly List<HandTimer> _timers = [];

    public DateTimeOffset Now
    {
        get;
        set
        {
            field = value;
            _timers.ToList().ForEach(static timer => timer.Ring());
        }
    } = new(2026, 3, 1, 12, 0, 0, TimeSpan.Zero);

    /// <summary>By how many hours the clocks of the place are ahead of world time.</summary>
    public int Ahead { get; set; }

    public override TimeZoneInfo LocalTimeZone => Ahead == 0 ? TimeZoneInfo.Utc : TimeZoneInfo.CreateCustomTimeZone("Here", TimeSpan.FromHours(Ahead), null, null);

    /// <summary>So much time goes by before each look at it.</summary>
    public TimeSpan BetweenLooks { get; set; }

    public override DateTimeOffset GetUtcNow() => BetweenLooks > TimeSpan.Zero ? Now += BetweenLooks : Now;

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
    {
        var timer = new HandTimer(this, () => callback(state));
        _timers.Add(timer);
        timer.Change(dueTime, period);
        return timer;
    }

    private sealed class HandTimer(HandClock clock, Action happen) : ITimer
    {
        private DateTimeOffset _due;
        private TimeSpan _period;

        public bool Change(TimeSpan dueTime, TimeSpan period)
        {
            (_due, _period) = (clock.Now + dueTime, period);
            Ring();
            return true;
        }

        public void Ring()
        {
            if (clock.Now >= _due)
            {
                _due = clock.Now + _period;
                happen();
            }
        }

        public void Dispose() => clock._timers.Remove(this);

        public ValueTask DisposeAsync()
        {
            Dispose();
            return default;
        }
    }
}
