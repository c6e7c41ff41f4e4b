/*
 * Shows the pause card and turns its buttons into going on or leaving. The controller's Pause sets
 * isPause before asking for this screen, and items and explosives stand still while it is set, so
 * a way back into the game has to pass through GoOn.
 */
namespace Lumaren.Game;

/// <summary>The pause of a mini-game: go on, or back to the map.</summary>
public sealed class UIPullPinRestart : PopWindowsBase
{
    public Button btnCancel = null!;
    public Button btnRetry = null!;

    [Template("Prefabs/UI/Gameplay/UIRestartGameplayMiniGame")]
    internal static SceneObject Template()
    {
        var popup = new UIPullPinRestart { closeOutSide = false };
        return new PopupScreen(popup, new Card("MiniGame/Pause", (560, 360))
        {
            new Caption("MiniGame/Quitgame", Lettering.Heading, (480, 120), at: (0, 22)),
            new PushButton("MiniGame/Leave", ButtonColour.Coral, size: (230, 84), at: (-125, 36), anchor: Anchor.Bottom) { Tapped = popup.OnClickBtnBack }
                .Into(out popup.btnCancel),
            new PushButton("Level/KeepPlaying", size: (230, 84), at: (125, 36), anchor: Anchor.Bottom) { Tapped = popup.OnClickBtnRestart }
                .Into(out popup.btnRetry),
        });
    }

    /// <summary>
    /// Closing the card counts as going on; without GoOn the level would stay frozen.
    /// </summary>
    public override void OnClickBtnClose()
    {
        GoOn();
        base.OnClickBtnClose();
    }

    private static void GoOn() => PullPinGameController.Instance?.isPause = false;

    private void OnClickBtnBack()
    {
        // Leaves isPause set, so the pieces stay still until the curtain covers them.
        PullPinGameController.Instance?.QuitGameplay();
        OnHide(false);
    }

    private void OnClickBtnRestart()
    {
        GoOn();
        OnHide(true);
    }
}
