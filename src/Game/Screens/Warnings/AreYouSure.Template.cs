namespace Lumaren.Game;

public sealed partial class AreYouSure
{
    [Template("Prefabs/UI/Map/UIAreYouSure")]
    internal static SceneObject Template()
    {
        var popup = new AreYouSure();
        return new PopupScreen(popup, new Box("Panel")
        {
            new SideFigure("OhNo", at: (-340, -290)),
            new Card("AreYouSure/Title", (560, 450), at: (110, 0))
            {
                new Halo(140, at: (0, 76)),
                new Icon("ui/help", 96, at: (0, 76)),
                new Caption("AreYouSure/Content", Lettering.Heading, (480, 110), at: (0, -48)),
                new PushButton("Common/No", ButtonColour.Blue, at: (-108, 32), anchor: Anchor.Bottom).Into(out popup.btnNo),
                new PushButton("Common/Yes", ButtonColour.Coral, at: (108, 32), anchor: Anchor.Bottom).Into(out popup.btnYes),
            },
        });
    }
}
