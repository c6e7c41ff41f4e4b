namespace Lumaren.Engine;

/// <summary>
/// Tweens one after the other or side by side:
/// <c>new Sequence(card).Append(card.ScaleTo(1.1f, 0.1f)).Append(card.ScaleTo(1, 0.1f)).Call(Close)</c>.
/// </summary>
public sealed class Sequence : Tween
{
    private readonly List<(double At, Tween? Tween, Action? Call)> _steps = [];
    private double _lastStart;
    private double _time = -1;

    /// <param name="target">The object with which the whole sequence ends.</param>
    public Sequence(SceneObject target) : base(target, 0) => With(Ease.Linear);

    /// <summary>Adds a tween after everything so far.</summary>
    public Sequence Append(Tween tween) => Insert((float)Length, tween);

    /// <summary>Adds a tween that begins together with the last one.</summary>
    public Sequence Join(Tween tween) => Insert((float)_lastStart, tween);

    /// <summary>Adds a tween that begins at a time of its own.</summary>
    public Sequence Insert(float seconds, Tween tween)
    {
        if (double.IsInfinity(tween.Span))
        {
            throw new ArgumentException("An endless tween would hold up its sequence for ever.", nameof(tween));
        }
        tween.IsPart = true;
        return Add(seconds, tween, null);
    }

    /// <summary>Adds a pause.</summary>
    public Sequence Wait(float seconds)
    {
        Length += seconds;
        return this;
    }

    /// <summary>Calls <paramref name="action"/> after everything so far.</summary>
    public Sequence Call(Action action) => Add(Length, null, action);

    protected override void Apply(float share)
    {
        var time = share * Length;
        if (time < _time - Hair)
        {
            GoBack(time);
            return;
        }
        var last = _time;
        _time = time + Hair;
        for (var i = 0; i < _steps.Count && _steps[i].At <= _time && !HasEnded; i++)
        {
            var (at, tween, call) = _steps[i];
            if (at > last)
            {
                call?.Invoke();
            }
            tween?.GoTo(Math.Max(0, time - at));
        }
    }

    protected override void Rewind() => GoBack(0);

    private void GoBack(double time)
    {
        for (var i = _steps.Count - 1; i >= 0; i--)
        {
            _steps[i].Tween?.GoBackTo(Math.Max(0, time - _steps[i].At));
        }
        _time = time <= 0 ? -1 : time + Hair;
    }

    private Sequence Add(double at, Tween? tween, Action? call)
    {
        var place = _steps.FindLastIndex(step => step.At <= at) + 1;
        _steps.Insert(place, (at, tween, call));
        _lastStart = at;
        Length = Math.Max(Length, at + (tween?.Span ?? 0));
        return this;
    }
}
