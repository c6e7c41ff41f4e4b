namespace Lumaren.Game;

/// <summary>Notices on the player's desktop, while the game is in the background.</summary>
public interface INotices
{
    /// <summary>This desktop can show them.</summary>
    bool CanShow => true;

    /// <summary>Shows a text later, unless all are cancelled before.</summary>
    void Plan(TimeSpan wait, string text);

    void CancelAll();
}
