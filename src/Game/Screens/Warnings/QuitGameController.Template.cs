/*
 * Builds the popup that asks before quitting: one button closes the current world, the other only
 * hides the popup. Both buttons and the message's label are handed to the controller's fields
 * here, because UpdateUI later writes the gift reminder into that label.
 */
namespace Lumaren.Game;

public sealed partial class QuitGameController
{
    [Template("Prefabs/UI/Map/UIQuitGame")]
    internal static SceneObject Template()
    {
        var popup = new QuitGameController();
        var message = new Message("QuitGame/Title", "ui/home", "QuitGame/Content", "hi")
        {
            Buttons =
            {
                new PushButton("QuitGame/Quit", ButtonColour.Coral) { Tapped = static () => World.Current.Close() }.Into(out popup.btnQuit),
                new PushButton("QuitGame/Stay") { Tapped = () => popup.OnHide(false) }.Into(out popup.btnCancel),
            },
        };
        popup.txtWords = message.Text;
        return new PopupScreen(popup, message);
    }

    /// <summary>
    /// Shows 23 hours and 59 minutes, (23 * 60 + 59) * 60 = 86340 seconds.
    /// </summary>
    [Sample("Prefabs/UI/Map/UIQuitGame")]
    internal static void Sample(QuitGameController popup) => popup.ShowGifts((23 * 60 + 59) * 60);
}
