using System.Globalization;
using Lumaren.Server.Files;
using Lumaren.Server.Protocols;

namespace Lumaren.Server.Calendar;

/// <summary>What games ask about the days of the village.</summary>
/// <param name="time">The clock.</param>
/// <param name="art">Newer pictures of some months.</param>
internal sealed class CalendarProtocols(TimeProvider time, ArtShelf art)
{
    /// <summary>Some pictures of all months are in every game.</summary>
    private const string BuiltIn = "built-in";

    /// <summary>The first pass would have a button without a picture of its month.</summary>
    private const int Pass = 2;

    private DateTime Now => time.GetUtcNow().UtcDateTime;

    public IEnumerable<Protocol> All =>
    [
        new("event_getall_config_ssp", [], _ => Month(VillageCalendar.Season(Now), "id_ssp", static _ => Pass, "seasonpass")),
        new("event_getall_config_fs", [], _ => Month(VillageCalendar.LastFashionWeek(Now), "id_fsw", static month => month, "fashionweek")),
    ];

    private Answer Month(Period period, string which, Func<int, int> number, string bundle)
    {
        var month = period.Begin.Month;
        var name = bundle + month.ToString(CultureInfo.InvariantCulture);
        return Answer.Yes(new()
        {
            ["id"] = period.Id,
            [which] = number(month),
            ["status"] = 1,
            ["id_bundle"] = month,
            ["link_download"] = art.LinkOf(name),
            ["flag_download"] = art.StateOf(name) ?? BuiltIn,
            ["link_ios_download"] = "",
            ["time_from"] = DayOf(period.Begin),
            ["time_to"] = period.End.Exact(),
            ["version"] = "",
        });
    }

    /// <summary>Games compare the beginning with the clock of their place, which may be half a day behind: so it is dated back.</summary>
    internal static string DayOf(DateTime begin) => begin.Date.Exact();
}
