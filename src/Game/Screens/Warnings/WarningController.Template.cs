namespace Lumaren.Game;

public sealed partial class WarningController
{
    [Template("Prefabs/UI/Map/UIWarning")]
    internal static SceneObject Template()
    {
        var popup = new WarningController();
        return new PopupScreen(popup, new Card("Warning/Title", (500, 376))
        {
            new Icon("ui/info", 84, at: (0, -56), anchor: Anchor.Top),
            new Box("Warning")
            {
                new Caption("", Lettering.Body, (440, 108), at: (0, -8)).Into(out popup.txtContent),
                new PushButton("Common/OK", at: (0, 32), anchor: Anchor.Bottom).Into(out popup.btnOK),
            }.Into(out popup.objWarning),
            new Box("PurchaseFailed")
            {
                new Caption("Warning/Purchase_failed", Lettering.Body, (440, 108), at: (0, -8)),
                new PushButton("Common/OK", at: (0, 32), anchor: Anchor.Bottom).Into(out popup.btnPurchar),
            }.Into(out popup.objPurcharfail),
        });
    }

    [Sample("Prefabs/UI/Map/UIWarning")]
    internal static void Sample(WarningController popup) => popup.SetTextContent(WARNING_TYPE.UNLOCK_AT, 12);
}
