namespace Lumaren.Game;

// What stands on the pages.
public sealed partial class StoreController
{
    private const int FewPacks = 2;
    private const int FewTiles = 3;

    private int _missing;

    private static TableStore Products => GameConfigManager.Instance.tableStore;

    /// <summary>
    /// The offers that stand now, the most important first. Asking may begin one, so each is asked in its turn. The special
    /// offer only fills a gap.
    /// </summary>
    /// <param name="isFull">There is room for all. Where there is not, great deals come before packs to pick from.</param>
    private static List<TimedOffer> Offers(bool isFull)
    {
        var offers = new List<TimedOffer>();
        if (CyberMondayManager.Festival.IsInShop)
        {
            Ask(CyberMondayManager.Offer);
        }
        Ask(isFull ? PickOneOfferManager.Offer : GreatDealsManager.Offer);
        Ask(isFull ? GreatDealsManager.Offer : PickOneOfferManager.Offer);
        if (!Ask(NewBeginningManager.Offer))
        {
            Ask(StarterPackManager.Offer);
        }
        if (offers.Count <= FewPacks)
        {
            Ask(SpecialOfferManager.Offer);
        }
        return offers;

        bool Ask(TimedOffer offer)
        {
            if (!offer.CanShowButton() || offer.Item() is null)
            {
                return false;
            }
            offers.Add(offer);
            return true;
        }
    }

    private void BuildAll()
    {
        Clear(isFull: true);
        var offers = Offers(isFull: true);
        // An odd number of packs leaves room for a large one.
        var isFirstLarge = (offers.Count + Products.Pack.Count) % 2 == 1;
        foreach (var offer in offers)
        {
            Put(isFirstLarge ? groupFirst : groupPack, new PackTile(offer.Item()!, offer, isFirstLarge));
            isFirstLarge = false;
        }
        Products.Pack.ForEach(item => Put(groupPack, new PackTile(item)));
        Products.Gem.ForEach(item => Put(groupGem, ForMoney(item)));
        Products.Coin.ForEach(item => Put(groupCoin, new GemPricedTile(item)));
        Products.USD.ForEach(item => Put(groupCoin, new GemPricedTile(item)));
        Products.Heart.ForEach(item => Put(groupHeart, new GemPricedTile(item)));
        PutFreeGems(groupHeart);
        var ads = GameConfigManager.Instance.tableConfigAdsReward;
        PutAd("AdsShopCoin", "shop/coins-1", REWARD_TYPE.COIN, ads.AdsShopCoin);
        PutAd("AdsShopGem", "shop/gems-1", REWARD_TYPE.GEM, ads.AdsShopGem);
        Arrange();
    }

    /// <summary>Two packs, and three tiles of gems or coins that are large enough.</summary>
    private void BuildFew(StoreTab tab, int missing)
    {
        _missing = missing;
        var isCoins = tab == StoreTab.Coins;
        var group = isCoins ? groupCoin : groupGem;
        Clear(isFull: false);
        var offers = Offers(isFull: false).Take(FewPacks).ToList();
        offers.ForEach(offer => Put(groupPack, new PackTile(offer.Item()!, offer)));
        foreach (var item in Products.Pack.Take(FewPacks).Skip(offers.Count))
        {
            Put(groupPack, new PackTile(item));
        }
        foreach (var item in (isCoins ? Products.Coin : Products.Gem).Where(item => item.ListReward.FirstOrDefault() >= missing).Take(FewTiles))
        {
            Put(group, isCoins ? new GemPricedTile(item) : ForMoney(item));
        }
        PutFreeGems(group);
        Put(group, new MoreTile());
        Arrange();
    }

    private void BuildBoosts()
    {
        Clear(isFull: false);
        objFP.Active = false;
        foreach (var boost in ConnectDB.dictBooster.Values.Where(static boost => boost.Pos > 0).OrderBy(static boost => boost.Pos))
        {
            Put(groupBoost, new BoostTile(boost));
        }
        Arrange();
    }

    private static StoreTile ForMoney(StoreItemData item) => new(item, new(item, "SHOP_FULL", "GemShop", "Buy_GemShop") { DoublesFirst = true });

    private static void PutFreeGems(Box group)
    {
        if (GameConfigManager.Instance.tableGameConfig.ShowFreeGem == 1)
        {
            Products.FreeGem.ForEach(item => Put(group, new FreeGemTile(item)));
        }
    }

    private void PutAd(string place, string look, REWARD_TYPE type, ConfigAdsRewardData rules)
    {
        if (StoreAdsTile.IsThere(rules))
        {
            Put(groupHeart, new StoreAdsTile(place, look, type, rules));
        }
    }

    private void Clear(bool isFull)
    {
        (_isBuilt, isShowFull) = (true, isFull);
        objFP.Active = DoublesFirst;
        foreach (var group in Groups)
        {
            UIUtils.Destroy(group);
        }
    }

    /// <summary>Each tile has a place, in which it can pop without moving the others.</summary>
    private static void Put(Box group, Box tile) => group.Add(new Box("Place") { tile, new ScrollItem(tile) });

    /// <summary>Two rows, the first one never shorter.</summary>
    private void Arrange()
    {
        foreach (var group in Groups)
        {
            var count = group.Children.Count(static place => !place.IsDestroyed);
            group.Active = count > 0;
            group.Get<Grid>()!.Columns = Math.Max(1, (count + 1) / 2);
        }
        // A page with little on it has that in its middle.
        const float Edge = 30;
        row.Padding = new(Edge, 0, Edge, 0);
        Object.Get<Canvas>()!.Arrange();
        var free = ((Box)scrollRect.Object).Size.X - scrollRect.Content.Size.X;
        row.Padding = new(Edge + Math.Max(0, free / 2), 0, Edge, 0);
        animSroll.Init();
    }

    /// <summary>The tiles in sight grow out of nothing, one after the other.</summary>
    private void PlayShowPopupAnimation()
    {
        const float Step = 0.05f;
        const int InSight = 10;
        isPlayAnim = true;
        var delay = 0f;
        foreach (var tile in Groups.SelectMany(static group => group.Children).Where(static place => !place.IsDestroyed).Take(InSight).Select(static place => place.Children[0]))
        {
            tile.LocalScale = Vector2.Zero;
            new Sequence(tile).Wait(delay).Append(tile.ScaleTo(1.05f, 0.2f)).Append(tile.ScaleTo(1, 0.2f).With(Ease.OutBack));
            delay += Step;
        }
        CallLater(nameof(isPlayAnim), delay + 0.3f, () => isPlayAnim = false);
    }
}
