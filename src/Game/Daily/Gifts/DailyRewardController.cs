using System.Globalization;

namespace Lumaren.Game;

/// <summary>The gifts of the day: what they can be, how many are left, and the button that opens the next one.</summary>
public sealed partial class DailyRewardController : OneScreen<DailyRewardController>
{
    private const float UntilRewards = 0.6f;

    /// <summary>A gift is being opened. Whoever leaves meanwhile still sees what is in it.</summary>
    private bool _isOpening;

    protected override bool HasFlyingGifts => _isOpening;

    protected override TopbarState Counters => new(blockClick: true) { showCoin = true, showGem = true, showBoost = true };

    protected override bool CoversMap => true;

    /// <summary>Opens the next gift: the first of the day for nothing, the others for an ad.</summary>
    public void OnClickBtnWatch()
    {
        // Midnight may have passed while the screen was open.
        DataManager.Instance.CheckResetNewDay();
        if (_isOpening || !DailyRewardManager.CanWatchAds())
        {
            return;
        }
        if (DailyRewardManager.CurrentTimes == 0)
        {
            SyncMemory.Give(() =>
            {
                // Tasks to watch ads lead here, and count the free gift as well.
                Deeds.AdWatched();
                Give("DailyReward_Free");
            });
        }
        else
        {
            Ads.Watch(this, "DailyRewardAds", "Click_PopupDailyReward", () => Give("Reward_AdsDailyReward"));
        }
    }

    protected override void OnStart()
    {
        DailyRewardManager.MarkShown();
        this.InvokeRepeatingSafe(ShowTime, Wait.RealSeconds(0), Wait.RealSeconds(1));
    }

    protected override void UpdateUI() => SetUI();

    private void SetUI()
    {
        var (taken, most) = (DailyRewardManager.CurrentTimes, DailyRewardManager.MaxTimes);
        var isLeft = DailyRewardManager.CanWatchAds();
        txtCount.SetTextI18n("DailyReward/Count", I18nExtension.Text(string.Create(CultureInfo.InvariantCulture, $"{Math.Min(taken, most)}/{most}")));
        groupFree.Active = isLeft && taken == 0;
        groupWatch.Active = isLeft && taken > 0;
        groupDone.Active = !isLeft;
        for (var row = 0; row < prizes.Tiles.Count; row++)
        {
            prizes.Tiles[row].IsTaken = DailyRewardManager.IsDrawn(row);
        }
    }

    private void ShowTime()
    {
        var left = DailyRewardManager.GetTimeCountDown();
        txtTimeCountdown.SetTextI18n(left > 0 ? GameUtils.GetTimeStringUIMap(left) : "Offer/Ended");
    }

    /// <summary>The gift is the player's before its box opens.</summary>
    private void Give(string source)
    {
        Deeds.DailyGiftTaken();
        DailyRewardManager.MarkLearnt();
        var rewards = DailyRewardManager.RandomReward();
        DailyRewardManager.SaveData();
        GameUtils.SaveListGameRewardItem(rewards, source, TYPE_ECONOMY.EARN, source, raiseEvents: false);
        Analytics.TrackAdsRewardComplete("AdsDailyReward");
        MapButtonController.Instance?.ShowFeatures();
        Run(Open(rewards));
    }

    private IEnumerator<Wait> Open(List<GameRewardItem> rewards)
    {
        _isOpening = true;
        gift.OpenBox();
        AudioManager.Sound_BoxReward();
        yield return Wait.Seconds(UntilRewards);
        SetUI();
        _isOpening = false;
        UIController.Instance.ShowRewards(rewards, ShowNext);
    }

    private void ShowNext()
    {
        if (this.Exists() && DailyRewardManager.CanWatchAds())
        {
            gift.ShowBox();
        }
        GiftsHaveLanded();
    }
}
