using System.Diagnostics;
using Lumaren.Game;
using Lumaren.Server;

namespace Lumaren.Desktop.Tests;

/// <summary>What players get, used as they use it. The packages are made before, and the one for Debian is installed.</summary>
public sealed class PackageTests
{
    private const string Packages = "../../../packages";

    /// <summary>Small, since Wine and OpenGL in software are slow together.</summary>
    private static readonly (int Width, int Height) s_size = (960, 540);

    [RealWindow]
    public void On_Windows_a_new_player_wins_the_first_level_and_finds_it_again_when_the_power_fails()
    {
        var evening = FirstEvening.Find(s_size);
        using var computer = new WindowsComputer(Directory.GetFiles(Path.Combine(AppContext.BaseDirectory, Packages), "*-windows.zip").Single());
        using var screen = new VirtualScreen();
        using var game = new RunningGame(screen, static _ => { }, folder => computer.Start("--size", $"{s_size.Width}x{s_size.Height}", "--save", folder));
        var reached = evening.Play(game);

        game.KillAndStartAgain();
        Assert.Equal(reached, game.WaitFor("comes next, and there are"));
    }

    /// <summary>Nobody is as powerless as the user of that name.</summary>
    [RealWindow]
    public void From_the_menu_somebody_who_may_change_nothing_in_the_system_opens_the_game_and_writes_to_his_team()
    {
        var teams = Vector2.Zero;
        using var screen = new VirtualScreen();
        using var game = new RunningGame(screen, Prepare, static home =>
            ["runuser", "-u", "nobody", "--", "env", $"HOME={home}", "XDG_DATA_HOME=", "gio", "launch", "/usr/share/applications/lumaren.desktop"]);
        game.WaitFor("The map is open.");
        game.PressUntil("SocialManager is open.", "Escape", teams);
        game.WriteLine("Good evening!", until: "The team has the line.");
        screen.Close("Lumaren");
        Assert.Equal(0, game.WaitForEnd());

        void Prepare(string home)
        {
            var folder = Path.Combine(home, ".local", "share", "Lumaren");
            Directory.CreateDirectory(folder);
            teams = LeadTeam(folder).GetAwaiter().GetResult();
            using var giving = Process.Start("chown", ["-R", "nobody", home]);
            giving.WaitForExit();
        }
    }

    /// <summary>Lets the player of this folder have come far and lead a team.</summary>
    /// <returns>Where the map has the button to it.</returns>
    private static async Task<Vector2> LeadTeam(string folder)
    {
        await using var server = await GameServer.Start(new() { Folder = folder });
        using var progress = new PreferenceFile(folder);
        using var game = HeadlessGame.Start(progress: progress, folder: folder, date: static () => DateTimeOffset.UtcNow);
        game.World.Resize(1600, 900);
        DataManager.Instance.GetDataWorldmap(1).Level = 30;
        // The question which doctor comes cannot be closed without an answer.
        DataManager.Instance.GetDataHospital(1).Lv_UpDoctor = 30;
        // Otherwise gifts and offers lie over the map and its buttons.
        GameSetting.isCheckAutoShowPopup = true;
        Connection.Server = new WebServer(Task.FromResult(server.Address));
        GameStart.OpenDownloads();
        RunUntil(static () => DataLoginUtils.SyncUserId != 0 && GameUtils.InSceneMap());
        SocialDataManager.Instance.Ask<APIResultBase>(new Question("team_create", ("team_name", "Owls")), static _ => SocialDataManager.Instance.LoadTeamDatas(null, raiseEvent: true));
        RunUntil(static () => DataManager.Instance.m_DataSocial.TeamID != 0);
        game.Run(seconds: 3);
        return game.PlaceOf("Teams");

        void RunUntil(Func<bool> isDone)
        {
            Assert.True(
                SpinWait.SpinUntil(
                    () =>
                    {
                        game.Run(seconds: 0.1);
                        return isDone();
                    },
                    TimeSpan.FromMinutes(1)),
                "Without a window, there is no team.");
        }
    }
}
