namespace Lumaren.Game;

/// <summary>Whoever pulls the title of a window moves the window. Its title stays on the screen.</summary>
internal sealed class WindowTitle : TapArea
{
    private Vector2 _last;

    private Box Window => (Box)Object.Parent!;

    private Box Screen => (Box)Window.Parent!;

    protected override bool TakesDrag(Vector2 way) => IsPressed;

    protected override void OnPress() => _last = Screen.ToLocal(Pointer.WorldPosition);

    protected override void OnDrag()
    {
        var at = Screen.ToLocal(Pointer.WorldPosition);
        var most = Screen.Size - Box.Size;
        Window.At = Vector2.Clamp(Window.At + at - _last, new(0, -most.Y), new(most.X, 0));
        _last = at;
    }
}
