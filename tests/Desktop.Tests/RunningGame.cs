using System.Collections.Concurrent;
using System.Diagnostics;

namespace Lumaren.Desktop.Tests;

/// <summary>The game as a player starts it, in a process of its own. What it does is read from its log.</summary>
internal sealed class RunningGame : IDisposable
{
    private static readonly TimeSpan s_patience = TimeSpan.FromMinutes(3);

    private readonly string _folder;
    private readonly BlockingCollection<string> _log = [];
    private readonly ConcurrentQueue<string> _said = [];
    private readonly ManualResetEventSlim _isSilent = new();
    private readonly Func<Process> _start;
    private readonly VirtualScreen? _screen;
    private Process _process;

    /// <param name="screen">Where its window opens, if there is a screen.</param>
    /// <param name="options">What it is started with.</param>
    public RunningGame(VirtualScreen? screen, params string[] options) : this(screen, static _ => { }, options) { }

    /// <param name="screen">Where its window opens, if there is a screen.</param>
    /// <param name="prepare">Fills the player's folder.</param>
    /// <param name="options">What it is started with.</param>
    public RunningGame(VirtualScreen? screen, Action<string> prepare, params string[] options)
        : this(screen, prepare, folder => [Path.Combine(AppContext.BaseDirectory, "Lumaren"), .. options, "--save", folder]) { }

    /// <param name="screen">Where its window opens, if there is a screen.</param>
    /// <param name="prepare">Fills the player's folder.</param>
    /// <param name="command">Starts a game with this folder: the program and its words.</param>
    public RunningGame(VirtualScreen? screen, Action<string> prepare, Func<string, string[]> command)
    {
        _screen = screen;
        _folder = Directory.CreateTempSubdirectory("lumaren-").FullName;
        prepare(_folder);
        var words = command(_folder);
        _start = () => Process.Start(new ProcessStartInfo(words[0], words[1..])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
            Environment = { ["DISPLAY"] = screen?.Name },
        })!;
        _process = Start();
    }

    /// <summary>Starts the game once more with the same progress, and returns what that one says before it ends.</summary>
    public string StartSecond()
    {
        using var second = _start();
        var said = second.StandardError.ReadToEnd();
        Assert.True(second.WaitForExit(s_patience), "The second game does not end.");
        Assert.Equal(1, second.ExitCode);
        return said;
    }

    /// <summary>Waits until the log says this and returns the whole line.</summary>
    public string WaitFor(string text) => Hear(text, s_patience) ?? throw Missing(text);

    /// <summary>Listens for so long whether the log says this.</summary>
    public bool Says(string text, TimeSpan within) => Hear(text, within) is not null;

    private string? Hear(string text, TimeSpan within)
    {
        var watch = Stopwatch.StartNew();
        while (within - watch.Elapsed is var left && left > TimeSpan.Zero)
        {
            if (_log.TryTake(out var line, left) && line.Contains(text))
            {
                return line;
            }
        }
        return null;
    }

    /// <summary>Clicks these places of its window round and round until the log says this.</summary>
    public void ClickUntil(string text, params Vector2[] places)
    {
        const int MostRounds = 40;
        var window = FindWindow();
        foreach (var pixel in Enumerable.Repeat(places, MostRounds).SelectMany(static round => round))
        {
            Click(window, pixel);
            if (Says(text, within: TimeSpan.FromSeconds(1)))
            {
                return;
            }
        }
        throw Missing(text);
    }

    /// <summary>Clicks where somebody says who hears the log, until it says this.</summary>
    public void ClickUntil(string text, Func<Vector2> next, Action<string> hear)
    {
        const int MostClicks = 400;
        var pause = TimeSpan.FromSeconds(0.7);
        var window = FindWindow();
        for (var clicks = 0; clicks < MostClicks; clicks++)
        {
            Click(window, next());
            var watch = Stopwatch.StartNew();
            while (pause - watch.Elapsed is var left && left > TimeSpan.Zero)
            {
                if (_log.TryTake(out var line, left))
                {
                    hear(line);
                    if (line.Contains(text))
                    {
                        return;
                    }
                }
            }
        }
        throw Missing(text);
    }

    /// <summary>Presses a key, which closes what lies above, and clicks there, again and again until the log says this.</summary>
    public void PressUntil(string text, string key, Vector2 place)
    {
        const int MostRounds = 40;
        var window = FindWindow();
        for (var round = 0; round < MostRounds; round++)
        {
            Click(window, place);
            if (Says(text, within: TimeSpan.FromSeconds(2)))
            {
                return;
            }
            _screen!.Do("key", key);
        }
        throw Missing(text);
    }

    /// <summary>
    /// Clicks there and waits until the log says this. Only a click that has long remained without an answer is made again, as the
    /// next one may hit something else.
    /// </summary>
    public string Click(Vector2 place, string until)
    {
        const int MostClicks = 15;
        var window = FindWindow();
        for (var clicks = 0; clicks < MostClicks; clicks++)
        {
            Click(window, place);
            if (Hear(until, within: TimeSpan.FromSeconds(4)) is { } line)
            {
                return line;
            }
        }
        throw Missing(until);
    }

    /// <summary>Writes something into the field that is there.</summary>
    public void Write(Vector2 field, string text)
    {
        Click(FindWindow(), field);
        Write(text);
    }

    /// <summary>Writes a line where the game waits for one, and again if the log does not say this.</summary>
    public void WriteLine(string text, string until)
    {
        const int MostTries = 15;
        for (var tries = 0; tries < MostTries; tries++)
        {
            Write(text);
            _screen!.Do("key", "Return");
            if (Says(until, within: TimeSpan.FromSeconds(8)))
            {
                return;
            }
        }
        throw Missing(until);
    }

    /// <summary>Ends the game without a word, as when the power fails, and starts it once more.</summary>
    public void KillAndStartAgain()
    {
        End();
        _process = Start();
    }

    /// <summary>Waits until the game has ended by itself and returns its exit code, or that of what has started it.</summary>
    public int WaitForEnd()
    {
        Assert.True(_isSilent.Wait(s_patience) && _process.WaitForExit(s_patience), "The game does not end.");
        return _process.ExitCode;
    }

    public void Dispose()
    {
        End();
        Directory.Delete(_folder, recursive: true);
    }

    private string FindWindow() => _screen!.Do("search", "--name", "^Lumaren$").Split('\n')[0];

    private void Click(string window, Vector2 pixel) =>
        _screen!.Do("mousemove", "--window", window, $"{pixel.X:0}", $"{pixel.Y:0}", "click", "1");

    private Process Start()
    {
        _isSilent.Reset();
        var process = _start();
        process.OutputDataReceived += Hear;
        process.ErrorDataReceived += Hear;
        process.BeginOutputReadLine();
        process.BeginErrorReadLine();
        return process;
    }

    private void Hear(object sender, DataReceivedEventArgs line)
    {
        if (line.Data is null)
        {
            _isSilent.Set();
        }
        _said.Enqueue(line.Data ?? "");
        _log.Add(line.Data ?? "");
    }

    private Xunit.Sdk.XunitException Missing(string text) =>
        new($"The game never said \"{text}\", but at last:\n{string.Join('\n', _said.TakeLast(20))}");

    private void End()
    {
        if (!_process.HasExited)
        {
            _process.Kill();
            _process.WaitForExit();
        }
        _process.Dispose();
    }

    private void Write(string text) => _screen!.Do("type", "--delay", "60", text);
}
