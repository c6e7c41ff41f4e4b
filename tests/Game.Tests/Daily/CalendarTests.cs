/*
 * Plays the daily bonus calendar on a simulated map and checks when a gift is due, what it pays
 * and how days and rounds are counted. Each test builds its own MapFixture and disposes it at the
 * end. Some tests drive the popup with keys and taps, others move the server clock or call
 * DailyBonusManager directly. The outcome is read from the stored day, the coins and the open
 * screens.
 */
using Lumaren.Game.Tests.Map;

namespace Lumaren.Game.Tests.Daily;

public sealed class CalendarTests
{
    private const string Calendar = "Map/UIDailyBonus";

    /// <summary>
    /// One minute before midnight UTC, so a minute and a second later it is 00:00:01 on 2 May.
    /// </summary>
    private static readonly DateTime s_evening = new(2030, 5, 1, 23, 59, 0, DateTimeKind.Utc);

    private static DataDailyBonus Store => DataManager.GetDataModel().dailyBonus;

    private static int Coins => MapFixture.Progress.CurrentCoin;

    [Fact]
    public void The_map_brings_a_gift_once_a_day_and_closing_takes_it_too()
    {
        using var map = new MapFixture(level: 6, hasGifts: true);
        map.Game.Run(seconds: 3);
        Assert.True(MapFixture.IsOpen(Calendar));
        Assert.Single(DailyBonusController.Instance!.itemToday.lstReward);
        var before = Coins;

        // The second Back comes while the calendar is still open from the first one and must not
        // pay again: LastDay stops at 1 and the coins rise by one entry of the first list.
        map.Game.Press(Key.Back);
        map.Game.Press(Key.Back);
        Assert.True(MapFixture.IsOpen(Calendar));
        map.Game.Run(seconds: 4);

        Assert.Equal((false, 1, false), (MapFixture.IsOpen(Calendar), DailyBonusManager.LastDay, DailyBonusManager.CanAutoShowPopup()));
        Assert.Equal(before + GameConfigManager.Instance.tableDailyBonus.datas[0].ListReward[0], Coins);
    }

    [Fact]
    public void A_day_ends_at_midnight_and_a_wrong_clock_costs_nobody_a_gift()
    {
        using var map = new MapFixture(level: 3, hasGifts: true);
        TimeUtils.SyncServerTime(s_evening);
        DailyBonusManager.SaveDailyBonusState();
        Assert.False(DailyBonusManager.GetTimeDailyBonus());
        TimeUtils.SyncServerTime(s_evening.AddMinutes(1).AddSeconds(1));
        Assert.True(DailyBonusManager.GetTimeDailyBonus());

        // A gift saved while the clock ran a year ahead must not lock the calendar once the clock
        // is back on 2 May.
        TimeUtils.SyncServerTime(s_evening.AddYears(1));
        DailyBonusManager.SaveDailyBonusState();
        TimeUtils.SyncServerTime(s_evening.AddDays(1));
        Assert.True(DailyBonusManager.GetTimeDailyBonus());

        Store.SetString("next_time", "no date");
        Assert.True(DailyBonusManager.GetTimeDailyBonus());
    }

    [Fact]
    public void After_thirty_days_the_calendar_begins_anew_and_pays_its_second_list()
    {
        using var map = new MapFixture(level: 6, hasGifts: true);
        map.Game.Run(seconds: 3);
        // Twenty-nine saves bring LastDay to 29. The thirtieth wraps it to 0 and raises RoundLogin
        // to 1, which makes the first row pay ListReward_2 below.
        for (var day = 0; day < 29; day++)
        {
            DailyBonusManager.SaveDailyBonusState();
        }
        Assert.Equal((29, 0), (DailyBonusManager.LastDay, DailyBonusManager.RoundLogin));
        DailyBonusManager.SaveDailyBonusState();
        Assert.Equal((0, 1), (DailyBonusManager.LastDay, DailyBonusManager.RoundLogin));

        var row = GameConfigManager.Instance.tableDailyBonus.datas[0];
        var day1 = new DailyBonusItemController(DailyBonusController.Instance!, row);
        Assert.Equal(row.ListReward_2, day1.lstReward.Select(static reward => reward.quantity));
        day1.Destroy();
    }

    [Fact]
    public void A_gift_of_several_things_is_taken_once_and_then_shown()
    {
        using var map = new MapFixture(level: 2, hasGifts: true);
        Store.SetInt("KeyDailyBonus", 1);
        // With 6 stored, the seventh day is today's, and claiming it moves LastDay to 7.
        Store.SetInt("last_idx", 6);
        MapFeatures.DailyBonus.Open();
        map.Game.Run(seconds: 1);
        var today = DailyBonusController.Instance!.itemToday;
        Assert.True(today.lstReward.Count > 1);
        map.Game.Tap("ClaimDay");
        // This click follows the tap without any game time between them; a second claim would show
        // as LastDay 8.
        today.OnClickBtnClaim();
        Assert.Equal(7, DailyBonusManager.LastDay);
        map.Game.Run(seconds: 2);
        Assert.True(MapFixture.IsOpen("Map/UIIAPReward"));
        map.Game.Tap("Common/Claim");
        map.Game.Run(seconds: 5);
        map.Game.Press(Key.Back);
        map.Game.Run(seconds: 1);
        Assert.Equal((false, 7), (MapFixture.IsOpen(Calendar), DailyBonusManager.LastDay));
    }
}
