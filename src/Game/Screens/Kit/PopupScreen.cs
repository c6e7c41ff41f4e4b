namespace Lumaren.Game;

/// <summary>
/// A whole popup: the darkened scene, and on it the card that pops up. Every popup's template begins with it:
/// <code>
/// [Template("Prefabs/UIGamePause")]
/// internal static SceneObject Template()
/// {
///     var popup = new UIGamePause();
///     return new PopupScreen(popup, new Card("Pause/Title", (450, 560)) { ... });
/// }
/// </code>
/// </summary>
public sealed class PopupScreen : Box
{
    /// <summary>So dark becomes the scene behind what shines; behind a card it stays to be seen.</summary>
    public const float Night = 0.75f;

    /// <param name="popup">What the popup does. It gets its card, its close button and the space around them.</param>
    /// <param name="panel">What pops up: a card, a message, or whatever else.</param>
    /// <param name="dim">How dark the scene becomes.</param>
    public PopupScreen(PopWindowsBase popup, Box panel, float dim = 0.6f) : base(popup.GetType().Name)
    {
        popup.fadeBlur = dim;
        popup.root = panel;
        popup.btnClose = (panel as Card ?? (panel as Message)?.Card)?.Close?.Button ?? popup.btnClose;
        // With a look of its own it does not turn grey while the popup opens.
        popup.btnOutside = new Button { Look = static _ => { } };
        Add(new Canvas());
        Add(new Group());
        Add(popup);
        Add(new Box("Outside") { popup.btnOutside, new Image(Colour.Clear) });
        Add(panel);
    }
}
