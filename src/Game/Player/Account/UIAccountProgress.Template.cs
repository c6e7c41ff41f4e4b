/*
 * Builds the card that shows what a deletion would cost. Its captions for place and level start
 * without text and go to the popup's fields together with the counters, for UpdateUI to fill. The
 * confirm button starts without text, too, and gets its label from CountDown.
 */
namespace Lumaren.Game;

public sealed partial class UIAccountProgress
{
    [Template("Prefabs/UI/Social/UIAccountProgress")]
    internal static SceneObject Template()
    {
        var popup = new UIAccountProgress();
        return new PopupScreen(popup, new Card("Account/Delete", (640, 560))
        {
            new Caption("Account/Lost", Lettering.Body, (560, 80), at: (0, -66), anchor: Anchor.Top),
            new Caption("", Lettering.Heading, (560, 90), at: (0, 94), align: Anchor.Bottom).Into(out popup.txtMapLocal),
            new Caption("", Lettering.Heading, (560, 50), at: (0, 24)).Into(out popup.txtLevelLocal),
            new Counter("ui/gem", 190, at: (-110, -50)).Into(out popup.txtGemLocal),
            new Counter("ui/coin", 190, at: (136, -50)).Into(out popup.txtCoinLocal),
            new PushButton("Common/No", ButtonColour.Blue, size: (240, 92), at: (-135, 34), anchor: Anchor.Bottom) { Tapped = popup.OnClickBtnClose },
            new PushButton("", ButtonColour.Off, size: (240, 92), at: (135, 34), anchor: Anchor.Bottom) { Name = "ConfirmLoss", Tapped = popup.OnClickBtnConfirm }.Into(out popup.btnConfirm),
        });
    }

    /// <summary>
    /// Type 1 makes UpdateUI put the name before the clinic, so both values are set first. They are
    /// shared data and stay changed afterwards.
    /// </summary>
    [Sample("Prefabs/UI/Social/UIAccountProgress")]
    internal static void Sample(UIAccountProgress popup)
    {
        (DataLoginUtils.SyncLoginType, DataManager.Instance.m_DataSocial.fbName) = (1, "Ada");
        popup.UpdateUI();
    }
}
