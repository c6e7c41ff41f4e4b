/*
 * Builds the consent popup from a template: a message with closing turned off, whose No and Yes
 * buttons are kept in the card's own fields.
 */
namespace Lumaren.Game;

public sealed partial class ConsentCard
{
    [Template("Prefabs/UI/Map/UIConsent")]
    internal static SceneObject Template()
    {
        var popup = new ConsentCard();
        return new PopupScreen(popup, new Message("Consent/Title", "ui/help", "Consent/Content", closes: false)
        {
            Buttons =
            {
                new PushButton("Common/No", ButtonColour.Blue).Into(out popup.btnNo),
                new PushButton("Common/Yes").Into(out popup.btnYes),
            },
        });
    }
}
