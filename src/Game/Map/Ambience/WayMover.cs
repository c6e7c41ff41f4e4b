namespace Lumaren.Game;

/// <summary>
/// Goes along a way at an even speed, stops where the way says so, and begins again. Who ends elsewhere than he began fades
/// at both ends, as if he went into a house.
/// </summary>
public abstract class WayMover(IReadOnlyList<WayStep> lstPosMove) : Component
{
    private const float FadeDistance = 0.3f;

    private Vector2? _posStart;
    private IColoured? _look;
    private int _index;
    private float _time;
    private bool _isMoving;
    private bool _isStanding;

    /// <summary>Units a second.</summary>
    public float _speedCus { get; set; } = 0.1f;

    /// <summary>Seconds until he starts for the first time.</summary>
    public float timeDelay { get; init; }

    /// <summary>Goes his way only once.</summary>
    public bool isDestroy { get; init; }

    protected override void OnEnable()
    {
        _posStart ??= Object.LocalPosition;
        _look ??= Object.Get<IColoured>();
        Fade();
        CallLater("Start", timeDelay, () =>
        {
            _isMoving = true;
            if (_isStanding)
            {
                Stop(lstPosMove[_index]);
            }
            else
            {
                Turn(lstPosMove[_index].Place - Object.LocalPosition);
            }
        });
    }

    protected override void OnFrame()
    {
        if (!_isMoving)
        {
            return;
        }
        var step = lstPosMove[_index];
        if (_isStanding)
        {
            _time += Clock.Delta;
            if (_time > step.Seconds)
            {
                Next();
            }
            return;
        }
        Object.LocalPosition = Object.LocalPosition.MovedTowards(step.Place, _speedCus * Clock.Delta);
        Fade();
        if (!Object.LocalPosition.IsAt(step.Place))
        {
            return;
        }
        if (step.Seconds > 0)
        {
            (_isStanding, _time) = (true, 0);
            Stop(step);
        }
        else
        {
            Next();
        }
    }

    /// <summary>He sets out in this direction.</summary>
    protected abstract void Turn(Vector2 way);

    /// <summary>He has come to a place where he stays for a while.</summary>
    protected virtual void Stop(WayStep step) { }

    private void Next()
    {
        _isStanding = false;
        if (++_index == lstPosMove.Count)
        {
            if (isDestroy)
            {
                Object.Destroy();
                _isMoving = false;
                return;
            }
            _index = 0;
            Object.LocalPosition = _posStart!.Value;
        }
        Turn(lstPosMove[_index].Place - Object.LocalPosition);
    }

    private void Fade()
    {
        var (start, end) = (_posStart!.Value, lstPosMove[^1].Place);
        if (!start.IsAt(end) && _look is { } look)
        {
            var place = Object.LocalPosition;
            var near = Math.Min(Vector2.Distance(place, start), Vector2.Distance(place, end));
            look.Opacity = Math.Min(1, near / FadeDistance);
        }
    }
}
