namespace Lumaren.Game;

public sealed partial class QuitGameController
{
    [Template("Prefabs/UI/Map/UIQuitGame")]
    internal static SceneObject Template()
    {
        var popup = new QuitGameController();
        return new PopupScreen(popup, new Box("Panel")
        {
            new SideFigure("hi", at: (-340, -290)),
            new Card("QuitGame/Title", (560, 450), at: (110, 0))
            {
                new Halo(140, at: (0, 76)),
                new Icon("ui/home", 96, at: (0, 76)),
                new Caption("QuitGame/Content", Lettering.Heading, (480, 110), at: (0, -48)),
                new PushButton("QuitGame/Quit", ButtonColour.Coral, at: (-108, 32), anchor: Anchor.Bottom).Into(out popup.btnQuit),
                new PushButton("QuitGame/Stay", at: (108, 32), anchor: Anchor.Bottom).Into(out popup.btnCancel),
            },
        });
    }
}
