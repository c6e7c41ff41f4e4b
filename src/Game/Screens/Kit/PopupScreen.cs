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
    /// <summary>What the popup itself darkens is hardly seen below its veil.</summary>
    private const float Shade = 0.1f;

    /// <param name="popup">What the popup does. It gets its card, its close button and the space around them.</param>
    /// <param name="panel">What pops up: a card, a message, or whatever else.</param>
    /// <param name="depth">How deep the veil between popup and scene is.</param>
    public PopupScreen(PopWindowsBase popup, Box panel, float depth = Veil.Dusk) : base(popup.GetType().Name)
    {
        popup.fadeBlur = Shade;
        // Popping up and following the window's shape both change the size, each that of its own box.
        var stage = panel.Get<WindowFit>() is null ? panel : new Box("Stage") { panel };
        popup.root = stage;
        popup.btnClose = (panel as Card ?? (panel as Message)?.Card)?.Close?.Button ?? popup.btnClose;
        popup.btnOutside = new Button();
        Add(new Canvas());
        Add(new Group());
        Add(popup);
        Add(new Box("Outside") { popup.btnOutside, new Image(Colour.Clear), new Veil(depth) });
        Add(stage);
    }
}
