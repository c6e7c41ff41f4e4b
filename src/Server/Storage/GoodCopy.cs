using Microsoft.Data.Sqlite;

namespace Lumaren.Server.Storage;

/// <summary>A second copy of the server's file beside it, for the day on which the first is damaged. It is always whole.</summary>
internal sealed class GoodCopy(string path)
{
    private readonly string _place = path + ".good";
    private readonly string _aside = path + ".good.new";

    /// <summary>There is a copy, but nothing of the file itself.</summary>
    public bool IsAllThereIs => File.Exists(_place) && new FileInfo(path) is not { Exists: true, Length: > 0 };

    /// <summary>Copies the file as it is now, while others go on writing. If it can't be read well, the older copy stays.</summary>
    public void Make()
    {
        try
        {
            Copy();
        }
        catch (Exception failure) when (failure is SqliteException or IOException or UnauthorizedAccessException)
        {
            Log.Warning($"No good copy of {path} could be kept: {failure.Message}");
        }
    }

    /// <summary>
    /// Puts the copy in the place of the file. Its progress goes on in new lines: it gives way to each game that knows it, and whatever
    /// is done from now on is not taken for what was lost.
    /// </summary>
    /// <returns>False if there is none, or it is damaged too.</returns>
    public bool TryPutBack()
    {
        if (!File.Exists(_place))
        {
            return false;
        }
        try
        {
            Clear();
            File.Copy(_place, _aside);
            // Whoever keeps backups may protect them against writing, and the copy would be protected as well.
            File.SetAttributes(_aside, FileAttributes.Normal);
            if (OperatingSystem.IsWindows())
            {
                // There no newer copy could take its place.
                File.SetAttributes(_place, FileAttributes.Normal);
            }
            using (var connection = Database.Open(_aside))
            {
                using var part = connection.CreateCommand();
                part.CommandText = "UPDATE copies SET line = line || '.' || number || ' ' || lower(hex(randomblob(8))), number = 0";
                part.ExecuteNonQuery();
            }
            WholeFile.Settle(_aside, path);
            return true;
        }
        catch (SqliteException damage) when (Database.IsDamage(damage))
        {
            Log.Error($"{_place} is damaged too", damage);
            return false;
        }
        finally
        {
            Clear();
        }
    }

    private void Copy()
    {
        try
        {
            Clear();
            Database.KeepToOneself(_aside);
            // Somebody may have deleted the file or emptied it, and a copy of nothing is worth nothing.
            if (IsAllThereIs)
            {
                throw new IOException("It is gone.");
            }
            using (var connection = Database.Open(path, SqliteOpenMode.ReadWrite))
            {
                using var copy = connection.CreateCommand();
                // Otherwise nearly everything may stand in the journal alone, and be lost with it.
                copy.CommandText = "PRAGMA wal_checkpoint(TRUNCATE)";
                copy.ExecuteNonQuery();
                // The finished copy is brought to the disk as a whole. Each step of it would hold up the game's end where that takes long.
                copy.CommandText = "PRAGMA synchronous = OFF";
                copy.ExecuteNonQuery();
                copy.CommandText = "VACUUM INTO $1";
                copy.Parameters.AddWithValue("$1", _aside);
                copy.ExecuteNonQuery();
            }
            WholeFile.Settle(_aside, _place);
        }
        finally
        {
            Clear();
        }
    }

    private void Clear()
    {
        foreach (var part in (ReadOnlySpan<string>)["", "-wal", "-shm", "-journal"])
        {
            File.Delete(_aside + part);
        }
    }
}
