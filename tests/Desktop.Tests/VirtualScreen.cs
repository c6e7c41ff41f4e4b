using System.Diagnostics;

namespace Lumaren.Desktop.Tests;

/// <summary>A desktop that exists only in memory, with a mouse and a keyboard that the test uses.</summary>
internal sealed class VirtualScreen : IDisposable
{
    private readonly Process _server;
    private readonly Process _windowManager;

    public VirtualScreen(bool hasOpenGL = true)
    {
        // Without "-noreset" it begins anew when its last program goes, and turns away the window manager that comes just then.
        _server = Process.Start(new ProcessStartInfo("Xvfb", ["-noreset", "-displayfd", "1", "-screen", "0", "1920x1200x24", hasOpenGL ? "+extension" : "-extension", "GLX"])
        {
            RedirectStandardOutput = true,
        })!;
        Name = ":" + _server.StandardOutput.ReadLine();
        _windowManager = Process.Start(new ProcessStartInfo("openbox", ["--sm-disable"])
        {
            RedirectStandardError = true,
            Environment = { ["DISPLAY"] = Name },
        })!;
        // Only a running window manager knows of desktops.
        Do("get_num_desktops");
    }

    /// <summary>What programs call it.</summary>
    public string Name { get; }

    /// <summary>Moves the mouse, presses it, looks for windows: one command of xdotool. Returns its answer.</summary>
    public string Do(params string[] command) => Run("xdotool", command);

    /// <summary>Clicks on the cross of a window.</summary>
    public void Close(string title) => Run("wmctrl", "-c", title);

    /// <summary>Saves a picture and returns how many colours it has.</summary>
    public int Photograph(string file)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        Run("import", "-window", "root", file);
        return int.Parse(Run("identify", "-format", "%k", file));
    }

    public void Dispose()
    {
        foreach (var process in (Process[])[_windowManager, _server])
        {
            process.Kill();
            process.WaitForExit();
            process.Dispose();
        }
    }

    /// <summary>A command may come before the window manager has taken note of a window, so it gets some time to succeed.</summary>
    private string Run(string program, params string[] words)
    {
        var answer = "";
        return SpinWait.SpinUntil(() => TryRun(program, words, out answer), TimeSpan.FromSeconds(20))
            ? answer
            : throw new InvalidOperationException($"{program} {string.Join(' ', words)} failed.");
    }

    private bool TryRun(string program, string[] words, out string answer)
    {
        using var process = Process.Start(new ProcessStartInfo(program, words)
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
            Environment = { ["DISPLAY"] = Name },
        })!;
        answer = process.StandardOutput.ReadToEnd().Trim();
        process.WaitForExit();
        return process.ExitCode == 0;
    }
}
