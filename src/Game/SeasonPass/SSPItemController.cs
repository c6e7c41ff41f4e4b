namespace Lumaren.Game;

/// <summary>What lies on a step: a gift for everybody, or the one that comes with the gold pass. A tap takes it, or tells more about it.</summary>
public sealed partial class SSPItemController : Box
{
    /// <summary>Such high steps pay nothing for an ad.</summary>
    private const int LastForAds = 49;

    private const float UnlockTime = 1.5f;

    private readonly SeasonPassController _screen;
    private readonly SSPRewardData _row;

    /// <summary>The player shall see the lock open, and until then it looks shut.</summary>
    private bool _waitsForKey;

    /// <summary>The player has just taken it. An ad is offered for it another time.</summary>
    private bool _isTaken;

    public bool IsGold { get; }

    private List<GameRewardItem> Rewards => IsGold ? _row.GoldRewards : _row.FreeRewards;

    /// <summary>As the player's record numbers it.</summary>
    private int Step => _row.Level - 1;

    private static ModelSSPData Progress => SeasonPassManager.Progress;

    private bool IsReached => Progress.Level >= Step;

    private bool IsLocked => IsGold && !SeasonPassManager.HasGoldPass;

    private bool IsClaimed => (IsGold ? Progress.ClaimStateGold : Progress.ClaimStateFree).Contains(Step);

    /// <summary>It can be taken once more for an ad.</summary>
    private bool PaysAgain => !IsGold && !_isTaken && IsClaimed && _row.AdsConfig != 0 && Step <= LastForAds && !Progress.ClaimStateFreeAds.Contains(Step);

    /// <summary>It waits for the player, who only has to tap it.</summary>
    internal bool CanClaim => IsReached && !IsLocked && !IsClaimed && !_waitsForKey;

    /// <summary>The player shall see how it opens.</summary>
    internal void ShowLock()
    {
        _waitsForKey = true;
        SetUI();
    }

    /// <summary>The lock springs open, and what lies on a step that is reached can be taken.</summary>
    internal void CheckPlayAnimGoldPass()
    {
        if (!_waitsForKey)
        {
            return;
        }
        _lock.Image.Picture = Pictures.Get("season/lock-open");
        _lock.ShakeAngle(20, UnlockTime / 3, swings: 4);
        new Sequence(_lock).Append(_lock.ScaleTo(1.35f, UnlockTime / 3).With(Ease.OutBack)).Append(_lock.ScaleTo(0, UnlockTime / 3).With(Ease.InBack)).OnRealTime().Then(() =>
        {
            _waitsForKey = false;
            SetUI();
        });
    }

    private void OnClick()
    {
        if (CanClaim)
        {
            OnClickBtnClaim();
        }
        else if (PaysAgain)
        {
            Ads.Watch(_screen, "SSPAds", "Click_PopupSSP", () =>
            {
                ClaimReward();
                Analytics.TrackAdsRewardComplete("AdsSeasonPass");
            });
        }
        else if (!IsClaimed)
        {
            SetShowBubble();
        }
    }

    /// <summary>Takes it.</summary>
    public void OnClickBtnClaim()
    {
        if (CanClaim)
        {
            ClaimReward();
        }
    }

    private void ClaimReward()
    {
        var rewards = Rewards;
        _isTaken = true;
        SeasonPassManager.Claim(Step, rewards, IsGold);
        SetUI();
        EventManager.RaiseOnCheckShowNotiEvent();
        _screen.GoOn();
        if (rewards is [{ IsUnique: false } only])
        {
            _screen.FlyReward(only, _icon.Position);
        }
        else
        {
            UIController.Instance.ShowRewards(rewards);
        }
    }

    private void SetShowBubble()
    {
        if (Rewards.Count > 1)
        {
            _screen.ShowBubble(_icon, Rewards);
        }
        else
        {
            _screen.ShowBubble(_icon, IsLocked ? "SeasonPass/Infor_1" : "SeasonPass/Infor_2");
        }
    }
}
