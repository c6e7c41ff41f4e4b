namespace Lumaren.Game;

/// <summary>The first of the button's pictures grows a little while it is pressed.</summary>
public sealed class ClickZoomOutButton() : PressFeedback(1.05f)
{
    protected override SceneObject Zoomed => objImg[0];
}
