using System.Globalization;

namespace Lumaren.Desktop;

/// <summary>Writes what the game says about itself to a file in the player's folder, and to the terminal if there is one.</summary>
internal sealed class GameLog : IDisposable
{
    private readonly string _path;
    private readonly StreamWriter _file;

    public GameLog(string folder)
    {
        Directory.CreateDirectory(folder);
        _path = Path.Combine(folder, "lumaren.log");
        _file = new StreamWriter(_path) { AutoFlush = true };
        Log.Written += Write;
    }

    /// <summary>Tells the player that the game cannot go on, in one line; the reason stands in the file.</summary>
    public void Tell(Exception failure)
    {
        lock (_file)
        {
            _file.WriteLine(failure);
        }
        Console.Error.WriteLine($"Lumaren could not go on: {failure.Message.Split('\n')[0]} More about it: {_path}");
    }

    private void Write(string level, string text)
    {
        lock (_file)
        {
            _file.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{DateTime.Now:HH:mm:ss.fff} {level}: {text}"));
        }
        Console.WriteLine($"{level}: {text}");
    }

    public void Dispose()
    {
        Log.Written -= Write;
        _file.Dispose();
    }
}
