/*
 * Starts the daily counters and offers afresh when a day has passed since the end of day kept in
 * the common store. CheckResetNewDay runs ResetNewDay through DataSyncUtils.ByItself, which
 * compares that mark with today's, calls BeginDay if needed and stores the new mark. BeginDay
 * itself neither reads nor moves the mark, so a direct call does not keep the next check from
 * resetting again.
 */
namespace Lumaren.Game;

// With each new day the daily counters begin again.
public sealed partial class DataManager
{
    private const string EndOfLastDay = "time_next_day";

    /// <summary>What each feature does when a new day begins.</summary>
    private static readonly Action[] s_dailyResets =
    [
        GreatDealsManager.ResetData,
        SpecialOfferManager.ResetData,
        DailyRewardManager.ResetData,
        MysteriousGiftController.ResetData,
        PiggyBankManager.ResetData,
        SeasonPassManager.ResetData,
        HappinessManager.ResetData,
        PickOneOfferManager.ResetData,
    ];

    public void CheckResetNewDay() => DataSyncUtils.ByItself(ResetNewDay);

    private void ResetNewDay()
    {
        var common = dataModel.common;
        var endOfToday = TimeUtils.GetTomorrowTimeStamp();
        if (common.HasKey(EndOfLastDay))
        {
            DateTimeUtils.TryParseExactFormat(common.GetString(EndOfLastDay), out var last);
            // Ends of days are compared, not the hours since the last check: the 5th against the
            // 6th gives 1 and begins a day, the same date gives 0. Several missed days begin only
            // one.
            if ((endOfToday - last).TotalDays >= 1)
            {
                BeginDay();
            }
        }
        // Written after BeginDay, so a reset that throws leaves the old mark for the next check. A
        // first run has no mark and only writes one.
        common.SetString(EndOfLastDay, DateTimeUtils.ToStringFormatExact(endOfToday));
        VillageBank.FillForToday();
    }

    public void BeginDay()
    {
        var common = dataModel.common;
        foreach (var counter in (ReadOnlySpan<string>)
        [
            "Show_SSP_Firstime", "AutoShowDailyReward", "heart_ads_count", "gamewin_ads_count", "gamelose_ads_count",
        ])
        {
            common.SetInt(counter, 0);
        }
        foreach (var time in (ReadOnlySpan<string>)["heart_ads_next_time", "gamewin_ads_next_time", "gamelose_ads_next_time"])
        {
            common.SetString(time, "0");
        }
        dataModel.iap.SetInt("ShowEventEndlessWin", 0);
        foreach (var reset in s_dailyResets)
        {
            reset();
        }
        foreach (var counter in (ReadOnlySpan<string>)
        [
            "dgu_ads_count", "CountAdsMC", "CountAdsPT", "CountAdsPatience", "CountAdsRevenue", "CountWatchAdsPassLeve",
            "CountAdsFreeGem", "CountAdsConvert", "CountTotalAdsUpgradeItem",
        ])
        {
            common.SetInt(counter, 0);
        }
    }
}
