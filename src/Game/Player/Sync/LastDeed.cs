namespace Lumaren.Game;

/// <summary>
/// When the player has last done something in the hospital that is here. By that date he knows it if he is asked whose progress counts.
/// It is kept on the device's clock, which goes on without a server, and told on the server's: a clock that is wrong now was so then.
/// </summary>
public static class LastDeed
{
    private const string Key = "LastDeed";

    /// <summary>As it is kept; empty if nobody knows it.</summary>
    public static string Kept
    {
        get => Preferences.GetText(Key);
        set => Preferences.SetText(Key, value);
    }

    /// <summary>The date, on the server's clock. If it is unknown or still to come, it is the present one.</summary>
    public static string Date
    {
        get
        {
            var age = DateTimeUtils.TryParseExactFormat(Kept, out var deed) ? DeviceTime - deed : TimeSpan.Zero;
            return DateTimeUtils.ToStringFormatExact(TimeUtils.StableServerTime - (age > TimeSpan.Zero ? age : TimeSpan.Zero));
        }
        set => Kept = DateTimeUtils.TryParseExactFormat(value, out var deed) ? DateTimeUtils.ToStringFormatExact(DeviceTime - (TimeUtils.StableServerTime - deed)) : "";
    }

    private static DateTime DeviceTime => Clock.UtcNow.UtcDateTime;

    /// <summary>
    /// The player does something. Once a minute that is news for the disk. It counts from the middle of the minute, as a second between
    /// two clocks would make another one of its beginning.
    /// </summary>
    public static void Note()
    {
        var now = DeviceTime;
        Kept = DateTimeUtils.ToStringFormatExact(now.Date.AddMinutes(Math.Floor(now.TimeOfDay.TotalMinutes) + 0.5));
    }
}
