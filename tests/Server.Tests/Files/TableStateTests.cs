using Lumaren.Server.Files;
using System.Text.Json;

namespace Lumaren.Server.Tests.Files;

public sealed class TableStateTests
{
    [Fact]
    public void The_state_of_the_tables_changes_whenever_one_of_them_does()
    {
        var before = StateOf("""{ "a": 1 }""");
        Assert.Equal(before, StateOf("""{ "a": 1 }"""));
        Assert.NotEqual(before, StateOf("""{ "a": 2 }"""));
    }

    private static string? StateOf(string table)
    {
        var folder = Directory.CreateTempSubdirectory("lumaren-").FullName;
        File.WriteAllText(Path.Combine(folder, "0"), "{}");
        File.WriteAllText(Path.Combine(folder, "1"), table);
        var unit = new ContentUnit("tables", "", [new("tables/hospital_config.json", "0"), new("tables/Some.json", "1")], [], []);
        File.WriteAllBytes(Path.Combine(folder, ContentIndex.FileName), new ContentIndex([unit]).ToBytes());
        using var flags = JsonDocument.Parse(new Downloads(new ContentStore(folder), new HandClock(), new()).Flags);
        Directory.Delete(folder, recursive: true);
        return flags.RootElement.GetProperty("db").GetString();
    }
}
