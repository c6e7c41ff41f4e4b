namespace Lumaren.Game;

/// <summary>Coins or gems for watching an ad.</summary>
public sealed class StoreAdsTile : GoodsTile
{
    private readonly Watcher _watcher;

    /// <param name="place">"AdsShopCoin" or "AdsShopGem".</param>
    /// <param name="look">The picture of what it brings.</param>
    /// <param name="type">What it brings.</param>
    /// <param name="rules">How much.</param>
    public StoreAdsTile(string place, string look, REWARD_TYPE type, ConfigAdsRewardData rules)
        : base(place, Pictures.Get(look), GameUtils.GetRewardIcon(type, REWARD_SIZE.SMALL), Words.Number(rules.Reward), new("Common/Free", ButtonColour.Blue, "ui/ad-white", ButtonSize) { Name = place }, "shop/tile-gift")
    {
        _watcher = new(place, [GameRewardItem.CreateNew(type, rules.Reward)]);
        Add(_watcher);
        Tapped = _watcher.Watch;
    }

    /// <summary>The shop has such a tile for the player.</summary>
    public static bool IsThere(ConfigAdsRewardData rules) => GameSetting._typeUser == TYPE_USER.IAA && GameData.OnGetLevel() > rules.LevelUnlock;

    private sealed class Watcher(string place, List<GameRewardItem> reward) : Component
    {
        public void Watch() => Ads.Watch(this, place, place, () =>
        {
            GameUtils.SaveListGameRewardItem(reward, place, TYPE_ECONOMY.EARN, place, raiseEvents: false);
            UIController.Instance.InitUIRewardNormal(popup => popup.SetReward(reward, ""), null);
            Analytics.TrackAdsRewardComplete(place);
        });
    }
}
