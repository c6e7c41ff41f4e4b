/*
 * Builds the popup with the player's number and the game's version, whose empty captions UpdateUI
 * fills and whose buttons lead to the policy or on to deleting the account.
 */
namespace Lumaren.Game;

public sealed partial class AboutUser
{
    [Template("Prefabs/UI/Map/UIInfoUser")]
    internal static SceneObject Template()
    {
        // Must exist before the card: the captions are put into its fields, and the delete button
        // is bound to this instance.
        var popup = new AboutUser();
        return new PopupScreen(popup, new Card("Account/Title", (560, 640))
        {
            new Halo(180, at: (0, 164)),
            new Portrait(PlayerProfile.Avatar, PlayerProfile.Frame, size: 136, at: (0, 164)),
            new Caption("", Lettering.Heading, (480, 50), at: (0, 38)).Into(out popup.txtUserID),
            new Caption("", Lettering.Body, (480, 40), at: (0, -10)).Into(out popup.txtVersion),
            new PushButton("Account/Policy", ButtonColour.Blue, size: (340, 84), at: (0, 142), anchor: Anchor.Bottom) { Name = "Account/Policy", Tapped = OnClickBtnPolicy },
            new PushButton("Account/Delete", ButtonColour.Coral, size: (340, 84), at: (0, 40), anchor: Anchor.Bottom) { Name = "Account/Delete", Tapped = popup.OnClickBtnDelete },
        });
    }
}
