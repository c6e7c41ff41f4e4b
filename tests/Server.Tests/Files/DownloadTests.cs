/*
 * Starts a server of its own for each test and asks it over HTTP for switches, consent settings
 * and the zip of tables. The test framework awaits InitializeAsync before a test and DisposeAsync
 * after it, so the fields are set by the time that a test reads them.
 */
using System.IO.Compression;
using System.Net;
using System.Text.Json;

namespace Lumaren.Server.Tests.Files;

public sealed class DownloadTests : IAsyncLifetime
{
    private const string Files = "/files/Lumaren";

    private GameServer _server = null!;
    private HttpClient _client = null!;

    public async Task InitializeAsync()
    {
        _server = await GameServer.Start();
        _client = new HttpClient { BaseAddress = _server.Address };
    }

    public async Task DisposeAsync()
    {
        _client.Dispose();
        await _server.DisposeAsync();
    }

    [Fact]
    public async Task The_game_gets_its_switches_and_tables()
    {
        Assert.True(_server.Address.IsLoopback);
        Assert.Equal("yes", await _client.GetStringAsync("/here"));
        Assert.Contains("lang=\"de\"", await _client.GetStringAsync("/pages/Policy.html"), StringComparison.Ordinal);
        using var flags = JsonDocument.Parse(await _client.GetStringAsync($"{Files}/DBDev/Android/Ver140/hospital.json"));
        Assert.Matches("^[0-9a-f]{16}$", flags.RootElement.GetProperty("db").GetString());
        using var consent = JsonDocument.Parse(await _client.GetStringAsync($"{Files}/DBLive/Android/ConfigGDPR.json"));
        Assert.True(consent.RootElement.TryGetProperty("gdpr", out _));

        // The stream of the answer can't seek, so ZipArchive first reads all of it into memory,
        // and entries can then be looked up in any order.
        using var zip = new ZipArchive(await _client.GetStreamAsync($"{Files}/DBDev/Android/Ver140/Database.zip"));
        Assert.NotNull(zip.GetEntry("Database/Game_config.json"));
        // Older games would find questions, tasks and languages in them for which they have no words.
        Assert.All(["HelpBook", "SeasonPass_dailyQuest", "Event_Happines_Task", "Language"], table => Assert.Null(zip.GetEntry($"Database/{table}.json")));
        Assert.All(zip.Entries, static entry =>
        {
            // Parsing is the check itself: it throws on a table that is not valid JSON, and
            // Assert.All reports the entry.
            using var table = JsonDocument.Parse(entry.Open());
        });
    }

    [Fact]
    public async Task What_does_not_exist_is_not_found()
    {
        using var answer = await _client.GetAsync($"{Files}/DBDev/Android/Ver140/../../../../../etc/passwd");
        Assert.Equal(HttpStatusCode.NotFound, answer.StatusCode);
    }
}
