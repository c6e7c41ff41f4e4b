namespace Lumaren.Game;

/// <summary>Whether the light moves.</summary>
public enum TypeAnim
{
    None = 0,
    Move = 1,
}
