namespace Lumaren.Game;

/// <summary>The kind of scene that is open.</summary>
public enum StateGame
{
    None,
    GAMEPLAY,
    MAP,
    MAINMENU,
    MINIGAME,
    DOWNLOAD,
}
