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
            new SideFigure("idle", at: (-340, -290)),
            new Card("Warning/Title", (560, 450), closes: false, at: (110, 0))
            {
                new Halo(140, at: (0, 76)),
                new Icon("ui/info", 96, at: (0, 76)),
                new Caption("Warning/No_ads", Lettering.Heading, (480, 110), at: (0, -48)),
                ok,
            },
        };
    }
}
