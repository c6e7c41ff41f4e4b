using System.Globalization;

namespace Lumaren.Game;

// Durations and amounts as players read them.
public static partial class GameUtils
{
    private const int Minute = 60;
    private const int Hour = 60 * Minute;
    private const int Day = 24 * Hour;

    /// <summary>The amount of a reward: a number, a time or a count.</summary>
    public static string GetRewardQuantityFormat(REWARD_TYPE rewardType, int quantity) => rewardType switch
    {
        REWARD_TYPE.COIN or REWARD_TYPE.GEM or REWARD_TYPE.POINT_SSP or REWARD_TYPE.RANK_SSP or REWARD_TYPE.EMERALD or REWARD_TYPE.DOLA => Words.Number(quantity),
        _ when IsTimed(rewardType) => quantity < Hour ? Minutes(quantity / Minute) : Tell("Time/Hours", Words.Fraction(quantity / (float)Hour)),
        (>= REWARD_TYPE.HEAD and <= REWARD_TYPE.ACCESSORY) or REWARD_TYPE.FASHION or REWARD_TYPE.AVATAR or REWARD_TYPE.FRAME => "",
        _ => "x" + Words.Digits(quantity),
    };

    /// <summary>Whether a reward lasts for a time, which begins as soon as the player has it.</summary>
    public static bool IsTimed(REWARD_TYPE type) =>
        type is REWARD_TYPE.INFINITY_HEART or REWARD_TYPE.NOADS_INF or (>= REWARD_TYPE.SUPERMACHINE_INFI and <= REWARD_TYPE.ROBOTSERVICE_INFI);

    /// <summary>
    /// Fills a duration into a format: %dd, %hh, %mm, %ss with a leading zero, %d, %h, %m, %s without. What no larger unit
    /// took stays in the next one: 3725 seconds are 62:05 as "%mm:%ss".
    /// </summary>
    public static string GetTimeString(string format, int seconds) => Fill(format, seconds, padDays: true, padHours: true);

    /// <summary>The countdown of the map's timed buttons.</summary>
    public static string GetTimeStringUIMap(int seconds) => seconds switch
    {
        < 1 => "",
        > 25 * Hour - 1 => Both(Days(seconds / Day), Hours(seconds % Day / Hour)),
        _ => GetTimeStringUIMap("%hh:%mm:%ss", seconds),
    };

    public static string GetTimeStringUIMap(string format, int seconds) =>
        Fill(format, seconds, padDays: false, padHours: seconds < Day);

    /// <summary>The two largest parts of a duration, for small places.</summary>
    public static string GetShortTimeString(int seconds)
    {
        var (days, hours, minutes) = (seconds / Day, seconds % Day / Hour, seconds % Hour / Minute);
        return seconds switch
        {
            >= Day => Both(Days(days), hours != 0 ? Hours(hours) : Minutes(minutes)),
            >= Hour => Both(Hours(hours), Minutes(minutes)),
            >= Minute => Minutes(minutes),
            > 0 => Tell("Time/Seconds", Words.Digits(seconds)),
            _ => "",
        };
    }

    /// <summary>A duration with all its parts down to the minute, where there is room for them.</summary>
    public static string GetLongTimeString(TimeSpan left)
    {
        var rest = Both(Hours(Math.Max(0, left.Hours)), Minutes(Math.Max(0, left.Minutes)));
        return left.Days >= 1 ? Both(Days(left.Days), rest) : rest;
    }

    /// <summary>So many minutes in the player's language: "30m".</summary>
    public static string Minutes(int minutes) => Tell("Time/Minutes", Words.Digits(minutes));

    /// <summary>How long ago something was said in the chat.</summary>
    public static string TimeAgo2(DateTime dateTime)
    {
        var span = TimeUtils.StableServerTime - dateTime;
        return span.TotalSeconds <= 60 ? I18nExtension.GetTextI18n("Ago/Seconds", I18nExtension.Number(span.Seconds < 0 ? 1 : span.Seconds))
            : span.TotalMinutes <= 60 ? Ago(span.Minutes, "Ago/Minute", "Ago/Minutes")
            : span.TotalHours <= 24 ? Ago(span.Hours, "Ago/Hour", "Ago/Hours")
            : span.TotalDays <= 30 ? Ago(span.Days, "Ago/Day", "Ago/Days")
            : span.TotalDays <= 365 ? Ago(span.Days / 30, "Ago/Month", "Ago/Months")
            : Ago(span.Days / 365, "Ago/Year", "Ago/Years");

        static string Ago(int count, string one, string many) => count <= 1 ? I18nExtension.GetTextI18n(one) : I18nExtension.GetTextI18n(many, I18nExtension.Number(count));
    }

    private static string Days(int days) => Tell("Time/Days", Words.Digits(days));

    private static string Hours(int hours) => Tell("Time/Hours", Words.Digits(hours));

    private static string Both(string larger, string smaller) => Words.Fill(Tell("Time/Both", larger), "1", smaller);

    private static string Tell(string term, string value) => I18nExtension.GetTextI18n(term, I18nExtension.Text(value));

    private static string Fill(string format, int seconds, bool padDays, bool padHours)
    {
        var (days, hours, minutes, rest) = (seconds / Day, seconds / Hour, seconds / Minute, seconds);
        if (Write("%dd", "%d", days, padDays))
        {
            hours %= 24;
        }
        if (Write("%hh", "%h", hours, padHours))
        {
            minutes %= 60;
        }
        if (Write("%mm", "%m", minutes, true))
        {
            rest %= 60;
        }
        Write("%ss", "%s", rest, true);
        return format;

        bool Write(string longForm, string shortForm, int value, bool pad)
        {
            if (format.Contains(longForm, StringComparison.Ordinal))
            {
                format = format.Replace(longForm, pad ? value.ToString("00", CultureInfo.InvariantCulture) : Words.Digits(value), StringComparison.Ordinal);
                return true;
            }
            if (format.Contains(shortForm, StringComparison.Ordinal))
            {
                format = format.Replace(shortForm, Words.Digits(value), StringComparison.Ordinal);
                return true;
            }
            return false;
        }
    }
}
