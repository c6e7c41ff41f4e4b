/*
 * Builds the popup for received rewards, with rays and a glow where other popups have a gift box.
 * That light becomes rewardBox, whose position is the point from which the rewards come.
 */
namespace Lumaren.Game;

public sealed partial class IAPRewardController
{
    [Template("Prefabs/UI/Map/UIIAPReward")]
    internal static SceneObject Template()
    {
        var popup = new IAPRewardController();
        // Used for the light and for the layout, so that both stay at the same height.
        const float Height = 20;
        return Template(popup, new Box("Light", (600, 600), at: (0, Height))
        {
            new Image("gift/rays"),
            new Box("Glow", (420, 420)) { new Image("gift/light") },
        }.Into(out popup.rewardBox), Height);
    }

    /// <summary>
    /// Seven rewards of different kinds, shown with their quantities.
    /// </summary>
    [Sample("Prefabs/UI/Map/UIIAPReward", Seconds = 3)]
    internal static void Sample(IAPRewardController popup) => popup.SetReward(
        [
            GameRewardItem.CreateNew(REWARD_TYPE.COIN, 2500),
            GameRewardItem.CreateNew(REWARD_TYPE.GEM, 60),
            GameRewardItem.CreateNew(REWARD_TYPE.INFINITY_HEART, 7200),
            GameRewardItem.CreateNew(REWARD_TYPE.ROCKET, 3),
            GameRewardItem.CreateNew(REWARD_TYPE.FREEZE, 3),
            GameRewardItem.CreateNew(REWARD_TYPE.AVATAR, 4),
            GameRewardItem.CreateNew(REWARD_TYPE.FRAME, 3),
        ], isShowTxt: false);
}
