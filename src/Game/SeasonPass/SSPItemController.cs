namespace Lumaren.Game;

/// <summary>What lies on a step: a gift for everybody, or the one that comes with the gold pass. A tap takes it, or tells more about it.</summary>
public sealed class SSPItemController : Box
{
    private const float Side = 144;

    /// <summary>Such high steps pay nothing for an ad.</summary>
    private const int LastForAds = 49;

    private const float UnlockTime = 1.5f;

    private readonly SeasonPassController _screen;
    private readonly SSPRewardData _row;
    private readonly Frame _paper = new("season/cell-free", (140, 140));
    private readonly Halo _halo = new(92, at: (0, 14));
    private readonly SeasonGift _icon = new(74, at: (0, 14));
    private readonly Caption _amount = new("", Lettering.Number with { Size = 28 }, (124, 36), at: (0, -46));
    private readonly Icon _lock = new("season/lock-shut", 64, at: (18, 18), anchor: Anchor.TopRight);
    private readonly Icon _tick = new("season/tick", 64, at: (18, 18), anchor: Anchor.TopRight);
    private readonly Icon _watch = new("ui/play-white", 44, at: (12, 12), anchor: Anchor.TopRight);
    private readonly Dot _dot = new();
    private readonly Group _faded = new();

    /// <summary>The player shall see the lock open, and until then it looks shut.</summary>
    private bool _waitsForKey;

    /// <summary>The player has just taken it. An ad is offered for it another time.</summary>
    private bool _isTaken;

    internal SSPItemController(SeasonPassController screen, SSPRewardData row, bool isGold, float above)
        : base(isGold ? "Gold" + row.Level : "Free" + row.Level, (Side, Side), at: (0, above + Side / 2), anchor: Anchor.Top)
    {
        (_screen, _row, IsGold) = (screen, row, isGold);
        var amount = Rewards is [var only] ? GameUtils.GetRewardQuantityFormat((REWARD_TYPE)only.type, only.quantity) : "";
        _amount.Label.Text = amount;
        _icon.Show(Rewards, isGold);
        // What has no number has the middle for itself.
        _icon.At = _halo.At = new(0, amount.Length > 0 ? 14 : 0);
        _icon.LocalScale = new(amount.Length > 0 ? 1 : 1.3f);
        var content = new Box("Content") { _faded, _halo, _icon, _amount };
        Add(new Button { Look = static _ => { }, Tapped = OnClick }.Grows(content));
        Add(_paper);
        Add(content);
        Add(_lock);
        Add(_tick);
        Add(_watch);
        Add(_dot);
        // A row may have gifts for gold passes only.
        Active = Rewards is not [{ type: (int)REWARD_TYPE.NONE }];
    }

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

    /// <summary>Shows whether it can be taken.</summary>
    internal void SetUI()
    {
        var isTaken = IsClaimed && !PaysAgain;
        _paper.Picture = Pictures.Get((IsGold, CanClaim || PaysAgain, isTaken) switch
        {
            (true, true, _) => "season/cell-gold-ready",
            (true, _, true) => "season/cell-gold-done",
            (true, _, _) => "season/cell-gold",
            (_, true, _) => "season/cell-free-ready",
            (_, _, true) => "season/cell-free-done",
            _ => "season/cell-free",
        });
        _faded.Opacity = isTaken ? 0.45f : 1;
        _tick.Active = isTaken;
        _lock.Active = IsLocked || _waitsForKey;
        _watch.Active = PaysAgain;
        _dot.Active = CanClaim;
    }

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
                Deeds.AdWatched();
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
        if (rewards is [{ type: not ((int)REWARD_TYPE.AVATAR or (int)REWARD_TYPE.FRAME or (>= (int)REWARD_TYPE.HEAD and <= (int)REWARD_TYPE.ACCESSORY)) } only])
        {
            _screen.FlyReward(only, _icon.Position);
        }
        else
        {
            UIController.Instance.InitUIIAPReward(popup => popup.SetReward(rewards, isShowTxt: false));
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
