namespace Lumaren.Game;

/// <summary>What a player is short of.</summary>
public enum INSUFFICIENT_TYPE
{
    COIN = 1,
    GEM = 2,
    USD = 3,
}
