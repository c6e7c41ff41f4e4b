/*
 * Builds the screen of the earned box: the shared layout of RewardBox, and on it the button that
 * opens the box before its time is up.
 */
namespace Lumaren.Game;

public sealed partial class BoxReward2020
{
    [Template("Prefabs/BoxReward")]
    internal static SceneObject Template()
    {
        var box = new BoxReward2020();
        var screen = Template(box);
        screen.Add(new PushButton("Reward/Open", size: PushButton.Large, at: (0, -380)) { Tapped = box.OpenBox, PopsIn = true }.Into(out box.btnClaim));
        // The gift itself can be tapped as well.
        box.btnClaim.Button.Margin = 260;
        // Appear turns it on after the drop, so a tap cannot open a box that is still falling.
        box.btnClaim.Active = false;
        return screen;
    }

    /// <summary>
    /// Goes through SetData, so it stores rewards and spends smiles too.
    /// </summary>
    [Sample("Prefabs/BoxReward", Seconds = 4)]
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
