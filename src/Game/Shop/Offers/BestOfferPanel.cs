/*
 * Sells one offer at a time, which BestOffer.Find chooses whenever the panel is enabled. The
 * constructor only lays out empty parts; the nested Seller then calls RefreshPack, and ShowTime
 * once a second. RefreshPack sets the offer, the goods and the clock that the buy button, the
 * price and ShowTime read afterwards. With nothing to sell, the panel turns itself off.
 */
namespace Lumaren.Game;

/// <summary>A small stand beside a card of gifts, which sells the best offer there is now.</summary>
public sealed class BestOfferPanel : Box
{
    public static readonly (float X, float Y) Usual = (300, 520);

    private const int Columns = 3;

    private readonly Caption _title = new("", Lettering.Heading with { Size = 30 }, (250, 76), at: (0, -18), anchor: Anchor.Top);
    private readonly Image _picture = new() { KeepShape = true };
    private readonly Box _pack = new("Pack", (170, 140), at: (0, 104));
    private readonly Box _goods = new("Goods", (Usual.X, 190), at: (0, -58)) { new Grid((88, 92), (2, 2)) { Columns = Columns, Align = Anchor.Centre, GathersLastRow = true } };
    private readonly SaleTag _sale = new("", "shop/tag-sale", 92, (56, 64), Anchor.TopRight);
    private readonly SaleTag _double = new("", "shop/tag-double", 92, (56, 64), Anchor.TopRight);
    private readonly Note _time = new("", 160, at: (0, 110), anchor: Anchor.Bottom);
    private readonly PushButton _buy;
    private readonly MarketPrice _price;
    private readonly Action _bought;
    private readonly GameRewardItem? _extra;
    private BestOffer? _best;
    /// <summary>
    /// Set by RefreshPack, which therefore has to run before ShowTime.
    /// </summary>
    private ShownTime _left = null!;
    private StoreItemData? _item;

    /// <param name="at">Where it stands.</param>
    /// <param name="bought">What the screen around it does after a purchase.</param>
    /// <param name="extra">What the screen adds to packs that lack it.</param>
    public BestOfferPanel((float X, float Y) at, Action bought, GameRewardItem? extra = null) : base("BestOffer", Usual, at)
    {
        (_bought, _extra) = (bought, extra);
        // Asks for the item through a function, since there is none yet and each refresh may bring
        // another.
        _price = new MarketPrice(() => _item);
        _buy = new PushButton("Pay/Buy", icon: "shop/token", size: (220, 84), at: (0, 16), anchor: Anchor.Bottom) { Name = "BuyBestOffer", Tapped = () => _best!.Sell(_item!, _bought).Start() };
        Add(new TapArea());
        Add(new Frame("ui/card", (150, 156)));
        Add(new Halo(150, at: (0, 104)));
        _pack.Add(_picture);
        Add(_pack);
        Add(_title);
        Add(_goods);
        Add(_time);
        _buy.Add(_price);
        Add(_buy);
        Add(_sale);
        Add(_double);
        Add(new Seller(this));
    }

    /// <summary>Looks anew for what is best.</summary>
    public void RefreshPack()
    {
        _best = BestOffer.Find();
        _left = new(_best?.Offer?.SecondsLeft() ?? 0);
        Active = _best is not null;
        if (_best is not { Item: var item })
        {
            return;
        }
        // A pack that already holds this kind of reward gets no second one. Otherwise a copy with
        // new lists is sold, so the shop's own row stays unchanged, and both lists grow by one to
        // keep their pairs.
        var hasExtra = _extra is not null && !item.ListRewardID.Contains(_extra.type);
        _item = hasExtra ? item with { ListRewardID = [.. item.ListRewardID, _extra!.type], ListReward = [.. item.ListReward, _extra.quantity] } : item;
        // This purchase is not started; it is made only to learn whether the goods count double.
        var isDoubled = _best.Sell(_item, _bought).IsDoubled;
        _title.Label.SetTextI18n(item.Title);
        _picture.Picture = item.Look;
        _sale.Text = StoreItemData.Saves(item.Sale);
        _double.Text = isDoubled ? "x2" : "";
        // Cells of the last refresh go first, or the goods would pile up. The grid itself is still
        // needed below.
        UIUtils.Destroy(_goods);
        foreach (var reward in _item.Rewards)
        {
            _goods.Add(BubbleRewardController.Cell((REWARD_TYPE)reward.type, isDoubled ? 2 * reward.quantity : reward.quantity));
        }
        // Four goods stand two by two, five as three and two. A second row makes the goods smaller
        // and moves them up, and the picture shrinks and rises to make room.
        var hasTwoRows = _item.Rewards.Count > Columns;
        var grid = _goods.Get<Grid>()!;
        (grid.Columns, grid.Gap) = (_item.Rewards.Count == 4 ? 2 : Columns, new(2, hasTwoRows ? 16 : 2));
        // The time stays readable below.
        (_goods.LocalScale, _goods.At) = (new(hasTwoRows ? 0.74f : 1), new(0, hasTwoRows ? -26 : -58));
        (_pack.LocalScale, _pack.At) = (new(hasTwoRows ? 0.8f : 1), new(0, hasTwoRows ? 112 : 104));
        _price.Write();
        ShowTime();
    }

    private void ShowTime()
    {
        // A pack of the shop has no offer, so the comparison gives false: the clock is hidden and
        // the button stays green, although its time counts as over from the start.
        _time.Active = _best?.Offer?.HasEnd() == true;
        _buy.Colour = _time.Active && _left.IsOver ? ButtonColour.Off : ButtonColour.Green;
        _time.Label.Text = _left.ToString();
    }

    /// <summary>Keeps the time right as long as somebody looks.</summary>
    private sealed class Seller(BestOfferPanel panel) : Component
    {
        protected override void OnEnable()
        {
            panel.RefreshPack();
            this.InvokeRepeatingSafe(panel.ShowTime, Wait.RealSeconds(1), Wait.RealSeconds(1));
        }
    }
}
