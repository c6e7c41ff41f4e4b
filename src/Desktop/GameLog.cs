using System.Globalization;

namespace Lumaren.Desktop;

/// <summary>
/// Writes what the game says about itself to a file in the player's folder, and to the terminal if there is one. Where one of them
/// cannot be written, for example on a full disk, the game does without it. A failure that comes back in each frame is told once.
/// </summary>
internal sealed class GameLog : IDisposable
{
    private static readonly Lock s_turn = new();

    private readonly string _path;
    private readonly string _lastFailure;
    private readonly HashSet<string> _failures = [];

    public GameLog(string folder)
    {
        _path = Path.Combine(folder, "lumaren.log");
        _lastFailure = Path.Combine(folder, "stopped.log");
        Try(() =>
        {
            Directory.CreateDirectory(folder);
            File.WriteAllText(_path, "");
        });
        Log.Written += Write;
    }

    /// <summary>Writes to a file or to the terminal, which may be closed, or lead to a file on a full disk. That ends no game.</summary>
    public static void Try(Action write)
    {
        lock (s_turn)
        {
            try
            {
                write();
            }
            catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
            {
                // There is nowhere left to say it.
            }
        }
    }

    /// <summary>
    /// Tells the player in one sentence why the game cannot go on, and returns it. The reason stands in a file of its own, as the next
    /// start empties the log.
    /// </summary>
    public string Tell(Exception failure)
    {
        Try(() => File.WriteAllText(_lastFailure, $"{failure}\n"));
        var sentence = LastWords.For(failure, _lastFailure);
        Try(() => Console.Error.WriteLine(sentence));
        return sentence;
    }

    public void Dispose() => Log.Written -= Write;

    private void Write(string level, string text)
    {
        lock (s_turn)
        {
            if (level == "error" && !_failures.Add(text))
            {
                return;
            }
        }
        var line = string.Create(CultureInfo.InvariantCulture, $"{DateTime.Now:HH:mm:ss.fff} {level}: {text}\n");
        Try(() => File.AppendAllText(_path, line));
        Try(() => Console.WriteLine($"{level}: {text.Split('\n')[0]}"));
    }
}
