namespace Lumaren.Game;

/// <summary>The button shrinks a little while it is pressed.</summary>
public sealed class ClickZoomButton() : PressFeedback(0.9f)
{
    protected override SceneObject Zoomed => Object;
}
