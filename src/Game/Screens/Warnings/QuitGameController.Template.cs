namespace Lumaren.Game;

public sealed partial class QuitGameController
{
    [Template("Prefabs/UI/Map/UIQuitGame")]
    internal static SceneObject Template()
    {
        var popup = new QuitGameController();
        return new PopupScreen(popup, new Card("QuitGame/Title", (500, 376))
        {
            new Icon("ui/home", 84, at: (0, -56), anchor: Anchor.Top),
            new Caption("QuitGame/Content", Lettering.Body, (440, 108), at: (0, -8)),
            new PushButton("QuitGame/Quit", ButtonColour.Coral, at: (-108, 32), anchor: Anchor.Bottom).Into(out popup.btnQuit),
            new PushButton("QuitGame/Stay", at: (108, 32), anchor: Anchor.Bottom).Into(out popup.btnCancel),
        });
    }
}
