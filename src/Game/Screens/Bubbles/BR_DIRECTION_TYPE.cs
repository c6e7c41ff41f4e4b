namespace Lumaren.Game;

/// <summary>Which edge of a bubble points at what it is about.</summary>
public enum BR_DIRECTION_TYPE
{
    BOTTOM,
    TOP,
    LEFT,
    RIGHT,
}
