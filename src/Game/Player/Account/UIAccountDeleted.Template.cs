/*
 * Builds the popup that follows a deletion, with two ways on: one button closes the current world,
 * the other starts a new game through OnClickNewGame.
 */
namespace Lumaren.Game;

public sealed partial class UIAccountDeleted
{
    [Template("Prefabs/UI/Social/UIAccountDeleted")]
    internal static SceneObject Template()
    {
        var popup = new UIAccountDeleted { closeOutSide = false };
        var message = new Message("Account/Deleted", "ui/home", "Account/Anew", "hi", closes: false, more: 40)
        {
            Buttons =
            {
                new PushButton("Account/Leave", ButtonColour.Blue) { Tapped = static () => World.Current.Close() },
                new PushButton("Account/NewGame") { Tapped = OnClickNewGame },
            },
        };
        // Tell writes into this label, so it is set before the popup is handed out.
        popup.txtContent = message.Text;
        return new PopupScreen(popup, message);
    }

    [Sample("Prefabs/UI/Social/UIAccountDeleted")]
    internal static void Sample(UIAccountDeleted popup) => popup.Tell("mira 2, mira 3");
}
