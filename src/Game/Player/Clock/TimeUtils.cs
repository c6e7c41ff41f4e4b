namespace Lumaren.Game;

/// <summary>
/// The clock for everything that a player could cheat with: it starts at the server's time of the last login and runs with
/// the game, whatever the device's clock says. Before the first login it is the device's clock.
/// </summary>
public static class TimeUtils
{
    private const int SecondsOfDay = 24 * 60 * 60;

    private static bool useServerTime;
    private static double m_TimeSinceStartup;
    private static DateTime m_ServerTime;

    /// <summary>The server has told its time.</summary>
    public static bool IsSynced => useServerTime;

    /// <summary>Festivals and decorations follow the device's clock, which a tester can move.</summary>
    public static bool FollowsDevice { get; set; }

    /// <summary>The moment from which festivals and decorations count.</summary>
    public static DateTime FestiveTime => FollowsDevice ? Clock.UtcNow.UtcDateTime : GetStableServerTime();

    public static DateTime StableServerTime => GetStableServerTime();

    public static DateTime StableLocalTime => GetStableLocalTime();

    /// <summary>Sets the clock to the server's time. A reply without one leaves the clock as it is.</summary>
    public static void SyncServerTime(DateTime? time)
    {
        if (time is { } now)
        {
            m_TimeSinceStartup = Clock.RealTime;
            m_ServerTime = now;
            useServerTime = true;
        }
    }

    public static DateTime GetStableServerTime() =>
        useServerTime ? m_ServerTime.AddSeconds(Clock.RealTime - m_TimeSinceStartup) : Clock.UtcNow.UtcDateTime;

    public static DateTime GetStableLocalTime() => ToLocal(GetStableServerTime());

    /// <summary>A moment of the server's clock in the time zone of this device.</summary>
    public static DateTime ToLocal(DateTime time) => DateTime.SpecifyKind(time, DateTimeKind.Utc).ToLocalTime();

    /// <summary>Whether a stored date is still to come. A text that is no date never is.</summary>
    public static bool IsAhead(string? date) => DateTimeUtils.TryParseExactFormat(date, out var time) && time > GetStableServerTime();

    /// <summary>Whether a stored date has come. A text that is no date never has.</summary>
    public static bool HasBegun(string? date) => DateTimeUtils.TryParseExactFormat(date, out var time) && time <= GetStableServerTime();

    /// <summary>Whether it has passed on the clocks of this place, which may be half a day behind the server's.</summary>
    public static bool HasBegunHere(string? date) => DateTimeUtils.TryParseExactFormat(date, out var time) && time < GetStableLocalTime();

    /// <summary>Whole seconds until a stored date, negative for the past; -1 for a text that is no date.</summary>
    public static int CountTime(string? date) =>
        DateTimeUtils.TryParseExactFormat(date, out var time) ? (int)(time - GetStableServerTime()).TotalSeconds : -1;

    /// <summary>The last second of the present day.</summary>
    public static DateTime GetTomorrowTimeStamp() => GetStableServerTime().Date.AddSeconds(SecondsOfDay - 1);
}
