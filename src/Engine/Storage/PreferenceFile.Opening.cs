using Microsoft.Data.Sqlite;

namespace Lumaren.Engine;

// Opens the database. One that is damaged is put aside, and the last good copy takes its place.
public partial class PreferenceFile
{
    /// <summary>It is a database, but not this one.</summary>
    private const int Misunderstood = 1;
    private const int Corrupt = 11;
    private const int NoDatabase = 26;

    /// <summary>In all 10 seconds, in which the player sees an empty window.</summary>
    private const int MostTries = 200;

    private static readonly TimeSpan s_pause = TimeSpan.FromSeconds(0.05);

    private string GoodCopy => _path + ".good";

    private static bool IsDamage(SqliteException failure) => failure.SqliteErrorCode is Misunderstood or Corrupt or NoDatabase;

    private static bool IsOfDisk(Exception failure) => failure is SqliteException or IOException or UnauthorizedAccessException;

    /// <summary>The files were deleted while the game ran: what it still writes would be gone with it.</summary>
    private bool IsGone => _connection is not null && !(File.Exists(_path) && File.Exists(_path + "-wal"));

    /// <summary>
    /// A virus scanner or a backup may keep the progress to itself for some moments. A game that went on from the older copy would soon
    /// write that over it.
    /// </summary>
    private static void Await(string path)
    {
        for (var tries = 1; File.Exists(path); tries++)
        {
            try
            {
                new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete).Dispose();
                return;
            }
            catch (IOException failure) when (FolderLock.IsTaken(failure))
            {
                if (tries == MostTries)
                {
                    throw;
                }
                Thread.Sleep(s_pause);
            }
            catch (Exception failure) when (IsOfDisk(failure))
            {
                // What else is wrong with it shows when it is opened.
                return;
            }
        }
    }

    private void Open()
    {
        try
        {
            Claim();
            Leftovers.Clear(Path.GetDirectoryName(_path)!);
            LoadOrRestore();
        }
        catch (Exception failure) when (IsOfDisk(failure))
        {
            Postpone(failure);
            ReadWithoutWriting();
            KeepSoon();
        }
    }

    /// <summary>Nothing here is touched without the lock, which may have been deleted with the folder and taken by another game.</summary>
    private void Claim()
    {
        if (!_folder.Take())
        {
            throw new IOException("Another game keeps its progress here.");
        }
    }

    /// <summary>Takes the database, else the last good copy, else nothing. What is damaged is put aside.</summary>
    private void LoadOrRestore()
    {
        var hasCopy = File.Exists(GoodCopy);
        if ((new FileInfo(_path) is { Exists: true, Length: > 0 } && !DatabaseFile.IsCutOff(_path) || !hasCopy) && TryLoad())
        {
            return;
        }
        PutAside();
        if (hasCopy)
        {
            WholeFile.Copy(GoodCopy, _path);
            if (TryLoad())
            {
                Log.Error($"{_path} was damaged or missing; the game goes on with the last good copy.");
                return;
            }
            PutAside();
            File.Delete(GoodCopy);
        }
        Log.Error($"{_path} was damaged, and there is no good copy; the game begins anew.");
        Connect();
    }

    private bool TryLoad()
    {
        try
        {
            Connect();
            Load(_connection!);
            return true;
        }
        catch (SqliteException damage) when (IsDamage(damage))
        {
            // What could be read of it is not to be trusted.
            Forget();
            return false;
        }
    }

    /// <summary>Nothing can be written, but what the player has reached is there all the same.</summary>
    private void ReadWithoutWriting()
    {
        foreach (var path in (string[])[_path, GoodCopy])
        {
            try
            {
                Forget();
                if (new FileInfo(path) is { Exists: true, Length: > 0 } && !(DatabaseFile.IsCutOff(path) && File.Exists(GoodCopy)))
                {
                    using var connection = UntouchedDatabase.Open(path);
                    Check(connection);
                    Load(connection);
                    break;
                }
            }
            catch (Exception failure) when (IsOfDisk(failure))
            {
                Log.Error($"{path} cannot be read", failure);
                Forget();
            }
        }
        _unsaved.UnionWith(Keys);
    }

    /// <summary>The file was damaged or deleted under the running game, which still knows all values and writes a new one.</summary>
    private void Rebuild()
    {
        Log.Error($"{_path} is damaged or gone, and is written anew.");
        Claim();
        _unsaved.UnionWith(Keys);
        lock (_keeping)
        {
            PutAside();
        }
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
        Claim();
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
        // The first use of each of the database's functions looks it up, which takes long while the window loads its driver.
        _remove.Parameters["$key"].Value = "";
        _remove.ExecuteNonQuery();
    }

    private void Load(SqliteConnection connection)
    {
        using var all = connection.CreateCommand();
        all.CommandText = "SELECT key, value FROM preferences";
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
    private SqliteConnection NewConnection(SqliteOpenMode mode = SqliteOpenMode.ReadWriteCreate)
    {
        var settings = new SqliteConnectionStringBuilder { DataSource = _path, Pooling = false, Mode = mode };
        if (OperatingSystem.IsLinux())
        {
            // Usually its journal is shared by means of a third file, as memory. Some disks of networks have no such thing, and on btrfs Linux ends
            // whoever writes there while the disk is full.
            settings.Vfs = "unix-excl";
        }
        var connection = new SqliteConnection(settings.ToString());
        try
        {
            connection.Open();
            Execute(connection, "PRAGMA busy_timeout = 2000");
            Execute(connection, "PRAGMA synchronous = NORMAL");
            return connection;
        }
        catch
        {
            // Windows puts no file aside that is open.
            connection.Dispose();
            throw;
        }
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
