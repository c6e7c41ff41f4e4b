namespace Lumaren.Engine;

/// <summary>The one pointer did something: the mouse with its first button, or the first finger.</summary>
/// <param name="Action">What it did.</param>
/// <param name="At">Where, in pixels of the window from its upper left corner, y downwards.</param>
/// <param name="Wheel">Notches the wheel was turned away from the player.</param>
/// <param name="Sideways">Notches to the right, by two fingers on a touchpad.</param>
public sealed record PointerEvent(PointerAction Action, Vector2 At, float Wheel = 0, float Sideways = 0) : InputEvent;
