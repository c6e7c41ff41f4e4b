namespace Lumaren.Game;

/// <summary>Where a tip flies to.</summary>
public enum TipDirection
{
    Up,
    Down,
    Left,
    Right,
}
