using System.Collections.Concurrent;
using System.Diagnostics;

namespace Lumaren.Desktop.Tests;

/// <summary>The game as a player starts it, in a process of its own. What it does is read from its log.</summary>
internal sealed class RunningGame : IDisposable
{
    private static readonly TimeSpan s_patience = TimeSpan.FromSeconds(60);

    private readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("lumaren-");
    private readonly BlockingCollection<string> _log = [];
    private readonly Process _process;

    public RunningGame(VirtualScreen screen, params string[] options)
    {
        _process = Process.Start(new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, "Lumaren"), [.. options, "--save", _folder.FullName])
        {
            RedirectStandardOutput = true,
            Environment = { ["DISPLAY"] = screen.Name },
        })!;
        _process.OutputDataReceived += (_, line) => _log.Add(line.Data ?? "");
        _process.BeginOutputReadLine();
    }

    /// <summary>Waits until the log says this.</summary>
    public void WaitFor(string text)
    {
        var seen = new List<string>();
        while (_log.TryTake(out var line, s_patience))
        {
            if (line.Contains(text))
            {
                return;
            }
            seen.Add(line);
        }
        Assert.Fail($"The game never said \"{text}\", but:\n{string.Join('\n', seen.TakeLast(20))}");
    }

    /// <summary>Waits until the game has ended by itself and returns its exit code.</summary>
    public int WaitForEnd()
    {
        Assert.True(_process.WaitForExit(s_patience), "The game does not end.");
        return _process.ExitCode;
    }

    public void Dispose()
    {
        if (!_process.HasExited)
        {
            _process.Kill();
            _process.WaitForExit();
        }
        _process.Dispose();
        _folder.Delete(recursive: true);
    }
}
