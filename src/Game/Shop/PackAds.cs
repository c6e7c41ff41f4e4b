/*
 * Draws a shop tile that pays coins for a watched ad. The constructor lays out the tile and ties
 * its button to a nested component, whose Watch starts the ad and passes the payout along as a
 * callback. The amount shown and the amount paid both come from Rules.
 */
using System.Globalization;

namespace Lumaren.Game;

/// <summary>Coins for watching an ad, some times a day.</summary>
public sealed class PackAds : Box
{
    private readonly Watcher _watcher = new();

    public PackAds() : base("PackAds", StoreTile.Usual)
    {
        Add(_watcher);
        Add(new Frame("upgrades/card", (80, 80)));
        Add(new Halo(130, at: (0, 74)));
        Add(new Box("Picture", (150, 136), at: (0, 78)) { new Image("shop/coins-1") { KeepShape = true } });
        Add(new Icon("ui/coin", 44, at: (-44, -24)));
        Add(new Caption(Rules.Reward.ToString(CultureInfo.InvariantCulture), Lettering.Number, (110, 44), at: (36, -24), align: Anchor.Left));
        Add(new PushButton("Common/Free", ButtonColour.Blue, "ui/play-white", (184, 76), at: (0, 20), anchor: Anchor.Bottom)
        {
            Name = "PackAdsUpgrade",
            Tapped = _watcher.Watch,
        });
    }

    public static ConfigAdsRewardData Rules => GameConfigManager.Instance.tableConfigAdsReward.AdsConvert;

    private sealed class Watcher : Component
    {
        /// <summary>
        /// The callback is static and captures nothing of the tile, so it reaches stores and
        /// screens through their singletons when it runs.
        /// </summary>
        public void Watch() => Ads.Watch(this, "PackAdsUpgrade", "PackAdsUpgrade", static () =>
        {
            var store = DataManager.GetDataModel().common;
            List<GameRewardItem> reward = [GameRewardItem.CreateNew(REWARD_TYPE.COIN, Rules.Reward)];
            store.SetInt("CountAdsConvert", store.GetInt("CountAdsConvert") + 1);
            // Comes before the reward screen is opened, so the saving does not wait for the player
            // to close it.
            GameUtils.SaveListGameRewardItem(reward, "PackAdsUpgrade", TYPE_ECONOMY.EARN, "PackAdsUpgrade", false);
            StoreSmallController.Instance?.ReloadConvert();
            UIController.Instance.InitUIRewardNormal(popup => popup.SetReward(reward, ""), null);
            Analytics.TrackAdsRewardComplete("PackAdsUpgrade");
        });
    }
}
