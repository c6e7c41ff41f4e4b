/*
 * Builds a message with two buttons: one closes it, the other calls OnClickBtnOK, which hides it
 * and asks for the deletion at once, without a written word.
 */
namespace Lumaren.Game;

public sealed partial class WarningDeleteData
{
    [Template("Prefabs/UI/Map/UIWarningDeleteData")]
    internal static SceneObject Template()
    {
        var popup = new WarningDeleteData();
        return new PopupScreen(popup, new Message("Account/Delete", "ui/home", "Account/Sure", "think")
        {
            Buttons =
            {
                new PushButton("Common/No", ButtonColour.Blue) { Tapped = popup.OnClickBtnClose },
                new PushButton("Account/DeleteNow", ButtonColour.Coral) { Tapped = popup.OnClickBtnOK },
            },
        });
    }
}
