using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Lumaren.Game;

/// <summary>Notices as each desktop shows them. The game has to run for them, but nobody needs to look at it.</summary>
/// <param name="now">Date and time of day, asked for on any thread.</param>
public sealed partial class DesktopNotices(Func<DateTimeOffset> now) : INotices
{
    /// <summary>Linux says this when a notice was tapped.</summary>
    private const string Tap = "default";

    /// <summary>A program that is interrupted takes its notice back.</summary>
    private const int Interrupt = 2;

    /// <summary>A timer stands still while the computer sleeps, so the clock is looked at again and again.</summary>
    private static readonly TimeSpan s_betweenLooks = TimeSpan.FromMinutes(1);

    /// <summary>Nobody is wished a good morning in the evening.</summary>
    private static readonly TimeSpan s_latest = TimeSpan.FromMinutes(15);

    private readonly List<(DateTimeOffset Time, string Text, Action Tapped)> _planned = [];
    private Timer? _timer;

    /// <summary>Ends when the player is back, and takes all notices along: also those that begin in this moment.</summary>
    private CancellationTokenSource _absence = new();

    public void Plan(TimeSpan wait, string text, Action tapped)
    {
        lock (_planned)
        {
            _planned.Add((now() + wait, text, tapped));
            _timer ??= new Timer(_ => Look(), null, TimeSpan.Zero, s_betweenLooks);
        }
    }

    public void CancelAll()
    {
        lock (_planned)
        {
            _planned.Clear();
            _timer?.Dispose();
            _timer = null;
            _absence.Cancel();
            _absence = new();
        }
        if (OperatingSystem.IsWindows())
        {
            TrayIcon.TakeAway();
        }
    }

    /// <summary>Nobody sends notices from outside, so this is one more thing that is known of the player.</summary>
    public void SendTag(string tag, string value) => AppAnalytics.SetUserProperties(tag, value);

    private void Look()
    {
        var time = now();
        lock (_planned)
        {
            var absence = _absence.Token;
            foreach (var (_, text, tapped) in _planned.Where(notice => notice.Time <= time && notice.Time > time - s_latest))
            {
                Task.Run(() => Show(text, tapped, absence), absence);
            }
            _planned.RemoveAll(notice => notice.Time <= time);
        }
    }

    private void Show(string text, Action tapped, CancellationToken absence)
    {
        try
        {
            if (OperatingSystem.IsLinux())
            {
                Run("notify-send", [$"--action={Tap}={GameConstan.NameGame}", $"--app-name={GameConstan.NameGame}", GameConstan.NameGame, text], tapped, absence);
            }
            else if (OperatingSystem.IsMacOS())
            {
                // The words reach the Mac as arguments, so that nothing in them is taken for a command.
                Run("osascript", ["-e", "on run words", "-e", "display notification (item 2 of words) with title (item 1 of words)", "-e", "end run", GameConstan.NameGame, text], tapped, absence);
            }
            else if (OperatingSystem.IsWindows() && TrayIcon.Say(GameConstan.NameGame, text))
            {
                tapped();
            }
        }
        catch (Exception failure)
        {
            Log.Error("This desktop shows no notices", failure);
        }
    }

    /// <summary>The program stays as long as its notice can be tapped. Old ones know of no taps, and then show it without.</summary>
    private static void Run(string program, string[] words, Action tapped, CancellationToken absence)
    {
        using var notice = Process.Start(new ProcessStartInfo(program, words) { RedirectStandardOutput = true, RedirectStandardError = true })!;
        string answer;
        using (OperatingSystem.IsLinux() ? absence.Register(() => _ = Send(notice.Id, Interrupt)) : default)
        {
            answer = notice.StandardOutput.ReadToEnd();
            notice.WaitForExit();
        }
        if (answer.Trim() == Tap)
        {
            tapped();
        }
        else if (!absence.IsCancellationRequested && notice.ExitCode != 0 && words[0].StartsWith("--", StringComparison.Ordinal))
        {
            Run(program, words[1..], tapped, absence);
        }
    }

    [LibraryImport("libc.so.6", EntryPoint = "kill")]
    private static partial int Send(int program, int signal);
}
