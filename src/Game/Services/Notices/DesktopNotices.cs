using System.Diagnostics;

namespace Lumaren.Game;

/// <summary>Notices as each desktop shows them. The game has to run for them, but nobody needs to look at it.</summary>
public sealed class DesktopNotices : INotices
{
    private readonly List<Timer> _planned = [];

    public bool CanShow => OperatingSystem.IsLinux() || OperatingSystem.IsMacOS();

    public void Plan(TimeSpan wait, string text) =>
        _planned.Add(new Timer(static text => Show((string)text!), text, wait, Timeout.InfiniteTimeSpan));

    public void CancelAll()
    {
        _planned.ForEach(static timer => timer.Dispose());
        _planned.Clear();
    }

    private static void Show(string text)
    {
        // The words reach the Mac as arguments, so that nothing in them is taken for a command.
        (string Program, string[] Words)? notice = OperatingSystem.IsLinux() ? ("notify-send", [GameConstan.NameGame, text])
            : OperatingSystem.IsMacOS() ? ("osascript", ["-e", "on run words", "-e", "display notification (item 2 of words) with title (item 1 of words)", "-e", "end run", GameConstan.NameGame, text])
            : null;
        try
        {
            if (notice is var (program, words))
            {
                Process.Start(program, words).Dispose();
            }
        }
        catch (Exception failure)
        {
            Log.Error("This desktop shows no notices", failure);
        }
    }
}
