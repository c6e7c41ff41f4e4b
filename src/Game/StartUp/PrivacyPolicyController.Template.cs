/*
 * Builds the privacy popup, whose policy button opens a web page and leaves the popup standing,
 * while the agree button records the answer, starts the game and hides it.
 */
namespace Lumaren.Game;

public sealed partial class PrivacyPolicyController
{
    [Template("Prefabs/UI/Map/UIPrivacyPolicy")]
    internal static SceneObject Template()
    {
        // Tapping outside is switched off here, and the message gets closes: false below.
        var popup = new PrivacyPolicyController { closeOutSide = false };
        return new PopupScreen(popup, new Message("Privacy/Title", "ui/help", "Privacy/Content", closes: false)
        {
            Buttons =
            {
                new PushButton("Account/Policy", ButtonColour.Blue, size: (240, 84)) { Name = "PrivacyPolicy", Tapped = OnClickBtnPolicy },
                new PushButton("Privacy/Agree", size: (240, 84)) { Tapped = popup.OnClickBtnAgree },
            },
        });
    }
}
