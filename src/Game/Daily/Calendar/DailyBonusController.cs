namespace Lumaren.Game;

/// <summary>
/// The gift calendar, which opens by itself once a day: six days side by side, what was taken, today's gift, and what comes next.
/// Whoever closes it takes the gift as well.
/// </summary>
public sealed partial class DailyBonusController : OneScreen<DailyBonusController>
{
    public const int DaysOnPage = 6;

    /// <summary>A gift is on its way to its counter. Until it has landed the calendar stays open.</summary>
    private bool claimingReward;

    private bool claimedReward;

    /// <summary>The day whose gift waits.</summary>
    public DailyBonusItemController itemToday { get; private set; } = null!;

    protected override bool HasFlyingGifts => claimingReward;

    protected override TopbarState Counters => TopbarState.ForRewards();

    protected override bool CoversMap => true;

    public override void OnClickBtnClose()
    {
        if (claimedReward)
        {
            base.OnClickBtnClose();
        }
        else
        {
            itemToday.OnClickBtnClaim(() => OnHide(true));
        }
    }

    /// <summary>Whoever taps beside it may have meant a day.</summary>
    public override void OnClickBtnOutside() { }

    /// <summary>Shows a gift that is the player's already.</summary>
    internal void Take(DailyBonusItemController day, Action? seen)
    {
        claimedReward = true;
        rays.Active = false;
        if (day.lstReward is not [var reward])
        {
            UIController.Instance.ShowRewards(day.lstReward, seen);
            return;
        }
        claimingReward = true;
        var type = (REWARD_TYPE)reward.type;
        RewardSounds.CheckPlaySoundRiseUp(type);
        EffectController.Instance.CollectRewards(type, day.GiftPosition, () =>
        {
            claimingReward = false;
            if (this.Exists())
            {
                seen?.Invoke();
                GiftsHaveLanded();
            }
        });
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        DailyBonusManager.Begin();
    }

    protected override void UpdateUI()
    {
        UIUtils.Destroy(days);
        var today = DailyBonusManager.LastDay + 1;
        foreach (var row in GameConfigManager.Instance.tableDailyBonus.datas.Skip(DailyBonusManager.LastDay / DaysOnPage * DaysOnPage).Take(DaysOnPage))
        {
            var day = new DailyBonusItemController(this, row);
            days.Add(day);
            day.Show(today);
            itemToday = row.Day == today ? day : itemToday;
        }
        PlaceRays(DailyBonusManager.LastDay % DaysOnPage);
    }
}
