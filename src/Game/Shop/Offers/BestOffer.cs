namespace Lumaren.Game;

/// <summary>What is sold beside gifts: the offer that ends soonest, and a pack of the shop while there is none.</summary>
/// <param name="Item">What is in it.</param>
/// <param name="Offer">The offer; none for a pack of the shop.</param>
public sealed record BestOffer(StoreItemData Item, TimedOffer? Offer)
{
    /// <summary>In the order in which they are asked; among equals, the first is taken.</summary>
    private static readonly TimedOffer[] s_all = [StarterPackManager.Offer, SpecialOfferManager.Offer, GreatDealsManager.Offer, NewBeginningManager.Offer, PickOneOfferManager.Offer, NoAdsManager.Offer];

    private int SecondsLeft => Offer?.SecondsLeft() ?? -1;

    /// <returns>Nothing if the shop has nothing to sell.</returns>
    public static BestOffer? Find()
    {
        var running = s_all.Where(static offer => offer.CanShowButton() && offer.Item() is not null).Select(static offer => new BestOffer(offer.Item()!, offer));
        return Choose([.. running]) ?? (GameConfigManager.Instance.tableStore.Pack.FirstOrDefault() is { } pack ? new(pack, null) : null);
    }

    /// <summary>The one that ends soonest; among those, the one that saves most, and then the cheapest.</summary>
    public static BestOffer? Choose(IReadOnlyList<BestOffer> all)
    {
        var timed = all.Where(static each => each.SecondsLeft > 0).ToList();
        return (timed.Count > 0 ? timed : all)
            .OrderBy(each => timed.Count > 0 ? each.SecondsLeft : 0).ThenByDescending(static each => each.Item.Sale).ThenBy(static each => each.Item.Price)
            .FirstOrDefault();
    }

    /// <summary>Sells it, with whatever the screen has added.</summary>
    /// <param name="item">What is sold, as it was shown.</param>
    /// <param name="bought">Called when it was handed over.</param>
    public StorePurchase Sell(StoreItemData item, Action bought) =>
        Offer?.Sell(item, TYPE_POPUP.CLICK_OPEN, bought)
        ?? new(item, "EventRacing", "IAPEventRacing", "Buy_IAPEventRacing") { DoublesFirst = true, Bought = bought };
}
