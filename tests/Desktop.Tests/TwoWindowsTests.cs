using Lumaren.Server;

namespace Lumaren.Desktop.Tests;

/// <summary>One player with two computers and one server.</summary>
public sealed class TwoWindowsTests
{
    private const string Name = "ada";
    private const string IsAsked = "the player is asked whose progress counts";

    /// <summary>Small, since both are drawn at the same time.</summary>
    private static readonly (int Width, int Height) s_size = (960, 540);

    [RealWindow]
    public async Task Progress_follows_a_name_and_the_second_of_two_who_have_played_is_asked()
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

        // The first one goes on, and so does the second, who knows nothing of it.
        Decorate(first, places.First, "The player has decoration 1.");
        first.WaitFor("user_sync_data");
        Decorate(second, places.Second, "The player has decoration 2.");
        second.WaitFor(IsAsked);
        second.ClickUntil("is_force_update=1", places.KeepLocal);

        // Now it is the first one who knows nothing.
        Decorate(first, places.Second, "The player has decoration 2.");
        first.WaitFor(IsAsked);
        first.ClickUntil("Decorations in the village: 1.", places.KeepServer);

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

        void Decorate(RunningGame game, Vector2 decoration, string done)
        {
            game.Click(places.Album, until: "AchievementController is open.");
            game.Click(decoration, until: "SelectOptionController is open.");
            game.Click(places.Buy, until: done);
        }
    }
}
