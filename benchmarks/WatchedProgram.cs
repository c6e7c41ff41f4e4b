using System.Diagnostics;

namespace Lumaren.Benchmarks;

/// <summary>A program that is started to be watched from outside. It ends with the watching.</summary>
internal sealed class WatchedProgram : IDisposable
{
    private readonly Process _process;

    public WatchedProgram(string path, params string[] words)
    {
        _process = Process.Start(new ProcessStartInfo(path, words) { RedirectStandardOutput = true, RedirectStandardError = true })!;
        _process.ErrorDataReceived += static (_, _) => { };
        _process.BeginErrorReadLine();
    }

    /// <summary>The game: the one that lies beside this program, or a packed one.</summary>
    public static string Game { get; set; } = Path.Combine(AppContext.BaseDirectory, OperatingSystem.IsWindows() ? "Lumaren.exe" : "Lumaren");

    /// <summary>This program, which can also be an empty window.</summary>
    public static string Self => Environment.ProcessPath!;

    /// <summary>The memory that it takes now, in megabytes.</summary>
    public double Memory
    {
        get
        {
            _process.Refresh();
            return _process.WorkingSet64 / 1e6;
        }
    }

    /// <summary>Waits until it says this. Returns false if it ends without.</summary>
    public bool WaitFor(string sign)
    {
        while (_process.StandardOutput.ReadLine() is { } line)
        {
            if (line.EndsWith(sign, StringComparison.Ordinal))
            {
                return true;
            }
        }
        return false;
    }

    public void Dispose()
    {
        _process.Kill();
        _process.WaitForExit();
        _process.Dispose();
    }
}
