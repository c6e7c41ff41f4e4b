/*
 * Shows rewards coming out of a gift box, under a given text. SetReward clears what was shown
 * before and runs OpenBox, which bursts the box and then hands the rewards to Reveal.
 */
namespace Lumaren.Game;

/// <summary>Rewards that burst out of a gift box, with a few words about them.</summary>
public sealed partial class BoxRewardNomal : RewardPopup
{
    /// <summary>The open popup.</summary>
    public static BoxRewardNomal? Instance { get; private set; }

    public Label txtContent = null!;
    public GiftBox rewardBox = null!;

    protected override Vector2 Source => rewardBox.Opening;

    public void SetReward(IReadOnlyList<GameRewardItem> lstReward, string textContent)
    {
        txtContent.Text = textContent;
        ForgetRewards();
        Run(OpenBox(lstReward));
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Instance = this;
    }

    /// <summary>
    /// A newer popup may have taken the place already; then it keeps it.
    /// </summary>
    protected override void OnDestroy() => Instance = Instance == this ? null : Instance;

    private IEnumerator<Wait> OpenBox(IReadOnlyList<GameRewardItem> rewards)
    {
        // Without rewards the box stays shut and the wait of 0.25 seconds is skipped, but Reveal
        // still runs.
        if (rewards.Count > 0)
        {
            rewardBox.OpenBox();
            yield return Wait.Seconds(0.1f);
            AudioManager.Sound_BlingSound();
            yield return Wait.Seconds(0.15f);
        }
        Run(Reveal(rewards, isShowTxt: false));
    }
}
