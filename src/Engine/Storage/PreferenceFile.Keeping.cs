using Microsoft.Data.Sqlite;

namespace Lumaren.Engine;

// Beside the game: brings what was written safely onto the disk, and now and then keeps a good copy.
public partial class PreferenceFile
{
    private const int WritesBetweenCopies = 1000;

    private static readonly TimeSpan s_soon = TimeSpan.FromSeconds(1);

    /// <summary>The time that was played changes each second, and must not keep the disk awake.</summary>
    private static readonly TimeSpan s_atLeisure = TimeSpan.FromSeconds(10);

    private readonly Timer _keeper;
    private readonly Lock _keeping = new();
    private int _writesSinceCopy = WritesBetweenCopies;
    private volatile bool _willKeep;
    private bool _willKeepSoon;
    private volatile bool _mayTryAgain;

    private void KeepSoon()
    {
        _writesSinceCopy++;
        var isSoon = IsPressing || _hasFailed;
        if (!_willKeep || (isSoon && !_willKeepSoon))
        {
            (_willKeep, _willKeepSoon) = (true, isSoon);
            _keeper.Change(isSoon ? s_soon : s_atLeisure, Timeout.InfiniteTimeSpan);
        }
    }

    private void Keep(bool isLast = false)
    {
        lock (_keeping)
        {
            _willKeep = false;
            if (_connection is not { } open)
            {
                _mayTryAgain = true;
                return;
            }
            try
            {
                if (_writesSinceCopy >= (isLast ? 1 : WritesBetweenCopies))
                {
                    _writesSinceCopy = 0;
                    if (isLast)
                    {
                        // It still has everything, even if somebody has deleted its files.
                        KeepCopy(open);
                    }
                    else
                    {
                        using var beside = NewConnection(SqliteOpenMode.ReadWrite);
                        KeepCopy(beside);
                    }
                }
                else if (File.Exists(_path + "-wal"))
                {
                    const FileShare WithTheGame = FileShare.ReadWrite | FileShare.Delete;
                    using var news = new FileStream(_path + "-wal", FileMode.Open, FileAccess.ReadWrite, WithTheGame);
                    news.Flush(flushToDisk: true);
                }
            }
            catch (Exception failure) when (IsOfDisk(failure))
            {
                Log.Warning($"No good copy of the preferences could be kept: {failure.Message}");
            }
        }
    }

    private void KeepCopy(SqliteConnection connection)
    {
        Execute(connection, "PRAGMA wal_checkpoint(PASSIVE)");
        Check(connection);
        if (IsEmpty(connection))
        {
            // A copy of nothing is worth less than the one that there may be.
            return;
        }
        var copy = $"{GoodCopy}{Environment.ProcessId}";
        File.Delete(copy);
        try
        {
            // The finished copy is brought to the disk as a whole. Each step of it would hold up the game's end where that takes long.
            Execute(connection, "PRAGMA synchronous = OFF");
            using (var make = connection.CreateCommand())
            {
                make.CommandText = "VACUUM INTO $copy";
                make.Parameters.AddWithValue("$copy", copy);
                make.ExecuteNonQuery();
            }
            WholeFile.Settle(copy, GoodCopy);
        }
        finally
        {
            // Half a copy would take the room that progress itself may need.
            File.Delete(copy);
            Execute(connection, "PRAGMA synchronous = NORMAL");
        }
    }

    private static bool IsEmpty(SqliteConnection connection)
    {
        using var first = connection.CreateCommand();
        first.CommandText = "SELECT 1 FROM preferences LIMIT 1";
        return first.ExecuteScalar() is null;
    }
}
