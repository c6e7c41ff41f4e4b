/*
 * Tests the great deals, a row of three steps that replace each other as time passes and start
 * over after a break. The constructor raises the player to the level that unlocks them and syncs
 * the clock; Go then moves that clock forward, which is how the tests let days pass. Step reads
 * the stored step, and Time the full length of the current one.
 */
namespace Lumaren.Game.Tests.Shop;

public sealed class GreatDealsTests : IDisposable
{
    private readonly HeadlessGame _game = HeadlessGame.Start();

    public GreatDealsTests()
    {
        DataManager.Instance.GetDataWorldmap(1).Level = GameConfigManager.Instance.tableLevelUnlockFeature.Level_unlock_GreatDeal;
        Go(TimeSpan.Zero);
    }

    private static DataIAP Store => DataManager.GetDataModel().iap;

    private static int Step => Store.GetInt("IDPackGreatDeal");

    private static int Time => GreatDealsManager.data!.Time;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Steps_follow_each_other_however_long_the_player_was_away_and_begin_anew_after_a_break()
    {
        // Three days away move the player on by one step, and the new step starts with its full
        // time instead of being shortened by the absence.
        for (var step = 1; step <= 3; step++)
        {
            Assert.True(GreatDealsManager.CanShowButton());
            Assert.Equal((step, Time), (Step, GreatDealsManager.GetTimeCountDown()));
            Go(TimeSpan.FromDays(3));
        }
        Assert.False(GreatDealsManager.CanShowButton());

        // A break of 60 seconds is started. ResetData changes nothing while it runs; after two
        // minutes the same call brings back step 1.
        GreatDealsManager.TimeResetGreatDeal.Start(60);
        GreatDealsManager.ResetData();
        Assert.False(GreatDealsManager.CanShowButton());
        Go(TimeSpan.FromMinutes(2));
        GreatDealsManager.ResetData();
        Assert.True(GreatDealsManager.CanShowButton());
        Assert.Equal((1, Time), (Step, GreatDealsManager.GetTimeCountDown()));
    }

    [Fact]
    public void They_open_at_every_start_after_a_lost_level_and_after_some_won_ones()
    {
        Assert.True(GreatDealsManager.FirstShow());
        Assert.False(GreatDealsManager.CanAutoShowPopup());

        GreatDealsManager.LevelLost();
        Assert.True(GreatDealsManager.CanAutoShowPopup());
        // A second loss right after the first doesn't open them again.
        GreatDealsManager.LevelLost();
        Assert.False(GreatDealsManager.CanAutoShowPopup());

        for (var visit = 1; visit <= GameConfigManager.Instance.tableGameConfig.LevelShowBigSale; visit++)
        {
            Assert.False(GreatDealsManager.CanAutoShowPopup());
            // Clearing this flag begins a new visit. The two wins after it count as one, or the
            // limit would be reached before the loop ends.
            GameSetting.canAutoShowBigSale = false;
            GreatDealsManager.LevelWon();
            GreatDealsManager.LevelWon();
        }
        Assert.True(GreatDealsManager.CanAutoShowPopup());
        Assert.False(GreatDealsManager.CanAutoShowPopup());
    }

    [Fact]
    public void Players_who_live_on_ads_keep_the_first_step_and_buyers_have_none()
    {
        GameSetting._typeUser = TYPE_USER.IAA;
        Go(TimeSpan.FromDays(30));
        Assert.True(GreatDealsManager.CanShowButton());
        // For these players the step has no end: the countdown is -1, no time is stored, and 30
        // days change nothing.
        Assert.Equal((1, -1, ""), (Step, GreatDealsManager.GetTimeCountDown(), Store.GetString("GreatDeals_time")));
        DataManager.GetDataModel().currency.TotalBuyIAP = 1;
        Assert.False(GreatDealsManager.CanShowButton());
    }

    [Theory]
    [InlineData(0, 0, 62, 0, 1, 40)]
    [InlineData(1, 62, 0, 0, 1, 51)]
    [InlineData(2, 0, 60, 61, 2, 44)]
    [InlineData(3, 60, 62, 61, 3, 51)]
    [InlineData(4, 60, 99, 0, 2, 44)]
    public void Each_layout_shows_its_packs_and_promises_the_best_of_them(int layout, int first, int second, int third, int packs, int sale)
    {
        // Layouts 1 to 4 use as many of the ids as they have room for: layout 2 leaves out 61 and
        // promises 44, while layout 3 takes all three and promises 51. Layout 0 has one pack more
        // than its row says, which the assertion adds.
        var row = GameConfigManager.Instance.tableGreatDealsABTest.datas[0];
        (row.TypeUI, row.IDPack1, row.IDPack2, row.IDPack3) = (layout, first, second, third);
        Assert.True(GreatDealsManager.CanShowButton());
        Assert.Equal((packs + (layout == 0 ? 1 : 0), sale), (GreatDealsManager.Offer.Packs.Count, GreatDealsManager.GetSaleMax()));
    }

    [Fact]
    public void A_shop_without_them_has_none()
    {
        GameConfigManager.Instance.tableStore = new();
        Assert.False(GreatDealsManager.CanShowButton());
        Assert.Null(GreatDealsManager.Offer.Item());
        GreatDealsManager.LevelLost();
        Assert.False(GreatDealsManager.CanAutoShowPopup());
    }

    private static void Go(TimeSpan time) => TimeUtils.SyncServerTime(TimeUtils.GetStableServerTime() + time);
}
