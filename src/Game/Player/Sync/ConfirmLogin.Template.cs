/*
 * Builds the card on which the player picks one of two progresses, and puts its question and both
 * sides into the fields that ShowInfo fills later.
 */
namespace Lumaren.Game;

public sealed partial class ConfirmLogin
{
    [Template("Prefabs/UI/Social/UIConfirmLogin")]
    internal static SceneObject Template()
    {
        // Hiding the card without a choice runs the unanswered action, so a click beside it must
        // not do that.
        var popup = new ConfirmLogin { closeOutSide = false };
        return new PopupScreen(popup, new Card("ConfirmLogin/Title", (940, 684))
        {
            new Caption("ConfirmLogin/Content", Lettering.Body, (820, 108), at: (0, -60), anchor: Anchor.Top).Into(out popup._question),
            new Box("Sides", (820, 430), at: (0, 44), anchor: Anchor.Bottom) { new Row(20), popup._local, popup._server },
        });
    }

    /// <summary>
    /// As stays is not empty, ShowInfo takes the "ConfirmLogin/Stays" question and does not hold
    /// back the server's side.
    /// </summary>
    [Sample("Prefabs/UI/Social/UIConfirmLogin")]
    internal static void Sample(ConfirmLogin popup) => popup.ShowInfo(
        static () => { },
        new() { playerName = "Mira", deviceName = "Laptop", lastTimeSync = "2026/03/01 18:05:09", levelId = 14, NewestHos = 1, playerGem = 65, coins = 2480 },
        static () => { },
        new() { playerName = "Mira", deviceName = "Livingroom", lastTimeSync = "2026/02/27 16:40:30", levelId = 12, NewestHos = 1, playerGem = 120, coins = 940 },
        static () => { },
        canLeave: true,
        stays: "mira 2");
}
