namespace Lumaren.Game;

// On foot: in, to a place or a chair, and out again.
public sealed partial class CusObject
{
    /// <summary>Walks are drawn for half the speed at which patients walk.</summary>
    private const float WalkPace = 2;

    private Routine? _walk;
    private bool _hasEntered;
    private bool _isMoving;
    private bool _isStill;

    /// <summary>Sits on a chair, or goes to it.</summary>
    public bool isInChair;

    /// <summary>Is on foot.</summary>
    public bool IsWalking => _isMoving && CanWalk;

    /// <summary>Nobody walks while the level stands still, unless it is over and it is time to go home.</summary>
    private bool CanWalk => GameSetting.IsRunning || isOutCusWin;

    /// <summary>Stands in line, so that a free place further ahead is for this patient.</summary>
    internal bool MovesUp => !isSleep && !isInChair && !isCheckup && !isCusCheckup && !isNotOrder && !isSoS;

    /// <summary>Goes to the place that was given in the waiting area.</summary>
    public void CusMoveTo()
    {
        if (isInBar)
        {
            Shape.Leave();
        }
        Walk(IEMoveTo());
    }

    /// <summary>Stands at the given place without having walked there.</summary>
    public void SkipWalk()
    {
        _hasEntered = isInBar = true;
        Object.LocalPosition = Ward._NextPoint[id_Point].Object.LocalPosition;
        CusMoveTo();
    }

    private void Walk(IEnumerator<Wait> way)
    {
        StopWalking();
        _walk = Run(way);
    }

    private void StopWalking()
    {
        _walk?.Stop();
        _isMoving = false;
    }

    private IEnumerator<Wait> IEMoveTo()
    {
        while (!_hasEntered && !Step(Ward._pointIn))
        {
            yield return Wait.Frame;
        }
        _hasEntered = true;
        // Newcomers keep to the way between the places: nobody likes to be walked through.
        while (!isInBar && !Step(Ward._OffPoint[id_Point]))
        {
            yield return Wait.Frame;
        }
        while (!Step(Ward._NextPoint[id_Point].Object))
        {
            yield return Wait.Frame;
        }
        Arrive();
        if (id_Point < Ward._PointChair.Length)
        {
            isInChair = true;
            while (!Step(Ward._PointChair[id_Point]))
            {
                yield return Wait.Frame;
            }
            _animation.Order = Ward._PointChair[id_Point].Order;
            ShowMood();
        }
    }

    /// <summary>Begins to wait, or goes on with it one place further ahead.</summary>
    private void Arrive()
    {
        isInBar = true;
        Shape.Arrive();
        if (isStartCusTimeWait)
        {
            ShowMood();
        }
        else
        {
            isStartCusTimeWait = true;
            SetSick();
        }
    }

    private bool Step(SceneObject target) => Step(target, Ward._speedCus);

    /// <summary>One step towards a point; true once it is reached.</summary>
    private bool Step(SceneObject target, float speed)
    {
        var (from, to) = (Object.LocalPosition, target.LocalPosition);
        _isMoving = !from.IsAt(to);
        if (_isMoving && CanWalk)
        {
            SetRotation(from, to);
            Object.LocalPosition = from.MovedTowards(to, speed * Clock.Delta);
        }
        return !_isMoving;
    }

    /// <summary>Turns the way that is walked.</summary>
    private void SetRotation(Vector2 vector3, Vector2 pos)
    {
        var wanted = Walks.OfPeople.Towards(vector3, pos);
        if (_animation.Playing(0) != wanted)
        {
            SetAnim(0, wanted, loop: true, WalkPace);
        }
    }

    /// <summary>Whoever is on his feet stands and waits while the level does.</summary>
    private void StandStill()
    {
        if (!_isStill && !isCheckup && !isSleep && !isSoS && (_isMoving || !isInChair))
        {
            _isStill = true;
            SetAnim(0, "Order1", loop: true, WalkPace);
        }
    }

    private void GoOn()
    {
        if (_isStill)
        {
            _isStill = false;
            ShowMood();
        }
    }
}
