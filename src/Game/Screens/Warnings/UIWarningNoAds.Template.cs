namespace Lumaren.Game;

public sealed partial class UIWarningNoAds
{
    [Template("Prefabs/UI/Map/UIWarningAds")]
    internal static SceneObject Template()
    {
        var notice = new UIWarningNoAds();
        var ok = new PushButton("Common/OK", at: (0, 32), anchor: Anchor.Bottom);
        ok.Button.Clicked = notice.OnClose;
        return new Box("UIWarningNoAds")
        {
            new Canvas { Layer = Layer.Popup },
            notice,
            new TapArea(),
            new Image(Palette.Backdrop),
            new Card("Warning/Title", (500, 350), closes: false)
            {
                new Caption("Warning/No_ads", Lettering.Body, (440, 108), at: (0, 34)),
                ok,
            },
        };
    }
}
