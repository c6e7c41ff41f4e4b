using System.Globalization;

namespace Lumaren.Server.Protocols;

/// <summary>Moments as games read them: to the second, in world time.</summary>
internal static class Moments
{
    public static string Exact(this DateTime moment) => moment.ToString("yyyy/MM/dd HH:mm:ss", CultureInfo.InvariantCulture);

    public static string Exact(this DateTimeOffset moment) => moment.UtcDateTime.Exact();
}
