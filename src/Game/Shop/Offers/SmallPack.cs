namespace Lumaren.Game;

/// <summary>One of several packs among which an offer lets the player choose.</summary>
public sealed class SmallPack : Box
{
    public const float Width = 262;
    public const float Height = 436;

    /// <param name="item">What it sells.</param>
    /// <param name="buy">How.</param>
    /// <param name="isBest">No other pack of the offer saves more.</param>
    public SmallPack(StoreItemData item, Action buy, bool isBest) : base("Pack", (Width, Height))
    {
        var goods = new Box("Goods", (214, 128), at: (0, -46)) { new Grid(GoodsLine.Usual, (6, 0)) { Columns = 2, Align = Anchor.Centre, GathersLastRow = true } }.Times(1.12f);
        foreach (var reward in item.Rewards)
        {
            goods.Add(new GoodsLine((REWARD_TYPE)reward.type, reward.quantity));
        }
        var button = MarketPrice.Button(item, (214, 84), buy);
        (button.Anchor, button.At) = (Anchor.Bottom, new(0, 20));
        Add(new Frame(isBest ? "shop/tile-offer" : "shop/tile", (80, 80)));
        Add(new Halo(190, at: (0, 100)));
        Add(new StandingPicture(item.Look, (214, 190), at: (0, 100)));
        Add(goods);
        Add(button);
        Add(new SaleTag(StoreItemData.Saves(item.Sale), "shop/tag-sale", 100, at: (-14, 14), anchor: Anchor.TopLeft));
    }
}
