namespace Lumaren.Game;

public sealed partial class WarningLogoutFBController
{
    [Template("Prefabs/UI/Map/UIWarningLogOut")]
    internal static SceneObject Template()
    {
        var popup = new WarningLogoutFBController();
        return new PopupScreen(popup, new Message("Logout/Title", "offers/sign-in", "Logout/Content", "think")
        {
            Buttons =
            {
                new PushButton("Common/No", ButtonColour.Blue) { Tapped = popup.OnClickBtnClose },
                new PushButton("Common/Yes", ButtonColour.Coral) { Tapped = popup.OnClickBtnOK },
            },
        });
    }
}
