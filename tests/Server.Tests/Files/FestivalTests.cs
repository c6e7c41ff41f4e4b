/*
 * Moves the server's clock and reads what it then serves, to check that festival dates and
 * decorations follow the time while the server keeps running. Days and State fetch the table and
 * the switches anew on each call, so a comparison sees what a game would get at that moment. Both
 * tests turn the served texts into dates through Read.
 */
using System.IO.Compression;
using System.Text.Json;

namespace Lumaren.Server.Tests.Files;

public sealed class FestivalTests : RunningServer
{
    private const string Folders = "/files/Lumaren/DBDev/Android/Ver140/";

    [Fact]
    public async Task Festivals_come_back_each_year_without_a_new_start_of_the_server()
    {
        using var client = new HttpClient { BaseAddress = Server.Address };
        var (first, last) = await Days();
        Clock.Now = first;
        var state = await State();
        Assert.Equal((Clock.Now.Year, Clock.Now.Year), (first.Year, last.Year));

        // One second before the end this year's dates still hold. A day after it the same row must
        // tell of the next year, and the state must change with it.
        Clock.Now = last.AddSeconds(-1);
        Assert.Equal((first, last), await Days());
        Assert.Equal(state, await State());

        Clock.Now = last.AddDays(1);
        Assert.Equal((first.AddYears(1), last.AddYears(1)), await Days());
        Assert.NotEqual(state, await State());

        async Task<(DateTime, DateTime)> Days()
        {
            using var zip = new ZipArchive(await client.GetStreamAsync(Folders + "Database.zip"));
            using var table = JsonDocument.Parse(zip.GetEntry("Database/Holiday_Offer.json")!.Open());
            var row = table.RootElement.GetProperty("1");
            return (Read(row, "Time_Start"), Read(row, "Time_End"));
        }

        async Task<string?> State()
        {
            using var flags = JsonDocument.Parse(await client.GetStringAsync(Folders + "hospital.json"));
            return flags.RootElement.GetProperty("db").GetString();
        }
    }

    /// <summary>
    /// Festival 1 is still shown on 29 November, 2 on the 30th, and on 3 December 1 again, as the
    /// next to come round.
    /// </summary>
    [Theory]
    [InlineData("2030-11-22", "1")]
    [InlineData("2030-11-29", "1")]
    [InlineData("2030-11-30", "2")]
    [InlineData("2030-12-03", "1")]
    public async Task Games_are_decorated_for_the_festival_that_runs_or_comes_next(string day, string festival)
    {
        Clock.Now = new DateTimeOffset(DateTime.Parse(day, System.Globalization.CultureInfo.InvariantCulture), TimeSpan.Zero);
        using var client = new HttpClient { BaseAddress = Server.Address };
        using var config = JsonDocument.Parse(await client.GetStringAsync("/files/Lumaren/DBLive/Android/Decor_Config.json"));
        Assert.Equal((festival, "0", ""), (Text("IDDecorUI"), Text("FlagDownload"), Text("Url_DecorUI")));
        // The lowest date makes this a plain upper bound: the decoration must not have ended yet.
        Assert.InRange(Clock.Now.UtcDateTime, DateTime.MinValue, Read(config.RootElement, "TimeEndUI"));

        string? Text(string key) => config.RootElement.GetProperty(key).GetString();
    }

    /// <summary>
    /// Gives a date in UTC, so that setting the clock from it doesn't bring in the time zone of the
    /// machine.
    /// </summary>
    private static DateTime Read(JsonElement row, string name) =>
        DateTime.ParseExact(row.GetProperty(name).GetString()!, "MM/dd/yyyy HH:mm:ss", null, System.Globalization.DateTimeStyles.AssumeUniversal | System.Globalization.DateTimeStyles.AdjustToUniversal);
}
