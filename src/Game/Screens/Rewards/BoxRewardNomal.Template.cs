/*
 * Builds the reward popup with a gift box as the source of its rewards, and adds a line of text to
 * its header.
 */
namespace Lumaren.Game;

public sealed partial class BoxRewardNomal
{
    [Template("Prefabs/UI/Map/UIRewardNormal")]
    internal static SceneObject Template()
    {
        var popup = new BoxRewardNomal();
        var screen = Template(popup, new GiftBox(at: (0, -190)).Into(out popup.rewardBox), height: 90);
        // Empty until SetReward writes the text, so SetReward needs this label to be in place.
        popup.goHeader.Add(new Caption("", Lettering.Shout, (900, 60), at: (0, 250)).Into(out popup.txtContent));
        return screen;
    }

    [Sample("Prefabs/UI/Map/UIRewardNormal", Seconds = 3)]
    internal static void Sample(BoxRewardNomal popup) => popup.SetReward(
        [
            GameRewardItem.CreateNew(REWARD_TYPE.COIN, 250),
            GameRewardItem.CreateNew(REWARD_TYPE.GEM, 5),
            GameRewardItem.CreateNew(REWARD_TYPE.ROCKET, 1),
        ], "");
}
