namespace Lumaren.Game.Tests.Services;

public sealed class DesktopNoticeTests
{
    /// <summary>Stands in for the program that shows notices. It says which one it shows, and when it has taken that back.</summary>
    private const string Program = """
        #!/usr/bin/env -S --default-signal=INT sh
        case "$1" in UNKNOWN*) exit 1; esac
        trap 'touch "$0.gone"; exit' INT
        for text; do :; done
        touch "$0.$text"
        while :; do sleep 0.02; done
        """;

    private static readonly DateTimeOffset s_evening = new(2026, 3, 1, 20, 0, 0, TimeSpan.Zero);

    /// <param name="unknown">The options that an older one does not know begin like this.</param>
    [Theory]
    [InlineData("none")]
    [InlineData("--action")]
    [InlineData("--")]
    public async Task What_is_due_is_shown_unless_the_computer_has_slept_too_long_and_goes_when_the_player_is_back(string unknown)
    {
        if (!OperatingSystem.IsLinux())
        {
            return;
        }
        var (folder, path) = (Directory.CreateTempSubdirectory("lumaren-").FullName, Environment.GetEnvironmentVariable("PATH"));
        var program = Path.Combine(folder, "notify-send");
        File.WriteAllText(program, Program.Replace("UNKNOWN", unknown));
        File.SetUnixFileMode(program, UnixFileMode.UserRead | UnixFileMode.UserExecute);
        Environment.SetEnvironmentVariable("PATH", $"{folder}:{path}");
        try
        {
            // The first look at the clock comes when all is planned, and the evening with it.
            using var isEvening = new ManualResetEventSlim();
            var main = Environment.CurrentManagedThreadId;
            var notices = new DesktopNotices(() =>
            {
                // Later this thread may be the one that looks.
                if (!isEvening.IsSet && Environment.CurrentManagedThreadId == main)
                {
                    return s_evening.AddHours(-12);
                }
                isEvening.Wait();
                return s_evening;
            });
            notices.Plan(TimeSpan.FromHours(1), "Morning", static () => { });
            notices.Plan(TimeSpan.FromHours(11.9), "Evening", static () => { });
            notices.Plan(TimeSpan.FromHours(12.1), "Night", static () => { });
            isEvening.Set();
            await Until(program + ".Evening");
            notices.CancelAll();
            await Until(program + ".gone");
            Assert.Equal(["", ".Evening", ".gone"], Directory.GetFiles(folder, "notify-send.*").Select(Path.GetExtension).Order(StringComparer.Ordinal));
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
        var notices = new DesktopNotices(static () => s_evening);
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
