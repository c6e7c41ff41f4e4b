namespace Lumaren.Game;

/// <summary>
/// Opens when somebody wants something and lacks gems or coins for it: says how many are missing and offers what fits best.
/// Missing coins can be paid in gems.
/// </summary>
public sealed partial class StoreSmallController : OneScreen<StoreSmallController>
{
    private const int Offers = 2;
    private const int CoinPacks = 3;

    private int _coins;
    private int _gems;
    private Action<int>? _bought;

    protected override TopbarState Counters => new(blockClick: true) { showCoin = true, showGem = true };

    private static TableStore Products => GameConfigManager.Instance.tableStore;

    private static int OwnedCoins => DataManager.Instance.GetWorldmapCoin(GameSetting.IDWorldMap);

    private static DataCurrency Purse => DataManager.GetDataModel().currency;

    private static bool OffersAd => GameSetting._typeUser == TYPE_USER.IAA
        && DataManager.GetDataModel().common.GetInt("CountAdsConvert") < PackAds.Rules.Limit && GameUtils.CheckUnlockFeature(PackAds.Rules.LevelUnlock);

    /// <summary>Says what is missing.</summary>
    /// <param name="gem">Gems that are missing, or what the missing coins cost in gems; 0 if nothing is.</param>
    /// <param name="isUpgrade">Coins are missing, not gems.</param>
    /// <param name="isConvert">The player has the gems to pay for the missing coins.</param>
    /// <param name="coin">The price in coins.</param>
    /// <param name="onConvert">Completes what was to be bought. Its coins have been taken.</param>
    public void SetData(int gem, bool isUpgrade, bool isConvert, int coin, Action<int>? onConvert)
    {
        (_coins, _gems, _bought) = (coin, gem, onConvert);
        txtTitle.SetTextI18n(isUpgrade ? "Shop/Small_coins" : "Shop/Small_gems");
        UIUtils.Destroy(tiles);
        var missing = isUpgrade ? coin - OwnedCoins : gem;
        txtContent.Active = missing > 0;
        txtContent.Label.SetTextI18n(isUpgrade ? "Shop/Missing_coins" : "Shop/Missing_gems", I18nExtension.Number(missing));
        btnConvert.Active = isUpgrade && isConvert && missing > 0;
        btnUpgrade.Active = isUpgrade && missing <= 0 && onConvert is not null;
        btnMore.Active = !btnConvert.Active && !btnUpgrade.Active;
        txtDeed.Object.Active = !btnMore.Active;
        txtDeed.Term = btnConvert.Active ? "Shop/Convert" : "Shop/Upgrade_now";
        txtPriceGem.Text = Words.Number(gem);
        btnUpgrade.Label.Text = Words.Number(coin);
        if (isUpgrade)
        {
            OfferCoins();
        }
        else
        {
            OfferGems(gem);
        }
    }

    /// <summary>Coins are missing for something: reckons what they cost in gems.</summary>
    /// <param name="price">What it costs.</param>
    /// <param name="bought">Hands it over, and hears how many coins it has cost. Without it nothing is bought here, and gems pay for nothing.</param>
    public void SetCoins(int price, Action<int>? bought)
    {
        var gems = GemsFor(price - OwnedCoins);
        SetData(gems, isUpgrade: true, isConvert: bought is not null && Purse.CurrentGem >= gems, price, bought);
    }

    /// <summary>Coins have come in, for an ad or for play money.</summary>
    public void ReloadConvert() => SetCoins(_coins, _bought);

    /// <summary>What missing coins cost in gems: at least one.</summary>
    public static int GemsFor(int coins) => coins <= 0 ? 0
        : Math.Max(1, (int)MathF.Round(coins / (float)GameConfigManager.Instance.tableGameConfig.convert_GemToCoin, MidpointRounding.ToEven));

    protected override void OnStart() => tiles.Children.PopIn();

    /// <summary>Takes all coins, and gems for the rest. If coins have come or gone meanwhile, the player sees the new price first.</summary>
    private void Convert()
    {
        var (coins, bought) = (OwnedCoins, _bought);
        var gems = GemsFor(_coins - coins);
        if (gems != _gems || Purse.CurrentGem < gems)
        {
            ReloadConvert();
            return;
        }
        OnHide(true);
        Purse.MinusGem(gems, "Convert", "ConvertGemToCoin", raiseEvents: true);
        DataManager.Instance.MinusWorldmapCoin(GameSetting.IDWorldMap, coins, "Convert", "ConvertGemToCoin", true);
        bought?.Invoke(coins);
    }

    /// <summary>The coins suffice by now.</summary>
    private void UpgradeItem()
    {
        var bought = _bought;
        if (OwnedCoins < _coins)
        {
            ReloadConvert();
            return;
        }
        OnHide(true);
        DataManager.Instance.MinusWorldmapCoin(GameSetting.IDWorldMap, _coins, "UpgradeConvertAds", "UpgradeConvertAds", true);
        bought?.Invoke(_coins);
    }

    /// <summary>Gems pay for all that is bought here. Whoever only lacks coins sees what those cost.</summary>
    private void ShowShopFull()
    {
        var tab = _coins > 0 && _bought is null ? StoreTab.Coins : StoreTab.Gems;
        OnHide(true);
        UIController.Instance.InitUIStore("Click_ShopMoreGem", shop => shop.UpdateUIFull(tab));
    }

    private void OfferCoins()
    {
        if (OffersAd)
        {
            tiles.Add(new PackAds());
        }
        foreach (var row in Products.PackCoin.Take(CoinPacks - tiles.Children.Count(static tile => tile is { IsDestroyed: false })))
        {
            tiles.Add(new StoreTile(row, new(row, "SHOP_COINSMALL", "BuyCoin", "Buy_CoinIAP") { Bought = () => Instance?.ReloadConvert() }));
        }
    }

    /// <summary>The pack that is large enough and the next one; whoever has never bought anything sees the smallest one too.</summary>
    private void OfferGems(int missing)
    {
        var rows = Products.Gem;
        var enough = Math.Max(0, rows.FindIndex(row => row.ListReward.FirstOrDefault() >= missing));
        var first = Purse.TotalBuyIAP == 0 && enough > 0 ? 0 : Math.Max(0, Math.Min(enough, rows.Count - Offers));
        var second = first == 0 && enough > 0 ? enough : first + 1;
        foreach (var row in (IEnumerable<StoreItemData>)[.. rows.Skip(first).Take(1), .. rows.Skip(second).Take(1)])
        {
            tiles.Add(new StoreTile(row, new(row, "SHOP_FULL", "GemShop", "Buy_GemShop") { DoublesFirst = true, Bought = () => Instance?.OnHide(true) }));
        }
    }
}
