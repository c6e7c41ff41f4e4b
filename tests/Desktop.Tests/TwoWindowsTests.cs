/*
 * Plays one account in two game windows against one server, and checks that progress moves between
 * them and that a conflict is put to the player. Each game reaches the server through a cable of
 * its own, so the test decides which of them can hear news. The first game wins a level and the
 * second signs in to find it there. Then both play on while apart, and the two answers to the
 * question are tried, one on either computer.
 */
using Lumaren.Play.Simulations;
using Lumaren.Server;

namespace Lumaren.Desktop.Tests;

/// <summary>One player with two computers and one server.</summary>
public sealed class TwoWindowsTests
{
    private const string Name = "ada";

    /// <summary>Small, since both are drawn at the same time.</summary>
    private static readonly (int Width, int Height) s_size = (960, 540);

    private readonly Places _places = Places.Find(s_size);

    [RealWindow]
    public async Task Progress_follows_a_name_and_the_second_of_two_who_have_played_is_asked()
    {
        await using var server = await GameServer.Start();
        // The game is given the address of the cable instead of the server's. That lets it be cut
        // off while it runs.
        using var homeCable = new Cable(server.Address);
        using var home = new VirtualScreen();
        using var first = Start(home, homeCable);
        SignIn(first, "IAPRewardController is open.");
        first.Click(_places.Claim, until: "IAPRewardController is closed.");
        first.ClickUntil("Level 1 begins.", _places.Play);
        // It turns places in the room into pixels, so it needs the same size as the window.
        var player = new WardPlayer(hospital: 1, new(s_size.Width, s_size.Height));
        first.ClickUntil("The level is won.", player.Next, player.Hear);
        first.ClickUntil("The player goes back to the map.", _places.GoOn);
        // This line of the log is kept, since the second computer must report exactly the same
        // after signing in.
        var reached = first.WaitFor("comes next, and there are");
        Assert.Contains("Level 2 comes next", reached);
        first.WaitFor("The map is open.");

        using var officeCable = new Cable(server.Address);
        using var office = new VirtualScreen();
        using var second = Start(office, officeCable);
        Assert.Equal(reached, SignIn(second, "comes next, and there are"));

        // Each computer plays on while the other one's news cannot reach it. Otherwise it might take them over before it has played.
        officeCable.PullOut();
        // Both waits matter: the server must hold decoration 1 before the second computer comes
        // back, or there would be no conflict.
        Decorate(first, _places.First, "The player has decoration 1.");
        first.WaitFor("user_sync_data");
        first.WaitFor("The server has taken it.");
        Decorate(second, _places.Second, "The player has decoration 2.");
        // Pulled before the other cable is put back, so that the first computer cannot learn of
        // the second one's choice.
        homeCable.PullOut();
        officeCable.PutBack();
        Answer(second, _places.KeepLocal, "The server has taken it.");

        // Now it is the first one who knows nothing.
        Decorate(first, _places.Second, "The player has decoration 2.");
        // The first has decorations 1 and 2 by now, the server holds the second one's village with
        // decoration 2 alone. A count of 1 therefore shows that the server's side has replaced the
        // local one.
        homeCable.PutBack();
        Answer(first, _places.KeepServer, "Decorations in the village: 1.");
    }

    private static RunningGame Start(VirtualScreen screen, Cable cable) =>
        new(screen, Places.Learn, "--server", $"{cable.Address}", "--size", $"{s_size.Width}x{s_size.Height}");

    /// <summary>
    /// Returns the line of the log that ends the wait, which the caller may compare.
    /// </summary>
    private string SignIn(RunningGame game, string done)
    {
        game.WaitFor("SelectOptionController is open.");
        game.Click(_places.Close, until: "SelectOptionController is closed.");
        game.Click(_places.Settings, until: "SettingController is open.");
        game.Click(_places.ToSignIn, until: "LoginFBController is open.");
        game.Click(_places.ToName, until: "SignInCard is open.");
        game.Write(_places.Name, Name);
        game.Write(_places.Password, "secret");
        return game.Click(_places.SignIn, until: done);
    }

    private void Decorate(RunningGame game, Vector2 decoration, string done)
    {
        game.Click(_places.Album, until: "AchievementController is open.");
        game.Click(decoration, until: "SelectOptionController is open.");
        game.Click(_places.Buy, until: done);
    }

    private static void Answer(RunningGame game, Vector2 side, string done)
    {
        game.WaitFor("the player is asked whose progress counts");
        game.WaitFor("ConfirmLogin is open.");
        game.Click(side, until: done);
    }
}
