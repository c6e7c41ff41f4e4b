namespace Lumaren.Game;

/// <summary>
/// A strip of news: what stands in this box moves to the left at the same speed on every machine, and comes in again from the
/// right when all of it has passed.
/// </summary>
public sealed class SmoothScroller(float scrollSpeed = 50) : Component
{
    /// <summary>Off, the strip stands still.</summary>
    public bool autoScroll { get; set; } = true;

    protected override void OnCreate() => Object.Add(new Clipping());

    protected override void OnFrame()
    {
        if (!autoScroll)
        {
            return;
        }
        var (window, content) = ((Box)Object, (Box)Object.Children[0]);
        content.Anchor = Anchor.Left;
        content.At -= new Vector2(scrollSpeed * Clock.Delta, 0);
        if (content.At.X < -content.Size.X)
        {
            content.At = content.At with { X = window.Size.X };
        }
    }
}
