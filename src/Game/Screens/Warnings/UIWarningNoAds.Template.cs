/*
 * Builds the notice as a plain box on the popup layer instead of a PopupScreen. OnCreate looks up
 * the Canvas and the Group in this box, so both have to be in it.
 */
namespace Lumaren.Game;

public sealed partial class UIWarningNoAds
{
    [Template("Prefabs/UI/Map/UIWarningAds")]
    internal static SceneObject Template()
    {
        var notice = new UIWarningNoAds();
        return new Box("UIWarningNoAds")
        {
            new Canvas { Layer = Layer.Popup },
            new Group(),
            notice,
            new TapArea(),
            new Veil(),
            new Message("Warning/Title", "ui/info", "Warning/No_ads", "sorry", closes: false) { Buttons = { new PushButton("Common/OK") { Tapped = notice.OnClose } } },
        };
    }
}
