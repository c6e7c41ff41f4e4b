/*
 * Builds the confirmation popup, in which No runs OnClickBtnClose and Yes calls OnHide(false); the
 * class adds no handling of its own, so both answers rely on what it inherits.
 */
namespace Lumaren.Game;

public sealed partial class AreYouSure
{
    [Template("Prefabs/UI/Map/UIAreYouSure")]
    internal static SceneObject Template()
    {
        var popup = new AreYouSure();
        return new PopupScreen(popup, new Message("AreYouSure/Title", "ui/help", "AreYouSure/Content", "think")
        {
            Buttons =
            {
                new PushButton("Common/No", ButtonColour.Blue) { Tapped = popup.OnClickBtnClose }.Into(out popup.btnNo),
                new PushButton("Common/Yes", ButtonColour.Coral) { Tapped = () => popup.OnHide(false) }.Into(out popup.btnYes),
            },
        });
    }
}
