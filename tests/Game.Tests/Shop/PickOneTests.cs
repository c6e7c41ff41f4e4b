/*
 * Tests the offer in which a player picks one of several packs, or takes all of them. Most tests
 * need no map: they set the level, ask whether the offer stands, and either save a purchase or let
 * two days pass. What matters is the order, since asking at a level where it is due also starts
 * it, and the next one is reckoned from there. The last test buys on a real map.
 */
using Lumaren.Game.Tests.Map;

namespace Lumaren.Game.Tests.Shop;

public sealed class PickOneTests
{
    private static readonly int s_unlock = 31;

    private static int Again => GameConfigManager.Instance.tableGameConfig.TimeShowPickOneAgain;

    [Fact]
    public void A_new_choice_comes_some_levels_after_the_last_one()
    {
        using var game = HeadlessGame.Start();
        SetLevel(s_unlock - 1);
        Assert.False(PickOneOfferManager.CanShowButton());
        SetLevel(s_unlock);
        Assert.True(PickOneOfferManager.CanShowButton());
        // Bought at level 31, so the next choice comes at 31 plus Again and not one level sooner.
        PickOneOfferManager.SaveData(2);
        SetLevel(s_unlock + Again - 1);
        Assert.False(PickOneOfferManager.CanShowButton());
        SetLevel(s_unlock + Again);
        Assert.True(PickOneOfferManager.CanShowButton());

        // Nobody has bought this time.
        TimeUtils.SyncServerTime(TimeUtils.GetStableServerTime().AddDays(2));
        Assert.False(PickOneOfferManager.CanShowButton());
        SetLevel(s_unlock + 2 * Again);
        Assert.True(PickOneOfferManager.CanShowButton());
    }

    /// <summary>Both note in the same place that they wait for later levels.</summary>
    [Fact]
    public void What_was_bought_is_not_offered_again_at_once_while_the_piggy_bank_pauses()
    {
        using var game = HeadlessGame.Start();
        SetLevel(s_unlock + 2 * Again);
        Assert.True(PickOneOfferManager.CanShowButton());
        // Stands for the note that the piggy bank leaves while it pauses. It must not make the
        // offer believe that its own wait is over.
        GameSetting.CheckLevel = 1;
        PickOneOfferManager.SaveData(2);
        Assert.False(PickOneOfferManager.CanShowButton());
    }

    [Fact]
    public void What_nobody_bought_does_not_stand_again_at_once_while_the_piggy_bank_pauses()
    {
        using var game = HeadlessGame.Start();
        SetLevel(s_unlock + 2 * Again);
        Assert.True(PickOneOfferManager.CanShowButton());
        GameSetting.CheckLevel = 1;
        TimeUtils.SyncServerTime(TimeUtils.GetStableServerTime().AddDays(2));
        Assert.False(PickOneOfferManager.CanShowButton());
        // The wait still ends on time, one full Again after the level at which it was last
        // offered.
        SetLevel(s_unlock + 3 * Again);
        Assert.True(PickOneOfferManager.CanShowButton());
    }

    [Fact]
    public void It_opens_by_itself_once_and_after_every_fifth_won_level()
    {
        using var game = HeadlessGame.Start();
        SetLevel(s_unlock);
        Assert.True(PickOneOfferManager.CanAutoShowPopup());
        // The first opening is used up above. Before each of the five wins it stays closed; after
        // the fifth it opens, once.
        for (var won = 1; won <= 5; won++)
        {
            Assert.False(PickOneOfferManager.CanAutoShowPopup());
            PickOneOfferManager.LevelWon();
        }
        Assert.True(PickOneOfferManager.CanAutoShowPopup());
        Assert.False(PickOneOfferManager.CanAutoShowPopup());
    }

    [Fact]
    public void The_shop_sells_all_packs_as_the_offer_does()
    {
        using var game = HeadlessGame.Start();
        // The same goods exist twice: as the last pack of the offer and as the item that the shop
        // sells. They must agree in price, sale and rewards, or players would see two different
        // deals.
        var (all, tile) = (PickOneOfferManager.Offer.Packs[^1], PickOneOfferManager.Offer.Item()!);
        Assert.Equal((tile.Price, tile.Sale), (all.Price, all.Sale));
        Assert.Equal(tile.ListRewardID, all.ListRewardID);
        Assert.Equal(tile.ListReward, all.ListReward);
        PickOneOfferManager.Offer.Sell(tile, TYPE_POPUP.CLICK_OPEN).Bought!();
        Assert.Equal(1, DataManager.GetDataModel().iap.GetInt("BuyPickOneAll"));
    }

    [Fact]
    public void The_map_goes_on_when_the_player_has_seen_what_he_picked()
    {
        using var map = new MapFixture(level: s_unlock, isRevealed: true, hasOffers: true);
        IAPController.Service = new VillageBank();
        IAPController.DoInit();
        map.Game.Run(3);
        UIController.Instance.ClearAllPopWindows();
        // Counts how often the map is told to go on. It must stay 0 while the reward is still to
        // be claimed, and be 1 after that, or the next popup could cover what was won.
        var asked = 0;
        MapFeatures.Get("PickOneOffer").Open(() => asked++);
        map.Game.Run(1);
        map.Game.Tap("lumaren.pickone1");
        map.Game.Run(1);
        map.Game.Tap("Pay/Buy");
        map.Game.Run(1);
        Assert.Equal((1, 0), (DataManager.GetDataModel().iap.GetInt("BuyPickOne1"), asked));
        map.Game.Run(2);
        // There is a wait before this tap because the claim button needs time to appear after the
        // payment.
        map.Game.Tap("Common/Claim");
        map.Game.Run(4);
        Assert.Equal(1, asked);
    }

    private static void SetLevel(int level) => DataManager.Instance.GetDataWorldmap(1).Level = level;
}
