/*
 * Builds the warning popup with an empty text, an OK button and a help button that opens the
 * support chat. The words come later, through SetTextContent or Say, which need txtContent and
 * btnOK to be set here.
 */
namespace Lumaren.Game;

public sealed partial class WarningController
{
    [Template("Prefabs/UI/Map/UIWarning")]
    internal static SceneObject Template()
    {
        var popup = new WarningController();
        var message = new Message("Warning/Title", "ui/info", "", "whisper")
        {
            Buttons = { new PushButton("Common/OK") { Tapped = popup.OnClickBtnOK }.Into(out popup.btnOK) },
        };
        popup.txtContent = message.Text;
        message.Card.Add(new HelpButton((-20, 34), Anchor.TopLeft, SupportChat.Show));
        return new PopupScreen(popup, message);
    }

    [Sample("Prefabs/UI/Map/UIWarning")]
    internal static void Sample(WarningController popup) => popup.SetTextContent(WARNING_TYPE.UNLOCK_AT, 12);
}
