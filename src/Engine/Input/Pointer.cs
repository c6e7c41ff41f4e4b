namespace Lumaren.Engine;

/// <summary>Where the one pointer is and whether it is pressed, as of the last event that was handed out.</summary>
public static class Pointer
{
    /// <summary>In pixels of the window from its upper left corner, y downwards.</summary>
    public static Vector2 Position => World.Current.Input.PointerPosition;

    public static bool IsDown => World.Current.Input.PointerIsDown;
}
