/*
 * Sells the first reward of an item for gems. The constructor picks one GemPurchase by the kind of
 * goods and keeps it, and each tap on the button pays through it again. Only a payment that
 * succeeds shows the gain, in the same wording as the tile, since both use AmountOf.
 */
namespace Lumaren.Game;

/// <summary>Coins, cash, or hours without losing lives, for gems.</summary>
public sealed class GemPricedTile : GoodsTile
{
    private readonly GemPurchase _purchase;

    public GemPricedTile(StoreItemData item)
        : base(item.Name, item.Look, StoreTile.IconOf(item), AmountOf(item.Rewards[0]), new(Words.Number(item.PriceGem), ButtonColour.Violet, "ui/gem", ButtonSize) { Name = item.Name })
    {
        var goods = item.Rewards[0];
        // Only cash sets its own Way and a Helps that opens the convert window with the missing
        // gems; types other than coins and cash get the heart labels.
        _purchase = (REWARD_TYPE)goods.type switch
        {
            REWARD_TYPE.COIN => new(goods, item.PriceGem, "Buy_Coin_Store", "BuyCoinBoost", "Buy_COIN"),
            REWARD_TYPE.DOLA => new(goods, item.PriceGem, "USD", "BuyUSD", "Buy_USD")
            {
                Way = TYPE_ECONOMY.BOUGHT,
                Helps = static missing => UIController.Instance.InitUIConvert(INSUFFICIENT_TYPE.GEM, missing, null, showAtShop: true),
            },
            _ => new(goods, item.PriceGem, "Infinityheartt", "BuyBoostShop", "Buy_Infinityheart"),
        };
        Tapped = Buy;
        if (GameUtils.IsTimed((REWARD_TYPE)goods.type))
        {
            Explain("Shop/From_now");
        }
    }

    private static string AmountOf(GameRewardItem goods) => GameUtils.GetRewardQuantityFormat((REWARD_TYPE)goods.type, goods.quantity);

    private void Buy()
    {
        if (_purchase.Pay())
        {
            ShowGain("+" + AmountOf(_purchase.Goods));
        }
    }
}
