namespace Lumaren.Game;

/// <summary>Notices on the player's desktop, while the game is in the background.</summary>
public interface INotices
{
    /// <summary>Shows a text later, unless all are cancelled before.</summary>
    /// <param name="wait">How much later.</param>
    /// <param name="text">The text.</param>
    /// <param name="tapped">Called when the player taps this notice, on any thread. Not every desktop tells.</param>
    void Plan(TimeSpan wait, string text, Action tapped);

    void CancelAll();

    /// <summary>Keeps what kind of player this is, for notices that somebody sends from outside.</summary>
    void SendTag(string tag, string value) { }
}
