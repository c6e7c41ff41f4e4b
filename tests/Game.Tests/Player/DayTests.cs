/*
 * Moves a clock of the tests' own and checks what follows for daily counters, offers, quests, the
 * server's time and stored dates. The game is started with a function that reads a local variable,
 * so assigning to that variable moves the game's clock. CheckResetNewDay is called by hand on both
 * sides of a midnight, because the tests compare what stood before the change of day with what is
 * left after it.
 */
namespace Lumaren.Game.Tests.Player;

public sealed class DayTests
{
    [Fact]
    public void Daily_counters_begin_again_once_with_each_new_day()
    {
        var now = new DateTimeOffset(2026, 3, 1, 23, 59, 0, TimeSpan.Zero);
        using var game = HeadlessGame.Start(date: () => now);
        var common = DataManager.GetDataModel().common;
        common.SetInt("heart_ads_count", 3);
        DataManager.Instance.CheckResetNewDay();
        Assert.Equal(3, common.GetInt("heart_ads_count"));

        // 23:59 plus two minutes is 00:01 on 2 March. The counter goes back to 0 although hardly
        // any time has passed, so the date decides and not a span of 24 hours.
        now = now.AddMinutes(2);
        DataManager.Instance.CheckResetNewDay();
        Assert.Equal(0, common.GetInt("heart_ads_count"));
        common.SetInt("heart_ads_count", 1);
        DataManager.Instance.CheckResetNewDay();
        Assert.Equal(1, common.GetInt("heart_ads_count"));
    }

    [Fact]
    public void A_new_day_ends_what_is_over_and_leaves_what_still_runs()
    {
        var now = new DateTimeOffset(2026, 3, 1, 12, 0, 0, TimeSpan.Zero);
        using var game = HeadlessGame.Start(date: () => now);
        var player = DataManager.GetDataModel();
        DataManager.Instance.GetDataWorldmap(1).Level = 50;
        // With 10 here, a purchase at level 50 holds until level 60, which the second half of the
        // test reaches exactly.
        GameConfigManager.Instance.tableGameConfig.TimeShowPickOneAgain = 10;
        // The ends are chosen around the first check after midnight, at noon on 2 March: 06:00
        // that day is over, while 5 March still lies ahead even at the second check, on 3 March.
        player.iap.SetString("TimeResetGreatDeal", "2026/03/02 06:00:00");
        player.iap.SetString("GreatDeals_time", "2026/03/01 06:00:00");
        player.iap.SetString("SpecialOffer_timeCoolDown", "2026/03/05 00:00:00");
        player.iap.SetInt("SpecialOffer_purchased", 1);
        player.iap.SetString("TimePickOne", "2026/03/01 18:00:00");
        player.iap.SetInt("BuyPickOne2", 1);
        player.iap.SetInt("PiggyBank_gem", 30);
        player.happiness.SetInt("Day", 4);
        player.happiness.SetString("Time", "2026/03/01 11:00:00");
        player.sspTask.AddListQuest(1, 2);
        NextDay();
        Assert.Equal("", player.iap.GetString("GreatDeals_time"));
        Assert.Equal(1, player.iap.GetInt("SpecialOffer_purchased"));
        Assert.Equal((1, 50), (player.iap.GetInt("BuyPickOne2"), PickOneOfferManager.LevelBuyPickOne));
        Assert.Equal(30, PiggyBankManager.Gem);
        Assert.Equal(4, player.happiness.GetInt("Day"));
        Assert.Equal(-1, player.sspTask.GetSSPTaskData(1).CurrentQuest);

        DataManager.Instance.GetDataWorldmap(1).Level = 60;
        // The same quest is added on both days. Without the pass it is gone the next day (-1),
        // with it quest 2 is still current.
        player.iap.SetInt("0GoldPass_purchased", 1);
        player.sspTask.AddListQuest(1, 2);
        NextDay();
        Assert.Equal((0, ""), (player.iap.GetInt("BuyPickOne2"), player.iap.GetString("TimePickOne")));
        Assert.Equal(0, player.happiness.GetInt("Day"));
        Assert.Equal(2, player.sspTask.GetSSPTaskData(1).CurrentQuest);

        void NextDay()
        {
            // Checks the old day first, so that the second call meets exactly one change of day.
            DataManager.Instance.CheckResetNewDay();
            now = now.AddDays(1);
            DataManager.Instance.CheckResetNewDay();
        }
    }

    [Fact]
    public void The_server_sets_the_clock_and_the_device_cannot_move_it()
    {
        var device = new DateTimeOffset(2026, 3, 1, 12, 0, 0, TimeSpan.Zero);
        using var game = HeadlessGame.Start(date: () => device);
        Assert.Equal(device.UtcDateTime, TimeUtils.GetStableServerTime());
        TimeUtils.SyncServerTime(new DateTime(2026, 3, 7, 10, 0, 0));
        // The device leaps to 2027, yet the time goes on from the server's 10:00:00 by the 90
        // seconds the game ran, to 10:01:30.
        device = device.AddYears(1);
        game.Run(seconds: 90);
        Assert.Equal(new DateTime(2026, 3, 7, 10, 1, 30), TimeUtils.GetStableServerTime(), TimeSpan.FromSeconds(0.1));
        // A sync without a time must not fall back on the device, whose year is 2027 by now.
        TimeUtils.SyncServerTime(null);
        Assert.Equal(2026, TimeUtils.GetStableServerTime().Year);
    }

    [Theory]
    [InlineData("2026/03/07 18:05:09", true)]
    [InlineData("2026/3/7 18:05:09", false)]
    [InlineData("2026-03-07 18:05:09", false)]
    [InlineData("2026/03/07 24:00:00", false)]
    [InlineData(" 2026/03/07 18:05:09", false)]
    [InlineData("", false)]
    public void Stored_dates_are_read_to_the_letter(string text, bool isDate)
    {
        // Digits, separators and spaces must all match, and hour 24 is refused because hours end
        // at 23. A refused text leaves DateTime.MinValue in the out value.
        Assert.Equal(isDate, DateTimeUtils.TryParseExactFormat(text, out var time));
        Assert.Equal(isDate ? new DateTime(2026, 3, 7, 18, 5, 9) : DateTime.MinValue, time);
    }
}
