using System.Security.Cryptography;
using System.Text;
using Microsoft.Data.Sqlite;

namespace Lumaren.Engine;

// Opens the database. One that is damaged is put aside, and the last good copy takes its place.
public sealed partial class PreferenceFile
{
    /// <summary>It is a database, but not this one.</summary>
    private const int Misunderstood = 1;
    private const int Corrupt = 11;
    private const int NoDatabase = 26;

    private string GoodCopy => _path + ".good";

    private static bool IsDamage(SqliteException failure) => failure.SqliteErrorCode is Misunderstood or Corrupt or NoDatabase;

    /// <summary>Games that start on the same folder at the same moment take turns, so that only one of them repairs.</summary>
    private void Open()
    {
        var name = Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(Path.GetFullPath(_path))));
        using var turn = new Mutex(false, $"Global\\lumaren-{name}");
        try
        {
            turn.WaitOne();
        }
        catch (AbandonedMutexException)
        {
            // Another game was killed while it opened the file; now it is our turn.
        }
        try
        {
            LoadOrRestore();
        }
        catch (Exception failure) when (failure is SqliteException or IOException or UnauthorizedAccessException)
        {
            Close();
            Log.Error($"{_path} cannot be used; what happens in this game will not be kept", failure);
        }
        finally
        {
            turn.ReleaseMutex();
        }
    }

    private void LoadOrRestore()
    {
        try
        {
            if (new FileInfo(_path) is { Exists: true, Length: > 0 } || !File.Exists(GoodCopy))
            {
                Connect();
                Load();
                return;
            }
        }
        catch (SqliteException damage) when (IsDamage(damage))
        {
            // What can be read of it is not to be trusted.
        }
        PutAside();
        var hasCopy = File.Exists(GoodCopy);
        Log.Error($"{_path} is damaged or missing; the game goes on with {(hasCopy ? "the last good copy" : "nothing")}.");
        if (hasCopy)
        {
            File.Copy(GoodCopy, _path);
        }
        Connect();
        Load();
    }

    /// <summary>The file was damaged under the running game, which still knows all values and writes a new one.</summary>
    private void Rebuild()
    {
        Log.Error($"{_path} is damaged and written anew.");
        PutAside();
        Connect();
        _unsaved.UnionWith(Keys);
        Write();
    }

    private void PutAside()
    {
        Close();
        var aside = _path + ".damaged";
        for (var number = 2; File.Exists(aside); number++)
        {
            aside = $"{_path}.damaged{number}";
        }
        foreach (var part in (ReadOnlySpan<string>)["", "-wal"])
        {
            if (File.Exists(_path + part))
            {
                File.Move(_path + part, aside + part);
            }
        }
        File.Delete(_path + "-shm");
    }

    private void Connect()
    {
        _connection = NewConnection();
        Execute(_connection, "PRAGMA journal_mode = WAL");
        Execute(_connection, "PRAGMA wal_autocheckpoint = 0");
        Execute(_connection, "CREATE TABLE IF NOT EXISTS preferences (key TEXT PRIMARY KEY, value TEXT NOT NULL)");
        Check(_connection);
        _put = Command(
            "INSERT INTO preferences VALUES ($key, $value) ON CONFLICT (key) DO UPDATE SET value = excluded.value",
            "$key",
            "$value");
        _remove = Command("DELETE FROM preferences WHERE key = $key", "$key");
    }

    private void Load()
    {
        using var all = Command("SELECT key, value FROM preferences");
        using var row = all.ExecuteReader();
        while (row.Read())
        {
            Remember(row.GetString(0), row.GetString(1));
        }
    }

    private void Close()
    {
        _put?.Dispose();
        _remove?.Dispose();
        _connection?.Dispose();
        _connection = null;
    }

    /// <summary>In this mode a power cut may cost the last moments, but never the file.</summary>
    private SqliteConnection NewConnection()
    {
        var settings = new SqliteConnectionStringBuilder { DataSource = _path, Pooling = false };
        var connection = new SqliteConnection(settings.ToString());
        connection.Open();
        Execute(connection, "PRAGMA busy_timeout = 2000");
        Execute(connection, "PRAGMA synchronous = NORMAL");
        return connection;
    }

    private static void Check(SqliteConnection connection)
    {
        using var check = connection.CreateCommand();
        check.CommandText = "PRAGMA quick_check(1)";
        if (check.ExecuteScalar() is not "ok")
        {
            throw new SqliteException("The database is damaged.", Corrupt);
        }
    }

    private static void Execute(SqliteConnection connection, string text)
    {
        using var command = connection.CreateCommand();
        command.CommandText = text;
        command.ExecuteNonQuery();
    }

    private SqliteCommand Command(string text, params ReadOnlySpan<string> parameters)
    {
        var command = _connection!.CreateCommand();
        command.CommandText = text;
        foreach (var name in parameters)
        {
            command.Parameters.Add(name, SqliteType.Text);
        }
        command.Prepare();
        return command;
    }
}
