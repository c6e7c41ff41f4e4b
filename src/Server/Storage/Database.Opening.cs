using Microsoft.Data.Sqlite;

namespace Lumaren.Server.Storage;

// How the file is opened, and what takes its place if it is damaged.
internal sealed partial class Database
{
    private const string Name = "server.db";
    private const int Damaged = 11;

    /// <summary>The file is not what this server has written, a page is damaged, or it is no database at all.</summary>
    private static readonly int[] s_damages = [1, Damaged, 26];

    /// <summary>Nothing in memory can be damaged.</summary>
    private readonly GoodCopy? _copy;

    /// <param name="folder">Where the file is; without a folder it lives in memory.</param>
    /// <param name="isInUse">A server or game works with it, so that nothing may take its place.</param>
    /// <exception cref="InvalidDataException">It stays as it is: a newer server has written it, or it is in use and damaged or of an older one.</exception>
    public Database(string? folder, bool isInUse = false)
    {
        var path = folder is null ? ":memory:" : Path.Combine(Directory.CreateDirectory(folder).FullName, Name);
        if (folder is not null)
        {
            Migrations.CheckAge(path);
            _copy = new(path);
        }
        try
        {
            if (TryBegin(path, isInUse))
            {
                return;
            }
            if (isInUse)
            {
                throw new InvalidDataException($"{path} is damaged. Start the server or game that uses it anew, then try again.");
            }
            PutAside(path, path + ".damaged");
            if (_copy?.TryPutBack() is true && TryBegin(path, isInUse))
            {
                Log.Error($"{path} was damaged, and goes on from its last good copy.");
                return;
            }
            // Players keep their progress: their games have everything, and push it again.
            Log.Error($"{path} was damaged, and begins anew.");
            PutAside(path, path + ".good.damaged");
            _connection = Open(path);
            Migrations.Run(this);
        }
        catch
        {
            Close();
            throw;
        }
    }

    /// <returns>False if the file is damaged.</returns>
    private bool TryBegin(string path, bool isInUse)
    {
        try
        {
            if (_copy is not null)
            {
                if (_copy.IsAllThereIs || DatabaseFile.IsCutOff(path))
                {
                    throw new SqliteException("The file or its end is missing.", Damaged);
                }
                KeepToOneself(path);
            }
            _connection = Open(path);
            if (isInUse)
            {
                Migrations.CheckUse(this);
            }
            Migrations.Run(this);
            return true;
        }
        catch (SqliteException damage) when (IsDamage(damage))
        {
            Log.Error($"{path} cannot be used", damage);
            Close();
            return false;
        }
    }

    /// <summary>Whether a server has ever kept anything there.</summary>
    public static bool IsIn(string folder) => Directory.Exists(folder) && Directory.EnumerateFiles(folder, Name + "*").Any();

    public static bool IsDamage(SqliteException failure) => s_damages.Contains(failure.SqliteErrorCode);

    /// <summary>Opens a file that is sound.</summary>
    public static SqliteConnection Open(string path, SqliteOpenMode mode = SqliteOpenMode.ReadWriteCreate)
    {
        var connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = path, Mode = mode, Pooling = false }.ToString());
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

    private static void PutAside(string path, string aside)
    {
        if (new FileInfo(path) is { Exists: true, Length: > 0 })
        {
            File.Move(path, aside, overwrite: true);
        }
        File.Delete(path + "-wal");
        File.Delete(path + "-shm");
        KeepToOneself(path);
    }

    /// <summary>Only the account of the system under which the server runs may read it. Its journal follows the file.</summary>
    public static void KeepToOneself(string path)
    {
        if (!OperatingSystem.IsWindows())
        {
            const UnixFileMode Own = UnixFileMode.UserRead | UnixFileMode.UserWrite;
            new FileStream(path, new FileStreamOptions { Mode = FileMode.OpenOrCreate, Access = FileAccess.Write, UnixCreateMode = Own, Share = FileShare.ReadWrite }).Dispose();
            File.SetUnixFileMode(path, Own);
        }
    }
}
