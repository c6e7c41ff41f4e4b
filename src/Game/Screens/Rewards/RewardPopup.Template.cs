/*
 * Lays out the screen that reward popups share, putting the caller's source box, the header, the
 * reward grid and the claim button together and storing the last three in the popup's fields.
 */
namespace Lumaren.Game;

public abstract partial class RewardPopup
{
    /// <param name="source">What the rewards come out of.</param>
    /// <param name="height">How far above the middle they stand.</param>
    protected static PopupScreen Template(RewardPopup popup, Box source, float height)
    {
        var screen = new PopupScreen(popup, new Box("Panel")
        {
            source,
            new Box("Header") { new Group(), new Ribbon("Reward/Title", 620, at: (0, 330)) }.Into(out popup.goHeader),
            new Box("Rewards", (900, 300), at: (0, height)) { new Grid(Tile.Usual, (2 * Tile.Gap, 2 * Tile.Gap)) { Align = Anchor.Centre, GathersLastRow = true } }
                .Into(out popup.rootReward),
            new PushButton("Common/Claim", size: PushButton.Large, at: (0, -380)) { Tapped = popup.OnClickBtnClaim, PopsIn = true }
                .Into(out popup.btnClaim),
        }, Veil.Night);
        popup.rootReward.LocalScale = new(1.25f);
        // Reveal turns the button on once the rewards have come up; until then OnBackKey does
        // nothing either, because it checks this same flag.
        popup.btnClaim.Active = false;
        return screen;
    }
}
