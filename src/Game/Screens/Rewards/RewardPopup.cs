namespace Lumaren.Game;

/// <summary>
/// Shows rewards that the player has just got: they pop up one beside the other, and when the player claims them they fly to
/// their counters. They are stored already; the counters follow when the icons land.
/// </summary>
public abstract partial class RewardPopup : PopWindowsBase
{
    private const float UntilClaim = 1;
    private const float FadeTime = 0.4f;
    private const int MostInRow = 6;

    private readonly List<RewardEffectItemController> listRewardItem = [];

    public PushButton btnClaim = null!;

    /// <summary>The title with all that is said beside it.</summary>
    public Box goHeader = null!;

    /// <summary>Where the rewards stand.</summary>
    public Box rootReward = null!;

    protected override TopbarState Counters => TopbarState.ForRewards();

    /// <summary>The icons are on their way, and the popup will close.</summary>
    protected bool IsClaimed { get; private set; }

    /// <summary>The point of the world out of which they come.</summary>
    protected abstract Vector2 Source { get; }

    protected override bool CoversMap => true;

    /// <summary>Whoever gave rewards that are still shown goes on waiting for the popup to close.</summary>
    public override void Init(string popupName, object? args, Action? onShowCallBack, Action? onHideCallBack) =>
        base.Init(popupName, args, onShowCallBack, this.onHideCallBack + onHideCallBack);

    /// <summary>The rewards want to be claimed first.</summary>
    public override void OnClickBtnOutside() { }

    public override void OnBackKey()
    {
        if (btnClaim.Active)
        {
            OnClickBtnClaim();
        }
    }

    public void OnClickBtnClaim()
    {
        IsClaimed = true;
        btnClaim.Active = false;
        goHeader.FadeTo(0, FadeTime);
        foreach (var item in listRewardItem)
        {
            Claim(item);
        }
        listRewardItem.Clear();
    }

    /// <summary>Adds rewards and lets all of them come up; then they can be claimed. Without any, the popup closes.</summary>
    protected IEnumerator<Wait> Reveal(IReadOnlyList<GameRewardItem> rewards, bool isShowTxt)
    {
        foreach (var reward in rewards)
        {
            var item = RewardEffectItemController.Template();
            rootReward.Add(item);
            listRewardItem.Add(item.Get<RewardEffectItemController>()!);
            listRewardItem[^1].SetUIIAPReward(reward);
        }
        if (listRewardItem.Count == 0)
        {
            OnHide(true);
            yield break;
        }
        var rows = (listRewardItem.Count + MostInRow - 1) / MostInRow;
        rootReward.Get<Grid>()!.Columns = (listRewardItem.Count + rows - 1) / rows;
        // Only then do they have places to fly to.
        yield return Wait.EndOfFrame;
        foreach (var item in listRewardItem)
        {
            RewardSounds.CheckPlaySoundRiseUp(item.rewardType);
            item.SetIAPRewardState(0, Source, isShowTxt);
        }
        yield return Wait.Seconds(UntilClaim);
        btnClaim.Active = true;
    }

    /// <summary>A popup that is used again begins empty; what nobody claimed is counted at once.</summary>
    protected void ForgetRewards()
    {
        StopRoutines();
        IsClaimed = false;
        listRewardItem.ForEach(static item => DataManagerEvent.RaiseCurrencyEvents(item.rewardType));
        listRewardItem.Clear();
        UIUtils.Destroy(rootReward);
        btnClaim.Active = false;
        goHeader.StopTweens();
        goHeader.Get<Group>()!.Opacity = 1;
    }

    private void Claim(RewardEffectItemController item)
    {
        var type = item.rewardType;
        RewardSounds.CheckPlaySoundRiseUp(type);
        var place = item.SetClaimState();
        item.canvasGroup.FadeTo(0, FadeTime).With(Ease.InQuad);
        item.Object.ScaleTo(0.6f, FadeTime).With(Ease.Linear);
        EffectController.Instance.IncreaseCurrency(place, type, () =>
        {
            DataManagerEvent.RaiseCurrencyEvents(type);
            // Unless it has closed already, or shows other rewards by now.
            if (IsOn && IsClaimed)
            {
                CallLater(nameof(OnHide), 1, () => OnHide(true));
            }
        }, item.idRewardspecial);
    }
}
