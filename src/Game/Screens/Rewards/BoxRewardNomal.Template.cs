namespace Lumaren.Game;

public sealed partial class BoxRewardNomal
{
    [Template("Prefabs/UI/Map/UIRewardNormal")]
    internal static SceneObject Template()
    {
        var popup = new BoxRewardNomal();
        var screen = new PopupScreen(popup, new Box("Panel")
        {
            new Ribbon("Reward/Title", 620, at: (0, 330)).Into(out popup.Header),
            new Caption("", Lettering.Shout, (900, 60), at: (0, 250)).Into(out popup.txtContent),
            new GiftBox(at: (0, -190)).Into(out popup.rewardBox),
            new Box("Rewards", (900, 300), at: (0, 90)) { new Grid(Tile.Usual, (2 * Tile.Gap, 2 * Tile.Gap)) { Align = Anchor.Centre } }
                .Into(out popup.rootReward),
            new PushButton("Common/Claim", size: PushButton.Large, at: (0, -380)) { new EFPopupBtn() }.Into(out popup.btnClaim),
        });
        popup.rootReward.LocalScale = new(1.25f);
        popup.btnClaim.Active = false;
        return screen;
    }

    [Sample("Prefabs/UI/Map/UIRewardNormal")]
    internal static void Sample(BoxRewardNomal popup) => popup.SetReward(
        [
            GameRewardItem.CreateNew(REWARD_TYPE.COIN, 250),
            GameRewardItem.CreateNew(REWARD_TYPE.GEM, 5),
            GameRewardItem.CreateNew(REWARD_TYPE.ROCKET, 1),
        ], "");
}
