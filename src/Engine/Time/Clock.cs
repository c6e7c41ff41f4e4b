namespace Lumaren.Engine;

/// <summary>The only source of time: game time can be slowed and stopped, real time cannot.</summary>
public sealed class Clock
{
    /// <summary>A picture that took longer counts as this much game time, so that a hiccup does not skip a scene.</summary>
    internal const double LongestPicture = 0.25;

    private readonly Func<DateTimeOffset> _date;

    internal Clock(Func<DateTimeOffset>? date)
    {
        var start = new DateTimeOffset(2026, 1, 5, 9, 0, 0, TimeSpan.Zero);
        _date = date ?? (() => start.AddSeconds(PreciseRealTime));
    }

    /// <summary>The clock of the running game.</summary>
    private static Clock Running => World.Current.Clock;

    /// <summary>Frames since the start.</summary>
    public static long Frame => Running.FrameCount;

    /// <summary>Seconds of game time in this frame.</summary>
    public static float Delta => Running.GameDelta;

    /// <summary>Seconds of real time in this frame.</summary>
    public static float RealDelta => Running.UnscaledDelta;

    /// <summary>Seconds of game time since the start.</summary>
    public static double GameTime => Running.PreciseGameTime;

    /// <summary>Seconds of real time since the start.</summary>
    public static double RealTime => Running.PreciseRealTime;

    /// <summary>Real time as the player has seen it: a hiccup, in which no picture comes, hardly counts.</summary>
    public static double SeenTime => Running.PreciseSeenTime;

    /// <summary>The date and time of day of this device.</summary>
    public static DateTimeOffset UtcNow => Running._date();

    /// <summary>How fast game time runs: 1 is normal, 0 stands still.</summary>
    public static float Scale
    {
        get => Running.TimeScale;
        set => Running.TimeScale = Math.Max(0, value);
    }

    internal long FrameCount { get; private set; }

    internal float GameDelta { get; private set; }

    internal float UnscaledDelta { get; private set; }

    internal double PreciseGameTime { get; private set; }

    internal double PreciseRealTime { get; private set; }

    internal double PreciseSeenTime { get; private set; }

    internal float TimeScale { get; private set; } = 1;

    /// <summary>Real time passes without a picture.</summary>
    internal void Miss(double seconds) => PreciseRealTime += seconds;

    internal void Advance(double seconds)
    {
        FrameCount++;
        UnscaledDelta = (float)seconds;
        PreciseRealTime += seconds;
        var seen = Math.Min(seconds, LongestPicture);
        PreciseSeenTime += seen;
        var game = seen * TimeScale;
        GameDelta = (float)game;
        PreciseGameTime += game;
    }
}
