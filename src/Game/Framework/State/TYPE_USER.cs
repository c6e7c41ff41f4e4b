namespace Lumaren.Game;

/// <summary>How a player supports the game. Nobody has a type until the menu or the install campaign gives one.</summary>
public enum TYPE_USER
{
    ORGANIC = 1,
    IAA = 2,
    IAP = 3,
}
