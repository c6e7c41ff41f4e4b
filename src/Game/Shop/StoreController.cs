namespace Lumaren.Game;

/// <summary>
/// The village shop: one long page with offers, packs, gems, coins, lives and gifts, and another one with boosts. Whoever lacks
/// gems first sees only a few products that fit.
/// </summary>
public sealed partial class StoreController : OneScreen<StoreController>
{
    private const float TabSpeed = 1.5f;

    private bool _isBuilt;

    /// <summary>Everything is on the page.</summary>
    public bool isShowFull { get; private set; }

    /// <summary>Tiles pop in or the page glides; tabs and the close button wait.</summary>
    public bool isPlayAnim { get; private set; }

    /// <summary>The lit tab.</summary>
    public StoreTab SeenTab { get; private set; }

    protected override TopbarState Counters => new(blockClick: true) { showCoin = true, showGem = true };

    /// <summary>The player has never bought anything: the first purchase brings twice as much.</summary>
    public static bool DoublesFirst => DataManager.GetDataModel().currency.TotalBuyIAP == 0 && GameConfigManager.Instance.tableGameConfig.ControlFirstPurchase == 1;

    protected override bool CoversMap => true;

    /// <summary>Shows everything, beginning at one of its parts.</summary>
    public void UpdateUIFull(StoreTab tab)
    {
        BuildAll();
        Light(tab);
        scrollRect.HorizontalPosition = 0;
        PlayShowPopupAnimation();
        if (tab == StoreTab.Coins)
        {
            // Gifts and lives stand at the end.
            CallLater(nameof(GoTo), 0.1f, () => GoTo(groupHeart, 1));
        }
    }

    /// <summary>The player lacks gems: shows the best offers, and the tiles that hold enough.</summary>
    public void OpenStoreGems(int missing) => OpenFew(StoreTab.Gems, missing);

    /// <summary>The same for coins. Nothing leads there yet: whoever lacks coins goes to the small shop.</summary>
    public void OpenStoreCoins(int missing) => OpenFew(StoreTab.Coins, missing);

    /// <summary>Adds medals for the season. Nothing does so yet.</summary>
    public void InitSSPPointItems()
    {
        Products.SeasonPassStore.ForEach(item => Put(groupSSPPoint, ForMoney(item)));
        Arrange();
    }

    /// <summary>Shows the boosts.</summary>
    public void OpenTabBoost()
    {
        BuildBoosts();
        Light(StoreTab.Boosts);
        PlayShowPopupAnimation();
    }

    /// <summary>The player is short of gems for something in the shop.</summary>
    public void ShowGems()
    {
        isPlayAnim = false;
        Light(StoreTab.Gems);
        OnClickBtnTab(StoreTab.Gems);
    }

    /// <summary>The boost at this place of its page, if that page is open.</summary>
    public BoostTile? BoostAt(int place) => groupBoost.Children.Where(static child => !child.IsDestroyed).ElementAtOrDefault(place)?.Children[0] as BoostTile;

    /// <summary>Takes a tile away.</summary>
    public void Remove(SceneObject tile) => tile.Parent!.Destroy();

    public override void OnClickBtnClose()
    {
        if (!isPlayAnim)
        {
            // Whoever sent the player here goes on at once.
            var isFree = onHideCallBack is null;
            base.OnClickBtnClose();
            if (isFree)
            {
                AdsFreeManager.OfferAfter(TYPE_POPUP.CLICK_OPEN);
            }
        }
    }

    /// <summary>Only its button closes the shop.</summary>
    public override void OnClickBtnOutside() { }

    protected override void OnCreate()
    {
        base.OnCreate();
        GameConfigManager.Instance.tableStore = TableStore.LoadLocalCfg();
        EventDispatcher.instance.AddListener(EventName.ReloadFisrtPurchase, ReloadFirstPurchase);
        DataManagerEvent.onTypeUserChange += ShowPurse;
    }

    protected override void OnStart()
    {
        ShowPurse();
        if (!_isBuilt)
        {
            UpdateUIFull(StoreTab.Gems);
        }
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        EventDispatcher.instance.RemoveListener(EventName.ReloadFisrtPurchase, ReloadFirstPurchase);
        DataManagerEvent.onTypeUserChange -= ShowPurse;
    }

    private void OpenFew(StoreTab tab, int missing)
    {
        BuildFew(tab, missing);
        Light(tab);
        PlayShowPopupAnimation();
    }

    private void OnClickBtnTab(StoreTab tab)
    {
        if (tab == StoreTab.Boosts)
        {
            OpenTabBoost();
        }
        else if (!isShowFull)
        {
            UpdateUIFull(tab);
        }
        else if (tab == StoreTab.Coins)
        {
            GoTo(groupCoin, 1);
        }
        else
        {
            GoTo(Groups.First(static group => group.Active), TabSpeed);
        }
    }

    /// <summary>A tab that was tapped while something still moves stays closed.</summary>
    private void OnTabChanged(int tab)
    {
        if (isPlayAnim)
        {
            Light(SeenTab);
            return;
        }
        SeenTab = (StoreTab)tab;
        OnClickBtnTab(SeenTab);
    }

    private void Light(StoreTab tab)
    {
        SeenTab = tab;
        tabs.Show((int)tab);
    }

    private void GoTo(Box place, float speed)
    {
        // Tiles that still pop in would end it too early.
        CancelCall(nameof(isPlayAnim));
        isPlayAnim = true;
        // Prices pass under the hand.
        MarkUnread();
        Run(Glide());

        IEnumerator<Wait> Glide()
        {
            var way = ScrollViewFocusFunctions.FocusOnItemCoroutine(scrollRect, place, speed);
            while (way.MoveNext())
            {
                yield return way.Current;
            }
            isPlayAnim = false;
        }
    }

    /// <summary>The light follows what is seen. In wide windows the page ends before the coins have reached the middle.</summary>
    private void ShowTabOfPlace()
    {
        if (isShowFull && !isPlayAnim)
        {
            var isAtCoins = scrollRect.HorizontalPosition >= 1 || groupCoin.ToLocal(scrollRect.Object.Position).X > groupCoin.Area.Left;
            Light(isAtCoins ? StoreTab.Coins : StoreTab.Gems);
        }
    }

    /// <summary>The doubled amounts are gone, and the player may belong to another group now.</summary>
    private void ReloadFirstPurchase(EventName signal, object? data)
    {
        GameConfigManager.Instance.tableStore = TableStore.LoadLocalCfg();
        if (isShowFull)
        {
            var place = scrollRect.HorizontalPosition;
            BuildAll();
            scrollRect.HorizontalPosition = place;
        }
        else if (SeenTab != StoreTab.Boosts)
        {
            BuildFew(SeenTab, _missing);
        }
        objFP.Active = false;
    }

    private void ShowPurse() => purse.Show(VillageBank.Purse);
}
