/*
 * Runs an earned box from its payment to its opening. SetData fills it, takes the price and starts
 * Appear, which waits for a tap or for its time to run out; both ways lead to OpenBox. The base
 * class then shows the rewards, and calls UpdateCounters when it closes.
 */
namespace Lumaren.Game;

/// <summary>A box that was earned with keys, with smiles or with a level: it drops in and opens by itself or when it is tapped.</summary>
public sealed partial class BoxReward2020 : RewardBox
{
    private bool isClick;
    private bool isRewardSmile;
    private bool RewardLevel;

    /// <summary>Opens the box at once.</summary>
    public PushButton btnClaim = null!;

    public void SetData(IReadOnlyList<GameRewardItem> rewards, bool isSmile, bool isRewardLevel, Action? callBack)
    {
        (isRewardSmile, RewardLevel) = (isSmile, isRewardLevel);
        var (title, mark) = isRewardLevel ? ("Reward_Level", "ui/star") : isSmile ? ("Reward_Smile", "ui/smile") : ("Reward_Key", "ui/key");
        Fill(title, mark, rewards, callBack);
        // A level's box costs nothing, even if isSmile is set as well. The price is taken before
        // the animation starts, not when the box opens.
        if (isSmile && !isRewardLevel)
        {
            BoxGoals.SpendSmiles();
        }
        else if (!isRewardLevel)
        {
            BoxGoals.SpendKeys();
        }
        Run(Appear());
    }

    protected override void UpdateCounters()
    {
        if (isRewardSmile && !RewardLevel)
        {
            TopbarMapController.Instance?.UpdateSmile();
        }
        else if (!RewardLevel)
        {
            TopbarMapController.Instance?.UpdateKey();
        }
    }

    private IEnumerator<Wait> Appear()
    {
        AudioManager.PlaySoundAppearBox();
        animBox.ShowBox();
        yield return Wait.Seconds(0.35f);
        btnClaim.Active = true;
        yield return Wait.Seconds(2.35f);
        // Without a tap it opens 0.35 + 2.35 = 2.7 seconds after the drop began; isClick keeps it
        // from opening twice.
        if (!isClick)
        {
            OpenBox();
        }
    }

    private void OpenBox()
    {
        isClick = true;
        btnClaim.Active = false;
        Run(Open(untilRewards: 0.8f, untilContinue: 1.2f));
    }
}
