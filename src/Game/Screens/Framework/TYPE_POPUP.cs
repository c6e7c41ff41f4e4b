namespace Lumaren.Game;

/// <summary>Who has opened a screen, for the reports.</summary>
public enum TYPE_POPUP
{
    /// <summary>The player.</summary>
    CLICK_OPEN,

    /// <summary>The game by itself.</summary>
    AUTO_SHOW,
}
