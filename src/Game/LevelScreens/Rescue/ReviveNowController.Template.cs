/*
 * Builds the popup of NeedMoreController with a ReviveNowController added to the same object, and
 * fills it with sample values through SetData.
 */
namespace Lumaren.Game;

public sealed partial class ReviveNowController
{
    [Template("Prefabs/UI/Gameplay/UINeedMoreRevive")]
    internal static SceneObject Template()
    {
        var rescue = NeedMoreController.Template();
        var revive = new ReviveNowController();
        rescue.Add(revive);
        // NeedMoreController.Template must have put a NeedMoreController on the object, or this
        // assignment throws.
        rescue.Get<NeedMoreController>()!.revive = revive;
        return rescue;
    }

    [Sample("Prefabs/UI/Gameplay/UINeedMoreRevive")]
    internal static void Sample(NeedMoreController popup)
    {
        (GameSetting.Type, GameSetting.GoalLevel, GameSetting._CoinCusFinish) = (GoalType.Coins, 300, 260);
        popup.SetData(DGU_TYPE.NMT);
    }
}
