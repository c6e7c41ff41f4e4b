namespace Lumaren.Engine;

/// <summary>Brings what the pointer does to the targets under it.</summary>
internal sealed class Taps
{
    /// <summary>A pointer that goes further than this, in shares of the window's height, drags instead of tapping.</summary>
    private const float DragDistance = 0.012f;

    /// <summary>A pointer that moves or taps is answered at once; what comes to one at rest may take a moment.</summary>
    private const int FramesBetweenLooks = 6;

    private readonly TapFinder _finder = new();
    private TapTarget? _under;
    private TapTarget? _pressed;
    private TapTarget? _dragged;
    private Vector2 _pressedAt;
    private bool _isUsed;

    /// <summary>What lies under the pointer belongs to the interface.</summary>
    public bool IsOverInterface => _finder.FindInInterface(Pointer.WorldPosition) is not null;

    public void Enter(Component component) => _finder.Enter(component);

    public void Exit(Component component)
    {
        _finder.Exit(component);
        if (component == _under)
        {
            _under = null;
            ((TapTarget)component).Hover(false);
        }
        if (component == _pressed)
        {
            _pressed = null;
            ((TapTarget)component).Release(isClick: false);
        }
        if (component == _dragged)
        {
            _dragged = null;
        }
    }

    public void Hear(InputEvent input)
    {
        if (input is not PointerEvent pointer)
        {
            return;
        }
        _isUsed = true;
        Look();
        switch (pointer.Action)
        {
            case PointerAction.Press:
                Press(pointer.At);
                break;
            case PointerAction.Move:
                Move(pointer.At);
                break;
            case PointerAction.Release:
                Release();
                break;
            case PointerAction.Wheel:
                Turn(pointer.Wheel, pointer.Sideways);
                break;
        }
    }

    /// <summary>Things move under a pointer at rest, and whoever is pressed hears it each frame.</summary>
    public void Step()
    {
        if (_isUsed)
        {
            if (Clock.Frame % FramesBetweenLooks == 0)
            {
                Look();
            }
            _pressed?.Hold();
        }
    }

    private void Look()
    {
        var under = _finder.Find(Pointer.Position);
        if (under == _under)
        {
            return;
        }
        var left = _under;
        _under = under;
        left?.Hover(false);
        under?.Hover(true);
    }

    private void Press(Vector2 at)
    {
        Release();
        (_pressed, _pressedAt) = (Owner(_under?.Object, static target => target.TakesPress) ?? _under, at);
        World.Current.Writing?.LeaveUnlessAt(Pointer.WorldPosition);
        _pressed?.Press();
    }

    private void Move(Vector2 at)
    {
        if (_pressed is null)
        {
            return;
        }
        if (_dragged is null && Vector2.Distance(at, _pressedAt) > DragDistance * World.Current.Camera.Window.Y)
        {
            var way = at - _pressedAt;
            _dragged = Owner(_pressed.Object, target => target.TakesDrag(way));
            if (_dragged is not null && _dragged != _pressed)
            {
                // A list that is drawn along by one of its buttons does not click it.
                _pressed.Release(isClick: false);
                _pressed = _dragged;
                _pressed.Press();
            }
        }
        _dragged?.OnDrag();
    }

    private void Release()
    {
        var (pressed, isClick) = (_pressed, _dragged is null && _pressed == _under);
        (_pressed, _dragged) = (null, null);
        pressed?.Release(isClick);
    }

    private void Turn(float notches, float sideways)
    {
        if (Owner(_under?.Object, static target => target is ScrollView) is ScrollView view)
        {
            // Over a row, fingers go the way in which it lies. A wheel knows only one.
            view.Turn(view.Vertical || Math.Abs(sideways) < Math.Abs(notches) ? notches : -sideways);
        }
        else if (_under is null || Canvas.Above(_under.Object) is null)
        {
            World.Current.Input.Wheel += notches;
        }
    }

    /// <summary>The nearest target on this object or above it that wants something.</summary>
    private static TapTarget? Owner(SceneObject? thing, Func<TapTarget, bool> wants)
    {
        for (; thing is not null; thing = thing.Parent)
        {
            foreach (var component in thing.Components)
            {
                if (component is TapTarget { IsOn: true, Interactable: true } target && wants(target))
                {
                    return target;
                }
            }
        }
        return null;
    }
}
