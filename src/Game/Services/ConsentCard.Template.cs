namespace Lumaren.Game;

public sealed partial class ConsentCard
{
    [Template("Prefabs/UI/Map/UIConsent")]
    internal static SceneObject Template()
    {
        var popup = new ConsentCard();
        return new PopupScreen(popup, new Card("Consent/Title", (500, 376), closes: false)
        {
            new Icon("ui/help", 84, at: (0, -56), anchor: Anchor.Top),
            new Caption("Consent/Content", Lettering.Body, (440, 108), at: (0, -8)),
            new PushButton("Common/No", ButtonColour.Blue, at: (-108, 32), anchor: Anchor.Bottom).Into(out popup.btnNo),
            new PushButton("Common/Yes", at: (108, 32), anchor: Anchor.Bottom).Into(out popup.btnYes),
        });
    }
}
