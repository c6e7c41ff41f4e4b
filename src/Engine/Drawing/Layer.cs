namespace Lumaren.Engine;

/// <summary>The layers of the picture from back to front. Within a layer the order decides.</summary>
public enum Layer
{
    Default,
    Gameplay,
    Popup,
    Effects,
    Tutorial,
}
