/*
 * Builds the consent popup from a template. The message has closing turned off, and each button
 * hands its own status to Answer, which passes it to whoever asked and then hides the card.
 */
namespace Lumaren.Game;

public sealed partial class ConsentCard
{
    [Template("Prefabs/UI/Map/UIConsent")]
    internal static SceneObject Template()
    {
        var popup = new ConsentCard { closeOutSide = false };
        return new PopupScreen(popup, new Message("Consent/Title", "ui/help", "Consent/Content", "think", closes: false)
        {
            Buttons =
            {
                new PushButton("Common/No", ButtonColour.Blue) { Tapped = () => popup.Answer(ConsentStatus.Required) }.Into(out popup.btnNo),
                new PushButton("Common/Yes") { Tapped = () => popup.Answer(ConsentStatus.Obtained) }.Into(out popup.btnYes),
            },
        });
    }
}
