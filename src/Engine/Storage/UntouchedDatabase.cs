using Microsoft.Data.Sqlite;

namespace Lumaren.Engine;

/// <summary>Reads a database where nothing can be written, neither into it nor beside it.</summary>
internal static class UntouchedDatabase
{
    /// <summary>Opens a database with all that its journal holds.</summary>
    public static SqliteConnection Open(string path)
    {
        var settings = new SqliteConnectionStringBuilder { Mode = SqliteOpenMode.ReadOnly, Pooling = false };
        if (new FileInfo(path + "-wal") is { Exists: true, Length: > 0 })
        {
            // Usually the journal is shared by means of a third file. Whoever is alone and sets no locks does without.
            settings.DataSource = path;
            settings.Vfs = OperatingSystem.IsWindows() ? "win32-none" : "unix-none";
        }
        else
        {
            settings.DataSource = new Uri(path).AbsoluteUri + "?immutable=1";
        }
        var connection = new SqliteConnection(settings.ToString());
        connection.Open();
        using var alone = connection.CreateCommand();
        alone.CommandText = "PRAGMA locking_mode = EXCLUSIVE";
        alone.ExecuteNonQuery();
        return connection;
    }
}
