using System.Collections.Concurrent;
using System.Diagnostics;

namespace Lumaren.Desktop.Tests;

/// <summary>The game as a player starts it, in a process of its own. What it does is read from its log.</summary>
internal sealed partial class RunningGame : IDisposable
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
        Assert.True(second.WaitForExit(s_patience), "The second game does not end.");
        Assert.Equal(1, second.ExitCode);
        return second.StandardError.ReadToEnd();
    }

    /// <summary>Waits until the log says this and returns the whole line.</summary>
    public string WaitFor(string text) => Hear(text, s_patience) ?? throw Missing(text);

    /// <summary>Listens for so long whether the log says this.</summary>
    public bool Says(string text, TimeSpan within) => Hear(text, within) is not null;

    /// <summary>Lets the game stand still, as when somebody closes his notebook for so long.</summary>
    public void Sleep(TimeSpan time)
    {
        Signal("-STOP");
        Thread.Sleep(time);
        Signal("-CONT");

        void Signal(string name)
        {
            using var sent = Process.Start("kill", [name, _process.Id.ToString()]);
            sent.WaitForExit();
        }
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
}
