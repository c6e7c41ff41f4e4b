using Microsoft.Data.Sqlite;

namespace Lumaren.Engine;

/// <summary>
/// Preferences that outlive the game, in a database of the player's folder. Values are with the operating system before the
/// frame ends, all of them or none, so that they survive the game being killed at any instant; reading never touches the disk. Several
/// games may run on the same folder: each writes single values, never a whole file.
/// </summary>
public sealed partial class PreferenceFile : PreferenceStore, IDisposable
{
    private readonly HashSet<string> _unsaved = [];
    private readonly string _path;
    private SqliteConnection? _connection;
    private SqliteCommand? _put;
    private SqliteCommand? _remove;
    private bool _hasFailed;

    /// <param name="folder">The player's folder; it is made if need be.</param>
    public PreferenceFile(string folder)
    {
        Directory.CreateDirectory(folder);
        _path = Path.Combine(folder, "preferences.db");
        _keeper = new Timer(_ => Keep());
        Open();
    }

    public void Dispose()
    {
        lock (_keeping)
        {
            Keep(isLast: true);
            _keeper.Dispose();
            Close();
        }
    }

    protected override void Save(params ReadOnlySpan<string> keys)
    {
        foreach (var key in keys)
        {
            _unsaved.Add(key);
        }
        try
        {
            try
            {
                Write();
            }
            catch (SqliteException damage) when (IsDamage(damage))
            {
                Rebuild();
            }
            _hasFailed = false;
            KeepSoon();
        }
        catch (Exception failure) when (failure is SqliteException or IOException or UnauthorizedAccessException)
        {
            // A full disk, for example. The values stay in memory and are written together with the next one.
            if (!_hasFailed)
            {
                Log.Error("Preferences cannot be saved for now", failure);
            }
            _hasFailed = true;
        }
    }

    private void Write()
    {
        if (_connection is null)
        {
            return;
        }
        using var together = _unsaved.Count > 1 ? _connection.BeginTransaction() : null;
        foreach (var key in _unsaved)
        {
            var value = Find(key);
            var command = value is null ? _remove! : _put!;
            command.Transaction = together;
            command.Parameters["$key"].Value = key;
            if (value is not null)
            {
                command.Parameters["$value"].Value = value;
            }
            command.ExecuteNonQuery();
        }
        together?.Commit();
        _unsaved.Clear();
    }
}
