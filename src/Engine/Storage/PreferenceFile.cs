using Microsoft.Data.Sqlite;

namespace Lumaren.Engine;

/// <summary>
/// Preferences that outlive the game, in a database of the player's folder. Values are with the operating system before the
/// frame ends, all of them or none, so that they survive the game being killed at any instant; reading never touches the disk.
/// Where nothing can be written the game goes on, and everything is written as soon as it can be.
/// </summary>
public partial class PreferenceFile : PreferenceStore, IDisposable
{
    private readonly HashSet<string> _unsaved = [];
    private readonly FolderLock _folder;
    private readonly string _path;
    private SqliteConnection? _connection;
    private SqliteCommand? _put;
    private SqliteCommand? _remove;
    private volatile bool _hasFailed;

    /// <summary>Opens the preferences of a folder; it is made if need be.</summary>
    /// <param name="folder">The player's folder.</param>
    /// <param name="folderLock">The lock of this folder, if the game has taken it already.</param>
    /// <exception cref="FolderInUseException">Another game keeps its progress there.</exception>
    /// <exception cref="IOException">Another program lets nobody read the progress, and does not end.</exception>
    public PreferenceFile(string folder, FolderLock? folderLock = null)
    {
        _path = Path.Combine(Path.GetFullPath(folder), "preferences.db");
        _folder = folderLock ?? new FolderLock(folder);
        if (_folder.IsElsewhere())
        {
            throw new FolderInUseException(folder);
        }
        Await(_path);
        Await(_path + "-wal");
        _keeper = new Timer(_ => Keep());
        Open();
    }

    public override bool IsKept => !_hasFailed;

    public void Dispose()
    {
        if (_unsaved.Count > 0 || IsGone)
        {
            _mayTryAgain = true;
            Save();
        }
        lock (_keeping)
        {
            Keep(isLast: true);
            _keeper.Dispose();
            Close();
        }
        _folder.Dispose();
    }

    protected override void Save(params ReadOnlySpan<string> keys)
    {
        foreach (var key in keys)
        {
            _unsaved.Add(key);
        }
        if (_connection is null && !_mayTryAgain)
        {
            return;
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
            if (_hasFailed)
            {
                Log.Info("Preferences are saved again.");
            }
            _hasFailed = false;
        }
        catch (Exception failure) when (IsOfDisk(failure))
        {
            Postpone(failure);
        }
        KeepSoon();
    }

    /// <summary>A full disk, for example. The values stay in memory, and are written together when there is room.</summary>
    private void Postpone(Exception failure)
    {
        if (!_hasFailed)
        {
            Log.Error("Preferences cannot be saved for now", failure);
        }
        _hasFailed = true;
        // What was opened on a disk that takes nothing would never write again.
        Close();
        _mayTryAgain = false;
    }

    private void Write()
    {
        if (_connection is null)
        {
            Connect();
        }
        else if (IsGone)
        {
            Rebuild();
            return;
        }
        using var together = _unsaved.Count > 1 ? _connection!.BeginTransaction() : null;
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
