using System.Globalization;

namespace Lumaren.Game;

/// <summary>Dates: stored and sent in fixed formats, and told in the player's language.</summary>
public static class DateTimeUtils
{
    private const string Exact = "yyyy/MM/dd HH:mm:ss";
    private const string MonthFirst = "MM/dd/yyyy HH:mm:ss";

    public static string ToStringFormatExact(DateTime time) => time.ToString(Exact, CultureInfo.InvariantCulture);

    /// <summary>A date as players read it, with the time of day.</summary>
    public static string Tell(DateTime time) => time.ToString(I18nExtension.GetTextI18n("Mail/DateFormat") + " HH:mm", CultureInfo.InvariantCulture);

    /// <summary>A moment so many seconds after another, the last one that there is at most.</summary>
    public static DateTime After(DateTime time, int seconds) =>
        seconds < (DateTime.MaxValue - time).TotalSeconds ? time.AddSeconds(seconds) : DateTime.MaxValue;

    /// <summary>Reads a stored date; on failure the time is the earliest there is.</summary>
    public static bool TryParseExactFormat(string? text, out DateTime time) => TryParse(text, Exact, out time);

    /// <summary>Reads a date of the remote configuration.</summary>
    public static bool TryParseExactFormatMM(string? text, out DateTime time) => TryParse(text, MonthFirst, out time);

    /// <summary>Reads a stored date into <paramref name="time"/>, which stays as it is when the text is none.</summary>
    public static void TryParseExact(string? text, ref DateTime time)
    {
        if (TryParse(text, Exact, out var read))
        {
            time = read;
        }
    }

    private static bool TryParse(string? text, string format, out DateTime time) =>
        DateTime.TryParseExact(text, format, CultureInfo.InvariantCulture, DateTimeStyles.None, out time);
}
