namespace Lumaren.Game;

/// <summary>
/// When the player has last done something in the hospital that is here. By that date he knows it if he is asked whose progress counts.
/// It is kept on the device's clock, which goes on without a server, and told on the server's: a clock that is wrong now was so then.
/// </summary>
public static class LastDeed
{
    private const string Key = "LastDeed";

    private const int Hour = 3600;

    private static readonly TimeSpan s_minute = TimeSpan.FromMinutes(1);
    private static readonly TimeSpan s_longest = TimeSpan.FromDays(3650);

    /// <summary>As it is kept; empty if nobody knows it.</summary>
    public static string Kept
    {
        get => Preferences.GetText(Key);
        set => Preferences.SetText(Key, value);
    }

    /// <summary>The date, on the server's clock; empty if it is unknown, or cannot be true.</summary>
    public static string Date
    {
        get => DateTimeUtils.TryParseExactFormat(Kept, out var deed) && DeviceTime - deed is var age && age > -s_minute && age < s_longest
            ? DateTimeUtils.ToStringFormatExact(TimeUtils.StableServerTime - (age > TimeSpan.Zero ? age : TimeSpan.Zero))
            : "";
        set => Kept = DateTimeUtils.TryParseExactFormat(value, out var deed) && TimeUtils.StableServerTime - deed is var age && age < s_longest
            ? DateTimeUtils.ToStringFormatExact(DeviceTime - age)
            : "";
    }

    private static DateTime DeviceTime => Clock.UtcNow.UtcDateTime;

    /// <summary>By how many seconds the device's clock was ahead of this server's when both were last known.</summary>
    private static string Ahead => ServerFiles.NameOf("LastDeedAhead");

    /// <summary>
    /// The player does something. Once a minute that is news for the disk. It counts from the middle of the minute, as a second between
    /// two clocks would make another one of its beginning.
    /// </summary>
    public static void Note()
    {
        var now = DeviceTime;
        Kept = DateTimeUtils.ToStringFormatExact(now.Date.AddMinutes(Math.Floor(now.TimeOfDay.TotalMinutes) + 0.5));
    }

    /// <summary>The server has told its time. If the device's clock was set anew meanwhile, nobody knows by which one the deed was noted.</summary>
    public static void CheckClock()
    {
        var ahead = (int)(DeviceTime - TimeUtils.StableServerTime).TotalSeconds;
        if (Math.Abs((long)ahead - Preferences.GetInt(Ahead, ahead)) > Hour)
        {
            Kept = "";
        }
        Preferences.SetInt(Ahead, ahead);
    }
}
