namespace Lumaren.Game;

public sealed partial class AreYouSure
{
    [Template("Prefabs/UI/Map/UIAreYouSure")]
    internal static SceneObject Template()
    {
        var popup = new AreYouSure();
        return new PopupScreen(popup, new Card("AreYouSure/Title", (500, 376))
        {
            new Icon("ui/help", 84, at: (0, -56), anchor: Anchor.Top),
            new Caption("AreYouSure/Content", Lettering.Body, (440, 108), at: (0, -8)),
            new PushButton("Common/No", ButtonColour.Blue, at: (-108, 32), anchor: Anchor.Bottom).Into(out popup.btnNo),
            new PushButton("Common/Yes", ButtonColour.Coral, at: (108, 32), anchor: Anchor.Bottom).Into(out popup.btnYes),
        });
    }
}
