namespace Lumaren.Game;

public sealed partial class WarningController
{
    [Template("Prefabs/UI/Map/UIWarning")]
    internal static SceneObject Template()
    {
        var popup = new WarningController();
        return new PopupScreen(popup, new Box("Panel")
        {
            new SideFigure("idle", at: (-340, -290)),
            new Card("Warning/Title", (560, 450), at: (110, 0))
            {
                new Halo(140, at: (0, 76)),
                new Icon("ui/info", 96, at: (0, 76)),
                new Box("Warning")
                {
                    new Caption("", Lettering.Heading, (480, 110), at: (0, -48)).Into(out popup.txtContent),
                    new PushButton("Common/OK", at: (0, 32), anchor: Anchor.Bottom).Into(out popup.btnOK),
                }.Into(out popup.objWarning),
                new Box("PurchaseFailed")
                {
                    new Caption("Warning/Purchase_failed", Lettering.Heading, (480, 110), at: (0, -48)),
                    new PushButton("Common/OK", at: (0, 32), anchor: Anchor.Bottom).Into(out popup.btnPurchar),
                }.Into(out popup.objPurcharfail),
            },
        });
    }

    [Sample("Prefabs/UI/Map/UIWarning")]
    internal static void Sample(WarningController popup) => popup.SetTextContent(WARNING_TYPE.UNLOCK_AT, 12);
}
