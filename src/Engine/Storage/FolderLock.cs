namespace Lumaren.Engine;

/// <summary>
/// Belongs to the one game that may write into a folder. The system takes it back when that game ends, however it ends.
/// </summary>
public sealed class FolderLock(string folder) : IDisposable
{
    private const string Name = "lumaren.lock";

    private readonly Lock _turn = new();
    private readonly string _path = Path.Combine(folder, Name);
    private FileStream? _file;

    /// <summary>Takes the lock, unless it is ours already. Whoever gets none must not write.</summary>
    /// <returns>False if another game has it.</returns>
    /// <exception cref="IOException">Nothing can be written there, so there is nothing to lock either.</exception>
    /// <exception cref="UnauthorizedAccessException">The same.</exception>
    public bool Take()
    {
        lock (_turn)
        {
            // Whoever deletes the folder while the game runs deletes the lock with it.
            if (_file is null || !File.Exists(_path))
            {
                _file?.Dispose();
                _file = null;
                Directory.CreateDirectory(folder);
                try
                {
                    _file = new FileStream(_path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
                }
                catch (IOException failure) when (IsTaken(failure))
                {
                    return false;
                }
            }
            return true;
        }
    }

    /// <summary>Whether another game has it. Where nothing can be written, none has.</summary>
    public bool IsElsewhere()
    {
        try
        {
            return !Take();
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    public void Dispose() => _file?.Dispose();

    /// <summary>Each system has a number of its own for a file that somebody else has locked.</summary>
    internal static bool IsTaken(IOException failure)
    {
        const int Windows = unchecked((int)0x80070020);
        const int MacOS = 35;
        const int Linux = 11;
        return failure.HResult == (OperatingSystem.IsWindows() ? Windows : OperatingSystem.IsMacOS() ? MacOS : Linux);
    }
}
