namespace Lumaren.Game;

/// <summary>
/// The way from a buy button to goods that are handed over and shown: the same for the shop and for every offer, which differ
/// only in what they say of themselves here.
/// </summary>
/// <param name="Item">What is sold.</param>
/// <param name="Placement">The screen that sells it, for the reports.</param>
/// <param name="ChangeType">What the reports of the purse call it.</param>
/// <param name="Detail">The same, in detail.</param>
public sealed record StorePurchase(StoreItemData Item, string Placement, string ChangeType, string Detail)
{
    /// <summary>Whether the player has opened the screen, or the game by itself.</summary>
    public TYPE_POPUP TypeShow { get; init; }

    /// <summary>The very first purchase of a player brings twice as much.</summary>
    public bool DoublesFirst { get; init; }

    /// <summary>After the goods were handed over.</summary>
    public Action? Bought { get; init; }

    /// <summary>What of it is handed over at once. The rest waits somewhere else.</summary>
    public Func<GameRewardItem, bool> Gives { get; init; } = static _ => true;

    /// <summary>Shows the goods in a way of its own; without it they rise out of a light.</summary>
    public Action<IReadOnlyList<GameRewardItem>>? Shows { get; init; }

    /// <summary>When the player has seen what he got.</summary>
    public Action? Closed { get; init; }

    /// <summary>What else the report of the purchase tells.</summary>
    public (string Name, string Value)[] Report { get; init; } = [];

    private const string Shop = "SHOP_FULL";

    private static DataCurrency Purse => DataManager.GetDataModel().currency;

    /// <summary>Whether this would bring twice as much.</summary>
    public bool IsDoubled => DoublesFirst && IsFirst;

    private bool IsFirst => Item.Sale == 0 && StoreController.DoublesFirst;

    /// <summary>Asks for the money.</summary>
    public void Start()
    {
        if (!Connection.IsThere)
        {
            UIController.Instance.ShowWarning(WARNING_TYPE.NO_INTERNET_PURCHASE);
            return;
        }
        Analytics.TrackIAPClickBuy(Placement, TypeShow, Item.Bundle);
        var factor = IsDoubled ? 2 : 1;
        List<GameRewardItem> goods = [.. Item.Rewards.Select(reward => GameRewardItem.CreateNew((REWARD_TYPE)reward.type, reward.quantity * factor))];
        IAPController.BuyProductID(Item.Bundle, Placement, TypeShow, goods, () => HandOver(goods));
    }

    /// <summary>Testers pay nothing.</summary>
    public void GiveFree() => HandOver([.. Item.Rewards]);

    private void ShowGoods(IReadOnlyList<GameRewardItem> goods) =>
        UIController.Instance.ShowRewards(goods, Closed);

    private void HandOver(List<GameRewardItem> goods)
    {
        (string, string)[] report = Placement == Shop ? [.. Report, ("FirstPurchase", IsFirst ? "1" : "0")] : Report;
        GameUtils.SaveListGameRewardItem([.. goods.Where(Gives)], ChangeType, TYPE_ECONOMY.BOUGHT, Detail, false);
        Purse.TotalPurchases += Item.Price;
        GameSetting.TotalBuyIAP += Item.Price;
        Purse.TotalBuyIAP++;
        (Shows ?? ShowGoods)(goods);
        Bought?.Invoke();
        // What was bought is over, and so is whatever was only for those who had never bought anything.
        MapButtonController.Instance?.ShowFeatures();
        // Nothing is doubled any more, and some offers are only for those who have never bought anything.
        if (Purse.TotalBuyIAP == 1)
        {
            EventDispatcher.instance.Dispatch(EventName.ReloadFisrtPurchase);
        }
        Analytics.TrackIAPClickBuySuccess(Placement, TypeShow, Item.Bundle, report);
        AppAnalytics.TrackIAPClickBuySuccess(Placement, TypeShow, Item.Bundle);
    }
}
