namespace Lumaren.Game;

/// <summary>
/// The gifts of the day as a ladder: each is better than the one before, the first is free, and after the last step anything may
/// come. Now and then the ladder rests.
/// </summary>
public sealed partial class DailyAdsController : OneScreen<DailyAdsController>
{
    private const int FirstRest = 10;
    private const int StepsToNextRest = 5;

    /// <summary>So many of those that were taken are still seen before the next one.</summary>
    private const int StepsInView = 2;

    private bool _isPaying;

    protected override TopbarState Counters => new(blockClick: true) { showCoin = true, showGem = true, showBoost = true };

    protected override bool CoversMap => true;

    private static List<ItemRewardAds> Steps => GameConfigManager.Instance.tableRewardAds.datas;

    private static int Taken => DailyRewardManager.CurrentTimes2;

    /// <summary>The ladder does not rest.</summary>
    public static bool CanWatchAds() => Taken < FirstRest || !TimeUtils.IsAhead(DailyRewardManager.DelayTime);

    /// <summary>What may come after the last step; the first of a day has odds of its own.</summary>
    public static RewardRandom? GetRandomReward(bool isFirstTime) =>
        GiftDraw.Weighted(GameConfigManager.Instance.tableRewardAdsRandom.datas, row => isFirstTime ? row.firstTimeRate : row.repeatedRate);

    /// <summary>Takes the next step.</summary>
    public void ClickWatchAds()
    {
        if (_isPaying || !CanWatchAds())
        {
            return;
        }
        if (Taken == 0)
        {
            // Tasks to watch ads lead here, and count the free gift as well.
            Deeds.AdWatched();
            Give("DailyAds_Free");
        }
        else
        {
            Ads.Watch(this, "DailyRewardAds", "Click_PopupDailyReward", () => Give("Reward_DailyAds"));
        }
    }

    protected override void OnStart()
    {
        DailyRewardManager.MarkShown();
        this.InvokeRepeatingSafe(ShowTime, Wait.RealSeconds(0), Wait.RealSeconds(1));
    }

    protected override void UpdateUI()
    {
        foreach (var step in steps.Children.OfType<LadderStep>())
        {
            step.Show(Math.Min(Taken, Steps.Count));
        }
        scrollRect.GlideTo(new(LadderStep.Way * Math.Max(0, Taken - StepsInView), 0));
        ShowTime();
    }

    private static List<GameRewardItem> NextRewards()
    {
        if (Taken < Steps.Count)
        {
            return Steps[Taken].Rewards;
        }
        var isFirst = DailyRewardManager.FirstTime20 == 0;
        DailyRewardManager.FirstTime20 = 1;
        return GetRandomReward(isFirst)?.Rewards ?? Steps[^1].Rewards;
    }

    private void ShowTime()
    {
        var (canWatch, left) = (CanWatchAds(), DailyRewardManager.GetTimeCountDown());
        groupFree.Active = canWatch && Taken == 0;
        groupWatch.Active = canWatch && Taken > 0;
        groupRest.Active = !canWatch;
        txtTimeDelay.Text = GameUtils.GetTimeStringUIMap(DailyRewardManager.GetTimeCountDownDelay());
        txtNextDay.Active = left > 0;
        txtCountTime.SetTextI18n(left > 0 ? GameUtils.GetTimeStringUIMap(left) : "Offer/Ended");
    }

    private void Give(string source)
    {
        Deeds.DailyGiftTaken();
        DailyRewardManager.MarkLearnt();
        var rewards = NextRewards();
        DailyRewardManager.SaveData();
        if (Taken >= FirstRest && (Taken - FirstRest) % StepsToNextRest == 0)
        {
            DailyRewardManager.DelayTime = DateTimeUtils.ToStringFormatExact(
                TimeUtils.GetStableServerTime().AddSeconds(GameConfigManager.Instance.tableGameConfig.TimeWaitDailyAd1));
        }
        GameUtils.SaveListGameRewardItem(rewards, source, TYPE_ECONOMY.EARN, source, raiseEvents: false);
        Analytics.TrackAdsRewardComplete("Reward_DailyAds");
        _isPaying = true;
        UIController.Instance.ShowRewards(rewards, () =>
        {
            _isPaying = false;
            if (this.Exists())
            {
                UpdateUI();
            }
        });
    }
}
