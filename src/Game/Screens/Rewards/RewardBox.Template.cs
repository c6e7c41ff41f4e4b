/*
 * Lays out the screen that the earned boxes share, and fills the fields of the given box with the
 * parts that its code needs later. It must therefore run before Fill or Open.
 */
namespace Lumaren.Game;

public abstract partial class RewardBox
{
    /// <summary>The darkened screen with the box, and all that comes out of it.</summary>
    protected static Box Template(RewardBox box)
    {
        var screen = new Box(box.GetType().Name)
        {
            new Canvas { Layer = Layer.Popup, Order = UIController.m_OrderInLayer + 1 },
            new Group(),
            box,
            new TapArea(),
            new Veil(Veil.Night),
            new Ribbon("", 620, at: (0, 330)).Into(out box.header),
            new GiftBox(at: (0, -190)).Into(out box.animBox),
            new Box("Rewards", (900, 300), at: (0, 90)) { new Grid(Tile.Usual, (2 * Tile.Gap, 2 * Tile.Gap)) { Align = Anchor.Centre, GathersLastRow = true } }
                .Into(out box.parent),
            new Box("Continue")
            {
                new Button { Tapped = box.OnClaim },
                new Caption("Reward/Continue", Lettering.Button, (700, 60), at: (0, -380)) { new AnimTextAlpha() },
            }.Into(out box.btnTapToContinue),
        };
        // Enlarges the tiles together with their gaps, so the area of 900 by 300 covers 1125 by
        // 375.
        box.parent.LocalScale = new(1.25f);
        // Open turns it on after the rewards have appeared; until then no tap can claim them.
        box.btnTapToContinue.Object.Active = false;
        return screen;
    }
}
