using System.Globalization;

namespace Lumaren.Game;

// Paying for the next rank: with coins, with gems for those that are missing, or with ads that make it cheaper.
public abstract partial class UpgradeItemBase
{
    private const string AdsForThis = "CountAdsAdsUpgradeItem";
    private const string AdsToday = "CountTotalAdsUpgradeItem";

    /// <summary>Below this price an ad gives the rank away.</summary>
    private const int CheapEnough = 200;

    private const float SinkingTime = 0.75f;

    /// <summary>The price runs down to what an ad has made of it.</summary>
    private Tween? _sinking;

    /// <summary>What reports call it.</summary>
    protected abstract string SpendType { get; }

    protected virtual string SpendDetail => $"{SpendType}Item_{position.ToString(CultureInfo.InvariantCulture)}";

    private string AdPlacement => $"Ads{GetType().Name}";

    private static ConfigAdsRewardData AdRules => GameConfigManager.Instance.tableConfigAdsReward.AdsUpgrade;

    /// <summary>What the price button does.</summary>
    public void OnClickBtnUpgrade()
    {
        UpgradeItem();
        Analytics.TrackUpgrade(isComplete: false, ("IDItem", Words.Digits(id)), ("LevelCurrent", Words.Digits(currentRank)));
    }

    /// <summary>Buys the next rank, or leads to where the missing money is to be had.</summary>
    public virtual void UpgradeItem()
    {
        if (maxedRank || !unlocked)
        {
            return;
        }
        if (GameUtils.CheckEnoughCoin(currentPrice, out _))
        {
            var price = currentPrice;
            DataManager.Instance.MinusWorldmapCoin(GameSetting.IDWorldMap, price, SpendType, SpendDetail, true);
            OnUpgradeSuccessful(price);
            return;
        }
        UIController.Instance.InitUIStoreSmallCoin(currentPrice, OnUpgradeSuccessful, "Click_Upgrade");
    }

    /// <summary>The rank has been paid for, or is a gift.</summary>
    /// <param name="coinSpent">Coins that it has cost.</param>
    public void OnUpgradeSuccessful(int coinSpent)
    {
        if (isRecommend)
        {
            Player.common.SetInt(AdsForThis, 0);
        }
        Deeds.UpgradeBought(coinSpent);
        UpgradeValues.Raise(data);
        Log.Info($"Bought: rank {UpgradeValues.RankOf(data)} of {data.Group} {id}.");
        OnSetUI();
        CompleteUpgrade();
    }

    /// <summary>Each ad takes some per cent off the price.</summary>
    public static int GetPriceAfterAds(int Price, int discountPercent, int adsCount)
    {
        for (; adsCount > 0; adsCount--)
        {
            Price = (int)(Price * (100L - discountPercent) / 100);
        }
        return Price;
    }

    /// <summary>
    /// Players who support the game by watching ads can make what the screen points at cheaper, as long as they cannot pay it.
    /// </summary>
    private void CheckShowBtnAds(bool isUpdatePrice)
    {
        btnAds.Active = isRecommend && !IsGemPrice && !maxedRank && GameSetting._typeUser == TYPE_USER.IAA
            && Player.common.GetInt(AdsToday) < AdRules.Limit && GameUtils.CheckUnlockFeature(AdRules.LevelUnlock)
            && !GameUtils.CheckEnoughCoin(currentPrice, out _);
        if (btnAds.Active && isUpdatePrice)
        {
            currentPrice = GetPriceAfterAds(currentPrice, AdRules.Reward, Player.common.GetInt(AdsForThis));
        }
    }

    private void OnClickBtnWatch() => Ads.Watch(this, AdPlacement, AdPlacement, () =>
    {
        var store = Player.common;
        store.SetInt(AdsForThis, store.GetInt(AdsForThis) + 1);
        store.SetInt(AdsToday, store.GetInt(AdsToday) + 1);
        if (currentPrice <= CheapEnough)
        {
            OnUpgradeSuccessful(currentPrice);
            return;
        }
        var before = currentPrice;
        currentPrice = GetPriceAfterAds(before, AdRules.Reward, 1);
        CheckShowBtnAds(isUpdatePrice: false);
        Show();
        if (currentPrice > 0)
        {
            _sinking = btnUpgrade.Label.Count(before, currentPrice, SinkingTime, price => btnUpgrade.Label.Text = Words.Number((int)price)).OnRealTime();
        }
    });
}
