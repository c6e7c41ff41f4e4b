/*
 * Lays out the card of the pause and ties its buttons to the controller. The controller is made
 * first, so that parts can be put into its fields and taps bound to its methods while the card is
 * built. Play, music and sound are handled by the controller, while restart and quit only open
 * their questions through UIController.
 */
namespace Lumaren.Game;

public sealed partial class GamePauseController
{
    public Button btnPlay = null!;
    /// <summary>
    /// Dress paints this button and the sound button from the current volumes; the pictures in the
    /// template are only a beginning.
    /// </summary>
    public RoundButton btnMusic = null!;
    public RoundButton btnSound = null!;
    public Button btnRestart = null!;
    public Button btnQuit = null!;
    public Label txtHospitalName = null!;
    public ManageBoostLevel manageBoost = null!;

    /// <summary>
    /// LeavingController finds the open pause by this same key, to hide it behind a question and to
    /// destroy it once the player leaves.
    /// </summary>
    [Template(UIController.PausePopup)]
    internal static SceneObject Template()
    {
        var popup = new GamePauseController();
        return new PopupScreen(popup, new Card("Pause/Title", (680, 600))
        {
            new Caption("", Lettering.Heading, (560, 50), at: (0, -56), anchor: Anchor.Top).Into(out popup.txtHospitalName),
            new ManageBoostLevel("GamePause", at: (0, 104)).Into(out popup.manageBoost),
            new PushButton("Pause/Play", icon: "ui/play-white", size: (340, 100), at: (0, -54)) { Tapped = popup.OnClickBtnPlay, PopsIn = true }.Into(out popup.btnPlay),
            new HelpButton((-28, 28), Anchor.TopLeft),
            new Box("Buttons", (620, 90), at: (0, 36), anchor: Anchor.Bottom)
            {
                new Row(18) { Align = Anchor.Centre },
                new RoundButton("ui/music-white") { Tapped = popup.OnClickBtnMusic }.Into(out popup.btnMusic),
                new RoundButton("ui/sound-on-white") { Tapped = popup.OnClickBtnSound }.Into(out popup.btnSound),
                new PushButton("Pause/Restart", ButtonColour.Blue) { Tapped = UIController.Instance.InitUIRestartGameplay }.Into(out popup.btnRestart),
                new PushButton("Pause/Quit", ButtonColour.Coral) { Tapped = UIController.Instance.InitUIQuitGameplay }.Into(out popup.btnQuit),
            },
        });
    }
}
