using System.Globalization;
using System.Text;
using System.Text.Json.Nodes;

namespace Lumaren.Server.Files;

/// <summary>The village's festivals return each year on the same days. Nobody has to enter them anew.</summary>
internal static class Festivals
{
    private const string Format = "MM/dd/yyyy HH:mm:ss";

    /// <summary>Moves every row of the table to the next time that its days come, or to the present one.</summary>
    public static byte[] WriteComingDays(byte[] table, DateTime now)
    {
        var rows = JsonNode.Parse(table)!.AsObject();
        foreach (var (_, row) in rows)
        {
            var (begin, end) = Next(Read((string?)row!["Time_Start"]), Read((string?)row["Time_End"]), now);
            (row["Time_Start"], row["Time_End"]) = (Write(begin), Write(end));
        }
        return Encoding.UTF8.GetBytes(rows.ToJsonString());
    }

    /// <summary>The number of the festival that the village celebrates; nothing on all other days.</summary>
    public static int? On(ContentStore content, DateTime now) => content.Rows<Row>("Holiday_Offer")
        .Where(row => Next(Read(row.Value.Time_Start), Read(row.Value.Time_End), now).Begin <= now).Select(static row => (int?)row.Key).FirstOrDefault();

    /// <summary>Names how games are decorated: for the festival that runs, or else for the next one, on the days of its offer.</summary>
    public static byte[] Decorate(ContentStore content, DateTime now, ArtShelf art)
    {
        var (number, days) = content.Rows<Row>("Holiday_Offer")
            .Select(row => (row.Key, Days: Next(Read(row.Value.Time_Start), Read(row.Value.Time_End), now))).MinBy(static row => row.Days.End);
        var (id, begin, end) = (number.ToString(CultureInfo.InvariantCulture), Write(days.Begin), Write(days.End));
        return Encoding.UTF8.GetBytes(new JsonObject
        {
            ["IDRemote"] = "1",
            ["IDDecorUI"] = id,
            ["FlagDownload"] = art.NumberOf("decorui" + id).ToString(CultureInfo.InvariantCulture),
            ["IDRemoteWeather"] = "1",
            ["Url_DecorUI"] = art.LinkOf("decorui" + id),
            ["TimeStartUI"] = begin,
            ["TimeEndUI"] = end,
            ["TimeStartWeather"] = begin,
            ["TimeEndWeather"] = end,
        }.ToJsonString());
    }

    private static (DateTime Begin, DateTime End) Next(DateTime begin, DateTime end, DateTime now)
    {
        var years = now.Year - end.Year;
        years += end.AddYears(years) < now ? 1 : 0;
        return (begin.AddYears(years), end.AddYears(years));
    }

    private static DateTime Read(string? time) => DateTime.ParseExact(time!, Format, CultureInfo.InvariantCulture);

    private static string Write(DateTime time) => time.ToString(Format, CultureInfo.InvariantCulture);

    private sealed class Row
    {
        public string Time_Start { get; init; } = "";
        public string Time_End { get; init; } = "";
    }
}
