/*
 * Offers a stretch without ads in return for watching one. ShowTime switches between the button
 * and the time left, so a new ad can be started only when the last stretch is over. A tap goes to
 * the Watcher, which saves the reward once the ad calls back, shows it, and then calls close.
 */
namespace Lumaren.Game;

/// <summary>Some time without ads between levels, for one ad that the player watches when he likes.</summary>
public sealed class QuietForAd : Box
{
    private readonly PushButton btnAds = new("SL_AdBoost", ButtonColour.Blue, "ui/ad-white", (380, 104), at: (190, 60), anchor: Anchor.Bottom) { Name = "WatchQuiet" };
    private readonly Box btnDisable;
    private readonly Label txtCountTime;
    /// <summary>
    /// Ads.Watch is given this component, so it is also added to the box below.
    /// </summary>
    private readonly Watcher _watcher;

    /// <param name="close">Called when the player has got his quiet.</param>
    public QuietForAd(Action close) : base("QuietForAd", (LargePack.Width, LargePack.Height))
    {
        // The reward is in seconds, and whole minutes are shown: 1800 gives 30, while 90 gives 1
        // though all 90 are granted.
        var minutes = Rules.Reward / 60;
        _watcher = new Watcher(close);
        btnAds.Tapped = _watcher.Watch;
        Add(OfferScene.Calm());
        Add(new Box("Picture", (350, 310), at: (-236, -24)) { new Image("shop/no-ads") { KeepShape = true } });
        Add(new Gain("ui/clock", GameUtils.Minutes(minutes), at: (132, 128), isOnPaper: true));
        var about = new Caption("", Lettering.Body, (440, 110), at: (190, 20));
        about.Label.SetTextI18n("Offer/Quiet", I18nExtension.Number(minutes));
        Add(about);
        Add(btnAds);
        Add(new Box("Quiet", (300, 44), at: (190, 90), anchor: Anchor.Bottom)
        {
            new Row(10) { Align = Anchor.Centre }, new Icon("ui/clock", 40), new Note("", 180).Into(out txtCountTime),
        }.Into(out btnDisable));
        Add(_watcher);
        Add(new Clockwork(ShowTime));
    }

    private static ConfigAdsRewardData Rules => GameConfigManager.Instance.tableConfigAdsReward.AdsNoAdsInter;

    /// <summary>Only when it is over there is more.</summary>
    private void ShowTime()
    {
        // Just one of the two is visible: at 0 or below the button, from 1 second on the
        // countdown.
        var left = NoAdsManager.GetTimeCountDown();
        (btnAds.Active, btnDisable.Active) = (left <= 0, left > 0);
        txtCountTime.Text = GameUtils.GetTimeStringUIMap(left);
    }

    private sealed class Watcher(Action close) : Component
    {
        public void Watch() => Ads.Watch(this, "AdsNoAdsInter", "AdsNoAdsInter", () =>
        {
            const string Source = "RewardAdsNoAdsInter";
            List<GameRewardItem> quiet = [GameRewardItem.CreateNew(REWARD_TYPE.NOADS_INF, Rules.Reward)];
            // The reward is saved before the popup opens, which only displays the same list.
            GameUtils.SaveListGameRewardItem(quiet, Source, TYPE_ECONOMY.EARN, Source, raiseEvents: false);
            UIController.Instance.InitUIRewardNormal(popup => popup.SetReward(quiet, ""), null);
            close();
        });
    }
}
