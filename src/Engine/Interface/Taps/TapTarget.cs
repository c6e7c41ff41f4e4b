namespace Lumaren.Engine;

/// <summary>
/// Something that can be tapped. Only the topmost one under the pointer hears it, so one without listeners keeps taps from
/// what lies behind.
/// </summary>
public abstract class TapTarget : Component
{
    private bool _interactable = true;
    private bool _hasAnswered;

    /// <summary>Without it, the target still keeps taps from what lies behind but does not answer them.</summary>
    public bool Interactable
    {
        get => _interactable;
        set
        {
            if (_interactable != value)
            {
                _interactable = value;
                OnLookChange();
            }
        }
    }

    /// <summary>Whose part this is, as a sign is a button's: that one hears all taps here, and as long as it is off, so is this.</summary>
    public TapTarget? Of { get; set; }

    /// <summary>The pointer went down here.</summary>
    public Action? Pressed { get; set; }

    /// <summary>Comes each frame until the pointer goes up again.</summary>
    public Action? Held { get; set; }

    /// <summary>The pointer that went down here went up again, wherever it is now.</summary>
    public Action? Released { get; set; }

    /// <summary>Pressed and released in the same place. Add a listener with +=, or replace them all with =.</summary>
    public Action? Clicked { get; set; }

    /// <summary>The pointer came here, pressed or not.</summary>
    public Action? Entered { get; set; }

    /// <summary>The pointer is no longer here.</summary>
    public Action? Left { get; set; }

    /// <summary>The pointer went down here and is still down.</summary>
    public bool IsPressed { get; private set; }

    /// <summary>The pointer is here.</summary>
    public bool IsUnderPointer { get; private set; }

    /// <summary>Whether a point of the world belongs to this target.</summary>
    protected internal abstract bool Covers(Vector2 point);

    /// <summary>Whether a press on something in it is meant for itself.</summary>
    protected internal virtual bool TakesPress => false;

    /// <summary>Whether it wants to follow a pointer that was pressed on it, or on something in it, and now goes this way.</summary>
    protected internal virtual bool TakesDrag(Vector2 way) => false;

    /// <summary>The pointer that this target follows is at another place.</summary>
    protected internal virtual void OnDrag() { }

    /// <summary>The pointer went down here, or was handed over while it is down.</summary>
    protected virtual void OnPress() { }

    /// <summary>Pressed, under the pointer or answering has changed.</summary>
    protected virtual void OnLookChange() { }

    /// <summary>Who hears a tap at this point, if it belongs to this target.</summary>
    internal TapTarget? HearerAt(Vector2 point) => !Covers(point) ? null : Of is null ? this : Of.IsOn ? Of : null;

    internal void Press()
    {
        IsPressed = true;
        OnLookChange();
        _hasAnswered = Interactable;
        if (Interactable)
        {
            OnPress();
            Pressed?.Invoke();
        }
    }

    internal void Hold() => Answer(Held);

    internal void Release(bool isClick)
    {
        if (!IsPressed)
        {
            return;
        }
        IsPressed = false;
        OnLookChange();
        if (_hasAnswered)
        {
            // Also when it was switched off meanwhile: whoever heard the press waits for this.
            Released?.Invoke();
        }
        if (isClick && IsOn)
        {
            Click();
        }
    }

    /// <summary>Does what a tap does.</summary>
    public virtual void Click() => Answer(Clicked);

    internal void Hover(bool isHere)
    {
        IsUnderPointer = isHere;
        OnLookChange();
        Answer(isHere ? Entered : Left);
    }

    private void Answer(Action? listeners)
    {
        if (Interactable)
        {
            listeners?.Invoke();
        }
    }
}
