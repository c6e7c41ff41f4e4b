/*
 * Lays out a single pack at a fixed size: goods and button on the right, picture and sale tag on
 * the left. OfferController sizes its card by the same Width and Height.
 */
namespace Lumaren.Game;

/// <summary>The only pack of an offer, with room for each thing in it.</summary>
public sealed class LargePack : Box
{
    public const float Width = 940;
    public const float Height = 560;

    private const float RoomForGoods = 460;

    /// <param name="item">What it sells.</param>
    /// <param name="buy">How.</param>
    public LargePack(StoreItemData item, Action buy) : base("Pack", (Width, Height))
    {
        var goods = new Box("Goods", (RoomForGoods, 150), at: (190, 96)) { new Row(Tile.Gap) { Align = Anchor.Centre } };
        foreach (var reward in item.Rewards)
        {
            goods.Add(new Tile((REWARD_TYPE)reward.type, reward.quantity));
        }
        // Shrinks the row only if it is too wide: tiles and gaps of 575 give 460 / 575 = 0.8.
        // Without rewards the float division gives infinity, and Min keeps 1.
        goods.LocalScale = new(Math.Min(1, RoomForGoods / (item.Rewards.Count * (Tile.Usual.Width + Tile.Gap))));
        // CountDown greys only buttons that are direct children of a pack, so this one is added to
        // the pack itself.
        var button = MarketPrice.Button(item, (300, 104), buy);
        (button.Name, button.Anchor, button.At) = ("Buy", Anchor.Bottom, new(190, 60));
        button.Gleam();
        Add(OfferScene.Calm());
        Add(new StandingPicture(item.Look, (350, 310), at: (-236, -24)));
        Add(new SaleTag(StoreItemData.Saves(item.Sale), "shop/tag-sale", 128, (-392, 128)));
        Add(goods);
        Add(button);
    }
}
