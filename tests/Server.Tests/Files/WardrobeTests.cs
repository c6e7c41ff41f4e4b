/*
 * Asks for the tables of clothes on four days and checks which year the pieces of February and
 * August belong to. August still stands at 2029 on 30 June 2030 and moves to 2030 on 1 July, while
 * February has 2030 on all four days.
 */
using System.IO.Compression;
using System.Text.Json;

namespace Lumaren.Server.Tests.Files;

public sealed class WardrobeTests : RunningServer
{
    [Theory]
    [InlineData("2030-01-01", 2030, 2029)]
    [InlineData("2030-06-30", 2030, 2029)]
    [InlineData("2030-07-01", 2030, 2030)]
    [InlineData("2030-12-31", 2030, 2030)]
    public async Task What_was_missed_can_be_bought_for_half_a_year(string today, int february, int august)
    {
        Clock.Now = DateTimeOffset.Parse(today + "T12:00Z", System.Globalization.CultureInfo.InvariantCulture);
        using var client = new HttpClient { BaseAddress = Server.Address };
        using var zip = new ZipArchive(await client.GetStreamAsync("/files/Lumaren/DBDev/Android/Ver140/Database.zip"));
        foreach (var kind in new[] { "Hair", "Body", "Shoer", "Accessory" })
        {
            using var table = JsonDocument.Parse(zip.GetEntry($"Database/Fashion{kind}.json")!.Open());
            Assert.Equal((february, august), (YearOf(table, 2), YearOf(table, 8)));
            Assert.False(table.RootElement.GetProperty("1").TryGetProperty("Year", out _));
        }
    }

    /// <summary>
    /// Single throws unless exactly one row has the month, so a missing or doubled piece fails too.
    /// </summary>
    private static int YearOf(JsonDocument table, int month) =>
        table.RootElement.EnumerateObject().Single(row => row.Value.TryGetProperty("MonthSSP", out var own) && own.GetInt32() == month).Value.GetProperty("Year").GetInt32();
}
