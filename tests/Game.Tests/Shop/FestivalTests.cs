/*
 * Tests the holiday offers, mainly the one of BlackFridayManager, against a clock that the tests
 * set. The constructor switches holidays on and writes a fixed period into the first table row;
 * each test then syncs the server time into that period or around it before it asks the offer
 * anything. Buy runs a sale's callback directly, without a bank.
 */
namespace Lumaren.Game.Tests.Shop;

public sealed class FestivalTests : IDisposable
{
    private static readonly DateTime s_begin = new(2030, 11, 23, 0, 0, 0, DateTimeKind.Utc);

    private readonly HeadlessGame _game = HeadlessGame.Start();

    public FestivalTests()
    {
        GameSetting.Open_Holiday = 1;
        (Row.Time_Start, Row.Time_End) = ("11/23/2030 00:00:00", "11/29/2030 23:59:59");
    }

    private static OfferHolidayItemData Row => GameConfigManager.Instance.tableOfferHoliday.datas[0];

    private static TimedOffer Offer => BlackFridayManager.Offer;

    private static DataModel Player => DataManager.GetDataModel();

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// The end, 23:59:59 on the seventh day, is 604799 seconds after the beginning. So 604790 is
    /// still inside and 604800, seven full days, is just over.
    /// </summary>
    [Theory]
    [InlineData(-1, false)]
    [InlineData(0, true)]
    [InlineData(604790, true)]
    [InlineData(604800, false)]
    public void It_stands_on_its_days(int secondsAfterBegin, bool stands)
    {
        TimeUtils.SyncServerTime(s_begin.AddSeconds(secondsAfterBegin));
        Assert.Equal(stands, Offer.CanShowButton());
        GameSetting.Open_Holiday = 0;
        Assert.Equal((false, -1), (Offer.CanShowButton(), Offer.SecondsLeft()));
    }

    [Fact]
    public void It_opens_by_itself_once_and_then_after_some_levels()
    {
        TimeUtils.SyncServerTime(s_begin);
        (Row.WinShow, Row.LoseShow) = (5, 3);
        Assert.True(Offer.CanAutoShowPopup());
        // Four wins are short of the 5 in WinShow, but three losses reach LoseShow. Twelve wins
        // later open it a single time, although 5 fits into 12 twice.
        Player.currency.TotalGameWinBlackFriday = 4;
        Assert.False(Offer.CanAutoShowPopup());
        Player.currency.TotalGameLoseBlackFriday = 3;
        Assert.True(Offer.CanAutoShowPopup());
        Player.currency.TotalGameWinBlackFriday = 12;
        Assert.True(Offer.CanAutoShowPopup());
        Assert.False(Offer.CanAutoShowPopup());
    }

    [Theory]
    [InlineData(0, true, false)]
    [InlineData(1, true, true)]
    public void Its_table_says_whether_it_can_be_bought_again(int buyInTime, bool afterFirst, bool afterSecond)
    {
        TimeUtils.SyncServerTime(s_begin);
        Row.BuyInTime = buyInTime;
        // Kept from before the purchase, to show that what is offered afterwards shares no pack
        // with it.
        var packs = Offer.Packs;
        Buy();
        Assert.Equal(afterFirst, Offer.CanShowButton());
        Assert.Empty(Offer.Packs.Intersect(packs));
        Buy();
        Assert.Equal(afterSecond, Offer.CanShowButton());
    }

    [Fact]
    public void Its_screen_closes_with_it()
    {
        TimeUtils.SyncServerTime(s_begin);
        (Row.Time_End, var isClosed) = ("11/23/2030 00:00:05", false);
        UIController.Instance.OpenPopupWindows("Prefabs/UI/Map/UIBlackFriday", onHideCallBack: () => isClosed = true);
        _game.Run(3);
        Assert.False(isClosed);
        _game.Run(4);
        Assert.True(isClosed);
    }

    [Fact]
    public void What_a_damaged_table_lacks_is_not_offered()
    {
        TimeUtils.SyncServerTime(s_begin);
        GameConfigManager.Instance.tableOfferHoliday.datas.RemoveAt(1);
        Assert.False(CyberMondayManager.Offer.CanShowButton());
        Assert.True(Offer.CanShowButton());
        GameConfigManager.Instance.tableStore.HolidayOffer_1.RemoveAt(0);
        Assert.False(Offer.CanAutoShowPopup());
    }

    private static void Buy()
    {
        // No bank takes part, so the purchase counters are raised by hand before the callback
        // runs.
        Player.currency.TotalBuyIAP++;
        GameSetting.TotalBuyIAP += 10;
        Offer.Sell(Offer.Packs[0], TYPE_POPUP.CLICK_OPEN).Bought!();
    }
}
