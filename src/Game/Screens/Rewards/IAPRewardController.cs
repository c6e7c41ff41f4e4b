namespace Lumaren.Game;

/// <summary>
/// What the player has just received, wherever it came from: a purchase, a letter, a won event. The caller gives the rewards
/// first, and then shows them here.
/// </summary>
public sealed partial class IAPRewardController : RewardPopup, IBlocksBackKey
{
    /// <summary>The open popup.</summary>
    public static IAPRewardController? Instance { get; private set; }

    /// <summary>The light out of which the rewards rise.</summary>
    public Box rewardBox = null!;

    protected override Vector2 Source => rewardBox.Position;

    /// <summary>Adds rewards to those that are shown.</summary>
    /// <param name="lstReward">The rewards.</param>
    /// <param name="isShowTxt">Leaves their quantities away.</param>
    public void SetReward(IReadOnlyList<GameRewardItem> lstReward, bool isShowTxt)
    {
        if (IsClaimed)
        {
            ForgetRewards();
        }
        Run(Reveal(lstReward, isShowTxt));
    }

    public void SetRewardTypeAndQuantity(REWARD_TYPE rewardType, int quantity) =>
        SetReward([GameRewardItem.CreateNew(rewardType, quantity)], isShowTxt: false);

    protected override void OnCreate()
    {
        base.OnCreate();
        Instance = this;
    }

    protected override void OnDestroy() => Instance = Instance == this ? null : Instance;
}
