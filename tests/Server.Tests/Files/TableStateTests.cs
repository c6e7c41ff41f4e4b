/*
 * Writes a small content folder by hand and checks how the state of the tables follows their text
 * and the clock, and what unreadable content does. Serve lays out the files and the index that
 * names them, then builds Downloads over the folder; StateOf reads the state out of its switches.
 */
using System.Text.Json;
using Lumaren.Server.Events;
using Lumaren.Server.Files;

namespace Lumaren.Server.Tests.Files;

public sealed class TableStateTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("lumaren-").FullName;
    private readonly HandClock _clock = new();

    [Fact]
    public void The_state_of_the_tables_changes_whenever_one_of_them_does()
    {
        var before = StateOf(Serve("""{ "a": 1 }""", "Some"));
        Assert.Equal(before, StateOf(Serve("""{ "a": 1 }""", "Some")));
        Assert.NotEqual(before, StateOf(Serve("""{ "a": 2 }""", "Some")));
    }

    [Fact]
    public void Tables_that_are_built_anew_beside_the_server_stay_as_it_first_read_them()
    {
        var downloads = Serve("""{ "1": { "Time_Start": "11/23/2026 00:00:00", "Time_End": "11/30/2026 00:00:00" } }""");
        var before = StateOf(downloads);
        // With the folder gone, the answer can come only from what was read before.
        Directory.Delete(_folder, recursive: true);
        Assert.Equal(before, StateOf(downloads));
        // No file changes here: a year on, the festival's dates move, and the state with them.
        _clock.Now = _clock.Now.AddYears(1);
        Assert.NotEqual(before, StateOf(downloads));
    }

    [Fact]
    public void A_table_that_cannot_be_read_at_first_counts_as_soon_as_it_can()
    {
        const string Table = """{ "LevelShowEventEmergencyRushHos2": 64 }""";
        Serve(Table, "Game_config");
        File.Delete(Path.Combine(_folder, "1"));
        var wards = new RushWards(new ContentStore(_folder));
        // The same RushWards is asked three times, so a failed read must not be remembered. While
        // the table is missing or cut short, the ward is 1; once it is whole, level 70 is past 64
        // and gives ward 2.
        Assert.Equal(1, wards.Of(70));
        File.WriteAllText(Path.Combine(_folder, "1"), Table[..20]);
        Assert.Equal(1, wards.Of(70));
        File.WriteAllText(Path.Combine(_folder, "1"), Table);
        Assert.Equal(2, wards.Of(70));
    }

    [Fact]
    public void A_day_that_cannot_be_read_keeps_no_game_from_its_switches() =>
        Assert.NotNull(StateOf(Serve("""{ "1": { "Time_Start": "23/11/2026", "Time_End": "30/11/2026" } }""")));

    public void Dispose()
    {
        // One test deletes the folder itself, and a second Delete would throw.
        if (Directory.Exists(_folder))
        {
            Directory.Delete(_folder, recursive: true);
        }
    }

    private Downloads Serve(string text, string table = "Holiday_Offer")
    {
        File.WriteAllText(Path.Combine(_folder, "0"), "{}");
        File.WriteAllText(Path.Combine(_folder, "1"), text);
        // The index leads from the names of tables to the stored files 0 and 1, so a test changes
        // its table by writing to 1.
        var unit = new ContentUnit("tables", "", [new("tables/hospital_config.json", "0"), new($"tables/{table}.json", "1")], [], []);
        File.WriteAllBytes(Path.Combine(_folder, ContentIndex.FileName), new ContentIndex([unit]).ToBytes());
        return new(new ContentStore(_folder), _clock, new());
    }

    private static string? StateOf(Downloads downloads)
    {
        using var flags = JsonDocument.Parse(downloads.Flags);
        return flags.RootElement.GetProperty("db").GetString();
    }
}
