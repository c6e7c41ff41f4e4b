using Microsoft.Data.Sqlite;

namespace Lumaren.Benchmarks;

/// <summary>The folder of somebody who is in a team of the village, and comes back after a year.</summary>
internal static class SleepingVillage
{
    private const int SecondsOfYear = 365 * 24 * 60 * 60;

    /// <summary>Lets the server have slept since then. It has to have been started once.</summary>
    public static void Sleep(string folder)
    {
        var path = Path.Combine(folder, "server.db");
        if (!File.Exists(path))
        {
            return;
        }
        using var file = new SqliteConnection($"Data Source={path};Pooling=False");
        file.Open();
        using var command = file.CreateCommand();
        command.CommandText = $"""
            INSERT OR IGNORE INTO members (player, team, since) SELECT id, 1, 0 FROM accounts LIMIT 1;
            UPDATE teams SET lived_until = lived_until - {SecondsOfYear};
            UPDATE lines SET time = time - {SecondsOfYear}, ends = ends - {SecondsOfYear};
            """;
        command.ExecuteNonQuery();
    }
}
