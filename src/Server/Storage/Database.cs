using Microsoft.Data.Sqlite;

namespace Lumaren.Server.Storage;

/// <summary>
/// The server's file. What is done together is there whole or not at all, and safely on the disk before anybody hears of it.
/// </summary>
internal sealed partial class Database : IDisposable
{
    private readonly Lock _turn = new();
    private SqliteConnection _connection = null!;

    /// <summary>The same few commands come again and again; to understand one takes longer than to do it.</summary>
    private readonly Dictionary<string, SqliteCommand> _commands = [];
    private SqliteTransaction? _transaction;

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

    /// <summary>
    /// What is a player's becomes that of another account. Where both have the same, the older one's stays: whoever had lost his name for a
    /// moment finds everything as it was.
    /// </summary>
    /// <param name="table">Where it stands.</param>
    /// <param name="player">The column of its owner.</param>
    /// <param name="from">Who had it.</param>
    /// <param name="to">Who has it from now on.</param>
    public void HandOver(string table, string player, long from, long to) => Together(() =>
    {
        Run($"UPDATE OR {(from < to ? "REPLACE" : "IGNORE")} {table} SET {player} = $2 WHERE {player} = $1", from, to);
        Run($"DELETE FROM {table} WHERE {player} = $1", from);
    });

    /// <summary>From now on it grows to 4 GB at most, or strangers could fill the disk. What is there can still be changed.</summary>
    public void LimitSize() => Run($"PRAGMA max_page_count = {1 << 20}");

    /// <summary>Keeps a second copy of all that is there now.</summary>
    public void KeepCopy() => _copy?.Make();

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
