using Lumaren.Play.Players;
using Lumaren.Play.Simulations;

namespace Lumaren.Play.Lives;

/// <summary>The file in which played levels are written down, for all processes of a simulation.</summary>
internal sealed class LevelNotes : IDisposable
{
    private readonly bool _isKept;

    private LevelNotes(string path, bool isKept) => (Path, _isKept) = (path, isKept);

    public string Path { get; }

    /// <summary>Plays all levels, unless the player of the tool has some that were written down before.</summary>
    public static LevelNotes Take(PlayOptions options, Workers workers, Report report) =>
        Take(options.Levels, path => PlayedLevels.Play(workers, report.AddFault).Write(path));

    /// <summary>The same for somebody who plays in his own way.</summary>
    /// <param name="options">Where levels are written down; his lie beside those of most people.</param>
    /// <param name="workers">Who plays.</param>
    /// <param name="report">Hears what went wrong in the game itself.</param>
    /// <param name="habits">How he plays.</param>
    /// <param name="name">What his file is called.</param>
    public static LevelNotes Take(PlayOptions options, Workers workers, Report report, Habits habits, string name) =>
        Take(options.Levels is { } levels ? $"{levels}.{name}" : null, path => PlayedLevels.Play(workers, report.AddFault, habits).Write(path));

    /// <param name="kept">Where they are kept for the next run; without it, only for this one.</param>
    /// <param name="write">Writes them to a path.</param>
    public static LevelNotes Take(string? kept, Action<string> write)
    {
        var notes = new LevelNotes(kept ?? System.IO.Path.GetTempFileName(), kept is not null);
        if (kept is null || !File.Exists(kept))
        {
            write(notes.Path);
        }
        return notes;
    }

    public void Dispose()
    {
        if (!_isKept)
        {
            File.Delete(Path);
        }
    }
}
