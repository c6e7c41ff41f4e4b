namespace Lumaren.Engine;

/// <summary>
/// The upright track beside a list; its only box shows which part is seen and can be drawn along. Nothing is there while the
/// whole list fits.
/// </summary>
public sealed class ScrollBar(ScrollView view) : TapArea
{
    private const float LeastHeight = 60;

    /// <summary>Where the handle is held, counted from its middle.</summary>
    private float _grip;

    private Box Handle => (Box)Object.Children[0];

    protected internal override void OnLateFrame()
    {
        var (track, range) = (Box.Size.Y, view.Range.Y);
        var share = view.Box.Size.Y / Math.Max(1, view.Box.Size.Y + range);
        Handle.Active = range > 0;
        if (Object.Get<Drawable>() is { } look)
        {
            look.Hidden = range <= 0;
        }
        Handle.Anchor = Anchor.Top;
        Handle.Size = new(Handle.Size.X, Math.Max(LeastHeight, track * share));
        Handle.At = new(0, -(track - Handle.Size.Y) * Math.Clamp(1 - view.VerticalPosition, 0, 1));
    }

    protected internal override bool TakesDrag(Vector2 way) => IsPressed;

    protected internal override void OnDrag()
    {
        var (area, handle) = (Box.Area, Handle.Size.Y);
        var bottom = Box.ToLocal(Pointer.WorldPosition).Y - _grip - area.Bottom - handle / 2;
        view.VerticalPosition = Math.Clamp(bottom / Math.Max(1, area.Height - handle), 0, 1);
    }

    protected override void OnPress()
    {
        // Beside the handle, its middle comes to the pointer.
        var grip = Handle.ToLocal(Pointer.WorldPosition).Y;
        _grip = Math.Abs(grip) <= Handle.Size.Y / 2 ? grip : 0;
        OnDrag();
    }
}
