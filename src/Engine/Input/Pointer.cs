namespace Lumaren.Engine;

/// <summary>Where the one pointer is and whether it is pressed, as of the last event that was handed out.</summary>
public static class Pointer
{
    /// <summary>In pixels of the window from its upper left corner, y downwards.</summary>
    public static Vector2 Position => World.Current.Input.PointerPosition;

    /// <summary>The point of the world under it.</summary>
    public static Vector2 WorldPosition => World.Current.Camera.ToWorld(Position);

    /// <summary>What lies under it belongs to a screen and not to the world.</summary>
    public static bool IsOverInterface => World.Current.Taps.IsOverInterface;

    /// <summary>Notches the wheel was turned over the world in this frame, away from the player.</summary>
    public static float Wheel => World.Current.Input.Wheel;

    public static bool IsDown => World.Current.Input.PointerIsDown;
}
