/*
 * Gives coins for a watched ad. The button starts Watcher.Watch, which hands Ads.Watch a callback
 * that counts the ad, saves the coins, reloads the small shop if there is one and shows the
 * reward. The amount on the tile is read when it is built, the coins given when the callback runs,
 * both from Rules.
 */
namespace Lumaren.Game;

/// <summary>Coins for watching an ad, some times a day.</summary>
public sealed class PackAds : GoodsTile
{
    private readonly Watcher _watcher = new();

    public PackAds() : base("PackAds", Pictures.Get("shop/coins-1"), Pictures.Get("ui/coin"), Words.Number(Rules.Reward),
        new("Common/Free", ButtonColour.Blue, "ui/ad-white", ButtonSize) { Name = "PackAdsUpgrade" }, "shop/tile-gift")
    {
        // Without a bonus the text is empty, and SaleTag hides itself.
        Add(new SaleTag(Rules.Bonus > 0 ? "+" + Words.Percent(Rules.Bonus) : "", "shop/tag-best", 84, at: (-8, 8), anchor: Anchor.TopLeft));
        Add(_watcher);
        Tapped = _watcher.Watch;
    }

    public static ConfigAdsRewardData Rules => GameConfigManager.Instance.tableConfigAdsReward.AdsConvert;

    private sealed class Watcher : Component
    {
        public void Watch() => Ads.Watch(this, "PackAdsUpgrade", "PackAdsUpgrade", static () =>
        {
            var store = DataManager.GetDataModel().common;
            List<GameRewardItem> reward = [GameRewardItem.CreateNew(REWARD_TYPE.COIN, Rules.Reward)];
            // Raised before ReloadConvert below, so the new number is already stored by then.
            store.SetInt("CountAdsConvert", store.GetInt("CountAdsConvert") + 1);
            GameUtils.SaveListGameRewardItem(reward, "PackAdsUpgrade", TYPE_ECONOMY.EARN, "PackAdsUpgrade", false);
            StoreSmallController.Instance?.ReloadConvert();
            UIController.Instance.InitUIRewardNormal(popup => popup.SetReward(reward, ""), null);
            Analytics.TrackAdsRewardComplete("PackAdsUpgrade");
        });
    }
}
