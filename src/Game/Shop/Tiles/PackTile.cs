/*
 * Builds a wide card for a product with several rewards, alone or as part of a TimedOffer. The
 * constructor makes the purchase, lets the offer replace it, and only then uses it for the
 * doubling and the button. With an offer, a Clockwork calls CountDown every second to renew the
 * time and the button's colour. After a purchase, Sold takes the card out of the shop if its offer
 * can no longer be shown.
 */
namespace Lumaren.Game;

/// <summary>Several things for money: a pack that is always there, or an offer with its time.</summary>
public sealed class PackTile : Box
{
    public static readonly (float X, float Y) Usual = (444, 322);

    /// <summary>Two, one below the other.</summary>
    private static readonly (float X, float Y) Large = (444, 664);

    private readonly TimedOffer? _offer;
    private readonly ShownTime _left;
    /// <summary>
    /// Null exactly when _offer is, so CountDown, which runs only with an offer, may use both.
    /// </summary>
    private readonly Note? _time;
    private readonly PushButton _price;

    /// <param name="item">What it sells.</param>
    /// <param name="offer">The offer to which it belongs, if any.</param>
    /// <param name="isLarge">It has the room of two.</param>
    public PackTile(StoreItemData item, TimedOffer? offer = null, bool isLarge = false) : base(item.Name, isLarge ? Large : Usual)
    {
        (_offer, _left) = (offer, new(offer?.SecondsLeft() ?? 0));
        var purchase = new StorePurchase(item, "SHOP_FULL", "GemShop", "Buy_GemShop") { DoublesFirst = item.Name != "GreatDeals", Bought = Sold };
        purchase = offer?.NotedBy(purchase) ?? purchase;
        Add(new Frame(offer is null ? "shop/tile" : "shop/tile-offer", (80, 80)));
        Add(new Halo(isLarge ? 330 : 180, at: isLarge ? (0, 96) : (-112, -6)));
        Add(new Box("Picture", isLarge ? (350, 310) : (206, 210), at: isLarge ? (0, 90) : (-112, -8)) { new Image(item.Look) { KeepShape = true } });
        Add(new Caption(item.Title, Lettering.Heading with { Size = isLarge ? 40 : 32 }, isLarge ? (310, 56) : (212, 44), at: isLarge ? (46, 288) : (100, 126)));
        // The widths fit cells of 104 with gaps of 6: three make 324, two make 214.
        var goods = new Box("Goods", (isLarge ? 324 : 214, 128), at: (100, offer is null ? 20 : 46)) { new Grid(GoodsLine.Usual, (6, 0)) { Columns = isLarge ? 3 : 2, Align = Anchor.Centre, GathersLastRow = true } };
        foreach (var reward in item.Rewards)
        {
            goods.Add(new GoodsLine((REWARD_TYPE)reward.type, reward.quantity, purchase.IsDoubled));
        }
        // Four rewards in three columns fill two rows and are scaled by 1.08; three stay in one
        // row and are scaled by 1.25.
        if (isLarge)
        {
            // The time stands close below, and a second row needs room.
            var (height, scale) = item.Rewards.Count > 3 ? (-114, 1.08f) : (-122, 1.25f);
            (goods.At, goods.LocalScale) = (new(0, height), new(scale));
        }
        Add(goods);
        if (offer is not null)
        {
            _time = new Note("", 180, at: isLarge ? (0, -184) : (100, -34));
            Add(_time);
            Add(new Clockwork(CountDown));
        }
        _price = MarketPrice.Button(item, isLarge ? (300, 96) : (210, 80), purchase.Start);
        (_price.Anchor, _price.At) = (Anchor.Bottom, isLarge ? new(0, 24) : new(100, 20));
        Add(_price);
        // One tag at most: doubling goes before a sale, a sale before a bonus. With none of them
        // the text is empty and the tag hides.
        Add(purchase.IsDoubled ? new SaleTag("x2", "shop/tag-double", 92, at: (-10, 10), anchor: Anchor.TopLeft)
            : item.Sale > 0 ? new SaleTag(StoreItemData.Saves(item.Sale), "shop/tag-sale", 104, at: (-12, 12), anchor: Anchor.TopLeft)
            : new SaleTag(item.Bonus > 0 ? "+" + Words.Percent(item.Bonus) : "", "shop/tag-best", 92, at: (-10, 10), anchor: Anchor.TopLeft));
    }

    /// <summary>An offer that is over leaves the shop.</summary>
    private void Sold()
    {
        // Without an offer the left side is null, not false, so a plain pack stays. The tile
        // itself may be gone by the time the purchase ends.
        if (_offer?.CanShowButton() == false && this.Exists())
        {
            StoreController.Instance?.Remove(this);
        }
    }

    private void CountDown()
    {
        _time!.Active = _offer!.HasEnd();
        // An offer without an end keeps a green button, whatever _left says.
        _price.Colour = _time.Active && _left.IsOver ? ButtonColour.Off : ButtonColour.Green;
        _time.Label.Text = _left.ToString();
    }
}
