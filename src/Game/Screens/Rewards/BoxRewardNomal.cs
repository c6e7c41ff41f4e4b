namespace Lumaren.Game;

/// <summary>
/// Shows rewards that the player has just got: a box bursts open, each reward pops out of it, and when the player claims them
/// they fly to their counters. They are stored already; the counters follow when the icons land.
/// </summary>
public sealed partial class BoxRewardNomal : PopWindowsBase
{
    private const float UntilClaim = 1;
    private const float FadeTime = 0.4f;

    private readonly List<RewardEffectItemController> listRewardItem = [];
    private bool _isClaimed;

    /// <summary>The open popup.</summary>
    public static BoxRewardNomal? Instance { get; private set; }

    public PushButton btnClaim = null!;
    public Ribbon Header = null!;
    public Label txtContent = null!;
    public GiftBox rewardBox = null!;

    /// <summary>Where the rewards stand.</summary>
    public Box rootReward = null!;

    public void SetReward(IReadOnlyList<GameRewardItem> lstReward, string textContent)
    {
        txtContent.Text = textContent;
        ForgetRewards();
        Run(Reveal(lstReward));
    }

    /// <summary>The rewards want to be claimed first.</summary>
    public override void OnClickBtnOutside() { }

    public override void OnBackKey()
    {
        if (btnClaim.Active)
        {
            OnClickBtnClaim();
        }
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Instance = this;
    }

    protected override void OnStart()
    {
        TopbarManager.Instance.ShowTopbarCoinGemBoost(true, true, false);
        EventDispatcher.instance.Dispatch(EventName.HideNavi);
    }

    protected override void OnDestroy() => Instance = Instance == this ? null : Instance;

    protected override void InitButtonEvents()
    {
        base.InitButtonEvents();
        btnClaim.Button.Clicked += OnClickBtnClaim;
    }

    protected override void RemoveButtonEvents()
    {
        base.RemoveButtonEvents();
        btnClaim.Button.Clicked = null;
    }

    protected override void UpdateTopbar() => TopbarManager.Instance.UpdateTopBarState();

    private IEnumerator<Wait> Reveal(IReadOnlyList<GameRewardItem> rewards)
    {
        rewardBox.OpenBox();
        yield return Wait.Seconds(0.1f);
        AudioManager.Sound_BlingSound();
        yield return Wait.Seconds(0.15f);
        foreach (var reward in rewards)
        {
            var item = RewardEffectItemController.Template();
            rootReward.Add(item);
            listRewardItem.Add(item.Get<RewardEffectItemController>()!);
            listRewardItem[^1].SetUIIAPReward(reward);
        }
        foreach (var item in listRewardItem)
        {
            RewardSounds.CheckPlaySoundRiseUp(item.rewardType);
            item.SetIAPRewardState(0, rewardBox.Opening, isShowTxt: false);
        }
        yield return Wait.Seconds(UntilClaim);
        btnClaim.Active = true;
    }

    private void OnClickBtnClaim()
    {
        AudioManager.PlaySoundClickBtn();
        _isClaimed = true;
        btnClaim.Active = Header.Active = txtContent.Object.Active = false;
        foreach (var item in listRewardItem)
        {
            Claim(item);
        }
        listRewardItem.Clear();
    }

    private void Claim(RewardEffectItemController item)
    {
        var type = item.rewardType;
        RewardSounds.CheckPlaySoundRiseUp(type);
        RewardSounds.CheckPlaySoundFlying(type);
        item.SetClaimState();
        item.canvasGroup.FadeTo(0, FadeTime).With(Ease.InQuad);
        item.Object.ScaleTo(0.6f, FadeTime).With(Ease.Linear);
        EffectController.Instance.IncreaseCurrency(item.Object.Position, type, () =>
        {
            DataManagerEvent.RaiseCurrencyEvents(type);
            // Unless it has closed already, or shows other rewards by now.
            if (IsOn && _isClaimed)
            {
                CallLater(nameof(OnHide), 1, () => OnHide(true));
            }
        }, item.idRewardspecial);
    }

    /// <summary>A popup that is used again begins empty; what nobody claimed is counted at once.</summary>
    private void ForgetRewards()
    {
        StopRoutines();
        _isClaimed = false;
        listRewardItem.ForEach(static item => DataManagerEvent.RaiseCurrencyEvents(item.rewardType));
        listRewardItem.Clear();
        UIUtils.Destroy(rootReward);
        btnClaim.Active = false;
        Header.Active = txtContent.Object.Active = true;
    }
}
