namespace Lumaren.Game;

/// <summary>A small stand beside another screen, which sells one pack. It is never larger than the ways that cost nothing.</summary>
public sealed class PackPanel : Box
{
    private static readonly (float X, float Y) s_size = (290, 450);

    /// <param name="term">What it is good for.</param>
    /// <param name="purchase">What it sells.</param>
    /// <param name="at">Where it stands.</param>
    public PackPanel(string term, StorePurchase purchase, (float X, float Y) at) : base("Pack", s_size, at)
    {
        var goods = new Box("Goods", (270, 96), at: (0, -58)) { new Row(2) { Align = Anchor.Centre } };
        foreach (var reward in purchase.Item.Rewards)
        {
            goods.Add(BubbleRewardController.Cell((REWARD_TYPE)reward.type, reward.quantity));
        }
        var button = MarketPrice.Button(purchase.Item, (210, 80), purchase.Start);
        (button.Anchor, button.At) = (Anchor.Bottom, new(0, 22));
        Add(new TapArea());
        Add(new Frame("ui/card", (150, 156)));
        Add(new Caption(term, Lettering.Heading with { Size = 28 }, (250, 74), at: (0, -16), anchor: Anchor.Top));
        Add(new Halo(140, at: (0, 62)));
        Add(new Box("Picture", (160, 130), at: (0, 62)) { new Image(purchase.Item.Look) { KeepShape = true } });
        Add(goods);
        Add(button);
        Add(new SaleTag(StoreItemData.Saves(purchase.Item.Sale), "shop/tag-sale", 84, at: (18, 54), anchor: Anchor.TopRight));
    }
}
