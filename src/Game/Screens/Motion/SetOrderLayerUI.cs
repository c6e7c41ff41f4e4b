namespace Lumaren.Game;

/// <summary>
/// Lifts sparks, figures and canvases of a popup above it: their orders, written relative to the popup, become those of the
/// screen.
/// </summary>
public sealed class SetOrderLayerUI(params Drawable[] parts) : Component
{
    public void SetLayer()
    {
        var canvas = Object.Get<Canvas>()!;
        foreach (var part in parts)
        {
            part.Layer = canvas.Layer;
            part.Order += canvas.Order;
        }
    }
}
