namespace Lumaren.Game;

/// <summary>The gifts of the day for watching ads.</summary>
public static class DailyRewardManager
{
    private static DataCommon Store => DataManager.GetDataModel().common;

    /// <summary>With a new day all gifts are there again, until its end.</summary>
    public static void ResetData()
    {
        Store.SetString("daily_reward_time", DateTimeUtils.ToStringFormatExact(TimeUtils.GetTomorrowTimeStamp()));
        foreach (var counter in (ReadOnlySpan<string>)
        [
            "daily_reward_count", "daily_reward_count2", "AdsRandomCount", "FirstTime20", "FreeRandomAds",
        ])
        {
            Store.SetInt(counter, 0);
        }
        Store.SetString("DelayTime", "");
    }
}
