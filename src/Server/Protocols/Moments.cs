using System.Globalization;

namespace Lumaren.Server.Protocols;

/// <summary>Moments as games read them: to the second, in world time.</summary>
internal static class Moments
{
    private const string Format = "yyyy/MM/dd HH:mm:ss";

    public static string Exact(this DateTime moment) => moment.ToString(Format, CultureInfo.InvariantCulture);

    public static string Exact(this DateTimeOffset moment) => moment.UtcDateTime.Exact();

    /// <summary>A moment that a game tells; nothing if it is none.</summary>
    public static DateTime? Read(string text) =>
        DateTime.TryParseExact(text, Format, CultureInfo.InvariantCulture, DateTimeStyles.None, out var moment) ? moment : null;
}
