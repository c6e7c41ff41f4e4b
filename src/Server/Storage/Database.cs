using Microsoft.Data.Sqlite;

namespace Lumaren.Server.Storage;

/// <summary>
/// The server's file. What is done together is there whole or not at all, and safely on the disk before anybody hears of it.
/// </summary>
internal sealed class Database : IDisposable
{
    private const string Name = "server.db";
    private const int Damaged = 11;

    /// <summary>The file is not what this server has written, a page is damaged, or it is no database at all.</summary>
    private static readonly int[] s_damages = [1, Damaged, 26];

    private readonly Lock _turn = new();
    private readonly SqliteConnection _connection;

    /// <summary>The same few commands come again and again; to understand one takes longer than to do it.</summary>
    private readonly Dictionary<string, SqliteCommand> _commands = [];
    private SqliteTransaction? _transaction;

    /// <param name="folder">Where the file is; without a folder it lives in memory.</param>
    /// <exception cref="InvalidDataException">A newer server has written it.</exception>
    public Database(string? folder)
    {
        var path = folder is null ? ":memory:" : Path.Combine(Directory.CreateDirectory(folder).FullName, Name);
        if (folder is not null)
        {
            Migrations.CheckAge(path);
            KeepToOneself(path);
        }
        try
        {
            _connection = folder is not null && DatabaseFile.IsCutOff(path) ? throw new SqliteException("The end is missing.", Damaged) : Open(path);
            Migrations.Run(this);
        }
        catch (SqliteException damage) when (s_damages.Contains(damage.SqliteErrorCode))
        {
            // Players lose nothing: their games have everything, and push it again.
            Log.Error($"{path} is damaged, and begins anew", damage);
            Close();
            PutAside(path);
            _connection = Open(path);
            Migrations.Run(this);
        }
        catch
        {
            Close();
            throw;
        }
    }

    /// <summary>
    /// Does several things together. They are safe when this returns; if one fails, none has happened. What is done together
    /// within something larger belongs to that.
    /// </summary>
    public T Together<T>(Func<T> work)
    {
        lock (_turn)
        {
            if (_transaction is not null)
            {
                return work();
            }
            using var transaction = _connection.BeginTransaction(deferred: false);
            _transaction = transaction;
            try
            {
                var result = work();
                transaction.Commit();
                return result;
            }
            finally
            {
                _transaction = null;
            }
        }
    }

    public void Together(Action work) => Together(() =>
    {
        work();
        return true;
    });

    /// <summary>Runs one command. Its parameters are $1, $2 and so on.</summary>
    /// <returns>How many rows it has changed.</returns>
    public int Run(string text, params ReadOnlySpan<object?> values)
    {
        lock (_turn)
        {
            return Command(text, values).ExecuteNonQuery();
        }
    }

    /// <summary>Reads rows.</summary>
    public List<T> Read<T>(string text, Func<SqliteDataReader, T> make, params ReadOnlySpan<object?> values)
    {
        lock (_turn)
        {
            using var row = Command(text, values).ExecuteReader();
            var all = new List<T>();
            while (row.Read())
            {
                all.Add(make(row));
            }
            return all;
        }
    }

    public void Dispose()
    {
        lock (_turn)
        {
            Close();
        }
    }

    private void Close()
    {
        foreach (var command in _commands.Values)
        {
            command.Dispose();
        }
        _commands.Clear();
        _connection?.Dispose();
    }

    private static SqliteConnection Open(string path)
    {
        var connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = path, Pooling = false }.ToString());
        try
        {
            connection.Open();
            using var settings = connection.CreateCommand();
            settings.CommandText =
                "PRAGMA busy_timeout = 5000; PRAGMA journal_mode = WAL; PRAGMA synchronous = FULL; PRAGMA foreign_keys = ON";
            settings.ExecuteNonQuery();
            settings.CommandText = "PRAGMA quick_check(1)";
            return settings.ExecuteScalar() is "ok" ? connection : throw new SqliteException("The database is damaged.", s_damages[0]);
        }
        catch
        {
            connection.Dispose();
            throw;
        }
    }

    private static void PutAside(string path)
    {
        File.Move(path, path + ".damaged", overwrite: true);
        File.Delete(path + "-wal");
        File.Delete(path + "-shm");
        KeepToOneself(path);
    }

    /// <summary>Only the account of the system under which the server runs may read it. Its journal follows the file.</summary>
    private static void KeepToOneself(string path)
    {
        if (!OperatingSystem.IsWindows())
        {
            const UnixFileMode Own = UnixFileMode.UserRead | UnixFileMode.UserWrite;
            new FileStream(path, new FileStreamOptions { Mode = FileMode.OpenOrCreate, Access = FileAccess.Write, UnixCreateMode = Own, Share = FileShare.ReadWrite }).Dispose();
            File.SetUnixFileMode(path, Own);
        }
    }

    private SqliteCommand Command(string text, ReadOnlySpan<object?> values)
    {
        if (!_commands.TryGetValue(text, out var command))
        {
            _commands.Add(text, command = _connection.CreateCommand());
            command.CommandText = text;
        }
        command.Transaction = _transaction;
        command.Parameters.Clear();
        for (var i = 0; i < values.Length; i++)
        {
            command.Parameters.AddWithValue($"${i + 1}", values[i] ?? DBNull.Value);
        }
        return command;
    }
}
