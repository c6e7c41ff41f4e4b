namespace Lumaren.Game;

public sealed partial class WarningLogoutFBController
{
    [Template("Prefabs/UI/Map/UIWarningLogOut")]
    internal static SceneObject Template()
    {
        var popup = new WarningLogoutFBController();
        var message = new Message("Logout/Title", "offers/sign-in", "", "think")
        {
            Buttons =
            {
                new PushButton("Common/No", ButtonColour.Blue) { Tapped = popup.OnClickBtnClose },
                new PushButton("Common/Yes", ButtonColour.Coral) { Tapped = popup.OnClickBtnOK },
            },
        };
        popup.txtContent = message.Text;
        // Some names need a line of their own.
        var words = (Box)message.Text.Object;
        message.Card.Size += new Vector2(0, 100);
        words.Size += new Vector2(0, 40);
        words.At -= new Vector2(0, 24);
        return new PopupScreen(popup, message);
    }

    [Sample("Prefabs/UI/Map/UIWarningLogOut")]
    internal static void Sample(WarningLogoutFBController popup)
    {
        DataManager.Instance.m_DataSocial.fbName = "Ada";
        popup.UpdateUI();
    }
}
