using Lumaren.Play.Simulations;

namespace Lumaren.Play.Lives;

/// <summary>The file in which played levels are written down, for all processes of a simulation.</summary>
internal sealed class LevelNotes : IDisposable
{
    private readonly bool _isKept;

    private LevelNotes(string path, bool isKept) => (Path, _isKept) = (path, isKept);

    public string Path { get; }

    /// <summary>Plays all levels, unless the player of the tool has some that were written down before.</summary>
    public static LevelNotes Take(PlayOptions options, Workers workers, Report report)
    {
        var notes = new LevelNotes(options.Levels ?? System.IO.Path.GetTempFileName(), options.Levels is not null);
        if (options.Levels is null || !File.Exists(options.Levels))
        {
            PlayedLevels.Play(workers, report.AddFault).Write(notes.Path);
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
