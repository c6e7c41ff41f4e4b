namespace Lumaren.Game;

/// <summary>
/// The gift calendar: one gift for each day on which somebody plays, thirty in a round. Whoever stays away for some days finds the
/// next gift, not a later one.
/// </summary>
public static class DailyBonusManager
{
    /// <summary>Days in a round.</summary>
    public const int Round = 30;

    private const string NextTime = "next_time";

    /// <summary>Gifts taken in this round.</summary>
    public static int LastDay
    {
        get => Store.GetInt("last_idx");
        private set => Store.SetInt("last_idx", value);
    }

    /// <summary>Rounds that are over.</summary>
    public static int RoundLogin
    {
        get => Store.GetInt("RoundLogin");
        private set => Store.SetInt("RoundLogin", value);
    }

    private static bool HasGift =>
        GameConfigManager.Instance.tableDailyBonus.datas.Find(static row => row.Day == LastDay + 1) is { } today && (RoundLogin < 1 ? today.Rewards : today.Rewards_2).Count > 0;

    private static DataDailyBonus Store => DataManager.GetDataModel().dailyBonus;

    /// <summary>A gift waits. A table that lacks the day has none.</summary>
    public static bool CanAutoShowPopup() =>
        HasGift && GameUtils.CheckUnlockFeature(GameConfigManager.Instance.tableLevelUnlockFeature.Level_unlock_dailyBonus) && GetTimeDailyBonus();

    /// <summary>No gift was taken today. One taken on a day that is still to come counts for nothing: that clock was wrong.</summary>
    public static bool GetTimeDailyBonus() =>
        !DateTimeUtils.TryParseExactFormat(Store.GetString(NextTime), out var last) || last.Date != TimeUtils.GetTomorrowTimeStamp().Date;

    /// <summary>Today's gift was taken.</summary>
    public static void SaveDailyBonusState()
    {
        LastDay++;
        RoundLogin += LastDay / Round;
        Store.SetString(NextTime, DateTimeUtils.ToStringFormatExact(TimeUtils.GetTomorrowTimeStamp()));
        LastDay %= Round;
    }

    /// <summary>The calendar begins when it is first seen, whatever was noted before.</summary>
    public static void Begin() => DataSyncUtils.ByItself(static () =>
    {
        const string Key = "KeyDailyBonus";
        if (Store.GetInt(Key) == 0)
        {
            Store.DeleteAll();
            Store.SetInt(Key, 1);
        }
    });
}
