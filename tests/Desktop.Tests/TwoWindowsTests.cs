using Lumaren.Server;

namespace Lumaren.Desktop.Tests;

/// <summary>One player with two computers and one server.</summary>
public sealed class TwoWindowsTests
{
    private const string Name = "ada";

    /// <summary>Small, since both are drawn at the same time.</summary>
    private static readonly (int Width, int Height) s_size = (960, 540);

    [RealWindow]
    public async Task A_level_won_in_one_window_is_won_in_the_other_after_signing_in()
    {
        var places = Places.Find(s_size);
        await using var server = await GameServer.Start();
        string[] options = ["--server", $"{server.Address}", "--size", $"{s_size.Width}x{s_size.Height}"];
        using var home = new VirtualScreen();
        using var first = new RunningGame(home, Places.Learn, options);
        SignIn(first, "IAPRewardController is open.");
        first.Click(places.Claim, until: "IAPRewardController is closed.");
        first.ClickUntil("Level 1 begins.", places.Play);
        var player = new WardPlayer(hospital: 1, new(s_size.Width, s_size.Height));
        first.ClickUntil("The level is won.", player.Next, player.Hear);
        first.ClickUntil("The player goes back to the map.", places.GoOn);
        var reached = first.WaitFor("comes next, and there are");
        Assert.Contains("Level 2 comes next", reached);
        first.Click(places.CloseNews, until: "AchievementNotiController is closed.");

        using var office = new VirtualScreen();
        using var second = new RunningGame(office, Places.Learn, options);
        Assert.Equal(reached, SignIn(second, "comes next, and there are"));

        string SignIn(RunningGame game, string done)
        {
            game.WaitFor("SelectOptionController is open.");
            game.Click(places.Close, until: "SelectOptionController is closed.");
            game.Click(places.Settings, until: "SettingController is open.");
            game.Click(places.ToSignIn, until: "LoginFBController is open.");
            game.Click(places.ToName, until: "SignInCard is open.");
            game.Write(places.Name, Name);
            game.Write(places.Password, "secret");
            return game.Click(places.SignIn, until: done);
        }
    }
}
