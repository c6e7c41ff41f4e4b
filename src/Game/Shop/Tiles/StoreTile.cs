/*
 * Builds the shop tile of one item sold for money: the base tile gets picture, amount and price
 * button, and the constructor adds a corner tag. A doubled purchase also hands over the plain
 * amount as the former one.
 */
namespace Lumaren.Game;

/// <summary>Gems or coins for money.</summary>
public sealed class StoreTile : GoodsTile
{
    /// <param name="item">What it sells.</param>
    /// <param name="purchase">How.</param>
    public StoreTile(StoreItemData item, StorePurchase purchase)
        : base(item.Bundle, item.Look, IconOf(item), AmountOf(item, purchase.IsDoubled), MarketPrice.Button(item, ButtonSize, purchase.Start),
            former: purchase.IsDoubled ? AmountOf(item, isDoubled: false) : null)
    {
        var (says, seal) = purchase.IsDoubled ? ("x2", "shop/tag-double") : (StoreItemData.Saves(item.Sale), "shop/tag-sale");
        Add(new SaleTag(says, seal, 84, at: (-8, 8), anchor: Anchor.TopLeft));
    }

    internal static Picture? IconOf(StoreItemData item) =>
        item.Rewards is [var first, ..] ? GameUtils.GetRewardIcon((REWARD_TYPE)first.type, REWARD_SIZE.SMALL, first.quantity) : null;

    /// <summary>
    /// Only the first entry of ListReward counts, and an empty list gives 0. An entry of 500
    /// becomes 1000 when doubled.
    /// </summary>
    private static string AmountOf(StoreItemData item, bool isDoubled) =>
        Words.Number(item.ListReward.FirstOrDefault() * (isDoubled ? 2 : 1));
}
