namespace Lumaren.Engine;

/// <summary>What a routine waits for before its next step.</summary>
public readonly struct Wait
{
    internal enum Kind
    {
        Frame,
        EndOfFrame,
        Physics,
        GameTime,
        RealTime,
        Condition,
        Routine,
    }

    private readonly object? _what;

    private Wait(Kind kind, float seconds = 0, object? what = null)
    {
        For = kind;
        Length = seconds;
        _what = what;
    }

    /// <summary>Until the next frame.</summary>
    public static Wait Frame => new(Kind.Frame);

    /// <summary>Until everything in this frame has moved.</summary>
    public static Wait EndOfFrame => new(Kind.EndOfFrame);

    /// <summary>Until the next step of the physics.</summary>
    public static Wait Physics => new(Kind.Physics);

    /// <summary>Some seconds of game time, which can be slowed and stopped.</summary>
    public static Wait Seconds(float seconds) => new(Kind.GameTime, seconds);

    /// <summary>Some seconds of real time, as the player has seen it. What has to end by the clock looks at <see cref="Clock.RealTime"/>.</summary>
    public static Wait RealSeconds(float seconds) => new(Kind.RealTime, seconds);

    /// <summary>Until the condition holds; it is asked once a frame.</summary>
    public static Wait Until(Func<bool> condition) => new(Kind.Condition, what: condition);

    /// <summary>Until another routine has ended.</summary>
    public static Wait Until(Routine routine) => new(Kind.Routine, what: routine);

    /// <summary>Until a tween has ended.</summary>
    public static Wait Until(Tween tween) => Until(() => tween.HasEnded);

    internal Kind For { get; }

    internal float Length { get; }

    internal bool IsOver(double until) => For switch
    {
        Kind.GameTime => Clock.GameTime >= until,
        Kind.RealTime => Clock.SeenTime >= until,
        Kind.Condition => ((Func<bool>)_what!)(),
        Kind.Routine => ((Routine)_what!).HasEnded,
        _ => true,
    };
}
