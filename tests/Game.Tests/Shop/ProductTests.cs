/*
 * Holds the product tables against each other: bundles and IDs must be distinct, prices must match
 * the price dictionary, and no pack may promise a bigger saving than its contents bought singly
 * bear out.
 */
using System.Collections;

namespace Lumaren.Game.Tests.Shop;

/// <summary>What the shop's tables promise is true, and all of it can be bought.</summary>
public sealed class ProductTests : IDisposable
{
    private readonly HeadlessGame _game = HeadlessGame.Start();

    /// <summary>
    /// Reflection walks the public fields of TableStore, so a new list joins the checks by itself.
    /// Each field must hold StoreItemData, or the cast throws. Items without a bundle are left out.
    /// </summary>
    private static List<StoreItemData> ForMoney =>
        [.. typeof(TableStore).GetFields().SelectMany(static list => ((IEnumerable)list.GetValue(GameConfigManager.Instance.tableStore)!).Cast<StoreItemData>()).Where(static item => item.Bundle.Length > 0)];

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Every_product_has_a_name_and_a_price_of_its_own()
    {
        Assert.Distinct(ForMoney.Select(static item => item.Bundle));
        Assert.Distinct(ForMoney.Select(static item => item.ID));
        Assert.All(ForMoney, static item => Assert.Equal(item.Price, ConnectDB.dictPriceIAP[item.Bundle]));
    }

    [Fact]
    public void Packs_save_what_they_promise_and_none_is_dearer_than_its_contents()
    {
        foreach (var item in ForMoney.Concat(SeasonPassManager.Passes))
        {
            // Whoever hangs on gets something for the way in which he lost, too.
            var bonus = item.Name == "DontGiveUp" ? GameConfigManager.Instance.tableRewardDontGiveUp.datas[0].Rewards : [];
            var singly = ProductValue.OfContents([.. item.Rewards, .. bonus]);
            Assert.True(item.Price <= singly + 0.01f, $"{item.Bundle} costs {item.Price}, its contents {singly}");
            // Contents worth 10 for a price of 6 save 40 %, and the added 1 allows for rounding.
            // Bonus counts from the price instead: 10 for 8 is 25 % more.
            Assert.True(item.Sale <= 100 * (1 - item.Price / singly) + 1, $"{item.Bundle} saves less than {item.Sale} %");
            Assert.True(item.Bonus <= 100 * (singly / item.Price - 1) + 1, $"{item.Bundle} holds less than {item.Bonus} % more");
        }
    }
}
