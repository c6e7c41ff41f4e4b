using System.Reflection;
using Lumaren.Play.Lives;

namespace Lumaren.Play.Months;

/// <summary>Finds what brings most for the play money.</summary>
internal static class Bargains
{
    /// <summary>The offers that come and go, each at its manager.</summary>
    private static readonly List<TimedOffer> s_offers = [.. typeof(TimedOffer).Assembly.GetTypes()
        .SelectMany(static type => type.GetFields(BindingFlags.Static | BindingFlags.Public))
        .Where(static field => field.FieldType == typeof(TimedOffer)).Select(static field => (TimedOffer)field.GetValue(null)!)];

    /// <summary>Everything that is sold for money, by the name of its list.</summary>
    public static IEnumerable<(string List, StoreItemData Item)> All => typeof(TableStore).GetFields()
        .SelectMany(static list => ((List<StoreItemData>)list.GetValue(GameConfigManager.Instance.tableStore)!).Select(item => (List: list.Name, Item: item)))
        .Concat(SeasonPassManager.Passes.Select(static pass => (List: "GoldPass", Item: pass)))
        .Concat((DataFashionWeek.Packs?.Sold ?? []).Select(static pack => (List: "FashionWeek", Item: pack)))
        .Where(static product => product.Item.Price > 0 && GameSetting.localPriceDictionary.ContainsKey(product.Item.Bundle));

    /// <summary>How much less it costs than if its contents were bought singly, in per cent.</summary>
    public static double Saving(StoreItemData item)
    {
        // Whoever hangs on gets something for the way in which he lost, too.
        var bonus = item.Name == "DontGiveUp" ? GameConfigManager.Instance.tableRewardDontGiveUp.datas[0].Rewards : [];
        return 100 * (1 - item.Price / ProductValue.OfContents([.. item.Rewards, .. bonus]));
    }

    /// <summary>Buys the best product among those that are always there and those that are offered now, as soon as the purse pays it.</summary>
    public static void Buy(MapVisit visit)
    {
        var always = GameConfigManager.Instance.tableStore;
        var best = always.Gem.Concat(always.Pack).Concat(always.PackCoin).Select(static item => new StorePurchase(item, "SHOP_FULL", "GemShop", "Buy_GemShop") { DoublesFirst = true })
            .MaxBy(static product => Saving(product.Item) + (product.IsDoubled ? 50 : 0));
        foreach (var offer in s_offers.Where(static offer => offer.CanShowButton()))
        {
            if (offer.Item() is { } item && Saving(item) > Saving(best!.Item))
            {
                best = offer.Sell(item, TYPE_POPUP.CLICK_OPEN);
            }
        }
        if (PiggyBankManager.CanShowButton() && PiggyBankManager.Gem == PiggyBankManager.data.Rank2)
        {
            best = PiggyBankManager.Sell(TYPE_POPUP.CLICK_OPEN, static _ => { });
        }
        if (VillageBank.Purse >= best!.Item.Price)
        {
            visit.Ask(best.Start);
        }
    }
}
