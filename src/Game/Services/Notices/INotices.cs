namespace Lumaren.Game;

/// <summary>Notices on the player's desktop, while the game is in the background.</summary>
public interface INotices
{
    /// <summary>Shows a text later, unless all are cancelled before.</summary>
    void Plan(TimeSpan wait, string text);

    void CancelAll();

    /// <summary>Hears the text of a notice that the player has tapped, on any thread. Not every desktop tells.</summary>
    Action<string>? Tapped { get => null; set { } }

    /// <summary>Keeps what kind of player this is, for notices that somebody sends from outside.</summary>
    void SendTag(string tag, string value) { }
}
