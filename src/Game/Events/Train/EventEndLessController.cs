namespace Lumaren.Game;

/// <summary>
/// The treasure train: chests on wagons, free ones and some for money, and behind them the tunnel out of which more will come. It
/// is still being built. As nobody notes which chests were taken, only development builds lead here.
/// </summary>
public sealed partial class EventEndLessController : OneScreen<EventEndLessController>
{
    private const float UntilShown = 0.75f;
    private const float UntilTaps = 0.3f;
    private const float HintTime = 3.5f;
    private const float LeavingTime = 1;
    private const float ButtonTime = 0.2f;

    private int _flying;
    private Routine? _anew;

    /// <summary>The wagons, in their order.</summary>
    public List<ItemEventEndless> lstItem { get; } = [];

    /// <summary>The player reads why a chest does not open.</summary>
    public bool IsHinting => objTut.Active;

    protected override bool HasFlyingGifts => _flying > 0;

    protected override bool CoversMap => true;

    protected override TopbarState Counters => new(blockClick: true) { showCoin = true, showGem = true, showHeart = true };

    /// <summary>Tells what is in a chest.</summary>
    internal void ShowReward(ItemEventEndless chest) => UIController.Instance.ShowBubbleReward(
        BR_DIRECTION_TYPE.BOTTOM, BR_CONTENT_TYPE.REWARD, bubbles, chest.Position, new(0, 180), chest.modelItem.Rewards);

    /// <summary>Says why a chest does not open, or no longer.</summary>
    internal void Hint()
    {
        CancelCall(nameof(HideTut));
        if (objTut.Active)
        {
            HideTut();
            return;
        }
        objTut.Active = true;
        objTut.LocalScale = Vector2.Zero;
        objTut.ScaleTo(1, 0.25f).With(Ease.OutBack);
        CallLater(nameof(HideTut), HintTime, HideTut);
    }

    /// <summary>A chest is the player's: its gifts fly to their counters, and the train comes anew.</summary>
    internal void Collect(ItemEventEndless chest)
    {
        taps.TakesTaps = false;
        foreach (var reward in chest.modelItem.Rewards)
        {
            _flying++;
            EffectController.Instance.CollectRewards((REWARD_TYPE)reward.type, chest.Position, () =>
            {
                _flying--;
                BeginAnew(chest);
                GiftsHaveLanded();
            });
        }
    }

    /// <summary>The wagon of a chest that was taken goes, and then there is a whole train again.</summary>
    internal void BeginAnew(ItemEventEndless taken)
    {
        if (this.Exists())
        {
            _anew?.Stop();
            _anew = Run(Leave(taken));
        }
    }

    protected override void OnStart()
    {
        var range = new Vector2(viewPort.Size.X, 0);
        viewPort.At += range;
        viewPort.MoveTo(viewPort.LocalPosition - range, UntilShown).With(Ease.OutCubic);
    }

    protected override void UpdateUI()
    {
        Couple();
        Run(Present());
    }

    private void HideTut() => objTut.ShrinkAway(0.2f);

    private IEnumerator<Wait> Leave(ItemEventEndless chest)
    {
        chest.ScaleTo(0, 0.3f).With(Ease.InBack);
        yield return Wait.Seconds(LeavingTime);
        foreach (var item in lstItem)
        {
            item.StopTweens();
            item.LocalScale = Vector2.One;
        }
        yield return Wait.Until(Run(Present()));
    }

    /// <summary>Shows what the first chest holds. Until then nothing answers.</summary>
    private IEnumerator<Wait> Present()
    {
        taps.TakesTaps = false;
        lstItem.ForEach(static chest => chest.btnClaim.ScaleTo(0, ButtonTime));
        engine.ShakeAngle(2, UntilShown, swings: 6);
        yield return Wait.Seconds(UntilShown);
        if (lstItem.FirstOrDefault() is { } first)
        {
            first.Zoom();
            ShowReward(first);
        }
        foreach (var (place, chest) in lstItem.Index())
        {
            chest.btnClaim.ScaleTo(1, ButtonTime).After(place * ButtonTime / 4).With(Ease.OutBack);
        }
        yield return Wait.Seconds(UntilTaps);
        taps.TakesTaps = true;
    }
}
