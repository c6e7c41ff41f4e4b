/*
 * Builds the question that comes before signing out. The message starts with an empty text, and
 * its label goes to txtContent, where UpdateUI writes the text with the player's name.
 */
namespace Lumaren.Game;

public sealed partial class WarningLogoutFBController
{
    [Template("Prefabs/UI/Map/UIWarningLogOut")]
    internal static SceneObject Template()
    {
        var popup = new WarningLogoutFBController();
        var message = new Message("Logout/Title", "offers/sign-in", "", "think", more: 40)
        {
            Buttons =
            {
                new PushButton("Common/No", ButtonColour.Blue) { Tapped = popup.OnClickBtnClose },
                new PushButton("Common/Yes", ButtonColour.Coral) { Tapped = popup.OnClickBtnOK },
            },
        };
        popup.txtContent = message.Text;
        return new PopupScreen(popup, message);
    }

    /// <summary>
    /// The name is set first, because UpdateUI reads it from the shared social data, where it stays
    /// afterwards.
    /// </summary>
    [Sample("Prefabs/UI/Map/UIWarningLogOut")]
    internal static void Sample(WarningLogoutFBController popup)
    {
        DataManager.Instance.m_DataSocial.fbName = "Ada";
        popup.UpdateUI();
    }
}
