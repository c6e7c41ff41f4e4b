namespace Lumaren.Game;

/// <summary>What a place is in the script of its game.</summary>
public enum PointClick
{
    POINT1,
    POINT2,
    POINT3,
    POINT4,
    POINT5,
    POINT6,
    POINT7,
    POINT8,
    POINT9,
    POINT10,
    POINT11,
    POINT12,
    POINT13,
    POINT14,
    POINT15,
    POINT16,
    POINT17,
    POINT18,
    POINT19,
    POINT20,
}
