using System.Globalization;

namespace Lumaren.Desktop;

/// <summary>
/// Writes what the game says about itself to a file in the player's folder, and to the terminal if there is one. Where the file
/// cannot be written, for example on a full disk, the game does without it. A failure that comes back in each frame is told once.
/// </summary>
internal sealed class GameLog : IDisposable
{
    private readonly string _path;
    private readonly HashSet<string> _failures = [];
    private readonly Lock _turn = new();

    public GameLog(string folder)
    {
        _path = Path.Combine(folder, "lumaren.log");
        Try(path =>
        {
            Directory.CreateDirectory(folder);
            File.WriteAllText(path, "");
        });
        Log.Written += Write;
    }

    /// <summary>Tells the player in one sentence why the game cannot go on, and returns it; the reason stands in the file.</summary>
    public string Tell(Exception failure)
    {
        Try(path => File.AppendAllText(path, $"{failure}\n"));
        var sentence = LastWords.For(failure, _path);
        Console.Error.WriteLine(sentence);
        return sentence;
    }

    public void Dispose() => Log.Written -= Write;

    private void Write(string level, string text)
    {
        lock (_turn)
        {
            if (level == "error" && !_failures.Add(text))
            {
                return;
            }
        }
        var line = string.Create(CultureInfo.InvariantCulture, $"{DateTime.Now:HH:mm:ss.fff} {level}: {text}\n");
        Try(path => File.AppendAllText(path, line));
        Console.WriteLine($"{level}: {text.Split('\n')[0]}");
    }

    private void Try(Action<string> write)
    {
        lock (_turn)
        {
            try
            {
                write(_path);
            }
            catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
            {
                // There is nowhere left to say it but the terminal, which is told anyway.
            }
        }
    }
}
