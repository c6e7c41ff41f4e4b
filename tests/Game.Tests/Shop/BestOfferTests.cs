/*
 * Checks which offer is chosen as the best one and what buying it on the map does. One test feeds
 * hand-made offers to BestOffer.Choose; the other two buy by taps on a running map. The
 * constructor prepares that map: the bank is set before DoInit, popups that opened meanwhile are
 * cleared, and 500 is put aside to pay with.
 */
using Lumaren.Game.Tests.Map;

namespace Lumaren.Game.Tests.Shop;

public sealed class BestOfferTests : IDisposable
{
    private readonly MapFixture _map = new(level: 20, isRevealed: true, hasOffers: true);

    public BestOfferTests()
    {
        IAPController.Service = new VillageBank();
        IAPController.DoInit();
        _map.Game.Run(seconds: 3);
        UIController.Instance.ClearAllPopWindows();
        DataManager.GetDataModel().common.SetInt("PlayMoney", 500);
    }

    private static DataCurrency Purse => DataManager.GetDataModel().currency;

    private static StoreItemData Pack => GameConfigManager.Instance.tableStore.Pack[0];

    public void Dispose() => _map.Dispose();

    /// <summary>
    /// An offer reads as seconds left, sale, price and name. With equal seconds the higher sale
    /// wins, then the lower price, then the earlier place in the list. -1 stands for no end and
    /// loses even to an offer with 0 seconds left.
    /// </summary>
    [Theory]
    [InlineData("soon", "120 10 30 soon", "3600 60 10 late")]
    [InlineData("saves", "120 10 10 less", "120 60 30 saves")]
    [InlineData("cheap", "120 60 30 dear", "120 60 10 cheap")]
    [InlineData("first", "120 60 10 first", "120 60 10 second")]
    [InlineData("timed", "-1 90 1 endless", "5 0 99 timed")]
    [InlineData("saves", "-1 10 1 less", "0 20 99 saves")]
    public void The_offer_that_ends_soonest_is_best_then_the_one_that_saves_most(string best, params string[] offers)
    {
        Assert.Equal(best, BestOffer.Choose([.. offers.Select(Read)])!.Item.Name);

        static BestOffer Read(string text)
        {
            var words = text.Split(' ');
            var (seconds, sale, price) = (int.Parse(words[0]), int.Parse(words[1]), int.Parse(words[2]));
            var item = new StoreItemData { Name = words[3], Sale = sale, Price = price };
            return new(item, new(words[3]) { Item = () => item, CanShowButton = static () => true, CanAutoShowPopup = static () => false, SecondsLeft = () => seconds, SaveData = static _ => { } });
        }
    }

    [Fact]
    public void What_is_sold_beside_gifts_is_over_after_that_and_makes_room()
    {
        Assert.True(SpecialOfferManager.CanShowButton());
        var (before, gems) = (Purse.CurrentGem, SpecialOfferManager.Offer.Item()!.ListReward[0]);
        MapFeatures.Get("DailyReward").Open();
        Buy();
        Assert.Equal((before + gems, false), (Purse.CurrentGem, SpecialOfferManager.CanShowButton()));
        // Tap throws when there is no such button, so this shows that it has left the map.
        Assert.Throws<InvalidOperationException>(() => _map.Game.Tap("BuyBestOffer"));
    }

    [Fact]
    public void Whoever_has_no_lives_gets_half_an_hour_on_top_and_the_shop_stays_as_it_is()
    {
        SpecialOfferManager.SaveData();
        Purse.TotalBuyIAP = 1;
        HeartController.SetNumHeart(0);
        UIController.Instance.InitUILostHeart();
        // Counted before buying, because the half hour on top must not be added to the table's own
        // pack.
        var kinds = Pack.ListRewardID.Count;
        Buy();
        _map.Game.Tap("Common/Claim");
        _map.Game.Run(seconds: 4);
        // Half an hour is 1800 seconds; the range leaves room for the time that passes in the
        // test.
        Assert.InRange(HeartController.GetTotalTimeRemainInfinity(), 1700, 1800);
        Assert.Equal((kinds, false), (Pack.ListRewardID.Count, MapFixture.IsOpen("Map/UILostHeart")));
    }

    private void Buy()
    {
        _map.Game.Run(seconds: 1);
        _map.Game.Tap("BuyBestOffer");
        _map.Game.Run(seconds: 1);
        _map.Game.Tap("Pay/Buy");
        _map.Game.Run(seconds: 2);
    }
}
