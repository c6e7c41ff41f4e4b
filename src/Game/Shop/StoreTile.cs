/*
 * Builds a shop card for one product sold through a StorePurchase. The constructor does all the
 * work: it reads the first reward and the doubling once, lays out the pieces and hands the tap to
 * purchase.Start. Nothing updates the card later, so a change in doubling needs a new one.
 */
using System.Globalization;

namespace Lumaren.Game;

/// <summary>A product of the shop with its picture, what it holds, and the button that buys it.</summary>
public sealed class StoreTile : Box
{
    public static readonly (float X, float Y) Usual = (212, 322);

    public StoreTile(StoreItemData item, StorePurchase purchase) : base(item.Name, Usual)
    {
        var reward = item.Rewards[0];
        // A doubled 1200 reads 2,400, while the icon below is still chosen by the plain 1200.
        var quantity = reward.quantity * (purchase.IsDoubled ? 2 : 1);
        Add(new Frame("upgrades/card", (80, 80)));
        Add(new Halo(130, at: (0, 74)));
        Add(new Box("Picture", (150, 136), at: (0, 78)) { new Image(item.Look) { KeepShape = true } });
        Add(new Icon(GameUtils.GetRewardIcon((REWARD_TYPE)reward.type, REWARD_SIZE.SMALL, reward.quantity), 44, at: (-44, -24)));
        Add(new Caption(quantity.ToString("N0", CultureInfo.InvariantCulture), Lettering.Number, (110, 44), at: (36, -24), align: Anchor.Left));
        if (purchase.IsDoubled)
        {
            Add(new Box("Double", (84, 84), at: (-6, 8), anchor: Anchor.TopLeft) { new Image("shop/tag-double") { KeepShape = true }, new Caption("x2", Lettering.Tab, (70, 44)) });
        }
        Add(new PushButton(item.PriceText, icon: "shop/token", size: (184, 76), at: (0, 20), anchor: Anchor.Bottom)
        {
            Name = item.Bundle,
            Tapped = purchase.Start,
        });
    }
}
