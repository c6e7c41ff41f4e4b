namespace Lumaren.Engine;

/// <summary>
/// Something that changes by itself for a while: <c>box.ScaleTo(1.1f, 0.2f).With(Ease.OutBack)</c>. It takes the value that it
/// finds at its start, lands exactly on its end, and goes with its target.
/// </summary>
public abstract class Tween
{
    /// <summary>Clocks add up tiny errors; nothing ends a frame late because of them.</summary>
    protected const double Hair = 1e-5;

    private double _begin = Clock.GameTime;
    private double _delay;
    private double _rounds = 1;
    private long _round;
    private Ease _ease = Ease.OutQuad;
    private Action? _then;
    private bool _onRealTime;
    private bool _swings;
    private bool _hasBegun;

    /// <param name="target">The object or component with which it ends.</param>
    /// <param name="seconds">How long one round takes.</param>
    protected Tween(object target, float seconds)
    {
        Target = target;
        Length = Math.Max(0, seconds);
        World.Current.Tweens.Add(this);
    }

    /// <summary>It came to its end, was stopped, or its target is gone.</summary>
    public bool HasEnded { get; private set; }

    internal object Target { get; }

    /// <summary>It is played by a sequence and no longer by itself.</summary>
    internal bool IsPart { get; set; }

    /// <summary>Seconds from the call to the end, without end for an endless one.</summary>
    internal double Span => _delay + Length * Rounds;

    protected double Length { get; set; }

    private double Rounds => Length == 0 ? 1 : _rounds;

    private bool IsLost => !(Target is SceneObject thing ? thing.Exists() : (Target as Component).Exists());

    public Tween With(Ease ease)
    {
        _ease = ease;
        return this;
    }

    /// <summary>Waits before it begins.</summary>
    public Tween After(float seconds)
    {
        _delay = seconds;
        return this;
    }

    /// <summary>Runs several times, each time from the start.</summary>
    public Tween Repeat(int times = int.MaxValue)
    {
        _rounds = times == int.MaxValue ? double.PositiveInfinity : Math.Max(1, times);
        return this;
    }

    /// <summary>Runs there and back again: twice is there and back once.</summary>
    public Tween Swing(int times = int.MaxValue)
    {
        _swings = true;
        return Repeat(times);
    }

    /// <summary>Goes on while game time is slowed or stopped.</summary>
    public Tween OnRealTime()
    {
        _onRealTime = true;
        _begin = Clock.SeenTime;
        return this;
    }

    /// <summary>Calls <paramref name="action"/> when the end is reached.</summary>
    public Tween Then(Action action)
    {
        _then += action;
        return this;
    }

    /// <summary>Stops where it is, or jumps to the end first and then counts as finished.</summary>
    public void Stop(bool atEnd = false)
    {
        if (HasEnded)
        {
            return;
        }
        if (atEnd)
        {
            _rounds = double.IsInfinity(_rounds) ? _round + 1 : _rounds;
            GoTo(Span);
        }
        HasEnded = true;
    }

    internal bool IsOn(SceneObject thing) => Target == thing || Target is Component component && component.Carrier == thing;

    internal void Step() => GoTo((_onRealTime ? Clock.SeenTime : Clock.GameTime) - _begin);

    /// <summary>Goes on to a time, counted from the call.</summary>
    internal void GoTo(double time)
    {
        HasEnded |= IsLost;
        if (HasEnded || time < _delay - Hair)
        {
            return;
        }
        if (!_hasBegun)
        {
            _hasBegun = true;
            Begin();
        }
        var isOver = time >= Span - Hair;
        var rounds = isOver ? Rounds : Math.Max(0, (time - _delay) / Length);
        var round = isOver ? (long)Rounds - 1 : (long)rounds;
        while (_round < round && !HasEnded)
        {
            Show(1);
            _round++;
            if (!_swings)
            {
                Rewind();
            }
        }
        Show(rounds - round);
        if (isOver && !HasEnded)
        {
            HasEnded = true;
            _then?.Invoke();
        }
    }

    /// <summary>Goes back to an earlier time, when a sequence repeats itself or swings.</summary>
    internal void GoBackTo(double time)
    {
        if (_hasBegun && !IsLost)
        {
            HasEnded = false;
            var rounds = Length == 0 ? 0 : Math.Clamp((time - _delay) / Length, 0, _rounds);
            _round = (long)Math.Min(rounds, Rounds - 1);
            Show(rounds - _round);
        }
    }

    /// <summary>Reads the values from which it starts.</summary>
    protected virtual void Begin() { }

    /// <summary>Takes on the state after a share of the way: 0 at the start, 1 at the end, beyond both with some eases.</summary>
    protected abstract void Apply(float share);

    /// <summary>Another round begins.</summary>
    protected virtual void Rewind() => Apply(0);

    private void Show(double time)
    {
        var isBack = _swings && (_round & 1) == 1;
        Apply(Easing.At(_ease, (float)(isBack ? 1 - time : time)));
    }
}
