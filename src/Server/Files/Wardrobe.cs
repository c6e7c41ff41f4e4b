using System.Text;
using System.Text.Json.Nodes;

namespace Lumaren.Server.Files;

/// <summary>
/// Clothes that a month's events give come back each year. In between they are sold, at first from their month to New Year; those
/// of past years at once. So what was missed in the second half of a year can be bought in the first half of the next.
/// </summary>
internal static class Wardrobe
{
    private const int FirstOfSecondHalf = 7;

    /// <summary>Writes the year to which the clothes of each month belong now.</summary>
    public static byte[] WriteYears(byte[] table, DateTime now)
    {
        var rows = JsonNode.Parse(table)!.AsObject();
        foreach (var (_, row) in rows)
        {
            if (row!["Year"] is not null)
            {
                var isOver = now.Month < FirstOfSecondHalf && row["MonthSSP"]!.GetValue<int>() >= FirstOfSecondHalf;
                row["Year"] = isOver ? now.Year - 1 : now.Year;
            }
        }
        return Encoding.UTF8.GetBytes(rows.ToJsonString());
    }
}
