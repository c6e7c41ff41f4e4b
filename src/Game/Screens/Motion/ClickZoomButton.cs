namespace Lumaren.Game;

/// <summary>The button shrinks a little while it is pressed.</summary>
public sealed class ClickZoomButton() : PressFeedback(Shrunk)
{
    private const float Shrunk = 0.9f;

    protected override SceneObject Zoomed => Object;

    protected override void OnCreate()
    {
        base.OnCreate();
        if (Object.Get<TapArea>() is { } area)
        {
            var lost = 0f;
            area.Pressed += () =>
            {
                // Whoever presses its edge still means it, though that draws back from under his finger.
                lost = (1 / Shrunk - 1) * (area.Margin + Math.Max(((Box)Object).Size.X, ((Box)Object).Size.Y) / 2);
                area.Margin += lost;
            };
            area.Released += () => area.Margin -= lost;
        }
    }
}
