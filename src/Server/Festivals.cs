using System.Globalization;
using System.Text;
using System.Text.Json.Nodes;

namespace Lumaren.Server;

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
            var end = Read(row!["Time_End"]);
            var years = now.Year - end.Year;
            years += end.AddYears(years) < now ? 1 : 0;
            foreach (var time in (ReadOnlySpan<string>)["Time_Start", "Time_End"])
            {
                row[time] = Read(row[time]).AddYears(years).ToString(Format, CultureInfo.InvariantCulture);
            }
        }
        return Encoding.UTF8.GetBytes(rows.ToJsonString());
    }

    private static DateTime Read(JsonNode? time) => DateTime.ParseExact(time!.GetValue<string>(), Format, CultureInfo.InvariantCulture);
}
