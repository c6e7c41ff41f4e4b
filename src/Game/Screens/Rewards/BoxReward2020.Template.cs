namespace Lumaren.Game;

public sealed partial class BoxReward2020
{
    [Template("Prefabs/BoxReward")]
    internal static SceneObject Template()
    {
        var box = new BoxReward2020();
        var screen = new Box("BoxReward")
        {
            new Canvas { Layer = Layer.Popup, Order = UIController.m_OrderInLayer + 1 },
            box,
            new TapArea(),
            new Image(Palette.Backdrop),
            new Ribbon("", 620, at: (0, 330)).Into(out box.header),
            new GiftBox(at: (0, -190)).Into(out box.animBox),
            new Box("Rewards", (900, 300), at: (0, 90)) { new Grid(Tile.Usual, (2 * Tile.Gap, 2 * Tile.Gap)) { Align = Anchor.Centre } }
                .Into(out box.parent),
            new PushButton("Reward/Open", size: PushButton.Large, at: (0, -380)) { new EFPopupBtn() }.Into(out box.btnClaim),
            new Box("Continue")
            {
                new Button { Look = static _ => { } },
                new Caption("Reward/Continue", Lettering.Button, (700, 60), at: (0, -380)),
            }.Into(out box.btnTapToContinue),
        };
        // The gift itself can be tapped as well.
        box.btnClaim.Button.Margin = 260;
        box.parent.LocalScale = new(1.25f);
        box.btnClaim.Active = false;
        box.btnTapToContinue.Object.Active = false;
        return screen;
    }

    [Sample("Prefabs/BoxReward")]
    internal static void Sample(BoxReward2020 box)
    {
        TopbarManager.Instance.ShowTopbarMap();
        box.SetData(
            [
                GameRewardItem.CreateNew(REWARD_TYPE.COIN, 250),
                GameRewardItem.CreateNew(REWARD_TYPE.GEM, 5),
                GameRewardItem.CreateNew(REWARD_TYPE.INFINITY_HEART, 3600),
            ], isSmile: true, isRewardLevel: false, null);
    }
}
