namespace Lumaren.Game.Tests.Services;

public sealed class DesktopNoticeTests
{
    /// <summary>Stands in for the program that shows notices. It says when it shows one, and when it has taken that back.</summary>
    private const string Program = """
        #!/usr/bin/env -S --default-signal=INT sh
        trap 'touch "$0.gone"; exit' INT
        touch "$0.shown"
        while :; do sleep 0.02; done
        """;

    [Fact]
    public async Task What_is_shown_goes_when_the_player_is_back()
    {
        if (!OperatingSystem.IsLinux())
        {
            return;
        }
        var (folder, path) = (Directory.CreateTempSubdirectory("lumaren-").FullName, Environment.GetEnvironmentVariable("PATH"));
        var program = Path.Combine(folder, "notify-send");
        File.WriteAllText(program, Program);
        File.SetUnixFileMode(program, UnixFileMode.UserRead | UnixFileMode.UserExecute);
        Environment.SetEnvironmentVariable("PATH", $"{folder}:{path}");
        try
        {
            var notices = new DesktopNotices();
            notices.Plan(TimeSpan.Zero, "Come back!", static () => { });
            await Until(program + ".shown");
            notices.CancelAll();
            await Until(program + ".gone");
        }
        finally
        {
            Environment.SetEnvironmentVariable("PATH", path);
            Directory.Delete(folder, recursive: true);
        }
    }

    /// <summary>Whoever was given lives for two months still hears of all the rest.</summary>
    [Fact]
    public void What_is_still_far_away_can_be_planned()
    {
        var notices = new DesktopNotices();
        notices.Plan(TimeSpan.FromDays(60), "Soon", static () => { });
        notices.CancelAll();
    }

    private static async Task Until(string file)
    {
        for (var tries = 0; !File.Exists(file); tries++)
        {
            Assert.True(tries < 500, file);
            await Task.Delay(20);
        }
    }
}
